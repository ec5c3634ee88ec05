import { useEffect } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedProps,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle, Polygon } from 'react-native-svg';
import { useStrings } from '@/localization';
import { useScreenSize } from '@/ui/base/screen';
import { Heading, Title } from '@/ui/base/text';
import { isIos } from '@/ui/base/tokens';
import { type ProgressItem, type ProgressSegment, useSortedProgressItemsForCircleChart } from './usageModel';

const STROKE_WIDTH = 15;
const headHeight = STROKE_WIDTH / 2;
/** How far the head reaches back onto its arc, so that no gap shows between them. */
const overlap = 1;

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** Depends on the window's height, too: a low one still needs room for what stands above and below the rings. */
export function useCircleSize(): number {
  const { width, height } = useScreenSize();
  return PixelRatio.roundToNearestPixel(Math.min(width * (width < 600 ? 0.48 : 0.38), height * 0.4));
}

/** The ring doesn't grow with the texts in it. */
const largestText = 1.4;

/** Where the data of a month went, as arcs that follow each other, with the sum in their middle. */
export function Circles({ progressItem }: { progressItem: ProgressItem }) {
  const { modal, gigabytesSuffix } = useStrings().SubscriptionUsage.dataUsagePastMonths;
  const size = useCircleSize();
  const progress = useGrowth();
  const sum = progressItem.sumUsage.toFixed(1);
  const visibleSum = `${sum} GB`;
  const segments = useSortedProgressItemsForCircleChart(progressItem).filter(({ progressPct }) => progressPct > 0);
  return (
    <View style={[styles.box, { width: size, height: size }]}>
      <View aria-hidden style={StyleSheet.absoluteFill}>
        <Svg aria-hidden width={size} height={size}>
          {segments.map((segment, index) => (
            <Arc
              key={segment.color}
              {...segment}
              start={segments[index + 1]?.progressPct ?? 0}
              size={size}
              progress={progress}
            />
          ))}
        </Svg>
        {segments.map((segment) => (
          <ArrowHead key={segment.color} {...segment} size={size} progress={progress} />
        ))}
      </View>
      <Title maxFontSizeMultiplier={largestText} style={styles.title}>
        {modal.total}
      </Title>
      <Heading
        accessibilityRole="text"
        accessibilityLabel={`${sum} ${gigabytesSuffix}`}
        maxFontSizeMultiplier={largestText}
      >
        {visibleSum}
      </Heading>
    </View>
  );
}

/** Goes from 0 to 1 when the rings first show on an iPhone. Everywhere else they are complete at once. */
function useGrowth() {
  const progress = useSharedValue(isIos ? 0 : 1);
  useEffect(() => {
    progress.set(withTiming(1, { duration: 1000 }));
  }, [progress]);
  return progress;
}

type CircularProgressProps = ProgressSegment & { size: number; progress: SharedValue<number> };

const radiusOf = (size: number) => (size - STROKE_WIDTH) / 2;

/** Only the part that no smaller arc lies on, so that no colour shines through at the edges of another. */
function Arc({ color, size, progress, progressPct, start }: CircularProgressProps & { start: number }) {
  const radius = radiusOf(size);
  const length = 2 * Math.PI * radius;
  const drawn = useAnimatedProps(() => {
    const grown = progress.get() * length;
    return { strokeDasharray: [grown * (progressPct - start), length], strokeDashoffset: -grown * start };
  });
  return (
    <AnimatedCircle
      animatedProps={drawn}
      cx={size / 2}
      cy={size / 2}
      r={radius}
      fill="none"
      stroke={color}
      strokeWidth={STROKE_WIDTH}
    />
  );
}

/**
 * The pointed end of an arc: drawn at three o'clock, where all arcs begin, and then turned with its layer to where this
 * one ends.
 */
function ArrowHead({ color, size, progress, progressPct }: CircularProgressProps) {
  const turn = useAnimatedStyle(() => ({
    transform: [{ rotate: `${progress.get() * progressPct * 360}deg` }],
  }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, turn]}>
      <Svg
        aria-hidden
        width={STROKE_WIDTH}
        height={headHeight + overlap}
        style={[{ position: 'absolute', right: 0, top: size / 2 - overlap }]}
      >
        <Polygon
          points={`0,0 ${STROKE_WIDTH},0 ${STROKE_WIDTH},${overlap} ${headHeight},${headHeight + overlap} 0,${overlap}`}
          fill={color}
        />
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 14, lineHeight: 20 },
});
