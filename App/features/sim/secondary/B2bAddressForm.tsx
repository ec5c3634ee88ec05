import { useEffect, useState } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { formatAddress } from '@/foundation/formatting';
import { useStrings } from '@/localization';
import type { DeliveryAddress } from '@/session/queries/generated/vessa';
import { api } from '@/session/requests/endpoints';
import { ThemeText } from '@/ui/base/themeText';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Loader } from '@/ui/controls/Loader';
import { emailEntry } from '@/ui/forms/entries';
import { FormGroupError, FormGroupInput, type FormGroupInputProps } from '@/ui/forms/FormGroupInput';
import { useKeptRecord } from '@/ui/forms/useKeptRecord';
import { RadioInput } from '@/ui/rows/radio';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { SheetScrollView } from '@/ui/sheet/SheetScrollView';
import type { SecondarySimForm } from './order';

/** Where a company's card is sent, and to whom; the company's own addresses are there to choose from. */
export function B2bAddressForm({ customerNumber = '' }: { customerNumber?: string }) {
  const { state, busy } = api
    .getCustomerDeliveryAddresses(customerNumber)
    .useGet([], { preventLoadOnMount: !customerNumber });
  const known = useKeptRecord(state, customerNumber);
  if (busy) return <Loader />;
  return <Fields addresses={known ?? []} />;
}

function Fields({ addresses }: { addresses: DeliveryAddress[] }) {
  const { setValue, getValues } = useFormContext<SecondarySimForm>();
  const texts = useStrings().OrderSecondarySim;
  const use = ({ customerName, address: { streetAddress, postCode, city } }: DeliveryAddress) => {
    setValue('recipientName', customerName, { shouldValidate: true });
    setValue('address', { streetAddress, postCode, city }, { shouldValidate: true });
  };
  // Only if all of these fields are empty: the list may come late, or the customer may come back from another kind of
  // SIM, and what she has chosen or typed has to stay.
  const isKnown = addresses.length > 0;
  useEffect(() => {
    const { recipientName, address } = getValues();
    const isEmpty = ![recipientName, ...Object.values(address)].some(Boolean);
    if (addresses[0] && isEmpty) use(addresses[0]);
  }, [isKnown]);
  return (
    <View style={styles.fields}>
      {addresses.length > 1 && <KnownAddresses addresses={addresses} use={use} />}
      <Field name="recipientName" label={texts.nameLabel} autoComplete="name" autoCapitalize="words" />
      <Field name="address.streetAddress" label={texts.streetAddressLabel} autoComplete="street-address" />
      <Field
        name="address.postCode"
        label={texts.postCodeLabel}
        autoComplete="postal-code"
        keyboardType="number-pad"
        maxLength={4}
      />
      <Field name="address.city" label={texts.cityLabel} autoComplete="postal-address-locality" />
      <Field name="contactName" label={texts.contactNameLabel} autoComplete="name" autoCapitalize="words" />
      <Field {...emailEntry} name="contactEmail" label={texts.contactEmailLabel} />
    </View>
  );
}

function Field(props: Omit<FormGroupInputProps<SecondarySimForm>, 'control'>) {
  const { control } = useFormContext<SecondarySimForm>();
  return (
    <View>
      <FormGroupInput {...props} control={control} testID={props.name} autoCorrect={false} />
      <FormGroupError control={control} name={props.name} />
    </View>
  );
}

type KnownAddressesProps = {
  addresses: DeliveryAddress[];
  use: (address: DeliveryAddress) => void;
};

function KnownAddresses({ addresses, use }: KnownAddressesProps) {
  const texts = useStrings().OrderSecondarySim;
  const chosen = useWatch<SecondarySimForm, 'address'>({ name: 'address' });
  const [isOpen, setIsOpen] = useState(true);
  const close = () => setIsOpen(false);
  return (
    <>
      <View style={styles.known}>
        <ThemeText variant="heading-xs">{texts.useExistingAddress}</ThemeText>
        <Button type={ButtonType.Outline} label={texts.changeAddressButton} onPress={() => setIsOpen(true)} />
      </View>
      <BottomSheet visible={isOpen} showCloseButton onRequestClose={close}>
        <SheetScrollView style={styles.sheet}>
          <ThemeText variant="heading-s" accessibilityRole="header">
            {texts.changeAddressTitle}
          </ThemeText>
          {addresses.map((entry, index) => (
            <RadioInput
              key={index}
              label={`${entry.customerName}\n${formatAddress(entry.address)}`}
              isChecked={formatAddress(entry.address) === formatAddress(chosen)}
              onPress={() => {
                use(entry);
                close();
              }}
            />
          ))}
          <Button type={ButtonType.Outline} fullWidth label={texts.cancelChangeAddress} onPress={close} />
        </SheetScrollView>
      </BottomSheet>
    </>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  fields: { gap: md },
  known: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: md },
  sheet: { gap: lg, padding: lg },
});
