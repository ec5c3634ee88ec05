import {
  defaultNotAllowedReasonValues,
  getCommonIOrderableChangeNotAllowedReason,
  NotAllowedCheck,
  type NotAllowedReason,
} from '@/features/ordering';
import type { SubscriptionListItem } from '@/foundation/records';
import { type Permission, ServiceAvailability } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';
import type { ExternalConfig } from '@/session/configuration/configurationDefaults';
import type { OvrinOffering, OvrinProduct } from '@/session/queries/generated/subscriptions';

/** The smallest and the largest plan, in gigabytes, that the product goes with. */
export type PlanSizes = Pick<
  ExternalConfig,
  'ovrinLowerGBBoundaryB2C' | 'ovrinUpperGBBoundaryB2C' | 'ovrinLowerGBBoundaryB2B' | 'ovrinUpperGBBoundaryB2B'
>;

const reason = (message: string, testID = ''): NotAllowedReason => ({
  ...defaultNotAllowedReasonValues,
  message,
  testID,
});

const getCommonReason = (verdict: Permission, subscription: SubscriptionListItem, strings: StringTypes) =>
  getCommonIOrderableChangeNotAllowedReason({ canOrderOrCancel: verdict, canChange: verdict }, subscription, strings, {
    textualName: strings.Ovrin.title,
    excludeChecks: [NotAllowedCheck.ServiceStatuses],
  });

/** Why the product can't be turned on. */
export function getOrderRefusal(
  { canOrder, compatibility, name }: OvrinOffering,
  subscription: SubscriptionListItem,
  strings: StringTypes,
  sizes: PlanSizes,
): NotAllowedReason {
  const { errors, operation } = strings.Ovrin;
  const common = getCommonReason(canOrder, subscription, strings);
  if (common) return common;
  switch (compatibility) {
    case ServiceAvailability.NotAvailableDueToSubscriptionSize: {
      const [lower, upper] = subscription.isBusinessSubscription
        ? [sizes.ovrinLowerGBBoundaryB2B, sizes.ovrinUpperGBBoundaryB2B]
        : [sizes.ovrinLowerGBBoundaryB2C, sizes.ovrinUpperGBBoundaryB2C];
      const message = errors.notAvailableDueToSubscriptionSize(Number(lower), Number(upper));
      return reason(message, 'notAllowedDueToSubscriptionSize');
    }
    case ServiceAvailability.NotAvailableDueToNesto:
      return reason(errors.notAvailableDueToNesto);
    case ServiceAvailability.NotAvailableDueToSubscriptionType:
      return reason(errors.notAvailableDueToSubscriptionType(name));
    default:
      return reason(errors.default(operation.order));
  }
}

/** Why it can't be turned off. */
export function getCancelRefusal(
  { canCancel }: OvrinProduct,
  subscription: SubscriptionListItem,
  strings: StringTypes,
): NotAllowedReason {
  const { errors, operation } = strings.Ovrin;
  return getCommonReason(canCancel, subscription, strings) ?? reason(errors.default(operation.cancel));
}
