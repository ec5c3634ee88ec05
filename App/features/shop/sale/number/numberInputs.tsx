import { useFormContext } from 'react-hook-form';
import { View } from 'react-native';
import { SanityComponentFactory } from '@/cms/componentPage';
import { hasTavikAddress } from '@/features/plans';
import { PhoneBookVisibilityFormGroup } from '@/features/settings';
import { InfoBoxType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { SubHeading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { phoneEntry } from '@/ui/forms/entries';
import { FormGroupError, FormGroupInput } from '@/ui/forms/FormGroupInput';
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

export function PortingNumberInput() {
  const { control } = useFormContext<PhoneSetupForm>();
  const texts = useStrings().OrderSubscription.registerForm.phoneSetupStep;
  return (
    <View style={{ gap }}>
      <SubHeading>{texts.phoneNumberLabel}</SubHeading>
      <View>
        <FormGroupInput
          {...phoneEntry}
          control={control}
          name="portingNumber"
          testID="portingNumber"
          label={texts.phoneNumber}
        />
        <FormGroupError control={control} name="portingNumber" />
      </View>
    </View>
  );
}

/** Minors are never listed. */
export function PhoneBookInput({ isOfLegalAge }: { isOfLegalAge: boolean }) {
  const texts = useStrings().OrderSubscription.registerForm.phoneSetupStep;
  return (
    <View style={{ gap }}>
      <SubHeading>{texts.headingPhoneBook}</SubHeading>
      {isOfLegalAge ? (
        <PhoneBookVisibilityFormGroup />
      ) : (
        <InfoBox type={InfoBoxType.Grey} text={texts.disclaimerPhoneBookUserNotLegalAge} />
      )}
    </View>
  );
}

const gap = paddingAndMargin.md;
