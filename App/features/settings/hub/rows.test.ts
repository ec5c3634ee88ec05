import { localizedStrings } from '@/localization';
import type { SubscriptionInfo, SubscriptionListItem } from '@/session/queries/generated/subscriptions';
import { businessRows, cancelRows, type Hub, subscriptionRows, userRows } from './rows';

const texts = localizedStrings.SubscriptionDetails.info;
const always = ['Change subscription', 'Mobile services', 'Barring services', 'SIM, PIN and PUK'];
const ofUser = ['Nickname and emoji', 'Display in directory services'];

type Differences = {
  record?: Partial<SubscriptionListItem>;
  info?: Partial<SubscriptionInfo> | null;
  hub?: Partial<Hub>;
};
it.each<[string, Differences, string[]]>([
  ['an owner who is the user', {}, [...always, 'Change user', 'Change owner', ...ofUser, 'Cancel subscription']],
  [
    'a user who is not the owner',
    { record: { isSubscriptionOwner: false } },
    [...always, 'Change address', 'Take over subscription', ...ofUser, 'Cancel subscription'],
  ],
  [
    'a frozen subscription with an agreement',
    { record: { status: 'frozen' }, hub: { isSimBindingEnabled: true, callout: '🎁' } },
    [
      'Reopen subscription',
      'Change subscription 🎁',
      ...always.slice(1),
      'Ravizared',
      'Change user',
      ...ofUser,
      'Cancel subscription',
    ],
  ],
  [
    'mobile broadband, which no directory lists',
    { info: { productType: 'mbb', canBeDisplayedInPhoneBook: false } },
    [...always, 'Change owner', 'Nickname and emoji', 'Cancel subscription'],
  ],
  [
    'a business subscription',
    { record: { isBusinessSubscription: true, status: 'frozen' }, info: { isBusinessSubscription: true } },
    [...always, 'Change user', ...ofUser, 'Duvureduveve', 'Additional services'],
  ],
  ['a one-time code', { record: { status: 'frozen' }, hub: { isOtpLogin: true } }, always],
  [
    'a child’s one-time code',
    { info: { subscriptionType: 'nubo' }, hub: { isOtpLogin: true } },
    ['Mobile services', 'SIM, PIN and PUK'],
  ],
  [
    'a router whose record could not be had',
    { record: { productType: 'mbb', isBusinessSubscription: true }, info: null },
    [...always, ...ofUser, 'Duvureduveve', 'Additional services'],
  ],
  [
    'a child’s one-time code without the record',
    { record: { subscriptionType: 'nubo' }, info: null, hub: { isOtpLogin: true } },
    ['Mobile services', 'SIM, PIN and PUK'],
  ],
  [
    'a configuration still to come',
    { hub: { canCancel: false, canChangeOwnership: false } },
    [...always, 'Change user', ...ofUser],
  ],
])('offers what can be changed: %s', (_, { record, info, hub: more }, labels) => {
  const subscription = {
    id: 1,
    msisdn: '40001001',
    status: 'active',
    isSubscriptionOwner: true,
    isSubscriptionUser: true,
    isBusinessSubscription: false,
    isPrioritySubscription: false,
    ...record,
  } as SubscriptionListItem;
  const hub: Hub = {
    subscription,
    subscriptionInfo:
      info === null ? null : ({ productType: 'voice', subscriptionType: 'regular', ...info } as SubscriptionInfo),
    isOtpLogin: false,
    isSimBindingEnabled: false,
    canChangeOwnership: true,
    canCancel: true,
    ...more,
  };
  const rows = [subscriptionRows, userRows, businessRows, cancelRows].flatMap((makeRows) => makeRows(hub, texts));
  expect(rows.map(({ label }) => label)).toEqual(labels);
});
