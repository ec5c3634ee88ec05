import { FormProvider, useForm } from 'react-hook-form';
import { View } from 'react-native';
import { useStrings } from '../../../../localization';
import { AddressFormGroup } from '../../../../ui/forms/AddressFormGroup';
import { emailEntry, phoneEntry } from '../../../../ui/forms/entries';
import { FormGroup, FormGroupInput } from '../../../../ui/forms/FormGroupInput';
import { formResolver } from '../../../../ui/forms/formResolver';
import { HighlightBox } from '../../../../ui/links';
import { SaleStep, StepButtons } from '../SaleStep';
import type { SaleScreenProps } from '../screens';
import { getOwnerDefaults, getOwnerRules, type OwnerForm, toOwnerData } from './ownerForm';

const screenName = 'OwnerInformationScreen';

/** Who orders a subscription owns it. */
export function OwnerInformationScreen({ navigation, route }: SaleScreenProps<typeof screenName>) {
  const { user, customer, offering, esimSelected } = route.params;
  const strings = useStrings();
  const texts = strings.OrderSubscription.registerForm.ownerDetailStep;
  const defaultValues = getOwnerDefaults(user, customer);
  const hasAddress = defaultValues.address !== undefined;
  const form = useForm<OwnerForm>({
    mode: 'onChange',
    defaultValues,
    resolver: formResolver(getOwnerRules(strings, hasAddress)),
  });
  const { handleSubmit, formState } = form;
  const { isValid } = formState;
  const locked = { ...form, editable: false, shouldShowLocked: true };

  const goOn = (values: OwnerForm) =>
    navigation.navigate('New.Subscription.Sale.InvoiceScreen', { ...route.params, ownerData: toOwnerData(values) });
  return (
    <FormProvider {...form}>
      <SaleStep navigation={navigation} testID="ownerInformationScrollView" heading={texts.heading}>
        {texts.subHeading()}
        <View>
          <FormGroup>
            <FormGroupInput {...locked} name="name" testID="changeName" label={texts.name} autoComplete="name" />
          </FormGroup>
          {hasAddress && <AddressFormGroup />}
          <FormGroup>
            <FormGroupInput {...emailEntry} {...locked} name="email" testID="changeEmail" label={texts.email} />
          </FormGroup>
          <FormGroup>
            <FormGroupInput
              {...phoneEntry}
              name="contactNumber"
              testID="changeContactNumber"
              label={texts.contactNumber}
            />
          </FormGroup>
        </View>
        {hasAddress && !esimSelected && <HighlightBox>{texts.simInfo()}</HighlightBox>}
        <StepButtons screenName={screenName} offering={offering} disabled={!isValid} onNext={handleSubmit(goOn)} />
      </SaleStep>
    </FormProvider>
  );
}
