import NetInfo from '@react-native-community/netinfo';

export interface NetworkState {
  isConnected: boolean;
  isOnWifi: boolean;
}

// Only the phone's own connection matters here: no test requests to outside hosts.
NetInfo.configure({ reachabilityShouldRun: () => false });

/**
 * Calls the listener now and at each change, but not while the state is unknown. Answers with a function that ends it.
 */
export function onNetworkChange(listener: (state: NetworkState) => void): () => void {
  return NetInfo.addEventListener(({ isConnected, type }) => {
    if (isConnected !== null) listener({ isConnected, isOnWifi: isConnected && type === 'wifi' });
  });
}
