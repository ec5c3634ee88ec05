import { onNetworkChange } from '@/platform/network';

/** Told each time that a lost connection is back. Returns the end of listening. */
export function onReconnect(listener: () => unknown): () => void {
  let wasConnected = true;
  return onNetworkChange(({ isConnected }) => {
    const isBack = isConnected && !wasConnected;
    wasConnected = isConnected;
    if (isBack) listener();
  });
}
