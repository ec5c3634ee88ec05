import path from 'node:path';
import { createAsker } from './asker.fixture';
import { readContract } from './contract';
import { GB } from './customers/base';
import type { DialSettings } from './dials';

const contract = readContract(path.join(__dirname, '..', 'api'));
const settings: DialSettings = { customer: null, delay: 0, clockAhead: 0, deliverAfter: 'on demand', paths: {} };
let answer: ReturnType<typeof createAsker>;
const startAnew = () => {
  settings.deliverAfter = 'on demand';
  answer = createAsker(settings, new Date('2026-05-12T10:00:00Z'));
};
beforeEach(startAnew);

/** Asks as the app does, and holds the answer against the contract. */
function ask(key: string, request: string) {
  const answered = answer(key, request);
  const [method = '', address = ''] = request.split(' ');
  expect(contract.check(method, address.replace(/\?.*/, ''), 200, answered)).toBeUndefined();
  return JSON.parse(JSON.stringify(answered ?? null));
}

const listed = (id: number, record: object) => expect.arrayContaining([expect.objectContaining({ id, ...record })]);
const cost = (productName: string, includingVAT: number, recurrenceType = 'monthly') =>
  expect.objectContaining({ productName, recurrenceType, servicePrice: expect.objectContaining({ includingVAT }) });

test.each<[string, string, string, Record<string, unknown>]>([
  [
    'a top-up',
    'private',
    'POST subscriptions/1001/topups/TOPUP1',
    {
      'v2/subscriptionlist': listed(1001, { totalInitialData: 11 * GB, dataPackageSize: 10 * GB }),
      'v2/subscriptions/1001/dataquota': expect.objectContaining({ initialTopupData: GB, initialRolloverData: 2 * GB }),
      'subscriptions/1001/costs': expect.arrayContaining([cost('1 GB', 79, 'oneTime')]),
      family: expect.objectContaining({
        subscriptions: expect.arrayContaining([
          expect.objectContaining({ dataQuota: expect.objectContaining({ totalInitialData: 11 * GB }) }),
        ]),
      }),
    },
  ],
  [
    'a plan with the annual agreement',
    'private',
    'POST subscriptions/1001/change?offeringId=8102-ARS',
    {
      'v2/subscriptionlist': listed(1001, { name: 'Tavik 15 GB', totalInitialData: 15 * GB }),
      'subscriptions/1001/costs': [cost('Tavik 15 GB', 399), cost('Ravizared', -50)],
      'subscriptions/1001/commitmentperiod': '2027-05-12',
      'subscriptions/1001/zurezerada': expect.objectContaining({ subscriptionName: 'Tavik 15 GB' }),
    },
  ],
  [
    'a plan with streaming, which ends the agreement',
    'private',
    'POST subscriptions/1001/change?offeringId=8162',
    {
      'v2/subscriptionlist': listed(1001, { services: [expect.objectContaining({ tier: 'Standard' })] }),
      'subscriptions/1001/costs': expect.arrayContaining([
        cost('Tavik Max', 649),
        cost('Netflix Standard', 60),
        cost('Bruddgebyr', 700, 'oneTime'),
      ]),
      'subscriptions/1001/commitmentperiod': null,
    },
  ],
  [
    'free data on the own network',
    'private',
    'POST subscriptions/1001/ovrin',
    {
      'v2/subscriptionlist': listed(1001, { hasOvrin: true, remainingOvrinData: 20 * GB }),
      'subscriptions/1001/costs': expect.arrayContaining([cost('Ovrin', 99)]),
    },
  ],
  [
    "a child's free calls",
    'private',
    'POST subscriptions/1003/freevoice',
    { 'v2/subscriptionlist': listed(1003, { isWhitelistActive: false }) },
  ],
  [
    'an eSIM in place of one that waits',
    'esim',
    'POST subscriptions/1301/simcards/esimreplacement',
    { 'subscriptions/1301/esims': [expect.objectContaining({ icc: '8947000000000003001' })] },
  ],
])('%s shows wherever it matters once it is delivered, and not before', (_what, key, order, expected) => {
  const reads = () => Object.fromEntries(Object.keys(expected).map((read) => [read, ask(key, `GET ${read}`)]));
  ask(key, order);
  expect(reads()).not.toEqual(expected);
  settings.deliverAfter = 0;
  expect(reads()).toEqual(expected);
});

test('what is ordered now changes no invoice of a past month', () => {
  const invoices = ask('private', 'GET invoices');
  const { totalCost } = ask('private', 'GET costs');
  startAnew();
  ask('private', 'POST subscriptions/1001/topups/TOPUP1');
  settings.deliverAfter = 0;
  expect(ask('private', 'GET costs').totalCost).toBe(totalCost + 79);
  expect(ask('private', 'GET invoices')).toEqual(invoices);
});

test('a family costs what its members do', () => {
  const { subscriptionCosts } = ask('private', 'GET costs');
  const { subscriptions, totalCost } = ask('private', 'GET family');
  const ids = subscriptions.map(({ subscriptionId }: { subscriptionId: number }) => subscriptionId);
  const members = subscriptionCosts.filter(({ subscriptionId }: { subscriptionId: number }) =>
    ids.includes(subscriptionId),
  );
  expect(members).toHaveLength(3);
  expect(totalCost).toBe(members.reduce((sum: number, { cost }: { cost: number }) => sum + cost, 0));
});
