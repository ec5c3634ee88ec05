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

/** Nothing lies behind the first screen. */
export const wayBack = (navigation: Navigation) => (navigation.canGoBack() ? () => navigation.goBack() : undefined);

/** What stands around every screen. One that fails leaves the tabs and the other screens alone. */
export function ScreenFrame({ route, navigation, options, children }: ScreenFrameProps) {
  const { background } = useColors();
  // The screens of a flow have frames of their own, and its sheets dim the whole window.
  const isFlow = flows.some((name) => name === route.name);
  const backgroundColor = isFlow || options.presentation === 'transparentModal' ? undefined : background;
  return (
    <View id={route.key} style={[styles.fill, !isFlow && inColumn, { backgroundColor }]}>
      {/* A link for another subscription begins anew: no sheet or form of the one before may act on it. */}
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
