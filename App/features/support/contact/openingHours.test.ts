/*
 * Checks at fixed moments, given in UTC, whether `isOpen` follows the Norwegian clock, the day of
 * the week and holidays, and how the closed message lists the hours. The fake system time reaches
 * `isOpen` through its default `now`.
 */
import { tables } from '@/localization/tables';
import { getClosedAlertMessage, isOpen } from './openingHours';

const hours = {
  weekdays: { openingTime: '08:30', closingTime: '16:00' },
  saturday: { openingTime: '10:00', closingTime: '14:00' },
  sunday: {},
};
/**
 * Without a date it counts as today's holiday on whatever day it is read. Cases that tie it to one
 * day add the date.
 */
const holiday = { openingTime: '09:00', closingTime: '12:00' };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// In Norway it is one hour later than these in winter, two in summer.
it.each([
  ['before opening', '2026-03-10T07:29:59Z', hours, false],
  ['at opening', '2026-03-10T07:30:00Z', hours, true],
  ['in the closing minute', '2026-03-10T15:00:59Z', hours, true],
  ['after closing', '2026-03-10T15:01:00Z', hours, false],
  ['by summer time', '2026-06-10T06:30:00Z', hours, true],
  ['on a Saturday', '2026-03-14T12:30:00Z', hours, true],
  ['on a Sunday', '2026-03-15T12:30:00Z', hours, false],
  ['when Saturday has begun in Norway alone', '2026-03-13T23:30:00Z', { ...hours, saturday: allDay() }, true],
  [
    'on a holiday, in its own hours',
    '2026-03-10T10:00:00Z',
    { ...hours, holiday: { ...holiday, date: '2026-03-10' } },
    true,
  ],
  ['on a holiday, in the usual hours', '2026-03-10T13:00:00Z', { ...hours, holiday }, false],
  [
    'on the day after a holiday',
    '2026-03-11T13:00:00Z',
    { ...hours, holiday: { ...holiday, date: '2026-03-10' } },
    true,
  ],
  ['on a holiday that is off', '2026-03-10T10:00:00Z', { ...hours, holiday: {} }, false],
  [
    'with times that can’t be read',
    '2026-03-10T10:00:00Z',
    { weekdays: { openingTime: 'early', closingTime: 'late' } },
    false,
  ],
])('%s', (_when, now, openingHours, expected) => {
  // For example, 07:30 UTC in March is 08:30 in Norway, the first open minute of a weekday.
  jest.setSystemTime(new Date(now));
  expect(isOpen(openingHours)).toBe(expected);
});

/**
 * The case that uses this falls on Friday 23:30 UTC, which is Saturday 00:30 in Norway. Friday's
 * hours, 08:30 to 16:00, would give closed.
 */
function allDay() {
  return { openingTime: '00:00', closingTime: '23:59' };
}

// No time is set here: the holiday has no date, so the result is the same on any day.
it('tells all hours, those of today first', () => {
  expect(getClosedAlertMessage({ ...hours, holiday }, tables.en)).toBe(
    'Today:\n09:00 - 12:00\n\nWeekdays:\n08:30 - 16:00\n\nSaturday:\n10:00 - 14:00\n\nSunday:\nClosed',
  );
});
