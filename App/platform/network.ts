import NetInfo from '@react-native-community/netinfo';

export interface NetworkState {
  isConnected: boolean;
  isOnWifi: boolean;
}

// Only the phone's own connection matters here: no test requests to outside hosts.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** Tells the state now and at each change, and nothing while it is unknown. Returns the end of listening. */
export function onNetworkChange(listener: (state: NetworkState) => void): () => void {
  return NetInfo.addEventListener(({ isConnected, type }) => {
    if (isConnected !== null) listener({ isConnected, isOnWifi: isConnected && type === 'wifi' });
  });
}
