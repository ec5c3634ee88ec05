import { FormProvider, useForm } from 'react-hook-form';
import { View } from 'react-native';
import { useStrings } from '@/localization';
import { HighlightBox } from '@/ui/boxes/HighlightBox';
import { AddressFormGroup } from '@/ui/forms/AddressFormGroup';
import { DefaultInput } from '@/ui/forms/DefaultInput';
import { phoneEntry } from '@/ui/forms/entries';
import { FormError, FormField, FormGroup } from '@/ui/forms/FormGroupInput';
import { formResolver } from '@/ui/forms/formResolver';
import { findFailures } from '@/ui/forms/rules';
import { SaleStep, StepButtons } from '../SaleStep';
import type { SaleScreenProps } from '../screens';
import { fromOwnerData, getOwnerDefaults, getOwnerRules, type OwnerForm, toOwnerData } from './ownerForm';

const screenName = 'OwnerInformationScreen';

/** The data of the customer who orders the subscription: she will own it. */
export function OwnerInformationScreen({ navigation, route }: SaleScreenProps<typeof screenName>) {
  const { user, customer, offering, esimSelected, ownerData: entered } = route.params;
  const strings = useStrings();
  const texts = strings.OrderSubscription.registerForm.ownerDetailStep;
  const defaultValues = getOwnerDefaults(user, customer);
  const hasAddress = defaultValues.address !== undefined;
  const rules = getOwnerRules(strings, hasAddress);
  const form = useForm<OwnerForm>({
    mode: 'onChange',
    defaultValues: { ...defaultValues, ...(entered && fromOwnerData(entered)) },
    resolver: formResolver(rules),
  });
  const { handleSubmit, formState } = form;
  const { isValid } = formState;
  const failures = findFailures(rules, defaultValues);
  const lockedField = (name: 'name' | 'email') => ({
    value: defaultValues[name],
    error: failures.find(({ path }) => path === name)?.message,
  });

  const goOn = (values: OwnerForm) => {
    const ownerData = toOwnerData(values);
    navigation.setParams({ ownerData });
    navigation.navigate('New.Subscription.Sale.InvoiceScreen', { ...route.params, ownerData });
  };
  return (
    <FormProvider {...form}>
      <SaleStep navigation={navigation} testID="ownerInformationScrollView" heading={texts.heading}>
        {texts.subHeading()}
        <View>
          <LockedInput {...lockedField('name')} testID="changeName" label={texts.name} />
          {hasAddress && <AddressFormGroup />}
          <LockedInput {...lockedField('email')} testID="changeEmail" label={texts.email} />
          <FormField
            {...phoneEntry}
            control={form.control}
            name="contactNumber"
            testID="changeContactNumber"
            label={texts.contactNumber}
          />
        </View>
        {hasAddress && !esimSelected && <HighlightBox>{texts.simInfo()}</HighlightBox>}
        <StepButtons
          screenName={screenName}
          offering={offering}
          disabled={!isValid}
          isForm
          onNext={handleSubmit(goOn)}
        />
      </SaleStep>
    </FormProvider>
  );
}

type LockedInputProps = { value: string; error?: string; label: string; testID: string };

/** A field that only customer service can change, also when something is wrong with it. */
const LockedInput = ({ error, ...input }: LockedInputProps) => (
  <FormGroup>
    <DefaultInput {...input} editable={false} showLock={!error} isInvalid={Boolean(error)} />
    <FormError error={error} />
  </FormGroup>
);
