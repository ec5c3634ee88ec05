import { isAvailableAsync, requestReview } from 'expo-store-review';
import { logger } from '@/foundation/logger';
import { openUrl } from '@/foundation/openUrl';
import type { StringTypes } from '@/localization';
import { buildValue } from '@/platform/build';
import { isIos } from '@/ui/base/tokens';

/** Asks for a rating in the app's store, within the app where the phone can do that. */
export async function openRatingDialog(appLinks: StringTypes['appLinks']): Promise<boolean> {
  if (buildValue('IS_E2E_TEST')) return false;
  try {
    if (await isAvailableAsync()) {
      await requestReview();
      return true;
    }
  } catch (error) {
    logger.info(error);
  }
  return openUrl(isIos ? appLinks.ios : appLinks.android, { counted: false });
}
