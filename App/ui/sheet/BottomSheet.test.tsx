/*
 * Tests bottom sheets within a stack navigator and the modal queue, since a sheet's turn depends
 * on the other sheets and on the screen that it belongs to. Timers are faked: a test lets a slide
 * run for part of its time, looks at what is shown, and then lets it finish. The sheets are closed
 * in each of the ways open to their owners: by `visible`, by a ref and by the base class.
 */
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Text } from 'react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { localizedStrings } from '@/localization';
import { ActionRow } from './actionList';
import { BottomSheet, BottomSheetComponent, type BottomSheetHandle, createBottomSheetRef } from './BottomSheet';
import { modalQueue } from './presentation';

const metrics = { frame: { x: 0, y: 0, width: 390, height: 800 }, insets: { top: 50, right: 0, bottom: 30, left: 0 } };
const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<ParamListBase>();
/**
 * Stands on the second screen unless a test passes something else, to show whether a sheet on the
 * covered screen holds up this one.
 */
const otherSheet = (
  <BottomSheet>
    <Text>Sheet of another screen</Text>
  </BottomSheet>
);

/**
 * `content` goes on the first screen and `other` on the second, which is mounted once a test
 * navigates there.
 */
const inApp = (content: ReactElement | null, other = otherSheet) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <NavigationContainer ref={navigation}>
      <modalQueue.Provider>
        <Stack.Navigator>
          <Stack.Screen name="Home">{() => content}</Stack.Screen>
          <Stack.Screen name="Other">{() => other}</Stack.Screen>
        </Stack.Navigator>
      </modalQueue.Provider>
    </NavigationContainer>
  </SafeAreaProvider>
);
/**
 * The asynchronous variant also lets promises settle between the timers, which the steps after
 * `close()` rely on.
 */
const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTimeAsync(milliseconds));
const { back_button_label } = localizedStrings.BottomSheetNavigation;
const backdrop = () => screen.getByLabelText(back_button_label);
/**
 * Hidden elements count as shown, so `false` means that the text has left the tree and isn't
 * merely hidden from screen readers.
 */
const isShown = (text: string) => screen.queryByText(text, { includeHiddenElements: true }) !== null;

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

it('shows one sheet at a time, the next one once the first has slid away', async () => {
  const sheets = (visible: boolean) =>
    inApp(
      <>
        <BottomSheet visible={visible}>
          <Text>First</Text>
        </BottomSheet>
        <BottomSheet>
          <Text>Second</Text>
        </BottomSheet>
      </>,
    );
  const { rerender } = render(sheets(true));
  await pass(500);
  expect([isShown('First'), isShown('Second')]).toEqual([true, false]);

  rerender(sheets(false));
  // After 300 ms the first sheet is still sliding away and keeps its turn; 200 ms later it has
  // gone and the second one is there.
  await pass(300);
  expect([isShown('First'), isShown('Second')]).toEqual([true, false]);
  await pass(200);
  expect([isShown('First'), isShown('Second')]).toEqual([false, true]);
});

it('waits out of sight while another screen covers its own, and does not hold up the sheets there', async () => {
  render(
    inApp(
      <BottomSheet>
        <Text>Sheet</Text>
      </BottomSheet>,
    ),
  );
  await pass(500);
  // The first screen stays mounted below the second, so its sheet has to leave because it is
  // covered, and it returns with `goBack`.
  await act(async () => navigation.navigate('Other'));
  expect([isShown('Sheet'), isShown('Sheet of another screen')]).toEqual([false, true]);
  await act(async () => navigation.goBack());
  expect([isShown('Sheet'), isShown('Sheet of another screen')]).toEqual([true, false]);
});

it('leaves closing to its owner, whose next step runs once, however often the backdrop is tapped', async () => {
  const onClosed = jest.fn();
  // Notes whether the sheet was still shown at the moment when the promise of `close` resolved.
  const requestClose = jest.fn((sheet: BottomSheetHandle) => sheet.close().then(() => onClosed(isShown('Sheet'))));
  const sheet = (disableClose: boolean) =>
    inApp(
      <BottomSheet disableClose={disableClose} onRequestClose={requestClose}>
        <Text>Sheet</Text>
      </BottomSheet>,
    );
  const { rerender } = render(sheet(true));
  await pass(500);
  fireEvent.press(backdrop());
  expect(requestClose).not.toHaveBeenCalled();

  rerender(sheet(false));
  fireEvent.press(backdrop());
  fireEvent.press(backdrop());
  // The third press falls into the slide, when closing has begun but isn't complete.
  await pass(200);
  fireEvent.press(backdrop());
  await pass(1000);
  // A single entry shows that the next step ran once despite three presses, and its `false` that
  // the sheet had gone by then.
  expect(onClosed.mock.calls).toEqual([[false]]);
});

it('stays when it is opened again while it slides away', async () => {
  const ref = createBottomSheetRef();
  render(
    inApp(
      <BottomSheet ref={ref}>
        <Text>Sheet</Text>
      </BottomSheet>,
    ),
  );
  await pass(500);
  act(() => void ref.current?.close());
  // The sheet is partly away when it is opened again. The long wait that follows would reveal a
  // first closing that still took it down at its end.
  await pass(200);
  act(() => void ref.current?.open());
  await pass(1000);
  expect(isShown('Sheet')).toBe(true);
});

it('holds its screen only while it is shown and must not be closed', async () => {
  const onHeld = jest.fn();
  const sheet = (visible: boolean, disableClose: boolean) => <BottomSheet {...{ visible, disableClose, onHeld }} />;
  // The sheet stands on the second screen, as only a screen with another one below it can be left
  // by going back.
  const { rerender } = render(inApp(null, sheet(true, true)));
  await act(async () => navigation.navigate('Other'));
  // Goes back to the second screen after each attempt, so that the next one starts from the same
  // place whether or not this one succeeded.
  const tryToLeave = async () => {
    await pass(500);
    await act(async () => navigation.goBack());
    const hasLeft = navigation.getCurrentRoute()?.name !== 'Other';
    await act(async () => navigation.navigate('Other'));
    return hasLeft;
  };
  expect(await tryToLeave()).toBe(false);
  expect(onHeld).toHaveBeenCalledTimes(1);
  // First the sheet is shown but may be closed, then it must not be closed but isn't shown.
  // Neither holds the screen.
  rerender(inApp(null, sheet(true, false)));
  expect(await tryToLeave()).toBe(true);
  rerender(inApp(null, sheet(false, true)));
  expect(await tryToLeave()).toBe(true);
});

it('runs the last step of a sheet written as a class once, by button or backdrop', async () => {
  const leave = jest.fn();
  // The button and the backdrop share the inherited `close`, and `onCloseCompleted` is the last
  // step that may run only once.
  class Notice extends BottomSheetComponent {
    override onCloseCompleted = leave;
    override render() {
      return (
        <BottomSheet ref={this.bottomSheetRef} onRequestClose={this.close}>
          <Text onPress={this.close}>Done</Text>
        </BottomSheet>
      );
    }
  }
  render(inApp(<Notice />));
  await pass(500);
  fireEvent.press(screen.getByText('Done'));
  fireEvent.press(screen.getByText('Done'));
  fireEvent.press(backdrop());
  // The presses have only started the closing; the last step waits until the sheet has slid away.
  expect(leave).not.toHaveBeenCalled();
  await pass(1000);
  expect(leave).toHaveBeenCalledTimes(1);
});

it('is as high as its content once it stands, also when it turns back before it was full screen', async () => {
  const sheet = (fullScreen: boolean) =>
    inApp(
      <BottomSheet fullScreen={fullScreen}>
        <Text>Sheet</Text>
      </BottomSheet>,
    );
  const { rerender } = render(sheet(false));
  // Nothing is measured in tests, so the height is reported by hand. The event climbs from the
  // text to the nearest parent that listens for it.
  const layout = (height: number) =>
    fireEvent(screen.getByText('Sheet'), 'layout', { nativeEvent: { layout: { height } } });
  layout(300);
  await pass(500);
  rerender(sheet(true));
  // Less than a whole slide, so the sheet turns back on its way to full screen, with a new content
  // height of 400 reported meanwhile.
  await pass(200);
  layout(400);
  rerender(sheet(false));
  await pass(1000);
  const { bottom } = metrics.insets;
  // The backdrop takes what the sheet leaves free: 800 - 30 - 400 = 370. If the first height of
  // 300 were still in use, it would be 470.
  expect(getAnimatedStyle(backdrop()).height).toBe(metrics.frame.height - bottom - 400);
});

it('ignores a press on a disabled action', () => {
  const onPress = jest.fn();
  render(<ActionRow label="Block" isDisabled onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Block' }));
  expect(onPress).not.toHaveBeenCalled();
});
