import '@/session/testServer';
import { act, configure, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { eventTracker } from '@/foundation/analytics';
import { logger } from '@/foundation/logger';
import { navigationRef, openRoute } from '@/foundation/navigation';
import type { SubscriptionListItem } from '@/foundation/records';
import { setBankIdToken } from '@/session/login/bankId';
import { setupAllRoutines } from '@/session/login/interceptor';
import { loginSuccess } from '@/session/login/login';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { persistor, store } from '@/session/store/store';
import { answerWith, requests, signIn } from '@/session/testServer';
import { provideRoutes } from '@/shell/appRoutes';
import { Navigator } from '@/shell/Navigator';
import { renderScreen } from '@/ui/testScreen';
import { privateCustomer } from '../../../../operator/customers/private';
import { createSimCard } from '../../../../operator/customers/simCards';
import { calendarOf } from '../../../../operator/dates';
import { simRoutes } from '../routes';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

const [subscription] = privateCustomer(calendarOf(new Date())).subscriptions;
const subscriptionId = subscription!.record.id;
// A screen is compiled when it is first opened, which takes its time on a busy machine.
jest.setTimeout(30_000);
configure({ asyncUtilTimeout: 10_000 });

const secret = { pin: '7361', puk: '90817263' };

type IdentificationProps = {
  navigation: { goBack: () => void };
  route: { params: { onBankIDSucceeded: (result: object) => void } };
};

function Identification({ navigation, route }: IdentificationProps) {
  useEffect(() => {
    store.dispatch(setBankIdToken({ bankIDAccessToken: 'identified', expiresIn: Date.now() + 3_600_000 }));
    route.params.onBankIDSucceeded({});
    navigation.goBack();
  }, []);
  return null;
}

beforeAll(async () => {
  setupAllRoutines();
  provideRoutes({
    ...simRoutes,
    Feed: { getComponent: async () => () => null, stacks: ['FeedTab'] },
    BankIDScreen: { getComponent: async () => Identification, stacks: ['FeedTab'] },
  });
  await persistor.restored;
  await signIn();
});

it('shows PIN and PUK after BankID, and nobody but the user gets to see them', async () => {
  const seen = [
    jest.spyOn(logger, 'log'),
    jest.spyOn(logger, 'breadcrumb'),
    jest.spyOn(eventTracker, 'track'),
    jest.spyOn(store, 'dispatch'),
  ];
  const main = createSimCard(subscription!, 'mainSim');
  const openTwin = createSimCard(subscription!, 'sorbel', { canViewPinCodes: true, ...secret });
  answerWith(({ url, headers }) => {
    if (url.endsWith('/codes')) return headers['x-nbid-token'] ? { body: secret } : { status: 403 };
    if (url.endsWith('/simcards')) return { body: [main, openTwin] };
    if (url.endsWith('/subscriptionlist')) return { body: [subscription!.record] };
    // A customer who needs a code gets it though these fail.
    if (/(secondary-sim-availability|simnicknames)$/.test(url)) return { status: 500 };
    return { body: url.endsWith('/settings') ? { subscriptions: [] } : [] };
  });
  renderScreen(<Navigator group="Main" onScreenChanged={() => {}} />);
  await screen.findAllByText('Home');
  await act(async () => void openRoute('Subscription.Details.SimCards', { subscriptionId }));

  const unlock = await screen.findByText('Unlock with BankID');
  expect(requests.some(({ url }) => url.endsWith('/codes'))).toBe(false);
  expect(screen.queryByText(secret.pin)).toBeNull();
  fireEvent.press(unlock);
  expect(await screen.findByText(secret.pin)).toBeOnTheScreen();

  // The twin SIM comes with its codes. The next screen is given the SIM without them, and loads them itself.
  fireEvent.press(screen.getByText('Twin SIM'));
  expect(await screen.findByText('SMS forwarding')).toBeOnTheScreen();
  expect(screen.getByText(secret.puk)).toBeOnTheScreen();

  const kept = [store.getState(), navigationRef.getRootState(), seen.map(({ mock }) => mock.calls)];
  const text = JSON.stringify(kept);
  expect(text).toContain('show_pin');
  expect(text).toContain(openTwin.icc);
  // Random ids may hold the same digits among others.
  expect(text).not.toMatch(new RegExp(`(?<![\\w.-])(${secret.pin}|${secret.puk})(?![\\w-])`));
});

it.each<[string, Partial<SubscriptionListItem>, isOtpLogin: boolean, isOffered: boolean]>([
  ['an owner who may use the phone', { isSubscriptionUser: false }, false, true],
  ['the owner of a child’s phone', { isSubscriptionUser: false, subscriptionType: 'nubo' }, false, false],
  ['whoever came with a one-time code', { isSubscriptionOwner: false }, true, false],
])('tells %s who sees them, and offers the right ones to become the user', async (_, more, isOtpLogin, isOffered) => {
  const login = { shouldStartOnboardingWizard: false, numberOfOccurrencesOfPasswordInDataBreach: 0 };
  store.dispatch(selfServiceApi.util.resetApiState());
  await store.dispatch(loginSuccess({ ...login, isOtpLogin }));
  const main = createSimCard(subscription!, 'mainSim', { viewPinCodesPermission: 'missingRole' });
  answerWith(({ url }) => {
    if (url.endsWith('/simcards')) return { body: [main] };
    if (url.endsWith('/subscriptionlist')) return { body: [{ ...subscription!.record, ...more }] };
    return { body: [] };
  });
  renderScreen(<Navigator group="Main" onScreenChanged={() => {}} />);
  await screen.findAllByText('Home');
  await act(async () => void openRoute('Subscription.Details.SimCards', { subscriptionId }));
  expect(await screen.findByText(/^Only the registered user/)).toBeOnTheScreen();
  expect(screen.queryAllByText('Set myself as user')).toHaveLength(isOffered ? 1 : 0);
  // After a login with a one-time code, the operator refuses this request. The app would tell of that and close the
  // page.
  await waitFor(() => expect(requests.some(({ url }) => url.endsWith('/api/user'))).toBe(!isOtpLogin));
  screen.unmount();
});
