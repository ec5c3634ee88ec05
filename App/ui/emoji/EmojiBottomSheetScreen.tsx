/*
 * Shows a sheet of emoji that scrolls up over the lower part of the window, and gives the picked
 * one to the caller. An invisible probe first measures an emoji, the header and a title; once all
 * four sizes are known, the list takes its place and computes where each row begins. The list
 * writes its scroll position to one shared value, which moves the backdrop and shows the sticky
 * header. Picking, cancelling and pressing beside the sheet all end in the same guarded close.
 */
import { useEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStrings } from '@/localization';
import { useColors, useDarkMode } from '../base/appearance';
import { inColumn } from '../base/column';
import { EmojiView } from '../base/EmojiView';
import { useScreenHeight, useScreenWidth } from '../base/screen';
import { Body, Label } from '../base/text';
import { paddingAndMargin, palette } from '../base/tokens';
import { PressBeside } from '../controls/PressBeside';
import { TouchArea } from '../controls/TouchArea';
import { SectionBorder } from '../rows/sections';
import { SheetLayer } from '../sheet/SheetLayer';
import { EmojiCell } from './EmojiCell';
import { EmojiForms } from './EmojiForms';
import {
  type EmojiEntry,
  type EmojiListItem,
  EmojiListItemType,
  emojiFontSize,
  emojiRowPaddingHorizontal,
  emojiSpacing,
  footerHeight,
  getEmojisPerRow,
  getListItems,
  getRowLayouts,
} from './emojiRows';

export type EmojiSheetParams<Id = number> = {
  subscriptionId: Id;
  onChangeEmoji: (emoji: string, subscriptionId: Id) => void;
};

type EmojiBottomSheetScreenProps = {
  navigation: { goBack(): void };
  route: { params?: Partial<EmojiSheetParams> };
};

/** Hands the picked emoji to `onChangeEmoji`, once, and closes. */
export function EmojiBottomSheetScreen({ navigation, route }: EmojiBottomSheetScreenProps) {
  const { subscriptionId, onChangeEmoji } = route.params ?? {};
  // A ref changes at once, whereas state would wait for the next render and let a quick second tap
  // call goBack again, which could close the screen below too.
  const isClosing = useRef(false);
  const close = () => {
    if (isClosing.current) return;
    isClosing.current = true;
    navigation.goBack();
  };
  const pick = (emoji: string) => {
    // The check must come before close, which sets the flag. A second emoji tapped while the sheet
    // is leaving is thus dropped.
    if (!isClosing.current) onChangeEmoji?.(emoji, subscriptionId as number);
    close();
  };

  // When a browser's page is loaded anew, the function that waits for the emoji is lost.
  const isAwaited = typeof onChangeEmoji === 'function';
  // Closing waits for an effect because navigating while rendering would update other components
  // in the middle of a render.
  useEffect(() => {
    if (!isAwaited) close();
  }, [isAwaited]);

  return (
    <SheetLayer inline onRequestClose={close}>
      <EmojiSheet onPick={pick} onClose={close} />
    </SheetLayer>
  );
}

type EmojiSheetProps = { onPick: (emoji: string) => void; onClose: () => void };

function EmojiSheet({ onPick, onClose }: EmojiSheetProps) {
  const { top } = useSafeAreaInsets();
  const backgroundColor = useDarkMode() ? palette.darkModalBackground : undefined;
  const scrollY = useSharedValue(0);
  // The probes report separately, so each report is merged into what is known and their order
  // doesn't matter.
  const [sizes, setSizes] = useState<Partial<Sizes>>({});
  // A size of 0 counts as not yet measured, so the probe stays until all four are positive.
  const isMeasured = sizes.emojiWidth && sizes.emojiHeight && sizes.headerHeight && sizes.titleHeight;

  // Later children lie on top: the backdrop is under the list, and the sticky header covers the
  // rows that scroll beneath it.
  return (
    <View onAccessibilityEscape={onClose} style={[styles.window, { marginTop: top, backgroundColor }]}>
      <PressBeside onPress={onClose} />
      <View style={[styles.sheet, inColumn]}>
        <Backdrop scrollY={scrollY} />
        {isMeasured ? (
          <EmojiList sizes={sizes as Sizes} scrollY={scrollY} onPick={onPick} onClose={onClose} />
        ) : (
          <MeasuringView onMeasure={(size) => setSizes((known) => ({ ...known, ...size }))} onClose={onClose} />
        )}
        <StickyCategoryHeader scrollY={scrollY} onClose={onClose} />
      </View>
    </View>
  );
}

/** The sheet begins this far down the window; above it the screen below shows through. */
const useGapHeight = () => useScreenHeight() * 0.4;

type EmojiListProps = EmojiSheetProps & { sizes: Sizes; scrollY: SharedValue<number> };

function EmojiList({ sizes, scrollY, onPick, onClose }: EmojiListProps) {
  const strings = useStrings().EmojiSheet;
  const gapHeight = useGapHeight();
  // May be 0 or less in a very narrow window. A window of 375 points with emoji 38 wide gives 6.
  const emojisPerRow = getEmojisPerRow(useScreenWidth(), sizes.emojiWidth);
  // Holds the plain form of the emoji whose strip is open. Opening another replaces it, and
  // starting to scroll clears it.
  const [openEmoji, setOpenEmoji] = useState<string>();
  // Writes to a shared value instead of state, so scrolling doesn't render the list again.
  const followScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollY.set(contentOffset.y);
  });

  // At least one emoji a row: dividing by 0 would ask for an endless number of rows.
  const items = getListItems(Math.max(1, emojisPerRow));
  // These heights must equal what renderListItem draws, because getItemLayout places rows by them
  // without measuring. The header includes the gap above the sheet, and a row adds the padding
  // that EmojiCell puts above and below its emoji. If a style changes a height here, later rows
  // are placed wrongly.
  const layouts = getRowLayouts(items, {
    [EmojiListItemType.HEADER]: gapHeight + sizes.headerHeight,
    [EmojiListItemType.CATEGORY_TITLE]: sizes.titleHeight,
    [EmojiListItemType.EMOJI_ROW]: sizes.emojiHeight + 2 * emojiSpacing,
    [EmojiListItemType.FOOTER]: footerHeight,
  });

  const renderEntry = (entry: EmojiEntry, emojiIndex: number) => {
    // Makes a list of both kinds of entry: a lone emoji has no tones, an array gives its plain
    // form and the rest.
    const [emoji = '', ...tones] = [entry].flat();
    // A strip holds the plain form as well as the tones, so it must have room for one more than
    // tones.length. Five tones fit a row of six; in a row of five, the emoji becomes a simple cell
    // without a strip.
    if (!tones.length || tones.length >= emojisPerRow) return <EmojiCell key={emoji} emoji={emoji} onPress={onPick} />;
    return (
      <EmojiForms
        key={emoji}
        forms={[emoji, ...tones]}
        {...{ emojiIndex, emojisPerRow, onPick }}
        cellWidth={sizes.emojiWidth + 2 * emojiSpacing}
        isOpen={emoji === openEmoji}
        onOpen={() => setOpenEmoji(emoji)}
      />
    );
  };
  const renderListItem = ({ item }: { item: EmojiListItem }) => {
    switch (item.type) {
      case EmojiListItemType.HEADER:
        // The gap is part of the list, so that scrolling draws the sheet up over it. It lies above
        // PressBeside and therefore needs its own way to close.
        return (
          <>
            <TouchArea
              role="button"
              accessibilityLabel={strings.cancel}
              onPress={onClose}
              style={{ height: gapHeight }}
            />
            <CategoryHeader onClose={onClose} />
          </>
        );
      case EmojiListItemType.CATEGORY_TITLE:
        return <CategoryTitle title={strings[item.categoryTitle]} />;
      // The last row of a category isn't spread. With 14 emoji in rows of six, the two left over
      // would otherwise sit at opposite edges.
      case EmojiListItemType.EMOJI_ROW:
        return <View style={[styles.row, !item.isLast && styles.spread]}>{item.emojis.map(renderEntry)}</View>;
      case EmojiListItemType.FOOTER:
        return <View style={{ height: footerHeight }} />;
    }
  };

  return (
    <Animated.FlatList
      data={items}
      extraData={openEmoji}
      renderItem={renderListItem}
      keyExtractor={(_, index) => String(index)}
      getItemLayout={(_, index) => layouts[index] ?? { index, offset: 0, length: 0 }}
      windowSize={5}
      onScroll={followScroll}
      onScrollBeginDrag={() => setOpenEmoji(undefined)}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      testID="emojiList"
    />
  );
}

/**
 * The probe measures this same component, so its height holds for the titles in the list.
 */
const CategoryTitle = ({ title }: { title: string }) => <Label style={styles.categoryTitle}>{title}</Label>;

/**
 * Drawn in the list, in the sticky copy and in the probe. Sharing it keeps the measured height
 * right and lets the sticky copy replace the list's header without a jump.
 */
function CategoryHeader({ onClose }: { onClose: () => void }) {
  const strings = useStrings().EmojiSheet;
  return (
    <View>
      <View style={styles.header}>
        <Body accessibilityRole="header" style={styles.headerTitle}>
          {strings.title}
        </Body>
        <TouchArea role="button" onPress={onClose} style={styles.headerText}>
          <Body bold>{strings.cancel}</Body>
        </TouchArea>
      </View>
      <SectionBorder />
    </View>
  );
}

/** Takes over from the list's own header when that one leaves the window. */
function StickyCategoryHeader({ scrollY, onClose }: { scrollY: SharedValue<number>; onClose: () => void }) {
  const { background } = useColors();
  const gapHeight = useGapHeight();
  // The list's header starts at gapHeight, so it reaches the top when the scroll position equals
  // that. In a window 800 points high this happens at 320; at 319 the copy is still hidden and
  // takes no presses.
  const place = useAnimatedStyle(() => ({ display: scrollY.get() >= gapHeight ? 'flex' : 'none' }));
  return (
    <Animated.View style={[styles.stickyHeader, { backgroundColor: background }, place]}>
      <CategoryHeader onClose={onClose} />
    </Animated.View>
  );
}

/** The sheet's ground, which moves with the list until it fills the window. */
function Backdrop({ scrollY }: { scrollY: SharedValue<number> }) {
  const { background } = useColors();
  const gapHeight = useGapHeight();
  // With a gap of 320, scrolling by 100 lifts the ground to 220, and from 320 on it stays at the
  // top. A negative position, when the list is pulled down past its start, moves the ground down
  // along with it.
  const place = useAnimatedStyle(() => ({ transform: [{ translateY: -Math.min(scrollY.get(), gapHeight) }] }));
  return <Animated.View style={[styles.backdrop, { top: gapHeight, backgroundColor: background }, place]} />;
}

/**
 * The emoji is measured without the padding of its cell, which is why the list adds emojiSpacing
 * twice to its width and height.
 */
type Sizes = { emojiWidth: number; emojiHeight: number; headerHeight: number; titleHeight: number };
type MeasuringViewProps = { onMeasure: (size: Partial<Sizes>) => void; onClose: () => void };

/** How large an emoji is depends on the phone's font, and the list needs to know before it draws. */
function MeasuringView({ onMeasure, onClose }: MeasuringViewProps) {
  // Takes a function that picks the wanted sizes from a layout, and returns the handler for
  // onLayout.
  const measure = (read: (size: { width: number; height: number }) => Partial<Sizes>) => (event: LayoutChangeEvent) =>
    onMeasure(read(event.nativeEvent.layout));
  // The row keeps the box around the emoji as narrow as its content; in a column it would stretch
  // to the full width. The probe is hidden by opacity because it must still be laid out to have a
  // size.
  return (
    <TouchArea aria-hidden focusable={false} onPress={onClose} style={styles.probe}>
      <View style={styles.row}>
        <View onLayout={measure(({ width, height }) => ({ emojiWidth: width, emojiHeight: height }))}>
          <EmojiView content="🤖" style={{ fontSize: emojiFontSize }} />
        </View>
      </View>
      <View onLayout={measure(({ height }) => ({ headerHeight: height }))}>
        <CategoryHeader onClose={onClose} />
      </View>
      <View onLayout={measure(({ height }) => ({ titleHeight: height }))}>
        <CategoryTitle title="Aa" />
      </View>
    </TouchArea>
  );
}

const { md, xl } = paddingAndMargin;

const styles = StyleSheet.create({
  window: { flex: 1 },
  sheet: { flex: 1, overflow: 'hidden' },
  backdrop: { position: 'absolute', left: 0, right: 0, height: '100%' },
  stickyHeader: { position: 'absolute', top: 0, left: 0, right: 0 },
  header: { flexDirection: 'row', justifyContent: 'space-between' },
  headerTitle: { flexShrink: 1, padding: xl },
  headerText: { padding: xl },
  categoryTitle: { textAlign: 'center', paddingTop: xl, paddingBottom: md },
  row: { flexDirection: 'row', paddingHorizontal: emojiRowPaddingHorizontal },
  spread: { justifyContent: 'space-between' },
  probe: { height: '100%', opacity: 0 },
});
