import { tables } from '@/localization/tables';
import { greeting } from './greeting';

it.each([
  [0, 'Good night', 'God natt'],
  [5, 'Good night', 'God natt'],
  [6, 'Good morning', 'God morgen'],
  [8, 'Good morning', 'God morgen'],
  [9, 'Hello Anna', 'Hei Anna'],
  [17, 'Hello Anna', 'Hei Anna'],
  [18, 'Good evening', 'God kveld'],
  [23, 'Good evening', 'God kveld'],
])('greets at %d:59 with "%s"', (hour, english, norwegian) => {
  const texts = [tables.en, tables.nb].map(({ Feed }) => greeting(hour, 'Anna Sofie', Feed));
  expect(texts).toEqual([english, norwegian]);
});

it('greets somebody without a name', () => {
  const texts = [tables.en, tables.nb].map(({ Feed }) => greeting(12, undefined, Feed));
  expect(texts).toEqual(['Hello ', 'Hei på deg']);
});
