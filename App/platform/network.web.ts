export interface NetworkState {
  isConnected: boolean;
  /**
   * Browsers don't tell by which way they are connected. Any connection counts as Wi-Fi: the app downloads nothing
   * there that has to wait for one.
   */
  isOnWifi: boolean;
}

export function onNetworkChange(listener: (state: NetworkState) => void): () => void {
  const tell = () => listener({ isConnected: navigator.onLine, isOnWifi: navigator.onLine });
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  tell();
  return () => {
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
}
