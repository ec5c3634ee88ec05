import { localizedStrings } from '@/localization';
import { findPortingDateAndTime, getErrorMessage, splitToDateAndTime } from './portingTimes';

const dates = [
  { date: '2026-04-30', availableTimes: [] },
  { date: '2026-05-01', availableTimes: ['07:00', '08:00'] },
  { date: '2026-05-02', availableTimes: ['08:00', '10:00'] },
];

it.each([
  ['what is offered', '2026-05-02', '10:00', '2026-05-02', '10:00'],
  ['the first time of a day without the current one', '2026-05-02', '09:00', '2026-05-02', '08:00'],
  ['the earliest time when the day is not offered', '2026-05-09', '08:00', '2026-05-01', '07:00'],
  ['the earliest time when the day has none left', '2026-04-30', '08:00', '2026-05-01', '07:00'],
])('proposes %s', (_, currentDate, currentTime, date, time) => {
  const found = findPortingDateAndTime(dates, currentDate, currentTime);
  expect([found?.date.date, found?.time]).toEqual([date, time]);
});

it('proposes nothing when nothing is offered', () => {
  expect(findPortingDateAndTime([], '2026-05-02', '08:00')).toBeUndefined();
});

it.each([
  ['2026-01-31T23:30:00Z', '2026-02-01', '00:30'],
  ['2026-07-01T06:00:00Z', '2026-07-01', '08:00'],
])('reads %s by the clocks in Norway, wherever the phone is', (instant, date, time) => {
  expect(splitToDateAndTime(instant)).toEqual({ date, time });
});

const { ChangePortingTime: texts } = localizedStrings;

it.each([
  ['a user', { ownername: 'Kari' }, 'Only the owner of this subscription (Kari) may change the time of transfer.'],
  ['a user of an unknown owner', undefined, 'Only the owner of this subscription may change the time of transfer.'],
  ['an employee', { isBusinessSubscription: true }, texts.errors.missingRole],
  ['the owner', { isSubscriptionOwner: true }, texts.errors.notAllowed],
])('refers %s only to somebody who may change the time', (_, roles, message) => {
  const subscription = roles && { isBusinessSubscription: false, isSubscriptionOwner: false, ownername: '', ...roles };
  expect(getErrorMessage('missingRole', texts, subscription)).toBe(message);
});
