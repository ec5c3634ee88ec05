import { renderHook } from '@testing-library/react-native';
import { useKeptQuery } from './useKeptRecord';

it('keeps the record under a form when an answer comes without one, but nobody else’s', () => {
  const initialProps: { data?: string | null; originalArgs: number } = { data: null, originalArgs: 1 };
  const { result, rerender } = renderHook((query: typeof initialProps) => useKeptQuery(query), { initialProps });
  const seen = [
    { data: 'old', originalArgs: 1 },
    { data: null, originalArgs: 1 },
    { data: 'new', originalArgs: 1 },
    { data: undefined, originalArgs: 1 },
    { data: undefined, originalArgs: 2 },
    { data: null, originalArgs: 2 },
    { data: null, originalArgs: 1 },
  ].map((query) => {
    rerender(query);
    return result.current.data;
  });
  expect(seen).toEqual(['old', 'old', 'new', 'new', undefined, null, null]);
});
