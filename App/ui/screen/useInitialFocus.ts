import { type ComponentRef, useRef } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

/** For the element that a screen reader is to read first: gives it the focus once, when it is first laid out. */
export function useInitialFocus() {
  const ref = useRef<ComponentRef<typeof View>>(null);
  const focused = useRef(false);
  const onLayout = () => {
    if (focused.current || !ref.current) return;
    focused.current = true;
    AccessibilityInfo.sendAccessibilityEvent(ref.current, 'focus');
  };
  return { ref, onLayout };
}
