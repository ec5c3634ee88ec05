import { localizedStrings } from '@/localization';
import { findFailures } from '@/ui/forms/rules';
import type { ServiceViewModel } from '../services/serviceCategories';
import { filterCopyNumber, getAuthorizations, getProhibitReason, getTargetRules, type Targets } from './smsCopy';

const texts = localizedStrings.SmsCopy;
const service = (more: Partial<ServiceViewModel>): ServiceViewModel => ({
  id: '1',
  substitutionCode: 'DODOVOZU',
  name: 'SMS copy',
  status: 'inactive',
  canOrderOrCancel: 'missingRole',
  canChange: 'missingRole',
  canBeToggled: 'missingRole',
  ...more,
});
const allowed = { canOrderOrCancel: 'allowed', canChange: 'allowed' } as const;

it.each<[Partial<ServiceViewModel>, string[]]>([
  [{ ...allowed, status: 'active' }, ['canCancel', 'canUpdate']],
  [{ status: 'active', canChange: 'allowed' }, ['canUpdate']],
  [{ ...allowed, status: 'inactive' }, ['canOrder']],
  [{ ...allowed, status: 'terminated' }, ['canOrder']],
  [{ ...allowed, status: 'assigning' }, []],
])('%j offers %j', (more, offered) => {
  const verdicts = Object.entries(getAuthorizations(service(more)));
  expect(verdicts.flatMap(([name, isGiven]) => (isGiven ? name : [])).sort()).toEqual(offered);
});

const user = { isSubscriptionUser: true };
const reasons = texts.prohibitReasons;
it.each<[string, Partial<ServiceViewModel>, object | undefined, object | undefined]>([
  ['something can be done', { canOrderOrCancel: 'allowed' }, undefined, undefined],
  ['it is on its way, whatever else', { ...allowed, status: 'assigning' }, user, { message: reasons.assigning }],
  [
    'one of the verdicts names the plan',
    { canChange: 'cannotChangePrioritySubscription' },
    user,
    { message: reasons.mobilePriority, showContactCustomerService: true },
  ],
  ['an administrator has to order it', {}, user, { message: reasons.inactive('SMS copy'), showAdministrators: true }],
  ['somebody else uses the subscription', {}, { isSubscriptionUser: false }, { message: reasons.general }],
  ['the subscription is unknown', {}, undefined, { message: reasons.general }],
  ['it is on and locked', { status: 'active' }, user, { message: reasons.general }],
])('tells why nothing can be done: %s', (_, more, subscription, reason) =>
  expect(getProhibitReason(service(more), subscription, reasons)).toEqual(reason),
);

const good: Targets = {
  forwardOutgoingSmsToEmail: '',
  forwardIncomingSmsToEmail: 'ola@example.no',
  forwardIncomingSmsToMsisdn: '40001302',
};
it.each<[Partial<Targets>, string[]]>([
  [{}, []],
  [{ forwardOutgoingSmsToEmail: 'ola@xn--brd-0na.no' }, ['forwardOutgoingSmsToEmail']],
  [{ forwardIncomingSmsToMsisdn: '4000130' }, ['forwardIncomingSmsToMsisdn']],
  [{ forwardIncomingSmsToMsisdn: '' }, []],
  [{ forwardIncomingSmsToMsisdn: '4640001302' }, []],
  [{ forwardIncomingSmsToMsisdn: '+46 400 01 302' }, []],
  [{ forwardIncomingSmsToMsisdn: '+46 8 123 45' }, ['forwardIncomingSmsToMsisdn']],
])('checks where the copies go: %j', (more, failing) => {
  const targets = { ...good, ...more };
  const forwardIncomingSmsToMsisdn = filterCopyNumber(targets.forwardIncomingSmsToMsisdn);
  const failures = findFailures(getTargetRules(texts.errors, good), { ...targets, forwardIncomingSmsToMsisdn });
  expect(failures.map(({ path }) => path)).toEqual(failing);
});

it.each([
  ['912 34 567', true],
  ['912 34 5678', false],
  ['47 91 23 45', true],
  ['47 91 23 456', false],
  ['47 912 34 567', true],
  ['47 912 34 5678', false],
  ['+47 912 34 56', false],
  ['+47 912 34 567', true],
  ['+47 912 34 5678', false],
  ['0047 9123', false],
  ['0047 912 34 56', false],
  ['0047 912 34 567', true],
  ['+298 211235', true],
  ['00298 211235', true],
  ['298 211235', false],
  ['298 211234', true],
  ['0046 8 123 45', false],
  ['912 34 567 / 912 34 568', false],
])('sends copies to the typed or pasted number %s: %s', (typed, isSent) => {
  const saved = { ...good, forwardIncomingSmsToMsisdn: '298211234' };
  const targets = { ...good, forwardIncomingSmsToMsisdn: filterCopyNumber(typed) };
  expect(findFailures(getTargetRules(texts.errors, saved), targets)).toHaveLength(isSent ? 0 : 1);
});
