import '@/session/testServer';
import { act, configure, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { navigationRef, openRoute } from '@/foundation/navigation';
import type { SubscriptionListItem } from '@/foundation/records';
import { setupAllRoutines } from '@/session/login/interceptor';
import type { SimCardInfo } from '@/session/queries/generated/subscriptions';
import { ESIM_ORDERS } from '@/session/requests/actionTypes';
import type { EsimInfo } from '@/session/state/eSimOrders';
import { persistor, store } from '@/session/store/store';
import { answerWith, requests, signIn } from '@/session/testServer';
import { provideRoutes } from '@/shell/appRoutes';
import { Navigator } from '@/shell/Navigator';
import { renderInNavigator, renderScreen } from '@/ui/testScreen';
import { esimCustomer } from '../../../operator/customers/people';
import { createSimCard } from '../../../operator/customers/simCards';
import { calendarOf } from '../../../operator/dates';
import { ESimCard } from './cards/ESimCard';
import { createPendingEsimOrder, noteReplaced } from './esimOrders';
import { OrderReplacementSimConfirmScreen } from './replacement/OrderReplacementSimConfirmScreen';
import { simRoutes } from './routes';
import { endListedOrders, noteSimOrder, type SimOrder } from './simOrders';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

const [subscription] = esimCustomer(calendarOf(new Date())).subscriptions;
const card = (msisdn: string, icc: string, more: Partial<SimCardInfo> = {}) =>
  createSimCard(subscription!, msisdn === 'main' ? 'mainSim' : 'sorbel', { msisdn, icc, ...more });
const esim = (icc: string) =>
  ({ icc, activationCode: 'LPA', simServiceType: 'mainSim', status: 'notInstalled' }) as const;

const main = card('main', 'M1');
const twin = card('twin', 'T1');
const ofMain: Pick<SimOrder, 'simServiceType' | 'msisdn' | 'listed'> = {
  simServiceType: 'mainSim',
  msisdn: 'main',
  listed: ['M1'],
};
const extra: Pick<SimOrder, 'simServiceType' | 'listed'> = { simServiceType: 'sorbel', listed: ['main', 'twin'] };

it.each<[string, SimOrder[], SimCardInfo[][], string[]]>([
  ['nothing new is listed', [{ ...ofMain, simType: 'pSim' }], [[main, twin]], ['pSim']],
  ['the new card is in use', [{ ...ofMain, simType: 'pSim' }], [[card('main', 'M2'), twin]], []],
  [
    'an eSIM is there before the card that was ordered as well',
    [{ ...ofMain, simType: 'pSim' }],
    [[card('main', 'M2', { isEsim: true, esimInfo: esim('M2') })]],
    ['pSim'],
  ],
  [
    'one of two has come, however often it is listed',
    [
      { ...extra, simType: 'pSim' },
      { ...extra, simType: 'pSim' },
    ],
    [
      [main, twin, card('second', 'T2')],
      [main, twin, card('second', 'T2')],
    ],
    ['pSim'],
  ],
  ['the twin that there was is replaced', [{ ...extra, simType: 'pSim' }], [[main, card('twin', 'T2')]], ['pSim']],
  ['an earlier version noted it', [{ simType: 'pSim', simServiceType: 'sorbel' } as SimOrder], [[main, twin]], []],
  [
    'the card that came by post is put in use',
    [
      { ...extra, simType: 'pSim' },
      { ...extra, simType: 'simFromStore' },
    ],
    [],
    ['simFromStore'],
  ],
])('of what was ordered, the rest is on its way: %s', (_case, orders, lists, left) => {
  const id = Math.random();
  for (const order of orders) noteSimOrder(id, order);
  for (const simCards of lists) endListedOrders(id, simCards);
  const notes = Object.entries(store.getState().pendingChanges).find(([key]) => key.endsWith(` ${id}`))?.[1] ?? [];
  expect(notes.map(({ value }) => (value as SimOrder).simType)).toEqual(left);
});

describe('on the screens', () => {
  const { record } = subscription!;
  // A screen is compiled when it is first opened, which takes its time on a busy machine.
  jest.setTimeout(30_000);
  configure({ asyncUtilTimeout: 10_000 });

  beforeAll(async () => {
    setupAllRoutines();
    provideRoutes({ ...simRoutes, Feed: { getComponent: async () => () => <Text>Feed</Text>, stacks: ['FeedTab'] } });
    await persistor.restored;
    await signIn();
    answerWith(({ url }) => {
      if (url.endsWith('/simcards')) return { body: simCards };
      if (url.endsWith('/subscriptionlist')) return { body: [record] };
      if (url.endsWith('/secondary-sim-availability')) return { body: {} };
      return { body: url.endsWith('/settings') ? { subscriptions: [] } : [] };
    });
  });
  let simCards: SimCardInfo[];

  function listEsims(payload: EsimInfo[]) {
    store.dispatch({ type: ESIM_ORDERS.requestType, subscriptionId: record.id });
    store.dispatch({ type: ESIM_ORDERS.successType, subscriptionId: record.id, payload });
  }

  it('a card in hand is activated for the SIM that was chosen, whose eSIM is no longer offered', async () => {
    simCards = [main, card('twin', 'T1', { canReplaceOrActivate: 'allowed', showReplaceEsimWarning: true })];
    renderScreen(<Navigator group="Main" onScreenChanged={() => {}} />);
    await screen.findByText('Feed');
    await act(async () => void openRoute('Subscription.Details.SimCards', { subscriptionId: record.id }));
    for (const step of ['Twin SIM', 'Activate Twin SIM', 'Continue with the order', 'Physical SIM card']) {
      fireEvent.press(await screen.findByText(step));
    }
    fireEvent.changeText(await screen.findByTestId('simNumberInput'), '8947080000000001234');
    fireEvent.press(await screen.findByRole('button', { name: 'Activate', disabled: false }));
    await screen.findByText(/Activation of SIM card .* is registered/);
    const addresses = requests.map(({ url }) => url);
    expect(addresses).toContain('/api/v2/simcards/8947080000000001234/activate?msisdn=twin');

    // The list of waiting eSIMs may be older than that of the SIMs.
    act(() => {
      endListedOrders(record.id, [main, card('twin', '8947080000000001234')]);
      listEsims([esim('T1')]);
    });
    renderScreen(<ESimCard subscription={record as SubscriptionListItem} />);
    expect(screen.queryByText('Your eSIM is ready for activation!')).toBeNull();
    act(() => listEsims([esim('T2')]));
    expect(screen.getByText('Your eSIM is ready for activation!')).toBeOnTheScreen();
  });

  it('tells of each order beside its SIM, offers no eSIM twice, and then activates the new one', async () => {
    simCards = [card('main', 'M1', { isEsim: true, esimInfo: esim('M1') })];
    for (const successor of ['eSim', 'card'] as const) noteReplaced('M1', successor);
    store.dispatch(createPendingEsimOrder(record.id, 'mainSim', { replaced: 'M1' }));
    store.dispatch(createPendingEsimOrder(record.id, 'extraDataSim', { listed: ['M1'] }));
    for (const simType of ['pSim', 'pSim'] as const) noteSimOrder(record.id, { ...ofMain, simType });
    noteSimOrder(record.id, { ...extra, simType: 'pSim' });
    renderScreen(<Navigator group="Main" onScreenChanged={() => {}} />);
    await screen.findByText('Feed');
    await act(async () => void openRoute('Subscription.Details.SimCards', { subscriptionId: record.id }));
    expect(await screen.findAllByText('Your eSIM is soon ready')).toHaveLength(2);
    expect(screen.getByLabelText(/^Twin SIM, A SIM card was ordered on .* is on its way by post/)).toBeOnTheScreen();
    expect(screen.getAllByText(/on its way by post/)).toHaveLength(2);
    expect(await screen.findByText('Add Extra SIM')).toBeOnTheScreen();

    fireEvent.press(screen.getByText('Activate Main SIM'));
    expect(await screen.findByLabelText('eSIM, Your eSIM is soon ready')).toBeDisabled();
    expect(screen.getByLabelText('Physical SIM card')).toBeEnabled();
    // The list of waiting eSIMs may be newer than that of the SIMs.
    await act(async () => listEsims([esim('M2')]));
    expect(screen.getByLabelText('eSIM, Your eSIM is soon ready')).toBeDisabled();

    const isOnItsWay = /^Data-SIM, Your eSIM is soon ready/;
    simCards = [
      card('main', 'M2', { isEsim: true, esimInfo: esim('M2') }),
      createSimCard(subscription!, 'extraDataSim', { icc: 'D1', status: 'assigning', esimInfo: esim('D1') }),
    ];
    await act(async () => navigationRef.goBack());
    expect(screen.getByLabelText(isOnItsWay)).toBeOnTheScreen();
    await screen.findByText('Waiting...');
    expect(screen.queryByLabelText(isOnItsWay)).toBeNull();
    fireEvent.press(await screen.findByText('Activate Main SIM'));
    fireEvent.press(await screen.findByLabelText('eSIM'));
    expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ eSimInfo: { icc: 'M2' } });
  });

  it('names the SIM that an ordered card is for', async () => {
    const params = { subscriptionId: record.id, simCard: twin, isCustomAddress: false };
    const props = { navigation: navigationRef, route: { params } } as unknown;
    renderInNavigator(
      <OrderReplacementSimConfirmScreen {...(props as ComponentProps<typeof OrderReplacementSimConfirmScreen>)} />,
    );
    fireEvent.press(await screen.findByText('Confirm'));
    expect(await screen.findByText('Your Twin SIM has been ordered!')).toBeOnTheScreen();
  });
});
