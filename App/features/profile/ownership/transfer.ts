import { formatDate, tavikDateToDate } from '@/foundation/dates';
import type { StringTypes } from '@/localization';
import type { ChangeOwnershipBinding, ChangeOwnershipCostItem } from '@/session/queries/generated/subscriptions';

export type { ChangeOwnershipBinding, ChangeOwnershipCostItem };

/** Split: the user of a subscription asks to become its owner. Merge: the owner names a new one. */
export type TransferType = 'split' | 'merge';

/** One change of ownership as the operator keeps it. */
export interface OwnershipTransfer {
  subscriptionId?: number;
  subscriptionName: string;
  subscriptionMsisdn: string;
  currentOwnerName: string;
  newOwnerName?: string;
  newOwnerMsisdn: string;
  loggedInUserIsSubscriptionOwner: boolean;
  costs?: ChangeOwnershipCostItem[];
  type: TransferType;
  /** "initialized", "partiallyApproved", "approved"; any other has run out. */
  status: string;
  isInProgress: boolean;
  commitmentPeriod?: ChangeOwnershipBinding | null;
  /** The new owner's choice about the commitment. */
  terminateBindings?: boolean | null;
}

/** How far a change of owner has come: whose yes it waits for, or that nothing is under way. */
export type Stage = 'none' | 'asksNewOwner' | 'asksOwner' | 'approved';

/** For a transfer that is under way. The owner always answers last, even if she has named the new owner herself. */
export function stageOf({ type, status }: Pick<OwnershipTransfer, 'type' | 'status'>): Stage {
  if (status === 'approved') return 'approved';
  return type === 'split' || status === 'partiallyApproved' ? 'asksOwner' : 'asksNewOwner';
}

/** For somebody who has nothing to answer now. If the transfer has run out, the text tells who can start a new one. */
export const describeStage = (stage: Stage, strings: StringTypes, type: TransferType = 'merge'): string =>
  ({
    none: type === 'split' ? strings.ChangeOwnership.requestExpired : strings.ChangeOwnership.statusExpired,
    asksNewOwner: strings.OwnerInitChangeOwnership.pendingChange,
    asksOwner: strings.NewOwnerChangeOwnership.pendingChange,
    approved: strings.ChangeOwnership.statusApproved,
  })[stage];

type Costs = readonly ChangeOwnershipCostItem[];

/** The annual agreement, which comes with a discount. Any other commitment is a contract period. */
export const isZurezerada = (binding: ChangeOwnershipBinding | null | undefined): boolean =>
  binding?.commitmentType === 'zurezerada';

const isDiscount = ({ price }: ChangeOwnershipCostItem) => price.includingVAT < 0;

export const getMonthlyChangeOwnershipCostItems = (costs: Costs, withoutDiscounts = false): ChangeOwnershipCostItem[] =>
  costs.filter((item) => item.paymentFrequency === 'monthly' && !(withoutDiscounts && isDiscount(item)));

export const getTotalCostPrice = (costs: Costs, positiveOnly = false): number =>
  costs.reduce((sum, { price }) => sum + (positiveOnly ? Math.max(0, price.includingVAT) : price.includingVAT), 0);

/** What a month costs while the commitment goes on, and what it takes off. */
export function getCommitmentPrices(
  binding: ChangeOwnershipBinding,
  costs: Costs,
): { price: number; discount: number } {
  const monthly = getMonthlyChangeOwnershipCostItems(costs);
  return {
    price: binding.price?.includingVAT ?? getTotalCostPrice(monthly),
    discount: Math.abs(getTotalCostPrice(monthly.filter(isDiscount))),
  };
}

export function formatExpirationDate({ expirationDate }: ChangeOwnershipBinding): string {
  const isRecord = typeof expirationDate === 'object' && expirationDate !== null;
  return formatDate(isRecord ? tavikDateToDate(expirationDate) : expirationDate);
}
