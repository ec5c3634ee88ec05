import { useState } from 'react';
import type { SubscriptionListItem } from '../../../../foundation/records';
import type { GiftingContext } from '../../../../foundation/vocabulary';
import { useStrings } from '../../../../localization';
import { getFirstValidTavikGiftDonorNumber } from '../giftChecks';
import { useNewestRun } from '../useNewestRun';
import { openSendSmsMessage, writeRequest } from './requestSms';

/** How asking somebody for data ended, when it did not end in the SMS app. */
type Outcome = { error: string } | { isNobodyAllowed: true } | { unopenedMsisdn: string };

/** Finds out whom to ask and opens the SMS app with the request. */
export function useDonorRequest(requester: SubscriptionListItem, subscriptions: readonly SubscriptionListItem[]) {
  const texts = useStrings().GiftingRequest;
  const [running, setRunning] = useState<{ context: GiftingContext; candidates: readonly string[] }>();
  const [outcome, setOutcome] = useState<Outcome>();
  const begin = useNewestRun();

  /** Answers with the number whose message was opened. */
  const ask = async (candidates: readonly string[], context: GiftingContext): Promise<string | undefined> => {
    const isNewest = begin();
    setRunning({ context, candidates });
    setOutcome(undefined);
    const end = (reason?: Outcome) => {
      setRunning(undefined);
      setOutcome(reason);
      return undefined;
    };

    const donor = await getFirstValidTavikGiftDonorNumber(candidates);
    if (!isNewest()) return undefined;
    if (!donor) return end({ isNobodyAllowed: true });
    if (donor.error !== undefined) return end({ error: donor.error });
    const { msisdn } = donor;
    const hasOpened = await openSendSmsMessage(
      writeRequest(requester.msisdn, msisdn, subscriptions, texts),
      context,
      msisdn,
    );
    if (!isNewest()) return undefined;
    end(hasOpened ? undefined : { unopenedMsisdn: msisdn });
    return hasOpened ? msisdn : undefined;
  };

  return { ask, running, outcome, forgetOutcome: () => setOutcome(undefined) };
}
