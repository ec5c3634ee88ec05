import '../../session/testServer';
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { OvrinSubscriptionService } from '../../session/api/generated/subscriptions';
import { addPendingChange } from '../../session/state/pendingChanges';
import { store } from '../../session/store';
import { PENDING_CHANGE_KEY } from './ovrinState';
import { usePendingOvrinState } from './usePendingOvrinState';

const ofState = (productState: string) => ({ product: { productState } }) as OvrinSubscriptionService;

it('shows an order wherever the answer is from before it, also once another screen has seen what came of it', () => {
  const read = () =>
    renderHook((service: OvrinSubscriptionService) => usePendingOvrinState(7, service), {
      initialProps: { product: null },
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    });
  const [page, feed] = [read(), read()];
  const states = () => [page.result.current, feed.result.current];
  const order = { id: PENDING_CHANGE_KEY, value: 'assigning', interval: 240, timeOfLastOrder: Date.now() };
  act(() => void store.dispatch(addPendingChange('7', order)));
  expect(states()).toEqual(['assigning', 'assigning']);
  feed.rerender(ofState('assigning'));
  expect(states()).toEqual(['assigning', 'assigning']);
  feed.rerender(ofState('active'));
  expect(states()).toEqual(['assigning', undefined]);
  page.rerender(ofState('active'));
  expect(states()).toEqual([undefined, undefined]);
});
