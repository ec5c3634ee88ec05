import assert from 'node:assert/strict';
import { after, before, it } from 'node:test';
import type { Page } from 'playwright-core';
import { type App, startApp } from './app';

let app: App;
before(async () => {
  app = await startApp();
});
after(async () => {
  await app?.stop();
});

interface Screen {
  path: string;
  /** Something that it shows when all goes well. */
  shows: string | RegExp;
  /** What the screen is about: it has to say so when this has failed. */
  read?: string;
  /** What it may say when that holds nothing. */
  none?: string;
  /** What it goes without when no answer ever comes. */
  extras?: string[];
}

const of1001 = '?subscriptionId=1001';
const feed: Screen = { path: '/feed', shows: 'Usage' };
const screens: Screen[] = [
  feed,
  { path: '/settings', shows: 'Change password', extras: ['customer', 'consents/viewconsents'] },
  {
    path: `/settings/services${of1001}`,
    shows: 'Change user',
    extras: ['subscriptions/1001', 'subscriptions/1001/commitmentperiod', 'subscriptions/1001/zurezerada'],
  },
  {
    path: `/usage/widget/subscription${of1001}`,
    shows: 'Rolled over',
    read: 'v2/subscriptions/1001/dataquota',
  },
  {
    path: `/products/topups${of1001}`,
    shows: '149 kr',
    read: 'subscriptions/1001/topups',
    none: 'data available',
  },
  {
    path: `/products/ovrin${of1001}`,
    shows: 'Activate Ovrin',
    read: 'v2/subscriptions/1001/ovrin',
    none: "can't be combined",
  },
  {
    path: `/products/offerings/change${of1001}`,
    shows: 'Tavik 15 GB',
    read: 'subscriptions/1001/change/subscriptionofferings',
  },
  {
    path: `/products/dataroamingpackages${of1001}`,
    shows: 'USA and Canada 5 GB',
    read: 'subscriptions/1001/dataroamingpackages',
  },
  {
    path: `/products/simbinding${of1001}`,
    shows: 'Renew Ravizared',
    read: 'subscriptions/1001/zurezerada',
    none: 'could not find any',
  },
  {
    path: `/services/gifting${of1001}`,
    shows: 'Enter phone number',
    read: 'v2/subscriptions/1001/dataquota',
    none: 'You cannot gift',
  },
  {
    path: `/settings/sim${of1001}`,
    shows: 'Main SIM',
    read: 'subscriptions/1001/simcards',
    none: 'Extra SIM',
  },
  {
    path: '/subscriptions/tavikjunior?subscriptionId=1003',
    shows: 'Mamma',
    read: 'settings/subscriptions/1003/voicewhitelist',
    extras: ['subscriptions/1003/change/subscriptionofferings/recommended'],
  },
  {
    path: '/invoices',
    shows: 'December',
    read: 'invoices',
    none: 'Invoice settings',
    extras: ['invoices/balance'],
  },
  { path: '/settings/consents', shows: 'News and offers', read: 'v3/consents', none: 'no consents to manage' },
];

const wrongAnswers = {
  'a message alone': { json: { message: 'Too many requests' } },
  'a failure': { status: 500, json: { message: 'NullReferenceException' } },
  nothing: { json: null },
  'a web page': { contentType: 'text/html', body: '<!doctype html><title>Log in to the network</title>' },
};
type Wrong = keyof typeof wrongAnswers | 'silence';
const kinds = Object.keys(wrongAnswers) as Wrong[];

interface Visit {
  name: string;
  screen: Screen;
  /** What is wrong with the answer to this read; nothing when it is as usual. */
  wrongFor(read: string): Wrong | undefined;
}

/** Without these nobody knows whose screens to show, so they go wrong one at a time. */
const neededByAll = ['user', 'settings', 'v2/subscriptionlist'];
const startVisits: Visit[] = neededByAll.flatMap((needed) =>
  kinds.map((kind) => ({
    name: `/feed with ${kind} for ${needed}`,
    // A list of nothing is what somebody without a subscription gets.
    screen: kind === 'nothing' ? { ...feed, shows: /Usage|Do you have a subscription/ } : feed,
    wrongFor: (read) => (read === needed ? kind : undefined),
  })),
);

const sumOfLetters = (text: string) => [...text].reduce((sum, letter) => sum + letter.charCodeAt(0), 0);
const turns = [...kinds, undefined];
/**
 * From round to round each read gets another wrong answer, or the right one: if all failed at once, what needs
 * several of them would never be drawn. A screen with a `read` of its own skips the last round, in which that would be
 * right.
 */
const screenVisits: Visit[] = turns.flatMap((kind, round) =>
  screens
    .filter(({ read }) => kind || !read)
    .map((screen) => ({
      name: `${screen.path} in round ${round + 1}`,
      screen,
      wrongFor: (read) => {
        if (neededByAll.includes(read)) return undefined;
        return read === screen.read ? kind : turns[(sumOfLetters(read) + round) % turns.length];
      },
    })),
);

const silentVisits: Visit[] = screens
  .filter(({ extras }) => extras)
  .map((screen) => ({
    name: `${screen.path} with silence`,
    screen: { ...screen, read: undefined },
    wrongFor: (read) => (screen.extras?.includes(read) ? 'silence' : undefined),
  }));

const failure = /error|wrong|unable|try again/i;
const nonsense = /\b(undefined|NaN|null)\b|\[object |doctype|NullReference|status code/;

/** What is wrong with the screen, if anything. */
async function look(page: Page, { screen, wrongFor }: Visit): Promise<string | undefined> {
  const { path, read, shows, none } = screen;
  const wrong = read && wrongFor(read);
  let wanted = page.getByText(failure);
  if (!wrong || wrong === 'nothing') wanted = wanted.or(page.getByText(shows));
  if (wrong === 'nothing' && none) wanted = wanted.or(page.getByText(none));
  await page.goto(app.origin + path);
  try {
    await wanted.filter({ visible: true }).first().waitFor();
  } catch {
    return `says nothing of what failed, but "${(await page.locator('body').innerText()).replace(/\s+/g, ' ').slice(0, 120)}"`;
  }
  const found = (await page.locator('body').innerText()).match(nonsense);
  if (found) return `shows "${found[0]}"`;
  try {
    await page.getByTestId('customerService').click();
    await page.getByRole('heading', { name: 'Support', exact: true }).waitFor();
  } catch {
    return 'can not be left';
  }
  return undefined;
}

async function visitAll(visits: Visit[], problems: string[]) {
  const page = await app.signIn('private', { deviceScaleFactor: 1, reducedMotion: 'reduce' });
  await page.getByTestId('feedScrollView').waitFor();
  let current: Visit | undefined;
  const reads = new Map<string, Wrong>();
  const tell = (problem: string) =>
    problems.push(`${current?.name} ${problem} (${[...reads].map((one) => one.join(': ')).join(', ')})`);
  page.on('pageerror', (error) => tell(`failed with ${error}`));
  // React logs a component that throws, even when the app has caught the error.
  page.on('console', (message) => {
    if (message.type() === 'error' && /^(\w*Error|Error):/.test(message.text()))
      tell(`threw ${message.text().split('\n')[0]}`);
  });
  const api = app.operator.urls.API_BASE_URL;
  await page.route(`${api}**`, (route) => {
    const read = route.request().url().slice(api.length).replace(/\?.*/, '').toLowerCase();
    const wrong = route.request().method() === 'GET' ? current?.wrongFor(read) : undefined;
    if (!wrong) return route.fallback();
    reads.set(read, wrong);
    if (wrong === 'silence') return undefined;
    return route.fulfill({ ...wrongAnswers[wrong], headers: { 'access-control-allow-origin': '*' } });
  });
  // More than a few problems tell little, and take long.
  for (let next = visits.shift(); next && problems.length < 10; next = visits.shift()) {
    current = next;
    reads.clear();
    const problem = await look(page, next);
    if (problem) tell(problem);
  }
}

it('every screen stands, says what failed and can be left, whatever is answered', async () => {
  const visits = [...startVisits, ...silentVisits, ...screenVisits];
  const problems: string[] = [];
  await Promise.all([1, 2, 3, 4].map(() => visitAll(visits, problems)));
  assert.deepEqual(problems, []);
});
