import { BankIDError } from '@/foundation/vocabulary';

/** What an identification has brought. */
export interface BankIDResult {
  bankIDAccessToken: string;
  /** Seconds as the page gave them, a number or a text. */
  expiresIn: unknown;
  regid: unknown;
  verified: unknown;
}

export type BankIDOutcome =
  | { kind: 'succeeded'; result: BankIDResult }
  | { kind: 'cancelled' }
  | { kind: 'alreadyUser'; information: string }
  | { kind: 'otherPerson'; message: string }
  | { kind: 'failed' };

function parse(text: string): Record<string, unknown> {
  try {
    return Object(JSON.parse(text));
  } catch {
    return {};
  }
}

/** Nothing for a message that tells of no outcome. */
export function readBankIDMessage(text: string): BankIDOutcome | undefined {
  const { error, errorinfo, accessToken, expiresIn, regid, verified } = parse(text);
  const details = typeof errorinfo === 'string' ? errorinfo : '';
  switch (error || undefined) {
    case undefined:
      if (typeof accessToken !== 'string' || !accessToken) return undefined;
      return { kind: 'succeeded', result: { bankIDAccessToken: accessToken, expiresIn, regid, verified } };
    case BankIDError.Cancelled:
    case BankIDError.UserCancelled:
      return { kind: 'cancelled' };
    case BankIDError.UserWithSameSsnAlreadyExists:
      return { kind: 'alreadyUser', information: details };
    case BankIDError.BankIdPersonNotSameAsSelfServicePerson:
      return { kind: 'otherPerson', message: details };
    default:
      return { kind: 'failed' };
  }
}

/** When a token runs out, in epoch milliseconds; null when its lifetime is not known. */
export function getExpiry(seconds: unknown, now = Date.now()): number | null {
  const lifetime = typeof seconds === 'string' || typeof seconds === 'number' ? Number(seconds) : 0;
  return Number.isFinite(lifetime) && lifetime > 0 ? now + lifetime * 1000 : null;
}
