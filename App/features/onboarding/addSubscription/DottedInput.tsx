import { useEffect, useRef } from 'react';
import { Keyboard, StyleSheet, type TextInput, View } from 'react-native';
import { useColors } from '@/ui/base/appearance';
import { TextWithStyledFont } from '@/ui/base/text';
import { isAndroid } from '@/ui/base/tokens';
import { TouchArea } from '@/ui/controls/TouchArea';
import { type TextEntryProps, TextInputWithDefaultFont } from '@/ui/forms/TextInputWithDefaultFont';

/** The digits are large from the start, and all of them have to fit on one line. */
export const largestDigits = 1.2;

type DottedInputProps = Omit<TextEntryProps, 'ref' | 'style' | 'value'> & {
  inputLength: number;
  value: string;
  /** The positions that are followed by a wider gap. */
  extraPaddingIndices?: readonly number[];
  fontSize?: number;
  isError?: boolean;
};

/** A text of fixed length with a dot for each character that is still to come. */
export function DottedInput({
  inputLength,
  value,
  extraPaddingIndices = [],
  fontSize = 15,
  isError,
  testID = 'dottedInput',
  ...rest
}: DottedInputProps) {
  const { text, dimmed, error } = useColors();
  const input = useRef<TextInput>(null);

  useEffect(() => {
    if (!isAndroid) return;
    // When Android hides the keyboard, the input keeps the focus, and a press on it wouldn't bring the keyboard back.
    const subscription = Keyboard.addListener('keyboardDidHide', () => input.current?.blur());
    return () => subscription.remove();
  }, []);

  const characterStyle = (index: number) => ({
    fontSize,
    marginLeft: fontSize / 10,
    marginRight: fontSize / 10 + (extraPaddingIndices.includes(index) ? fontSize / 2 : 0),
    letterSpacing: index < value.length ? undefined : 5.5,
    color: isError ? error : index < value.length ? text : dimmed,
  });
  return (
    <View style={styles.whole}>
      <TouchArea accessible={false} focusable={false} aria-hidden onPress={() => input.current?.focus()}>
        <View style={styles.row}>
          {Array.from({ length: Math.max(inputLength, value.length) }, (_, index) => (
            <TextWithStyledFont key={index} maxFontSizeMultiplier={largestDigits} style={characterStyle(index)}>
              {value[index] ?? '•'}
            </TextWithStyledFont>
          ))}
        </View>
      </TouchArea>
      <TextInputWithDefaultFont
        maxLength={inputLength}
        {...rest}
        ref={input}
        testID={testID}
        value={value}
        caretHidden
        underlineColorAndroid="transparent"
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flexShrink: 1 },
  /** Centred, as a browser may make the input below wider than this row. */
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  input: {
    height: 1,
    padding: 0,
    borderWidth: 0,
    color: 'transparent',
    backgroundColor: 'transparent',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
