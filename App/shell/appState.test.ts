import '../session/testServer';
import { waitFor } from '@testing-library/react-native';
import { Appearance, AppState, type AppStateStatus } from 'react-native';
import { telemetry } from '../foundation/telemetry';
import { selfServiceApi } from '../session/endpointApi';
import { dispatch } from '../session/store';
import { answerWith, requests, signIn } from '../session/testServer';
import { addAppStateListener } from './appState';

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
