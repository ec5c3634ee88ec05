import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openRoute } from '../../../foundation/navigation';
import { isMbbSubscription } from '../../../foundation/subscriptions';
import { useStrings } from '../../../localization';
import { useGetSettingsQuery } from '../../../session/api/generated/settings';
import { useEmojiFromUserSettings, useSubscriptionById } from '../../../session/hooks';
import { useIsScreenReaderEnabled } from '../../../ui/base/appearance';
import { Body } from '../../../ui/base/text';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { EmojiPickerButton } from '../../../ui/emoji/PersonalEmoji';
import { FormError } from '../../../ui/forms/FormInput';
import { DefaultInput } from '../../../ui/forms/TextInput';
import { Button, ButtonType } from '../../../ui/press';
import { ContentWrapper } from '../../../ui/scaffold';
import { Section, SectionContent, SectionHeader } from '../../../ui/sections';
import { TouchArea } from '../../../ui/touchArea';
import type { SettingsScreenProps } from '../screens';
import { getInitialNickname } from './nickname';
import { type Personalization, usePersonalization } from './usePersonalization';

/** The emoji and the name by which the app shows a subscription. */
export function PersonalizeScreen({ navigation, route }: SettingsScreenProps<'Personalize'>) {
  const { subscriptionId, title } = route.params;
  const texts = useStrings().Personalize;
  const emoji = useEmojiFromUserSettings(subscriptionId);
  const personalization = usePersonalization(subscriptionId);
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
              <EmojiChoice {...personalization} subscriptionId={subscriptionId} emoji={emoji} />
            </SectionContent>
          </Section>
          <Section>
            <SectionContent style={[styles.section, styles.form]}>
              <NicknameForm {...personalization} key={subscriptionId} subscriptionId={subscriptionId} />
            </SectionContent>
          </Section>
        </>
      )}
    />
  );
}

type EmojiChoiceProps = Pick<Personalization, 'isSavingEmoji' | 'onChangeEmoji'> & {
  subscriptionId: number;
  emoji: string;
};

function EmojiChoice({ subscriptionId, emoji, isSavingEmoji, onChangeEmoji }: EmojiChoiceProps) {
  const { press_to_select, press_to_remove } = useStrings().Personalize;
  const isScreenReaderOn = useIsScreenReaderEnabled();
  const label = press_to_select(Boolean(emoji));
  const openSheet = () => openRoute('EmojiSheet', { subscriptionId, onChangeEmoji });
  return (
    <View style={styles.row}>
      <EmojiPickerButton emoji={emoji} isSaving={isSavingEmoji} accessibilityLabel={label} onPress={openSheet} />
      {!isScreenReaderOn && <TextButton onPress={openSheet}>{label}</TextButton>}
      {emoji ? (
        <Button
          type={ButtonType.Secondary}
          label={press_to_remove}
          onPress={() => onChangeEmoji('', subscriptionId)}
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

type NicknameFormProps = Personalization & { subscriptionId: number };

function NicknameForm({ subscriptionId, ...personalization }: NicknameFormProps) {
  const { Personalize: texts, Errors } = useStrings();
  const settings = useGetSettingsQuery().data?.subscriptions;
  const subscription = useSubscriptionById(subscriptionId);
  const [typed, setTyped] = useState<string>();
  const nickname = typed ?? getInitialNickname(settings, subscription);
  const { isSavingNickname, isSavingUserName, hasFailed, saveAsNickname, saveAsUsername } = personalization;
  const saveNickname = () => (isMbbSubscription(subscription) ? saveAsUsername(nickname) : saveAsNickname(nickname));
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
        <FormError error={hasFailed ? Errors.network_error : undefined} />
      </View>
      <Button
        type={ButtonType.Secondary}
        label={isSavingNickname ? texts.loading : texts.saveButton}
        loading={isSavingNickname}
        disabled={isSavingNickname || isSavingUserName}
        onPress={saveNickname}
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
