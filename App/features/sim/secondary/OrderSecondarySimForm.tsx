import { useState } from 'react';
import { FormProvider, useController, useForm, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { useStrings } from '@/localization';
import { api } from '@/session/requests/endpoints';
import { ThemeText } from '@/ui/base/themeText';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { FormGroupError, FormGroupInput } from '@/ui/forms/FormGroupInput';
import { formResolver } from '@/ui/forms/formResolver';
import { RadioButtonBox } from '@/ui/rows/radio';
import type { ScrollTo } from '@/ui/screen/ContentWrapper';
import {
  DeliveryAddressChoice,
  RegisteredAddress,
  useDeliveryAddress,
  useLegalAddress,
} from '../DeliveryAddressChoice';
import type { SimScreenProps } from '../screens';
import { B2bAddressForm } from './B2bAddressForm';
import { OrderHeader } from './OrderHeader';
import { emptyForm, getPostData, getSecondarySimRules, type SecondarySimForm, type SimType } from './order';

type OrderSecondarySimFormProps = SimScreenProps<'OrderSecondarySimScreen'> & { scrollTo: ScrollTo };

export function OrderSecondarySimForm({ navigation, route, scrollTo }: OrderSecondarySimFormProps) {
  const { subscription, simCards, secondarySimService } = route.params;
  const { isBusinessSubscription: isBusiness, isSubscriptionOwner, isSubscriptionUser } = subscription;
  const isTwin = secondarySimService.simServiceType === 'sorbel';
  const { OrderSecondarySimScreen: texts, OrderSecondarySim } = useStrings();
  const { state: customer } = api.customerSubInfo(subscription.id).useGet();
  const legalAddress = useLegalAddress(subscription, customer?.legalAddress);
  const { choice, isComplete, getCustomAddress } = useDeliveryAddress();
  const form = useForm<SecondarySimForm>({
    mode: 'onChange',
    defaultValues: emptyForm,
    resolver: formResolver(getSecondarySimRules(OrderSecondarySim.errors, isBusiness)),
  });
  const { control, getValues, reset, handleSubmit, formState } = form;
  const { isValid } = formState;
  const simType = useWatch({ control, name: 'simType' });
  const name = isTwin ? texts.sorbelSim : texts.dataSim;
  const isToCompany = isBusiness && simType === 'pSim';
  const [companyTop, setCompanyTop] = useState(0);

  // `reset` keeps what was typed and drops the errors: what one kind of SIM lacks says nothing about another.
  const select = (type: SimType) => reset({ ...getValues(), simType: type });
  const order = handleSubmit(
    (values) =>
      navigation.navigate('OrderSecondarySimConfirmScreen', {
        ...{ subscription, simCards, secondarySimService, simType, name },
        postData: getPostData(secondarySimService, values, isBusiness, getCustomAddress()),
      }),
    () => scrollTo(companyTop),
  );
  return (
    <FormProvider {...form}>
      <OrderHeader {...route.params} title={name} illustration={isTwin ? 'TvillingSim' : 'DataSim'} />
      <ThemeText variant="paragraph-m">{isTwin ? texts.descriptionSorbelSim : texts.descriptionDataSim}</ThemeText>
      <SimTypes selected={simType} select={select} />
      {isToCompany && (
        <View onLayout={({ nativeEvent }) => setCompanyTop(nativeEvent.layout.y)}>
          <B2bAddressForm customerNumber={subscription.customerNumber} />
        </View>
      )}
      {simType === 'pSim' && !isBusiness && (isSubscriptionOwner || isSubscriptionUser) && (
        <DeliveryAddressChoice
          choice={choice}
          legalAddress={legalAddress}
          title={OrderSecondarySim.chooseDeliveryAddress}
        />
      )}
      {simType === 'pSim' && !isBusiness && !isSubscriptionOwner && !isSubscriptionUser && (
        <RegisteredAddress label={OrderSecondarySim.addressLabel} address={legalAddress} />
      )}
      {simType === 'simFromStore' && (
        <View>
          <FormGroupInput
            control={control}
            name="icc"
            testID="icc"
            label={OrderSecondarySim.iccLabel}
            placeholder={OrderSecondarySim.iccPlaceholder}
            keyboardType="numeric"
            maxLength={20}
            filterText={digitsOnly}
          />
          <FormGroupError control={control} name="icc" />
        </View>
      )}
      {isTwin && <ForwardSms label={OrderSecondarySim.forwardIcc(secondarySimService.name)} />}
      <Button
        testID="order-button"
        type={ButtonType.Secondary}
        fullWidth
        label={getOrderLabel(isTwin, simType, texts)}
        disabled={!isToCompany && (!isValid || (simType === 'pSim' && !isComplete))}
        onPress={order}
      />
    </FormProvider>
  );
}

/** The number is printed on the card in groups, so customers type blanks, too. */
const digitsOnly = (text: string) => text.replace(/\D/g, '');

type Labels = Record<'activateSorbelSim' | 'orderSorbelSim' | 'activateDataSim' | 'orderDataSim', string>;

function getOrderLabel(isTwin: boolean, simType: SimType, texts: Labels): string {
  if (simType === 'simFromStore') return isTwin ? texts.activateSorbelSim : texts.activateDataSim;
  return isTwin ? texts.orderSorbelSim : texts.orderDataSim;
}

function SimTypes({ selected, select }: { selected: SimType; select: (simType: SimType) => void }) {
  const texts = useStrings().OrderSecondarySimScreen;
  const types: { simType: SimType; label: string; description?: string }[] = [
    { simType: 'eSim', label: texts.eSim, description: texts.eSimDescription },
    { simType: 'pSim', label: texts.pSim, description: texts.pSimDescription },
    { simType: 'simFromStore', label: texts.simFromStore },
  ];
  return (
    <View style={{ gap: paddingAndMargin.md }}>
      <ThemeText variant="heading-xs">{texts.chooseSimType}</ThemeText>
      {types.map(({ simType, label, description }) => (
        <RadioButtonBox
          key={simType}
          radioButtonLabel={label}
          description={description}
          checked={simType === selected}
          onPress={() => select(simType)}
        />
      ))}
    </View>
  );
}

function ForwardSms({ label }: { label: string }) {
  const { field } = useController<SecondarySimForm, 'forwardSmsToSorbel'>({ name: 'forwardSmsToSorbel' });
  return (
    <RadioButtonBox
      variant="checkbox"
      radioButtonLabel={label}
      checked={field.value}
      onPress={() => field.onChange(!field.value)}
    />
  );
}
