import type { Control } from 'react-hook-form';
import { View } from 'react-native';
import { SanityComponentFactory } from '../../../../cms/componentPage';
import { normalizePhoneNumber } from '../../../../foundation/formatting';
import { InfoBoxType } from '../../../../foundation/vocabulary';
import { useStrings } from '../../../../localization';
import { SubHeading } from '../../../../ui/base/text';
import { paddingAndMargin } from '../../../../ui/base/tokens';
import { FormGroupError, FormGroupInput, type FormHandle } from '../../../../ui/forms/FormInput';
import { InfoBox } from '../../../../ui/infoBox';
import { hasTavikAddress } from '../../../ordering';
import { PhoneBookVisibilityFormGroup } from '../../../settings';
import type { NewSubSaleParams } from '../screens';
import { getPortingOrNewNumberBulletsId, type PhoneSetupForm } from './phoneSetup';

type NumberBulletsProps = Pick<NewSubSaleParams, 'sanityData' | 'esimSelected' | 'customer'> & {
  isNewNumber: boolean;
};

/** How the subscription gets the number. */
export function NumberBullets({ sanityData, esimSelected, customer, isNewNumber }: NumberBulletsProps) {
  const { address } = useStrings().OrderSubscription.registerForm.phoneSetupStep;
  return (
    <SanityComponentFactory
      id={getPortingOrNewNumberBulletsId(isNewNumber, esimSelected)}
      components={sanityData.portingOrNewNumber?.components}
      replacementMap={new Map([['address', address(hasTavikAddress(customer))]])}
    />
  );
}

export function PortingNumberInput(form: FormHandle<PhoneSetupForm>) {
  const texts = useStrings().OrderSubscription.registerForm.phoneSetupStep;
  return (
    <View style={{ gap }}>
      <SubHeading>{texts.phoneNumberLabel}</SubHeading>
      <View>
        <FormGroupInput
          {...form}
          name="portingNumber"
          testID="portingNumber"
          label={texts.phoneNumber}
          keyboardType="phone-pad"
          autoComplete="tel"
          autoCapitalize="none"
          autoCorrect={false}
          maxLength={8}
          filterText={normalizePhoneNumber}
        />
        <FormGroupError control={form.control} name="portingNumber" />
      </View>
    </View>
  );
}

type PhoneBookInputProps = { control: Control<PhoneSetupForm>; isOfLegalAge: boolean };

/** Minors are never listed. */
export function PhoneBookInput({ control, isOfLegalAge }: PhoneBookInputProps) {
  const texts = useStrings().OrderSubscription.registerForm.phoneSetupStep;
  return (
    <View style={{ gap }}>
      <SubHeading>{texts.headingPhoneBook}</SubHeading>
      {isOfLegalAge ? (
        <PhoneBookVisibilityFormGroup control={control} />
      ) : (
        <InfoBox type={InfoBoxType.Grey} text={texts.disclaimerPhoneBookUserNotLegalAge} />
      )}
    </View>
  );
}

const gap = paddingAndMargin.md;
