import { act, render } from '@testing-library/react-native';
import { AnimatedTick } from './AnimatedTick';

it('tells its end once, after the time that its speed gives, and never at rest', () => {
  jest.useFakeTimers();
  const onEnd = jest.fn();
  const tick = (isPlaying: boolean) => (
    <AnimatedTick isChecked={false} {...{ isPlaying, onEnd }} size={22} speed={1.25} />
  );
  const { rerender } = render(tick(false));
  act(() => jest.advanceTimersByTime(2000));
  expect(onEnd).not.toHaveBeenCalled();

  rerender(tick(true));
  act(() => jest.advanceTimersByTime(500));
  expect(onEnd).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(200));
  expect(onEnd).toHaveBeenCalledTimes(1);
});
