import { addSnackbarListener, type SnackbarMessage, showSnackbar } from './snackbar';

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
