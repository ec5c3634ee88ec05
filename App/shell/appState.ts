import { useSyncExternalStore } from 'react';
import { Appearance, AppState, type NativeEventSubscription } from 'react-native';
import { logger } from '@/foundation/logger';
import { FeatureCategory, FeatureType, telemetry } from '@/foundation/telemetry';
import { hurry } from '@/foundation/timers';
import { isLanguageOutdated } from '@/localization';
import { heldLink, onIncomingLink } from '@/platform/incomingLinks';
import { isLaunchOver, restart } from '@/platform/restart';
import { enhancedApi } from '@/session/api/generated/appState';
import { enhancedApi as networkApi } from '@/session/api/generated/network';
import { ConfigHandler } from '@/session/configuration/configuration';
import { watchSession } from '@/session/currentSession';
import { ApiTokens } from '@/session/login/tokens';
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

/** The network may be another one by now. */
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

/** A link or the login page has brought the app back. */
let isLedBack = false;
onIncomingLink(() => {
  isLedBack = true;
});

/** Whoever has logged out has seen where the link led that started the app. */
const hasNobodyLoggedOut = watchSession();

/** The language is read once, as the app starts. iPhones end it when they are given another one. */
async function followLanguage(): Promise<void> {
  if (!isLanguageOutdated()) return;
  // The operator takes a refresh token once: a renewal that the restart cuts short would cost the login.
  const renewal = ApiTokens.get().catch(() => true);
  // After longer somebody may be in the middle of something: the next return to the app is soon enough.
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
  // Asked in each run: left unread, the answer would take the link from a later start.
  isLaunchOver();
  return AppState.addEventListener('change', handleChange);
}

function followAppState(follow: () => void) {
  const subscription = AppState.addEventListener('change', follow);
  return () => subscription.remove();
}

export const useIsAppInForeground = (): boolean =>
  useSyncExternalStore(followAppState, () => isInForeground(AppState.currentState));
