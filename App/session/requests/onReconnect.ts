import { onNetworkChange } from '@/platform/network';

/** Calls the listener each time that a lost connection is back. Returns a function that stops this. */
export function onReconnect(listener: () => unknown): () => void {
  let wasConnected = true;
  return onNetworkChange(({ isConnected }) => {
    const isBack = isConnected && !wasConnected;
    wasConnected = isConnected;
    if (isBack) listener();
  });
}
