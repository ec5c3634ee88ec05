import { type Ref, useState } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { useReasonToStay } from '../../platform/pageExit';
import { useColors, useDarkMode } from '../base/appearance';
import { getDefaultFont, largestFontScale } from '../base/text';
import { palette } from '../base/tokens';
import { autofillKind } from './autofill';
import { keepCaret } from './keepCaret';

export type TextEntryProps = TextInputProps & {
  ref?: Ref<TextInput>;
  /** Changes what is typed or pasted before it is shown and reported. */
  filterText?: (text: string, before?: string) => string;
};

/** The phone's own text entry in the app's font. */
export function TextInputWithDefaultFont({
  filterText,
  value,
  defaultValue,
  maxLength,
  onChangeText,
  autoComplete,
  style,
  ...rest
}: TextEntryProps) {
  const { text } = useColors();
  const selectionColor = useDarkMode() ? palette.grey70 : palette.grey05;
  const [filteredText, setFilteredText] = useState(defaultValue);
  const [isTyped, setIsTyped] = useState(false);
  useReasonToStay('typed', isTyped);

  const change = (typed: string) => {
    setIsTyped(true);
    onChangeText?.(typed);
  };

  const changeFiltered = (typed: string) => {
    const before = value ?? filteredText;
    const filter = (text: string) => (filterText?.(text, before) ?? text).slice(0, maxLength);
    const result = filter(typed);
    keepCaret(typed, result, before ?? '', filter);
    setFilteredText(result);
    change(result);
  };
  // An iPhone would take no backspace in a text that is too long already.
  const limit = (value?.length ?? 0) > (maxLength ?? 0) ? undefined : maxLength;
  // The platform would cut a pasted text before the filter has taken out what does not count.
  const entry = filterText
    ? { value: value ?? filteredText, onChangeText: changeFiltered }
    : { value, defaultValue, maxLength: limit, onChangeText: change };

  return (
    <TextInput
      selectionColor={selectionColor}
      maxFontSizeMultiplier={largestFontScale}
      {...rest}
      {...entry}
      autoComplete={autofillKind(autoComplete)}
      style={[{ padding: 0, color: text }, getDefaultFont(style)]}
    />
  );
}
