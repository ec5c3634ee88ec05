/*
 * Renders the request hooks and `FetchContainer` and checks their state while the test server's
 * answers are held back and released by hand. `answerByHand` gives a test control over the order
 * of answers, so it can look at a component in mid-load, overtake one run with another, or cancel
 * a shared request. Indexes count the requests in order of arrival from 0, so answering index 1
 * also claims that a second request was sent. The store and the routines are set up once, the
 * tokens before each test.
 */
import '../testServer';
import { act, render, renderHook, waitFor } from '@testing-library/react-native';
import { CallbackRegistry } from '@/foundation/callbackRegistry';
import { logger } from '@/foundation/logger';
import { createCancelSource } from '../http/http';
import { setupAllRoutines } from '../login/interceptor';
import { ApiTokens } from '../login/tokens';
import { persistor } from '../store/store';
import { type Answer, answerWith, createToken, requests } from '../testServer';
import { api } from './endpoints';
import { FetchContainer, type FetchContainerProps, type FetchResult } from './FetchContainer';
import { apiRequest } from './request';
import { useApiRequest, usePromise } from './requestHooks';

beforeAll(() => {
  setupAllRoutines();
  // Returned so that Jest waits until the stored state has been restored before the first test.
  return persistor.restored;
});

beforeEach(() =>
  ApiTokens.set({
    accessToken: createToken({ sub: 'Kari' }),
    refreshToken: 'refresh',
    expiresAt: Date.now() + 3_600_000,
    idToken: 'id',
  }),
);

/** Holds every request until it is answered by hand, in any order. */
function answerByHand() {
  const held: ((answer: Answer) => void)[] = [];
  // Each request adds its own `resolve`, so its place in `held` is its order of arrival.
  answerWith(() => new Promise((resolve) => held.push(resolve)));
  return async (index: number, answer: Answer) => {
    // A request leaves some time after the render, so wait for it here. A request that is never
    // sent makes the test fail at this point.
    await waitFor(() => expect(held.length).toBeGreaterThan(index));
    // Inside `act`, so that state updates caused by the answer are handled before the test goes
    // on.
    await act(async () => held[index]?.(answer));
  };
}

describe('usePromise', () => {
  it('shows the newest run, whichever ends last', async () => {
    // Holds the `resolve` of each run: `ends[0]` belongs to the run on mount, `ends[1]` to the
    // refresh.
    const ends: ((value: string) => void)[] = [];
    const run = jest.fn((_isRefresh: boolean) => new Promise<string>((resolve) => ends.push(resolve)));
    const { result } = renderHook(() => usePromise(run));
    expect(result.current).toMatchObject({ isLoading: true, busy: true, state: undefined });

    const { refresh } = result.current;
    // Not awaited: the promise of `refresh` settles when the run ends, and that happens further
    // down.
    await act(async () => void refresh());
    expect(result.current).toMatchObject({ isLoading: false, isRefreshing: true });
    await act(async () => ends[1]?.('second'));
    // The older run ends last and must not overwrite `second`.
    await act(async () => ends[0]?.('first'));
    // `refresh` is still the same function after several renders, so it can stand in a dependency
    // list.
    expect(result.current).toMatchObject({ state: 'second', busy: false, refresh });
    expect(run.mock.calls).toEqual([[false], [true]]);
  });

  it('runs the newest function when a dependency changes, and drops the value when that fails', async () => {
    // Ids 1 and 2 give themselves as the value, and 3 fails. The default of 0 shows whenever there
    // is no value.
    const { result, rerender } = renderHook(
      ({ id }: { id: number }) =>
        usePromise(async () => (id < 3 ? id : Promise.reject(new Error('No such id'))), [id]).useDefault(0),
      { initialProps: { id: 1 } },
    );
    expect(result.current.state).toBe(0);
    await waitFor(() => expect(result.current.state).toBe(1));
    rerender({ id: 2 });
    await waitFor(() => expect(result.current.state).toBe(2));
    rerender({ id: 3 });
    // Falls back to the default of 0 and not to the 2 from before, which would pass for the value
    // of id 3.
    await waitFor(() => expect(result.current).toMatchObject({ state: 0, error: new Error('No such id') }));
    // The failure also reaches whoever awaits `refresh`, besides standing in `error`.
    await act(async () => expect(result.current.refresh()).rejects.toThrow());
  });

  it('can wait for its first run', async () => {
    const run = jest.fn(() => 'value');
    const { result } = renderHook(() => usePromise(run, [], { preventLoadOnMount: true, initialState: 'initial' }));
    expect(result.current).toMatchObject({ state: 'initial', busy: false });
    await act(() => result.current.refresh());
    // The first run counts as a first load even when `refresh` starts it, so the function is told
    // `false`.
    expect(run.mock.calls).toEqual([[false]]);
    expect(result.current.state).toBe('value');
  });
});

const useUser = () => api.user().useGet();

it('lets nobody who comes back wait for a request of the visit before', async () => {
  const answer = answerByHand();
  const before = renderHook(useUser);
  await waitFor(() => expect(requests).toHaveLength(1));
  before.unmount();
  const { result } = renderHook(useUser);
  // Request 0 is never answered. Had the second visit joined it, there would be no request 1 and
  // this would wait in vain.
  await answer(1, { body: { firstName: 'Kari' } });
  await waitFor(() => expect(result.current).toMatchObject({ state: { firstName: 'Kari' }, busy: false }));
});

describe('useApiRequest', () => {
  const user = { options: { url: 'user' } };

  it('forgets a run that a newer one replaces, and an error after a success', async () => {
    const answer = answerByHand();
    const { result } = renderHook(() => useApiRequest(user));
    await answer(0, { status: 500 });
    await waitFor(() => expect(result.current[0]).toMatchObject({ isError: true, isLoading: false, hasFetched: true }));
    expect(result.current[0].errorMessage).toMatch(/servers or systems/);

    // Both runs start in the same tick, and the second replaces the first before that is sent. The
    // list of addresses below therefore has no `/api/first`, and index 1 is `second`.
    await act(async () => {
      result.current[1]('first');
      result.current[1]('second');
    });
    // The old error is hidden as soon as a new run is under way, not just when it succeeds.
    expect(result.current[0]).toMatchObject({ isError: false, isLoading: true });
    await answer(1, { body: '"newest"' });
    // `toEqual` ignores properties that are undefined, so `error` need not be listed.
    await waitFor(() =>
      expect(result.current[0]).toEqual({
        data: 'newest',
        isSuccess: true,
        isError: false,
        isLoading: false,
        errorMessage: null,
        hasFetched: true,
      }),
    );
    expect(requests.map(({ url }) => url)).toEqual(['/api/user', '/api/second']);
  });

  it('sends again when somebody else cancels the request it shared', async () => {
    const answer = answerByHand();
    const other = createCancelSource();
    // Has the same method and `secure` as what the hook sends, so that the two are shared; the
    // wait for a single request below confirms it.
    const cancelled = apiRequest({
      options: { url: 'user', method: 'GET', cancelToken: other.token },
      secure: true,
    }).catch((error) => error);
    const { result } = renderHook(() => useApiRequest({ options: { url: 'user', method: 'GET' } }));
    await waitFor(() => expect(requests).toHaveLength(1));
    await act(async () => other.cancel('The twin has gone'));
    expect(await cancelled).toMatchObject({ message: 'The twin has gone' });
    // Index 1 is the hook's second attempt, sent by `sendUntilCancelled` after the shared request
    // was cancelled from outside.
    await answer(1, { body: '"still here"' });
    await waitFor(() => expect(result.current[0]).toMatchObject({ data: 'still here', isError: false }));
  });
});

describe('FetchContainer', () => {
  type Shown = Parameters<FetchContainerProps<FetchResult>['children']>[0];
  const warning = jest.spyOn(logger, 'warning');

  function show(initial: Partial<FetchContainerProps<FetchResult>> = {}) {
    // Collects the state of each render, so `latest` gives what is on the screen now.
    const seen: Shown[] = [];
    const children = (state: Shown) => {
      seen.push(state);
      return null;
    };
    // The props come after the default `fetch`, so a test can replace it. `update` draws with just
    // the props it is given: what should stay has to be passed again.
    const draw = (props: Partial<FetchContainerProps<FetchResult>>) => (
      <FetchContainer<FetchResult> fetch={{ url: 'costs', passThrough: 7 }} {...props}>
        {children}
      </FetchContainer>
    );
    const screen = render(draw(initial));
    return {
      latest: () => seen.at(-1) as Shown,
      update: (props: Partial<FetchContainerProps<FetchResult>>) => screen.rerender(draw(props)),
      leave: () => screen.unmount(),
    };
  }

  beforeEach(() => warning.mockClear());

  it('keeps what it shows when a refresh fails, and clears the error with the next answer', async () => {
    const answer = answerByHand();
    const onRefreshed = jest.fn();
    const { latest, update } = show({ onRefreshed });
    await answer(0, { body: [1] });
    await waitFor(() => expect(latest()).toMatchObject({ response: { data: [1], passThrough: 7 }, isLoading: false }));

    update({ onRefreshed, isRefreshing: true });
    expect(latest()).toMatchObject({ isRefreshing: true });
    await answer(1, { status: 500 });
    await waitFor(() => expect(latest()).toMatchObject({ response: { data: [1] }, isRefreshing: false }));
    expect(latest().error).toMatchObject({ response: { status: 500 } });
    // Called although the refresh failed, so a caller that shows a spinner can take it away in
    // either case.
    expect(onRefreshed).toHaveBeenCalledTimes(1);

    await act(async () => void latest().refresh());
    await answer(2, { body: [2] });
    await waitFor(() => expect(latest()).toMatchObject({ response: { data: [2] }, error: null }));
  });

  it('loads anew for another description only', async () => {
    const answer = answerByHand();
    const onLoadingChange = jest.fn();
    const { latest, update } = show({ onLoadingChange });
    await answer(0, { body: '"costs"' });
    await waitFor(() => expect(latest().isLoading).toBe(false));
    // A new object with the same content, which must not load again. The addresses at the end show
    // `/api/costs` once.
    update({ onLoadingChange, fetch: { url: 'costs', passThrough: 7 } });
    update({ onLoadingChange, fetch: { url: 'usage', returnNullOn404: true } });
    expect(latest().isLoading).toBe(true);
    await answer(1, { status: 404 });
    // An allowed 404 is an answer, so `response` is a record whose `data` is null. After a
    // failure, as with the invoices below, `response` itself is null.
    await waitFor(() => expect(latest()).toMatchObject({ response: { data: null }, isLoading: false }));
    expect(onLoadingChange.mock.calls).toEqual([[true], [false], [true]]);

    // What came for the one before says nothing about this one.
    update({ onLoadingChange, fetch: { url: 'invoices' } });
    await answer(2, { status: 500 });
    await waitFor(() => expect(latest()).toMatchObject({ response: null, isLoading: false }));
    expect(requests.map(({ url }) => url)).toEqual(['/api/costs', '/api/usage', '/api/invoices']);
  });

  it('goes on without an extra that has failed', async () => {
    answerWith(({ url }) => (url.endsWith('history') ? { status: 500 } : { body: 1 }));
    // A list of descriptions gives a list of responses in the same order. The failed extra keeps
    // its place with null data and sets no error.
    const { latest } = show({ fetch: [{ url: 'quota' }, { url: 'history', isExtra: true }] });
    await waitFor(() => expect(latest()).toMatchObject({ response: [{ data: 1 }, { data: null }], error: null }));
  });

  it('goes on when its twin on the same screen goes away', async () => {
    const answer = answerByHand();
    const twin = show();
    const { latest } = show();
    await waitFor(() => expect(requests).toHaveLength(1));
    await act(async () => twin.leave());
    // The twins shared request 0, which ended when one of them left. The other sends request 1 by
    // itself and shows no error in between to the logger.
    await answer(1, { body: '"costs"' });
    await waitFor(() => expect(latest()).toMatchObject({ response: { data: 'costs' }, error: null, isLoading: false }));
    expect(warning).not.toHaveBeenCalled();
  });

  it('lets the registry join the load under way, and is out of it once it has gone', async () => {
    const answer = answerByHand();
    const refreshRegistry = new CallbackRegistry();
    const { latest, leave } = show({ refreshRegistry });
    // Runs while the load on mount is still held, so it waits for that load and sends nothing.
    // After the load has ended, the same call below sends request 1.
    const refreshed = refreshRegistry.execute();
    await answer(0, { body: 1 });
    await refreshed;
    expect(latest()).toMatchObject({ response: { data: 1 }, isLoading: false });
    expect(requests).toHaveLength(1);

    await act(async () => void refreshRegistry.execute());
    await answer(1, { body: 2 });
    await waitFor(() => expect(latest()).toMatchObject({ response: { data: 2 } }));

    leave();
    // After unmounting, the registry has nothing left to call here, so the count stays at two.
    await refreshRegistry.execute();
    expect(requests).toHaveLength(2);
  });
});
