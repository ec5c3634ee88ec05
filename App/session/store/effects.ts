import { isAction, type Middleware } from '@reduxjs/toolkit';
import { Event, eventTracker, resetUserProperties } from '@/foundation/analytics';
import { logger, resetLoggerUser, setLoggerUser } from '@/foundation/logger';
import { telemetry } from '@/foundation/telemetry';
import { resetFreshchatUser } from '@/platform/chat';
import { NativeStorageClient } from '@/platform/localStorage';
import { deletePageCookies } from '@/platform/pageCookies';
import { deletePdfCopies } from '@/platform/pdfCopies';
import { resetWidgetData } from '@/platform/widget';
import { ConfigHandler } from '../configuration/configuration';
import { endSession } from '../currentSession';
import { RoutinesHandler } from '../http/routines';
import { loginSuccess, logOutSuccess } from '../login/login';
import { ApiTokens } from '../login/tokens';
import { selfServiceApi } from '../queries/endpointApi';
import { forgetChanges } from '../requests/changes';
import { setHasInitializedUserProperties } from './analyticsUser';

type Step = () => unknown;

/** Not awaited: a slow analytics service must not hold up a login or logout. */
const track =
  (event: Event): Step =>
  () => {
    eventTracker.track(event);
  };

/** Started as soon as a login has its tokens, before the store hears of it. */
export const loginRoutines = new RoutinesHandler<void>();

const startRoutines: Step = () => {
  loginRoutines.run();
};

/** Not awaited: until the new configuration is there, the next customer has the saved one. */
const renewConfiguration: Step = () => {
  ConfigHandler.refresh();
};

const afterLogin: Step[] = [
  startRoutines,
  track(Event.Login),
  setLoggerUser,
  ConfigHandler.refresh,
  NativeStorageClient.refreshWidget,
];

const afterLogout: Step[] = [
  track(Event.Logout),
  resetFreshchatUser,
  ApiTokens.delete,
  resetWidgetData,
  deletePdfCopies,
  // A picture is still stored if the app has ended while the customer was sharing it.
  async () => (await import('@/platform/shareImage')).forgetSharedImage(),
  deletePageCookies,
  resetLoggerUser,
  renewConfiguration,
];

/** Nothing may be awaited between these and the emptying of the state: the app would track the customer again. */
const withLogout: Step[] = [
  () => telemetry.handleLogout(),
  resetUserProperties,
  () => setHasInitializedUserProperties(false),
  endSession,
  forgetChanges,
];

async function guard(step: Step): Promise<void> {
  try {
    await step();
  } catch (error) {
    logger.error(error, { message: 'A step after login or logout failed' });
  }
}

async function runInOrder(steps: Step[]): Promise<void> {
  for (const step of steps) await guard(step);
}

/** Holds a finished login or logout back from the reducers until everything that goes with it is done. */
export const sessionEffects: Middleware =
  ({ dispatch }) =>
  (next) =>
  (action) => {
    if (isAction(action) && loginSuccess.match(action)) return runInOrder(afterLogin).then(() => next(action));
    if (!isAction(action) || !logOutSuccess.match(action)) return next(action);
    return runInOrder(afterLogout).then(() => {
      withLogout.forEach(guard);
      const result = next(action);
      // The state is empty by now. This also ends the requests and subscriptions of RTK Query.
      dispatch(selfServiceApi.util.resetApiState());
      return result;
    });
  };
