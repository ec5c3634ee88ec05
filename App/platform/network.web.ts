export interface NetworkState {
  isConnected: boolean;
  /** A browser does not tell by which way it is connected, and downloads nothing that has to wait for Wi-Fi. */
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
