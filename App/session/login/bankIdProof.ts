import { navigate, navigationRef } from '@/foundation/navigation';
import { strings } from '@/foundation/strings';
import { createSharedPromise } from '@/platform/sharedPromise';
import { storeRef } from '../storeRef';
import { isTokenValid } from './bankId';

/** Why there is no token. The `message` can be shown to the customer. */
export type BankIdFailure = { reason: 'cancelled' } | { reason: 'error'; message: string; userFriendlyMessage: string };

export const isBankIdFailure = (error: unknown): error is BankIdFailure =>
  typeof error === 'object' && error !== null && 'reason' in error;

export const isCancelledBankId = (error: unknown): boolean => isBankIdFailure(error) && error.reason === 'cancelled';

const openBankIdScreen = () =>
  new Promise<string>((resolve, reject: (failure: BankIdFailure) => void) => {
    const cancel = () => reject({ reason: 'cancelled' });
    const fail = (message: string) => reject({ reason: 'error', message, userFriendlyMessage: message });
    if (!navigationRef.isReady()) return cancel();
    const outcomes = {
      onBankIDSucceeded: (result: { bankIDAccessToken: string }) => resolve(result.bankIDAccessToken),
      onBankIdPersonNotSameAsSelfServicePerson: fail,
      onGenericError: fail,
      // The screen hands over a masked name here, and no message.
      onUserWithSameSsnAlreadyExists: () => fail(strings().BankId.genericError),
      onUserCancelled: cancel,
    };
    navigate('BankIDScreen', outcomes, cancel);
  });

/**
 * The token that proves who the customer is. Where none is held, or it is about to run out, she is asked for BankID on
 * a screen above the present one, which stays as it is. Requests that need it at the same time wait for the same
 * screen. Rejects with a `BankIdFailure`.
 */
export const getBankIdToken = createSharedPromise(async () => {
  const { bankIdToken } = storeRef().getState();
  return isTokenValid(bankIdToken) ? bankIdToken.bankIDAccessToken : openBankIdScreen();
});
