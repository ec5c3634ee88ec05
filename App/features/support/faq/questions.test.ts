/*
 * Checks how titles are built: in a list for all, a question for one customer type names it in
 * brackets, and a number, if given, goes in front.
 */
import { tables } from '@/localization/tables';
import { buildFaqTitle } from './questions';

it.each([
  ['all', 'business', undefined, 'Can I get an invoice? (Business)'],
  ['all', 'private', 2, '2. Can I get an invoice? (Private)'],
  ['all', 'all', 1, '1. Can I get an invoice?'],
  ['private', 'private', undefined, 'Can I get an invoice?'],
] as const)('in a list for %s, a question for %s with the number %s', (listType, customerType, number, title) => {
  expect(buildFaqTitle(tables.en.Faq, listType, { question: 'Can I get an invoice?', customerType }, number)).toBe(
    title,
  );
});
