/*
 * Takes the ICC of a new SIM card and hands it to `onSubmit`, or has the user identify with BankID
 * first. `getPermissionFlags` decides between refusal, identification and activation, and one
 * button serves the last two. When `hasValidBankIdToken` turns true the label and the action of
 * that button change, while the number typed stays in the form.
 */
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { formatPhoneNumber, removeWhitespace } from '@/foundation/formatting';
import type { SubscriptionListItem } from '@/foundation/records';
import { useStrings } from '@/localization';
import { getBankIdToken } from '@/session/login/bankIdProof';
import { useHasValidBankIDToken } from '@/session/store/hooks';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox, InfoBoxWithRetryButton } from '@/ui/boxes/InfoBox';
import { useChange } from '@/ui/changes/useChange';
import { Button, ButtonType } from '@/ui/controls/Button';
import { FormError, FormGroupError, FormGroupInput } from '@/ui/forms/FormGroupInput';
import { formResolver } from '@/ui/forms/formResolver';
import type { SimCardInfo } from '../simCards/simCard';
import { getIccRule, getPermissionFlags } from './activation';

type ReplacementSIMFormProps = {
  simCard: SimCardInfo;
  subscription: SubscriptionListItem;
  nickname?: string;
  /**
   * Shown below the button. The parent owns it, as it also owns the call behind `onSubmit`.
   */
  errorMessage?: string;
  /**
   * Gets a number that has passed `getIccRule`. The form counts as submitting until the promise
   * settles, which keeps the button loading.
   */
  onSubmit: (icc: string) => Promise<void>;
};

export function ReplacementSIMForm(props: ReplacementSIMFormProps) {
  const { simCard, subscription, nickname, errorMessage, onSubmit } = props;
  const strings = useStrings();
  const { ReplacementSIM: texts, Commons } = strings;
  const { hasValidBankIdToken } = useHasValidBankIDToken();
  const identification = useChange(getBankIdToken, { isUntold: true });
  // Validating on each change keeps `isValid` current for the button. The empty default fails the
  // length rule, so the button starts out disabled.
  const form = useForm({
    mode: 'onChange',
    defaultValues: { iccid: '' },
    resolver: formResolver({ iccid: getIccRule(texts) }),
  });
  const { handleSubmit, formState } = form;
  // React Hook Form tracks which fields of `formState` are read, so both are read here during
  // render to have changes redraw the form.
  const { isValid, isSubmitting } = formState;
  const { permissionError, needsBankIdLogin } = getPermissionFlags({
    subscription,
    simCard,
    hasValidBankIdToken,
    strings,
  });
  // A refusal takes the place of the whole form, as no number could help.
  if (permissionError) return <InfoBox centered text={permissionError} />;
  // Trying again only resets the failed identification. The form comes back and the user presses
  // the button once more.
  if (identification.error) {
    const words = { text: identification.error, retryButton: Commons.try_again };
    return <InfoBoxWithRetryButton isOutcome strings={words} onRetry={identification.reset} />;
  }

  // `handleSubmit` validates before either branch, so BankID doesn't start until the number is
  // valid. Identifying doesn't submit the number: that takes a second press, when
  // `needsBankIdLogin` is false.
  const submit = handleSubmit(({ iccid }) => (needsBankIdLogin ? identification.run() : onSubmit(iccid)));
  const label = needsBankIdLogin ? texts.confirmText.bankId : texts.confirmText.activate;
  return (
    <FormProvider {...form}>
      <View style={styles.form}>
        {texts.header(formatPhoneNumber(simCard.msisdn), nickname, styles.header)}
        <View>
          <FormGroupInput
            control={form.control}
            name="iccid"
            testID="simNumberInput"
            label={texts.iccInputPlaceholder}
            keyboardType="numeric"
            returnKeyType="done"
            maxLength={20}
            filterText={removeWhitespace}
          />
          <FormGroupError control={form.control} name="iccid" />
        </View>
        <Body emphasize>{texts.numberDescription}</Body>
        {needsBankIdLogin && texts.bankIDLogin()}
        <Button
          type={ButtonType.Secondary}
          label={isSubmitting ? texts.confirmText.waiting : label}
          loading={isSubmitting}
          disabled={!isValid}
          onPress={submit}
        />
        <FormError error={errorMessage} />
      </View>
    </FormProvider>
  );
}

const styles = StyleSheet.create({
  form: { gap: paddingAndMargin.md },
  header: { fontSize: 20, lineHeight: 28 },
});
