import { StyleSheet, View } from 'react-native';
import { useDarkMode } from '@/ui/base/appearance';
import { Body } from '@/ui/base/text';
import { paddingAndMargin, palette } from '@/ui/base/tokens';

/** Says one thing about a subscription. */
export function StatusPill({ title }: { title: string }) {
  const backgroundColor = useDarkMode() ? palette.grey25 : palette.grey70;
  return (
    <View style={[styles.pill, { backgroundColor }]}>
      <Body>{title}</Body>
    </View>
  );
}

const { xs, md } = paddingAndMargin;

const styles = StyleSheet.create({
  pill: { alignSelf: 'flex-start', borderRadius: 16, paddingHorizontal: md, paddingVertical: xs },
});
