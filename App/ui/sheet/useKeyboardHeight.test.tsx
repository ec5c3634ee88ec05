import '../forms/android.fixture';
import { act, render, screen } from '@testing-library/react-native';
import { Keyboard, StyleSheet, View } from 'react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { SheetState } from './geometry';
import { SheetPanel } from './SheetPanel';

const metrics = { frame: { x: 0, y: 0, width: 390, height: 800 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };

it('makes a sheet stand on the keyboard and end below the upper edge', () => {
  jest.useFakeTimers();
  const listen = jest.spyOn(Keyboard, 'addListener');
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <SheetPanel pose={SheetState.visible} inline requestClose={() => {}}>
        <View testID="content" />
      </SheetPanel>
    </SafeAreaProvider>,
  );
  const tell = (event: string, height: number) => {
    const [, listener] = listen.mock.calls.find(([name]) => name === event)!;
    act(() => listener({ endCoordinates: { height } } as never));
    act(() => jest.advanceTimersByTime(1000));
  };
  const place = () => {
    const views = screen.UNSAFE_getAllByType(View);
    const sheet = views.find(({ props }) => props.onAccessibilityEscape)!;
    const moving = views.map((view) => getAnimatedStyle(view as never));
    return [StyleSheet.flatten(sheet.props.style).bottom, moving.find(({ maxHeight }) => maxHeight)?.maxHeight];
  };
  expect(place()).toEqual([0, 800]);
  tell('keyboardDidShow', 300);
  expect(place()).toEqual([300, 500]);
  tell('keyboardDidHide', 0);
  expect(place()).toEqual([0, 800]);
  jest.useRealTimers();
});
