import { failureOf } from './failureOf';
import { SnackbarStatus, showSnackbar } from './snackbar';

/** For a screen that keeps its old data when they can't be renewed: else they would stand as new. */
export function tellFailure(error: unknown): void {
  const { title, text } = failureOf(error);
  showSnackbar(text, SnackbarStatus.Error, title);
}
