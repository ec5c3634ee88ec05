import './testServer';
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { useGetSettingsQuery } from './api/generated/settings';
import { selfServiceApi } from './endpointApi';
import { apiRequest } from './request';
import { usePromise } from './requestHooks';
import { persistor, store } from './store';
import { type Answer, answerWith, requests, signIn } from './testServer';
import { noteConnection } from './useRetryOnReconnect';

/** A screen in a stack, which another may cover. */
function createScreen() {
  let isFocused = true;
  const listeners = new Set<() => void>();
  const navigation = {
    isFocused: () => isFocused,
    addListener(_event: string, listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  const focus = (isNow: boolean) => {
    isFocused = isNow;
    if (isNow) for (const listener of listeners) listener();
  };
  const wrapper = ({ children }: PropsWithChildren) => (
    <NavigationContext value={navigation as never}>
      <Provider store={store}>{children}</Provider>
    </NavigationContext>
  );
  return { wrapper, focus };
}

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

beforeAll(async () => {
  await persistor.restored;
  await signIn();
});
afterEach(() => store.dispatch(selfServiceApi.util.resetApiState()));

describe.each<[string, () => { error?: unknown }]>([
  ['a generated query', () => useGetSettingsQuery()],
  ['a loader', () => usePromise(() => apiRequest({ options: { url: 'settings' }, secure: true }))],
])('with the connection, %s', (_kind, useSettings) => {
  it.each([
    ['comes back once it is seen', 503, 1],
    ['stays refused', 403, 0],
  ])('%s', async (_outcome, status, count) => {
    answerWith(() => ({ status }));
    const { wrapper, focus } = createScreen();
    const { result } = renderHook(useSettings, { wrapper });
    await waitFor(() => expect(result.current.error).toBeTruthy());
    await settle();
    answerWith(() => ({ body: { locale: 'nb-NO' } }));
    focus(false);
    noteConnection(false);
    noteConnection(true);
    await settle();
    expect(requests).toHaveLength(0);
    act(() => focus(true));
    await settle();
    expect(requests).toHaveLength(count);
    expect(!result.current.error).toBe(count > 0);
  });

  it('is asked again when the attempt fails after that, and not for ever', async () => {
    let fail: (answer: Answer) => void = () => {};
    answerWith(() => (requests.length === 1 ? new Promise((resolve) => (fail = resolve)) : { status: 503 }));
    const { result } = renderHook(useSettings, createScreen());
    await waitFor(() => expect(requests).toHaveLength(1));
    noteConnection(false);
    noteConnection(true);
    await act(async () => fail({ status: 503 }));
    await waitFor(() => expect(requests).toHaveLength(2));
    await settle();
    expect(requests).toHaveLength(2);
    expect(result.current.error).toBeTruthy();
  });
});
