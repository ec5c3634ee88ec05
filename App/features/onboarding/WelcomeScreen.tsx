/*
 * Greets a user who is not logged in and starts the login, or shows the password warning in place
 * of the greeting when the login found a leaked password. `WelcomeScreen` picks between the two
 * from the store's `login` state, which also holds the error and the progress that `LoginPage`
 * draws. The login starts from the button or by itself when `triggerLogin` is set, and both ways
 * go through the same `startLogin`.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Polygon } from 'react-native-svg';
import { Drawing } from '@/artwork/Drawing';
import { snowflake } from '@/artwork/greetings';
import { Event, eventTracker } from '@/foundation/analytics';
import { trackContinueToLogin, trackGoToSupport, trackOTPFullLoginPromptAction } from '@/foundation/loginTracking';
import { openRoute } from '@/foundation/navigation';
import { InfoBoxType } from '@/foundation/vocabulary';
import { useLocalized } from '@/localization';
import { useIsToggleOn } from '@/session/configuration/toggles';
import { initLogin } from '@/session/login/login';
import { useAppDispatch, useAppSelector } from '@/session/store/store';
import { lazyScreen } from '@/shell/lazyScreen';
import { deletePushToken } from '@/shell/push';
import { useColors, useDarkMode } from '@/ui/base/appearance';
import { useScreenSize } from '@/ui/base/screen';
import { Body, Headline1 } from '@/ui/base/text';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { PlainInfoBox } from '@/ui/boxes/PlainInfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { LinkButton } from '@/ui/controls/links';
import { AnimatedHand } from './AnimatedHand';

/**
 * Loaded when needed, as few logins end in the warning.
 */
const { Screen: PasswordWarning } = lazyScreen({
  getComponent: async () => (await import('./PasswordWarning')).PasswordWarning,
});

/** Starts the login, and does so once by itself when the user has logged out in order to log in anew. */
function useLogin() {
  const dispatch = useAppDispatch();
  const isDarkMode = useDarkMode();
  const { getLanguage } = useLocalized();
  const triggerLogin = useAppSelector(({ login }) => login.triggerLogin);
  // Keeps the effect to one start per mount. `triggerLogin` may stay true for a while after the
  // login has begun, and without this a later run of the effect could begin another.
  const [hasStarted, setHasStarted] = useState(false);

  const startLogin = () => dispatch(initLogin({ isDarkMode, language: getLanguage() }));
  // Only the two flags make this run again. A change of language or appearance must not start a
  // login, though `startLogin` uses whatever both are in the render that started it.
  useEffect(() => {
    if (!triggerLogin || hasStarted) return;
    trackOTPFullLoginPromptAction();
    setHasStarted(true);
    startLogin();
  }, [triggerLogin, hasStarted]);
  return startLogin;
}

/**
 * True when the last login found a breached password and the toggle for the warning is on. Each
 * time this turns true, the event is tracked once, not on every render.
 */
function useIsPasswordLeaked(): boolean {
  const isWarningOn = useIsToggleOn('showPasswordWarningOnLogin');
  // The selector stands before `&&` so that it is called in every render. The other way round, the
  // toggle would decide whether a hook runs, which React does not allow.
  const isLeaked = useAppSelector(({ login }) => login.hasBreachedPasswordAfterLogin) && isWarningOn;
  useEffect(() => {
    if (isLeaked) eventTracker.track(Event.GotDataBreachWarningWhenLoggingIn);
  }, [isLeaked]);
  return isLeaked;
}

/**
 * `useLogin` is called here and not in `LoginPage`, so its memory of having started outlives a
 * change between the page and the warning.
 */
export function WelcomeScreen() {
  const login = useLogin();
  const isPasswordLeaked = useIsPasswordLeaked();
  // Runs once per mount, whichever of the two pages is shown, and nothing waits for it.
  useEffect(() => {
    deletePushToken();
  }, []);

  return isPasswordLeaked ? <PasswordWarning /> : <LoginPage onLogin={login} />;
}

/**
 * Draws the greeting, the login button and the way to support. It takes the login as a property,
 * but reads `isLoggingIn` and `loginError` from the store, so an automatic login shows its
 * progress and error here too.
 */
function LoginPage({ onLogin }: { onLogin: () => unknown }) {
  const { isLoggingIn, loginError } = useAppSelector((state) => state.login);
  const texts = useLocalized().strings.WelcomeScreen;
  const { background } = useColors();
  const { top, bottom } = useSafeAreaInsets();

  // Tracked here and not in `onLogin`, so that only a press counts as continuing; an automatic
  // start has an event of its own.
  const goToLogin = () => {
    trackContinueToLogin();
    onLogin();
  };
  const goToSupport = () => {
    trackGoToSupport();
    openRoute('CustomerService', { openedViaLoginScreen: true });
  };
  return (
    <View style={{ flex: 1, backgroundColor: background }}>
      <Ground />
      <ScrollView contentContainerStyle={[styles.page, { paddingTop: top + lg, paddingBottom: bottom + lg }]}>
        <View style={styles.greeting}>
          <AnimatedHand />
          <Headline1 accessibilityRole="header" testID="welcomeTitle" style={styles.centered}>
            {texts.title}
          </Headline1>
        </View>
        <View style={styles.login}>
          {loginError ? <PlainInfoBox type={InfoBoxType.Red} centered text={loginError} /> : null}
          <Button
            type={ButtonType.Primary}
            fullWidth
            label={texts.continueToLogin}
            loading={isLoggingIn}
            onPress={goToLogin}
            testID="loginButton"
          />
        </View>
        <View style={styles.support}>
          <Body>{texts.needHelp}</Body>
          <LinkButton
            accessibilityRole="button"
            label={texts.goToSupport}
            onPress={goToSupport}
            testID="supportButton"
          />
        </View>
      </ScrollView>
      <View style={styles.snowflake}>
        <Drawing of={snowflake} />
      </View>
    </View>
  );
}

/** The tinted upper half of the window, with a slanted edge. */
function Ground() {
  // The left edge ends 100 higher than the right. In a window 800 high, `middle` is 400 and the
  // lower edge runs from 300 on the left to 400 on the right.
  const { width, height } = useScreenSize();
  const tint = useDarkMode() ? palette.grey0 : palette.yellow90;
  const middle = height / 2;
  return (
    <Svg aria-hidden width={width} height={middle} style={[StyleSheet.absoluteFill]}>
      <Polygon points={`0,0 ${width},0 ${width},${middle} 0,${middle - 100}`} fill={tint} />
    </Svg>
  );
}

const { sm, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-evenly', paddingHorizontal: lg, gap: lg },
  greeting: { alignItems: 'center', gap: lg },
  centered: { textAlign: 'center' },
  login: { gap: lg },
  support: { alignItems: 'center', gap: sm },
  snowflake: { position: 'absolute', top: 0, right: 0, opacity: 0.5, pointerEvents: 'none' },
});
