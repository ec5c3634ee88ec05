import type { ServiceViewModel, SubscriptionListItem } from '@/foundation/records';
import { localizedStrings } from '@/localization';
import { getCommonIOrderableChangeNotAllowedReason, NotAllowedCheck, type NotAllowedOptions } from './reasons';

const subscription = {
  usageLookupFailed: false,
  status: 'frozen',
  name: 'Tavik 10 GB',
  ownername: 'Kari',
} as SubscriptionListItem;
const offering = { canOrderOrCancel: 'notAllowed', canChange: 'notAllowed' } as const;
const service = { ...offering, status: 'active', attributes: {}, isInCostLimitingBarringServices: false } as const;

type Case = [
  title: string,
  item: Partial<ServiceViewModel>,
  subscription: Partial<SubscriptionListItem>,
  message: string | undefined,
  options?: NotAllowedOptions,
];
it.each<Case>([
  ['no reason of its own', {}, {}, undefined],
  [
    'priority before a missing role',
    { canOrderOrCancel: 'missingRole', canChange: 'cannotChangePrioritySubscription' },
    {},
    'You cannot change this, because you have Sovari.',
  ],
  [
    'the status',
    { canChange: 'invalidSubscriptionStatus' },
    {},
    'This subscription has the status "frozen" and you cannot make any changes here.',
  ],
  [
    'the owner',
    { canChange: 'missingRole' },
    {},
    'Only the owner of this subscription (Kari) can change subscription.',
  ],
  [
    'an owner without a name',
    { canChange: 'missingRole' },
    { ownername: undefined },
    'Only the owner of this subscription can change Ovrin.',
    { textualName: 'Ovrin' },
  ],
  [
    'the administrators',
    { canChange: 'missingRole' },
    { isBusinessSubscription: true },
    'The ordering of subscription has to be made by an administrator of your company.',
  ],
  [
    'a user who administers the company',
    { canChange: 'missingRole' },
    { isBusinessSubscription: true, isSubscriptionUser: true },
    "It's not possible to make changes here.",
    { isAdminForCustomer: true },
  ],
  [
    'the plan',
    { ...service, canChange: 'notAllowedDueToSubscriptionRequirement' },
    {},
    'This setting cannot be added, removed or changed when you have Tavik 10 GB',
  ],
  [
    'cost control',
    { ...service, canChange: 'notAllowedDueToSubscriptionRequirement', isInCostLimitingBarringServices: true },
    {},
    'Locked by Diruzoririzadero',
  ],
  [
    'a service on its way',
    { ...service, status: 'assigning' },
    {},
    'Setting is being activated, and cannot currently be changed',
  ],
  [
    'a service on its way, left out',
    { ...service, status: 'assigning' },
    {},
    undefined,
    { excludeChecks: [NotAllowedCheck.ServiceStatuses] },
  ],
])('gives %s', (...[, item, record, message, options]) => {
  const reason = getCommonIOrderableChangeNotAllowedReason(
    { ...offering, ...item },
    { ...subscription, ...record },
    localizedStrings,
    options,
  );
  expect(reason?.message).toBe(message);
});
