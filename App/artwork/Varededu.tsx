import type { StyleProp, ViewStyle } from 'react-native';
import { VarededuMood } from '@/foundation/vocabulary';
import { Drawing } from './Drawing';
import { faces } from './faces';

export type VarededuProps = { mood?: VarededuMood; size?: number; style?: StyleProp<ViewStyle> };

/** The mascot. Moods also come from content, so one that nobody knows shows a wink. */
export function Varededu({ mood = VarededuMood.Smiling, size = 56, style }: VarededuProps) {
  if (mood === VarededuMood.None) return null;
  const face = (Object.hasOwn(faces, mood) && faces[mood]) || faces[VarededuMood.Blink];
  return face ? <Drawing of={face} size={size} style={style} /> : null;
}
