/*
 * Draws one emoji as a button that passes that emoji to its handler, both in the rows of the list
 * and in the strip of forms.
 */
import { StyleSheet } from 'react-native';
import { useColors } from '../base/appearance';
import { EmojiView } from '../base/EmojiView';
import { palette } from '../base/tokens';
import { TouchArea } from '../controls/TouchArea';
import { emojiFontSize, emojiSpacing } from './emojiRows';

type EmojiCellProps = {
  emoji: string;
  onPress: (emoji: string) => void;
  onLongPress?: () => void;
  delayLongPress?: number;
  isHighlighted?: boolean;
  /** Keeps the room, while the forms of the emoji are shown above. */
  isHidden?: boolean;
};

/**
 * The rest holds the long press settings. It is spread first, so it can't replace the role, the
 * press handler or the style.
 */
export function EmojiCell({ emoji, onPress, isHighlighted, isHidden, ...rest }: EmojiCellProps) {
  const { text } = useColors();
  return (
    <TouchArea
      {...rest}
      role="button"
      onPress={() => onPress(emoji)}
      style={[styles.cell, isHighlighted && styles.highlighted]}
    >
      <EmojiView content={emoji} style={[styles.emoji, { color: text }, isHidden && { opacity: 0 }]} />
    </TouchArea>
  );
}

/**
 * The list counts this padding in its row heights and cell widths, so both must use emojiSpacing.
 */
const styles = StyleSheet.create({
  cell: { padding: emojiSpacing, borderRadius: 10 },
  highlighted: { backgroundColor: palette.grey40 },
  emoji: { fontSize: emojiFontSize },
});
