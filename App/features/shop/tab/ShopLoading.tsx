/*
 * Stands in for the shop's content while it loads, with two equal bars in the divider colour on
 * the themed background.
 */
import { StyleSheet, View } from 'react-native';
import { useColors } from '@/ui/base/appearance';
import { useScreenSize } from '@/ui/base/screen';
import { paddingAndMargin } from '@/ui/base/tokens';
import { LoadingText } from '@/ui/boxes/cards';

export function ShopLoading() {
  const { width, height } = useScreenSize();
  const { background, divider } = useColors();
  // As wide as the screen, with 0.3 of its height: on a screen 800 high each bar takes 240.
  const look = { width, height: 0.3 * height, backgroundColor: divider };
  return (
    <View style={[styles.screen, { backgroundColor: background }]}>
      <LoadingText initialToValue={0.5} maxToValue={0.9} style={[styles.bar, look]} />
      <LoadingText initialToValue={0.5} maxToValue={0.9} style={[styles.bar, look]} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: paddingAndMargin.md },
  bar: { marginHorizontal: 0, borderRadius: 0 },
});
