import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';

/** Phones have no page title, and their screen readers notice a new screen by themselves. */
export const announceScreens = (_navigation: NavigationContainerRef<ParamListBase>) => () => {};
