/*
 * Checks the rules by which invoices are found, sorted, summed up, described by due date and
 * offered for postponement. Most cases start from one overdue invoice and change only what matters
 * to them.
 */
import { localizedStrings } from '@/localization';
import type { Invoice } from '@/session/queries/generated/invoices';
import {
  canOfferPostponement,
  findInvoice,
  getRelativeDueDate,
  isPartiallyPaid,
  sortNewestFirst,
  totalOf,
} from './invoice';

/**
 * Months count from 0 here, so this is 10 March. At half past eleven at night the next day is only
 * 30 minutes away and must still read "Due in 1 day": whole calendar days count, not hours.
 */
const lateToday = new Date(2026, 2, 10, 23, 30);

// Up to 6 days either way the distance is told in words; from 7 days on, as on 17 and 3 March, the
// date itself appears.
it.each([
  ['2026-03-10', 'Due today'],
  ['2026-03-11', 'Due in 1 day'],
  ['2026-03-16', 'Due in 6 days'],
  ['2026-03-17', 'Due 17.03.2026'],
  ['2026-03-09', 'Was due 1 day ago'],
  ['2026-03-04', 'Was due 6 days ago'],
  ['2026-03-03', 'Was due 03.03.2026'],
  [undefined, ''],
])('%s: %s', (date, text) => {
  expect(getRelativeDueDate(date, localizedStrings.Invoices, lateToday)).toBe(text);
});

const invoice: Invoice = {
  documentId: '987',
  start: '2026-02-01',
  amount: 500,
  remainingAmount: 500,
  status: 'postDue',
  dueDate: '2026-03-01',
  originalDueDate: '2026-03-01',
};
/**
 * The flag is false, yet the overdue invoice below is expected to be offered: the offer needs this
 * info to be present, but not the flag to be true.
 */
const info = { isPostponable: false };

it.each([
  ['an overdue invoice', {}, true],
  ['one that has been postponed', { dueDate: '2026-03-15' }, false],
  ['a partially paid one', { remainingAmount: 200 }, false],
  ['a paid one', { status: 'paid', remainingAmount: 0 }, false],
  ['a reserved one', { status: 'reserved' }, false],
] as [string, Partial<Invoice>, boolean][])('offers to postpone %s: %j %s', (_name, change, offered) => {
  expect(canOfferPostponement({ ...invoice, ...change }, info)).toBe(offered);
});

it('offers to postpone nothing that the operator has not spoken of', () => {
  expect(canOfferPostponement(invoice, undefined)).toBe(false);
  expect(canOfferPostponement(invoice, null)).toBe(false);
});

// Only a remainder between nothing and the full amount counts. An unknown one is not taken for a
// partial payment.
it.each([
  [500, false],
  [200, true],
  [0, false],
  [undefined, false],
])('with %s of 500 left: partially paid is %s', (remainingAmount, expected) => {
  expect(isPartiallyPaid({ amount: 500, remainingAmount })).toBe(expected);
});

// A remainder above the amount raises the total, as with 535 for 500, while a smaller one leaves
// it at 500. For a reserved invoice the remainder is ignored, even at 535.
it.each([
  ['an overdue one, with the fee of a reminder', 'postDue', 535, 535],
  ['one paid in part', 'unpaid', 200, 500],
  ['one of which nobody says what is left', 'unpaid', undefined, 500],
  ['a reserved one', 'reserved', 535, 500],
] as const)('tells what an invoice of 500 comes to: %s', (_name, status, remainingAmount, total) => {
  expect(totalOf({ amount: 500, remainingAmount, status })).toBe(total);
});

// The unnumbered invoice stands first on purpose: a plain comparison of undefined with undefined
// would return it.
it('finds an invoice by its number as text, and none without a number', () => {
  const unnumbered = { ...invoice, documentId: undefined };
  expect(findInvoice([unnumbered, invoice], 987)).toBe(invoice);
  expect(findInvoice([unnumbered], undefined)).toBeUndefined();
});

// `Array.prototype.sort` reorders the array it is called on, which would change a list that others
// still read, so the sorting has to work on a copy.
it('leaves the list itself in its order', () => {
  const list = ['2026-01-01', '2026-03-01', '2026-02-01'].map((start) => ({ ...invoice, start }));
  expect(sortNewestFirst(list).map(({ start }) => start)).toEqual(['2026-03-01', '2026-02-01', '2026-01-01']);
  expect(list[0]?.start).toBe('2026-01-01');
});
