import { useEffect } from 'react';
import { BackHandler } from 'react-native';

/** Keeps the phone's back key from doing anything. */
export function useBlockedBackKey(blocked: boolean) {
  useEffect(() => {
    if (!blocked) return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => listener.remove();
  }, [blocked]);
}
