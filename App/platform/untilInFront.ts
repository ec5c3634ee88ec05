import { AppState, type AppStateStatus } from 'react-native';

const isAway = (state: AppStateStatus) => state === 'background' || state === 'inactive';

/** Nobody reads in the background how something has ended. Settles at once while the app is in front. */
export const untilInFront = (): Promise<void> =>
  new Promise((resolve) => {
    if (!isAway(AppState.currentState)) return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (isAway(state)) return;
      subscription.remove();
      resolve();
    });
  });
