import { FormProvider, useForm } from 'react-hook-form';
import { useStrings } from '@/localization';
import type { ServerConfiguration } from '@/session/queries/generated/config';
import { api } from '@/session/requests/endpoints';
import { LoaderView } from '@/ui/boxes/cards';
import { SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { formResolver } from '@/ui/forms/formResolver';
import { SaleStep, StepButtons } from '../SaleStep';
import type { InvoiceData, SaleScreenProps } from '../screens';
import {
  getBankData,
  getInvoiceDefaults,
  getInvoiceRules,
  getInvoiceVariant,
  type InvoiceForm,
  toInvoiceData,
} from './invoiceForm';
import {
  InvoiceForExistingCustomerWithEmail,
  InvoiceForExistingCustomerWithPaper,
  InvoiceForNewCustomers,
  InvoiceThroughBank,
} from './invoiceVariants';

const screenName = 'InvoiceScreen';
type Props = SaleScreenProps<typeof screenName>;

/** How the invoices of the new subscription are delivered. */
export function InvoiceScreen(props: Props) {
  const { heading } = useStrings().OrderSubscription.registerForm.invoiceStep;
  const { state: config, error, busy, refresh } = api.getConfig().neverEmpty().useGet<ServerConfiguration>();
  const drawBody = () => {
    if (config) return <InvoiceChoice {...props} paperInvoicePrice={config.paperInvoicePrice?.includingVAT} />;
    return busy ? <LoaderView /> : <SectionEndpointErrorWithInfoBox error={error} onRetry={refresh} />;
  };
  return (
    <SaleStep
      navigation={props.navigation}
      testID="invoiceInformationScrollView"
      heading={config ? heading : undefined}
    >
      {drawBody()}
    </SaleStep>
  );
}

function InvoiceChoice({ navigation, route, paperInvoicePrice }: Props & { paperInvoicePrice?: number }) {
  const { customer, ownerData, offering, invoiceData: entered } = route.params;
  const strings = useStrings();
  const variant = getInvoiceVariant(customer);
  const defaultValues = getInvoiceDefaults(customer, ownerData, entered);
  const form = useForm<InvoiceForm>({
    defaultValues,
    resolver: formResolver(getInvoiceRules(strings)),
  });
  const { getValues, resetField, handleSubmit, formState } = form;
  const { isValid } = formState;
  const variantProps = { paperInvoicePrice, resetEmail: () => resetField('email') };

  const goOn = (invoiceData: InvoiceData) => {
    navigation.setParams({ invoiceData });
    navigation.navigate('New.Subscription.Sale.ConfirmModal', { ...route.params, invoiceData });
  };
  const buttons = { screenName, offering };
  switch (variant) {
    case 'eFaktura':
    case 'avtaleGiro':
      return (
        <>
          <InvoiceThroughBank isAvtaleGiro={variant === 'avtaleGiro'} />
          <StepButtons {...buttons} onNext={() => goOn(getBankData(customer))} />
        </>
      );
    case 'newCustomer':
      return (
        <>
          <InvoiceForNewCustomers {...variantProps} />
          <StepButtons {...buttons} onNext={() => goOn(toInvoiceData(getValues()))} />
        </>
      );
    default: {
      const Variant = variant === 'email' ? InvoiceForExistingCustomerWithEmail : InvoiceForExistingCustomerWithPaper;
      return (
        <FormProvider {...form}>
          <Variant {...variantProps} />
          <StepButtons
            {...buttons}
            disabled={!isValid}
            isForm
            onNext={handleSubmit((values) => goOn(toInvoiceData(values)))}
          />
        </FormProvider>
      );
    }
  }
}
