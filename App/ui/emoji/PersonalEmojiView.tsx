/*
 * Shows the emoji that belongs to someone, alone or inside a framed button that reports presses to
 * its parent. The button draws the same view and turns its saving state into the loading state.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDarkMode } from '../base/appearance';
import { EmojiView } from '../base/EmojiView';
import { palette } from '../base/tokens';
import { Loader } from '../controls/Loader';
import { TouchArea } from '../controls/TouchArea';
import { Avatar } from '../rows/Avatar';

/**
 * Loading wins over an emoji, and a missing, null or empty emoji gives the avatar.
 */
type PersonalEmojiViewProps = { emoji?: string | null; loading?: boolean; style?: StyleProp<ViewStyle> };

/** The emoji of a subscription or a contact, or the face that stands in for it. */
export const PersonalEmojiView = ({ emoji, loading, style }: PersonalEmojiViewProps) => (
  <View style={style}>
    {loading ? <Loader /> : emoji ? <EmojiView content={emoji} style={{ fontSize: 32 }} /> : <Avatar scale={1.2} />}
  </View>
);

type EmojiPickerButtonProps = {
  emoji?: string | null;
  isSaving?: boolean;
  onPress?: () => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * Keeps no state of its own: the parent passes the new emoji and says when saving starts and ends.
 */
export function EmojiPickerButton({ emoji, isSaving, onPress, accessibilityLabel, style }: EmojiPickerButtonProps) {
  const borderColor = useDarkMode() ? palette.grey60 : palette.grey70;
  return (
    <TouchArea
      role="button"
      accessibilityLabel={accessibilityLabel}
      aria-busy={isSaving}
      onPress={onPress}
      style={[styles.frame, { borderColor }, style]}
    >
      <PersonalEmojiView emoji={emoji} loading={isSaving} />
    </TouchArea>
  );
}

/**
 * The fixed size keeps the frame steady when the loader, an emoji or the avatar replaces another.
 */
const styles = StyleSheet.create({
  frame: { width: 64, height: 64, borderWidth: 2, borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
});
