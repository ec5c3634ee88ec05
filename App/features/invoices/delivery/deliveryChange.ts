import type { Address } from '@/foundation/records';
import { InvoiceType } from '@/foundation/vocabulary';

/** An e-mail address makes the method e-mail, a postal one makes it paper. */
export type DeliveryTarget = string | Address;

/** What the server will show once it has carried out the change. */
export const changedDelivery = (target: DeliveryTarget) =>
  typeof target === 'string'
    ? { invoiceType: InvoiceType.Email, invoiceEmail: target }
    : { invoiceType: InvoiceType.Paper, invoiceAddress: target };

type Method = InvoiceType | undefined;
interface DeliveryChoices {
  /** The customer has this method already: there is nothing to press, only an address to change. */
  isPaper: boolean;
  /** Not from paper, which has no way back, nor from e-invoices and direct debit, which are ended in the bank. */
  showsEmail: boolean;
  isOutside: boolean;
}

export function getDeliveryChoices(method: Method): DeliveryChoices {
  const isPaper = method === InvoiceType.Paper;
  const isOutside = method === InvoiceType.Efaktura || method === InvoiceType.Suppress;
  return { isPaper, isOutside, showsEmail: !isPaper && !isOutside };
}
