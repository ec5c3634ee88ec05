import { useSyncExternalStore } from 'react';
import { AppState, type NativeEventSubscription } from 'react-native';

const minute = 60_000;

/**
 * The last full minute, or `until` if that has passed since. It must not change in between: React would draw again
 * without end.
 */
const latestMoment = (until: number): number => {
  const now = Date.now();
  const fullMinute = now - (now % minute);
  return until <= now ? Math.max(until, fullMinute) : fullMinute;
};

const waiting = new Map<() => void, number>();
let timer: ReturnType<typeof setTimeout> | undefined;
let appState: NativeEventSubscription | undefined;

/** One timer for all: it sleeps while the app is in the background, where phones would hold it back anyway. */
function schedule(): void {
  clearTimeout(timer);
  if (!waiting.size || AppState.currentState === 'background') return;
  const now = Date.now();
  const ends = [...waiting.values()].filter((until) => until > now);
  timer = setTimeout(tell, Math.min(now - (now % minute) + minute, ...ends) - now);
}

function tell(): void {
  for (const draw of [...waiting.keys()]) draw();
  schedule();
}

const waitFor = (until: number) => (draw: () => void) => {
  appState ??= AppState.addEventListener('change', tell);
  waiting.set(draw, until);
  schedule();
  return () => {
    waiting.delete(draw);
    schedule();
    if (waiting.size) return;
    appState?.remove();
    appState = undefined;
  };
};

/**
 * The time in epoch milliseconds, exact to the minute. Draws again with every minute and, to the millisecond, at
 * `until`, when something on the screen ends.
 */
export function useNow(until = Number.POSITIVE_INFINITY): number {
  return useSyncExternalStore(waitFor(until), () => latestMoment(until));
}
