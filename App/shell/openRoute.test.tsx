import '@/session/testServer';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { navigate, navigationRef } from '@/foundation/navigation';
import { addSnackbarListener } from '@/foundation/snackbar';
import { localizedStrings } from '@/localization';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { store } from '@/session/store/store';
import { provideRoutes } from './appRoutes';
import { Navigator } from './Navigator';
import { openAppRoute } from './openRoute';
import type { NavigationGroup, Route, StackName } from './routes';

const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };
const Screen = ({ route }: { route: { name: string } }) => <Text>{route.name}</Text>;
/** Holds what the user does on it. */
const TopUp = () => {
  const [count, setCount] = useState(0);
  return <Text onPress={() => setCount(count + 1)}>{`Chosen: ${count}`}</Text>;
};
const route = (stacks: StackName[], rest?: Partial<Route>): Route => ({
  getComponent: async () => Screen,
  stacks,
  ...rest,
});

provideRoutes({
  Welcome: route(['Welcome']),
  Feed: route(['FeedTab']),
  Profile: route(['ProfileTab']),
  CustomerService: route(['SupportTab', 'Welcome']),
  FaqScreen: route(['FeedTab', 'SupportTab', 'NewSubSaleStack']),
  ChangeEmail: route(['ProfileTab']),
  TopUp: { getComponent: async () => TopUp, stacks: ['FeedTab'] },
  Sheet: route(['Main'], { presentation: 'transparentModal' }),
  'New.Subscription.Sale.OfferingListScreen': route(['NewSubSaleStack']),
  Sale: route(['NewSubSaleStack']),
});

// The cache would keep the process for another minute.
afterAll(() => store.dispatch(selfServiceApi.util.resetApiState()));

const messages: string[] = [];
afterAll(addSnackbarListener((message) => message && messages.push(message.message)));

const reportScreen = jest.fn();

const app = (group: NavigationGroup) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <Provider store={store}>
      <Navigator group={group} onScreenChanged={reportScreen} />
    </Provider>
  </SafeAreaProvider>
);

type State = { index?: number; routes: { name: string; state?: State; params?: object }[] };

/** What lies on each other where the user is, by route names: "Tabs > FeedTab > Feed, FaqScreen". */
function pathOf(state: State | undefined): string {
  if (!state) return '';
  const { routes, index = routes.length - 1 } = state;
  const current = routes[index];
  const isTabBar = routes.some(({ name }) => name === 'FeedTab');
  const names = isTabBar ? current?.name : routes.map(({ name }) => name).join(', ');
  return [names, pathOf(current?.state)].filter(Boolean).join(' > ');
}

const whereabouts = () => pathOf(navigationRef.getRootState() as State | undefined);

async function open(name: string, params?: object) {
  await act(async () => {
    openAppRoute(name, params);
  });
  await act(async () => {});
}

async function start(group: NavigationGroup) {
  messages.length = 0;
  const { unmount, rerender } = render(app(group));
  await screen.findByText(group === 'Main' ? 'Feed' : group);
  return { unmount, rerender };
}

it.each([
  ['the stack in use', ['FaqScreen'], 'Tabs > FeedTab > Feed, FaqScreen'],
  ['the nearest of several stacks', ['CustomerService', 'FaqScreen'], 'Tabs > SupportTab > CustomerService, FaqScreen'],
  ['another tab, over its first screen', ['ChangeEmail'], 'Tabs > ProfileTab > Profile, ChangeEmail'],
  ['a screen that is open already', ['FaqScreen', 'Feed'], 'Tabs > FeedTab > Feed'],
  ['the open feed from another tab', ['FaqScreen', 'ChangeEmail', 'Feed'], 'Tabs > FeedTab > Feed'],
  ['the open feed from a modal', ['Sheet', 'Feed'], 'Tabs > FeedTab > Feed'],
  ['a modal above the tabs', ['ChangeEmail', 'Sheet'], 'Tabs, Sheet'],
  ['a flow of its own', ['Sale'], 'Tabs, NewSubSaleStack > New.Subscription.Sale.OfferingListScreen, Sale'],
])('opens in %s', async (_where, names, expected) => {
  const { unmount } = await start('Main');
  for (const name of names) await open(name);
  expect(whereabouts()).toBe(expected);
  expect(messages).toEqual([]);
  unmount();
});

it('reports the screens that are seen, and not what only holds them', async () => {
  const { unmount } = await start('Main');
  reportScreen.mockClear();
  for (const name of ['CustomerService', 'New.Subscription.Sale.OfferingListScreen']) await open(name);
  const names = reportScreen.mock.calls.map(([name]) => name);
  expect(names).toEqual(['CustomerService', 'New.Subscription.Sale.OfferingListScreen']);
  unmount();
});

it('says so when nobody has built a screen, or none that can be reached from here', async () => {
  const { rerender, unmount } = await start('Welcome');
  await open('Invoices');
  await open('Feed');
  await open('CustomerService');
  expect(whereabouts()).toBe('Welcome, CustomerService');
  expect(messages).toEqual([localizedStrings.Commons.unsupported, localizedStrings.Commons.unsupported]);
  // The login drops what lay open before it.
  await act(async () => rerender(app('Main')));
  await screen.findByText('Feed');
  expect(whereabouts()).toBe('Tabs > FeedTab > Feed');
  unmount();
});

it('gives new parameters to an open screen and keeps the old ones without any', async () => {
  const { unmount } = await start('Main');
  const params = () => navigationRef.getCurrentRoute()?.params;
  await open('ChangeEmail', { id: 1 });
  await open('ChangeEmail');
  expect(params()).toEqual({ id: 1 });
  await open('ChangeEmail', { id: 2 });
  expect(params()).toEqual({ id: 2 });
  unmount();
});

it('begins anew for another subscription, and goes on for the same one', async () => {
  const { unmount } = await start('Main');
  await open('TopUp', { subscriptionId: 1 });
  fireEvent.press(screen.getByText('Chosen: 0'));
  await open('TopUp', { subscriptionId: '1' });
  expect(screen.getByText('Chosen: 1')).toBeOnTheScreen();
  await open('TopUp', { subscriptionId: 2 });
  expect(screen.getByText('Chosen: 0')).toBeOnTheScreen();
  unmount();
});

it('tells once when the user has left a screen, wherever it opened, and at once when it could not open', async () => {
  const { unmount } = await start('Main');
  const onLeave = jest.fn();
  await act(async () => navigate('ChangeEmail', undefined, onLeave));
  await act(async () => {});
  expect(navigationRef.getCurrentRoute()?.name).toBe('ChangeEmail');
  expect(onLeave).not.toHaveBeenCalled();
  await act(async () => navigationRef.goBack());
  await open('Feed');
  expect(onLeave).toHaveBeenCalledTimes(1);

  navigate('Invoices', undefined, onLeave);
  expect(onLeave).toHaveBeenCalledTimes(2);
  unmount();
});
