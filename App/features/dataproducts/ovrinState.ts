import { getTimeRemaining, tavikDateToDate } from '../../foundation/dates';
import type { TavikDate } from '../../foundation/records';
import { ProductState, ServiceAvailability } from '../../foundation/vocabulary';
import type { StringTypes } from '../../localization';
import type { OvrinSubscriptionService } from '../../session/api/generated/subscriptions';
import { type PendingChange, shouldCleanUpPendingChange } from '../../session/state/pendingChanges';

type Service = OvrinSubscriptionService | null | undefined;
type Pending = PendingChange | null | undefined;
export type PendingState = typeof ProductState.Assigning | typeof ProductState.Terminating | undefined;

/** The pending change of an order, kept under the subscription's id. */
export const PENDING_CHANGE_KEY = 'OVRIN_ORDER';

export const shouldShowProduct = (service: Service): boolean => !!service?.product;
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

/** What is on its way, by the order in the app or by the server's own word. */
export function getPendingChangeStateForOvrin(pending: Pending, service: Service): PendingState {
  const states = [pending?.value, service?.product?.productState];
  return [ProductState.Assigning, ProductState.Terminating].find((state) => states.includes(state));
}

export function shouldCleanUpPendingChangeForOvrin(pending: Pending, service: Service, now?: number): boolean {
  const isGone = pending?.value === ProductState.Terminating && service?.product === null;
  return isGone || shouldCleanUpPendingChange(pending, service?.product?.productState, now);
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
