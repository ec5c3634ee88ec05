import { formatIso8601Date } from '@/foundation/dates';
import { openRoute } from '@/foundation/navigation';
import { JsonStorage, lastVisitedShopCampaignKey } from '@/platform/localStorage';
import { startOnboardingManuallyForTest } from '@/session/login/login';
import { enhancedApi } from '@/session/queries/generated/family';
import { NotificationPriority, NotificationType } from '@/session/state/notifications';
import { triggerAddNotification, triggerDeleteNotification } from '@/session/store/notices';
import { dispatch } from '@/session/store/store';

const testNoticeId = '9909991991';

export const addNewNotification = () =>
  triggerAddNotification({
    id: testNoticeId,
    type: NotificationType.Regular,
    priority: NotificationPriority.Info,
    data: {
      title: 'Mock notification',
      shortBody: 'This is only for testing',
      body: 'This is only for testing',
    },
    timestamp: formatIso8601Date(new Date()),
  });

export const deleteNewNotification = () => triggerDeleteNotification(testNoticeId);

export const runOnboarding = () => dispatch(startOnboardingManuallyForTest());

/** The home feed opens the wizard for a family that has not been through it. */
export function runFamilyWizard(): void {
  dispatch(
    enhancedApi.util.updateQueryData('getFamily', false, (family) => {
      if (family) family.isOnboarded = false;
    }),
  );
  openRoute('Feed');
}

export const resetShopCampaign = () => JsonStorage.save(lastVisitedShopCampaignKey, null);
