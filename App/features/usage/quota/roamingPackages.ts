import type { DataRoamingPackageQuota } from '@/session/queries/generated/subscriptions';

type Packages = readonly DataRoamingPackageQuota[];

export const isPackageInUse = ({ isEmpty, isExpired }: DataRoamingPackageQuota): boolean => !isEmpty && !isExpired;

export const hasActiveDataRoamingPackage = (packages: Packages | null | undefined): boolean =>
  !!packages?.some(isPackageInUse);

/** None of them will last much longer. */
export const shouldSuggestBuyingAdditionalDataRoamingPackage = (packages: Packages): boolean =>
  packages.every((one) => !isPackageInUse(one) || one.isSoonExpiring || one.isLowOnData);
