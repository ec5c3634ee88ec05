import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { isRefusal } from '../foundation/requestErrors';

let isConnected = true;
/** Epoch milliseconds of when a lost connection was last back. */
let reconnectedAt = 0;
const waiting = new Set<() => void>();

export function noteConnection(isThere: boolean): void {
  const isBack = isThere && !isConnected;
  isConnected = isThere;
  if (!isBack) return;
  reconnectedAt = Date.now();
  for (const look of waiting) look();
}

/**
 * Tries again what has failed once a lost connection is back, or at once if it came back after the attempt had begun, in
 * epoch milliseconds. What lies below other screens waits until it is seen.
 */
export function useRetryOnReconnect(retry: () => unknown, error: unknown, startedAt = 0): void {
  const navigation = use(NavigationContext);
  const look = useEffectEvent(() => {
    if (startedAt < reconnectedAt && (navigation?.isFocused() ?? true)) retry();
  });
  const mayPass = Boolean(error) && !isRefusal(error);
  useEffect(() => {
    if (!mayPass) return;
    const listener = () => look();
    listener();
    waiting.add(listener);
    const stop = navigation?.addListener('focus', listener);
    return () => {
      waiting.delete(listener);
      stop?.();
    };
  }, [mayPass, navigation]);
}
