/*
 * Lays out the whole icon set three to a row, each drawn at one common height with its name below.
 * The list comes from the icon table itself, so a new entry shows up without a change here.
 */
import { StyleSheet, View } from 'react-native';
import { Drawing } from '../../App/artwork/Drawing';
import { icons } from '../../App/artwork/icons';
import { Caption } from '../../App/ui/base/text';

const height = 96;

/** Every icon enlarged, so that its lines can be judged. */
export function IconSheetSection() {
  return (
    <View style={styles.grid}>
      {Object.entries(icons).map(([name, icon]) => {
        const { w, h } = icon.size;
        // The width follows from the fixed height, so proportions hold: a 48 by 24 icon becomes
        // 192 by 96. The new size comes after the spread, or the icon's own would win.
        return (
          <View key={name} style={styles.cell}>
            <Drawing of={{ ...icon, size: { w: (height * w) / h, h: height, by: 'fixed' } }} />
            <Caption numberOfLines={1}>{name}</Caption>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '33.3%', alignItems: 'center', paddingVertical: 8, gap: 4 },
});
