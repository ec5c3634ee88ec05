import { navigationRef } from '@/foundation/navigation';
import { addressTags } from '../contract/addressTags';
import { tags as allTags, type Tag } from '../contract/tags';
import { baseUrl, isAbsoluteAddress } from '../http/http';

/** Nearly every order for a subscription changes something here. */
const overviews = ['SubscriptionList', 'Subscription', 'Costs', 'Family', 'Gifting', 'Notification'] satisfies Tag[];

/** What changes with the plan, and with the annual agreement, which can be renewed with another plan. */
const ofPlan = [
  ...overviews,
  'ChangeSubscription',
  'Service',
  'Ovrin',
  'Topup',
  'Usage',
  'Zurezerada',
  'Emoji',
] satisfies Tag[];

/** What changes with the user of a phone: which plans it can have, for one, and who may see its PIN. */
const ofUser = [...overviews, 'ChangeSubscription', 'Sim', 'Network'] satisfies Tag[];

/** All that can be loaded again at any time; `BankId` would make the customer begin her identification anew. */
export const renewableTags: readonly Tag[] = allTags.filter((tag) => tag !== 'BankId');

/** What the operator counts by the month, and what can change with a new one. */
export const monthlyTags = [
  ...ofPlan,
  'Billshock',
  'FreeVoice',
  'Invoice',
  'PayAsYouGo',
  'RoamingPackage',
] satisfies Tag[];

/** By the tag of a change: what has to be loaded again beside that tag. The only list of this kind. */
const alsoOld: Partial<Record<Tag, readonly Tag[]>> = {
  AddSubscription: [...ofUser, 'SubscriptionUser', 'Settings'],
  Billshock: ['RoamingPackage'],
  ChangeSubscription: ofPlan,
  Consent: ['Notification'],
  Customer: ['User'],
  FreeVoice: [...overviews, 'Service'],
  Gifting: ['SubscriptionList', 'Subscription', 'Usage', 'Family', 'Notification'],
  Kyc: [...overviews, 'Customer', 'User', 'SubscriptionUser'],
  NewSubscription: ['SubscriptionList', 'Logistics', 'Costs', 'Family', 'Settings', 'Customer', 'Consent', 'Network'],
  Ovrin: [...overviews, 'Usage', 'ChangeSubscription'],
  PayAsYouGo: ['SubscriptionList', 'Subscription', 'Usage'],
  Porting: ['SubscriptionList', 'Sim', 'Logistics'],
  RoamingPackage: [...overviews, 'Usage'],
  Service: ['Subscription', 'Costs', 'RoamingPackage'],
  Sim: ['SubscriptionList', 'Subscription', 'Logistics'],
  Subscription: [...ofPlan, 'Sim', 'Logistics', 'RoamingPackage', 'Billshock'],
  SubscriptionOwner: ['SubscriptionList', 'Costs', 'Family', 'Customer', 'Settings', 'Notification', 'Network'],
  SubscriptionService: [...overviews, 'Service'],
  SubscriptionUser: [...ofUser, 'User'],
  Topup: [...overviews, 'Usage'],
  User: ['Customer'],
  ValueAddedServices: ['Costs'],
  Zurezerada: ofPlan,
};

type Mark = 'only asks' | 'changes nothing shown';

/**
 * Requests that are sent like changes but aren't quite, by the end of their address. One that only asks makes nothing,
 * so a lost answer to it needs no warning. One that changes nothing shown has nothing loaded again. The only list of
 * this kind.
 */
const exceptions: [end: RegExp, ...marks: Mark[]][] = [
  [/(check-new-state|has-appeared-in-data-breach)$/, 'only asks', 'changes nothing shown'],
  // Asks for the page to pay on. Things are still loaded again afterwards, so that what is bought there appears.
  [/upfront-payment$/, 'only asks'],
  [/(push\/token|settings\/language|customerservicechat|paynow\/log|dismiss(\/[^/]+)?)$/, 'changes nothing shown'],
];

const isMarked = (url: string, mark: Mark) =>
  exceptions.some(([end, ...marks]) => marks.includes(mark) && end.test(url.split('?')[0] ?? ''));

export const onlyAsks = (url: string): boolean => isMarked(url, 'only asks');

/** When to load again, as the operator shows most changes late. Screens show the accepted value for 300 seconds. */
const renewalDelaysMs = [5_000, 20_000, 60_000, 180_000];
/** Just before those 300 seconds end, also for the screen that has sent the change: it would turn back to old data. */
const lastRenewalMs = 290_000;

interface Branch {
  readonly [segment: string]: Tag | Branch;
}

/** The addresses of the contract, and those that it leaves out. */
const tree: Branch = {
  ...addressTags,
  v2: { ...addressTags.v2, notifications: 'Notification' },
  changeownership: 'SubscriptionOwner',
  pilvo: 'Gifting',
};

/** The tag that the contract gives an address; none for an address of another server or outside the contract. */
export function tagOf(url: string): Tag | undefined {
  const [address = ''] = url.replace(baseUrl, '').split('?');
  if (isAbsoluteAddress(address)) return undefined;
  let branch = tree;
  let tag: Tag | undefined;
  for (const segment of address.toLowerCase().split('/').filter(Boolean)) {
    const next = branch[segment] ?? branch['*'];
    if (!next) return tag;
    if (typeof next === 'string') return next;
    branch = next;
    const own = branch[''];
    if (typeof own === 'string') tag = own;
  }
  return tag;
}

let collectedTags: Set<Tag> | undefined;

/** Called as a request is sent that reads something: `watchReads` collects its tag. */
export function noteRead(url: string): void {
  const tag = collectedTags && tagOf(url);
  if (tag) collectedTags?.add(tag);
}

/** Runs the function, and collects the tags of all requests that it sends before its first `await`. */
export function watchReads<Result>(run: () => Result): { result: Result; tags: ReadonlySet<Tag> } {
  const outer = collectedTags;
  const tags = new Set<Tag>();
  collectedTags = tags;
  try {
    return { result: run(), tags };
  } finally {
    collectedTags = outer;
  }
}

/** Where and when a change was sent. */
export interface Change {
  /** The route key of the screen that the customer was on. */
  sentFrom?: string;
  sentAt: number;
}

/** Called as a change is sent, by `apiRequest` and by generated mutations. */
export const beginChange = (): Change => ({
  sentFrom: navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined,
  sentAt: performance.now(),
});

type Listener = (tags: readonly Tag[], change?: Change) => void;
const listeners = new Set<Listener>();

/** Calls the listener with the tags of everything that has to be loaded again. */
export function onRenewTags(listener: Listener): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Loads again what screens show under these tags. Answers that no screen shows are forgotten. */
export function renewTags(tags: readonly Tag[], change?: Change): void {
  for (const listener of listeners) listener(tags, change);
}

/** By the address of the change: a second one to the same address begins the delays anew. */
const renewalTimers = new Map<string, ReturnType<typeof setTimeout>[]>();

/** Called for every accepted POST, PUT and DELETE. Loads again what that makes old, now and after each delay. */
export function noteChange(url: string, change = beginChange()): void {
  const tag = isMarked(url, 'changes nothing shown') ? undefined : tagOf(url);
  if (!tag) return;
  const tags = [tag, ...(alsoOld[tag] ?? [])];
  renewalTimers.get(url)?.forEach(clearTimeout);
  renewalTimers.set(url, [
    ...renewalDelaysMs.map((delay) => setTimeout(renewTags, delay, tags, change)),
    setTimeout(renewTags, lastRenewalMs, tags, { ...change, sentFrom: undefined }),
  ]);
  renewTags(tags, change);
}

/** The same for a change whose answer was lost: it may have been made. Its own screen loads again, too, to find out. */
export const noteLostChange = (url: string, { sentAt }: Change): void => noteChange(url, { sentAt });

/** After a restart only the times of earlier changes are known, in epoch milliseconds: everything is loaded again. */
export function resumeChanges(times: readonly number[]): void {
  const now = Date.now();
  const seconds = new Set(times.map((time) => Math.ceil(time / 1_000) * 1_000));
  const delays = [...seconds].flatMap((time) => [...renewalDelaysMs, lastRenewalMs].map((delay) => time + delay - now));
  const timers = delays.filter((delay) => delay > 0).map((delay) => setTimeout(renewTags, delay, renewableTags));
  renewalTimers.set('before the restart', timers);
}

/** Twice: a device that has just woken up has no connection for a moment. */
const afterEndMs = [100, 10_000];

/** Loads everything again once a price or an accepted value has run out. Calls shortly after each other share this. */
export function renewAll(): void {
  renewalTimers.get('after an end')?.forEach(clearTimeout);
  renewalTimers.set(
    'after an end',
    afterEndMs.map((delay) => setTimeout(renewTags, delay, renewableTags)),
  );
}

/** For the logout: what one customer has changed must not make the app load anything for the next. */
export function forgetChanges(): void {
  for (const timers of renewalTimers.values()) timers.forEach(clearTimeout);
  renewalTimers.clear();
}
