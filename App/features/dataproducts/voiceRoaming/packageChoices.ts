import { Permission, ServiceStatus, VoiceRoamingPackageOperation } from '@/foundation/vocabulary';
import type { VoiceRoamingPackage } from '@/session/queries/generated/subscriptions';

type Packages = readonly VoiceRoamingPackage[];

/** One change at a time: until it is through, nothing else can be ordered. */
export const isChanging = (packages: Packages): boolean =>
  packages.some(({ status }) => status === ServiceStatus.assigning || status === ServiceStatus.terminating);

export const findActivating = (packages: Packages) => packages.find(({ status }) => status === ServiceStatus.assigning);

/**
 * What a package's button does. Undefined for a status that the app doesn't know. While a change is on its way all
 * buttons read as for an order, and `canChoose` disables them.
 */
export function getOperation(
  { status }: VoiceRoamingPackage,
  packages: Packages,
): VoiceRoamingPackageOperation | undefined {
  if (isChanging(packages)) return VoiceRoamingPackageOperation.Order;
  if (status === ServiceStatus.active) return VoiceRoamingPackageOperation.Cancel;
  if (status !== ServiceStatus.inactive && status !== ServiceStatus.terminated) return undefined;
  return packages.some((other) => other.status === ServiceStatus.active)
    ? VoiceRoamingPackageOperation.Switch
    : VoiceRoamingPackageOperation.Order;
}

export const canChoose = (choice: VoiceRoamingPackage, packages: Packages): boolean =>
  choice.canOrderOrCancel === Permission.allowed &&
  !isChanging(packages) &&
  getOperation(choice, packages) !== undefined;
