import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  type BlurEvent,
  type FocusEvent,
  type StyleProp,
  StyleSheet,
  type TextInput,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, {
  Easing,
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useStrings } from '@/localization';
import { useColors, useDarkMode } from '../base/appearance';
import { getDefaultFont, largestFontScale, useFontScale } from '../base/text';
import { baseLineHeight, isAndroid, isIos, paddingAndMargin, palette } from '../base/tokens';
import { ExitButton } from '../controls/Button';
import { Icon } from '../icons/Icon';
import { frameColors, inputStyles } from './inputStyles';
import { type TextEntryProps, TextInputWithDefaultFont } from './TextInputWithDefaultFont';

export type DefaultInputProps = Omit<TextEntryProps, 'style'> & {
  label?: string;
  isInvalid?: boolean;
  isChecked?: boolean;
  showLock?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A framed text field; its label rests inside like a placeholder and moves up for the text. */
export function DefaultInput({
  label,
  accessibilityLabel = label,
  isInvalid = false,
  isChecked = false,
  showLock = false,
  editable = true,
  value,
  defaultValue,
  placeholder,
  clearButtonMode,
  onBlur,
  onFocus,
  onChangeText,
  style,
  ref,
  ...rest
}: DefaultInputProps) {
  const strings = useStrings();
  const entry = useRef<TextInput>(null);
  useImperativeHandle(ref, () => entry.current as TextInput);
  const darkMode = useDarkMode();
  const { dimmed } = useColors();
  const fontScale = useFontScale();
  const { textTop } = labelPlaces(fontScale);
  const [ownText, setOwnText] = useState(value || defaultValue || '');
  const [focused, setFocused] = useState(false);
  const text = value ?? ownText;
  const [labelIsUp, setLabelIsUp] = useState(Boolean(text));
  if (text && !labelIsUp) setLabelIsUp(true);

  const change = (newText: string) => {
    setOwnText(newText);
    onChangeText?.(newText);
  };
  const clear = () => {
    change('');
    // The clear button disappears with the text, and a browser would lose the focus with it.
    if (!isAndroid) entry.current?.focus();
  };
  const focus = (event: FocusEvent) => {
    setLabelIsUp(true);
    setFocused(true);
    onFocus?.(event);
  };
  const blur = (event: BlurEvent) => {
    if (!text) setLabelIsUp(false);
    setFocused(false);
    onBlur?.(event);
  };

  const drawsClearButton = !isIos && clearButtonMode === 'always';
  const adorned = drawsClearButton || isChecked || showLock;
  return (
    <View accessible={isAndroid} accessibilityLabel={isAndroid ? accessibilityLabel : undefined} style={style}>
      <FloatingLabel text={label} isUp={labelIsUp} fontScale={fontScale} />
      <View style={[inputStyles.inputWrapper, frameColors({ editable, focused, isInvalid }, darkMode)]}>
        <TextInputWithDefaultFont
          {...rest}
          ref={entry}
          {...spokenInvalid(isInvalid)}
          accessibilityLabel={accessibilityLabel}
          editable={editable}
          value={text}
          placeholder={labelIsUp ? placeholder : undefined}
          placeholderTextColor={dimmed}
          clearButtonMode={clearButtonMode}
          onBlur={blur}
          onFocus={focus}
          onChangeText={change}
          style={[
            inputStyles.input,
            inputStyles.inputText,
            { paddingTop: textTop },
            styles.entry,
            adorned && inputStyles.withCustomClearButton,
          ]}
        />
        {drawsClearButton && editable && text ? (
          <ExitButton
            accessibilityLabel={strings.Commons.clearButtonAccessibilityLabel}
            accessibilityHint={strings.Commons.clearButtonAccessibilityHint}
            onPress={clear}
            style={[styles.clearButton, { top: textTop - 2 - clearButtonPadding }]}
          />
        ) : null}
      </View>
      <Checkmark showCheckbox={isChecked} />
      <Locked showLock={showLock} />
    </View>
  );
}

/**
 * By this, screen readers in browsers know that the text is invalid. On phones they read the message under the field.
 */
const spokenInvalid = (isInvalid: boolean) => ({ 'aria-invalid': isInvalid || undefined });

/** Distances from the top of the field; enlarged texts need more room for the label above the text. */
const labelPlaces = (fontScale: number) => ({
  up: 2,
  resting: 17 + 11 * (fontScale - 1),
  textTop: 2 + baseLineHeight * fontScale,
});

type FloatingLabelProps = { text?: string; isUp: boolean; fontScale: number };

function FloatingLabel({ text, isUp, fontScale }: FloatingLabelProps) {
  const colors = useColors();
  const rest = useSharedValue(isUp ? 0 : 1);
  useEffect(() => {
    rest.set(withTiming(isUp ? 0 : 1, { duration: 150 }));
  }, [isUp, rest]);

  const { up, resting } = labelPlaces(fontScale);
  const place = useAnimatedStyle(() => ({
    top: interpolate(rest.get(), [0, 1], [up, resting]),
    left: interpolate(rest.get(), [0, 1], [18, 16]),
    fontSize: interpolate(rest.get(), [0, 1], [12, 16]),
    color: interpolateColor(rest.get(), [0, 1], [colors.text, colors.dimmed]),
  }));
  return (
    <Animated.Text
      aria-hidden
      maxFontSizeMultiplier={largestFontScale}
      numberOfLines={1}
      ellipsizeMode="tail"
      style={[getDefaultFont(inputStyles.inputLabel), styles.label, place]}
    >
      {text}
    </Animated.Text>
  );
}

export function Checkmark({ showCheckbox = false }: { showCheckbox?: boolean }) {
  const scale = useSharedValue(showCheckbox ? 1 : 0);
  useEffect(() => {
    scale.set(withTiming(showCheckbox ? 1 : 0, { duration: 400, easing: Easing.bezier(0.5, 0, 0, 1) }));
  }, [showCheckbox, scale]);
  const grown = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  if (!showCheckbox && !isIos) return null;
  return (
    <Animated.View style={[styles.mark, { right: 10 }, grown]}>
      <Icon type="Done" color={palette.green50} />
    </Animated.View>
  );
}

export const Locked = ({ showLock }: { showLock?: boolean }) =>
  showLock ? (
    <View style={[styles.mark, { right: paddingAndMargin.md, opacity: 0.6 }]}>
      <Icon type="Lock" />
    </View>
  ) : null;

/** Enlarges the button for the finger by padding: browsers don't know touches beside an element. */
const clearButtonPadding = 12;

const styles = StyleSheet.create({
  // The frame shows the focus; browsers would draw a ring of their own.
  entry: { outlineStyle: 'solid', outlineWidth: 0 },
  label: { position: 'absolute', right: paddingAndMargin.xs, zIndex: 99, pointerEvents: 'none' },
  clearButton: {
    position: 'absolute',
    right: 0,
    paddingHorizontal: 9,
    paddingVertical: clearButtonPadding,
    outlineOffset: -2,
  },
  mark: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center', pointerEvents: 'none' },
});
