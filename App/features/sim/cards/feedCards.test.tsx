/*
 * Tests the two eSIM cards against the real store, with navigation replaced by a spy. State gets
 * in through the same actions that the app dispatches, and the checks look at the texts on the
 * screen or at the route that was opened. The store lives on from test to test, so the cases must
 * keep out of each other's way by their subscription ids.
 */
import '@/session/testServer';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import * as navigation from '@/foundation/navigation';
import type { SubscriptionListItem } from '@/foundation/records';
import { ESIM_ORDERS } from '@/session/requests/actionTypes';
import { addEsimActivatedCard } from '@/session/state/internalFlags';
import { store } from '@/session/store/store';
import { esimCustomer } from '../../../../operator/customers/people';
import { calendarOf } from '../../../../operator/dates';
import { createPendingEsimOrder, noteReplaced } from '../esimOrders';
import { noteCancelled } from '../simCards/useSimStatus';
import { ESimCard } from './ESimCard';
import { EsimActivatedCard } from './EsimActivatedCard';

const record = esimCustomer(calendarOf(new Date())).subscriptions[0]!.record as SubscriptionListItem;
/**
 * Opens nothing and reports success. The spy also gathers calls across tests, which is why the
 * checks look at the last call only.
 */
const openRoute = jest.spyOn(navigation, 'openRoute').mockReturnValue(true);

/**
 * The kind doubles as the `icc`. That lets the table name a replaced or cancelled eSIM, such as
 * 'old', by the same word as its loaded order.
 */
const order = (simServiceType: string) => ({ icc: simServiceType, activationCode: 'LPA', simServiceType, status: '' });

/**
 * Plays the request and then the answer. With null the answer never comes, as while the list is
 * still loading; an empty list is an answer without orders.
 */
function load(subscriptionId: number, types: string[] | null) {
  store.dispatch({ type: ESIM_ORDERS.requestType, subscriptionId });
  if (types) store.dispatch({ type: ESIM_ORDERS.successType, subscriptionId, payload: types.map(order) });
}

const show = (card: ReactElement) => render(<Provider store={store}>{card}</Provider>);

const nothing = null;
// For example, 'mainSim' loaded with 'sorbel' pending makes two orders, so the list is expected.
// With 'old' replaced, only the pending one is left, and its own card appears.
it.each([
  { pending: [], loaded: [], shown: nothing },
  { pending: [], loaded: ['mainSim'], shown: ['Your eSIM is ready for activation!'] },
  { pending: [], loaded: ['extraDataSim'], shown: ['Your eSIM is ready for activation!', 'Data eSIM'] },
  { pending: [], loaded: ['mainSim', 'new kind'], shown: ['eSIM activation', 'Main eSIM', '?'] },
  { pending: ['sorbel'], loaded: null, shown: nothing },
  { pending: ['sorbel'], loaded: [], shown: ['Your eSIM is soon ready', 'Twin eSIM'] },
  { pending: ['sorbel', 'extraDataSim'], loaded: [], shown: ['eSIM activation', 'Twin eSIM', 'Data eSIM'] },
  { pending: ['sorbel'], loaded: ['mainSim'], shown: ['eSIM activation', 'Ready for activation', 'Ready soon'] },
  { pending: ['mainSim'], replaced: 'old', loaded: ['old'], shown: ['Your eSIM is soon ready'] },
  { pending: [], cancelled: 'unwanted', loaded: ['unwanted'], shown: nothing },
])('shows $shown for $loaded while $pending is pending', ({ pending, loaded, shown, replaced, cancelled }) => {
  // A fresh id for each case keeps the pending orders of earlier cases out of this one.
  const id = Math.random();
  // The marks must be set before the card renders, as they decide which loaded orders count as
  // ready.
  if (replaced) noteReplaced(replaced, 'eSim');
  if (cancelled) noteCancelled(cancelled);
  for (const type of pending) store.dispatch(createPendingEsimOrder(id, type));
  load(id, loaded);
  show(<ESimCard subscription={{ ...record, id }} />);
  if (!shown) expect(screen.toJSON()).toBeNull();
  for (const text of shown ?? []) expect(screen.getByText(text)).toBeOnTheScreen();
});

it.each([
  ['mainSim', 'EsimUsageLocationScreen', {}],
  ['sorbel', 'EsimUsageLocationScreen', {}],
  ['extraDataSim', 'ActivateEsimQrCodeScreen', { location: 'otherDevice' }],
])('a %s goes on to %s', (type, route, params) => {
  // Exactly one order is loaded and none is pending, so the single card with its button appears.
  load(record.id, [type]);
  show(<ESimCard subscription={record} />);
  fireEvent.press(screen.getByText('Activate eSIM'));
  const { id, username, msisdn } = record;
  const common = { subscriptionId: id, subscriptionUsername: username, msisdn, eSimInfo: order(type) };
  expect(openRoute).toHaveBeenLastCalledWith(route, { ...common, ...params });
});

it('shows no orders of another subscription', () => {
  // The store now holds a list, but for the neighbouring id, so the card must act as if nothing
  // had come.
  load(record.id + 1, ['mainSim']);
  show(<ESimCard subscription={record} />);
  expect(screen.toJSON()).toBeNull();
});

// Walks through the whole life of the card in one go: the no must leave the question standing, or
// the yes after it could not be pressed. Closing the feedback then empties the card.
it('asks whether calling works until it does, then how it went', () => {
  store.dispatch(addEsimActivatedCard({ subscriptionId: record.id, existingSimType: 'pSim' }));
  show(<EsimActivatedCard subscription={record} />);
  fireEvent.press(screen.getByText('No, calling did not work'));
  expect(openRoute).toHaveBeenLastCalledWith('FaqScreen', { questionName: 'eSimCallingIos' });
  fireEvent.press(screen.getByText('Yes, calling worked'));
  expect(screen.getByText('Hurray!')).toBeOnTheScreen();
  act(() => fireEvent.press(screen.getByLabelText('Close')));
  expect(screen.toJSON()).toBeNull();
});
