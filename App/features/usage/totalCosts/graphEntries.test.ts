import { getInvoicesAmountForGraph } from './graphEntries';

const now = new Date(2027, 4, 10);
const invoice = (month: number, amount: number, day = '01') => ({ start: `2027-0${month}-${day}`, amount });

const graph = (invoices: { start: string; amount: number }[], current: number) =>
  getInvoicesAmountForGraph(invoices, 4, current, now).map(({ date, progress, waiting }) =>
    waiting ? `${date.getMonth() + 1} waiting` : `${date.getMonth() + 1} ${progress}`,
  );

it.each([
  ['the months since the first invoice', [invoice(4, 200), invoice(3, 400)], 100, ['3 1', '4 0.5', '5 0.25']],
  [
    'no more than four',
    [1, 2, 3, 4].map((month) => invoice(month, 50)),
    100,
    ['1 0.5', '2 0.5', '3 0.5', '4 0.5', '5 1'],
  ],
  ['an invoice on its way', [invoice(3, 400)], 100, ['3 1', '4 waiting', '5 0.25']],
  ['a month without an invoice', [invoice(2, 400)], 100, ['2 1', '3 0', '4 0', '5 0.25']],
  ['the first month of a customer who came on a later day of it', [invoice(4, 200, '20')], 100, ['4 1', '5 0.5']],
  ['two invoices of one month as one', [invoice(4, 150), invoice(4, 50, '15')], 100, ['4 1', '5 0.5']],
  ['a credit', [invoice(4, -50)], 100, ['4 0', '5 1']],
  ['nothing that cost anything', [invoice(4, 0)], 0, ['4 0', '5 0']],
])('shows %s', (_, invoices, current, bars) => {
  expect(graph(invoices, current)).toEqual(bars);
});
