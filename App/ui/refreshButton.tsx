/** A phone's user pulls the content down instead. */
export function RefreshButton(_props: { isRefreshing: boolean; onPress: () => unknown }) {
  return null;
}
