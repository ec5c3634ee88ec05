import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { formatPhoneNumber } from '../../../foundation/formatting';
import { openRoute } from '../../../foundation/navigation';
import { useStrings } from '../../../localization';
import { useHasValidBankIDToken } from '../../../session/hooks';
import { Body } from '../../../ui/base/text';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { FormError, FormGroupError, FormGroupInput } from '../../../ui/forms/FormInput';
import { formResolver } from '../../../ui/forms/formResolver';
import { InfoBox } from '../../../ui/infoBox';
import { Button, ButtonType } from '../../../ui/press';
import type { SimCardInfo } from '../simCards/simCard';
import { getIccRule, getPermissionFlags, withoutBlanks } from './activation';

type ReplacementSIMFormProps = {
  simCard: SimCardInfo;
  nickname?: string;
  errorMessage: string;
  onSubmit: (icc: string) => Promise<void>;
};

export function ReplacementSIMForm({ simCard, nickname, errorMessage, onSubmit }: ReplacementSIMFormProps) {
  const { ReplacementSIM: texts, BankId } = useStrings();
  const { hasValidBankIdToken } = useHasValidBankIDToken();
  const [bankIdError, setBankIdError] = useState('');
  const { control, trigger, clearErrors, handleSubmit, formState } = useForm({
    mode: 'onChange',
    defaultValues: { iccid: '' },
    resolver: formResolver({ iccid: getIccRule(texts) }),
  });
  const { isValid, isSubmitting } = formState;
  const { permissionError, needsBankIdLogin } = getPermissionFlags(texts, hasValidBankIdToken, simCard);
  if (permissionError || bankIdError) return <InfoBox centered text={permissionError || bankIdError} />;

  const identify = () => {
    const fail = () => setBankIdError(BankId.genericError);
    openRoute('BankIDScreen', {
      onBankIdPersonNotSameAsSelfServicePerson: () => setBankIdError(BankId.notSameUserError),
      onGenericError: fail,
      onUserWithSameSsnAlreadyExists: fail,
    });
  };
  const submit = handleSubmit(({ iccid }) => (needsBankIdLogin ? identify() : onSubmit(iccid)));
  const label = needsBankIdLogin ? texts.confirmText.bankId : texts.confirmText.activate;
  return (
    <View style={styles.form}>
      {texts.header(formatPhoneNumber(simCard.msisdn), nickname, styles.header)}
      <View>
        <FormGroupInput
          {...{ control, trigger, clearErrors }}
          name="iccid"
          testID="simNumberInput"
          label={texts.iccInputPlaceholder}
          keyboardType="numeric"
          returnKeyType="done"
          maxLength={20}
          filterText={withoutBlanks}
        />
        <FormGroupError control={control} name="iccid" />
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
  );
}

const styles = StyleSheet.create({
  form: { gap: paddingAndMargin.md },
  header: { fontSize: 20, lineHeight: 28 },
});
