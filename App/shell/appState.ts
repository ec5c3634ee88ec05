import { useSyncExternalStore } from 'react';
import { Appearance, AppState, type NativeEventSubscription } from 'react-native';
import { logger } from '@/foundation/logger';
import { FeatureCategory, FeatureType, telemetry } from '@/foundation/telemetry';
import { hurry } from '@/foundation/timers';
import { isLanguageOutdated } from '@/localization';
import { heldLink, onIncomingLink } from '@/platform/incomingLinks';
import { restart, wasLaunchHandled } from '@/platform/restart';
import { ConfigHandler } from '@/session/configuration/configuration';
import { watchSession } from '@/session/currentSession';
import { ApiTokens } from '@/session/login/tokens';
import { enhancedApi } from '@/session/queries/generated/appState';
import { enhancedApi as networkApi } from '@/session/queries/generated/network';
import { getOperationalMessages } from '@/session/state/emergencyAlertList';
import { dispatch, store } from '@/session/store/store';
import { PersistedDataStore } from './registerWizardData';

type State = string | null | undefined;

export const isInForeground = (state: State): boolean => state === 'active';
/** An iPhone is "inactive" while another app's sheet or the notification centre lies over this one. */
export const isInBackground = (state: State): boolean => /inactive|background/.test(state ?? '');
export const isGoingToForeground = (previous: State, next: State): boolean =>
  isInBackground(previous) && isInForeground(next);
export const isGoingToBackground = (previous: State, next: State): boolean =>
  isInForeground(previous) && isInBackground(next);

/** The phone may be in another network than before, which the pill on the home feed shows. */
async function renewNetworkPill(): Promise<void> {
  if (!(await ApiTokens.hasTokens())) return;
  const { getAppstate } = enhancedApi.endpoints;
  const anew = { subscribe: false, forceRefetch: true };
  const isShown = getAppstate.select()(store.getState()).data?.showNetworkIndicator;
  await Promise.all([
    dispatch(getAppstate.initiate(undefined, anew)),
    isShown && dispatch(networkApi.endpoints.getNetworkStatus.initiate(undefined, anew)),
  ]);
}

async function trackColorScheme(): Promise<void> {
  const colorScheme = Appearance.getColorScheme();
  if (colorScheme !== 'light' && colorScheme !== 'dark') return;
  if ((await PersistedDataStore.getColorScheme()) === colorScheme) return;
  await PersistedDataStore.setColorScheme(colorScheme);
  const feature = FeatureType.ColorSchemeChanged;
  telemetry.trackFeature({
    featureType: feature,
    trackingProps: { featureCategory: FeatureCategory.Misc, feature, colorScheme },
  });
}

/** Whether a link or the login page has brought the app to the front. A restart would lose it. */
let isLedBack = false;
onIncomingLink(() => {
  isLedBack = true;
});

/** True until somebody has logged out in this run: by then the link that started the app has been opened. */
const hasNobodyLoggedOut = watchSession();

/**
 * Restarts the app when the phone has another language, as that is read only at the start. iPhones end the app by
 * themselves then.
 */
async function followLanguage(): Promise<void> {
  if (!isLanguageOutdated()) return;
  // Waits for a renewal of the tokens. The operator takes a refresh token only once: a restart before the answer would
  // log the customer out.
  const renewal = ApiTokens.get().catch(() => true);
  // After three seconds the customer may be in the middle of something. Her next return to the app is soon enough.
  if (!(await hurry(renewal, 3))) return;
  const { isLoggedIn, isLoggingIn, isLoggingOut } = store.getState().login;
  if (isLedBack || heldLink.get() || isLoggingIn || isLoggingOut) return;
  await restart(isLoggedIn || !hasNobodyLoggedOut());
}

const foregroundSteps: (() => Promise<unknown>)[] = [
  async () => logger.breadcrumb('resume'),
  followLanguage,
  async () => dispatch(getOperationalMessages()),
  ConfigHandler.refresh,
  renewNetworkPill,
  trackColorScheme,
];

let previous: State = AppState.currentState;

function handleChange(next: State): void {
  if (isGoingToForeground(previous, next)) {
    for (const step of foregroundSteps) step().catch((error) => logger.error(error));
  }
  if (isGoingToBackground(previous, next)) {
    logger.breadcrumb('inactive');
    isLedBack = false;
  }
  previous = next;
}

/** What the whole app does when it comes to the front or leaves it. */
export function addAppStateListener(): NativeEventSubscription {
  // Reads the mark of a restart, which also removes it. Otherwise a later start would take its own link for one that
  // has been opened.
  wasLaunchHandled();
  return AppState.addEventListener('change', handleChange);
}

function followAppState(follow: () => void) {
  const subscription = AppState.addEventListener('change', follow);
  return () => subscription.remove();
}

export const useIsAppInForeground = (): boolean =>
  useSyncExternalStore(followAppState, () => isInForeground(AppState.currentState));
