import type { ReactNode, Ref } from 'react';
import { type ScrollViewProps, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedScrollHandler, useAnimatedStyle } from 'react-native-reanimated';
import { scrollerProps } from './scroller';

type PagerProps = {
  ref?: Ref<Animated.ScrollView>;
  pages: ReactNode[];
  pageWidth: number;
  /** Follows the strip frame by frame, outside component state. */
  scrollX: SharedValue<number>;
} & Pick<ScrollViewProps, 'scrollEnabled' | 'style' | 'testID'>;

/** A strip of pages that is swiped one page at a time; the pages beside the one in view are smaller and faded. */
export function Pager({ pages, pageWidth, scrollX, ...rest }: PagerProps) {
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollX.set(contentOffset.x));
  return (
    <Animated.ScrollView
      {...scrollerProps}
      {...rest}
      horizontal
      pagingEnabled
      snapToInterval={pageWidth}
      disableIntervalMomentum
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={1}
      onScroll={onScroll}
    >
      {pages.map((page, index) => (
        <CarouselItem key={index} scrollX={scrollX} width={pageWidth} index={index}>
          {page}
        </CarouselItem>
      ))}
    </Animated.ScrollView>
  );
}

type CarouselItemProps = { scrollX: SharedValue<number>; width: number; index: number; children: ReactNode };

function CarouselItem({ scrollX, width, index, children }: CarouselItemProps) {
  const look = useAnimatedStyle(() => {
    const pagesAway = Math.abs(scrollX.get() / width - index);
    return { opacity: Math.max(0, 1 - 0.6 * pagesAway), transform: [{ scale: Math.max(0, 1 - 0.2 * pagesAway) }] };
  });
  // The place that the strip snaps to must not shrink with the page.
  return (
    <View style={{ width, height: '100%' }}>
      <Animated.View style={[{ flexGrow: 1, flexShrink: 1 }, look]}>{children}</Animated.View>
    </View>
  );
}
