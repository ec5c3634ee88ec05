import { useEffect } from 'react';
import { LogBox } from 'react-native';
import { Event, eventTracker } from '@/foundation/analytics';
import { logger } from '@/foundation/logger';
import { trackScreen } from '@/foundation/screenTracking';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { buildValue } from '@/platform/build';
import { tellLostAnswers } from '@/session/accepted/sentChanges';
import { hasOtpLogin } from '@/session/login/login';
import { useAppSelector } from '@/session/store/store';
import { useMonthlyRenewal } from '@/session/store/useMonthlyRenewal';
import { loadFirstScreen } from './appRoutes';
import { withErrorBoundary } from './ErrorBoundary';
import { ForbiddenAccess } from './ForbiddenAccess';
import { Navigator, type ScreenChange } from './Navigator';
import { chooseGroup, useWarnsAboutPassword } from './navigationGroup';
import { withPushNotificationHandler } from './push';
import { PersistedDataStore } from './registerWizardData';
import { getAppRoutes, isBuilt } from './routes';
import { ScreenNameDevToast } from './ScreenNameDevToast';
import { selectedRole, useScreenReaderTracking, useSessionTracking } from './sessionTracking';
import { SnackbarContainer } from './snackbars';

if (buildValue('IS_E2E_TEST')) LogBox.ignoreAllLogs();
// A warning that means nothing here: functions in a route are called while its screen is open, and never stored.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

export function trackOpenFromWidget(service_name: string): void {
  logger.breadcrumb('Widget open');
  eventTracker.track(Event.AppOpenFromWidget, { service_name });
  telemetry.trackPerformed({ featureCategory: FeatureCategory.Widget, feature: 'AppOpenFromWidget' });
}

function AppRoot() {
  const login = useAppSelector((state) => state.login);
  const subscriptionList = useAppSelector((state) => state.subscriptionList);
  const chosen = chooseGroup(login, useWarnsAboutPassword(login.isLoggedIn));
  const group = isBuilt(getAppRoutes(), chosen) ? chosen : 'Main';
  useSessionTracking({ isLoggedIn: login.isLoggedIn, isOtpLogin: hasOtpLogin(login), subscriptionList });
  useScreenReaderTracking();
  useMonthlyRenewal();
  useEffect(tellLostAnswers, []);
  useEffect(() => {
    // Loads the tabs while the customer reads the welcome page, so that they are ready after the login.
    const later = setTimeout(loadFirstScreen, 5000, 'Main');
    return () => clearTimeout(later);
  }, []);
  useEffect(() => {
    const { dropData, dropOthersData } = PersistedDataStore;
    (login.isLoggedIn ? dropOthersData() : dropData()).catch((error) => logger.error(error));
  }, [login.isLoggedIn]);

  const screenChanged: ScreenChange = (name, params) => {
    trackScreen(name, { subscriptionRole: selectedRole(subscriptionList) }).catch((error) => logger.info(error));
    // The home-screen widget opens the app by a link, where this is a text: even "false" counts.
    if (params && 'isWidgetSource' in params && params.isWidgetSource) trackOpenFromWidget(name);
  };

  return (
    <Navigator group={group} onScreenChanged={screenChanged}>
      <SnackbarContainer isTabBarVisible={group === 'Main'} />
      <ForbiddenAccess />
      <ScreenNameDevToast />
    </Navigator>
  );
}

/** Everything below the providers. */
export const Root = withErrorBoundary(withPushNotificationHandler(AppRoot));
