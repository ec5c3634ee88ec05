import type { SubscriptionListItem, SubscriptionServiceOfferingItem } from '@/foundation/records';
import type { Offering } from '../offerings/offering';

interface FurtherParams {
  /** Set when the user follows a personalized tip. */
  extraMetaData?: { data: { personalizedTipId?: string } };
  /** New data of the subscription's user, to be sent with the change. No screen sets it. */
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
    /** Names the plan where `changeToOffering` isn't given. */
    offeringId?: number | string;
    /** The customer's choice on that page. Kept here, so that a browser's forward button brings it back. */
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
