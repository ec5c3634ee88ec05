/*
 * Checks how long `usePlanOrder` regards an accepted order as pending, and when such an order ends
 * the note of an Ovrin order. The hooks run on the shared store with a fake operator. The first
 * test accepts a renewal, unmounts, and mounts again with another answer, so what is known of the
 * order has to outlive the component.
 */
import '@/session/testServer';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { noteOvrinOrder, usePendingOvrinState } from '@/features/dataproducts';
import { selfServiceApi } from '@/session/queries/endpointApi';
import type { OvrinSubscriptionService } from '@/session/queries/generated/subscriptions';
import { store } from '@/session/store/store';
import { type Answer, answerWith, requests, signIn } from '@/session/testServer';
import { usePlanOrder } from './usePlanOrder';

/**
 * The offering id is the same in both agreements, so only the later date shows that the renewal
 * has gone through.
 */
const agreementUntil = (bindingExpirationDate: string) => ({
  body: { rebindOfferingId: '8101', bindingExpirationDate },
});
const [old, renewed] = [agreementUntil('2026-05-01'), agreementUntil('2027-05-01')];
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

it.each<[string, Answer, Answer | Promise<Answer>, string | undefined]>([
  ['is the old one', old, old, 'renewal'],
  ['is late', old, new Promise(() => {}), 'renewal'],
  ['fails', old, { status: 500 }, 'renewal'],
  ['is empty', old, { body: null }, 'renewal'],
  ['is the new one', old, renewed, undefined],
  ['comes for the first time', { status: 500 }, old, 'renewal'],
])('a renewal is on its way while the answer about the agreement %s', async (_case, before, after, pending) => {
  await signIn();
  // A fresh id for each row keeps orders noted by earlier rows out of this one.
  const id = Math.random();
  const open = async (answer: Answer | Promise<Answer>) => {
    // Drops the cached agreement, so that the second mounting has to ask again.
    store.dispatch(selfServiceApi.util.resetApiState());
    answerWith(() => answer);
    const { result, unmount } = renderHook(() => usePlanOrder(id), { wrapper });
    await waitFor(() => expect(requests.length).toBeGreaterThan(0));
    // A promise here is one that never settles, and waiting for its query would hang the test.
    if (!(answer instanceof Promise))
      await act(() => Promise.all(store.dispatch(selfServiceApi.util.getRunningQueriesThunk())));
    return { result, unmount };
  };
  const first = await open(before);
  act(() => first.result.current.accept('renewal'));
  first.unmount();
  expect((await open(after)).result.current.pending).toBe(pending);
});

// The note goes when the order brings another plan, whether by its kind or by `isOtherPlan`. A
// plain renewal keeps it, and so does a cancellation that was noted.
it.each([
  ['another plan', 'assigning', 'change of plan', undefined, undefined],
  ['an agreement renewed with another plan', 'assigning', 'renewal', true, undefined],
  ['a renewed agreement', 'assigning', 'renewal', undefined, 'assigning'],
  ['another plan', 'terminating', 'change of plan', undefined, 'terminating'],
] as const)(
  'only another plan ends the note of an Ovrin order, and only where Ovrin was ordered, not cancelled: %s, %s',
  async (_name, ordered, order, isOtherPlan, pending) => {
    await signIn();
    answerWith(() => old);
    const id = Math.random();
    const shown = ordered === 'assigning' ? null : 'active';
    const service = { product: shown && { productState: shown } } as OvrinSubscriptionService;
    noteOvrinOrder(id, shown, ordered);
    // Both hooks share one render, so the effect of `accept` on the note can be read at once.
    const { result } = renderHook(() => ({ ...usePlanOrder(id), ovrin: usePendingOvrinState(id, service) }), {
      wrapper,
    });
    await act(() => Promise.all(store.dispatch(selfServiceApi.util.getRunningQueriesThunk())));
    // Makes sure the note is there first; otherwise its absence afterwards would prove nothing.
    expect(result.current.ovrin).toBe(ordered);
    act(() => result.current.accept(order, isOtherPlan));
    expect(result.current.ovrin).toBe(pending);
  },
);
