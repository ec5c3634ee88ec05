import { AppState, type AppStateStatus } from 'react-native';
import { addSnackbarListener, type SnackbarMessage, showSnackbar } from './snackbar';

const followAppState = jest.mocked(AppState.addEventListener).mock.lastCall?.[1];
function turnTo(state: AppStateStatus): void {
  AppState.currentState = state;
  followAppState?.(state);
}

it('hides after its time, counted from the newest message, and stays with an action', () => {
  jest.useFakeTimers();
  const shown: (string | undefined)[] = [];
  addSnackbarListener((snackbar: SnackbarMessage | null) => shown.push(snackbar?.message));
  showSnackbar('first');
  jest.advanceTimersByTime(3999);
  showSnackbar('second');
  jest.advanceTimersByTime(3999);
  expect(shown).toEqual(['first', 'second']);
  jest.advanceTimersByTime(1);
  showSnackbar('stays', 'error', undefined, 10, () => {});
  jest.advanceTimersByTime(60_000);
  expect(shown).toEqual(['first', 'second', undefined, 'stays']);
});

it('can still be read after the way back to the app', () => {
  jest.useFakeTimers();
  const shown: (string | undefined)[] = [];
  addSnackbarListener((snackbar) => shown.push(snackbar?.message));
  turnTo('background');
  showSnackbar('unseen');
  jest.advanceTimersByTime(60_000);
  turnTo('active');
  jest.advanceTimersByTime(3999);
  expect(shown).toEqual(['unseen']);
  jest.advanceTimersByTime(1);
  expect(shown).toEqual(['unseen', undefined]);
});
