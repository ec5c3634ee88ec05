import isEqual from 'fast-deep-equal/react';

// No screen uses the ones below.

/** For screens written as classes: whether a render would show the same again. */
export const areStateAndPropsEqual = (
  props: unknown,
  nextProps: unknown,
  state: unknown,
  nextState: unknown,
): boolean => isEqual(state, nextState) && isEqual(props, nextProps);
