import { type ComponentRef, type Ref, useLayoutEffect, useRef } from 'react';
import { Pressable, type PressableProps, StyleSheet, View } from 'react-native';

type TouchAreaProps = PressableProps & { ref?: Ref<ComponentRef<typeof Pressable>> };
type KeyEvent = { key: string; repeat: boolean; preventDefault(): void };

/** The key that presses an element, for the roles that neither the browser nor `react-native-web` takes care of. */
const pressKeys: Record<string, string> = { link: 'Enter', checkbox: ' ', radio: ' ', switch: ' ', tab: ' ' };

export const pressByKey = (role: string, onPress: () => unknown) => ({
  onKeyDown(event: KeyEvent) {
    if (event.repeat || event.key !== pressKeys[role]) return;
    event.preventDefault();
    onPress();
  },
});

/** In pixels. The larger areas around small icons are meant for fingers; a mouse needs less. */
const largestSlop = 8;

/**
 * How many pixels beside an element still count as a press on it. None if it has padding: it may stand at the edge of a
 * sheet, which would then scroll sideways.
 */
function slopOf({ hitSlop, style }: PressableProps): number {
  const hasRoom = Boolean(StyleSheet.flatten(typeof style === 'function' ? undefined : style)?.padding);
  return typeof hitSlop === 'number' && !hasRoom ? Math.min(hitSlop, largestSlop) : 0;
}

/**
 * The `Pressable` of `react-native-web`, with its gaps filled: links and tick boxes answer to their keys, an element
 * can be spoken as disabled while it still answers a press, its value and hint are spoken too, it can be kept out of
 * the way of the Tab key, and a press may land beside what is seen.
 */
export function TouchArea({ ref, ...props }: TouchAreaProps) {
  const element = useRef<HTMLElement | null>(null);
  const spokenDisabled = Boolean(props['aria-disabled']) && !props.disabled;
  const description = [props.accessibilityValue?.text, props.accessibilityHint].filter(Boolean).join('. ');

  useLayoutEffect(() => {
    if (spokenDisabled) element.current?.setAttribute('aria-disabled', 'true');
    else if (!props.disabled) element.current?.removeAttribute('aria-disabled');
    if (description) element.current?.setAttribute('aria-description', description);
    else element.current?.removeAttribute('aria-description');
  });

  const { disabled, onPress, role = props.accessibilityRole ?? '' } = props;
  const keys = !disabled && onPress ? pressByKey(role, () => onPress(null as never)) : {};

  const setElement = (instance: ComponentRef<typeof Pressable> | null) => {
    element.current = instance as unknown as HTMLElement | null;
    // When the Tab key starts over in a dialog, `react-native-web` focuses the first element that takes the focus. This
    // one must not.
    if (element.current && props.focusable === false) element.current.focus = () => {};
    if (typeof ref === 'function') return ref(instance);
    if (ref) ref.current = instance;
  };

  const tabIndex = props.focusable === false ? -1 : props.tabIndex;
  const { children } = props;
  const slop = slopOf(props);
  return (
    <Pressable {...props} {...keys} tabIndex={tabIndex} ref={setElement}>
      {slop && typeof children !== 'function' ? (
        <>
          <View style={{ position: 'absolute', inset: -slop }} />
          {children}
        </>
      ) : (
        children
      )}
    </Pressable>
  );
}
