import 'react-native-gesture-handler/jestSetup';
import '@/session/testServer';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Appearance, Text } from 'react-native';
import { ConfigHandler } from '@/session/configuration/configuration';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { store } from '@/session/store/store';
import { answerWith, requests } from '@/session/testServer';
import { useDarkMode } from '@/ui/base/appearance';
import { AppInit } from './AppInit';
import { provideRoutes } from './appRoutes';

jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);

let isBroken = false;
function Welcome() {
  const isDark = useDarkMode();
  if (isBroken) throw new Error('The screen is broken');
  return <Text>{isDark ? 'Welcome in the dark' : 'Welcome'}</Text>;
}

async function configure(config: object) {
  answerWith(() => ({ body: config }));
  await act(async () => {
    await ConfigHandler.refresh();
  });
}

beforeAll(() => provideRoutes({ Welcome: { getComponent: async () => Welcome, stacks: ['Welcome'] } }));
afterAll(() => store.dispatch(selfServiceApi.util.resetApiState()));

it('asks whether a saved call to update still holds until the service has answered', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const waitLong = () => act(() => jest.advanceTimersByTimeAsync(30_000));
  await ConfigHandler.set({ ...ConfigHandler.getDefault(), mustUpgrade: true });
  answerWith(() => ({ status: 503 }));
  render(<AppInit />);
  await screen.findByText("It's time to update");
  await waitLong();
  screen.getByText("It's time to update");
  answerWith(() => ({ body: { mustUpgrade: false } }));
  // An earlier request may still be on its way while the time for the next one passes.
  await screen.findByText('Welcome', {}, { timeout: 120_000 });

  await configure({ mustUpgrade: true });
  screen.getByText("It's time to update");
  const asked = requests.length;
  await waitLong();
  expect(requests).toHaveLength(asked);
  jest.useRealTimers();
});

it('shows nothing but the call to update for as long as the configuration asks for it', async () => {
  answerWith(() => ({ body: { mustUpgrade: true } }));
  render(<AppInit />);
  await screen.findByText("It's time to update");
  await configure({ mustUpgrade: true, shopCampaign: 'summer' });
  screen.getByText("It's time to update");
  await configure({ mustUpgrade: false });
  await screen.findByText('Welcome');
  await configure({ mustUpgrade: true });
  screen.getByText("It's time to update");
  expect(screen.queryByText('Welcome')).toBeNull();
});

it('puts a page with a way back in the place of what cannot be drawn', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  isBroken = true;
  answerWith(() => ({ body: { mustUpgrade: false } }));
  render(<AppInit />);
  const wayBack = await screen.findByRole('button');
  isBroken = false;
  fireEvent.press(wayBack);
  await screen.findByText('Welcome');
});

it("follows the phone's colours, once they have settled", async () => {
  const listen = jest.spyOn(Appearance, 'addChangeListener');
  const scheme = jest.spyOn(Appearance, 'getColorScheme').mockReturnValue('light');
  render(<AppInit />);
  await screen.findByText('Welcome');
  jest.useFakeTimers();
  const report = (colorScheme: 'light' | 'dark') => {
    scheme.mockReturnValue(colorScheme);
    for (const [listener] of listen.mock.calls) listener({ colorScheme });
  };
  // An iPhone takes its pictures for the app switcher in both schemes.
  report('dark');
  report('light');
  act(() => jest.advanceTimersByTime(1000));
  screen.getByText('Welcome');
  report('dark');
  act(() => jest.advanceTimersByTime(999));
  screen.getByText('Welcome');
  act(() => jest.advanceTimersByTime(1));
  screen.getByText('Welcome in the dark');
  jest.useRealTimers();
});
