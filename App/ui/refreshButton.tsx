import type { StyleProp, ViewStyle } from 'react-native';

type RefreshButtonProps = { isRefreshing: boolean; onPress: () => unknown; style?: StyleProp<ViewStyle> };

/** A phone's user pulls the content down instead. */
export function RefreshButton(_props: RefreshButtonProps) {
  return null;
}
