import { type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { useReasonToStay } from '@/platform/pageExit';
import { useColors, useDarkMode } from '../base/appearance';
import { getDefaultFont, largestFontScale } from '../base/text';
import { isAndroid, palette } from '../base/tokens';
import { autofillKind } from './autofill';
import { keepCaret } from './keepCaret';

export type TextEntryProps = TextInputProps & {
  ref?: Ref<TextInput>;
  /** Changes what is typed or pasted before it is shown and reported. */
  filterText?: (text: string, before?: string) => string;
};

/** The phone's own text entry in the app's font. */
export function TextInputWithDefaultFont({
  ref,
  filterText,
  value,
  defaultValue,
  maxLength,
  onChangeText,
  autoComplete,
  style,
  ...rest
}: TextEntryProps) {
  const colors = useColors();
  const selectionColor = useDarkMode() ? palette.grey70 : palette.grey05;
  const [ownText, setOwnText] = useState(defaultValue);
  const [isTyped, setIsTyped] = useState(false);
  useReasonToStay('typed', isTyped);

  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => field.current as TextInput);
  // React Native does this too late, when it has forgotten the field, and Android's keyboard would stay open.
  useLayoutEffect(() => () => void (isAndroid && field.current?.blur()), []);

  const text = value ?? ownText ?? '';
  // A text that is too long already can still be shortened: with the lower limit an iPhone would take no backspace in
  // it.
  const limit = maxLength && Math.max(maxLength, text.length);

  const change = (typed: string) => {
    setOwnText(typed);
    setIsTyped(true);
    onChangeText?.(typed);
  };
  const changeFiltered = (typed: string) => {
    const filter = (entered: string) => (filterText?.(entered, text) ?? entered).slice(0, limit);
    const result = filter(typed);
    keepCaret(typed, result, text, filter);
    change(result);
  };
  // No `maxLength` beside a filter: the platform would cut a pasted text before the filter has taken out what doesn't
  // count.
  const entry = filterText
    ? { value: text, onChangeText: changeFiltered }
    : { value, defaultValue, maxLength: limit, onChangeText: change };

  return (
    <TextInput
      selectionColor={selectionColor}
      maxFontSizeMultiplier={largestFontScale}
      {...rest}
      {...entry}
      ref={field}
      autoComplete={autofillKind(autoComplete)}
      style={[{ padding: 0, color: colors.text }, getDefaultFont(style)]}
    />
  );
}
