import type { SubscriptionListItem, SubscriptionServiceOfferingItem } from '@/foundation/records';
import type { Offering } from '../offerings/offering';

interface FurtherParams {
  /** Set when the user follows a personalized tip. */
  extraMetaData?: { data: { personalizedTipId?: string } };
  /** Goes along with the change. */
  updatedSubscriptionUser?: object;
}

interface Choice extends FurtherParams {
  changeToOffering: Offering;
  /** Whether the new plan costs more than the one before. */
  isUpgrade: boolean;
  withSimBinding?: boolean;
  subscriptionServiceOfferingItem?: SubscriptionServiceOfferingItem;
}

/** The parameters of the screens that lead to another plan. */
export type ChangePlanScreens = {
  ChangeSubscription: { subscriptionId?: number } | undefined;
  ChangeSubscriptionDetail: FurtherParams & {
    subscriptionId: number;
    changeToOffering?: Offering;
    /** Stands in for the offering. */
    offeringId?: number | string;
    /** What is chosen there; it comes back with the screen when a browser leads forward to it again. */
    withSimBinding?: boolean;
  };
  ChangeSubscriptionSelectTierScreen: Choice & {
    subscription: Pick<SubscriptionListItem, 'id' | 'msisdn' | 'isBusinessSubscription'>;
  };
  ChangeSubscriptionConfirm: Choice & {
    subscriptionId: number;
    isBusinessSubscription: boolean;
  };
};
