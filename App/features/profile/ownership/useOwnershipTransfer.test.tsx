import '../../../session/testServer';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { persistor, store } from '../../../session/store';
import { answerWith, signIn } from '../../../session/testServer';
import { noteStage } from './knownStage';
import { useOwnershipTransfer } from './useOwnershipTransfer';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

it('asks nobody again who has said yes, however the change is named, and tells when it has run out', async () => {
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
