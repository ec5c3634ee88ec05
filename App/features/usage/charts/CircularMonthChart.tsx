import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { upperFirst } from '@/foundation/formatting';
import { useIsScreenReaderEnabled } from '@/ui/base/appearance';
import { columnWidth } from '@/ui/base/column';
import { TextWithStyledFont } from '@/ui/base/text';
import { speak } from '@/ui/controls/useSpoken';
import { scrollerProps } from '@/ui/pager/scroller';
import { ChartHeader, CloseButton, Legend, MonthDetails, monthNameStyle } from './monthParts';
import type { ProgressItem } from './usageModel';

type CircularMonthChartProps = {
  /** The last one is the current month. */
  progressItems: readonly ProgressItem[];
  initialIndex: number;
  includeGifting: boolean;
  onClose: () => void;
};

/** Leafs through the months, one at a time. */
export function CircularMonthChart(props: CircularMonthChartProps) {
  const width = Math.min(useSafeAreaFrame().width, columnWidth);
  const Chart = useIsScreenReaderEnabled() ? StaticCircularMonthChart : AnimatedCircularMonthChart;
  return <Chart {...props} width={width} />;
}

type SizedProps = CircularMonthChartProps & { width: number };

const Frame = ({ onClose, children }: { onClose: () => void; children: ReactNode }) => (
  <View style={styles.frame}>
    <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    <CloseButton onClose={onClose} />
  </View>
);

/** A screen reader gets one month at a time and no gestures. */
function StaticCircularMonthChart({ progressItems, initialIndex, includeGifting, onClose }: SizedProps) {
  const [index, setIndex] = useState(initialIndex);
  const item = progressItems[index];
  if (!item) return <Frame onClose={onClose}>{null}</Frame>;
  const turn = (by: number) => {
    setIndex(index + by);
    speak(progressItems[index + by]?.accessibilityLabel);
  };
  return (
    <Frame onClose={onClose}>
      <ChartHeader
        isFirst={index === 0}
        isLast={index === progressItems.length - 1}
        onPrev={() => turn(-1)}
        onNext={() => turn(1)}
      >
        <SpokenMonthName item={item} />
      </ChartHeader>
      <MonthDetails progressItem={item} includeGifting={includeGifting} />
    </Frame>
  );
}

const SpokenMonthName = ({ item }: { item: ProgressItem }) => (
  <TextWithStyledFont role="status" accessibilityLabel={item.accessibilityLabel} style={monthNameStyle}>
    {upperFirst(item.label)}
  </TextWithStyledFont>
);

function AnimatedCircularMonthChart({ progressItems, initialIndex, includeGifting, onClose, width }: SizedProps) {
  const { pager, position, index, turn, forgetTurn } = useMonthPager(initialIndex, progressItems.length, width);
  const onScroll = useAnimatedScrollHandler(({ contentOffset, layoutMeasurement }) =>
    position.set(contentOffset.x / layoutMeasurement.width),
  );
  const current = progressItems[index];
  return (
    <Frame onClose={onClose}>
      <ChartHeader
        isFirst={index === 0}
        isLast={index === progressItems.length - 1}
        onPrev={() => turn(-1)}
        onNext={() => turn(1)}
      >
        {/* Browsers don't tell whether a screen reader is on, so the name that it reads is always there. */}
        {current && (
          <View style={styles.unseen}>
            <SpokenMonthName item={current} />
          </View>
        )}
        <View aria-hidden style={styles.names}>
          {progressItems.map(({ label }, page) => (
            <MonthName key={page} name={upperFirst(label)} page={page} position={position} />
          ))}
        </View>
      </ChartHeader>
      <Legend includeGifting={includeGifting} />
      <Animated.ScrollView
        {...scrollerProps}
        ref={pager}
        horizontal
        pagingEnabled
        bounces={false}
        decelerationRate={0}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        contentOffset={{ x: initialIndex * width, y: 0 }}
        onLayout={() => pager.current?.scrollTo({ x: index * width, animated: false })}
        onScroll={onScroll}
        onScrollBeginDrag={forgetTurn}
        style={[styles.pager, { width }]}
      >
        {progressItems.map((item, page) => (
          <Page key={page} page={page} isHidden={page !== index} position={position} width={width}>
            <MonthDetails progressItem={item} includeGifting={includeGifting} />
          </Page>
        ))}
      </Animated.ScrollView>
    </Frame>
  );
}

/**
 * `position`, in pages, changes with every frame, so it stays out of React's state. Only a change of the nearest month
 * draws the component anew.
 */
function useMonthPager(initialIndex: number, count: number, width: number) {
  const pager = useRef<Animated.ScrollView>(null);
  const position = useSharedValue(initialIndex);
  const [index, setIndex] = useState(initialIndex);
  useAnimatedReaction(
    () => Math.min(Math.max(Math.round(position.get()), 0), count - 1),
    (now, before) => {
      if (before !== null && now !== before) scheduleOnRN(setIndex, now);
    },
    [count],
  );
  // The pager may still be on its way when an arrow is pressed again.
  const target = useRef<number>(undefined);
  const forgetTurn = () => {
    target.current = undefined;
  };
  useEffect(() => {
    if (index === target.current) forgetTurn();
  }, [index]);
  const turn = (by: number) => {
    const page = Math.min(Math.max((target.current ?? index) + by, 0), count - 1);
    target.current = page;
    pager.current?.scrollTo({ x: page * width, animated: true });
  };
  return { pager, position, index, turn, forgetTurn };
}

type MovingProps = { page: number; position: SharedValue<number> };

/** The names lie on top of each other and fade into one another. */
function MonthName({ name, page, position }: MovingProps & { name: string }) {
  const fading = useAnimatedStyle(() => ({ opacity: Math.max(0, 1 - Math.abs(position.get() - page)) }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, fading]}>
      <TextWithStyledFont style={monthNameStyle}>{name}</TextWithStyledFont>
    </Animated.View>
  );
}

type PageProps = MovingProps & { isHidden: boolean; width: number; children: ReactNode };

function Page({ page, isHidden, position, width, children }: PageProps) {
  const moving = useAnimatedStyle(() => {
    const pagesAway = Math.abs(position.get() - page);
    return {
      transform: [
        { translateY: interpolate(pagesAway, [0, 1], [0, -50], Extrapolation.CLAMP) },
        { scale: interpolate(pagesAway, [0, 1], [1, 0.6], Extrapolation.CLAMP) },
      ],
    };
  });
  return (
    <View aria-hidden={isHidden} style={{ width }}>
      <Animated.View style={moving}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, alignSelf: 'stretch' },
  content: { flexGrow: 1 },
  pager: { flexGrow: 0 },
  names: { height: 28, alignSelf: 'stretch' },
  unseen: { position: 'absolute', bottom: 0, left: 0, right: 0, opacity: 0 },
});
