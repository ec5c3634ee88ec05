import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';

/** The screen readers of phones remember by themselves where they were. */
export const returnFocus = (_navigation: NavigationContainerRef<ParamListBase>) => () => {};
