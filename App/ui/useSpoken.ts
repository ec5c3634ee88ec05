import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Says what appears while the focus rests elsewhere: phones know no alerts, and iPhones no live regions. */
export function useSpoken(text: string | undefined) {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
}
