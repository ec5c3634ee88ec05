import type { Address } from '../../../foundation/records';
import { InvoiceType } from '../../../foundation/vocabulary';
import type { Customer } from '../../../session/api/generated/customer';
import type { PendingChange } from '../../../session/state/pendingChanges';

export const deliveryChangeId = 'INVOICE_DELIVERY_METHOD_UPDATE';

/** An e-mail address makes the method e-mail, a postal one makes it paper. */
export type DeliveryTarget = string | Address;

export const getDeliveryMethodPayload = (target: DeliveryTarget) =>
  typeof target === 'string' ? { invoiceEmail: target } : { invoiceAddress: target };

/** What the server will answer with once it has carried out the change. */
export const createDeliveryChange = (customer: Customer, target: DeliveryTarget, now: number): PendingChange => ({
  id: deliveryChangeId,
  value: {
    ...customer,
    ...getDeliveryMethodPayload(target),
    invoiceType: typeof target === 'string' ? InvoiceType.Email : InvoiceType.Paper,
  },
  timeOfLastOrder: now,
  interval: 240,
});

type Method = InvoiceType | undefined;
interface DeliveryChoices {
  /** The customer has this method already: there is nothing to press, only an address to change. */
  isPaper: boolean;
  /** There is no way back from paper, and e-invoices and direct debit are ended in the bank. */
  showsEmail: boolean;
  isOutside: boolean;
}

export function getDeliveryChoices(method: Method): DeliveryChoices {
  const isPaper = method === InvoiceType.Paper;
  const isOutside = method === InvoiceType.Efaktura || method === InvoiceType.Suppress;
  return { isPaper, isOutside, showsEmail: !isPaper && !isOutside };
}
