import { localizedStrings } from '@/localization';
import type {
  DataRoamingPackageQuota,
  SubscriptionDataQuota,
  SubscriptionInfo,
} from '@/session/queries/generated/subscriptions';
import { breakdownRows } from './DataQuota';
import { hasActiveDataRoamingPackage, shouldSuggestBuyingAdditionalDataRoamingPackage } from './roamingPackages';

const GB = 1024 ** 3;
const plan = (more: Partial<SubscriptionInfo>) => ({ productType: 'voice', ...more }) as SubscriptionInfo;
const quota = (more: Partial<SubscriptionDataQuota>) => ({ initialOffNetData: GB, ...more }) as SubscriptionDataQuota;

it.each([
  ['rollover', plan({ isRolloverEnabled: true }), quota({ initialRolloverData: 2 * GB }), ['Rolled over: 2 GB']],
  [
    'data on the own network alone',
    plan({}),
    quota({ initialSubscriptionData: 20 * GB, initialOffNetData: 0 }),
    ['Data plan: 20 GB tavik+', 'Rolled over: Not included'],
  ],
  [
    'mobile broadband with all that can be added',
    plan({ productType: 'mbb' }),
    quota({ initialSubscriptionData: GB, initialOffNetData: 0, initialTopupData: GB, initialReceivedGiftedData: GB }),
    ['Data plan: 1 GB', 'Rolled over: Not included', 'Top-ups: 1 GB', 'Data received: 1 GB'],
  ],
])('tells where the data came from: %s', (_, subscription, dataquota, rows) => {
  expect(breakdownRows(subscription, dataquota, localizedStrings).map((row) => row.join(': '))).toEqual(rows);
});

const roaming = (verdict: Partial<DataRoamingPackageQuota>) =>
  ({ isEmpty: false, isExpired: false, isSoonExpiring: false, ...verdict }) as DataRoamingPackageQuota;

it.each([
  ['one that lasts and one that has expired', [roaming({}), roaming({ isExpired: true })], true, false],
  ['one low on data and an empty one', [roaming({ isLowOnData: true }), roaming({ isEmpty: true })], true, true],
  ['one that has expired', [roaming({ isExpired: true })], false, true],
])('of roaming packages with %s', (_, packages, isActive, suggestsMore) => {
  expect(hasActiveDataRoamingPackage(packages)).toBe(isActive);
  expect(shouldSuggestBuyingAdditionalDataRoamingPackage(packages)).toBe(suggestsMore);
});
