import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { navigationRef } from '@/foundation/navigation';
import { renderInNavigator } from '../testScreen';
import { InfoModal } from './InfoModal';
import { areStateAndPropsEqual } from './updateGuard';

const zeros = { x: 0, y: 0, width: 0, height: 0, top: 0, right: 0, bottom: 0, left: 0 };
const wrapper = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={{ frame: zeros, insets: zeros }}>
    <NavigationContainer>{children}</NavigationContainer>
  </SafeAreaProvider>
);

it('can be dismissed by the escape gesture when it has no cross', () => {
  const onDismiss = jest.fn();
  render(<InfoModal isVisible title="Done" message="All set" renderCloseButton={false} onDismiss={onDismiss} />, {
    wrapper,
  });
  const dialog = screen.UNSAFE_getAllByType(View).find(({ props }) => props.accessibilityViewIsModal);
  fireEvent(dialog!, 'accessibilityEscape');
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

it.each([
  [{ renderButton: true, buttonTitle: 'Ok' }, true],
  [{ renderButton: true, buttonTitle: '' }, false],
  [{ buttonTitle: 'Ok' }, false],
  [{ renderButton: true, buttonTitle: 'Ok', messageNode: 'Alone' }, false],
])('with %j the action button is there: %s', (props, isThere) => {
  render(<InfoModal isVisible title="Done" renderCloseButton={false} {...props} />, { wrapper });
  expect(screen.queryByRole('button') !== null).toBe(isThere);
});

it('goes and comes back with its screen', async () => {
  renderInNavigator(<InfoModal isVisible title="Done" />);
  const isShown = () => screen.queryByText('Done', { includeHiddenElements: true }) !== null;
  expect(isShown()).toBe(true);
  await act(async () => navigationRef.navigate('Elsewhere'));
  expect(isShown()).toBe(false);
  await act(async () => navigationRef.goBack());
  expect(isShown()).toBe(true);
});

const press = () => {};
const route = (id: number) => ({ route: { params: { id } }, press });
it.each([
  [route(1), route(1), { open: [1] }, { open: [1] }, true],
  [route(1), route(2), {}, {}, false],
  [route(1), route(1), { open: [1] }, { open: [2] }, false],
  [{ press }, { press: () => {} }, {}, {}, false],
])('compares %j with %j and %j with %j in content', (props, nextProps, state, nextState, isEqual) => {
  expect(areStateAndPropsEqual(props, nextProps, state, nextState)).toBe(isEqual);
});
