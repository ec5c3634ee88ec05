import type { SubscriptionInfo } from '@/foundation/records';
import { localizedStrings } from '@/localization';
import type { SubscriptionUser } from '@/session/queries/generated/subscriptions';
import { getChangeNotAllowedReason, getListedContact } from './phoneBook';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

const subscription = { status: 'active', isSubscriptionOwner: true, isSubscriptionUser: true } as SubscriptionInfo;
const address = { streetAddress: 'Storgata 12', postCode: '0184', city: 'Oslo' };
const kari: SubscriptionUser = { name: 'Kari', dateOfBirth: '1980-01-31', address };
const onlyUser = { isSubscriptionOwner: false };
const needsAddress = /must add an address/;

it.each<[string, Partial<SubscriptionInfo>, Partial<SubscriptionUser>, 'visible' | 'hidden', RegExp | undefined]>([
  ['can be changed', {}, {}, 'visible', undefined],
  ['has priority', { isPrioritySubscription: true, isSecret: true }, {}, 'visible', /Sovari/],
  ['is secret', { isSecret: true, status: 'frozen' }, {}, 'visible', /secret number/],
  ['is a child’s', onlyUser, { dateOfBirth: '2020-01-31' }, 'visible', /under the age of 18/],
  ['is of unknown age', { ...onlyUser, status: 'frozen' }, { dateOfBirth: null }, 'visible', /under the age of 18/],
  ['is the user’s own at that age', {}, { dateOfBirth: '2020-01-31' }, 'visible', undefined],
  ['is frozen', { status: 'frozen' }, {}, 'visible', /"frozen"/],
  ['lacks a city', {}, { address: { ...address, city: '' } }, 'visible', needsAddress],
  ['is hidden and has no name', {}, { name: '' }, 'hidden', needsAddress],
  ['is shown without a name', {}, { name: '' }, 'visible', undefined],
])('tells why the listing can’t be changed when it %s', (_, info, user, visibility, message) => {
  const reason = getChangeNotAllowedReason(
    { ...subscription, ...info },
    { ...kari, ...user },
    visibility,
    localizedStrings,
  );
  if (message) expect(reason?.message).toMatch(message);
  else expect(reason).toBeUndefined();
});

it.each([
  ['visible', 'hidden', 'Kari\nStorgata 12\n0184 Oslo'],
  ['hidden', 'visible', 'Kari\nStorgata 12\n0184 Oslo'],
  ['hidden', 'addressHidden', 'Kari'],
  ['hidden', 'hidden', ''],
] as const)('tells what a listing shows that is %s and may become %s', (saved, chosen, contact) =>
  expect(getListedContact(kari, saved, chosen)).toBe(contact),
);
