/*
 * Draws an emoji that has several forms and, while open, a strip of them above it. The parent
 * decides whether the strip is open; this component keeps only which form is highlighted. A drag
 * moves the highlight and picks on release, while a tap goes through the cells.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { palette } from '../base/tokens';
import { EmojiCell } from './EmojiCell';
import { getHighlightedForm, getStripPlace } from './emojiRows';
import { openByMenuKey } from './menuKey';

type EmojiFormsProps = {
  /** The plain form first. */
  forms: string[];
  /**
   * The place within the row, from 0, which decides the side from which the strip extends.
   */
  emojiIndex: number;
  emojisPerRow: number;
  cellWidth: number;
  isOpen: boolean;
  onOpen: () => void;
  onPick: (emoji: string) => void;
};

/**
 * Shared by the gesture and the cell, so that both recognise a long press after the same time.
 */
const longPress = 500;
/** A finger that only holds the emoji moves a little, too: less than this picks none. */
const shortestDrag = 10;

/** An emoji with skin tones: a long press offers them, dragging along the strip or a further tap picks one. */
export function EmojiForms({ forms, emojiIndex, emojisPerRow, cellWidth, isOpen, onOpen, onPick }: EmojiFormsProps) {
  // Without movement this is the first form in the left half of a row and the last in the right
  // half.
  const formAt = (translation: number) => getHighlightedForm(translation, forms.length, emojiIndex, emojisPerRow);
  const [highlighted, setHighlighted] = useState(formAt(0));
  const [plain = ''] = forms;

  // The callbacks set React state and call props, so they must run on the JavaScript thread.
  const drag = Gesture.Pan()
    .runOnJS(true)
    .activateAfterLongPress(longPress)
    .onStart(onOpen)
    .onUpdate(({ translationX }) => setHighlighted(formAt(translationX)))
    .onEnd(({ translationX }) => {
      // Nine points pick nothing and leave the strip open for a tap. Ten to the right from the
      // first cell already pick the second form, as parts of a step are rounded up.
      if (Math.abs(translationX) >= shortestDrag) onPick(forms[formAt(translationX)] ?? plain);
    });

  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <View {...openByMenuKey(onOpen)} style={isOpen && styles.tab}>
        <EmojiCell emoji={plain} onPress={onPick} onLongPress={onOpen} delayLongPress={longPress} isHidden={isOpen} />
        {isOpen ? (
          <View style={[styles.strip, getStripPlace(emojiIndex, emojisPerRow, cellWidth)]}>
            {forms.map((form, index) => (
              <EmojiCell key={form} emoji={form} onPress={onPick} isHighlighted={index === highlighted} />
            ))}
          </View>
        ) : null}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  tab: {
    zIndex: 999,
    backgroundColor: palette.mainBackground,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
  },
  strip: {
    position: 'absolute',
    bottom: 40,
    flexDirection: 'row',
    backgroundColor: palette.mainBackground,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
  },
});
