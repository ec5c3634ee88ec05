import { useEffect, useState } from 'react';
import { Event, eventTracker } from '../../../../foundation/analytics';
import { GiftingContext } from '../../../../foundation/vocabulary';
import {
  type GiftCheckResult,
  isMsisdnValidGiftRecipient,
  isSubscriptionValidGiftRecipient,
  type PickedContact,
} from '../giftChecks';
import { useNewestRun } from '../useNewestRun';

interface RecipientPick {
  context: GiftingContext;
  msisdn?: string;
  name?: string | null;
  subscriptionId?: number;
}

export type CheckedRecipient = RecipientPick & { isValid: boolean };

const events: Partial<Record<GiftingContext, Event>> = {
  [GiftingContext.suggestion]: Event.GiftingChoiceSuggestion,
  [GiftingContext.phonebook]: Event.GiftingChoiceContacts,
  [GiftingContext.number]: Event.GiftingChoicePhoneNumber,
};

function checkPick({ msisdn, subscriptionId }: RecipientPick): Promise<GiftCheckResult> {
  return msisdn ? isMsisdnValidGiftRecipient(msisdn) : isSubscriptionValidGiftRecipient(subscriptionId);
}

/** The first of a contact's numbers that may receive data. One that can't be checked might have been it. */
async function findRecipientNumber(numbers: readonly string[]): Promise<{ msisdn?: string; error?: string }> {
  const results = await Promise.all(numbers.map(isMsisdnValidGiftRecipient));
  const error = results.find((result) => result.error)?.error;
  return error ? { error } : { msisdn: numbers[results.findIndex(({ isValid }) => isValid)] };
}

/** Who is to receive data from a subscription, as far as the user has come with it. */
export function useRecipientChoice(donorId: number | undefined) {
  const [number, setNumber] = useState('');
  const [error, setError] = useState<string>();
  const [checking, setChecking] = useState<GiftingContext>();
  const beginRun = useNewestRun();

  // What was picked for one donor must not end up as a gift from another.
  useEffect(() => {
    if (donorId === undefined) return;
    return () => {
      beginRun();
      setChecking(undefined);
    };
  }, [donorId]);

  const begin = (context: GiftingContext) => {
    setChecking(context);
    setError(undefined);
    return beginRun();
  };
  const end = (problem?: string) => {
    setChecking(undefined);
    setError(problem);
  };

  /** Answers with the recipient, be it one who may receive data or not; with nothing when that can't be told. */
  const choose = async (pick: RecipientPick): Promise<CheckedRecipient | undefined> => {
    const isNewest = begin(pick.context);
    const event = events[pick.context];
    if (event) eventTracker.track(event);
    const result = await checkPick(pick);
    if (!isNewest()) return undefined;
    end(result.error);
    if (result.error) return undefined;
    if (result.isValid && pick.msisdn) setNumber(pick.msisdn);
    return { ...pick, isValid: result.isValid };
  };

  const chooseContact = async ({ numbers, name }: PickedContact): Promise<CheckedRecipient | undefined> => {
    const context = GiftingContext.phonebook;
    const isNewest = begin(context);
    const found = await findRecipientNumber(numbers);
    if (!isNewest()) return undefined;
    if (!found.error) return choose({ context, name, msisdn: found.msisdn });
    end(found.error);
  };

  return { number, setNumber, error, checking, choose, chooseContact };
}
