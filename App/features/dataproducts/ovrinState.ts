import { getTimeRemaining, tavikDateToDate } from '@/foundation/dates';
import type { TavikDate } from '@/foundation/records';
import { ProductState, ServiceAvailability } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';
import type { OvrinSubscriptionService } from '@/session/queries/generated/subscriptions';

type Service = OvrinSubscriptionService | null | undefined;
export type PendingState = typeof ProductState.Assigning | typeof ProductState.Terminating | undefined;

export const shouldShowProduct = (service: Service): boolean =>
  !!service?.product && service.product.productState !== ProductState.Terminated;

const workingStates: readonly string[] = [
  ProductState.Active,
  ProductState.Assigning,
  ProductState.Updating,
  ProductState.Terminating,
  ProductState.ActiveUntilEndDate,
];

/** In any other state, also one that this app doesn't know yet, the customer is promised no free data. */
export const isWorking = ({ productState }: { productState: string }): boolean => workingStates.includes(productState);

export const shouldShowOffering = (service: Service): boolean =>
  !!service?.offering && service.offering.compatibility !== ServiceAvailability.NotAvailable;

export function getOvrinFlags(service: Service) {
  const compatibility = service?.offering?.compatibility;
  return {
    hasActiveOvrin: shouldShowProduct(service),
    isAllowedToView: !!service && compatibility !== ServiceAvailability.NotAvailable,
    isAllowedToViewRestricted: compatibility === ServiceAvailability.Available,
    isCampaignOffering: !!service?.offering?.campaignInformation,
  };
}

export function getOvrinUsageButtonLabel(
  pendingState: PendingState,
  endDate: TavikDate | null | undefined,
  strings: Pick<StringTypes, 'Commons' | 'Speech' | 'Time'>,
  now?: number,
): { showDaysLeft: boolean; showPendingChangeLabel: boolean; label?: string } {
  const { activating, deactivating } = strings.Commons;
  if (pendingState) {
    const label = pendingState === ProductState.Assigning ? activating : deactivating;
    return { showDaysLeft: false, showPendingChangeLabel: true, label };
  }
  if (!endDate) return { showDaysLeft: false, showPendingChangeLabel: false };
  const label = getTimeRemaining(tavikDateToDate(endDate, true), strings, now);
  return { showDaysLeft: true, showPendingChangeLabel: false, label };
}
