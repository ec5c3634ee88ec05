import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColors } from '@/ui/base/appearance';
import { inColumn } from '@/ui/base/column';
import { subscriptionIdOf } from '@/ui/sheet/subscriptionChoice';
import { ErrorBoundary } from './ErrorBoundary';
import { ScreenError } from './errorScreen';
import { flows } from './routes';

export type Navigation = { canGoBack: () => boolean; goBack: () => void };
type ScreenFrameProps = {
  route: { key: string; name: string; params?: object };
  navigation: Navigation;
  options: { presentation?: string };
  children: ReactNode;
};

/** How to leave a screen; undefined on the first one, which has nothing behind it. */
export const wayBack = (navigation: Navigation) => (navigation.canGoBack() ? () => navigation.goBack() : undefined);

/**
 * Surrounds every screen. One that can't be drawn shows an error in its own place; the tabs and other screens go on.
 */
export function ScreenFrame({ route, navigation, options, children }: ScreenFrameProps) {
  const { background } = useColors();
  // A flow gets neither a column nor a ground of its own: its screens have theirs, and its sheets dim the whole window.
  const isFlow = flows.some((name) => name === route.name);
  const backgroundColor = isFlow || options.presentation === 'transparentModal' ? undefined : background;
  return (
    <View id={route.key} style={[styles.fill, !isFlow && inColumn, { backgroundColor }]}>
      {/* Drawn from scratch for another subscription: no sheet or form left open may act on the wrong one. */}
      <ErrorBoundary
        key={subscriptionIdOf(route.params)}
        renderError={(tryAgain) => <ScreenError tryAgain={tryAgain} goBack={wayBack(navigation)} />}
      >
        {children}
      </ErrorBoundary>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
