let isPressing = false;
addEventListener('mousedown', ({ button }) => (isPressing = button === 0), true);
addEventListener('mouseup', () => (isPressing = false), true);

/**
 * Runs `leave` only after the press that takes the focus from a field. An error that appears before its end would push
 * the pressed button away from under the mouse, and the press would do nothing.
 */
export const afterPress = (leave: () => void) => (): void => {
  if (isPressing) addEventListener('mouseup', () => setTimeout(leave), { once: true });
  else leave();
};
