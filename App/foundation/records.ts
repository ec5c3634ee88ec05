/** Records of the self-service API that more than one part of the app reads. */
import type { Address } from '@/session/api/generated/shared';

export type { Customer } from '@/session/api/generated/customer';
export type { SubscriptionUserSettings } from '@/session/api/generated/settings';
export type { Address, Price, TavikDate } from '@/session/api/generated/shared';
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
} from '@/session/api/generated/subscriptions';
export type { LoginUser } from '@/session/api/generated/user';

export const emptyAddress: Address = { streetAddress: '', postCode: '', city: '' };
