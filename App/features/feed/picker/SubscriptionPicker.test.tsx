import '@/session/testServer';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRef, provideRouteOpener } from '@/foundation/navigation';
import type { SubscriptionListItem } from '@/foundation/records';
import { telemetry } from '@/foundation/telemetry';
import { persistor } from '@/session/store/store';
import { answerWith, signIn } from '@/session/testServer';
import { renderScreen } from '@/ui/testScreen';
import { SubscriptionPicker } from './SubscriptionPicker';
import { dataBar } from './tabContents';

const subscriptions = [
  { id: 1001, msisdn: '41234567', username: 'Ola Haugen' },
  { id: 1002, msisdn: '92345678', username: '' },
  { id: 1003, msisdn: '93456789', username: 'Liv Haugen' },
] as SubscriptionListItem[];
const order = { id: 7, productName: 'Tavik 5 GB' } as never;

const answers: Record<string, unknown> = {
  '/api/settings': { subscriptions: [{ subscriptionId: 1003, emoji: '🚲', nickname: 'Jobb' }] },
  '/api/family?excludeDataUsage=false': { subscriptions: [] },
  '/api/user': { firstName: 'Tor', lastName: 'Haugen' },
};

const openRoute = jest.fn(() => true);
const trackFeature = jest.spyOn(telemetry, 'trackFeature').mockImplementation();
const onSubscription = jest.fn();
const onOwnerOverview = jest.fn();

beforeAll(async () => {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  provideRouteOpener(openRoute);
  await persistor.restored;
  await signIn();
  answerWith(({ url }) => ({ body: answers[url] }));
});

const showPicker = async (selectedId: number) => {
  renderScreen(
    <SubscriptionPicker
      renderOwnerOverviewButton
      nextSubscriptionId={selectedId}
      subscriptionOrders={[order]}
      {...{ subscriptions, onSubscription, onOwnerOverview }}
    />,
  );
  await screen.findByText('TH');
  await screen.findByText('Jobb');
};

it('names every tab, and selects one', async () => {
  await showPicker(7);
  const tabs = screen.getAllByRole('button');
  expect(tabs.map(({ props }) => props.accessibilityLabel)).toEqual([
    'Overview',
    'Ola Haugen',
    '923 45 678'.replaceAll(' ', '\u00A0'),
    '🚲 Jobb',
    'Tavik 5 GB',
    'Add subscription',
  ]);
  expect(screen.getAllByRole('button', { selected: true })).toEqual([tabs[4]]);
});

it('reports taps and opens what a tab leads to', async () => {
  await showPicker(1001);
  const tabs = screen.getAllByRole('button');
  for (const tab of tabs) fireEvent.press(tab);
  expect(onOwnerOverview).toHaveBeenCalledTimes(1);
  expect(onSubscription.mock.calls).toEqual([[1001], [1002], [1003], [7]]);
  expect(openRoute).toHaveBeenLastCalledWith('AddSubscriptionScreen', undefined);

  fireEvent(screen.getByTestId('subscriptionPicker_1001'), 'longPress');
  const title = '412 34 567'.replaceAll(' ', '\u00A0');
  await waitFor(() => expect(openRoute).toHaveBeenLastCalledWith('Personalize', { subscriptionId: 1001, title }));
  const { description } = trackFeature.mock.lastCall![0].trackingProps;
  expect(description).toBe('Have emoji or nick. Without animation');
});

it.each([
  ['a plan with 30 % left', false, 30, { to: 30, animateFrom: 100, fadeOut: false }],
  ['an unlimited plan with 30 % left', true, 30, { to: 70, animateFrom: 0, fadeOut: true }],
  ['an unlimited plan that tells nothing', true, undefined, undefined],
  ['a plan that tells nothing', false, undefined, undefined],
])('draws the bar of %s', (_plan, isUnlimited, remaining, bar) => {
  expect(dataBar(isUnlimited, remaining)).toEqual(bar);
});
