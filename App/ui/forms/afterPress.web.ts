let isPressing = false;
addEventListener('mousedown', ({ button }) => (isPressing = button === 0), true);
addEventListener('mouseup', () => (isPressing = false), true);

/**
 * A mouse takes the focus from a field when a press begins. Should an error then push away what is pressed, the press
 * would end beside it and do nothing.
 */
export const afterPress = (leave: () => void) => (): void => {
  if (isPressing) addEventListener('mouseup', () => setTimeout(leave), { once: true });
  else leave();
};
