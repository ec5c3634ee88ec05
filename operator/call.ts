import type { Permission } from '../App/session/api/generated/shared';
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
  /** With BankID, for what needs more than a sign-in. */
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
 * Refuses what the operator's answers say isn't allowed. Hand it the very verdict that is told, so that the app can't
 * offer what is then refused.
 */
export function permit({ isIdentified }: Call, verdict: Permission | boolean | undefined) {
  if (verdict === true || verdict === 'allowed') return;
  // It isn't who asks that stands in the way, but an earlier change.
  if (verdict === 'noMoreChangesAllowed') throw new Refusal(409);
  if (verdict !== 'needsBankIdVerification') throw new Refusal(403);
  if (!isIdentified) throw new Refusal(403, { detail: 'Identify yourself with BankID first.' });
}

export const found = <T>(value: T | null | undefined): T => {
  if (value === null || value === undefined) throw new Refusal(404);
  return value;
};
