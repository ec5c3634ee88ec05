/*
 * Checks what an order does to the answers that follow it, without a server or a real clock. `ask`
 * sends one request for one customer straight to the asker and holds each answer against the API
 * contract. The tests steer time through two shared values: `settings.deliverAfter` says when
 * accepted orders take effect, and `now` is moved by hand. Both start afresh before each test,
 * along with the customers' data. A refusal arrives as a thrown error that has the status in its
 * message.
 */
import path from 'node:path';
import type { SimCardInfo, SubscriptionServiceCost } from '../App/session/queries/generated/subscriptions';
import { createAsker } from './asker.fixture';
import { readContract } from './contract';
import { GB } from './customers/base';
import type { DialSettings } from './dials';

const contract = readContract(path.join(__dirname, '..', 'api'));
/**
 * The asker keeps this very object, so a change of `deliverAfter` in the middle of a test counts
 * from the next request on. "on demand" holds back all that was ordered.
 */
const settings: DialSettings = { customer: null, delay: 0, clockAhead: 0, deliverAfter: 'on demand', paths: {} };
/**
 * A Tuesday, at noon in Norway. The dates expected below are counted from it.
 */
const start = Date.parse('2026-05-12T10:00:00Z');
let now: Date;
let answer: ReturnType<typeof createAsker>;
const startAnew = () => {
  settings.deliverAfter = 'on demand';
  // The asker holds this Date object. Tests must move it with `setTime`, as a new Date put into
  // `now` would not reach the asker.
  now = new Date(start);
  answer = createAsker(settings, now);
};
beforeEach(startAnew);

/** Asks as the app does, and holds the answer against the contract. */
function ask(key: string, request: string, body?: unknown) {
  const answered = answer(key, request, body);
  const [method = '', address = ''] = request.split(' ');
  // The contract knows paths without their query. It gives undefined when the answer fits and
  // otherwise says what is wrong.
  expect(contract.check(method, address.replace(/\?.*/, ''), 200, answered)).toBeUndefined();
  // The round trip through JSON leaves what the app would receive: fields that are undefined
  // vanish, and no answer at all becomes null.
  return JSON.parse(JSON.stringify(answered ?? null));
}

/**
 * Matches a list that has this record somewhere in it, whatever else the list or the record holds.
 */
const listed = (id: number, record: object) => expect.arrayContaining([expect.objectContaining({ id, ...record })]);
const cost = (productName: string, includingVAT: number, recurrenceType = 'monthly') =>
  expect.objectContaining({ productName, recurrenceType, servicePrice: expect.objectContaining({ includingVAT }) });

// Each row names the customer, the order, and what every affected address must show after
// delivery. The top-up has to agree in all of them: 10 GB of the plan, 2 GB carried over and 1 GB
// bought make 13 GB, in the list as well as in the family.
test.each<[string, string, string, Record<string, unknown>, body?: unknown]>([
  [
    'a top-up',
    'private',
    'POST subscriptions/1001/topups/TOPUP1',
    {
      'v2/subscriptionlist': listed(1001, { totalInitialData: 13 * GB, dataPackageSize: 10 * GB }),
      'v2/subscriptions/1001/dataquota': expect.objectContaining({ initialTopupData: GB, initialRolloverData: 2 * GB }),
      'subscriptions/1001/costs': expect.arrayContaining([cost('1 GB', 79, 'oneTime')]),
      family: expect.objectContaining({
        subscriptions: expect.arrayContaining([
          expect.objectContaining({ dataQuota: expect.objectContaining({ totalInitialData: 13 * GB }) }),
        ]),
      }),
    },
  ],
  [
    'a plan with the annual agreement',
    'family',
    'POST subscriptions/1801/change?offeringId=8102-ARS',
    {
      'v2/subscriptionlist': listed(1801, { name: 'Tavik 15 GB', totalInitialData: 15 * GB }),
      'subscriptions/1801/costs': [cost('Tavik 15 GB', 399), cost('Ravizared', -50)],
      'subscriptions/1801/commitmentperiod': '2027-05-12',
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
  [
    'the last of the holiday gifts',
    'private',
    'POST pilvo',
    {
      'notifications/user': { notifications: [] },
      pilvo: expect.objectContaining({ remainingGiftsInBytesList: [] }),
    },
    { recipientMsisdns: ['40001001', '40001002'] },
  ],
])('%s shows wherever it matters once it is delivered, and not before', (_what, key, order, expected, body = null) => {
  const reads = () => Object.fromEntries(Object.keys(expected).map((read) => [read, ask(key, `GET ${read}`)]));
  ask(key, order, body);
  // Compares the whole set, so it is enough here that one of the answers still differs.
  expect(reads()).not.toEqual(expected);
  // Zero makes the waiting order count at once, without any move of the clock.
  settings.deliverAfter = 0;
  expect(reads()).toEqual(expected);
});

const street = { streetAddress: 'Fjellveien 3', postCode: '0184', city: 'Oslo' };

// Each row is one address to read and the changes made to it in turn. A later change has to keep
// what the earlier one set: the second PUT of CFNRY sends only the seconds, and the phone number
// stays. In the whitelist the empty number is dropped, so three entries become two.
test.each<[read: string, changes: [request: string, body: unknown, shows: unknown][]]>([
  [
    'settings/subscriptions/1003/voicewhitelist',
    [
      [
        'POST settings/subscriptions/1003/voicewhitelist',
        { msisdns: ['40001002', '40001009', ''] },
        { whitelist: [{ nickname: 'Pappa' }, { nickname: '' }], remainingChangesAllowedCurrentMonth: 2 },
      ],
      [
        'POST settings/subscriptions/1003/voicewhitelist/40001009/metadata',
        { nickname: 'Mormor', emoji: '' },
        { whitelist: [{ nickname: 'Pappa' }, { nickname: 'Mormor' }] },
      ],
    ],
  ],
  [
    'subscriptions/1001/services/CFNRY',
    [
      [
        'PUT subscriptions/1001/services/CFNRY',
        { phone: '40001002' },
        { attributes: { phone: '40001002', seconds: '25' } },
      ],
      [
        'PUT subscriptions/1001/services/CFNRY',
        { seconds: '15' },
        { attributes: { phone: '40001002', seconds: '15' } },
      ],
    ],
  ],
  [
    'customer',
    [
      ['PUT customer/contactphone', 41112233, { customerPhoneNumber: '41112233', invoiceType: 'email' }],
      [
        'PUT customer/invoiceaddress',
        street,
        { customerPhoneNumber: '41112233', invoiceType: 'paper', invoiceAddress: street },
      ],
    ],
  ],
  [
    'settings/simnicknames',
    [
      ['POST settings/simnicknames', { msisdn: '59010012', nickname: 'Klokke' }, [{ nickname: 'Klokke' }]],
      [
        'POST settings/simnicknames',
        { msisdn: '59010013', nickname: 'Brett' },
        [{ nickname: 'Klokke' }, { nickname: 'Brett' }],
      ],
    ],
  ],
])('%s shows each change in its turn, on top of the one before it', (read, changes) => {
  settings.deliverAfter = 5_000;
  const before = ask('private', `GET ${read}`);
  // Seconds are counted from the start and not from the last move.
  const showAt = (seconds: number) => {
    now.setTime(start + seconds * 1_000);
    return ask('private', `GET ${read}`);
  };
  // With two changes, these are sent at 0 and 3 seconds and take 5 seconds each. Nothing shows at
  // 3 or 4.9 seconds; the first shows at 5 and the second at 8.
  for (const [index, [request, body]] of changes.entries()) {
    expect(showAt(3 * index)).toEqual(before);
    ask('private', request, body);
  }
  expect(showAt(4.9)).toEqual(before);
  for (const [index, [, , shows]] of changes.entries()) expect(showAt(5 + 3 * index)).toMatchObject(shows as object);
});

test('a change that an accepted one rules out is refused before either shows', () => {
  ask('private', 'POST subscriptions/1001/ovrin');
  // The second order is measured against the first, although that isn't delivered yet. The answer
  // below still shows no product, so the conflict can't be read from it.
  expect(() => ask('private', 'POST subscriptions/1001/ovrin')).toThrow('409');
  expect(ask('private', 'GET v2/subscriptions/1001/ovrin').product).toBeNull();
});

const twin = { slaveSimServices: [{ simServiceType: 'sorbel', isEsim: true }] };

// These are refused with 403 because the customer or the plan doesn't allow them, whatever was
// ordered before. The 409 elsewhere is for a clash with an earlier order.
test.each<[what: string, key: string, request: string, body?: unknown]>([
  ['an extra SIM, for a child', 'onetimecode-junior', 'POST subscriptions/1602/slavesimservices', twin],
  ['free calls, for a child', 'onetimecode-junior', 'POST subscriptions/1602/freevoice'],
  ['pay as you go, for who only uses the phone', 'onetimecode', 'POST subscriptions/1601/payasyougo'],
  ['another plan, for who only uses the phone', 'onetimecode', 'POST subscriptions/1601/change?offeringId=8102'],
  ['a second agreement', 'private', 'POST subscriptions/1001/change?offeringId=8102-ARS'],
  ["a barring in place of one that a child's plan sets", 'private', 'POST subscriptions/1003/services/SBAINTNOTEU'],
  ['data abroad, with a plan without a limit', 'private', 'POST subscriptions/1002/dataroamingpackages/9101'],
  ['gifts, with a company plan', 'agreement', 'POST subscriptions/2101/datagift/98765432?bytesToGift=104857600'],
])('%s: what the answers rule out is refused', (_what, key, request, body = null) => {
  expect(() => ask(key, request, body)).toThrow('403');
});

test('whoever confirms a number with its code is its user from then on', () => {
  settings.deliverAfter = 0;
  const mayViewPin = () => ask('unregistered', 'GET subscriptions/2301/simcards')[0].viewPinCodesPermission;
  // Confirming the number changes the obstacle rather than removing it: first the role is missing,
  // and afterwards only the check with BankID is.
  expect(mayViewPin()).toBe('missingRole');
  ask('unregistered', 'POST subscriptions/2301/addToLoggedInUser');
  ask('unregistered', 'POST subscriptions/2301/verify', { verificationCode: '123456' });
  const user = ask('unregistered', 'GET subscriptions/2301/user');
  expect(user).toMatchObject({ name: 'Jonas Bråten', dateOfBirth: '1979-02-11' });
  expect(mayViewPin()).toBe('needsBankIdVerification');
});

test('what can be set on a frozen subscription can be changed once it is reopened', () => {
  settings.deliverAfter = 0;
  // Read anew on each call, so the same two questions can be put before and after the reopening.
  const verdicts = () => [
    ask('statuses', 'GET subscriptions/1101/services/VMS').canChange,
    ask('statuses', 'GET subscriptions/1101/billshock').canChange,
  ];
  expect(verdicts()).toEqual(['invalidSubscriptionStatus', 'invalidSubscriptionStatus']);
  ask('statuses', 'POST subscriptions/1101/unfreeze');
  expect(verdicts()).toEqual(['allowed', 'allowed']);
});

/**
 * Counts from the start, so passDays(8) after passDays(7) means the eighth day, not the fifteenth.
 */
const passDays = (days: number) => now.setTime(start + days * 86_400_000);
const sumOf = (costs: SubscriptionServiceCost[]) =>
  costs.reduce((sum, { servicePrice }) => sum + servicePrice.includingVAT, 0);

// The last number is how many eSIMs the new subscription lists. The start is Tuesday 12 May, and
// the sixth weekday after it is Wednesday the 20th: 13, 14, 15, 18, 19, 20.
test.each([
  ['an eSIM tomorrow', true, '2026-05-13', 1],
  ['a card on the sixth working day', false, '2026-05-20', 0],
])('a number moves once the SIM card can be there: %s; and is in use from then on', (_what, useEsim, first, esims) => {
  // With null the orders keep their own times: here the subscription is listed within 30 seconds,
  // while the number moves only at its porting hour.
  settings.deliverAfter = null;
  const [{ date: portingDate, availableTimes }] = ask('newcomer', `GET availableportingdates?useEsim=${useEsim}`);
  const changePortingTimeRequest = { portingDate, portingTime: availableTimes[0] };
  ask('newcomer', 'POST v4/subscriptions', {
    offeringId: '8102',
    useEsim,
    aNumber: '91234567',
    changePortingTimeRequest,
  });
  now.setTime(start + 30_000);
  const [{ id, status }] = ask('newcomer', 'GET v2/subscriptionlist');
  expect([portingDate, status, ask('newcomer', `GET subscriptions/${id}/esims`).length]).toEqual([
    first,
    'assigning',
    esims,
  ]);

  const porting = `v2/subscriptions/${id}/porting`;
  const [earliest, later] = ask('newcomer', `GET ${porting}/availableportingdates`).availablePortingDates;
  // The dates for moving an existing order must begin where those for a new one did.
  expect(earliest.date).toBe(first);
  ask('newcomer', `POST ${porting}/change`, { portingDate: later.date, portingTime: '11:00' });
  const statusAt = (time: string) => {
    // The porting hour is Norwegian time, two hours ahead of UTC in summer. The status has to turn
    // exactly at 11:00, not a minute before.
    now.setTime(Date.parse(`${later.date}T${time}+02:00`));
    return ask('newcomer', 'GET v2/subscriptionlist')[0].status;
  };
  expect([statusAt('10:59'), statusAt('11:00')]).toEqual(['assigning', 'active']);
});

test('an extra SIM by post is listed once it is there, and can be activated for its own number alone', () => {
  settings.deliverAfter = null;
  const cards = () => ask('esim', 'GET subscriptions/1303/simcards');
  const [main] = cards();
  const twinByPost = { slaveSimServices: [{ simServiceType: 'sorbel', orderSim: true }] };
  ask('esim', 'POST subscriptions/1303/slavesimservices', twinByPost);
  // The first order is still in the post, and already stands in the way of another.
  expect(() => ask('esim', 'POST subscriptions/1303/slavesimservices', twinByPost)).toThrow('409');
  // The card is not listed on day 7 but is on day 8, which is 20 May, the same day that a card
  // sent for a new number can be there.
  passDays(7);
  expect(cards()).toHaveLength(1);
  passDays(8);
  const [, extra] = cards();
  const activate = ({ msisdn }: SimCardInfo) => ask('esim', `POST v2/simcards/${extra.icc}/activate?msisdn=${msisdn}`);
  // The main SIM's own number doesn't fit the extra card, so the pair isn't found. The card's own
  // number goes through.
  expect(() => activate(main)).toThrow('404');
  activate(extra);
});

test('with a running agreement another plan costs what it is offered for', () => {
  settings.deliverAfter = 0;
  // Read before the change, as the offer is for a customer whose agreement still runs. The costs
  // afterwards, with all that ending it adds, must sum up to this price.
  const { price } = ask('private', 'GET subscriptions/1001/change/subscriptionofferings/8102');
  ask('private', 'POST subscriptions/1001/change?offeringId=8102');
  expect(sumOf(ask('private', 'GET subscriptions/1001/costs'))).toBe(price.includingVAT);
});

// The agreement takes 50 off: 599 without it, 549 with it. Ending it leaves no last day either.
test.each([
  ['kept, with what it takes off', false, 549, '2026-06-06'],
  ['ended', true, 599, null],
])('an agreement that is taken over can be %s', (_what, terminateBindings, price, lastDay) => {
  settings.deliverAfter = 0;
  ask('statuses', 'POST changeownership/merge/1190/newownerapprove', { terminateBindings });
  expect(sumOf(ask('statuses', 'GET subscriptions/1190/costs'))).toBe(price);
  expect(ask('statuses', 'GET subscriptions/1190/commitmentperiod')).toBe(lastDay);
});

test('a company that cancels its second twin SIM keeps the first', () => {
  settings.deliverAfter = 0;
  const cards = () => ask('business', 'GET subscriptions/2001/simcards');
  const before = cards();
  const icc = '89470000000000000001';
  ask('business', 'POST subscriptions/2001/slavesimservices', {
    slaveSimServices: [{ simServiceType: 'sorbel', icc }],
  });
  const second = cards().find((card: { icc: string }) => card.icc === icc);
  // The new SIM must have a number of its own, or cancelling it could hit the first twin.
  expect(before.map(({ msisdn }: { msisdn: string }) => msisdn)).not.toContain(second.msisdn);
  ask('business', `DELETE subscriptions/2001/slavesimservices/${second.serviceId}`);
  // Compares whole cards in their order, so the first twin has to come through unchanged.
  expect(cards()).toEqual(before);
});

test('what is ordered now changes no invoice of a past month', () => {
  const invoices = ask('private', 'GET invoices');
  const { totalCost } = ask('private', 'GET costs');
  // Begins again with fresh data, so that the invoices are worked out with the order in place and
  // not merely repeated from the reading above.
  startAnew();
  ask('private', 'POST subscriptions/1001/topups/TOPUP1');
  settings.deliverAfter = 0;
  // 79 is the price of the top-up, which belongs to the current month alone.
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
  // Without this count, ids that match nothing would leave an empty list and a sum of 0 to compare
  // with.
  expect(members).toHaveLength(3);
  expect(totalCost).toBe(members.reduce((sum: number, { cost }: { cost: number }) => sum + cost, 0));
});
