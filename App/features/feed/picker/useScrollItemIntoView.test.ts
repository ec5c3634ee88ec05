import { renderHook } from '@testing-library/react-native';
import { offsetForItem, useScrollItemIntoView } from './useScrollItemIntoView';

// The view is 300 wide and stands at 200.
it.each([
  ['left of the view', { x: 20, width: 100 }, 0],
  ['right of the view', { x: 600, width: 100 }, 500],
  ['half in sight at the left', { x: 150, width: 100 }, undefined],
  ['half in sight at the right', { x: 450, width: 100 }, undefined],
  ['in full sight', { x: 250, width: 100 }, undefined],
])('an item %s', (_place, item, expected) => {
  expect(offsetForItem(item, 200, 300)).toBe(expected);
});

it('stays where it is while a browser takes all widths away and gives them back', () => {
  const { result } = renderHook(() => useScrollItemIntoView(7));
  const { listRef, onListLayout, onItemLayout, onScroll } = result.current;
  const scrollToOffset = jest.fn(({ offset }) => onScroll({ nativeEvent: { contentOffset: { x: offset } } } as never));
  listRef.current = { scrollToOffset } as never;
  const layOut = (x: number, width: number, viewWidth: number) => {
    onListLayout({ nativeEvent: { layout: { x: 0, width: viewWidth } } } as never);
    onItemLayout(7)({ nativeEvent: { layout: { x, width } } } as never);
  };
  layOut(800, 100, 300);
  layOut(0, 0, 0);
  layOut(800, 100, 300);
  expect(scrollToOffset).toHaveBeenLastCalledWith({ offset: 700, animated: false });
});
