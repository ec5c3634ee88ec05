import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

type Words = (string | undefined | null | false)[];

/** Has a phone's screen reader say this after what it is saying. */
export function speak(...words: Words) {
  const text = words.filter(Boolean).join('. ');
  if (text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}

/**
 * Says on phones what appears while the focus rests elsewhere. Browsers say it by themselves, given the role "alert" or
 * "status". Phones know no such roles, and live regions only on Android, which would say it twice.
 */
export function useSpoken(...words: Words) {
  const text = words.filter(Boolean).join('. ');
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    // Whoever has left the screen is told by a snackbar.
    if (navigation?.isFocused() !== false) speak(text);
  }, [text]);
}
