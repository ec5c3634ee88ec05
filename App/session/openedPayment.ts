import { StateStorage } from '../platform/stateStorage';

const key = 'openedPayment';

/** Time enough to pay in another app. */
const longestPaymentMs = 60 * 60_000;

interface OpenedPayment {
  documentId: string;
  /** Epoch milliseconds. */
  openedAt: number;
}

/**
 * Outlives a restart: whoever pays does so in another app, or on a page that takes the place of this one. Another tab of a
 * browser has payments of its own.
 */
export function noteOpenedPayment(documentId: string): void {
  // Compared with what a link says, which is text.
  const payment: OpenedPayment = { documentId: String(documentId), openedAt: Date.now() };
  StateStorage.save(key, payment).catch(() => {});
}

/** Whether this app has led to the payment page of the invoice a short while ago. */
export async function hasOpenedPayment(documentId: string): Promise<boolean> {
  const payment = (await StateStorage.get(key).catch(() => undefined)) as OpenedPayment | null | undefined;
  return payment?.documentId === documentId && Date.now() - payment.openedAt < longestPaymentMs;
}

export const forgetOpenedPayment = (): Promise<void> => StateStorage.delete([key]);
