import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';

/** Android's back key leads to the first tab before it leaves the app. */
export const tabBackBehavior = 'firstRoute';

/** Only a browser keeps a history of its own. */
export const followHistory = (_navigation: NavigationContainerRef<ParamListBase>) => () => {};
