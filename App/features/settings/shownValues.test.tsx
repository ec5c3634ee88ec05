import '@/session/testServer';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType, PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { ChangeSubscriptionUserAddressScreen } from '@/features/profile/subscriptionUser/ChangeSubscriptionUserAddressScreen';
import { ChangeSubscriptionUserScreen } from '@/features/profile/subscriptionUser/ChangeSubscriptionUserScreen';
import { navigationRef } from '@/foundation/navigation';
import { localizedStrings } from '@/localization';
import { logOutSuccess } from '@/session/login/login';
import { renewTags } from '@/session/requests/changes';
import { withoutUnsaved } from '@/session/state/pendingChanges';
import { store } from '@/session/store/store';
import { answerWith, requests, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { BillShockSettingsScreen } from './billShock/BillShockSettingsScreen';
import { SubscriptionCostControlSettingsScreen } from './costControl/SubscriptionCostControlSettingsScreen';
import { SubscriptionSettingsDetailScreen } from './detail/SubscriptionSettingsDetailScreen';
import { PhoneBookScreen } from './phoneBook/PhoneBookScreen';
import { useKnownUser } from './phoneBook/useKnownUser';
import { SmsCopyScreen } from './smsCopy/SmsCopyScreen';
import { VoicemailPinScreen } from './voicemailPin/VoicemailPinScreen';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

const user = { id: 1001, msisdn: '40001001', isSubscriptionUser: true };
const service = { id: 'S1', name: 'Service', status: 'active', canOrderOrCancel: 'allowed', canChange: 'allowed' };

type Screen = ComponentType<{ navigation: never; route: never }>;

const forms: [string, Screen, string, string, string, string][] = [
  ['a forwarding', SubscriptionSettingsDetailScreen, 'phone', '40001002', '40001003', 'updateServiceButton'],
  ['SMS copy', SmsCopyScreen, 'forwardIncomingSmsToEmail', 'old@example.no', 'new@example.no', 'updating'],
  ['the PIN', VoicemailPinScreen, 'voicemailPin', '4071', '1470', 'updateVoicemailPin'],
];

const hold = (key: string, value: string) =>
  answerWith(({ url }) => {
    const attributes = { forwardIncomingSmsToMsisdn: '40001009', voicemailPin: '4071', [key]: value };
    return { body: url === '/api/v2/subscriptionlist' ? [user] : { ...service, attributes } };
  });

function open(Tested: Screen, more: object = {}) {
  const route = { params: { subscriptionId: 1001, substitutionCode: 'S', ...more } };
  renderInNavigator(<Tested navigation={{} as never} route={route as never} />);
}

it.each(forms)('%s shows a new value as soon as the operator does', async (_, Tested, key, before, after) => {
  await signIn();
  hold(key, before);
  open(Tested);
  await screen.findByDisplayValue(before);

  hold(key, after);
  act(() => renewTags(['Service']));
  await screen.findByDisplayValue(after);
  screen.unmount();
});

it.each(forms)(
  '%s begins with an accepted change that doesn’t show yet',
  async (_, Tested, key, before, after, button) => {
    await signIn();
    hold(key, before);
    open(Tested);
    fireEvent.changeText(await screen.findByDisplayValue(before), after);
    fireEvent.press(screen.getByTestId(button));
    await waitFor(() => expect(requests.some(({ method }) => method === 'PUT')).toBe(true));
    await waitFor(() => expect(store.getState().pendingChanges).not.toEqual({}));
    expect(JSON.stringify(withoutUnsaved(store.getState().pendingChanges))).not.toContain('4071');
    screen.unmount();

    open(Tested);
    await screen.findByDisplayValue(after);
    screen.unmount();
    store.dispatch(logOutSuccess({ triggerLogin: false }));
  },
);

it.each<[string, Screen, string]>([
  ['a forwarding', SubscriptionSettingsDetailScreen, 'toggleServiceButton'],
  ['SMS copy', SmsCopyScreen, 'cancelling'],
  ['the listing', PhoneBookScreen, 'submitButton'],
])(
  '%s keeps the customer on the page while a change is sent, as the next one builds on it',
  async (_, Tested, button) => {
    await signIn();
    let accept = () => {};
    answerWith(({ method, url }) => {
      if (method !== 'GET') return new Promise((resolve) => (accept = () => resolve({})));
      if (url.endsWith('/phonebook')) return { body: '"visible"' };
      const address = { streetAddress: 'Storgata 12', postCode: '0184', city: 'Oslo' };
      const attributes = { forwardIncomingSmsToMsisdn: '40001009' };
      return { body: url === '/api/v2/subscriptionlist' ? [user] : { ...service, address, attributes } };
    });
    open(Tested);
    await screen.findByTestId(button);
    const hides = screen.queryByTestId('checkboxExcludeFromPhoneBook');
    if (hides) fireEvent.press(hides);
    await waitFor(() => expect(screen.getByTestId(button)).toBeEnabled());
    fireEvent.press(screen.getByTestId(button));
    await waitFor(() => expect(requests.some(({ method }) => method !== 'GET')).toBe(true));
    const leave = () => act(async () => navigationRef.goBack());
    await leave();
    expect(navigationRef.getCurrentRoute()?.name).toBe('Tested');
    accept();
    await waitFor(() => expect(store.getState().pendingChanges).not.toEqual({}));
    await leave();
    expect(navigationRef.getCurrentRoute()?.name).toBe('Before');
    screen.unmount();
    answerWith(() => ({}));
    await store.dispatch(logOutSuccess({ triggerLogin: false }));
  },
);

const { ServiceCategory, Settings, SettingsDetail, SmsCopy } = localizedStrings;

it.each<[string, Screen, string, string, string]>([
  [
    'a service',
    SubscriptionSettingsDetailScreen,
    'toggleServiceButton',
    SettingsDetail.after_change,
    Settings.deactivating,
  ],
  [
    'SMS copy',
    SmsCopyScreen,
    'cancelling',
    SmsCopy.successMessages.cancel('Service'),
    SmsCopy.prohibitReasons.terminating,
  ],
])('%s that is turned off reads On until the next visit', async (_, Tested, button, done, terminating) => {
  await signIn();
  hold('forwardIncomingSmsToEmail', 'old@example.no');
  open(Tested);
  fireEvent.press(await screen.findByTestId(button));
  await screen.findByText(done);
  screen.getByText(ServiceCategory.labelIndicatorOn);
  screen.unmount();

  open(Tested);
  await screen.findByText(terminating);
  expect(screen.queryByText(ServiceCategory.labelIndicatorOn)).toBeNull();
  screen.unmount();
  await store.dispatch(logOutSuccess({ triggerLogin: false }));
});

it('lets a group be changed back as soon as the operator shows the change', async () => {
  await signIn();
  const route = { params: { subscriptionId: 1001, mutexType: 'CALLERID' } };
  for (const chosen of ['shown', 'hidden', 'shown']) {
    const services = ['shown', 'hidden'].map((id) => ({
      ...service,
      id,
      status: id === chosen ? 'active' : 'inactive',
    }));
    answerWith(({ url }) => ({ body: url === '/api/v2/subscriptionlist' ? [user] : { services } }));
    renderInNavigator(<SubscriptionSettingsDetailScreen navigation={{} as never} route={route as never} />);
    fireEvent.press(await screen.findByText(SettingsDetail.button_change_to));
    await screen.findAllByText(SettingsDetail.after_change);
    screen.unmount();
  }
  await store.dispatch(logOutSuccess({ triggerLogin: false }));
});

const [canReopen, isChanging] = [/until you reopen/, /has the status "pending change"/];

it.each<[string, string, RegExp, Screen]>([
  ['the user', 'frozen', canReopen, ChangeSubscriptionUserScreen],
  ['the user’s address', 'frozen', canReopen, ChangeSubscriptionUserAddressScreen],
  ['the listing', 'frozen', canReopen, PhoneBookScreen],
  ['SMS copy', 'frozen', canReopen, SmsCopyScreen],
  ['the limit abroad', 'frozen', canReopen, BillShockSettingsScreen],
  ['SMS copy', 'terminatePending', isChanging, SmsCopyScreen],
  ['the limit abroad', 'changePending', isChanging, BillShockSettingsScreen],
  ['a service', 'changePending', isChanging, SubscriptionSettingsDetailScreen],
])('about %s of a subscription that is %s its owner reads %s', async (_, status, text, Tested) => {
  await signIn();
  const refused = { ...user, status, isSubscriptionOwner: true };
  const refusal = { canOrderOrCancel: 'invalidSubscriptionStatus', canChange: 'invalidSubscriptionStatus' };
  answerWith(({ url }) => {
    if (url.endsWith('/phonebook')) return { body: '"visible"' };
    return { body: url === '/api/v2/subscriptionlist' ? [refused] : { ...service, ...refused, ...refusal } };
  });
  open(Tested);
  await screen.findByText(text);
  expect(screen.queryByText(/customer s|kundeservice/)).toBeNull();
  screen.unmount();
  await store.dispatch(logOutSuccess({ triggerLogin: false }));
});

it('names the administrators who can order SMS copy for somebody', async () => {
  await signIn();
  const refused = { ...service, status: 'inactive', canOrderOrCancel: 'missingRole', canChange: 'missingRole' };
  answerWith(({ url }) => {
    if (url === '/api/v2/subscriptionlist') return { body: [user] };
    return { body: url === '/api/subscriptions/1001/administrators' ? [{ name: 'Kari Moe' }] : refused };
  });
  open(SmsCopyScreen);
  await screen.findByText(/\(Kari Moe\)/);
  screen.unmount();
  await store.dispatch(logOutSuccess({ triggerLogin: false }));
});

const { mobilePriority, insufficientFunds } = SmsCopy.prohibitReasons;
it.each([
  ['once for all', ['cannotChangePrioritySubscription', 'cannotChangePrioritySubscription'], [mobilePriority]],
  ['at the only one refused', ['allowed', 'cannotChangePrioritySubscription'], [mobilePriority]],
  [
    'at each its own reason',
    ['insufficientRemainingCredit', 'cannotChangePrioritySubscription'],
    [insufficientFunds, mobilePriority],
  ],
  ['not at all, as the one that is on can be replaced', ['notAllowed', 'allowed'], []],
])('tells why services of a group can’t be changed: %s', async (_, verdicts, reasons) => {
  await signIn();
  const services = verdicts.map((canOrderOrCancel, id) => ({ ...service, id, canOrderOrCancel }));
  answerWith(({ url }) => ({ body: url === '/api/v2/subscriptionlist' ? [user] : { services } }));
  open(SubscriptionSettingsDetailScreen, { substitutionCode: undefined, mutexType: 'CALLERID' });
  await screen.findAllByTestId('toggleServiceButton');
  for (const reason of reasons) await screen.findByText(reason);
  expect(screen.queryByText(Settings.not_allowed)).toBeNull();
  screen.unmount();
  await store.dispatch(logOutSuccess({ triggerLogin: false }));
});

it('shows a barring on that was turned off, and then on again with all others', async () => {
  await signIn();
  const clbsInfo = { title: 'Cost control', isActive: false, services: [{ ...service, description: 'Bars' }] };
  answerWith(({ url }) => {
    if (url === '/api/v2/subscriptionlist') return { body: [{ ...user, isSubscriptionOwner: true }] };
    return { body: url.endsWith('services?includeClbs=true') ? { clbsInfo } : service };
  });
  open(SubscriptionSettingsDetailScreen);
  fireEvent.press(await screen.findByTestId('toggleServiceButton'));
  await screen.findByText(SettingsDetail.after_change);
  screen.unmount();

  open(SubscriptionCostControlSettingsScreen);
  await screen.findByLabelText('Service, Is pending.');
  fireEvent.press(await screen.findByText(/^Cost control/));
  // The new state shows without a newer answer of the operator.
  answerWith(({ method }) => (method === 'GET' ? new Promise(() => {}) : {}));
  fireEvent.press(await screen.findByTestId('confirmDialogButton'));
  await screen.findByText(ServiceCategory.labelIndicatorOn);
  await waitFor(() => expect(screen.queryByTestId('confirmDialogButton')).toBeNull());
  screen.unmount();

  // It stays on until a barring of the bundle is turned off by itself: then the operator's answer counts. `initialData`
  // is what the page before knew.
  for (const [id, isInCostLimitingBarringServices, isActive, state] of [
    ['S2', false, false, 'on'],
    ['S3', true, false, 'off'],
    ['S4', true, true, 'on'],
  ] as const) {
    answerWith(({ url }) => {
      if (url === '/api/v2/subscriptionlist') return { body: [{ ...user, isSubscriptionOwner: true }] };
      if (url.endsWith('services?includeClbs=true')) return { body: { clbsInfo: { ...clbsInfo, isActive } } };
      return { body: { ...service, id, isInCostLimitingBarringServices } };
    });
    open(SubscriptionSettingsDetailScreen);
    fireEvent.press(await screen.findByTestId('toggleServiceButton'));
    await screen.findByText(SettingsDetail.after_change);
    screen.unmount();
    open(SubscriptionCostControlSettingsScreen, { initialData: { clbsInfo } });
    await screen.findByText(`Cost control ${state}`);
    screen.unmount();
  }
  await store.dispatch(logOutSuccess({ triggerLogin: false }));
});

it('lets somebody be listed whose address was just added', async () => {
  await signIn();
  answerWith(({ url }) => {
    if (url.endsWith('/phonebook')) return { body: '"hidden"' };
    return { body: url === '/api/v2/subscriptionlist' ? [user] : url.endsWith('/user') ? null : service };
  });
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useKnownUser(1001, null, 'hidden'), { wrapper });
  const address = { streetAddress: 'Storgata 12', postCode: '0184', city: 'Oslo' };
  act(() => result.current.accept({ name: 'Kari Moe', dateOfBirth: '1990-05-15', address }));
  open(PhoneBookScreen);
  const hides = await screen.findByTestId('checkboxExcludeFromPhoneBook');
  expect(hides).toBeEnabled();
  expect(screen.queryByText(/Storgata 12/)).toBeNull();
  fireEvent.press(hides);
  await screen.findByText(/Storgata 12/);
  screen.unmount();
});

it('lets an adult hide whom a company has registered without a day of birth', async () => {
  await signIn();
  const address = { streetAddress: 'Storgata 12', postCode: '0184', city: 'Oslo' };
  answerWith(({ url }) => {
    if (url.endsWith('/phonebook')) return { body: '"visible"' };
    if (url === '/api/user') return { body: { birthDate: '1990-05-15' } };
    return { body: url.endsWith('/user') ? { name: 'Kari Moe', dateOfBirth: null, address } : { ...user, ...service } };
  });
  open(PhoneBookScreen);
  expect(await screen.findByTestId('checkboxExcludeFromPhoneBook')).toBeEnabled();
  screen.unmount();
  open(ChangeSubscriptionUserAddressScreen);
  expect(await screen.findByText(/This can be changed under settings/)).toBeOnTheScreen();
  screen.unmount();
  await store.dispatch(logOutSuccess({ triggerLogin: false }));
});
