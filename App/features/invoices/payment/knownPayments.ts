import isEqual from 'fast-deep-equal';
import { useEffect, useSyncExternalStore } from 'react';
import { useNow } from '@/foundation/useNow';
import { JsonStorage } from '@/platform/localStorage';

/** When the payment page of an invoice was opened here, and when it was paid there, in epoch milliseconds. */
type Payments = Readonly<Record<`${'opened' | 'paid'} ${string}`, number | undefined>>;

const key = 'payments';
let known: Payments = {};
const followers = new Set<() => void>();

/** Time enough to pay in another app. */
const longestPaymentMs = 60 * 60_000;

/** A payment may be booked hours later, and until then nobody is to pay again. */
const longestBookingMs = 24 * 60 * 60_000;

/**
 * A customer who comes back from the payment page may find the app started anew, in another tab or logged out. So this
 * is saved for all tabs and outlives a logout. It holds nothing of the person but ids of invoices, for a day.
 */
async function update(news: Payments = {}): Promise<void> {
  const saved = await JsonStorage.get<Payments>(key).catch(() => undefined);
  const all = Object.entries({ ...known, ...saved, ...news });
  const recent = Object.fromEntries(all.filter(([, time = 0]) => Date.now() - time < longestBookingMs));
  if (!isEqual(recent, saved ?? {})) JsonStorage.save(key, recent).catch(() => {});
  if (isEqual(recent, known)) return;
  known = recent;
  for (const follower of followers) follower();
}

export const noteOpenedPayment = (documentId: string) => update({ [`opened ${documentId}`]: Date.now() });
export const notePaidInvoice = (documentId: string) => update({ [`paid ${documentId}`]: Date.now() });

/** Whether this app has opened the invoice's payment page in the last hour, and noted no payment since. */
export async function isBeingPaid(documentId: string): Promise<boolean> {
  await update();
  const openedAt = known[`opened ${documentId}`] ?? 0;
  return openedAt > (known[`paid ${documentId}`] ?? 0) && Date.now() - openedAt < longestPaymentMs;
}

function follow(follower: () => void) {
  followers.add(follower);
  return () => void followers.delete(follower);
}

/** When an invoice was paid here, if that was in the last day. */
export function usePaidAt(): (documentId: string) => number | undefined {
  const payments = useSyncExternalStore(follow, () => known);
  const now = useNow();
  // Another tab may have led to a payment since.
  useEffect(() => {
    update();
  }, [now]);
  return (documentId) => payments[`paid ${documentId}`];
}
