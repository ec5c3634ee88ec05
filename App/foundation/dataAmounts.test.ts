/*
 * Pins how amounts in bytes become texts and counter values: where MB turns into GB, how far a
 * number is rounded, and what a missing amount gives. The inputs are built with the module's own
 * converters, so the tables can be read in MB and GB instead of raw bytes.
 */
import {
  formatBytes,
  formatBytesToObject,
  getCount,
  getFormattedCount,
  getGBAsBytes,
  getMBAsBytes,
  getScaledDuration,
  getUsageCountProps,
} from './dataAmounts';
import { CounterTypes } from './vocabulary';

// The unit follows the exact byte count, not the rounded number: 999 MB is about 0.976 GB and
// rounds to 1 GB, while one byte less still rounds to 999 in MB. A negative amount is below the
// threshold however large it is, hence -2048 MB.
it.each([
  [undefined, '0 GB'],
  [0, '0 GB'],
  [Number.NaN, '0 GB'],
  [getMBAsBytes(999), '1 GB'],
  [getMBAsBytes(999) - 1, '999 MB'],
  [getGBAsBytes(1.5), '1.5 GB'],
  [getGBAsBytes(1.25), '1.3 GB'],
  [getMBAsBytes(1.5), '1.5 MB'],
  [getMBAsBytes(300), '300 MB'],
  [-getGBAsBytes(2), '-2048 MB'],
])('writes %p bytes as %p', (bytes, text) => {
  expect(formatBytes(bytes)).toBe(text);
});

it('gives nothing in MB when value and unit are asked apart', () => {
  expect(formatBytesToObject(0)).toEqual({ value: 0, type: 'MB' });
});

it.each([
  [10, undefined, '10'],
  [100, 2, '100'],
  [2.5, 2, '2.5'],
  [2, 1, '2'],
  [-0.04, 1, '0'],
])('counts %p with %p decimals as %p', (value, decimals, text) => {
  expect(getCount(value, decimals)).toBe(text);
});

// 2.26 GB: a text rounds it to one decimal, even if it is asked for two. The number of a counter keeps both.
const bytes = getGBAsBytes(2.26);

it.each([
  [undefined, CounterTypes.Data, 1, ''],
  [bytes, CounterTypes.Data, 2, '2.3 GB'],
  [getMBAsBytes(500), CounterTypes.Data, 1, '500 MB'],
  [getMBAsBytes(512), CounterTypes.DataForcedGB, 1, '0.5 GB'],
  [42, CounterTypes.Minutes, 0, '42'],
])('writes the counter value %p of the type %p with %p decimals as %p', (value, type, decimals, text) => {
  expect(getFormattedCount(value, type, decimals)).toBe(text);
});

// A decimals choice of 0 counts as no choice, so Data falls back to one decimal and 2.26 becomes
// 2.3. In the first row max is in GB and to is in MB, yet the percentage would still be right, as
// it is taken from the bytes.
it.each([
  [getGBAsBytes(5), getMBAsBytes(500), [], CounterTypes.Data, { max: 5, to: 500, postfix: ' MB' }],
  [getGBAsBytes(5), bytes, [0], CounterTypes.Data, { max: 5, to: 2.3, postfix: ' GB' }],
  [getGBAsBytes(5), bytes, [2], CounterTypes.Data, { max: 5, to: 2.26, postfix: ' GB' }],
  [getGBAsBytes(5), undefined, [], CounterTypes.Data, { max: 5, to: 0, postfix: ' MB', percentage: 0 }],
  [undefined, 3, [], CounterTypes.Sms, { max: 0, to: 3, postfix: '', percentage: 0 }],
  [100, 42, [], CounterTypes.Percentage, { max: 100, to: 42, postfix: '%', percentage: 42 }],
  [8, 1, [], CounterTypes.Minutes, { max: 8, to: 1, postfix: '', percentage: 12.5 }],
])('counts from %p to %p with the decimals %j and the type %p', (maximum, value, decimals, type, props) => {
  expect(getUsageCountProps(maximum, value, decimals, type)).toMatchObject(props);
});

// Five units take 5 * 20 = 100 ms; a hundred would take 2000 ms and are cut to 1200.
it('moves a counter 20 ms a unit, never longer than allowed', () => {
  expect([getScaledDuration(10, 5, 1200), getScaledDuration(0, 100, 1200)]).toEqual([100, 1200]);
});
