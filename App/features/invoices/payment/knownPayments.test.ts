import { act, renderHook } from '@testing-library/react-native';
import { JsonStorage } from '@/platform/localStorage';
import { isBeingPaid, notePaidInvoice, usePaidAt } from './knownPayments';

const hour = 3_600_000;

it('knows what was paid in the last day, also before a restart and in another tab, and keeps none longer', async () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 4, 12) });
  await JsonStorage.save('payments', {
    'paid older': Date.now() - 25 * hour,
    'paid yesterday': Date.now() - 23 * hour,
  });
  const { result } = renderHook(usePaidAt);
  const expectPaid = (...expected: string[]) => {
    const paid = ['older', 'yesterday', 'today', 'elsewhere'].filter((documentId) => result.current(documentId));
    expect(paid).toEqual(expected);
  };
  await act(() => notePaidInvoice('today'));
  expectPaid('yesterday', 'today');

  const saved = await JsonStorage.get<object>('payments');
  expect(Object.keys(saved ?? {})).toEqual(['paid yesterday', 'paid today']);
  await JsonStorage.save('payments', { ...saved, 'opened elsewhere': Date.now(), 'paid elsewhere': Date.now() + 1 });
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expectPaid('yesterday', 'today', 'elsewhere');
  expect(await isBeingPaid('elsewhere')).toBe(false);

  await act(() => jest.advanceTimersByTimeAsync(2 * hour));
  expectPaid('today', 'elsewhere');
  jest.useRealTimers();
});
