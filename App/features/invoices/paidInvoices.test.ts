import { act, renderHook } from '@testing-library/react-native';
import { JsonStorage } from '../../platform/localStorage';
import { notePaidInvoice, usePaidInvoices } from './paidInvoices';

const hour = 3_600_000;
const namesOf = (paid: object = {}) => Object.keys(paid).sort();

it('knows each for a day, also those of before a restart, and keeps none longer', async () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 4, 12) });
  await JsonStorage.save('paidInvoices', { older: Date.now() - 25 * hour, yesterday: Date.now() - 23 * hour });
  const { result } = renderHook(usePaidInvoices);
  await act(async () => notePaidInvoice('today'));
  expect(namesOf(result.current)).toEqual(['today', 'yesterday']);
  expect(namesOf(await JsonStorage.get('paidInvoices'))).toEqual(['today', 'yesterday']);
  await act(() => jest.advanceTimersByTimeAsync(2 * hour));
  expect(namesOf(result.current)).toEqual(['today']);
  jest.useRealTimers();
});
