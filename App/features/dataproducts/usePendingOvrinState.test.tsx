import '@/session/testServer';
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { OvrinSubscriptionService } from '@/session/api/generated/subscriptions';
import { store } from '@/session/store/store';
import { noteOvrinOrder, usePendingOvrinState } from './usePendingOvrinState';

const ofState = (productState: string) => ({ product: { productState } }) as OvrinSubscriptionService;

it('shows an order wherever the answer is from before it, also once another screen has seen what came of it', () => {
  const read = () =>
    renderHook((service: OvrinSubscriptionService) => usePendingOvrinState(7, service), {
      initialProps: { product: null },
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    });
  const [page, feed] = [read(), read()];
  const states = () => [page.result.current, feed.result.current];
  act(() => noteOvrinOrder(7, null, 'assigning'));
  expect(states()).toEqual(['assigning', 'assigning']);
  feed.rerender(ofState('assigning'));
  expect(states()).toEqual(['assigning', 'assigning']);
  feed.rerender(ofState('active'));
  expect(states()).toEqual(['assigning', undefined]);
  page.rerender(ofState('active'));
  expect(states()).toEqual([undefined, undefined]);
});

it('shows an order for more of a product that is there', () => {
  const { result, rerender } = renderHook(() => usePendingOvrinState(8, ofState('active')), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  act(() => noteOvrinOrder(8, 'active', 'assigning'));
  rerender({});
  expect(result.current).toBe('assigning');
});

it('knows the end of what was ordered a minute before', () => {
  const { result, rerender } = renderHook((service: OvrinSubscriptionService) => usePendingOvrinState(9, service), {
    initialProps: { product: null },
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  act(() => noteOvrinOrder(9, null, 'assigning'));
  rerender(ofState('active'));
  act(() => noteOvrinOrder(9, 'active', 'terminating'));
  expect(result.current).toBe('terminating');
  rerender({ product: null });
  expect(result.current).toBeUndefined();
});
