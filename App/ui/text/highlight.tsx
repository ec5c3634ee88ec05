import { FontWeight } from '@/foundation/vocabulary';
import { TextWithStyledFont } from '../base/text';
import { palette } from '../base/tokens';

interface HighlightProps {
  needle: string;
  haystack: string;
  onPress: () => void;
}

const matchStyle = {
  fontWeight: FontWeight.SemiBold,
  textDecorationLine: 'underline',
  textDecorationColor: palette.yellow40,
} as const;

/** The needle as a whole word, its last letter once or more. `\b` would take "å" for the end of a word. */
function wholeWord(needle: string): RegExp {
  const escaped = needle.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');
  return new RegExp(`(?<![\\p{L}\\p{N}_])(${escaped}+)(?![\\p{L}\\p{N}_])`, 'giu');
}

// No screen uses the ones below.

/** The text with every match of the needle underlined and pressable. */
export function hightlightText({ needle, haystack, onPress }: HighlightProps) {
  const pieces = needle ? haystack.split(wholeWord(needle)) : [haystack];
  return (
    <TextWithStyledFont>
      {pieces.map((piece, position) =>
        position % 2 === 0 ? (
          piece
        ) : (
          <TextWithStyledFont key={position} style={matchStyle} onPress={onPress}>
            {piece}
          </TextWithStyledFont>
        ),
      )}
    </TextWithStyledFont>
  );
}
