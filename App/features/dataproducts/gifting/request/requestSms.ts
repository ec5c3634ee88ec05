import { Event, eventTracker } from '@/foundation/analytics';
import { getFirstName } from '@/foundation/formatting';
import { findSubscriptionByMsisdn, type SubscriptionFields } from '@/foundation/subscriptions';
import type { GiftingContext } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';
import { buildValue } from '@/platform/build';
import { openSms } from '@/platform/sms';

/** The link in the SMS. It opens the page on which the giver answers. */
export const requestGiftDeepLink = (requesterMsisdn: string, donorMsisdn: string): string =>
  `https://${buildValue('DEEP_LINK_DOMAIN')}/services/gifting-reply?requesterMsisdn=${requesterMsisdn}&donorMsisdn=${donorMsisdn}`;

/** The text of the SMS. It names the giver if her number is among the customer's own subscriptions. */
export function writeRequest(
  requesterMsisdn: string,
  donorMsisdn: string,
  subscriptions: readonly SubscriptionFields[],
  { smsMessage }: Pick<StringTypes['GiftingRequest'], 'smsMessage'>,
): string {
  const donor = findSubscriptionByMsisdn(subscriptions, donorMsisdn);
  return smsMessage(requestGiftDeepLink(requesterMsisdn, donorMsisdn), getFirstName(donor?.username));
}

export function openSendSmsMessage(text: string, context: GiftingContext, donorMsisdn: string): Promise<boolean> {
  eventTracker.track(Event.GiftingRequestSmsOpened, { gifting_choice_type: context });
  return openSms(donorMsisdn, text);
}
