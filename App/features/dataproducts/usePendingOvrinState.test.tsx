import '@/session/testServer';
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { OvrinSubscriptionService } from '@/session/queries/generated/subscriptions';
import { store } from '@/session/store/store';
import { noteOvrinOrder, usePendingOvrinState } from './usePendingOvrinState';

const ofState = (productState: string) => ({ product: { productState } }) as OvrinSubscriptionService;

it('shows an order on each screen whose answer is older, also when another screen has a newer one', () => {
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

it('shows an order for a product that the subscription has already', () => {
  const { result, rerender } = renderHook(() => usePendingOvrinState(8, ofState('active')), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  act(() => noteOvrinOrder(8, 'active', 'assigning'));
  rerender({});
  expect(result.current).toBe('assigning');
});

it('sees the end of a product that was ordered only a minute before', () => {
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
