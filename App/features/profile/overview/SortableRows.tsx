import { type ReactNode, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { getLandingPlace } from './subscriptionOrder';

type Drag = { from: number; distance: number } | null;

type SortableRowsProps = {
  /** Keys of the rows in the order shown. */
  order: readonly number[];
  isStatic: boolean;
  renderRow: (key: number) => ReactNode;
  /** Called for every drop, also in the old place. */
  onDrop: (from: number, to: number) => void;
};

const longPress = 300;

/** Rows that a long press lifts and a drag moves. */
export function SortableRows({ order, isStatic, renderRow, onDrop }: SortableRowsProps) {
  const drag = useSharedValue<Drag>(null);
  const heights = useSharedValue<number[]>([]);
  const [drops, setDrops] = useState(0);
  // The rows keep their shift until they are drawn in their new places.
  useLayoutEffect(() => drag.set(null), [drops, drag]);

  const drop = (from: number, to: number) => {
    onDrop(from, to);
    setDrops((count) => count + 1);
  };
  return (
    <View>
      {order.map((key, index) => (
        <SortableRow key={key} {...{ index, isStatic, drag, heights }} onDrop={drop}>
          {renderRow(key)}
        </SortableRow>
      ))}
    </View>
  );
}

type SortableRowProps = Pick<SortableRowsProps, 'isStatic' | 'onDrop'> & {
  index: number;
  drag: SharedValue<Drag>;
  heights: SharedValue<number[]>;
  children: ReactNode;
};

function SortableRow({ index, isStatic, drag, heights, onDrop, children }: SortableRowProps) {
  const place = useAnimatedStyle(() => {
    const current = drag.get();
    if (!current) return { zIndex: 0, transform: [{ translateY: 0 }, { scale: 1 }] };
    const { from, distance } = current;
    if (from === index) return { zIndex: 1, transform: [{ translateY: distance }, { scale: withTiming(1.04) }] };
    const to = getLandingPlace(heights.get(), from, distance);
    const isPassed = from < index ? index <= to : index >= to;
    const shift = isPassed ? (heights.get()[from] ?? 0) * (from < index ? -1 : 1) : 0;
    return { zIndex: 0, transform: [{ translateY: withTiming(shift, { duration: 150 }) }, { scale: 1 }] };
  });
  const lift = Gesture.Pan()
    .enabled(!isStatic)
    .activateAfterLongPress(longPress)
    .onStart(() => drag.set({ from: index, distance: 0 }))
    .onUpdate(({ translationY }) => drag.set({ from: index, distance: translationY }))
    .onEnd(({ translationY }, isDropped) => {
      if (isDropped) scheduleOnRN(onDrop, index, getLandingPlace(heights.get(), index, translationY));
      else drag.set(null);
    });
  return (
    <GestureDetector gesture={lift} touchAction="pan-y">
      <Animated.View
        style={place}
        onLayout={({ nativeEvent: { layout } }) =>
          heights.modify((all) => {
            'worklet';
            all[index] = layout.height;
            return all;
          })
        }
      >
        {children}
      </Animated.View>
    </GestureDetector>
  );
}
