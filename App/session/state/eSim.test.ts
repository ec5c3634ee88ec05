import '../testServer';
import { CREATE_PENDING_ESIM_ORDER, ESIM_ORDERS } from '../requests/actionTypes';
import { eSimOrders } from './eSimOrders';
import {
  addEsimActivatedCard,
  internalFlags,
  removeEsimActivatedCard,
  setEsimActivatedCardStepToFeedback,
} from './internalFlags';

describe('eSIM orders', () => {
  const ask = (subscriptionId: number) => ({ type: ESIM_ORDERS.requestType, subscriptionId });
  const answer = (subscriptionId: number, ...types: string[]) => ({
    type: ESIM_ORDERS.successType,
    subscriptionId,
    payload: types.map((simServiceType, index) => ({ simServiceType, icc: `${simServiceType} ${index}` })),
  });
  const pend = (subscriptionId: number, ...listed: string[]) => ({
    type: CREATE_PENDING_ESIM_ORDER,
    payload: { type: 'mainSim', subscriptionId, listed },
  });
  const shown = [pend(1), pend(2), ask(1), answer(1, 'sorbel')].reduce(
    eSimOrders,
    eSimOrders(undefined, { type: 'start' }),
  );

  it.each([
    ['stay while the same subscription loads again', [ask(1)], ['sorbel'], [1, 2]],
    ['go at once for another subscription', [ask(2)], null, [1, 2]],
    ['end the pending order of their kind and subscription', [ask(1), answer(1, 'mainSim')], ['mainSim'], [2]],
    [
      'leave the order for another one of their kind',
      [pend(1, 'mainSim 0'), ask(1), answer(1, 'mainSim')],
      ['mainSim'],
      [2, 1],
    ],
    [
      'leave the order for another one in the place of theirs',
      [
        { ...pend(1), payload: { type: 'mainSim', subscriptionId: 1, replaced: 'mainSim 0' } },
        ask(1),
        answer(1, 'mainSim'),
      ],
      ['mainSim'],
      [2, 1],
    ],
    [
      'end one pending order each, however often they are listed',
      [pend(1), ask(1), answer(1, 'mainSim'), answer(1, 'mainSim')],
      ['mainSim'],
      [1, 2],
    ],
    [
      'end them all though the newer order knows of the older eSIM, and the newer eSIM is listed first',
      [pend(1, 'mainSim 1'), ask(1), answer(1, 'mainSim', 'mainSim')],
      ['mainSim', 'mainSim'],
      [2],
    ],
    ['leave the pending orders when there are none', [ask(1), answer(1)], [], [1, 2]],
    ['ignore an answer for an earlier subscription', [ask(2), answer(1, 'mainSim')], null, [1, 2]],
    [
      'ignore a failure for an earlier subscription',
      [ask(2), answer(2, 'sorbel'), { type: ESIM_ORDERS.errorType, subscriptionId: 1, error: 'late' }],
      ['sorbel'],
      [1, 2],
    ],
  ])('%s', (_rule, actions, orders, pending) => {
    const state = (actions as { type: string }[]).reduce(eSimOrders, shown);
    expect(state.orders?.map(({ simServiceType }) => simServiceType) ?? null).toEqual(orders);
    expect(state.pendingOrders?.map(({ subscriptionId }) => subscriptionId)).toEqual(pending);
    expect(state.error).toBeNull();
  });

  it('stay when a later load fails', () => {
    const failure = { type: ESIM_ORDERS.errorType, subscriptionId: 1, error: 'No network' };
    const { orders, error, isLoading } = [ask(1), failure].reduce(eSimOrders, shown);
    expect([orders?.length, error, isLoading]).toEqual([1, 'No network', false]);
  });
});

it('keeps one card for each activated subscription', () => {
  const actions = [
    addEsimActivatedCard({ subscriptionId: 1, existingSimType: 'pSim' }),
    setEsimActivatedCardStepToFeedback(1),
    addEsimActivatedCard({ subscriptionId: 2, existingSimType: 'noSim' }),
    addEsimActivatedCard({ subscriptionId: 1, existingSimType: 'eSim' }),
    removeEsimActivatedCard(2),
  ];
  expect(actions.reduce(internalFlags, {})).toEqual({
    esimActivatedCard: [{ subscriptionId: 1, step: 'call-test', existingSimType: 'eSim' }],
  });
});
