import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { Body } from '@/ui/base/text';
import { palette } from '@/ui/base/tokens';
import { TextInputWithDefaultFont } from '@/ui/forms/TextInputWithDefaultFont';

const underlineColors = ['red', undefined, 'transparent', 'rgba(0, 0, 0, 0)'];
const batchSize = 100;
const focusInterval = 200;
const batchTime = 3000;
const pause = 10;

/** Shows one batch of inputs after another, each under the next underline colour, and walks the focus through them. */
export function AndroidTextInputTest() {
  const [{ batch, isShown }, setShown] = useState({ batch: 0, isShown: false });
  const inputs = useRef(new Map<number, TextInput>());

  useEffect(() => {
    const next = () => setShown(isShown ? { batch: batch + 1, isShown: false } : { batch, isShown: true });
    const timer = setTimeout(next, isShown ? batchTime : pause);
    return () => clearTimeout(timer);
  }, [batch, isShown]);

  useEffect(() => {
    let position = 0;
    const timer = setInterval(() => {
      inputs.current.get(position)?.focus();
      position = (position + 1) % batchSize;
    }, focusInterval);
    return () => clearInterval(timer);
  }, [batch]);

  const color = underlineColors[batch % underlineColors.length];
  const first = batch * batchSize;
  return (
    <View style={styles.page}>
      <Body>{`Testing underlineColor = ${color}`}</Body>
      {isShown &&
        Array.from({ length: batchSize }, (_, index) => (
          <TextInputWithDefaultFont
            key={first + index}
            ref={(input) => {
              if (input) inputs.current.set(index, input);
              return () => {
                inputs.current.delete(index);
              };
            }}
            placeholder={String(first + index)}
            underlineColorAndroid={color}
            style={styles.input}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  input: { width: 300, backgroundColor: palette.grey100 },
});
