import type { Permission } from '../App/session/queries/generated/shared';
import type { Accounts } from './accounts';
import type { DemoCustomer, Subscription } from './customers/records';
import { Refusal } from './http';
import type { Language } from './language';

export interface Call {
  accounts: Accounts;
  customer: DemoCustomer;
  /** The values that stand in the path, by name. */
  values: Record<string, string>;
  query: URLSearchParams;
  body: unknown;
  language: Language;
  now: Date;
  bankIdAddress: string;
  /** Whether the request comes with a proof from BankID. Some need that besides the sign-in. */
  isIdentified: boolean;
}

/** Answers the body of a 200; nothing for an empty one. Any other status is thrown as a Refusal. */
export type Route = (call: Call) => unknown;

export const field = (body: unknown, name: string): unknown =>
  typeof body === 'object' && body !== null ? (body as Record<string, unknown>)[name] : undefined;
export const text = (value: unknown) => (typeof value === 'string' ? value : '');

export const idOf = (call: Call) => Number(call.values.id);
const findOwn = (call: Call) => call.customer.subscriptions.find(({ record }) => record.id === idOf(call));

export function own(call: Call): Subscription {
  const found = findOwn(call);
  if (!found) throw new Refusal(404, { message: 'You have no such subscription.' });
  return found;
}

/**
 * Refuses a request by the verdict that the operator's answers give the app. Pass that very verdict: otherwise the app
 * may offer what is refused here.
 */
export function permit({ isIdentified }: Call, verdict: Permission | boolean | undefined) {
  if (verdict === true || verdict === 'allowed') return;
  // A conflict: an earlier change stands in the way, and not a missing right of the customer.
  if (verdict === 'noMoreChangesAllowed') throw new Refusal(409);
  if (verdict !== 'needsBankIdVerification') throw new Refusal(403);
  if (!isIdentified) throw new Refusal(403, { detail: 'Identify yourself with BankID first.' });
}

export const found = <T>(value: T | null | undefined): T => {
  if (value === null || value === undefined) throw new Refusal(404);
  return value;
};
