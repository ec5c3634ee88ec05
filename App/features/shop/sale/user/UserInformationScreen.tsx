/*
 * Collects the name and date of birth of the person who will use the subscription, and refuses
 * anybody too old for the offering. The form validates as the customer types, and goOn runs only
 * for valid input. It then checks the age, keeps the data in this screen's parameters and opens
 * the choice of SIM type. A refusal stays until the date of birth is edited.
 */
import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { View } from 'react-native';
import { isUserTooOld } from '@/features/plans';
import { filterTextForDateOfBirth, fromFormDatetoValidDate } from '@/foundation/dates';
import { type StringTypes, useStrings } from '@/localization';
import { FormField } from '@/ui/forms/FormGroupInput';
import { formResolver } from '@/ui/forms/formResolver';
import { getDateOfBirthValidationRule, type Rules, required } from '@/ui/forms/rules';
import { SaleStep, StepButtons } from '../SaleStep';
import type { SaleScreenProps, UserData } from '../screens';
import { trackUnableToContinueDueToAgeRestriction } from '../tracking';
import { AgeNotice } from './AgeNotice';

const screenName = 'UserInformationScreen';

/**
 * Built from the current strings, because the rules carry their error messages with them.
 */
const getUserRules = ({ OrderSubscription, FormInputs }: StringTypes): Rules<UserData> => {
  const { nameError, lastNameError } = OrderSubscription.registerForm.userDetails;
  return {
    firstname: [required(nameError)],
    lastname: [required(lastNameError)],
    birthdate: [required(FormInputs.date_of_birth.errors.required), ...getDateOfBirthValidationRule(FormInputs)],
  };
};

/** Who will use a subscription that is ordered for somebody else. */
export function UserInformationScreen({ navigation, route }: SaleScreenProps<typeof screenName>) {
  // Present when the customer has been through this screen before, and then used to fill the form
  // again.
  const { offering, userData: entered } = route.params;
  const strings = useStrings();
  const texts = strings.OrderSubscription.registerForm.userDetails;
  const [isRefused, setIsRefused] = useState(false);
  // Validation on each change keeps isValid current, which the next button depends on. The default
  // values count only when the form is first created.
  const form = useForm<UserData>({
    mode: 'onChange',
    defaultValues: entered ?? { firstname: '', lastname: '', birthdate: '' },
    resolver: formResolver(getUserRules(strings)),
  });
  const { handleSubmit, formState } = form;
  // Reading isValid during render is what subscribes the component to its changes in React Hook
  // Form.
  const { isValid } = formState;
  const nameInput = { autoCapitalize: 'words', autoCorrect: false } as const;

  const goOn = (userData: UserData) => {
    // The form rules look at the date alone. The limit belongs to the offering, so it is tested
    // here, after validation, and a refusal is shown as a notice above the fields and not as a
    // field error.
    if (isUserTooOld(offering, fromFormDatetoValidDate(userData.birthdate))) {
      setIsRefused(true);
      trackUnableToContinueDueToAgeRestriction(screenName, offering);
      return;
    }
    // Runs only after the age check, so a refused person never ends up in the parameters.
    navigation.setParams({ userData });
    // The new data is added by hand since route.params is still the old object here. Setting
    // buyToOther to true makes the next screen treat the SIM as one for another phone.
    navigation.navigate('New.Subscription.Sale.ChooseSimTypeScreen', { ...route.params, userData, buyToOther: true });
  };
  return (
    <FormProvider {...form}>
      <SaleStep navigation={navigation} testID="userInformationScrollView" heading={texts.heading}>
        {isRefused && <AgeNotice offering={offering} />}
        <View>
          <FormField
            {...nameInput}
            control={form.control}
            name="firstname"
            testID="changeFirstname"
            label={texts.firstName}
            autoComplete="given-name"
          />
          <FormField
            {...nameInput}
            control={form.control}
            name="lastname"
            testID="changeLastname"
            label={texts.lastName}
            autoComplete="family-name"
          />
          <FormField
            control={form.control}
            name="birthdate"
            testID="changeBirthdate"
            label={strings.FormInputs.date_of_birth.label}
            keyboardType="number-pad"
            autoComplete="birthdate-full"
            maxLength={10}
            filterText={filterTextForDateOfBirth}
            onChangeText={() => setIsRefused(false)}
          />
        </View>
        <StepButtons
          screenName={screenName}
          offering={offering}
          disabled={!isValid || isRefused}
          isForm={!isRefused}
          onNext={handleSubmit(goOn)}
        />
      </SaleStep>
    </FormProvider>
  );
}
