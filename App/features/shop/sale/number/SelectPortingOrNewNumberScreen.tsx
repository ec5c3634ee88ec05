import { useState } from 'react';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { ToggleButtons } from '@/features/plans';
import { useStrings } from '@/localization';
import { useGetV2SubscriptionlistQuery } from '@/session/queries/generated/subscriptions';
import { Body } from '@/ui/base/text';
import { LoaderView } from '@/ui/boxes/cards';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { formResolver } from '@/ui/forms/formResolver';
import { gotoNextScreenAfterNumber } from '../navigation';
import { SaleStep, StepButtons } from '../SaleStep';
import type { SaleScreenProps } from '../screens';
import { NumberBullets, PhoneBookInput, PortingNumberInput } from './numberInputs';
import { getPhoneSetupDefaults, getPhoneSetupRules, isUserOfLegalAge, type PhoneSetupForm } from './phoneSetup';
import { useTrialCheck } from './useTrialCheck';

const screenName = 'SelectPortingOrNewNumberScreen';
type Props = SaleScreenProps<typeof screenName>;

const PhoneNumberChoice = { Porting: 1, NewNumber: 2 } as const;
type PhoneNumberChoice = (typeof PhoneNumberChoice)[keyof typeof PhoneNumberChoice];

/** An existing number, or a new one. */
export function SelectPortingOrNewNumberScreen(props: Props) {
  // Loaded first: a number that is with the operator already can't be moved here, and isn't proposed.
  const { data: subscriptions, isLoading } = useGetV2SubscriptionlistQuery();
  const { heading } = useStrings().OrderSubscription.registerForm.phoneSetupStep;
  return (
    <SaleStep navigation={props.navigation} testID="selectPortingOrNewNumberScrollView" heading={heading}>
      {isLoading ? <LoaderView /> : <NumberForm {...props} subscriptions={subscriptions} />}
    </SaleStep>
  );
}

function NumberForm({ navigation, route, subscriptions }: Props & { subscriptions?: readonly { msisdn: string }[] }) {
  const { params } = route;
  const { offering, user, userData, phoneSetupData: entered } = params;
  const strings = useStrings();
  const texts = strings.OrderSubscription.registerForm.phoneSetupStep;
  const [choice, setChoice] = useState<PhoneNumberChoice>(
    entered?.isPortin === false ? PhoneNumberChoice.NewNumber : PhoneNumberChoice.Porting,
  );
  const [round, setRound] = useState(1);
  const { mayOrderFor, isChecking, refusedNumber, errorText } = useTrialCheck(offering);
  const form = useForm<PhoneSetupForm>({
    mode: 'onChange',
    defaultValues: getPhoneSetupDefaults(user, userData, subscriptions, entered),
    resolver: formResolver(getPhoneSetupRules(strings)),
  });
  const { getValues, handleSubmit, reset, formState } = form;
  const { isValid } = formState;
  const isNewNumber = choice === PhoneNumberChoice.NewNumber;
  const isRefused = useWatch({ control: form.control, name: 'portingNumber' }) === refusedNumber;

  const segment = (label: string, selected: PhoneNumberChoice) => ({
    label,
    onPress: () => {
      reset();
      setRound((count) => count + 1);
      setChoice(selected);
    },
  });
  const keepNumber = handleSubmit(async ({ portingNumber: portedNumber, phoneBookVisibility }) => {
    const phoneSetupData = { isPortin: true, portedNumber, phoneBookVisibility };
    const isAllowed = await mayOrderFor(portedNumber);
    if (!isAllowed || !navigation.isFocused()) return;
    navigation.setParams({ phoneSetupData });
    navigation.navigate('New.Subscription.Sale.PortinInformationScreen', { ...params, phoneSetupData });
  });
  const takeNewNumber = () => {
    const phoneSetupData = { isPortin: false, phoneBookVisibility: getValues('phoneBookVisibility') };
    navigation.setParams({ phoneSetupData });
    return gotoNextScreenAfterNumber(navigation, { ...params, phoneSetupData });
  };

  if (isChecking) return <LoaderView />;
  return (
    <FormProvider {...form}>
      <Body>{texts.explanation}</Body>
      <ToggleButtons
        first={segment(texts.keepExistingLabel, PhoneNumberChoice.Porting)}
        second={segment(texts.newPhoneNumberLabel, PhoneNumberChoice.NewNumber)}
        selected={choice}
      />
      <NumberBullets {...params} isNewNumber={isNewNumber} />
      {!isNewNumber && <PortingNumberInput key={`number ${round}`} />}
      <PhoneBookInput key={`phone book ${round}`} isOfLegalAge={isUserOfLegalAge(userData)} />
      {!isNewNumber && isRefused && <InfoBox isOutcome text={texts.nestoError} />}
      {!isNewNumber && errorText && <InfoBox isOutcome text={errorText} />}
      <StepButtons
        screenName={screenName}
        offering={offering}
        disabled={!isNewNumber && (!isValid || isRefused)}
        isForm={!isRefused}
        onNext={isNewNumber ? takeNewNumber : keepNumber}
      />
    </FormProvider>
  );
}
