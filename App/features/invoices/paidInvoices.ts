import isEqual from 'fast-deep-equal';
import { useSyncExternalStore } from 'react';
import { useNow } from '../../foundation/useNow';
import { JsonStorage } from '../../platform/localStorage';

/** When each was paid here, in epoch milliseconds, by its document id. */
type PaidInvoices = Readonly<Record<string, number>>;

const key = 'paidInvoices';
let paidInvoices: PaidInvoices = {};
const followers = new Set<() => void>();

/** A payment may be booked hours later, and until then nobody is to pay again. */
const longestBookingMs = 24 * 60 * 60_000;

const withoutOld = (paid: PaidInvoices, now: number): PaidInvoices =>
  Object.fromEntries(Object.entries(paid).filter(([, paidAt]) => now - paidAt < longestBookingMs));

function add(paid: PaidInvoices): void {
  const all = withoutOld({ ...paidInvoices, ...paid }, Date.now());
  if (isEqual(all, paidInvoices)) return;
  paidInvoices = all;
  for (const follower of followers) follower();
}

/** Takes over what was paid before a restart or in another tab, and leaves nothing in the storage that is old. */
async function synchronize(): Promise<void> {
  const saved = (await JsonStorage.get<PaidInvoices>(key).catch(() => undefined)) ?? {};
  add(saved);
  if (!isEqual(paidInvoices, saved)) await JsonStorage.save(key, paidInvoices).catch(() => {});
}

/** A logout leaves these ids, and nothing else of the person: whoever logs in again would pay a second time. */
export function notePaidInvoice(documentId: string): void {
  add({ [documentId]: Date.now() });
  synchronize();
}

function follow(follower: () => void) {
  followers.add(follower);
  synchronize();
  return () => void followers.delete(follower);
}

/** Those of the last day. */
export function usePaidInvoices(): PaidInvoices {
  const paid = useSyncExternalStore(follow, () => paidInvoices);
  return withoutOld(paid, useNow());
}
