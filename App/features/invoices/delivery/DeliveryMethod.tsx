import { useState } from 'react';
import { Event, eventTracker } from '@/foundation/analytics';
import type { Price } from '@/foundation/records';
import { SnackbarStatus, showSnackbar } from '@/foundation/snackbar';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { InvoiceType, VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { acceptInQuery, useAreFieldsPending } from '@/session/accepted/acceptInQuery';
import {
  type Customer,
  enhancedApi,
  usePostCustomerInvoiceEmailMutation,
  usePutCustomerInvoiceaddressMutation,
} from '@/session/queries/generated/customer';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { useChange } from '@/ui/changes/useChange';
import { SectionContent } from '@/ui/rows/sections';
import { DeliveryMethodEmail } from './DeliveryMethodEmail';
import { DeliveryMethodPaper } from './DeliveryMethodPaper';
import { changedDelivery, type DeliveryTarget, getDeliveryChoices } from './deliveryChange';

const { getCustomer } = enhancedApi.endpoints;

type DeliveryMethodProps = { customer: Customer; paperInvoicePrice?: Price | null };

/** Lets the customer choose between paper and e-mail, as far as there is a choice. */
export function DeliveryMethod({ customer, paperInvoicePrice }: DeliveryMethodProps) {
  const texts = useStrings().InvoiceSettings;
  const isPending = useAreFieldsPending(getCustomer, undefined, ['invoiceType', 'invoiceEmail', 'invoiceAddress']);
  const { isPaper, isOutside, showsEmail } = getDeliveryChoices(customer.invoiceType);
  const [method, setMethod] = useSelectedMethod(customer.invoiceType);
  const { isSending, run } = useDeliveryChange();
  const disabled = isSending || isPending || isOutside;
  const fee = paperInvoicePrice?.includingVAT;

  return (
    <SectionContent style={{ paddingVertical: paddingAndMargin.lg, gap: paddingAndMargin.lg }}>
      {isPending && <InfoBox varededuMood={VarededuMood.Grinning} text={texts.awaitingChange} />}
      <DeliveryMethodPaper
        customer={customer}
        sublabel={fee === undefined ? undefined : texts.paperSection.price(fee)}
        isChecked={method === InvoiceType.Paper}
        onSelect={isPaper ? undefined : () => setMethod(InvoiceType.Paper)}
        mustChange={isPaper}
        disabled={disabled}
        isSubmitting={isSending}
        submit={run}
      />
      {showsEmail && (
        <DeliveryMethodEmail
          customer={customer}
          isChecked={method === InvoiceType.Email}
          onSelect={() => setMethod(InvoiceType.Email)}
          mustChange={customer.invoiceType === InvoiceType.Email}
          disabled={disabled}
          isSubmitting={isSending}
          submit={run}
        />
      )}
    </SectionContent>
  );
}

/** The method that the customer has picked. If her record changes to another one, that is selected instead. */
function useSelectedMethod(current: InvoiceType) {
  const [{ method, lastCurrent }, setChoice] = useState({ method: current, lastCurrent: current });
  if (current !== lastCurrent) setChoice({ method: current, lastCurrent: current });
  return [method, (picked: InvoiceType) => setChoice({ method: picked, lastCurrent })] as const;
}

function useDeliveryChange() {
  const texts = useStrings().InvoiceSettings;
  const [postEmail] = usePostCustomerInvoiceEmailMutation();
  const [putAddress] = usePutCustomerInvoiceaddressMutation();
  const send = (target: DeliveryTarget): Promise<unknown> =>
    typeof target === 'string' ? postEmail({ newEmail: target }).unwrap() : putAddress(target).unwrap();

  return useChange(send, {
    holds: true,
    tellsAll: true,
    describeFailure: () => texts.requestErrorText,
    onDone(_answer, target) {
      eventTracker.track(Event.ChangeInvoiceSettings);
      telemetry.trackPerformed({ feature: 'ChangeInvoiceSettings', featureCategory: FeatureCategory.Invoice });
      acceptInQuery(getCustomer, undefined, changedDelivery(target));
      showSnackbar(texts.successMessage, SnackbarStatus.Success);
    },
  });
}
