import { logger } from '@/foundation/logger';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { personalizedTipComplete } from './planRequests';
import type { ChangePlanScreens } from './screens';
import {
  trackChangeSubscriptionPurchase,
  trackOrderFailed,
  trackOrderFailedWithUpdateUser,
  trackTip,
} from './tracking';

type Change = ChangePlanScreens['ChangeSubscriptionConfirm'];

/** Runs once the operator has accepted a change. The analytics aren't awaited, as they may be slow or blocked. */
export function completeChange(change: Change, monthlyPrice: number): void {
  const { changeToOffering, subscriptionId, isUpgrade, extraMetaData } = change;
  trackChangeSubscriptionPurchase(changeToOffering, monthlyPrice).catch((error) => logger.error(error));

  const tipId = extraMetaData?.data.personalizedTipId;
  if (tipId) {
    // The tip comes back if this fails, which does no harm.
    personalizedTipComplete(String(tipId), subscriptionId).catch(() => {});
    trackTip('CompletedPersonalizationTip', tipId);
  }
  telemetry.trackPerformed({
    feature: isUpgrade ? 'UpgradedSubscription' : 'DowngradedSubscription',
    featureCategory: FeatureCategory.Subscription,
  });
}

export function reportFailedChange({ updatedSubscriptionUser }: Change, reason: string): void {
  if (updatedSubscriptionUser) trackOrderFailedWithUpdateUser(reason);
  else trackOrderFailed(reason);
}
