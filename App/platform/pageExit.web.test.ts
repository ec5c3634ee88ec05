import { renderHook } from '@testing-library/react-native';
import { leaveUnasked, useReasonToStay } from './pageExit.web';

const page = new EventTarget();
Object.assign(window, {
  addEventListener: page.addEventListener.bind(page),
  removeEventListener: page.removeEventListener.bind(page),
});
const asks = () => !page.dispatchEvent(new Event('beforeunload', { cancelable: true }));

it('lets the browser ask only while what is being sent holds its screen, and not where the app itself leads away', () => {
  const { rerender, unmount } = renderHook(
    ({ isHeld, isSending }: { isHeld: boolean; isSending: boolean }) => {
      useReasonToStay('held', isHeld);
      useReasonToStay('sending', isSending);
    },
    { initialProps: { isHeld: false, isSending: true } },
  );
  const outcomes = [asks()];
  for (const [isHeld, isSending] of [
    [true, true],
    [true, false],
    [true, true],
  ] as const) {
    rerender({ isHeld, isSending });
    outcomes.push(asks());
  }
  expect(outcomes).toEqual([false, true, false, true]);
  leaveUnasked();
  expect(asks()).toBe(false);
  unmount();
});
