import { JsonStorage } from '../platform/localStorage';
import { StateStorage } from '../platform/stateStorage';

const key = 'openedPayment';
/** On a phone both are one. */
const storages = [...new Set([StateStorage, JsonStorage])];

/** Time enough to pay in another app. */
const longestPaymentMs = 60 * 60_000;

interface OpenedPayment {
  documentId: string;
  /** Epoch milliseconds. */
  openedAt: number;
}

/**
 * Outlives a restart: whoever pays does so in another app, or on a page that takes the place of this one. The way back may
 * open in another tab of a browser, and a logout in one must not make the other forget.
 */
export function noteOpenedPayment(documentId: string): void {
  // Compared with what a link says, which is text.
  const payment: OpenedPayment = { documentId: String(documentId), openedAt: Date.now() };
  for (const storage of storages) storage.save(key, payment).catch(() => {});
}

/** Whether this app has led to the payment page of the invoice a short while ago. */
export async function hasOpenedPayment(documentId: string): Promise<boolean> {
  const payments = await Promise.all(storages.map((storage) => storage.get<OpenedPayment>(key).catch(() => undefined)));
  return payments.some(
    (payment) => payment?.documentId === documentId && Date.now() - payment.openedAt < longestPaymentMs,
  );
}

export async function forgetOpenedPayment(): Promise<void> {
  await Promise.all(storages.map((storage) => storage.delete([key])));
}
