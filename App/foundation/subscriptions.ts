import { parseISO } from 'date-fns/parseISO';
import { formatName, formatPhoneNumber, preventBreakOnWhitespace } from './formatting';
import type { Capability, SubscriptionDataQuota, SubscriptionListService, SubscriptionUserSettings } from './records';
import {
  CapabilityType,
  OfferingType,
  SubscriptionType as PlanFamily,
  ProductType,
  RolloverGiftingCapabilities,
  SimBindingProperty,
  type SubscriptionStatus,
  SubscriptionTypeName,
  subscriptionStatuses,
} from './vocabulary';

/**
 * What the rules read of a subscription, be it a list entry or the detailed record. The server's words are plain
 * texts here: one that the app does not know matches no rule.
 */
export interface SubscriptionFields {
  id?: number;
  msisdn?: string | null;
  name?: string | null;
  username?: string | null;
  subscriptionTypeName?: string | null;
  status?: string | null;
  productType?: string | null;
  subscriptionType?: string | null;
  isSupportedBySelfService?: boolean | null;
  isBusinessSubscription?: boolean | null;
  isSubscriptionOwner?: boolean | null;
  isSubscriptionUser?: boolean | null;
  isPrioritySubscription?: boolean | null;
  isSecret?: boolean | null;
  rolloverGiftingCapabilities?: string | null;
  activationDate?: string | null;
  portingTimeUtc?: string | null;
  upperAgeLimit?: number | null;
}

type Subscription = SubscriptionFields | null | undefined;
type List<T> = readonly T[] | null | undefined;
type Settings = List<SubscriptionUserSettings>;

const hasStatus = (subscription: Subscription, ...statuses: SubscriptionStatus[]): boolean =>
  statuses.some((status) => status === subscription?.status);

// Status

export const isSubscriptionActive = (subscription: Subscription): boolean =>
  hasStatus(subscription, 'active', 'modifyPending', 'changePending');

export const isSubscriptionActivating = (subscription: Subscription): boolean => hasStatus(subscription, 'assigning');

export const isSubscriptionActiveOrActivating = (subscription: Subscription): boolean =>
  isSubscriptionActive(subscription) || isSubscriptionActivating(subscription);

export const isSubscriptionFrozen = (subscription: Subscription): boolean =>
  hasStatus(subscription, 'frozen', 'lostStolenFrozen');

export const isBarred = (subscription: Subscription): boolean =>
  hasStatus(subscription, 'frozen', 'suspended', 'lostStolenFrozen');

export const shouldPresentUnfreezeOption = (subscription: Subscription): boolean =>
  hasStatus(subscription, 'frozen') && !subscription?.isBusinessSubscription && !subscription?.isPrioritySubscription;

export const canUnfreezeSubscription = (subscription: Subscription): boolean =>
  shouldPresentUnfreezeOption(subscription) && !!subscription?.isSubscriptionOwner;

// Plans

export const isVoiceSubscription = (subscription: Subscription): boolean =>
  subscription?.productType === ProductType.Voice;

export const isMbbSubscription = (subscription: Subscription): boolean => subscription?.productType === ProductType.MBB;

export const isTavikJuniorSubscription = (planFamily: string | null | undefined): boolean =>
  planFamily === PlanFamily.Nubo;

export const isUnlimitedSubscription = (planFamily: string | null | undefined): boolean =>
  planFamily === PlanFamily.Unlimited;

export const isMbbWeekly = (planName: string | null | undefined): boolean =>
  planName === SubscriptionTypeName.MbbWeekly;

/** Whether the data at full speed is used up. Another active cap doesn't mean that: many plans have one. */
export const isThrottled = ({ speedCap }: Pick<SubscriptionDataQuota, 'speedCap'>): boolean =>
  !!speedCap?.hasActiveSpeedCap && speedCap.currentSpeedCapInMbps === speedCap.speedCapWhenThrottled;

export function getSubscriptionClassifications(subscription: Subscription) {
  return {
    isVoiceSubscription: isVoiceSubscription(subscription),
    isMBBSubscription: isMbbSubscription(subscription),
    isTavikJuniorSubscription: isTavikJuniorSubscription(subscription?.subscriptionType),
  };
}

export function getNetflixService<T extends Pick<SubscriptionListService, 'id'>>(
  subscription: { services?: List<T> } | null | undefined,
): T | undefined {
  return subscription?.services?.find(({ id }) => id.toLowerCase() === 'netflix');
}

// Roles and what they allow

const canReceiveData = (subscription: Subscription): boolean =>
  subscription?.rolloverGiftingCapabilities === RolloverGiftingCapabilities.DonateAndReceive ||
  subscription?.rolloverGiftingCapabilities === RolloverGiftingCapabilities.ReceiveOnly;

export const isRolloverGiftingEnabled = (subscription: Subscription): boolean =>
  subscription?.rolloverGiftingCapabilities === RolloverGiftingCapabilities.DonateAndReceive ||
  subscription?.rolloverGiftingCapabilities === RolloverGiftingCapabilities.DonateOnly;

export const isValidGiftRequester = (subscription: Subscription): boolean =>
  !!subscription?.isSubscriptionUser && canReceiveData(subscription);

export const isEligibleForChangeOwnershipSplit = (subscription: Subscription): boolean =>
  isSubscriptionActive(subscription) &&
  !!subscription?.isSubscriptionUser &&
  !subscription.isSubscriptionOwner &&
  !subscription.isBusinessSubscription;

export const isEligibleForChangeOwnershipMerge = (subscription: Subscription): boolean =>
  isSubscriptionActive(subscription) && !!subscription?.isSubscriptionOwner && !subscription.isBusinessSubscription;

export const isActiveB2BSubscription = (subscription: Subscription): boolean =>
  !!subscription?.isSupportedBySelfService &&
  !!subscription.isBusinessSubscription &&
  !!subscription.isSubscriptionUser &&
  isVoiceSubscription(subscription) &&
  isSubscriptionActive(subscription);

export const canFetchEsimOrders = (subscription: Subscription): boolean =>
  !subscription?.isPrioritySubscription &&
  isVoiceSubscription(subscription) &&
  isSubscriptionActiveOrActivating(subscription);

export const canShowDetailedUsage = (subscription: Subscription): boolean =>
  isVoiceSubscription(subscription) && !!subscription?.isSubscriptionUser;

/** True as long as the subscription is not known. */
export const canHaveVoiceRoamingPackage = (subscription: Subscription): boolean =>
  !isTavikJuniorSubscription(subscription?.subscriptionType) && !isMbbSubscription(subscription);

/** Whether the cost-limiting barring services are offered. */
export const shouldDisplayClbs = (subscription: Subscription): boolean =>
  (subscription?.upperAgeLimit ?? 0) > 0 && !isTavikJuniorSubscription(subscription?.subscriptionType);

// Lists

export const hasMinimumOneVoiceB2C = (subscriptions: List<SubscriptionFields>): boolean =>
  !!subscriptions?.some((subscription) => isVoiceSubscription(subscription) && !subscription.isBusinessSubscription);

export const findSubscriptionById = <T extends SubscriptionFields>(
  subscriptions: List<T>,
  id: number | null | undefined,
): T | undefined => subscriptions?.find((subscription) => subscription.id === id);

export const findSubscriptionByMsisdn = <T extends SubscriptionFields>(
  subscriptions: List<T>,
  msisdn: string | null | undefined,
): T | undefined => subscriptions?.find((subscription) => subscription.msisdn === msisdn);

export const filterActiveSubscriptions = <T extends SubscriptionFields>(subscriptions: readonly T[]): T[] =>
  subscriptions.filter(isSubscriptionActive);

export const filterSupportedSubscriptions = <T extends SubscriptionFields>(subscriptions: List<T>): T[] | undefined =>
  subscriptions?.filter((subscription) => subscription.isSupportedBySelfService);

export const filterActiveAndSupportedSubscriptions = <T extends SubscriptionFields>(subscriptions: List<T>): T[] =>
  filterActiveSubscriptions(filterSupportedSubscriptions(subscriptions) ?? []);

export const filterB2BSubscriptions = <T extends SubscriptionFields>(subscriptions: readonly T[]): T[] =>
  subscriptions.filter((subscription) => subscription.isBusinessSubscription);

export const filterValidGiftRecipients = <T extends SubscriptionFields>(subscriptions: List<T>): T[] =>
  filterActiveSubscriptions(subscriptions ?? []).filter(
    (subscription) => !subscription.isBusinessSubscription && !subscription.isSecret && canReceiveData(subscription),
  );

/** The user's own order first, then the rest as listed. */
export function sortSubscriptions<T extends SubscriptionFields>(subscriptions: List<T>, settings: Settings): T[] {
  // Reversed, so that of several entries for a subscription the first one counts.
  const orders = new Map<unknown, number | undefined>(
    settings?.map(({ subscriptionId, order }) => [subscriptionId, order] as const).reverse(),
  );
  const position = ({ id }: T) => {
    const order = orders.get(id) ?? -1;
    return order >= 0 ? order : Number.MAX_VALUE;
  };
  return [...(subscriptions ?? [])].sort((a, b) => position(a) - position(b));
}

// Names

const settingsOf = (settings: Settings, subscriptionId: number | null | undefined) =>
  settings?.find((entry) => entry.subscriptionId === subscriptionId);

export const getNicknameFromUserSettings = (settings: Settings, subscriptionId: number | null | undefined): string =>
  settingsOf(settings, subscriptionId)?.nickname || '';

export const getEmojiFromUserSettings = (settings: Settings, subscriptionId: number | null | undefined): string =>
  settingsOf(settings, subscriptionId)?.emoji || '';

export function getSubscriptionDisplayName(
  settings: Settings,
  subscription: SubscriptionFields,
  withoutEmoji = false,
): string {
  const name =
    getNicknameFromUserSettings(settings, subscription.id) ||
    formatName(subscription.username) ||
    formatPhoneNumber(subscription.msisdn) ||
    subscription.name ||
    subscription.subscriptionTypeName ||
    '';
  const emoji = withoutEmoji ? '' : getEmojiFromUserSettings(settings, subscription.id);
  return emoji ? preventBreakOnWhitespace(`${emoji} `) + name : name;
}

export function getSubscriptionDisplayNameWithPhoneNumber(
  settings: Settings,
  subscription: SubscriptionFields,
  withoutEmoji = false,
): string {
  const number = preventBreakOnWhitespace(formatPhoneNumber(subscription.msisdn));
  return `${number} - ${getSubscriptionDisplayName(settings, subscription, withoutEmoji)}`;
}

/** The label of every status, from the string table's section `Commons`. */
export function subscriptionStatusLiteralMap(commons: {
  subscription: { statuses: Record<SubscriptionStatus, string> };
}): Map<SubscriptionStatus, string> {
  return new Map(subscriptionStatuses.map((status) => [status, commons.subscription.statuses[status]]));
}

// New subscriptions

const day = 24 * 60 * 60_000;

/** Activated or ported in, whichever came later, less than a day ago. */
export function isSubscriptionNew({ activationDate, portingTimeUtc }: SubscriptionFields): boolean {
  const activated = parseISO(activationDate ?? '').getTime();
  const began = portingTimeUtc ? Math.max(activated, parseISO(portingTimeUtc).getTime()) : activated;
  return Date.now() - began < day;
}

// The SIM-binding agreement

export const getCapabilityProperties = ({ properties }: Pick<Capability, 'properties'>): Record<string, string> =>
  Object.fromEntries((properties ?? []).map(({ key, value }) => [key, value]));

export const getCapabilityValue = ({ capability, value }: Pick<Capability, 'capability' | 'value'>): boolean | null =>
  capability === CapabilityType.SimBinding ? value === 'true' : null;

export const getSimBindingCapability = (capabilities: List<Capability>): Capability | undefined =>
  capabilities?.find(({ capability }) => capability === CapabilityType.SimBinding);

/** Whole kroner a month; not a number when the agreement names none. */
export function getSimBindingDiscountDirectly(capability: Capability | null | undefined): number {
  if (capability?.capability !== CapabilityType.SimBinding) return 0;
  return Number.parseInt(getCapabilityProperties(capability)[SimBindingProperty.DiscountIncludingVAT] ?? '', 10);
}

// Words for analytics

export const SubscriptionOwner = { Owner: 'Owner', User: 'User', NA: 'N/A' } as const;
/** The segment, not the plan family of the same name in the vocabulary. */
export const SubscriptionType = { B2B: 'B2B', B2C: 'B2C' } as const;

export const getSubscriptionRoles = (subscription: Subscription) => ({
  isSubscriptionUser: subscription?.isSubscriptionUser,
  isSubscriptionOwner: subscription?.isSubscriptionOwner,
  isBusinessSubscription: subscription?.isBusinessSubscription,
});

export function getRoleString(subscription: Subscription): string {
  if (subscription?.isSubscriptionUser) return SubscriptionOwner.User;
  return subscription?.isSubscriptionOwner ? SubscriptionOwner.Owner : SubscriptionOwner.NA;
}

export const getSubscriptionTypeString = (subscription: Subscription): string =>
  subscription?.isBusinessSubscription ? SubscriptionType.B2B : SubscriptionType.B2C;

// No screen uses the ones below.

export const isTavikJuniorPremiumSubscription = (planFamily: string | null | undefined): boolean =>
  planFamily === OfferingType.TavikJuniorPremium;

export const isMbbOnly = (subscriptions: List<SubscriptionFields>): boolean =>
  !!subscriptions?.every(isMbbSubscription);

export const isVoiceOnly = (subscriptions: List<SubscriptionFields>): boolean =>
  !!subscriptions?.every(isVoiceSubscription);

export const filterActiveB2BSubscription = <T extends SubscriptionFields>(subscriptions: List<T>): T[] | undefined =>
  subscriptions?.filter(isActiveB2BSubscription);

/** What the subscription picker offers. */
export const getSubscriptionsForSelector = <T extends SubscriptionFields>(
  subscriptions: List<T>,
  settings: Settings,
): T[] => sortSubscriptions(filterActiveAndSupportedSubscriptions(subscriptions), settings);

export const getSimBindingDiscount = (capabilities: List<Capability>): number =>
  getSimBindingDiscountDirectly(getSimBindingCapability(capabilities));
