import type { Ref } from 'react';
import {
  RefreshControl,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { RefreshButton } from './RefreshButton';
import { useRefresh } from './useRefresh';

type RefreshableScrollViewProps = Omit<ScrollViewProps, 'refreshControl'> & {
  ref?: Ref<ScrollView>;
  /** The spinner shows until a promise that this answers with has settled. */
  onRefresh?: () => unknown;
  disableRefresh?: boolean;
  /** Where the button of browsers stands; else in the middle above the content. */
  refreshButtonStyle?: StyleProp<ViewStyle>;
};

/** A scroll view whose content the user can load again. */
export function RefreshableScrollView(props: RefreshableScrollViewProps) {
  const { onRefresh, disableRefresh, refreshButtonStyle, children, ...rest } = props;
  const { isRefreshing, refresh } = useRefresh(onRefresh);
  return (
    <ScrollView
      {...rest}
      refreshControl={disableRefresh ? undefined : <RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
    >
      {!disableRefresh && (
        <RefreshButton isRefreshing={isRefreshing} onPress={refresh} style={[styles.button, refreshButtonStyle]} />
      )}
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ button: { position: 'absolute', zIndex: 1, top: 2, alignSelf: 'center' } });
