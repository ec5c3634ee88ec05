import '../testServer';
import { configureStore } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import { JsonStorage } from '@/platform/localStorage';
import { loginSuccess, logOutSuccess } from '../login/login';
import { CREATE_PENDING_ESIM_ORDER } from '../requests/actionTypes';
import { setHasSeenGiftingOnboarding } from '../state/internalFlags';
import { addPendingChange } from '../state/pendingChanges';
import { addPendingOrder } from '../state/pendingOrders';
import { addPendingSubscriptionOrder } from '../state/subscriptionList';
import { addGiftingContacts, setPushToken } from '../state/userSettings';
import { followEndings } from './endings';
import { persistStore, readSavedParts, withRestore } from './persistence';
import { rootReducer } from './store';

const key = 'persist:root';

/** A store of its own, as after a restart of the app. */
async function start() {
  const store = configureStore({ reducer: withRestore(rootReducer) });
  await persistStore(store).restored;
  return store;
}

const written = () => jest.advanceTimersByTimeAsync(20);

const record = (parts: Record<string, unknown>, version?: number) =>
  Object.fromEntries(
    Object.entries({ ...parts, ...(version !== undefined && { _persist: { version, rehydrated: true } }) }).map(
      ([name, part]) => [name, JSON.stringify(part)],
    ),
  );

beforeEach(() => {
  jest.useFakeTimers();
  return JsonStorage.delete(key);
});
afterEach(() => jest.useRealTimers());

it('keeps what is to survive a restart, and no more', async () => {
  const first = await start();
  first.dispatch(
    loginSuccess({
      isOtpLogin: true,
      shouldStartOnboardingWizard: true,
      numberOfOccurrencesOfPasswordInDataBreach: 2,
    }),
  );
  first.dispatch(setPushToken('push'));
  await written();
  first.dispatch(setHasSeenGiftingOnboarding());
  await written();
  const second = (await start()).getState();
  expect(second).toMatchObject({
    login: { isLoggedIn: true, isOtpLogin: true, isOnboarding: false, hasBreachedPasswordAfterLogin: false },
    userSettings: { pushToken: 'push', giftingContacts: [], isLoading: false },
    internalFlags: { requestGiftingOnboarding: true },
  });
});

it('keeps what waits for the operator through a restart, but no secrets and nothing that is over', async () => {
  const first = await start();
  followEndings(first);
  const timeOfLastOrder = Date.now();
  const lasting = { id: 'accepted', timeOfLastOrder, interval: 300, value: { outdated: ['old'], accepted: 'new' } };
  first.dispatch(addPendingChange('7', lasting));
  first.dispatch(addPendingChange('7', { ...lasting, id: 'secret', isUnsaved: true }));
  first.dispatch(addPendingChange('7', { ...lasting, id: 'short', interval: 1 }));
  first.dispatch(addPendingOrder({ name: 'SERVICE', id: 1, orderTime: timeOfLastOrder }));
  first.dispatch(addPendingOrder({ name: 'GIFT', orderTime: timeOfLastOrder - 59_000 }));
  first.dispatch(addPendingSubscriptionOrder({ productName: 'Tavik 5 GB', isEsim: true, isPortin: false }));
  const esim = { type: 'mainSim', subscriptionId: 7, orderedAt: timeOfLastOrder };
  first.dispatch({ type: CREATE_PENDING_ESIM_ORDER, payload: esim });
  await written();
  const saved = () => JsonStorage.get<Record<string, string>>(key);
  expect(await saved()).toMatchObject({ pendingOrders: expect.stringContaining('GIFT') });
  expect(await saved()).not.toMatchObject({ pendingChanges: expect.stringContaining('secret') });

  await waitFor(async () =>
    expect(await saved()).not.toMatchObject({ pendingOrders: expect.stringContaining('GIFT') }),
  );
  const { pendingChanges, pendingOrders, subscriptionList, eSimOrders } = (await start()).getState();
  expect(pendingChanges).toEqual({ 7: [lasting] });
  expect(pendingOrders.orderItems).toEqual([{ name: 'SERVICE', id: 1, orderTime: timeOfLastOrder }]);
  expect(subscriptionList.subscriptionOrders).toMatchObject([{ productName: 'Tavik 5 GB' }]);
  expect(eSimOrders.pendingOrders).toEqual([esim]);
});

it('clears the record with the state at a logout', async () => {
  const store = await start();
  store.dispatch(addGiftingContacts([{ msisdn: '90000000', name: 'Ola' }]));
  store.dispatch(logOutSuccess({ triggerLogin: false }));
  await written();
  expect((await start()).getState().userSettings.giftingContacts).toEqual([]);
});

it('reads the record of an earlier version', async () => {
  const saved = {
    login: { isLoggedIn: true, isSharedSub: true },
    userSettings: { giftingContacts: [{ msisdn: '90000000', name: 'Ola' }] },
    usageDetails: { months: [] },
    family: { members: [] },
    locale: 'nb',
  };
  await JsonStorage.save(key, record(saved, 1));
  const state = (await start()).getState();
  expect(state.login).toMatchObject({ isLoggedIn: true, isSharedSub: true, isOtpLogin: false });
  expect(state.userSettings).toMatchObject({ giftingContacts: saved.userSettings.giftingContacts, pushToken: null });
  expect(state).not.toHaveProperty('family');
});

it.each([
  ['no version', undefined, []],
  ['version 1', 1, ['localPreference', 'usageDetails']],
  ['version 3', 3, ['localPreference', 'usageDetails', 'subscriptionData', 'esimStatus']],
  ['version 5', 5, ['localPreference', 'usageDetails', 'subscriptionData', 'esimStatus']],
])('a record of %s goes through the later migrations alone', (_name, version, kept) => {
  const parts = { localPreference: {}, usageDetails: {}, subscriptionData: {}, esimStatus: {} };
  expect(Object.keys(readSavedParts(record(parts, version)) ?? {})).toEqual(kept);
});

it.each([
  ['no record', 'a text'],
  ['a part cut off', { login: '{"isLoggedIn":tr' }],
  ['a part that is no record', { login: '{"isLoggedIn":true}', userSettings: '[]' }],
])('starts afresh from %s, and saves again', async (_name, damaged) => {
  await JsonStorage.save(key, damaged);
  const store = await start();
  expect(store.getState().login.isLoggedIn).toBe(false);
  store.dispatch(setPushToken('push'));
  await written();
  expect((await start()).getState().userSettings.pushToken).toBe('push');
});
