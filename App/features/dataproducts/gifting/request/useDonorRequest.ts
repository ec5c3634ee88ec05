import { useState } from 'react';
import type { SubscriptionListItem } from '@/foundation/records';
import { GiftingContext } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { addGiftingContacts } from '@/session/state/userSettings';
import { useAppDispatch } from '@/session/store/store';
import { getFirstValidTavikGiftDonorNumber, type PickedPerson } from '../giftChecks';
import { useCheck } from '../useCheck';
import { openSendSmsMessage, writeRequest } from './requestSms';

/** Why a request did not end in the SMS app. */
type Obstacle = { isNobodyAllowed: true; unopenedMsisdn?: undefined } | { unopenedMsisdn: string };

/** Finds out which of somebody's numbers may give, and opens the SMS app with the request. */
export function useDonorRequest(
  requester: SubscriptionListItem,
  subscriptions: readonly SubscriptionListItem[],
  onOpened: () => unknown,
) {
  const texts = useStrings().GiftingRequest;
  const dispatch = useAppDispatch();
  const [obstacle, setObstacle] = useState<Obstacle>();
  const findDonor = ({ numbers }: PickedPerson) => getFirstValidTavikGiftDonorNumber(numbers);
  const { asked, error, check } = useCheck(findDonor, async (msisdn, { context, name }) => {
    if (!msisdn) return setObstacle({ isNobodyAllowed: true });
    const text = writeRequest(requester.msisdn, msisdn, subscriptions, texts);
    if (!(await openSendSmsMessage(text, context, msisdn))) return setObstacle({ unopenedMsisdn: msisdn });
    if (context === GiftingContext.phonebook) dispatch(addGiftingContacts([{ name, msisdn }]));
    onOpened();
  });
  const request = (person: PickedPerson) => {
    setObstacle(undefined);
    check(person);
  };
  return { asked, error, obstacle, request, forgetObstacle: () => setObstacle(undefined) };
}
