import '@/session/testServer';
import { act, render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { SubscriptionListItem } from '@/foundation/records';
import { tables } from '@/localization/tables';
import { ConfigHandler } from '@/session/configuration/configuration';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { SUBSCRIPTIONS_LIST } from '@/session/requests/actionTypes';
import { readNotification } from '@/session/state/notifications';
import { persistor, store } from '@/session/store/store';
import { answerWith, signIn } from '@/session/testServer';
import { getNotificationBody, getVoLTEReadySubscriptions, volteNotificationId } from './tip';
import { VolteNotificationDataFetcher } from './VolteNotificationDataFetcher';

const subscription = (id: number, username: string | undefined, isSubscriptionUser = false) =>
  ({ id, username, isSubscriptionOwner: true, isSubscriptionUser }) as SubscriptionListItem;
const status = (subscriptionId: number, flags = {}) => ({
  subscriptionId,
  hasCapableOSButIsDisabled: true,
  hasCapableDeviceButNeedsOSUpgrade: false,
  ...flags,
});

const own = subscription(1, 'Ingrid Solberg', true);
const [kari, ola, liv] = ['Kari Moe', 'Ola', 'Liv Marie Lie'].map((name, index) => subscription(index + 2, name));
const nameless = subscription(9, undefined);

it.each([
  [[own], 'on your phone calls. With a few touches', 'på telefonsamtalene dine. Med noen få'],
  [[own, kari], 'You and Kari can now get 4G', 'Nå kan du og Kari få 4G'],
  [[own, kari], 'experience on your iPhone', 'på deres iPhone'],
  [[kari], 'phone calls.\n\nKari can now get', 'telefonsamtalene.\n\nNå kan Kari få'],
  [[kari], 'on his or her iPhone', 'på sin iPhone'],
  [[kari, ola], 'Kari and Ola can now get', 'Nå kan Kari og Ola få'],
  [[kari, ola], 'on their iPhone', 'på sine iPhone'],
  [[kari, ola, liv], 'Kari, Ola and Liv can', 'kan Kari, Ola og Liv få'],
  [[nameless], 'on phone calls. With a few touches', 'på telefonsamtalene. Med noen få'],
])('addresses the users of %j', (subscriptions, english, norwegian) => {
  const listed = subscriptions as SubscriptionListItem[];
  const ready = getVoLTEReadySubscriptions(
    listed.map(({ id }) => status(id)),
    listed,
  );
  expect(getNotificationBody(ready, tables.en, 'en-US')).toContain(english);
  expect(getNotificationBody(ready, tables.nb, 'nb-NO')).toContain(norwegian);
});

describe('the tip among the notices', () => {
  const tip = () => store.getState().notifications.notificationList.find(({ id }) => id === volteNotificationId);
  const configure = async (enableVolteTip: boolean) => {
    answerWith(({ url }) =>
      url.startsWith('/config')
        ? { body: { ...ConfigHandler.getDefault(), enableVolteTip } }
        : { body: [status(1, { hasCapableDeviceButNeedsOSUpgrade: true }), status(77)] },
    );
    await act(() => ConfigHandler.refresh());
  };
  const fetcher = (isParentRefreshing: boolean) => (
    <Provider store={store}>
      <VolteNotificationDataFetcher isParentRefreshing={isParentRefreshing} />
    </Provider>
  );

  it('comes and goes with the configuration, and stays read while a request fails', async () => {
    await persistor.restored;
    await signIn();
    store.dispatch({ type: SUBSCRIPTIONS_LIST.successType, payload: [own] });
    await configure(true);
    const { rerender } = render(fetcher(false));
    await waitFor(() => expect(tip()).toBeDefined());
    expect(tip()?.buttons?.[0]?.screenWithData?.params).toMatchObject({ hasAnySubscriptionsThatNeedOsUpgrade: true });

    act(() => {
      store.dispatch(readNotification(volteNotificationId));
    });
    const before = store.getState().notifications;
    const asked = new Promise<void>((resolve) => {
      answerWith(() => {
        resolve();
        return { status: 500 };
      });
    });
    rerender(fetcher(true));
    await asked;
    await act(() => Promise.all(store.dispatch(selfServiceApi.util.getRunningQueriesThunk())));
    expect(store.getState().notifications).toBe(before);

    await configure(false);
    expect(tip()).toBeUndefined();
    await configure(true);
    expect(tip()).toBeDefined();
  });
});
