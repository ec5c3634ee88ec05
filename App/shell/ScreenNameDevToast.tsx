import { useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigationRef } from '@/foundation/navigation';
import { SnackbarStatus } from '@/foundation/snackbar';
import { buildValue } from '@/platform/build';
import { inColumn } from '@/ui/base/column';
import { Snackbar } from './snackbars';
import { useGetTabBarHeight } from './useGetTabBarHeight';
import { WindowOverlay } from './WindowOverlay';

/** Only the text "0" switches the developer features off. */
export const isDevMode = (): boolean => buildValue('DEV_MODE') !== '0';

let isEnabled = false;

/** Takes effect at the next change of screen. */
export function toggleScreenNameToastEnabled(enabled: boolean): void {
  isEnabled = enabled;
}

const followRoute = (follow: () => void) => navigationRef.addListener('state', follow);
const shownRoute = () => (isEnabled && navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined);

function ScreenNameToast() {
  const screenName = useSyncExternalStore(followRoute, shownRoute);
  const [closedOn, setClosedOn] = useState<string>();
  if (closedOn && closedOn !== screenName) setClosedOn(undefined);
  const bottom = useGetTabBarHeight();
  if (!screenName || closedOn === screenName) return null;
  return (
    <WindowOverlay>
      <View pointerEvents="box-none" style={[styles.toast, inColumn, { bottom }]}>
        <Snackbar message={screenName} status={SnackbarStatus.Success} onDismiss={() => setClosedOn(screenName)} />
      </View>
    </WindowOverlay>
  );
}

/** Shows the name of each screen once that is switched on in the developer menu. */
export const ScreenNameDevToast = () => (isDevMode() ? <ScreenNameToast /> : null);

const styles = StyleSheet.create({ toast: { position: 'absolute', left: 0, right: 0, zIndex: 1 } });

// No screen uses the ones below.

export const getScreenNameToastEnabled = (): boolean => isEnabled;
