import '@/session/testServer';
import { act, waitFor } from '@testing-library/react-native';
import { Appearance, AppState, type AppStateStatus } from 'react-native';
import { telemetry } from '@/foundation/telemetry';
import { ApiTokens } from '@/session/login/tokens';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { dispatch } from '@/session/store/store';
import { type Answer, answerWith, createToken, requests, signIn, until } from '@/session/testServer';
import { addAppStateListener } from './appState';

let mockPhoneLanguage = 'en';
jest.mock('expo-localization', () => ({ getLocales: () => [{ languageCode: mockPhoneLanguage }] }));
const mockRestart = jest.fn(async () => {});
jest.mock('expo', () => ({ ...jest.requireActual('expo'), reloadAppAsync: () => mockRestart() }));

const listen = jest.spyOn(AppState, 'addEventListener');
const track = jest.spyOn(telemetry, 'trackFeature');

function pass(...states: string[]): void {
  requests.length = 0;
  for (const state of states) listen.mock.calls.at(-1)?.[1](state as AppStateStatus);
}

// The cache would keep the run open until it forgets an answer.
afterAll(() => dispatch(selfServiceApi.util.resetApiState()));

const asked = () => requests.map(({ url }) => url);

it('loads anew when the app comes to the front, and tells a new colour scheme once', async () => {
  answerWith(() => ({ body: { showNetworkIndicator: false } }));
  jest.spyOn(Appearance, 'getColorScheme').mockReturnValue('dark');
  addAppStateListener();

  pass('active', 'inactive', 'background');
  pass('active');
  await waitFor(() => expect(asked()).toEqual(['/config/api/config']));
  await waitFor(() => expect(track).toHaveBeenCalled());
  expect(track.mock.calls.map(([{ trackingProps }]) => trackingProps.colorScheme)).toEqual(['dark']);

  await signIn({ sub: 'kari' });
  pass('inactive', 'active');
  await waitFor(() => expect(asked().sort()).toEqual(['/api/appstate', '/config/api/config', '/messages']));
  expect(track).toHaveBeenCalledTimes(1);
});

it('restarts for another language once the tokens are renewed, and not when somebody may have begun something by then', async () => {
  await signIn();
  await ApiTokens.set({ ...ApiTokens.current, expiresAt: Date.now() });
  let answer = (_: Answer) => {};
  const late = new Promise<Answer>((resolve) => {
    answer = resolve;
  });
  answerWith(({ url }) => (url.endsWith('connect/token') ? late : { body: {} }));
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  mockPhoneLanguage = 'nb';
  pass('inactive', 'active');
  await until(() => asked().some((url) => url.endsWith('connect/token')));
  await act(() => jest.advanceTimersByTimeAsync(5_000));
  answer({ body: { access_token: createToken({}), refresh_token: 'new', id_token: 'i', expires_in: 3600 } });
  await until(() => ApiTokens.refreshToken === 'new');
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(mockRestart).not.toHaveBeenCalled();
  pass('inactive', 'active');
  await until(() => mockRestart.mock.calls.length === 1);
  jest.useRealTimers();
});
