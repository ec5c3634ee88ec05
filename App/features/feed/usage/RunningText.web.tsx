import { useLayoutEffect, useRef } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { useColors } from '@/ui/base/appearance';
import { getDefaultFont } from '@/ui/base/text';

type RunningTextProps = { text: SharedValue<string>; style?: StyleProp<TextStyle> };

/** In browsers any text can change in place. Unlike a text field, this one wraps, and a search finds it. */
export function RunningText({ text, style }: RunningTextProps) {
  const { text: color } = useColors();
  const element = useRef<Text>(null);
  const write = (now: string) => {
    const node = element.current as unknown as HTMLElement | null;
    if (node) node.textContent = now;
  };
  useLayoutEffect(() => write(text.get()), [text]);
  useAnimatedReaction(() => text.get(), write);
  return <Text ref={element} style={[{ color }, getDefaultFont(style)]} />;
}
