/** Records of the self-service API that more than one part of the app reads. */
import type { Address } from '@/session/queries/generated/shared';

export type { Customer } from '@/session/queries/generated/customer';
export type { SubscriptionUserSettings } from '@/session/queries/generated/settings';
export type { Address, Price, TavikDate } from '@/session/queries/generated/shared';
export type {
  Capability,
  DataRoamingPackageQuota,
  Offering,
  ServiceViewModel,
  SubscriptionDataQuota,
  SubscriptionInfo,
  SubscriptionListItem,
  SubscriptionListService,
  SubscriptionServiceOffering,
  SubscriptionServiceOfferingItem,
  UsageCostSums,
} from '@/session/queries/generated/subscriptions';
export type { LoginUser } from '@/session/queries/generated/user';

export const emptyAddress: Address = { streetAddress: '', postCode: '', city: '' };
