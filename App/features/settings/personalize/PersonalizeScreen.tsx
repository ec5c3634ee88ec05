import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { failureOf } from '@/foundation/failureOf';
import { openRoute } from '@/foundation/navigation';
import { isMbbSubscription } from '@/foundation/subscriptions';
import { useStrings } from '@/localization';
import { useGetSettingsQuery } from '@/session/queries/generated/settings';
import { whyMissing } from '@/session/requests/whyMissing';
import { useEmojiFromUserSettings, useSubscriptionById } from '@/session/store/hooks';
import { useIsScreenReaderEnabled } from '@/ui/base/appearance';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBoxWithRetryButton } from '@/ui/boxes/InfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { TouchArea } from '@/ui/controls/TouchArea';
import { EmojiPickerButton } from '@/ui/emoji/PersonalEmojiView';
import { DefaultInput } from '@/ui/forms/DefaultInput';
import { FormError } from '@/ui/forms/FormGroupInput';
import { useKeptQuery } from '@/ui/forms/useKeptRecord';
import { Section, SectionContent, SectionHeader } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { SettingsScreenProps } from '../screens';
import { getInitialNickname } from './nickname';
import { useEmojiChange, useNicknameChange } from './personalization';

/** The emoji and the name by which the app shows a subscription. */
export function PersonalizeScreen({ navigation, route }: SettingsScreenProps<'Personalize'>) {
  const { subscriptionId, title } = route.params;
  const texts = useStrings().Personalize;
  const emoji = useEmojiFromUserSettings(subscriptionId);
  const emojiChange = useEmojiChange();
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={title}
      secondNavbarTitle={texts.title}
      firstTitle={texts.title}
      navBarRender={() => <Body style={styles.subtitle}>{texts.subtitle()}</Body>}
      emoji={emoji}
      testID="Personalize"
      render={() => (
        <>
          <Section>
            <SectionContent style={styles.section}>
              <SectionHeader heading={texts.emoji_title} />
              <EmojiChoice change={emojiChange} subscriptionId={subscriptionId} emoji={emoji} />
            </SectionContent>
          </Section>
          <Section>
            <SectionContent style={[styles.section, styles.form]}>
              <NicknameForm subscriptionId={subscriptionId} emojiError={emojiChange.error} />
            </SectionContent>
          </Section>
        </>
      )}
    />
  );
}

type EmojiChoiceProps = {
  change: ReturnType<typeof useEmojiChange>;
  subscriptionId: number;
  emoji: string;
};

function EmojiChoice({ subscriptionId, emoji, change }: EmojiChoiceProps) {
  const { press_to_select, press_to_remove } = useStrings().Personalize;
  const isScreenReaderOn = useIsScreenReaderEnabled();
  const label = press_to_select(Boolean(emoji));
  const openSheet = () => openRoute('EmojiSheet', { subscriptionId, onChangeEmoji: change.run });
  return (
    <View style={styles.row}>
      <EmojiPickerButton emoji={emoji} isSaving={change.isSending} accessibilityLabel={label} onPress={openSheet} />
      {!isScreenReaderOn && <TextButton onPress={openSheet}>{label}</TextButton>}
      {emoji ? (
        <Button
          type={ButtonType.Secondary}
          label={press_to_remove}
          onPress={() => change.run('', subscriptionId)}
          style={styles.atEnd}
          testID="removeEmoji"
        />
      ) : null}
    </View>
  );
}

const TextButton = ({ onPress, children }: { onPress: () => void; children: ReactNode }) => (
  <TouchArea role="button" onPress={onPress} style={styles.textButton}>
    <Body>{children}</Body>
  </TouchArea>
);

function NicknameForm({ subscriptionId, emojiError }: { subscriptionId: number; emojiError?: string }) {
  const { Personalize: texts, Commons } = useStrings();
  const settingsQuery = useKeptQuery(useGetSettingsQuery());
  const { data: settings, refetch } = settingsQuery;
  const subscription = useSubscriptionById(subscriptionId);
  const isRouter = isMbbSubscription(subscription);
  const [typed, setTyped] = useState<string>();
  const nickname = typed ?? getInitialNickname(settings?.subscriptions, subscription);
  const { isSending, error, run } = useNicknameChange(subscriptionId, isRouter);
  const loadError = whyMissing(settingsQuery);
  if (loadError) {
    return (
      <InfoBoxWithRetryButton
        strings={{ ...failureOf(loadError), retryButton: Commons.try_again }}
        onRetry={() => refetch()}
      />
    );
  }
  return (
    <>
      <View>
        <DefaultInput
          label={texts.nicknameLabel}
          value={nickname}
          onChangeText={setTyped}
          maxLength={25}
          clearButtonMode="always"
          autoCorrect={false}
          autoCapitalize="sentences"
          autoComplete="nickname"
          returnKeyType="done"
          testID="changeNickname"
        />
        <FormError error={error ?? emojiError} />
      </View>
      <Button
        type={ButtonType.Secondary}
        label={isSending ? texts.loading : texts.saveButton}
        loading={isSending}
        // Without the settings, saving would overwrite a nickname that the customer hasn't seen. A router goes by its
        // user's name, which can't be empty.
        disabled={!settings || (isRouter && !nickname.trim())}
        onPress={() => run(nickname)}
        testID="saveChanges"
      />
    </>
  );
}

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  subtitle: { marginTop: sm },
  section: { paddingBottom: lg },
  form: { paddingTop: lg, gap: md },
  row: { flexDirection: 'row', alignItems: 'center', gap: md },
  textButton: { flexShrink: 1, minHeight: 44, justifyContent: 'center', paddingVertical: sm },
  atEnd: { marginLeft: 'auto' },
});
