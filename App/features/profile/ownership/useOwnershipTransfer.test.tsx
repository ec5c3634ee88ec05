import '../../../session/testServer';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { persistor, store } from '../../../session/store';
import { answerWith, signIn } from '../../../session/testServer';
import { noteApproved, useOwnershipTransfer } from './useOwnershipTransfer';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

it('asks nobody again who has said yes, however the change is named', async () => {
  await persistor.restored;
  await signIn();
  answerWith(() => ({ body: { subscriptionId: 1190, status: 'initialized' } }));
  const { result } = renderHook(() => [{ subscriptionId: 1190 }, { encodedid: 'q7Zx' }].map(useOwnershipTransfer), {
    wrapper,
  });
  const statuses = () => result.current.map(({ data }) => data?.status);
  await waitFor(() => expect(statuses()).toEqual(['initialized', 'initialized']));
  act(() => noteApproved(1190));
  expect(statuses()).toEqual(['approved', 'approved']);
});
