import { localizedStrings } from '@/localization';
import {
  getCancelProhibitReasonOrNull,
  getOrderProhibitMessageOrNull,
  getProhibitSmsForwardingOrNull,
} from './notAllowed';
import { createSecondarySimNumbers } from './simCard';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

const { CancelSecondarySim, ChangeSmsForwarding, SubscriptionSimCard } = localizedStrings;
const service = { canOrderOrCancel: 'allowed', canChange: 'allowed', status: 'active' } as const;
const subscriptionOfOthers = {
  status: 'terminating',
  isBusinessSubscription: false,
  isSubscriptionOwner: false,
} as const;
const company = { isBusinessSubscription: true };
const missingRole = { canOrderOrCancel: 'missingRole' } as const;
const wrongStatus = { canOrderOrCancel: 'invalidSubscriptionStatus', status: 'terminated' } as const;
/** Not "isn't active": a subscription that is ending may work until its last day. */
const inStatus = 'This subscription has the status "terminating" and you cannot make any changes here.';

it.each([
  [service, {}, false, null],
  [undefined, {}, false, { message: CancelSecondarySim.serviceError }],
  [
    missingRole,
    company,
    false,
    { message: 'Only company administrators may cancel Twin SIM', showAdministrators: true },
  ],
  [missingRole, company, true, { message: 'You cannot cancel Twin SIM.' }],
  [missingRole, { isSubscriptionOwner: true }, false, { message: 'You cannot cancel Twin SIM.' }],
  [
    missingRole,
    {},
    false,
    { message: 'You have to be the subscription owner to cancel Twin SIM.', showSetOwnerHelp: true },
  ],
  [wrongStatus, {}, false, expect.objectContaining({ message: inStatus, showContactCustomerService: true })],
  [{ status: 'terminated' } as const, {}, false, { message: 'Twin SIM is not active' }],
  [{ status: 'terminating' } as const, {}, false, { message: 'Twin SIM is being deactivated' }],
])('cancelling with %j on %j gives %j', (verdict, subscription, isAdminForCustomer, reason) => {
  const facts = {
    subscription: { ...subscriptionOfOthers, ...subscription },
    secondarySimService: verdict && { ...service, ...verdict },
    typeName: 'Twin SIM',
    isAdminForCustomer,
    strings: localizedStrings,
  };
  expect(getCancelProhibitReasonOrNull(facts)).toEqual(reason);
});

const { prohibitReasons } = localizedStrings.OrderSecondarySim;

it.each([
  [service, {}, undefined, null],
  [undefined, {}, undefined, prohibitReasons.noSecondarySimService],
  [missingRole, {}, undefined, 'Only the owner of this subscription (Kari) may order Twin SIM.'],
  [missingRole, { ownername: '' }, undefined, 'Only the owner of this subscription may order Twin SIM.'],
  [missingRole, company, false, 'Only company administrators may order Twin SIM.'],
  [missingRole, company, undefined, 'You cannot order Twin SIM.'],
  [wrongStatus, {}, undefined, inStatus],
  [{ canOrderOrCancel: 'needsBankIdVerification' } as const, {}, undefined, 'You cannot order Twin SIM.'],
])(
  'ordering with %j on %j, as an administrator: %s, gives %j',
  (verdict, subscription, isAdminForCustomer, message) => {
    const order = {
      subscription: { ...subscriptionOfOthers, ownername: 'Kari', ...subscription },
      secondarySimService: verdict,
      name: 'Twin SIM',
      isAdminForCustomer,
      strings: localizedStrings,
    };
    expect(getOrderProhibitMessageOrNull(order)).toBe(message);
  },
);

it.each([
  [{}, null],
  [
    { canChange: 'cannotChangePrioritySubscription', canOrderOrCancel: 'invalidSubscriptionStatus' } as const,
    ChangeSmsForwarding.mobilePriority,
  ],
  [{ canChange: 'notAllowed' } as const, ChangeSmsForwarding.unauthorized],
  [wrongStatus, inStatus],
  [{ status: 'assigning' } as const, ChangeSmsForwarding.assigning],
  [{ status: 'terminated' } as const, ChangeSmsForwarding.inactiveSim],
])('SMS forwarding with %j gives %j', (verdict, message) => {
  const secondarySimService = { ...service, ...verdict };
  const change = { subscription: subscriptionOfOthers, secondarySimService, strings: localizedStrings };
  const reason = getProhibitSmsForwardingOrNull(change);
  expect(reason?.message ?? null).toBe(message);
});

it('numbers the extra SIMs of a company', () => {
  const cards = ['mainSim', 'sorbel', 'extraDataSim', 'sorbel'].map((type, index) => ({
    icc: `${index}`,
    simServiceType: type,
  }));
  const numbers = createSecondarySimNumbers(cards);
  const labels = (isCompany: boolean) =>
    cards.map(({ simServiceType, icc }) => SubscriptionSimCard.typeName(simServiceType, isCompany, numbers.get(icc)));
  expect(labels(true)).toEqual(['Main SIM', 'Twin SIM', 'Data-SIM #2', 'Twin SIM #3']);
  expect(labels(false)).toEqual(['Main SIM', 'Twin SIM', 'Data-SIM', 'Twin SIM']);
});
