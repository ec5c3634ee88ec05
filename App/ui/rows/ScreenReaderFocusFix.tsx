import { Pressable } from 'react-native';

/** An empty element at the end of a block, where a screen reader's focus can rest when it leaves the block. */
export const ScreenReaderFocusFix = () => <Pressable accessibilityState={{ disabled: false }} />;
