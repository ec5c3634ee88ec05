import { runInThisContext } from 'node:vm';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import Constants from 'expo-constants';
import { type LaunchedOperator, launchOperator } from '../../operator/launch';
import { campaignEnrichmentQuery, subscriptionServiceEnrichmentQuery } from './queries';

let operator: LaunchedOperator;
let hooks: typeof import('./fetchHooks');
let client: typeof import('./client')['sanityClient'];

// React Native's `fetch` needs the native side of a phone, so these tests take that of Node.
const realFetch: typeof fetch = runInThisContext('fetch');

beforeAll(async () => {
  operator = await launchOperator();
  Object.assign(Constants.expoConfig?.extra ?? {}, { SANITY_API_HOST: operator.urls.SANITY_API_HOST });
  hooks = await import('./fetchHooks');
  client = (await import('./client')).sanityClient;
}, 30_000);
beforeEach(() => {
  globalThis.fetch = realFetch;
});
afterAll(() => operator.stop());

it('finds the enrichment of a campaign and of a service', async () => {
  expect(await client.fetch(campaignEnrichmentQuery, { sanityId: 'ovrinSummer' })).toMatchObject({
    iconImage: { lightMode: {} },
    title: { en: 'Ovrin all summer' },
  });
  expect(await hooks.fetchSanityDocumentBySanityId('newspaper', subscriptionServiceEnrichmentQuery)).toMatchObject({
    productContent: {},
    offeringOrderConfirm: null,
    fallbackBlock: {},
  });
});

it('sends values of every kind beside the query, short or long', async () => {
  const values = { text: '"] | * æ & $text', list: [1, null], missing: undefined };
  for (const padding of ['', ' '.repeat(12_000)]) {
    expect(await client.fetch(`${padding}{"text": $text, "list": $list}`, values)).toEqual({
      text: values.text,
      list: values.list,
    });
  }
  await expect(client.fetch('*[')).rejects.toThrow('400');
});

it('loads a page with its variables filled in', async () => {
  const variables = { portingDate: '1. mai' };
  const { result } = renderHook(() => hooks.useFetchComponentPage('subscriptionReceiptCard', variables));
  expect(result.current).toMatchObject({ page: null, isLoading: true, isError: false });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.isError).toBe(false);
  expect(JSON.stringify(result.current.page)).toContain('until 1. mai.');
});

it('reads a page that does not exist as an error, and loads again on demand', async () => {
  const { result } = renderHook(() => hooks.useFetchComponentPage('nothing'));
  await waitFor(() => expect(result.current).toMatchObject({ page: null, isLoading: false, isError: true }));
  act(() => result.current.refetch());
  expect(result.current).toMatchObject({ isLoading: true, isError: false });
  await waitFor(() => expect(result.current.isError).toBe(true));
});

it('shows the page that was asked for last, whichever answer comes last', async () => {
  const slow = { answer: () => {} };
  const held = new Promise<void>((resolve) => {
    slow.answer = resolve;
  });
  globalThis.fetch = async (address, options) => {
    if (String(address).includes('subscriptionReceiptCard')) await held;
    return realFetch(address, options);
  };
  const ask = jest.spyOn(client, 'fetch');
  const { result, rerender } = renderHook(({ id }: { id: string }) => hooks.useFetchComponentPage(id), {
    initialProps: { id: 'subscriptionReceiptCard' },
  });
  rerender({ id: 'buildingBlocks' });
  await waitFor(() => expect(result.current.page?.sanityId).toBe('buildingBlocks'));
  slow.answer();
  await act(async () => void (await ask.mock.results[0]?.value));
  expect(result.current.page?.sanityId).toBe('buildingBlocks');
});

it('follows the steps of a wizard, keeps them while loads fail and counts the failures', async () => {
  const { result } = renderHook(() => hooks.useFetchSanityWizard('tavikFamilie'));
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.steps.map(({ title }) => title?.en)).toEqual([
    'A family of numbers',
    'See what it costs',
    'Share what is left',
  ]);
  globalThis.fetch = () => Promise.reject(new Error('offline'));
  for (const errorCount of [1, 2]) {
    await act(() => result.current.refetch());
    expect(result.current).toMatchObject({ errorCount, isRefreshing: false, steps: { length: 3 } });
  }
  globalThis.fetch = realFetch;
  await act(() => result.current.refetch());
  expect(result.current.errorCount).toBe(0);
});
