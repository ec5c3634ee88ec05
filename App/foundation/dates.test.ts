/*
 * Checks the date texts in both languages and the calculations around age, invoices and Norwegian
 * time. Before each test the clock is frozen at noon on 15 June 2024, local time, and the expected
 * values are counted from there. The language is module state that no test resets: it carries over
 * from one test to the next, so a test that depends on it sets it first.
 */
import { setDateLocale } from './dateLocale';
import {
  createDurationFromSeconds,
  filterTextForDateOfBirth,
  formatDate,
  formatDistanceToNowStrictWithLocale,
  formatDuration,
  formatDurationWithLocale,
  formatTavikDate,
  formatTime,
  formatTimeSpan,
  getCurrentDateInNorway,
  getDaysRemaining,
  getTimeRemaining,
  getUtcFromNorwayDate,
  hasInvoiceInDateRange,
  isDateOfBirthValid,
  isLessThanSecondsAgo,
  isPersonOfLegalAge,
  parseTimeSpan,
  tavikDateToDate,
} from './dates';
import { englishSpeech, norwegianSpeech } from './speech.fixture';
import { DateFormatType } from './vocabulary';

/**
 * Date is renamed because the tests still need the global Date under its own name.
 */
const { Date: Full, DayWithTime, Iso8601Date, LongDay, LongDayWithTime, ShortDate } = DateFormatType;
/**
 * Months count from 0 here, so 2 is March.
 */
const tuesday = new Date(2024, 2, 5, 14, 7);

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2024, 5, 15, 12, 0, 0) });
});

// Has to stay ahead of every test that calls setDateLocale, since nothing makes the language
// undefined again. With no locale the Norwegian pattern is chosen, but date-fns falls back to its
// English names.
it('uses Norwegian patterns with English names until the language is known', () => {
  expect(formatDate(tuesday, LongDay)).toBe('Tuesday 5. March');
});

// The tag is matched by its start, ignoring case: "NB-no" counts as Norwegian, while "nn-NO" gets
// the English pattern and names.
it.each([
  ['en-US', DayWithTime, '5th March, 14:07'],
  ['nn-NO', Full, '5th March 2024'],
  ['NB-no', DayWithTime, '5. mars kl. 14:07'],
  ['nb-NO', LongDayWithTime, 'tirsdag 5. mars, kl. 14:07'],
  ['en-US', Iso8601Date, '2024-03-05'],
  ['nb-NO', Iso8601Date, '2024-03-05'],
])('writes a date in %s as %s', (tag, type, text) => {
  setDateLocale(tag);
  expect(formatDate(tuesday, type)).toBe(text);
});

// A text without an offset is read as local time, so 23:59 stays on the same day in whatever zone
// the tests run. The empty text returns early, whereas "not-a-date" makes format throw, which is
// caught and logged.
it('reads texts as local time and gives nothing for what is no date', () => {
  setDateLocale('nb-NO');
  expect(['2024-03-05', '2024-03-05T23:59', undefined, ''].map((date) => formatDate(date, ShortDate))).toEqual([
    '05.03.2024',
    '05.03.2024',
    '',
    '',
  ]);
  expect(formatDate('not-a-date')).toBe('');
  expect(formatTavikDate({ year: 2024, month: 1, day: 31 })).toBe('31. januar 2024');
});

// The pattern writes +00:00 where another would write Z. The sign and digits are left open because
// they depend on the zone of the machine.
it('names the offset even where it is nothing', () => {
  expect(formatDate(tuesday, DateFormatType.Iso8601)).toMatch(/^2024-03-05T14:07:00[+-]\d\d:\d\d$/);
});

// Leading units that are zero are dropped, but the seconds remain even at 0.
it.each([
  [{ hours: 1, minutes: 2, seconds: 3 }, '1h 2m 3s', '1t 2m 3s'],
  [{ minutes: 2 }, '2m 0s', '2m 0s'],
  [{ minutes: 0, seconds: 5 }, '5s', '5s'],
])('writes the duration %j as %p or %p', (time, english, norwegian) => {
  setDateLocale('en-US');
  expect(formatDuration(time)).toBe(english);
  setDateLocale('nb-NO');
  expect(formatDuration(time)).toBe(norwegian);
});

it('writes and reads times of day', () => {
  expect([formatTime({ hours: 2, minutes: 30 }), formatTimeSpan({ seconds: 9 })]).toEqual(['02:30', '00:00:09']);
  expect(parseTimeSpan('01:02:03')).toEqual({ hours: 1, minutes: 2, seconds: 3 });
});

const english = {
  Speech: englishSpeech,
  Time: { expired: 'Expired', expires_soon: 'Expires soon', timeLeftSuffix: 'left' },
};
const norwegian = {
  Speech: norwegianSpeech,
  Time: { expired: 'Utløpt', expires_soon: 'Utløper snart', timeLeftSuffix: 'igjen' },
};

// Hours are cut to whole ones: 59 minutes and 59 seconds count as 0 and expire soon, while exactly
// one hour is written out. The present moment itself has already expired. An unreadable date fails
// both comparisons and gives an empty distance, to which no suffix is added.
it.each([
  [new Date(2024, 5, 15, 12, 0, 0), 'Expired', 'Utløpt'],
  [new Date(2024, 5, 15, 12, 59, 59), 'Expires soon', 'Utløper snart'],
  [new Date(2024, 5, 15, 13, 0, 0), '1 hour left', '1 time igjen'],
  [new Date(2024, 5, 18, 12, 0, 0), '3 days left', '3 dager igjen'],
  [new Date(2025, 5, 15, 12, 0, 0), '1 year left', '1 år igjen'],
  ['not-a-date', '', ''],
])('says of %p that it is %p or %p', (date, inEnglish, inNorwegian) => {
  setDateLocale('en-US');
  expect(getTimeRemaining(date, english)).toBe(inEnglish);
  setDateLocale('nb-NO');
  expect(getTimeRemaining(date, norwegian)).toBe(inNorwegian);
});

it('writes distances in a given unit and leaves number words when asked', () => {
  setDateLocale('nb-NO');
  const inAYear = new Date(2025, 5, 15, 12);
  expect(formatDistanceToNowStrictWithLocale(inAYear, norwegianSpeech)).toBe('ett år');
  expect(formatDistanceToNowStrictWithLocale(inAYear, norwegianSpeech, true, 'month')).toBe('12 måneder');
});

// The repeated "hours" is written once, the 0 days are skipped, and the 3 seconds are left out
// because the format does not name them.
it('writes the named units of a duration, with digits when asked', () => {
  setDateLocale('nb-NO');
  const duration = createDurationFromSeconds(3600 + 60 + 3);
  expect(duration).toEqual({ years: 0, months: 0, days: 0, hours: 1, minutes: 1, seconds: 3 });
  const format = ['days', 'hours', 'minutes', 'hours'] as const;
  expect(formatDurationWithLocale(duration, norwegianSpeech, { format })).toBe('en time ett minutt');
  expect(formatDurationWithLocale(duration, norwegianSpeech, { format, useNumbersInsteadOfWords: true })).toBe(
    '1 time 1 minutt',
  );
  expect(formatDurationWithLocale({}, norwegianSpeech, { format, useNumbersInsteadOfWords: true })).toBe('');
});

// The oldest year is 2024 - 122 = 1902, counted from 1 January, and the newest day is yesterday.
// 31 February parses to an invalid date, which fails every comparison.
it.each([
  ['14.06.2024', true],
  ['15.06.2024', false],
  ['01.01.1902', true],
  ['31.12.1901', false],
  ['31.02.2000', false],
  ['2000-01-31', false],
  ['', false],
])('accepts the birth date %p: %p', (text, isValid) => {
  expect(isDateOfBirthValid(text)).toBe(isValid);
});

// Points are put back from the digits alone, so a typed point disappears until a third digit
// follows. Digits after the eighth are dropped.
it.each([
  ['1', '1'],
  ['12.', '12'],
  ['123', '12.3'],
  ['0101', '01.01'],
  ['01011', '01.01.1'],
  ['0101199099', '01.01.1990'],
])('masks the typed birth date %p as %p', (typed, masked) => {
  expect(filterTextForDateOfBirth(typed)).toBe(masked);
});

// The eighteenth birthday itself counts as of age. A text in another format gives an age of NaN,
// which is never at least 18.
it.each([
  ['2006-06-15', true],
  ['2006-06-16', false],
  [new Date(2006, 5, 16), false],
  ['15.06.2006', false],
  [undefined, false],
])('somebody born %p is of age: %p', (birthDate, isOfAge) => {
  expect(isPersonOfLegalAge(birthDate)).toBe(isOfAge);
});

// The difference is cut to whole seconds, so 59.9 counts as 59. A time in the future gives a
// negative difference and passes too.
it.each([
  [59_900, true],
  [60_000, false],
  [-3_600_000, true],
])('%p ms ago is less than a minute ago: %p', (age, isLess) => {
  expect(isLessThanSecondsAgo(Date.now() - age, 60)).toBe(isLess);
});

// Whole days are cut towards zero and one is added: 23 hours give 0 + 1 = 1, two full days give 3,
// and two days ago gives -2 + 1 = -1.
it('counts started days until a date', () => {
  expect(
    [new Date(2024, 5, 16, 11), new Date(2024, 5, 17, 12), new Date(2024, 5, 13, 12)].map((day) =>
      getDaysRemaining(day),
    ),
  ).toEqual([1, 3, -1]);
});

it('ends a calendar date at its last millisecond', () => {
  expect(tavikDateToDate({ year: 2024, month: 2, day: 29 }, true)).toEqual(new Date(2024, 1, 29, 23, 59, 59, 999));
});

// From June the range runs from 1 January to 1 May, both included. In the third row 2 May is a day
// too late, and of the two that fit, the earlier in the list wins.
it.each([
  [undefined, undefined],
  [['2024-06-01', '2023-12-31'], undefined],
  [['2024-05-02', '2024-05-01', '2024-02-01'], '2024-05-01'],
  [['2024-01-01'], '2024-01-01'],
])('finds among the invoices of %j the one of %p', (starts, found) => {
  expect(hasInvoiceInDateRange(starts?.map((start) => ({ start })))?.start).toBe(found);
});

// Norway is two hours ahead of UTC in July and one in January. On 27 October 2024 the clocks go
// back at 01:00 UTC, so 02:30 UTC already shows 03:30, just past the hour that occurs twice and
// could not be converted back unambiguously.
it.each([
  ['2024-07-01T08:00:00.000Z', new Date(2024, 6, 1, 10)],
  ['2024-01-15T09:00:00.000Z', new Date(2024, 0, 15, 10)],
  ['2024-10-27T02:30:00.000Z', new Date(2024, 9, 27, 3, 30)],
])('at %s the clocks in Norway show %p', (instant, clock) => {
  jest.setSystemTime(new Date(instant));
  expect(getCurrentDateInNorway()).toEqual(clock);
  expect(getUtcFromNorwayDate(clock).toISOString()).toBe(instant);
});
