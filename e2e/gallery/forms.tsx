/*
 * Shows the form controls in their states, first one by one and then joined in a working form. The
 * single fields keep their own text, apart from the phone number, whose value lives in the
 * section's state. The form is drawn three times with separate react-hook-form instances:
 * untouched, submitted once on mount, and filled in beforehand. Submitting runs the validation and
 * then an empty handler, so nothing is sent.
 */
import { useEffect, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { View } from 'react-native';
import { useStrings } from '../../App/localization';
import { Label } from '../../App/ui/base/text';
import { AddressFormGroup } from '../../App/ui/forms/AddressFormGroup';
import { Checkbox } from '../../App/ui/forms/Checkbox';
import { DefaultInput } from '../../App/ui/forms/DefaultInput';
import { emailEntry } from '../../App/ui/forms/entries';
import { FormError, FormGroup, FormGroupError, FormGroupInput } from '../../App/ui/forms/FormGroupInput';
import { FormSubmitButton } from '../../App/ui/forms/FormSubmitButton';
import { formResolver } from '../../App/ui/forms/formResolver';
import { getAddressValidationRules, getEmailValidationRule } from '../../App/ui/forms/rules';

/**
 * Drops a leading +47 before the other non-digits, and the order matters: "+47 412 34 567" becomes
 * "41234567", whereas stripping non-digits first would leave "4741234567", ten digits for a field
 * of eight. The prefix goes only when it stands at the very start; "0047" keeps its digits.
 */
const digitsOnly = (text: string) => text.replace(/^\+47/, '').replace(/\D/g, '');

export function FormsSection() {
  // The number field is controlled, so what it shows is this state, and each change must come back
  // through setPhone to be seen.
  const [phone, setPhone] = useState('41234567');
  return (
    <View style={{ gap: 16 }}>
      <DefaultInput label="Empty" placeholder="Shown once the label is up" />
      <DefaultInput label="Filled" defaultValue="Kari Nordmann" isChecked />
      <DefaultInput label="Wrong and empty" isInvalid />
      <DefaultInput label="Wrong" defaultValue="kari@" isInvalid clearButtonMode="always" />
      <DefaultInput label="Disabled and empty" editable={false} />
      <DefaultInput label="Disabled" defaultValue="Kari Nordmann" editable={false} />
      <DefaultInput
        label="Locked"
        defaultValue="Some text that is far too long for the field"
        editable={false}
        showLock
      />
      <DefaultInput
        label="A label that is far too long for a field on a phone of ordinary size"
        clearButtonMode="always"
      />
      <DefaultInput
        label="Phone number"
        value={phone}
        onChangeText={setPhone}
        filterText={digitsOnly}
        maxLength={8}
        clearButtonMode="always"
        inputMode="numeric"
      />
      <FormError error="A message that takes more than one line, so that it shows how the icon stands beside it." />
      <Checkbox label="Not ticked" />
      <Checkbox label="Ticked" subLabel="With a second line" defaultValue highlightLabel />
      <Checkbox label="Not to be changed" defaultValue editable={false} />
      <Checkbox
        label="With a long label that runs over more than one line, and an icon of its own"
        icon="Info"
        iconAccessibilityLabel="More about it"
      />
      <Checkbox accessibilityLabel="Light in dark mode" defaultValue ignoreDarkMode />
      <Label>A form</Label>
      <AddressForm />
      <Label>The same after an attempt to submit</Label>
      <AddressForm isSubmitted />
      <Label>Filled in from what is known</Label>
      <AddressForm isKnown />
    </View>
  );
}

/**
 * Has the shape of the address part of Values, so it can be handed over whole as a default value.
 */
const known = { name: 'Kari Nordmann', streetAddress: 'Storgata 1', postCode: '0155', city: 'Oslo' };
/**
 * The keys email and address must match those given to the resolver, as rules and errors are tied
 * to fields by these paths. The name is optional because the empty form starts without one.
 */
type Values = { email: string; address: { name?: string; streetAddress: string; postCode: string; city: string } };

/**
 * The email field gets the form's control directly, while the address group is given no control
 * and relies on FormProvider around it. With isKnown the email also shows as locked.
 */
function AddressForm({ isSubmitted = false, isKnown = false }) {
  const texts = useStrings().FormInputs;
  // useForm takes its default values when the form is first set up, so changing isKnown on a
  // mounted form would not fill it in; the section mounts a separate form for each case.
  const form = useForm<Values>({
    defaultValues: isKnown
      ? { email: 'kari@example.com', address: known }
      : { email: '', address: { streetAddress: '', postCode: '', city: '' } },
    resolver: formResolver({ email: getEmailValidationRule(texts), address: getAddressValidationRules(texts) }),
  });
  // Runs the resolver first and calls the empty handler only when the values pass. The button and
  // the effect below share it, so both show errors in the same way.
  const submit = form.handleSubmit(() => {});
  // Submits after mounting, when the fields are in place. The dependency is isSubmitted alone
  // because submit is a new function on each render; listing it would submit again after every
  // render.
  useEffect(() => {
    if (isSubmitted) submit();
  }, [isSubmitted]);

  return (
    <FormProvider {...form}>
      <FormGroup>
        <FormGroupInput
          {...emailEntry}
          control={form.control}
          name="email"
          label={texts.email.label}
          shouldShowLocked={isKnown}
        />
        <FormGroupError control={form.control} name="email" />
      </FormGroup>
      <AddressFormGroup showRecipientName shouldShowCheckmarks />
      <FormSubmitButton submitButton={{ label: 'Submit', onPress: submit }} />
    </FormProvider>
  );
}
