import { Languages } from '@/foundation/vocabulary';
import { isSafeStart, parseAddress } from '@/session/http/safeAddress';
import type { Invoice } from '@/session/queries/generated/invoices';

const getDetailsAddress = (documentId: string, isPaid: boolean) =>
  `/invoices/details?documentId=${encodeURIComponent(documentId)}&paymentSucceeded=${isPaid}`;

/** The link into the app that the payment page leads to once the invoice has been paid. */
export const getReturnAddress = (documentId: string, app: string) => app + getDetailsAddress(documentId, true);

/** For browsers: leads back to the invoice if the Back button on the payment page starts the app anew. */
export const getUnpaidAddress = (documentId: string) => getDetailsAddress(documentId, false);

/** Nothing for an invoice that can't be paid here. */
export function getPaymentAddress(
  { documentId, paymentUrl }: Pick<Invoice, 'documentId' | 'paymentUrl'>,
  language: Languages,
  app: string,
): string | undefined {
  if (!documentId || !isSafeStart(paymentUrl)) return undefined;
  const redirect = encodeURIComponent(getReturnAddress(documentId, app));
  const separator = paymentUrl.includes('?') ? '&' : '?';
  return `${paymentUrl}${separator}redirectUrl=${redirect}&language=${language === Languages.en ? 'en' : 'no'}`;
}

const vippsHosts = ['api.vipps.no', 'apitest.vipps.no'];

export function isOnVipps(address: string): boolean {
  const { protocol, hostname = '' } = parseAddress(address) ?? {};
  return protocol === 'https:' && vippsHosts.includes(hostname);
}
