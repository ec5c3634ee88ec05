import '@/session/testServer';
import NetInfo from '@react-native-community/netinfo';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { logger } from '@/foundation/logger';
import { navigationRef, openRoute } from '@/foundation/navigation';
import { nativeEsim } from '@/platform/nativeEsim';
import { setupAllRoutines } from '@/session/login/interceptor';
import { ESIM_ORDERS } from '@/session/requests/actionTypes';
import { renewTags } from '@/session/requests/changes';
import { persistor, store } from '@/session/store/store';
import { answerWith, requests, signIn, until } from '@/session/testServer';
import { provideRoutes } from '@/shell/appRoutes';
import { Navigator } from '@/shell/Navigator';
import { renderScreen } from '@/ui/testScreen';
import pages from '../../../../operator/cms/esim.json';
import { simRoutes } from '../routes';

jest.mock('@/platform/nativeEsim', () => ({
  nativeEsim: { supportEsim: () => true, downloadEsimProfile: jest.fn() },
}));
const download = jest.mocked(nativeEsim!.downloadEsimProfile);

const code = 'LPA:1$esim.example$SECRET';
const order = (icc: string) => ({ icc, activationCode: code, simServiceType: 'mainSim', status: 'notInstalled' });

beforeAll(async () => {
  setupAllRoutines();
  jest.mocked(NetInfo.addEventListener).mockImplementation((listener) => {
    listener({ isConnected: true, type: 'wifi' } as never);
    return () => {};
  });
  provideRoutes({ ...simRoutes, Feed: { getComponent: async () => () => <Text>Feed</Text>, stacks: ['FeedTab'] } });
  await persistor.restored;
  await signIn();
});

async function open(icc: string, list: () => ReturnType<typeof order>[]) {
  answerWith(({ url }) => ({ body: url.startsWith('/cms') ? { result: pages[0] } : list() }));
  renderScreen(<Navigator group="Main" onScreenChanged={() => {}} />);
  await screen.findByText('Feed');
  const params = { subscriptionId: 1, eSimInfo: order(icc), existingSimType: 'noSim' } as const;
  await act(async () => void openRoute('ActivateEsimScreen', params));
  await screen.findByText('Start eSIM activation');
}

async function start(icc: string) {
  const listed = { orders: [order(icc)] };
  await open(icc, () => listed.orders);
  // The feed behind refreshes itself, and shows another subscription.
  const another = { subscriptionId: 2, payload: [] };
  act(() => void store.dispatch({ type: ESIM_ORDERS.requestType, ...another }));
  act(() => void store.dispatch({ type: ESIM_ORDERS.successType, ...another }));
  fireEvent.press(screen.getByText('Start eSIM activation'));
  return listed;
}

it('finds its eSIM though the feed asks for those of another subscription, and keeps it when a renewal fails', async () => {
  const overtake = jest.fn(() => store.dispatch({ type: ESIM_ORDERS.requestType, subscriptionId: 2 }));
  await open('0', () => {
    if (!overtake.mock.calls.length) act(() => void overtake());
    return [order('0')];
  });
  answerWith(() => ({ status: 500 }));
  act(() => renewTags(['Sim']));
  await act(() => until(() => store.getState().eSimOrders.error !== null));
  expect(screen.getByText('Start eSIM activation')).toBeOnTheScreen();
  screen.unmount();
});

it('holds the user while it downloads, and stays with its success when the order is gone', async () => {
  let finish = (_: unknown) => {};
  download.mockReturnValueOnce(new Promise((resolve) => (finish = resolve)));
  const listed = await start('1');
  expect(await screen.findByText('Your eSIM is being activated')).toBeOnTheScreen();
  expect(download).toHaveBeenCalledWith(code);
  act(() => navigationRef.goBack());
  expect(screen.getByText('Your eSIM is being activated')).toBeOnTheScreen();

  listed.orders = [order('2')];
  await act(async () => finish(true));
  expect(screen.getByText('Your eSIM is activated')).toBeOnTheScreen();
  expect(store.getState().internalFlags.esimActivatedCard).toMatchObject([{ subscriptionId: 1, step: 'call-test' }]);
  await act(() => until(() => requests.filter(({ url }) => url.endsWith('/esims')).length === 2));
  await act(() => until(() => store.getState().eSimOrders.orders?.[0]?.icc === '2'));
  expect(screen.getByText('Your eSIM is activated')).toBeOnTheScreen();
});

it('tells of a failure, and nobody of the activation code', async () => {
  const reports = [jest.spyOn(logger, 'log'), jest.spyOn(logger, 'breadcrumb')];
  download.mockRejectedValueOnce(Object.assign(new Error(`Refused ${code}`), { userInfo: { code } }));
  await start('3');
  expect(await screen.findByText(/The eSIM could not be activated/)).toBeOnTheScreen();
  const reported = reports.flatMap(({ mock }) => mock.calls.flat()).map((part) => `${part} ${JSON.stringify(part)}`);
  expect(reported.join()).toContain('An eSIM could not be downloaded');
  expect(reported.join()).not.toContain('SECRET');

  fireEvent.press(screen.getByText('Close'));
  expect(await screen.findByText('Feed')).toBeOnTheScreen();
});
