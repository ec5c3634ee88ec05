import { Pressable } from 'react-native';

/** What a finger, a key or a screen reader can press; it shows nothing of its own. */
export const TouchArea = Pressable;

/** Phones press by themselves what is focused; see the browser's twin of this file. */
export const pressByKey = (_role: string, _onPress: () => unknown) => ({});
