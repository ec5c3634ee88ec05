/*
 * Moves data between subscriptions as gifts, and hands out holiday gifts that take nothing from
 * the giver's own data. Giving to an own subscription and giving to a number both end in give,
 * which makes its checks before it changes any balance. The validation routes use the same
 * mayTakePart and isAllowed as give does, so their answers follow the same rules. Histories are
 * kept on the subscription and get their first entries from giftsOf.
 */
import type { PilvoCampaign } from '../../App/features/dataproducts/gifting/pilvo/campaign';
import type { SubscriptionListItem } from '../../App/session/queries/generated/subscriptions';
import { type Call, field, found, own, permit, type Route, text } from '../call';
import { addData, GB, image, MB } from '../customers/base';
import type { DemoCustomer, Subscription } from '../customers/records';
import { calendarOf } from '../dates';
import { Refusal } from '../http';
import { both } from '../language';

const smallestGift = 100 * MB;

/**
 * Searches the subscriptions of all customers, and gives undefined for a number that none of them
 * has.
 */
const findByNumber = ({ accounts }: Call, msisdn: string | null | undefined) =>
  accounts.customers.flatMap(({ subscriptions }) => subscriptions).find(({ record }) => record.msisdn === msisdn);

type Capability = SubscriptionListItem['rolloverGiftingCapabilities'];
/**
 * A record with 'donateAndReceive' passes for either capability; one with 'donateOnly' passes only
 * when that is what is asked for. A subscription that is not active never passes.
 */
const mayTakePart = ({ record }: Subscription, capability: Capability) =>
  record.status === 'active' && ['donateAndReceive', capability].includes(record.rolloverGiftingCapabilities);

/** Numbers that no demo customer has belong to strangers with a plan, but for those that end in 1111. */
const isStranger = (msisdn: string) => /^[49]\d{7}$/.test(msisdn) && !msisdn.endsWith('1111');

/**
 * A customer's number is judged by its record alone, whatever its digits. For others the pattern
 * decides and the capability plays no part: 98765432 is accepted, 98761111 is not.
 */
function isAllowed(call: Call, msisdn: string, capability: Capability): boolean {
  const subscription = findByNumber(call, msisdn);
  return subscription ? mayTakePart(subscription, capability) : isStranger(msisdn);
}

const recipientStatus = (isOk: boolean) => ({ giftRecipientValidationStatus: isOk ? 'ok' : 'notAllowed' });

/** Everybody begins with a few. */
function giftsOf(subscription: Subscription, now: Date) {
  const calendar = calendarOf(now);
  // Filled once, with dates counted back from that first call. The stored object itself is
  // returned, so entries that give adds to it remain.
  subscription.gifts ??= {
    given: [{ receiverMsisdn: '98765432' }],
    received: [
      { donorMsisdn: '98765432', date: calendar.at(-12), amount: 500 * MB },
      { donorMsisdn: '45678901', date: calendar.at(-40), amount: 1 * GB },
    ],
  };
  return subscription.gifts;
}

function receive(recipient: Subscription, bytes: number) {
  // Gifted data is counted twice on purpose: here as the part that was received, and in addData as
  // part of the whole.
  recipient.record.remainingReceivedGiftedData = (recipient.record.remainingReceivedGiftedData ?? 0) + bytes;
  addData(recipient, bytes);
}

/**
 * The recipient is undefined when the number belongs to no customer. The donor then still gives
 * the data away, but there is nobody to credit.
 */
function give(call: Call, recipient: Subscription | undefined, msisdn: string) {
  const donor = own(call);
  permit(call, mayTakePart(donor, 'donateOnly'));
  // A missing parameter becomes 0 and words become NaN; both are turned down by the check below.
  const bytes = Number(call.query.get('bytesToGift'));
  const { remainingGiftableData = 0 } = donor.record;
  // Both ends are allowed: with 250 MB left to give, gifts of exactly 100 MB and exactly 250 MB
  // pass, while 99 MB and 251 MB are refused.
  if (!Number.isInteger(bytes) || bytes < smallestGift || bytes > remainingGiftableData) {
    const detail = both('You cannot give that much data.', 'Du kan ikke gi så mye data.')[call.language];
    throw new Refusal(400, { detail });
  }
  if (donor === recipient || !isAllowed(call, msisdn, 'receiveOnly')) throw new Refusal(400);
  // Every refusal lies above this line, so a rejected gift leaves the balances as they were. The
  // gift lowers both what may still be given and the donor's data.
  donor.record.remainingGiftableData = remainingGiftableData - bytes;
  addData(donor, -bytes);
  giftsOf(donor, call.now).given.unshift({ receiverMsisdn: msisdn });
  if (!recipient) return;
  receive(recipient, bytes);
  const gift = { donorMsisdn: donor.record.msisdn, date: call.now.toISOString(), amount: bytes };
  // Added at the front, as in the donor's list, so the newest gift comes first.
  giftsOf(recipient, call.now).received.unshift(gift);
}

const giveToOwn: Route = (call) => {
  const id = Number(call.query.get('recipientSubscriptionId'));
  // Searched among the customer's own subscriptions only; a gift to somebody else goes by number
  // instead.
  const recipient = found(call.customer.subscriptions.find(({ record }) => record.id === id));
  give(call, recipient, recipient.record.msisdn);
};

const giveToNumber: Route = (call) => {
  const { recipient = '' } = call.values;
  give(call, findByNumber(call, recipient), recipient);
};

const holidayGiftSize = 1 * GB;

/**
 * Used both for the list that is offered and for the gifts that are given, so only those offered
 * can receive one.
 */
const holidayRecipientsOf = ({ subscriptions }: DemoCustomer) =>
  subscriptions.filter(({ record }) => record.productType === 'voice' && record.subscriptionType !== 'nubo');

const campaign: Route = ({ customer }) => {
  const giftsLeft = found(customer.holidayGifts);
  // Builds one block of rich text. The English words serve as its key, so two paragraphs in the
  // same content need different English texts.
  const paragraph = (words: ReturnType<typeof both>) => ({
    _type: 'block' as const,
    _key: words.en,
    style: 'normal',
    markDefs: [],
    children: [{ _type: 'span' as const, _key: 'text', text: words, marks: [] }],
  });
  // The gifts left are shown as one entry each: 3 left gives a list of three times 1 GB.
  return {
    title: both('Holiday data', 'Feriedata'),
    subtitle: both('Data for somebody you like', 'Data til noen du liker'),
    image: image('pilvo_gift'),
    content: [
      paragraph(
        both(
          'We give you data to pass on. It lasts until the end of the month.',
          'Vi gir deg data som du kan gi videre. Den varer ut måneden.',
        ),
      ),
    ],
    remainingGiftsInBytesList: Array(giftsLeft).fill(holidayGiftSize),
    potentialRecipients: holidayRecipientsOf(customer).map(({ record }) => ({
      subscriptionId: record.id,
      msisdn: record.msisdn,
      fullName: record.username,
      totalRemainingData: record.totalRemainingData,
    })),
  } satisfies Record<keyof PilvoCampaign, unknown>;
};

const giveHolidayGift: Route = ({ customer, body }) => {
  const left = found(customer.holidayGifts);
  // The field may hold one number or a list of them; wrapping and flattening turns both into a
  // plain list.
  const numbers = [field(body, 'recipientMsisdns')].flat().map(text);
  // Filters the subscriptions rather than the numbers, so a number sent twice counts once and an
  // unknown one is passed over.
  const recipients = holidayRecipientsOf(customer).filter(({ record }) => numbers.includes(record.msisdn));
  // All or nothing: with 2 gifts left, a request for 3 recipients is refused before anybody
  // receives data.
  if (!recipients.length || recipients.length > left) throw new Refusal(400);
  for (const recipient of recipients) receive(recipient, holidayGiftSize);
  customer.holidayGifts = left - recipients.length;
  // With the last gift gone, the notice that leads to the gifts is removed as well.
  if (!customer.holidayGifts) {
    customer.userNotices = customer.userNotices.filter(({ action }) => action !== 'pilvoGift');
  }
};

/**
 * The two validation routes without an id judge any number, strangers included; those with an id
 * judge the customer's own subscription by its record.
 */
export const giftingRoutes: Record<string, Route> = {
  'GET validgiftdonor': (call) => ({ isValid: isAllowed(call, text(call.query.get('msisdn')), 'donateOnly') }),
  'GET validgiftrecipient': (call) => recipientStatus(isAllowed(call, text(call.query.get('msisdn')), 'receiveOnly')),
  'GET subscriptions/{id}/validgiftdonor': (call) => ({ isValid: mayTakePart(own(call), 'donateOnly') }),
  'GET subscriptions/{id}/validgiftrecipient': (call) => recipientStatus(mayTakePart(own(call), 'receiveOnly')),
  'GET subscriptions/{id}/giftinghistory': (call) => giftsOf(own(call), call.now).given,
  'GET subscriptions/{id}/receivedgiftshistory': (call) => giftsOf(own(call), call.now).received,
  'GET subscriptions/{id}/subscriptionownercandonatedatatosubscription': (call) => {
    const { isSubscriptionOwner, ownername } = own(call).record;
    return isSubscriptionOwner ? { canDonate: false } : { canDonate: true, contactPhone: '90001000', name: ownername };
  },
  'POST subscriptions/{id}/datagift': giveToOwn,
  'POST subscriptions/{id}/datagift/{recipient}': giveToNumber,

  'GET pilvo': campaign,
  'POST pilvo': giveHolidayGift,
};
