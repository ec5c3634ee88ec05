import '@/session/testServer';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { enhancedApi as settingsApi } from '@/session/queries/generated/settings';
import { api } from '@/session/requests/endpoints';
import { persistor, store } from '@/session/store/store';
import { type Answer, answerWith, requests, signIn } from '@/session/testServer';
import { useSynchronizeUserSettingsLanguage } from './userProperties';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

beforeAll(async () => {
  await persistor.restored;
  await signIn();
});
const posted = () => requests.filter(({ method }) => method === 'POST').map(({ url }) => url);

afterEach(() => store.dispatch(selfServiceApi.util.resetApiState()));

it.each<{ settings: Answer; sent: string[] }>([
  {
    settings: { body: { locale: 'en-US', subscriptions: [] } },
    sent: ['/api/settings/language?localeIdentifier=nb-NO'],
  },
  { settings: { body: { locale: 'nb-NO', subscriptions: [] } }, sent: [] },
  { settings: { status: 500 }, sent: [] },
])('tells the server $sent when it answers the settings with $settings', async ({ settings, sent }) => {
  answerWith(({ method }) => (method === 'GET' ? settings : {}));
  renderHook(() => useSynchronizeUserSettingsLanguage('nb-NO'), { wrapper });
  const { select } = settingsApi.endpoints.getSettings;
  await waitFor(() => expect(select()(store.getState()).status).toMatch(/fulfilled|rejected/));
  // Gives a POST the time to arrive: otherwise one that must not be sent would be missed.
  await act(
    async () =>
      void (await api
        .user()
        .GET()
        .catch(() => {})),
  );
  await waitFor(() => expect(posted()).toEqual(sent));
});

it('tells the server, too, when the settings were there before the feed', async () => {
  answerWith(({ method }) => (method === 'GET' ? { body: { locale: 'en-US', subscriptions: [] } } : {}));
  await store.dispatch(settingsApi.endpoints.getSettings.initiate());
  renderHook(() => useSynchronizeUserSettingsLanguage('nb-NO'), { wrapper });
  await waitFor(() => expect(posted()).toEqual(['/api/settings/language?localeIdentifier=nb-NO']));
});
