import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

/**
 * For code that has no navigation of its own. Does nothing before the container is ready; `onLeave` is called once,
 * at the first change after which another route is the current one.
 */
export function navigate(name: string, params?: object, onLeave?: () => void): void {
  if (!navigationRef.isReady()) return;
  navigationRef.navigate(name, params);
  if (!onLeave) return;
  const stopListening = navigationRef.addListener('state', () => {
    if (navigationRef.getCurrentRoute()?.name === name) return;
    stopListening();
    onLeave();
  });
}
