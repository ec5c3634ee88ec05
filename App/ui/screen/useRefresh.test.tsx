/*
 * Runs `useRefresh` with the app's store and a test server. A query loads once when the hook
 * mounts and again through `refresh`; the two status codes of a row decide whether there are old
 * data and whether renewing them fails. The snackbar messages heard meanwhile are compared with
 * the expected texts.
 */
import '@/session/testServer';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { addSnackbarListener, type SnackbarMessage } from '@/foundation/snackbar';
import { localizedStrings } from '@/localization';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { useGetCostsQuery } from '@/session/queries/generated/costs';
import { store } from '@/session/store/store';
import { answerWith, signIn } from '@/session/testServer';
import { useRefresh } from './useRefresh';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
// All rows share one store, so the cached answer of a row must go, or the next one would start
// with data.
afterEach(() => act(async () => void store.dispatch(selfServiceApi.util.resetApiState())));

it.each([
  ['says so when old data stay, as they could not be renewed', [200, 500], [localizedStrings.Errors.unknown_error]],
  ['leaves it to the screen where there are none', [500, 500], []],
  ['says nothing of a success', [200, 200], []],
])('%s', async (_what, [first, second], texts) => {
  const told: (SnackbarMessage | null)[] = [];
  const stopListening = addSnackbarListener((message) => told.push(message));
  await signIn();
  answerWith(() => ({ status: first, body: { totalCost: 1 } }));
  const { result } = renderHook(
    () => {
      const costs = useGetCostsQuery();
      // The `undefined` stands for an entry that is no query. `useRefresh` turns it into an empty
      // object, so it counts as neither failed nor outdated.
      return { costs, refresh: useRefresh(() => Promise.all([undefined, costs.refetch()])).refresh };
    },
    { wrapper },
  );
  // The first answer must have arrived before the server changes to the second one.
  await waitFor(() => expect(result.current.costs.isLoading).toBe(false));
  answerWith(() => ({ status: second, body: { totalCost: 2 } }));
  await act(() => result.current.refresh());
  expect(told.map((message) => message?.message)).toEqual(texts);
  stopListening();
});
