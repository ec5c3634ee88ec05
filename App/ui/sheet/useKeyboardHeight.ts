import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { isAndroid } from '../base/tokens';

/**
 * The room that a sheet has to leave for the keyboard: Android draws that over the window. On an iPhone a sheet with a
 * field fills the screen instead.
 */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    if (!isAndroid) return;
    const listeners = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return height;
}
