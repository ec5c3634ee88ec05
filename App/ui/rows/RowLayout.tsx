import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type RowLayoutProps = {
  leading?: ReactNode;
  trailing?: ReactNode;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Something before, something after, and between them a column that takes the room left over. */
export const RowLayout = ({ leading, trailing, children, style }: RowLayoutProps) => (
  <View style={[styles.row, style]}>
    {leading}
    <View style={styles.column}>{children}</View>
    {trailing}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  column: { flexGrow: 1, flexShrink: 1 },
});
