import { Event, eventTracker } from '@/foundation/analytics';
import { completeOnboarding } from '@/session/login/login';
import { dispatch, store } from '@/session/store/store';

/** Ends the wizard: the app's own screens take its place. */
export function finishedNavigation(): void {
  if (!store.getState().login.isOnboarding) return;
  eventTracker.track(Event.tutorial_complete);
  eventTracker.track(Event.sign_up);
  dispatch(completeOnboarding());
}
