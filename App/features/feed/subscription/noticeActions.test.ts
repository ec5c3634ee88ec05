import { navigationRef, provideRouteOpener } from '@/foundation/navigation';
import { localizedStrings } from '@/localization';
import { analytics, provideAnalytics } from '@/platform/analytics';
import { statusesCustomer } from '../../../../operator/customers/statuses';
import { calendarOf } from '../../../../operator/dates';
import { inLanguage } from '../../../../operator/language';
import { getNotificationAction, type SubscriptionNotification } from './noticeActions';

const notices = inLanguage(statusesCustomer(calendarOf(new Date())).subscriptions[0]?.notices, 'en');
const opened = jest.fn(() => true);
const remove = jest.fn();

beforeAll(() => {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  provideRouteOpener(opened);
  // An analytics service that never answers must not hold anybody up.
  provideAnalytics({ ...analytics(), logEvent: () => new Promise(() => {}) });
});
beforeEach(() => opened.mockClear());

const buttonOf = (id: string, changes: Partial<SubscriptionNotification> = {}) => {
  const notice = (notices as SubscriptionNotification[]).find((entry) => entry.id === id)!;
  const texts = localizedStrings.SubscriptionNotifications.actions;
  return getNotificationAction({ ...notice, ...changes }, { subscriptionId: 1100, texts, remove });
};

it.each([
  ['topup', {}, 'Buy top-up', 'Subscription.Details.TopUp', { subscriptionId: 1100 }],
  [
    'change',
    {},
    'See the plan',
    'ChangeSubscriptionDetail',
    { subscriptionId: 1100, offeringId: '8102', extraMetaData: { data: { personalizedTipId: '7701' } } },
  ],
  ['change', { offeringId: null }, 'See the plan', 'ChangeSubscription', { subscriptionId: 1100 }],
  ['rebind', {}, 'Renew Ravizared', 'SimBinding', { subscriptionId: 1100, isDirectLinkForRenewal: true }],
  [
    'USERROLE_NOTIFICATION',
    {},
    'Confirm',
    'Subscription.AddVerify',
    { subscriptionId: 1101, msisdn: '40001101', shouldSendCode: true, onSuccess: remove },
  ],
  [
    'activate',
    { subscriptionId: 1109 },
    'Activate',
    'SubscriptionServiceScreen',
    { subscriptionId: 1109, subscriptionServiceId: 'netflix' },
  ],
])('the notice %s %j leads on with "%s"', (id, changes, label, route, params) => {
  const button = buttonOf(id, changes);
  expect(button?.label).toBe(label);
  button?.onPress();
  expect(opened.mock.calls).toEqual([[route, params]]);
});

it('leads nowhere without a service to activate, and has no button for an action it does not know', () => {
  buttonOf('activate', { subscriptionServiceId: null })?.onPress();
  expect(opened).not.toHaveBeenCalled();
  expect(buttonOf('hello')).toBeUndefined();
  expect(buttonOf('hello', { action: 'somethingNew' })).toBeUndefined();
});
