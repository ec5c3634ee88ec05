import '@/session/testServer';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { USER_NOTIFICATION } from '@/session/requests/actionTypes';
import { persistor, store } from '@/session/store/store';
import { answerWith, signIn } from '@/session/testServer';
import { noteAnswer, noteStage } from './knownStage';
import { useOwnershipTransfer } from './useOwnershipTransfer';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

it('does not ask again after a yes, by id or by link, and tells when the transfer has run out', async () => {
  await persistor.restored;
  await signIn();
  let status = 'initialized';
  answerWith(() => ({ body: { subscriptionId: 1190, type: 'merge', status } }));
  const { result } = renderHook(() => [{ subscriptionId: 1190 }, { encodedid: 'q7Zx' }].map(useOwnershipTransfer), {
    wrapper,
  });
  const stages = () => result.current.map(({ data }) => data?.stage);
  await waitFor(() => expect(stages()).toEqual(['asksNewOwner', 'asksNewOwner']));
  act(() => noteStage(1190, 'asksNewOwner', 'asksOwner'));
  expect(stages()).toEqual(['asksOwner', 'asksOwner']);
  status = 'declined';
  await act(() => Promise.all(result.current.map(({ refetch }) => refetch())));
  expect(stages()).toEqual(['none', 'none']);
});

const list = (...ids: string[]) => {
  const notifications = ids.map((id) => ({ notificationIds: [id], notificationType: 'changeOwnership', text: '' }));
  store.dispatch({ type: USER_NOTIFICATION.successType, payload: { notifications } });
};

it.each([
  ['the refusal has shown', 'declined', []],
  ['its own notice has come', 'initialized', ['1100']],
])('shows an owner who has refused one request the next, once %s', async (_, statusBetween, notices) => {
  await persistor.restored;
  await signIn();
  let status = 'initialized';
  answerWith(() => ({
    body: { subscriptionId: 1100, type: 'split', status, isInProgress: status === 'initialized' },
  }));
  list('1100');
  const { result, unmount } = renderHook(() => useOwnershipTransfer({ subscriptionId: 1100 }), { wrapper });
  const show = async (next: string) => {
    status = next;
    await act(() => result.current.refetch());
    return result.current.data?.stage;
  };
  expect(await show('initialized')).toBe('asksOwner');
  act(() => noteAnswer(1100, undefined, 'none'));
  act(() => list('1100'));
  expect(await show('initialized')).toBe('none');
  expect(await show(statusBetween)).toBe('none');
  act(() => list());
  act(() => list(...notices));
  expect(await show('initialized')).toBe('asksOwner');
  unmount();
});
