import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { jwtDecode } from 'jwt-decode';
import { logger } from '@/foundation/logger';
import { hideSnackbar, SnackbarStatus, showSnackbar } from '@/foundation/snackbar';
import { strings } from '@/foundation/strings';
import { untilFailureCounts } from '@/platform/pageExit';
import { isIos } from '@/ui/base/tokens';
import { ApiTokens } from './tokens';

export interface LoginState {
  isLoggedIn: boolean;
  /** On Android from before the login page opens, on iOS from when it has returned tokens. */
  isLoggingIn: boolean;
  isLoggingOut: boolean;
  loginError: string | null;
  logOutError: null;
  /** Asks the welcome screen to start a new login at once. */
  triggerLogin: boolean;
  isOnboarding: boolean;
  /** Logged in with a one-time code to a single subscription. */
  isOtpLogin: boolean;
  /** The older form of `isOtpLogin`, which a state saved by an earlier version may hold. */
  isSharedSub?: boolean;
  hasBreachedPasswordAfterLogin: boolean;
  numberOfOccurrencesOfPasswordInDataBreach: number;
}

/** Reads both forms of `isOtpLogin`. */
export const hasOtpLogin = ({ isOtpLogin, isSharedSub }: LoginState): boolean => isOtpLogin || Boolean(isSharedSub);

interface LoginOutcome {
  isOtpLogin: boolean;
  shouldStartOnboardingWizard: boolean;
  numberOfOccurrencesOfPasswordInDataBreach: number;
}

const initialState: LoginState = {
  isLoggedIn: false,
  isLoggingIn: false,
  isLoggingOut: false,
  loginError: null,
  logOutError: null,
  triggerLogin: false,
  isOnboarding: false,
  isOtpLogin: false,
  hasBreachedPasswordAfterLogin: false,
  numberOfOccurrencesOfPasswordInDataBreach: 0,
};

const slice = createSlice({
  name: 'login',
  initialState,
  reducers: {
    isLoggingIn: (state) => {
      state.isLoggingIn = true;
    },
    loginSuccess: (state, { payload }: PayloadAction<LoginOutcome>) => ({
      ...state,
      isLoggingIn: false,
      isLoggingOut: false,
      loginError: null,
      logOutError: null,
      triggerLogin: false,
      isLoggedIn: true,
      isOtpLogin: payload.isOtpLogin,
      isOnboarding: payload.shouldStartOnboardingWizard,
      hasBreachedPasswordAfterLogin: payload.numberOfOccurrencesOfPasswordInDataBreach >= 1,
      numberOfOccurrencesOfPasswordInDataBreach: payload.numberOfOccurrencesOfPasswordInDataBreach,
    }),
    loginError: (_state, { payload }: PayloadAction<string>) => ({ ...initialState, loginError: payload }),
    loginCancelled: () => initialState,
    isLoggingOut: (state) => {
      state.isLoggingOut = true;
    },
    logOutError: (state) => {
      state.isLoggingOut = false;
    },
    logOutSuccess: (_state, { payload }: PayloadAction<{ triggerLogin: boolean }>) => ({
      ...initialState,
      triggerLogin: payload.triggerLogin,
    }),
    completeOnboarding: (state) => {
      state.isOnboarding = false;
    },
    startOnboardingManuallyForTest: (state) => {
      state.isOnboarding = true;
    },
    completeBreachedPasswordWarning: (state) => {
      state.hasBreachedPasswordAfterLogin = false;
    },
  },
});

export const login = slice.reducer;
export const {
  isLoggingIn,
  loginSuccess,
  loginError,
  loginCancelled,
  isLoggingOut,
  logOutError,
  logOutSuccess,
  completeOnboarding,
  startOnboardingManuallyForTest,
  completeBreachedPasswordWarning,
} = slice.actions;

interface IdTokenClaims {
  subscription_id?: string | number;
  numberOfOccurrencesOfPasswordInDataBreach?: string | number;
}

/** The text for a failed login, or nothing when the user left the login page. */
export function loginFailureText(code: unknown, onIos: boolean): string | undefined {
  const texts = strings().LoginDialog;
  if (code === (onIos ? 'authentication_failed' : 'authentication_error')) return undefined;
  if (code === 'service_configuration_fetch_error') return texts.network_error;
  if (code === 'browser_not_found') return texts.browser_missing;
  return texts.general_error;
}

interface LoginArguments {
  isDarkMode: boolean;
  language: string;
  /** One-time access code. */
  otac?: string;
}

/** On an iPhone the login button still works while the login page is opening: it must not open a second one. */
let isLoginUnderWay = false;

export const initLogin = createAsyncThunk(
  'login/initLogin',
  async ({ isDarkMode, language, otac }: LoginArguments, { dispatch }) => {
    isLoginUnderWay = true;
    logger.breadcrumb('appauth_authorize');
    try {
      if (!isIos) dispatch(isLoggingIn());
      const { idToken } = await ApiTokens.loginWithWeb(isDarkMode, language, otac);
      if (isIos) dispatch(isLoggingIn());
      const claims = jwtDecode<IdTokenClaims>(idToken);
      dispatch(
        loginSuccess({
          isOtpLogin: Boolean(claims.subscription_id),
          shouldStartOnboardingWizard: Boolean(otac),
          numberOfOccurrencesOfPasswordInDataBreach: Number(claims.numberOfOccurrencesOfPasswordInDataBreach) || 0,
        }),
      );
    } catch (error) {
      const code = (error as { code?: unknown } | undefined)?.code;
      const displayMessage = loginFailureText(code, isIos);
      if (!displayMessage) {
        dispatch(loginCancelled());
        return;
      }
      logger.error(error, { message: 'Login failed', displayMessage, code });
      // The login may have failed after its tokens were saved.
      await ApiTokens.delete().catch((failure) => logger.error(failure));
      dispatch(loginError(displayMessage));
    } finally {
      isLoginUnderWay = false;
    }
  },
  { condition: () => !isLoginUnderWay },
);

interface LogoutArguments {
  revokeTokens: boolean;
  triggerLogin: boolean;
}

export const initLogout = createAsyncThunk(
  'login/initLogout',
  async ({ revokeTokens, triggerLogin }: LogoutArguments, { dispatch }) => {
    dispatch(isLoggingOut());
    try {
      await ApiTokens.logout(revokeTokens, triggerLogin)();
    } catch (error) {
      await untilFailureCounts();
      logger.error(error);
      showSnackbar(strings().Logout.generalError, SnackbarStatus.Error);
      dispatch(logOutError());
      return;
    }
    await dispatch(logOutSuccess({ triggerLogin }));
    // The snackbar may still tell of a failed logout, or of a change by the customer who has just left.
    hideSnackbar();
  },
  {
    // A second press of the button must not start a second logout. One without `revokeTokens` always runs: at the start
    // of the app it completes a logout that was cut short, and `isLoggingOut` is still set then.
    condition: ({ revokeTokens }, { getState }) =>
      !(revokeTokens && (getState() as { login: LoginState }).login.isLoggingOut),
  },
);

/** Logs the customer out and tells her that the login has expired, unless she is logging out herself. */
export const endExpiredLogin = createAsyncThunk(
  'login/endExpiredLogin',
  async (_: undefined, { dispatch, getState }) => {
    const state = () => (getState() as { login: LoginState }).login;
    if (state().isLoggingOut) return;
    await dispatch(initLogout({ revokeTokens: false, triggerLogin: false }));
    if (!state().isLoggedIn) dispatch(loginError(strings().LoginDialog.login_expired));
  },
);
