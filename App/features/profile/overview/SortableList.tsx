import { createContext, type ReactElement, type Ref, use, useLayoutEffect, useRef, useState } from 'react';
import { type CellRendererProps, FlatList, type FlatListProps, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { getLandingPlace } from './subscriptionOrder';

type Drag = { from: number; distance: number } | null;

interface Sorting {
  count: number;
  rowHeight: number;
  isStatic: boolean;
  drag: SharedValue<Drag>;
  drop: (from: number, to: number) => void;
}
const SortingContext = createContext<Sorting | undefined>(undefined);

type SortableListProps = Pick<
  FlatListProps<number>,
  'testID' | 'refreshControl' | 'contentContainerStyle' | 'ListFooterComponent'
> & {
  ref?: Ref<FlatList<number>>;
  /** Keys of the rows in the order shown. */
  order: readonly number[];
  /** Of every row, so that the list knows the places of those that it doesn't draw. */
  rowHeight: number;
  isStatic: boolean;
  header: ReactElement;
  renderRow: (key: number) => ReactElement | null;
  /** Called for every drop, also in the old place. */
  onDrop: (from: number, to: number) => void;
};

const longPress = 300;

/** A page with rows that a long press lifts and a drag moves. Only those near the window are drawn. */
export function SortableList({ order, rowHeight, isStatic, header, renderRow, onDrop, ...page }: SortableListProps) {
  const drag = useSharedValue<Drag>(null);
  const headerHeight = useRef(0);
  const [drops, setDrops] = useState(0);
  // The rows stay where the drag has moved them until they are drawn in their new order, or they would jump back first.
  useLayoutEffect(() => drag.set(null), [drops, drag]);

  const drop = (from: number, to: number) => {
    onDrop(from, to);
    setDrops((count) => count + 1);
  };
  return (
    <SortingContext value={{ count: order.length, rowHeight, isStatic, drag, drop }}>
      <FlatList
        {...page}
        data={order}
        keyExtractor={String}
        renderItem={({ item }) => renderRow(item)}
        getItemLayout={(_order, index) => ({
          index,
          length: rowHeight,
          offset: headerHeight.current + index * rowHeight,
        })}
        initialNumToRender={15}
        windowSize={5}
        CellRendererComponent={SortableCell}
        ListHeaderComponent={
          <View
            onLayout={({ nativeEvent }) => {
              headerHeight.current = nativeEvent.layout.height;
            }}
          >
            {header}
          </View>
        }
      />
    </SortingContext>
  );
}

function SortableCell({ index, style, children, cellKey: _key, item: _item, ...events }: CellRendererProps<number>) {
  const sorting = use(SortingContext);
  if (!sorting) throw new Error('The row stands outside of its list');
  const { count, rowHeight, isStatic, drag, drop } = sorting;

  const place = useAnimatedStyle(() => {
    const current = drag.get();
    if (!current) return { zIndex: 0, transform: [{ translateY: 0 }, { scale: 1 }] };
    const { from, distance } = current;
    if (from === index) return { zIndex: 1, transform: [{ translateY: distance }, { scale: withTiming(1.04) }] };
    const to = getLandingPlace(count, from, distance / rowHeight);
    const isPassed = from < index ? index <= to : index >= to;
    const shift = isPassed ? rowHeight * (from < index ? -1 : 1) : 0;
    return { zIndex: 0, transform: [{ translateY: withTiming(shift, { duration: 150 }) }, { scale: 1 }] };
  });
  const lift = Gesture.Pan()
    .enabled(!isStatic)
    .activateAfterLongPress(longPress)
    .onStart(() => drag.set({ from: index, distance: 0 }))
    .onUpdate(({ translationY }) => drag.set({ from: index, distance: translationY }))
    .onEnd(({ translationY }, isDropped) => {
      if (isDropped) scheduleOnRN(drop, index, getLandingPlace(count, index, translationY / rowHeight));
      else drag.set(null);
    });
  return (
    <GestureDetector gesture={lift} touchAction="pan-y">
      <Animated.View {...events} style={[style, { height: rowHeight }, place]}>
        {children}
      </Animated.View>
    </GestureDetector>
  );
}
