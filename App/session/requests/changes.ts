import { navigationRef } from '@/foundation/navigation';
import { addressTags } from '../contract/addressTags';
import { tags as allTags, type Tag } from '../contract/tags';
import { baseUrl, isAbsoluteAddress } from '../http/http';

/** Nearly all that is ordered for a subscription shows here. */
const overviews = ['SubscriptionList', 'Subscription', 'Costs', 'Family', 'Gifting', 'Notification'] satisfies Tag[];

/** An annual agreement can be renewed with another plan. */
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

/** Who uses a phone decides which plans it can have, and who may see its PIN. */
const ofUser = [...overviews, 'ChangeSubscription', 'Sim', 'Network'] satisfies Tag[];

/** All that may change without the customer. What BankID tells holds for one identification, and must not begin anew. */
export const renewable: readonly Tag[] = allTags.filter((tag) => tag !== 'BankId');

/** What the operator counts by the month, and what can change with a new one. */
export const ofMonth = [...ofPlan, 'Billshock', 'FreeVoice', 'Invoice', 'PayAsYouGo', 'RoamingPackage'] satisfies Tag[];

/** What else a change makes old, beside everything under its own tag. The only list of this kind. */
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
 * What is sent as a change and isn't quite one, by the end of its address. After what only asks, nothing was made whose
 * answer got lost; after what changes nothing shown, nothing is loaded again. The only list of this kind.
 */
const exceptions: [end: RegExp, ...marks: Mark[]][] = [
  [/(check-new-state|has-appeared-in-data-breach)$/, 'only asks', 'changes nothing shown'],
  // What was paid for appears with the reloads.
  [/upfront-payment$/, 'only asks'],
  [/(push\/token|settings\/language|customerservicechat|paynow\/log|dismiss(\/[^/]+)?)$/, 'changes nothing shown'],
];

const isMarked = (url: string, mark: Mark) =>
  exceptions.some(([end, ...marks]) => marks.includes(mark) && end.test(url.split('?')[0] ?? ''));

export const onlyAsks = (url: string): boolean => isMarked(url, 'only asks');

/** The operator shows most changes only after a while. What was accepted stands in its place for 300 seconds. */
const laterMs = [5_000, 20_000, 60_000, 180_000];
/** Just before that ends nothing is spared, so that no screen turns back to what was there before. */
const lastMs = 290_000;

interface Branch {
  readonly [segment: string]: Tag | Branch;
}

/** The contract, and what it leaves out. */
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

let reads: Set<Tag> | undefined;

/** Called by whatever asks the operator for something, as it begins. */
export function noteRead(url: string): void {
  const tag = reads && tagOf(url);
  if (tag) reads?.add(tag);
}

/** Runs the function, and tells the tags of what it asks for at once. */
export function watchReads<Result>(run: () => Result): { result: Result; tags: ReadonlySet<Tag> } {
  const outer = reads;
  const tags = new Set<Tag>();
  reads = tags;
  try {
    return { result: run(), tags };
  } finally {
    reads = outer;
  }
}

/** Where and when a change was sent. */
export interface Change {
  /** The key of the screen in front. */
  sentFrom?: string;
  sentAt: number;
}

/** Called by both request paths as they send. */
export const beginChange = (): Change => ({
  sentFrom: navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined,
  sentAt: performance.now(),
});

type Listener = (tags: readonly Tag[], change?: Change) => void;
const listeners = new Set<Listener>();

/** Told of what has grown old. */
export function onGrownOld(listener: Listener): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Loads again what is shown of these; whatever else is known of them is forgotten. */
export function renewTags(tags: readonly Tag[], change?: Change): void {
  for (const listener of listeners) listener(tags, change);
}

/** By the address of the change, so that the newest of several equal ones decides. */
const later = new Map<string, ReturnType<typeof setTimeout>[]>();

/** Called by both request paths for every accepted POST, PUT and DELETE. */
export function noteChange(url: string, change = beginChange()): void {
  const tag = isMarked(url, 'changes nothing shown') ? undefined : tagOf(url);
  if (!tag) return;
  const tags = [tag, ...(alsoOld[tag] ?? [])];
  later.get(url)?.forEach(clearTimeout);
  later.set(url, [
    ...laterMs.map((delay) => setTimeout(renewTags, delay, tags, change)),
    setTimeout(renewTags, lastMs, tags, { ...change, sentFrom: undefined }),
  ]);
  renewTags(tags, change);
}

/** The same for one whose answer was lost: it may have been made, and the screen that has sent it doesn't know either. */
export const noteLostChange = (url: string, { sentAt }: Change): void => noteChange(url, { sentAt });

/** After a restart all that is known of earlier changes is when they were made, in epoch milliseconds. */
export function resumeChanges(times: readonly number[]): void {
  const now = Date.now();
  const seconds = new Set(times.map((time) => Math.ceil(time / 1_000) * 1_000));
  const delays = [...seconds].flatMap((time) => [...laterMs, lastMs].map((delay) => time + delay - now));
  const timers = delays.filter((delay) => delay > 0).map((delay) => setTimeout(renewTags, delay, renewable));
  later.set('before the restart', timers);
}

/** A device that has just woken up has no connection for a moment. */
const afterEndMs = [100, 10_000];

/**
 * For what time alone has made old: a price, or what no longer stands in the place of the operator's answers. Once for
 * all that ends together.
 */
export function renewAfterEnd(): void {
  later.get('after an end')?.forEach(clearTimeout);
  later.set(
    'after an end',
    afterEndMs.map((delay) => setTimeout(renewTags, delay, renewable)),
  );
}

/** For the logout: nothing is renewed for the next person. */
export function forgetChanges(): void {
  for (const timers of later.values()) timers.forEach(clearTimeout);
  later.clear();
}
