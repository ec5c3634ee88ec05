import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { isAndroid } from '../base/tokens';

/**
 * The room that a sheet has to leave for the keyboard, which Android draws over the window. On iPhones it is 0: a sheet
 * with a text field fills the screen there.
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
