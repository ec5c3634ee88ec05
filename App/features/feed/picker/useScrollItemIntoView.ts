import { useEffect, useRef } from 'react';
import type { FlatList, LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

interface Span {
  x: number;
  width: number;
}

/** The offset that puts an item in the middle, unless some of it shows already. */
export function offsetForItem({ x, width }: Span, offset: number, viewWidth: number): number | undefined {
  const isOutOfSight = x + width < offset || x > offset + viewWidth;
  return isOutOfSight ? Math.max(0, x - (viewWidth - width) / 2) : undefined;
}

/**
 * Keeps the selected item of a horizontal list in sight. All places are kept in refs, as a state would draw the list
 * anew. If the selected item may not be drawn yet, `place` has to say where it is.
 */
export function useScrollItemIntoView<Item>(selectedId: number | null | undefined, place?: Span) {
  const listRef = useRef<FlatList<Item>>(null);
  const items = useRef<Record<string, Span>>({});
  const viewWidth = useRef<number>(undefined);
  const offset = useRef(0);

  const scrollTo = (x: number) => listRef.current?.scrollToOffset({ offset: x, animated: false });
  const scrollIntoView = () => {
    const item = place ?? (selectedId ? items.current[selectedId] : undefined);
    if (!item || viewWidth.current === undefined) return;
    const x = offsetForItem(item, offset.current, viewWidth.current);
    if (x !== undefined) scrollTo(x);
  };
  useEffect(scrollIntoView, [selectedId]);

  return {
    listRef,
    onListLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      // In browsers all widths are 0 while another tab of the app is shown, and the offset may be lost with them.
      if (!nativeEvent.layout.width) return;
      viewWidth.current = nativeEvent.layout.width;
      scrollTo(offset.current);
      scrollIntoView();
    },
    onItemLayout:
      (id: number) =>
      ({ nativeEvent }: LayoutChangeEvent) => {
        if (!nativeEvent.layout.width) return;
        items.current[id] = nativeEvent.layout;
        if (id === selectedId) scrollIntoView();
      },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset.current = nativeEvent.contentOffset.x;
    },
  };
}
