import { useState } from 'react';
import { FormProvider, type UseFormReturn, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { formatAddress } from '@/foundation/formatting';
import type { Address, SubscriptionListItem } from '@/foundation/records';
import { useDecisionWait } from '@/foundation/useDecisionWait';
import { useStrings } from '@/localization';
import { useGetCustomerQuery } from '@/session/queries/generated/customer';
import { ThemeText } from '@/ui/base/themeText';
import { paddingAndMargin } from '@/ui/base/tokens';
import { AddressFormGroup } from '@/ui/forms/AddressFormGroup';
import { formResolver } from '@/ui/forms/formResolver';
import { getAddressValidationRules } from '@/ui/forms/rules';
import { RadioButtonBox } from '@/ui/rows/radio';
import type { NamedAddress } from './screens';

type AddressForm = { address: NamedAddress };

const noAddress: AddressForm = { address: { name: '', streetAddress: '', postCode: '', city: '' } };

/** Where a card is sent: to the registered address, or to another one that the user types in. */
export function useDeliveryAddress() {
  const texts = useStrings().FormInputs;
  const [isCustom, setIsCustom] = useState(false);
  const form = useForm<AddressForm>({
    mode: 'onChange',
    defaultValues: noAddress,
    resolver: formResolver({ address: getAddressValidationRules(texts) }),
  });
  const { getValues, formState } = form;
  const { isValid } = formState;
  return {
    choice: { isCustom, setIsCustom, form },
    isComplete: !isCustom || isValid,
    /** Nothing for the registered address. */
    getCustomAddress: () => (isCustom ? getValues().address : undefined),
  };
}

/**
 * The registered address of a subscription's owner. `shown` comes with the subscription. When the owner herself asks,
 * her customer record counts, as it has a new address sooner.
 */
export function useLegalAddress({ isSubscriptionOwner, customerNumber }: SubscriptionListItem, shown?: Address) {
  const { data: customer, isLoading } = useGetCustomerQuery(undefined, { skip: !isSubscriptionOwner });
  if (useDecisionWait(isLoading)) return undefined;
  return customer && customer.customerNumber === customerNumber ? customer.legalAddress : shown;
}

type DeliveryAddressChoiceProps = {
  choice: { isCustom: boolean; setIsCustom: (isCustom: boolean) => void; form: UseFormReturn<AddressForm> };
  legalAddress?: Address;
  title: string;
};

export function DeliveryAddressChoice({ choice, legalAddress, title }: DeliveryAddressChoiceProps) {
  const { sendToDifferentAddress, addressLabel } = useStrings().OrderSecondarySim;
  const { isCustom, setIsCustom, form } = choice;
  return (
    <View style={styles.choice}>
      <ThemeText variant="heading-xs">{title}</ThemeText>
      <RadioButtonBox
        radioButtonLabel={legalAddress?.streetAddress ? formatAddress(legalAddress) : addressLabel}
        boldLabelText={false}
        checked={!isCustom}
        onPress={() => setIsCustom(false)}
      />
      <RadioButtonBox
        radioButtonLabel={sendToDifferentAddress}
        boldLabelText={false}
        checked={isCustom}
        onPress={() => setIsCustom(true)}
      />
      {isCustom && (
        <FormProvider {...form}>
          <AddressFormGroup showRecipientName />
        </FormProvider>
      )}
    </View>
  );
}

/** For a customer who can't choose where a card is sent. */
export const RegisteredAddress = ({ label, address }: { label: string; address?: Address }) => (
  <View>
    <ThemeText variant="body-m-bold">{label}</ThemeText>
    {!!address?.streetAddress && (
      <>
        <ThemeText>{address.streetAddress}</ThemeText>
        <ThemeText>{[address.postCode, address.city].filter(Boolean).join(' ')}</ThemeText>
      </>
    )}
  </View>
);

const styles = StyleSheet.create({ choice: { gap: paddingAndMargin.md } });
