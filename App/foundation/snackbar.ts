import { AppState } from 'react-native';

export const SnackbarStatus = { Success: 'success', Information: 'information', Error: 'error' } as const;
export type SnackbarStatus = (typeof SnackbarStatus)[keyof typeof SnackbarStatus];

export interface SnackbarMessage {
  message: string;
  status: SnackbarStatus;
  title?: string;
  /** Run when the snackbar is tapped. */
  action?: () => void;
}

type SnackbarListener = (message: SnackbarMessage | null) => void;

const listeners = new Set<SnackbarListener>();
let hideTimer: ReturnType<typeof setTimeout> | undefined;
/** How long the newest message is shown; undefined when it stays until it is closed. */
let readingMs: number | undefined;
let areKept = false;

/** For screen readers: hearing a message out takes longer than its time, so it stays until it is closed. */
export const keepSnackbars = (keep: boolean): void => {
  areKept = keep;
};

function announce(message: SnackbarMessage | null): void {
  for (const listener of [...listeners]) listener(message);
}

/** Nobody reads a message while the app is in the background, so its time begins anew when the user comes back. */
function beginToRead(): void {
  clearTimeout(hideTimer);
  if (readingMs === undefined || AppState.currentState === 'background') return;
  hideTimer = setTimeout(() => areKept || announce(null), readingMs);
}
AppState.addEventListener('change', beginToRead);

/** Time to read what went wrong and what to do about it. */
export const failureMs = 8_000;

/** A message with an action stays until the user closes it, taps it or another takes its place. */
export function showSnackbar(
  message: string,
  status: SnackbarStatus = SnackbarStatus.Success,
  title?: string,
  duration?: number | null,
  action?: () => void,
): void {
  announce({ message, status, title, action });
  // Without a listener the message isn't shown, so it needs no timer to hide it.
  readingMs = action || !listeners.size ? undefined : (duration ?? 4000);
  beginToRead();
}

export const hideSnackbar = (): void => announce(null);

/** Null asks to hide what is shown. */
export function addSnackbarListener(listener: SnackbarListener): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (!listeners.size) clearTimeout(hideTimer);
  };
}
