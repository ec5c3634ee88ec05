import { Event, eventTracker } from '@/foundation/analytics';
import { GiftingContext } from '@/foundation/vocabulary';
import { canReceiveGift, type PickedPerson } from '../giftChecks';

interface PickedRecipient extends PickedPerson {
  /** When it is one of the user's own subscriptions. */
  subscriptionId?: number;
}

interface CheckedRecipient {
  /** Missing when none of a contact's numbers may receive data. */
  msisdn?: string;
  isValid: boolean;
}

const events: Partial<Record<GiftingContext, Event>> = {
  [GiftingContext.suggestion]: Event.GiftingChoiceSuggestion,
  [GiftingContext.phonebook]: Event.GiftingChoiceContacts,
  [GiftingContext.number]: Event.GiftingChoicePhoneNumber,
};

/** The first number that may receive data. Fails if one can't be checked, as that might be the first. */
async function findRecipientNumber(numbers: readonly string[]): Promise<string | undefined> {
  const verdicts = await Promise.all(numbers.map((msisdn) => canReceiveGift({ msisdn })));
  return numbers[verdicts.indexOf(true)];
}

/** Finds out whether the picked person may receive data, and on which number. */
export async function checkRecipient({ context, numbers }: PickedRecipient): Promise<CheckedRecipient> {
  const msisdn = context === GiftingContext.phonebook ? await findRecipientNumber(numbers) : numbers[0];
  const event = events[context];
  if (event) eventTracker.track(event);
  return { msisdn, isValid: msisdn !== undefined && (await canReceiveGift({ msisdn })) };
}
