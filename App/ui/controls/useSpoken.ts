import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

type Words = (string | undefined | null | false)[];

/** Makes a phone's screen reader say this when it has finished what it is saying. */
export function speak(...words: Words) {
  const text = words.filter(Boolean).join('. ');
  if (text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}

/**
 * Makes a phone's screen reader say a text that appears away from its focus. Browsers do so by themselves for the roles
 * "alert" and "status", which phones don't know. Don't add a live region, too: Android would say the text twice.
 */
export function useSpoken(...words: Words) {
  const text = words.filter(Boolean).join('. ');
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    // A customer who has left the screen is told by a snackbar.
    if (navigation?.isFocused() !== false) speak(text);
  }, [text]);
}
