import { createContext, type ReactElement, use } from 'react';
import { FlatList, type LayoutChangeEvent, StyleSheet, View, type ViewProps } from 'react-native';
import { isAndroid, isIos } from '@/ui/base/tokens';
import { tabKeys } from './tabKeys';
import { useScrollItemIntoView } from './useScrollItemIntoView';

/** The id is missing where a tab is never scrolled to. */
interface Tab {
  type: string;
  id?: number;
}

type TabStripProps<Item extends Tab> = {
  tabs: readonly Item[];
  selectedId: number | null;
  /** The width is given when all tabs share one. */
  renderTab: (tab: Item, width: number | undefined) => ReactElement;
};

/** If there are more tabs than this, all have one width: so the place of each is known before it is drawn. */
const manyTabs = 50;
const evenWidth = 150;

/** A row of tabs that scrolls. Of very many only those near the window are drawn. */
export function TabStrip<Item extends Tab>({ tabs, selectedId, renderTab }: TabStripProps<Item>) {
  const areMany = tabs.length > manyTabs;
  const selectedIndex = selectedId ? tabs.findIndex(({ id }) => id === selectedId) : -1;
  const place = areMany && selectedIndex >= 0 ? placeOf(selectedIndex) : undefined;
  const scroll = useScrollItemIntoView<Item>(selectedId, place);
  const drawing = areMany
    ? { ...tabKeys, getItemLayout: layoutOf, initialNumToRender: 10, windowSize: 5 }
    : { initialNumToRender: manyTabs };
  return (
    <OnTabLayout value={scroll.onItemLayout}>
      <FlatList
        {...drawing}
        horizontal
        ref={scroll.listRef}
        data={tabs}
        renderItem={({ item }) => renderTab(item, areMany ? evenWidth : undefined)}
        keyExtractor={({ type, id }) => `${type} ${id}`}
        CellRendererComponent={TabCell}
        role="tablist"
        testID="subscriptionPicker"
        decelerationRate="fast"
        // A plain mouse has nothing else to move the tabs with.
        showsHorizontalScrollIndicator={!isIos && !isAndroid}
        scrollEventThrottle={16}
        onScroll={scroll.onScroll}
        onLayout={scroll.onListLayout}
        style={styles.strip}
        contentContainerStyle={styles.tabs}
      />
    </OnTabLayout>
  );
}

const OnTabLayout = createContext<ReturnType<typeof useScrollItemIntoView>['onItemLayout']>(() => () => {});

/** Only the cell knows where in the strip its tab stands. */
function TabCell({ item, onLayout, style, ...cell }: ViewProps & { item: Tab }) {
  const onTabLayout = use(OnTabLayout);
  const tell = (event: LayoutChangeEvent) => {
    onLayout?.(event);
    if (item.id) onTabLayout(item.id)(event);
  };
  return <View {...cell} onLayout={tell} style={[style, styles.cell]} />;
}

const gap = 12;
const edge = 16;
const placeOf = (index: number) => ({ x: edge + index * (evenWidth + gap), width: evenWidth });
const layoutOf = (_: unknown, index: number) => ({ index, offset: placeOf(index).x, length: evenWidth + gap });

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  tabs: { alignItems: 'flex-end', paddingVertical: 8, paddingLeft: edge, paddingRight: 32 + edge },
  cell: { marginRight: gap },
});
