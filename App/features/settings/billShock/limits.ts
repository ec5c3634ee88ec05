import { formatDate, getDateInNorway } from '@/foundation/dates';
import { formatPrice } from '@/foundation/formatting';
import { DateFormatType, Permission } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';
import type { Billshock } from '@/session/queries/generated/subscriptions';

/** The two kinds of limit, named like their fields in `Billshock`. */
export const LimitType = { Permanent: 'permanentLimit', Temporary: 'temporaryLimit' } as const;
export type LimitType = (typeof LimitType)[keyof typeof LimitType];

export const monthNameOf = (date: Date | number): string => formatDate(getDateInNorway(date), DateFormatType.MonthName);

/** The limit in force, in words. The texts about these limits are Norwegian in the English app, too. */
export const getBillshockValueString = (
  { isTemporaryLimitActive, temporaryLimit, permanentLimit }: Billshock,
  now: Date | number,
): string =>
  isTemporaryLimitActive
    ? `Midlertidig grense i ${monthNameOf(now)} er ${formatPrice(temporaryLimit)}`
    : `Din beløpsgrense er ${formatPrice(permanentLimit)}`;

type Roles = { isBusinessSubscription: boolean; isSubscriptionOwner: boolean };

/** Why a limit can't be changed; nothing when it can. */
export function getNotAllowedReason(
  canChange: Permission,
  subscription: Roles | undefined,
  texts: StringTypes['BillShockSettingsScreen']['notAllowedReasons'],
): string | undefined {
  switch (canChange) {
    case Permission.allowed:
      return undefined;
    case Permission.cannotChangePrioritySubscription:
      return texts.cannotChangePrioritySubscription;
    case Permission.missingRole:
      return subscription?.isBusinessSubscription || subscription?.isSubscriptionOwner
        ? texts.cannotBeChanged
        : texts.onlyOwnerCanChange;
    case Permission.invalidSubscriptionStatus:
      return texts.subscriptionNotActive;
    case Permission.insufficientRemainingCredit:
      return texts.insufficientRemainingCredit;
    default:
      return texts.cannotBeChanged;
  }
}

export const getLimitChoices = (billshock: Billshock, type: LimitType): number[] =>
  (type === LimitType.Permanent ? billshock.validPermanentBillshockValues : billshock.validTemporaryBillshockValues) ??
  [];

/**
 * The amount that the picker begins with. As it can only show one of the choices, this is the present limit if that is
 * one, or else the first choice above the permanent limit.
 */
export function getFirstChoice(billshock: Billshock, type: LimitType): number {
  const choices = getLimitChoices(billshock, type);
  const current = billshock[type];
  if (choices.includes(current)) return current;
  return choices.find((choice) => choice > billshock.permanentLimit) ?? choices[0] ?? current;
}
