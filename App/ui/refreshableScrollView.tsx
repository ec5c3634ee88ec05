import { type Ref, useState } from 'react';
import { RefreshControl, ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { RefreshButton } from './refreshButton';

export type RefreshableScrollViewProps = Omit<ScrollViewProps, 'refreshControl'> & {
  ref?: Ref<ScrollView>;
  /** The spinner shows until a promise that this answers with has settled. */
  onRefresh?: () => unknown;
  disableRefresh?: boolean;
};

/** A scroll view whose content the user can load again. */
export function RefreshableScrollView({ onRefresh, disableRefresh, children, ...rest }: RefreshableScrollViewProps) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = async () => {
    if (!onRefresh || isRefreshing) return;
    setIsRefreshing(true);
    await Promise.allSettled([onRefresh()]);
    setIsRefreshing(false);
  };
  return (
    <ScrollView
      {...rest}
      refreshControl={disableRefresh ? undefined : <RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
    >
      {children}
      {!disableRefresh && <RefreshButton isRefreshing={isRefreshing} onPress={refresh} style={styles.button} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ button: { position: 'absolute', top: 2, alignSelf: 'center' } });
