import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { closeIfShown, openRoute } from '@/foundation/navigation';
import type { SubscriptionListItem } from '@/foundation/records';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { useSubscriptionById } from '@/session/store/hooks';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox, SectionInfoBox } from '@/ui/boxes/InfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { EmojiPickerButton } from '@/ui/emoji/PersonalEmojiView';
import { DefaultInput } from '@/ui/forms/DefaultInput';
import { FormError } from '@/ui/forms/FormGroupInput';
import { useKeptRecord } from '@/ui/forms/useKeptRecord';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { SettingsScreenProps } from '../screens';
import { AllowedNumberInput } from './AllowedNumberInput';
import { type AllowedNumberFields, canSubmit } from './allowedNumbers';
import { useAllowedNumberChange } from './useAllowedNumberChange';

type Props = SettingsScreenProps<'ChangePhoneAllowed'>;

/** One of the numbers that a child can call. The child itself can only change how it is shown. */
export function ChangePhoneAllowedScreen({ navigation, route }: Props) {
  const { ChangePhoneAllowed, Errors } = useStrings();
  const { subscriptionId } = route.params;
  const subscription = useKeptRecord(useSubscriptionById(subscriptionId), subscriptionId);
  const title = route.params.selectedItem ? ChangePhoneAllowed.title_change : ChangePhoneAllowed.title;
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={subscription?.msisdn}
      secondNavbarTitle={title}
      firstTitle={title}
      testID="changePhoneAllowed"
      render={() =>
        subscription ? (
          <Editor subscription={subscription} navigation={navigation} route={route} />
        ) : (
          <SectionInfoBox varededuMood={VarededuMood.Nervous} text={Errors.unknown_error} />
        )
      }
    />
  );
}

const nothing: AllowedNumberFields = { phone: '', nickname: '', emoji: '' };

function Editor({ subscription, navigation, route: { params } }: Props & { subscription: SubscriptionListItem }) {
  const texts = useStrings().ChangePhoneAllowed;
  const { selectedItem } = params;
  const { isSubscriptionOwner, ownername } = subscription;
  const [typed, setTyped] = useState<AllowedNumberFields>({
    phone: selectedItem?.msisdn ?? '',
    nickname: selectedItem?.nickname ?? '',
    emoji: selectedItem?.emoji ?? '',
  });
  const [phoneError, setPhoneError] = useState('');
  const change = useAllowedNumberChange(params, () => closeIfShown(navigation));
  const { isSending, args, error, run, ownNumber, voiceWhitelist } = change;
  const running = isSending ? (args?.[0] ? 'saving' : 'deleting') : undefined;
  const fields = running === 'deleting' ? nothing : typed;
  const edit = (changed: Partial<AllowedNumberFields>) => setTyped((before) => ({ ...before, ...changed }));
  const pickEmoji = () =>
    openRoute('EmojiSheet', { subscriptionId: 1, onChangeEmoji: (emoji: string) => edit({ emoji }) });

  return (
    <Section fullHeight>
      <SectionContent style={styles.content}>
        {isSubscriptionOwner ? (
          <AllowedNumberInput
            {...{ voiceWhitelist, ownNumber, phoneError, setPhoneError }}
            change={edit}
            phone={fields.phone}
          />
        ) : (
          <InfoBox varededuMood={VarededuMood.Blink} text={texts.only_owner_can_add(ownername)} />
        )}
        <Body bold>{texts.section_emoji_subtitle}</Body>
        <View style={styles.row}>
          <DefaultInput
            label={texts.label_nick}
            value={fields.nickname}
            onChangeText={(nickname) => nickname.length < 20 && edit({ nickname })}
            clearButtonMode="always"
            autoCorrect={false}
            autoComplete="nickname"
            returnKeyType="done"
            style={styles.nickname}
            testID="allowedNickname"
          />
          <EmojiPickerButton
            emoji={fields.emoji}
            accessibilityLabel={texts.select_emoji_button_accessibility_label}
            onPress={pickEmoji}
          />
        </View>
        {isSubscriptionOwner && <Body dimmed>{texts.change_emoji_nick_info}</Body>}
        <FormError error={error} />
        <View style={styles.buttons}>
          <Button
            type={ButtonType.Outline}
            label={running === 'deleting' ? texts.deleting : texts.delete}
            loading={running === 'deleting'}
            disabled={!selectedItem || !isSubscriptionOwner || Boolean(running)}
            onPress={() => run()}
            testID="deleteAllowedNumber"
          />
          <Button
            type={ButtonType.Primary}
            label={running === 'saving' ? texts.saving : texts.save}
            loading={running === 'saving'}
            disabled={Boolean(running) || !canSubmit(fields, phoneError, selectedItem, isSubscriptionOwner)}
            onPress={() => run(fields)}
            testID="saveAllowedNumber"
          />
        </View>
      </SectionContent>
    </Section>
  );
}

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  content: { paddingVertical: lg, gap: md },
  row: { flexDirection: 'row', alignItems: 'center', gap: md },
  nickname: { flex: 1 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: sm, rowGap: md },
});
