/*
 * Checks that a failed request is repeated when the connection returns, both for a generated query
 * and for a loader run by usePromise. Each test renders one of the two hooks, plays a loss of
 * connection to the NetInfo listeners and counts the requests.
 */
import '../testServer';
import NetInfo from '@react-native-community/netinfo';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { selfServiceApi } from '../queries/endpointApi';
import { useGetSettingsQuery } from '../queries/generated/settings';
import { persistor, store } from '../store/store';
import { type Answer, answerWith, requests, signIn } from '../testServer';
import { apiRequest } from './request';
import { usePromise } from './requestHooks';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
/**
 * Gives an unwanted extra request 50 ms to show up before the count is checked.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

function loseConnection(): void {
  // Each registered listener hears of the loss first and then of the return.
  for (const isConnected of [false, true]) {
    for (const [tell] of jest.mocked(NetInfo.addEventListener).mock.calls) tell({ isConnected, type: 'wifi' } as never);
  }
}

beforeAll(async () => {
  await persistor.restored;
  await signIn();
});
// Drops cached queries, so that the next test has to ask the server again.
afterEach(() => store.dispatch(selfServiceApi.util.resetApiState()));

describe.each<[string, () => { error?: unknown }]>([
  ['a generated query', () => useGetSettingsQuery()],
  ['a loader', () => usePromise(() => apiRequest({ options: { url: 'settings' }, secure: true }))],
])('with the connection, %s', (_kind, useSettings) => {
  it.each([
    ['comes back', 503, 1],
    ['stays refused', 403, 0],
  ])('%s', async (_outcome, status, count) => {
    answerWith(() => ({ status }));
    const { result } = renderHook(useSettings, { wrapper });
    await waitFor(() => expect(result.current.error).toBeTruthy());
    answerWith(() => ({ body: { locale: 'nb-NO' } }));
    loseConnection();
    // The count leaves out the first, failed attempt: 503 leads to one repeat, 403 to none.
    await waitFor(() => expect(!result.current.error).toBe(count > 0));
    // After a success, another reconnection must add no request.
    loseConnection();
    await settle();
    expect(requests).toHaveLength(count);
    expect(!result.current.error).toBe(count > 0);
  });

  it('is asked again when the attempt fails after that, and not for ever', async () => {
    let fail: (answer: Answer) => void = () => {};
    // Holds the first request open, so that both reconnections happen while it is still running.
    answerWith(() => (requests.length === 1 ? new Promise((resolve) => (fail = resolve)) : { status: 503 }));
    const { result } = renderHook(useSettings, { wrapper });
    await waitFor(() => expect(requests).toHaveLength(1));
    loseConnection();
    loseConnection();
    await act(async () => fail({ status: 503 }));
    await waitFor(() => expect(requests).toHaveLength(2));
    await settle();
    // Two reconnections lead to one repeat, and its own 503 starts no further one.
    expect(requests).toHaveLength(2);
    expect(result.current.error).toBeTruthy();
  });
});
