import type { StyleProp, ViewStyle } from 'react-native';

type RefreshButtonProps = { isRefreshing: boolean; onPress: () => unknown; style?: StyleProp<ViewStyle> };

/** The room that the button takes above the content. */
export const refreshButtonSpace = 0;

/** A phone's user pulls the content down instead. */
export function RefreshButton(_props: RefreshButtonProps) {
  return null;
}
