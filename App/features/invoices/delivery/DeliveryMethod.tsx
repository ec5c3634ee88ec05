import { useEffect, useState } from 'react';
import { Event, eventTracker } from '../../../foundation/analytics';
import { getPrice } from '../../../foundation/prices';
import type { Price } from '../../../foundation/records';
import { SnackbarStatus, showSnackbar } from '../../../foundation/snackbar';
import { FeatureCategory, telemetry } from '../../../foundation/telemetry';
import { InvoiceType, VarededuMood } from '../../../foundation/vocabulary';
import { useStrings } from '../../../localization';
import type { Customer } from '../../../session/api/generated/customer';
import {
  addPendingChange,
  deletePendingChange,
  getPendingChangeForKeyByItemId,
  shouldCleanUpPendingChange,
} from '../../../session/state/pendingChanges';
import { useAppDispatch, useAppSelector } from '../../../session/store';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { InfoBox } from '../../../ui/infoBox';
import { SectionContent } from '../../../ui/sections';
import { DeliveryMethodEmail } from './DeliveryMethodEmail';
import { DeliveryMethodPaper } from './DeliveryMethodPaper';
import { createDeliveryChange, type DeliveryTarget, deliveryChangeId, getDeliveryChoices } from './deliveryChange';

type DeliveryMethodProps = { customer: Customer; paperInvoicePrice?: Price };

/** Lets the customer choose between paper and e-mail, as far as there is a choice. */
export function DeliveryMethod({ customer: fetched, paperInvoicePrice }: DeliveryMethodProps) {
  const texts = useStrings().InvoiceSettings;
  const pending = usePendingDelivery(fetched);
  const customer = (pending?.value as Customer | undefined) ?? fetched;
  const { isPaper, isOutside, showsEmail } = getDeliveryChoices(customer.invoiceType);
  const [method, setMethod] = useSelectedMethod(customer.invoiceType);
  const { isSubmitting, submit } = useSubmit(customer, fetched);
  const disabled = isSubmitting || Boolean(pending) || isOutside;
  // New data begins the forms anew.
  const formKey = JSON.stringify([customer.invoiceType, customer.invoiceEmail, customer.invoiceAddress]);

  return (
    <SectionContent style={{ paddingVertical: paddingAndMargin.lg, gap: paddingAndMargin.lg }}>
      {pending && <InfoBox varededuMood={VarededuMood.Grinning} text={texts.awaitingChange} />}
      <DeliveryMethodPaper
        key={`paper ${formKey}`}
        customer={customer}
        sublabel={texts.paperSection.price(getPrice(paperInvoicePrice))}
        isChecked={method === InvoiceType.Paper}
        onSelect={isPaper ? undefined : () => setMethod(InvoiceType.Paper)}
        mustChange={isPaper}
        disabled={disabled}
        isSubmitting={isSubmitting}
        submit={submit}
      />
      {showsEmail && (
        <DeliveryMethodEmail
          key={`email ${formKey}`}
          customer={customer}
          isChecked={method === InvoiceType.Email}
          onSelect={() => setMethod(InvoiceType.Email)}
          mustChange={customer.invoiceType === InvoiceType.Email}
          disabled={disabled}
          isSubmitting={isSubmitting}
          submit={submit}
        />
      )}
    </SectionContent>
  );
}

/** A change that the server does not show yet. One that it shows, or never will, is cleared away. */
function usePendingDelivery(fetched: Customer) {
  const dispatch = useAppDispatch();
  const key = String(fetched.customerNumber);
  const pending = useAppSelector(({ pendingChanges }) =>
    getPendingChangeForKeyByItemId(key, deliveryChangeId, pendingChanges),
  );
  useEffect(() => {
    if (shouldCleanUpPendingChange(pending, fetched)) dispatch(deletePendingChange(key, deliveryChangeId));
  }, [pending, fetched, key, dispatch]);
  return pending;
}

/** The customer's own pick, until the record turns to another method. */
function useSelectedMethod(current: InvoiceType) {
  const [{ method, followed }, setChoice] = useState({ method: current, followed: current });
  if (current !== followed) setChoice({ method: current, followed: current });
  return [method, (picked: InvoiceType) => setChoice({ method: picked, followed })] as const;
}

export type SubmitDelivery = (target: DeliveryTarget, send: () => Promise<unknown>) => Promise<void>;

function useSubmit(customer: Customer, fetched: Customer) {
  const texts = useStrings().InvoiceSettings;
  const dispatch = useAppDispatch();
  const [isSubmitting, setIsSubmitting] = useState(false);

  const submit: SubmitDelivery = async (target, send) => {
    setIsSubmitting(true);
    try {
      await send();
    } catch {
      setIsSubmitting(false);
      showSnackbar(texts.requestErrorText, SnackbarStatus.Error);
      return;
    }
    eventTracker.track(Event.ChangeInvoiceSettings);
    telemetry.trackPerformed({ feature: 'ChangeInvoiceSettings', featureCategory: FeatureCategory.Invoice });
    const change = createDeliveryChange(customer, target, Date.now());
    dispatch(addPendingChange(String(fetched.customerNumber), change));
    showSnackbar(texts.successMessage, SnackbarStatus.Success);
    setIsSubmitting(false);
  };
  return { isSubmitting, submit };
}
