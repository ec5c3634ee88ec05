import { GiftingContext, Languages } from '@/foundation/vocabulary';
import { localizedStrings } from '@/localization';
import type { PendingOrder } from '@/session/state/pendingOrders';
import { type GiftingResponse, getGiftableBytes } from './GiftingFetchContainer';
import {
  createHistoryList,
  findRecentGift,
  GIFT_DATA,
  getDonorName,
  getGiftObstacle,
  getRecipientName,
  getSuggestions,
  notEnoughData,
} from './giftingRules';
import { amountInWords } from './give/GiftingSelector';
import { getPreviousGifters } from './request/previousGifters';

const MB = 1024 ** 2;
const texts = localizedStrings.GiftingConfirm;

it.each([
  [0, true],
  [104_857_599, true],
  [104_857_600, false],
])('%i bytes are too little to give: %s', (bytes, expected) => {
  expect(notEnoughData(bytes)).toBe(expected);
});

it.each([
  [true, 300 * MB],
  [false, 0],
])('a giver whose right to give is %s has %i bytes to give', (isValid, bytes) => {
  const response = [{ data: { remainingGiftableData: 300 * MB } }, { data: { isValid } }] as unknown as GiftingResponse;
  expect(getGiftableBytes(response)).toBe(bytes);
});

it.each([
  [{ isSubscriptionUser: true, username: 'kari nordmann' }, 'you'],
  [{ username: 'kari nordmann', msisdn: '41234567' }, 'Kari Nordmann'],
  [{ msisdn: '41234567' }, '412\u00A034\u00A0567'],
  [undefined, ''],
])('calls the giver %j %s', (donor, name) => {
  expect(getDonorName(donor, localizedStrings)).toBe(name);
});

it.each([
  ['Kari', '41234567', 'Kari (412\u00A034\u00A0567)'],
  ['', '41234567', '412\u00A034\u00A0567'],
  ['Kari', undefined, 'Kari'],
])('calls the recipient %j with the number %s %s', (recipientName, recipientMsisdn, name) => {
  expect(getRecipientName({ recipientName, recipientMsisdn })).toBe(name);
});

const own = [
  { id: 1, msisdn: '40000001', username: 'Kari' },
  { id: 2, msisdn: '40000002', username: 'Ola' },
  { id: 3, msisdn: undefined, username: 'Nobody' },
];

it('lists each earlier recipient once and names the own subscriptions', () => {
  const history = [
    { receiverMsisdn: '98765432', amount: 1 },
    {},
    { receiverMsisdn: '40000002' },
    { receiverMsisdn: '98765432', amount: 2 },
  ];
  expect(createHistoryList(history, own)).toEqual([
    { receiverMsisdn: '98765432', amount: 1 },
    { receiverMsisdn: '40000002', subscriptionId: 2, username: 'Ola' },
  ]);
  const contacts = [
    { msisdn: '98765432', name: 'Grandma' },
    { msisdn: '40000002', name: 'Son' },
  ];
  const suggestions = getSuggestions(history, own, '40000001', contacts);
  expect(suggestions.map(({ receiverMsisdn, username }) => [receiverMsisdn, username])).toEqual([
    ['98765432', 'Grandma'],
    ['40000002', 'Ola'],
  ]);
});

const gift = {
  donorSubscriptionId: 1,
  donorName: 'Kari',
  recipientMsisdn: '98765432',
  howMuchLabel: '',
  isValid: true,
  giftingChoiceType: GiftingContext.number,
  remainingGiftableData: 100 * MB,
};

it.each([
  ['nothing', {}, undefined],
  ['the recipient, before the lack of data', { isValid: false, remainingGiftableData: 0 }, texts.invalid_number],
  ['the lack of data', { remainingGiftableData: 99 * MB }, texts.not_enough_data('Kari')],
  ['giving to oneself by number', { recipientMsisdn: '40000001' }, texts.same_donor_and_recipient],
  ['giving to oneself by subscription', { recipientSubscriptionId: 1 }, texts.same_donor_and_recipient],
])('%s stands in the way', (_what, change, text) => {
  expect(getGiftObstacle({ ...gift, ...change }, own[0], texts)).toBe(text);
});

describe('a gift given a moment ago', () => {
  const now = 1_000_000;
  const given = { donorSubscriptionId: 1, recipientMsisdn: '40000002', recipientSubscriptionId: 2, amount: MB };
  const order: PendingOrder = { name: GIFT_DATA, orderTime: now - 59_999, data: given };

  it.each<[string, object, Partial<PendingOrder>, boolean]>([
    ['to the same subscription', { recipientSubscriptionId: 2, recipientMsisdn: undefined }, {}, true],
    ['to the same number, now typed', { recipientMsisdn: '40000002' }, {}, true],
    ['to another number', {}, {}, false],
    ['to a contact without a number', { recipientMsisdn: undefined }, { data: { donorSubscriptionId: 1 } }, false],
    ['from another subscription', { recipientMsisdn: '40000002', donorSubscriptionId: 9 }, {}, false],
    ['a minute ago', { recipientMsisdn: '40000002' }, { orderTime: now - 60_000 }, false],
    ['of another kind', { recipientMsisdn: '40000002' }, { name: 'OTHER' }, false],
  ])('%s', (_what, wanted, change, isFound) => {
    expect(findRecentGift([{ ...order, ...change }], { ...gift, ...wanted }, now) !== undefined).toBe(isFound);
  });
});

it('shows the last gift of each of five givers, in the order of their first', () => {
  const from = (donorMsisdn: string, amount = 1) => ({ donorMsisdn, amount, date: '2026-01-01T00:00:00Z' });
  expect(getPreviousGifters([from('A', 1), from('B'), from('A', 3)])).toEqual([from('A', 3), from('B')]);
  expect(getPreviousGifters([...'ABCDEFG'].map((name) => from(name)))).toHaveLength(5);
});

it.each([
  [Languages.nb, 1500, '1,5 gigabytes'],
  [Languages.en, 1500, '1.5 gigabytes'],
  [Languages.en, 300, '300 megabytes'],
])('says in %s that %i MB are %s', (language, megabytes, words) => {
  expect(amountInWords(megabytes * MB, language, texts.slider_accessibility_value_suffix)).toBe(words);
});
