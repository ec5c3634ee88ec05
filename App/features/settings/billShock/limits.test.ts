import { localizedStrings } from '@/localization';
import type { Billshock } from '@/session/queries/generated/subscriptions';
import { getBillshockValueString, getFirstChoice, getNotAllowedReason, LimitType } from './limits';

const billshock: Billshock = {
  permanentLimit: 1500,
  temporaryLimit: 0,
  isTemporaryLimitActive: false,
  canChange: 'allowed',
  validPermanentBillshockValues: [500, 1500],
  validTemporaryBillshockValues: [2000, 5000],
};

it.each([
  [{}, 'Din beløpsgrense er 1 500 kr'],
  [{ temporaryLimit: 5000 }, 'Din beløpsgrense er 1 500 kr'],
  [{ temporaryLimit: 5000, isTemporaryLimitActive: true }, 'Midlertidig grense i March er 5 000 kr'],
])('tells the limit in force: %j', (more, text) => {
  const value = getBillshockValueString({ ...billshock, ...more }, new Date(2026, 2, 9));
  expect(value.replace(/\s/g, ' ')).toBe(text);
});

it.each([
  ['the limit that holds', {}, LimitType.Permanent, 1500],
  ['the first choice when there is none', {}, LimitType.Temporary, 2000],
  ['the first one above a permanent limit that was just raised', { permanentLimit: 2000 }, LimitType.Temporary, 5000],
  ['the first choice when it is no longer one and none is higher', { permanentLimit: 9000 }, LimitType.Permanent, 500],
  ['the limit when there are no choices', { validPermanentBillshockValues: [] }, LimitType.Permanent, 1500],
])('begins the picker with %s', (_, more, type, limit) =>
  expect(getFirstChoice({ ...billshock, ...more }, type)).toBe(limit),
);

const { notAllowedReasons } = localizedStrings.BillShockSettingsScreen;
const roles = { isBusinessSubscription: false, isSubscriptionOwner: false };
it.each([
  ['allowed', roles, undefined],
  ['missingRole', roles, notAllowedReasons.onlyOwnerCanChange],
  ['missingRole', undefined, notAllowedReasons.onlyOwnerCanChange],
  ['missingRole', { ...roles, isBusinessSubscription: true }, notAllowedReasons.cannotBeChanged],
  ['notAllowedWhenImpersonating', roles, notAllowedReasons.cannotBeChanged],
] as const)('explains the verdict %s for %j', (verdict, subscription, text) =>
  expect(getNotAllowedReason(verdict, subscription, notAllowedReasons)).toBe(text),
);
