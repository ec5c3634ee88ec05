import { failureOf } from './failureOf';
import { SnackbarStatus, showSnackbar } from './snackbar';

/** For a screen that goes on showing its old data when they can't be renewed: the user would take them for new. */
export function tellFailure(error: unknown): void {
  const { title, text } = failureOf(error);
  showSnackbar(text, SnackbarStatus.Error, title);
}
