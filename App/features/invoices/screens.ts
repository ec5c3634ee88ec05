/*
 * Gives the parameters that each invoice screen takes; the route table is typed by it. A screen
 * marked `undefined` is opened without parameters.
 */
import type { AgreementType } from '@/foundation/vocabulary';
import type { Invoice } from '@/session/queries/generated/invoices';
import type { PaymentReturn } from './details/usePaymentOutcome';
import type { Agreement } from './instalments/agreement';
import type { PostponeInvoiceParams } from './postponement/PostponeInvoiceScreen';

/** The screens around invoices, with what each is told. */
export type InvoiceScreens = {
  Invoices: undefined;
  VippsInformationScreen: undefined;
  InvoiceListScreen: undefined;
  /**
   * The whole object may be missing as well as its fields, so the screen must cope with having
   * been told nothing.
   */
  InvoiceDetailsScreen: (PaymentReturn & { postponeSucceeded?: boolean }) | undefined;
  InvoiceSettingsScreen: undefined;
  InvoicePdfScreen: { documentId?: string; documentTitle?: string; invoice: Invoice; testID?: string };
  /**
   * Only the `documentId` is needed, so a caller without a whole invoice can still open the
   * payment.
   */
  InvoicePayNowScreen: { invoice: Pick<Invoice, 'documentId'> };
  PostponeInvoiceScreen: PostponeInvoiceParams;
  PostponeInvoiceConfirmScreen: PostponeInvoiceParams;
  /** Without `agreement`, the screen loads it by the other two. */
  DeviceInstallmentPlanScreen: { agreement?: Agreement; agreementId?: string; agreementType?: AgreementType };
};
