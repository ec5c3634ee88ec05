import { areNamesSame } from '@/foundation/formatting';
import { SnackbarStatus, showSnackbar } from '@/foundation/snackbar';
import { useStrings } from '@/localization';
import type { BankIdUserInfo } from '@/session/queries/generated/bankId';
import { Body, Label, Subtitle } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { HighlightBox } from '@/ui/boxes/HighlightBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { DefaultInput } from '@/ui/forms/DefaultInput';
import { FormSection } from './FormSection';
import { getFullName } from './kycUpdate';

type NameSectionProps = {
  name: string;
  person: BankIdUserInfo;
  isSaving: boolean;
  onChange: (name: string) => void;
};

/** A name is changed in the National Population Registry; here the customer can only take over the new one. */
export function NameSection({ name, person, isSaving, onChange }: NameSectionProps) {
  const texts = useStrings().Kyc.change;
  const registeredName = getFullName(person);
  const takeOver = () => {
    onChange(registeredName);
    showSnackbar(texts.nameUpdated, SnackbarStatus.Success);
  };
  return (
    <FormSection heading={texts.name}>
      <DefaultInput label={texts.name} value={name} editable={false} />
      {areNamesSame(name, registeredName) ? (
        <Body>{texts.nameInfo}</Body>
      ) : (
        <HighlightBox important style={{ gap: paddingAndMargin.sm, paddingHorizontal: paddingAndMargin.md }}>
          <Subtitle>{texts.nameDisclaimerTitle}</Subtitle>
          <Body>{texts.nameDisclaimerBody}</Body>
          <Label>{texts.newName}</Label>
          <Body>{registeredName}</Body>
          <Button type={ButtonType.Outline} label={texts.nameButton} loading={isSaving} onPress={takeOver} />
        </HighlightBox>
      )}
    </FormSection>
  );
}
