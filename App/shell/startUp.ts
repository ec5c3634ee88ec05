import {
  setAndSaveFirebaseUserId,
  setUserProperty,
  setupAnalyticsTrackers,
  UserPropertiesBag,
} from '@/foundation/analytics';
import { setDateLocale } from '@/foundation/dateLocale';
import { logger, setLoggerUser } from '@/foundation/logger';
import { getMappedLanguage } from '@/localization';
import { buildValue } from '@/platform/build';
import { getAppInstallId } from '@/platform/localStorage';
import { ConfigHandler } from '@/session/configuration/configuration';
import type { ExternalConfig } from '@/session/configuration/configurationDefaults';
import { resumeSession } from '@/session/login/resume';
import { loginRoutines } from '@/session/store/effects';
import { triggerDeleteNotification } from '@/session/store/notices';
import { persistor, store } from '@/session/store/store';
import { loadFirstScreen, loadFirstTab } from './appRoutes';
import { initFreshchat } from './chat';

/** How long the start waits for the crash reporter, the analytics and the telemetry. */
const patienceMs = 300;

async function guard<T>(step: () => T): Promise<Awaited<T> | undefined> {
  try {
    return await step();
  } catch (error) {
    logger.error(error, { message: 'A step of the start-up failed' });
    return undefined;
  }
}

const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** The crash reporter, the analytics and the telemetry learn which installation this is. */
async function introduceInstallation(installId: string | undefined, config: ExternalConfig): Promise<void> {
  await guard(setLoggerUser);
  await guard(() => setupAnalyticsTrackers(buildValue('ANALYTICS_TRACK') === '1', config));
  await guard(() => installId && setAndSaveFirebaseUserId(installId));
}

function chooseLanguage(): void {
  const language = getMappedLanguage();
  setDateLocale(language);
  guard(() => setUserProperty(UserPropertiesBag.ActiveLanguage, language));
}

async function restoreSession(): Promise<void> {
  await persistor.restored;
  loadFirstScreen(store.getState().login.isLoggedIn ? 'Main' : 'Welcome');
  await resumeSession();
  if (store.getState().login.isLoggedIn) loadFirstTab();
  // Back from the login page: the tabs come next.
  if (store.getState().login.isLoggingIn) loadFirstScreen('Main');
}

/**
 * All that must have happened before the first screen is drawn, in this order. Whatever fails or hangs on the way, it
 * ends with the configuration in force.
 */
export async function startUp(): Promise<ExternalConfig> {
  loginRoutines.add(loadFirstTab);
  // Before the session is restored: that may complete a logout, which has to make the chat forget its user.
  await guard(initFreshchat);
  const session = guard(restoreSession);
  await guard(() => logger.breadcrumb('launch'));
  const installId = await guard(getAppInstallId);
  const config = (await guard(ConfigHandler.start)) ?? ConfigHandler.getDefault();
  await Promise.race([introduceInstallation(installId, config), pause(patienceMs)]);
  await guard(chooseLanguage);
  await session;
  // The notices of earlier runs are back by now. The one about an eSIM means nothing any more.
  await guard(() => triggerDeleteNotification('eSim'));
  // Read again, as the service may have answered meanwhile.
  return ConfigHandler.get();
}
