import type { ThemedImage } from '@/cms/documents';
import { Event, eventTracker } from '@/foundation/analytics';
import { openRoute } from '@/foundation/navigation';
import { openUrl } from '@/foundation/openUrl';
import { FeatureCategory, FeatureType, telemetry } from '@/foundation/telemetry';
import { ActionButtonType } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';

export const NotificationAction = {
  None: 'none',
  BuyTopup: 'buyTopup',
  ShowTavikPlusInfo: 'showTavikPlusInfo',
  ChangeSubscription: 'changeSubscription',
  RebindSimAgreement: 'rebindSimAgreement',
  UserRole: 'userRole',
  ActivateSubscriptionService: 'activateSubscriptionService',
} as const;

/** A notice that the server shows with one subscription. It may be about another one. */
export interface SubscriptionNotification {
  id: string;
  /** Set when the notice was chosen for this customer. */
  personalizationNotificationId?: string;
  heading?: string;
  text?: string;
  action?: string;
  actionText?: string;
  offeringId?: string | null;
  msisdn?: string;
  subscriptionId?: number;
  subscriptionServiceId?: string | null;
  icon?: ThemedImage | null;
}

export function trackNotification(
  feature: 'GotNotification' | 'DismissedNotification' | 'FollowedNotificationAction',
  { id: notificationId, personalizationNotificationId }: SubscriptionNotification,
): void {
  telemetry.trackFeature({
    featureType: FeatureType.Performed,
    trackingProps: {
      feature,
      featureCategory: FeatureCategory.Subscription,
      personalizationNotificationId,
      notificationId,
    },
  });
}

interface Surroundings {
  /** The subscription that the notice stands with. */
  subscriptionId: number;
  texts: StringTypes['SubscriptionNotifications']['actions'];
  /** Takes the notice away once it has done its work. */
  remove: () => void;
}

export interface NoticeButton {
  label?: string;
  type: ActionButtonType;
  onPress: () => void;
}

/** The button of a notice; nothing for a notice that only tells something. */
export function getNotificationAction(
  notice: SubscriptionNotification,
  { subscriptionId, texts, remove }: Surroundings,
): NoticeButton | undefined {
  const { actionText, offeringId, subscriptionServiceId } = notice;
  const opens = (label: string | undefined, event: Event, open: () => unknown): NoticeButton => ({
    label,
    type: ActionButtonType.Regular,
    onPress: () => {
      trackNotification('FollowedNotificationAction', notice);
      eventTracker.track(event);
      open();
    },
  });

  switch (notice.action) {
    case NotificationAction.BuyTopup:
      return opens(texts.buyTopup, Event.BuyTopUpFromNotification, () =>
        openRoute('Subscription.Details.TopUp', { subscriptionId }),
      );
    case NotificationAction.ShowTavikPlusInfo:
      return {
        label: texts.showTavikPlusInfo.text,
        type: ActionButtonType.Link,
        onPress: () => {
          trackNotification('FollowedNotificationAction', notice);
          openUrl(texts.showTavikPlusInfo.link);
        },
      };
    case NotificationAction.ChangeSubscription: {
      const event = Event.ChangeSubscriptionNotification;
      if (!offeringId) return opens(actionText, event, () => openRoute('ChangeSubscription', { subscriptionId }));
      const extraMetaData = { data: { personalizedTipId: notice.personalizationNotificationId } };
      return opens(actionText, event, () =>
        openRoute('ChangeSubscriptionDetail', { subscriptionId, offeringId, extraMetaData }),
      );
    }
    case NotificationAction.RebindSimAgreement:
      return opens(texts.renewSimBinding, Event.RenewSimbindingFromNotification, () =>
        openRoute('SimBinding', { subscriptionId, isDirectLinkForRenewal: true }),
      );
    case NotificationAction.UserRole:
      return opens(actionText, Event.UserRoleNotification, () =>
        openRoute('Subscription.AddVerify', {
          msisdn: notice.msisdn,
          subscriptionId: notice.subscriptionId,
          shouldSendCode: true,
          onSuccess: remove,
        }),
      );
    case NotificationAction.ActivateSubscriptionService:
      if (!subscriptionServiceId) return { label: actionText, type: ActionButtonType.Regular, onPress: () => {} };
      return opens(actionText, Event.ActivateSubscriptionService, () =>
        openRoute('SubscriptionServiceScreen', { subscriptionId: notice.subscriptionId, subscriptionServiceId }),
      );
    default:
      return undefined;
  }
}
