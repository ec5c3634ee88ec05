/*
 * Draws each icon by its type through the app's Icon component, followed by Varededu in each mood,
 * all in one wrapping grid. Both lists are read from the app's own tables, so additions appear by
 * themselves.
 */
import { StyleSheet, View } from 'react-native';
import { icons } from '../../App/artwork/icons';
import { Varededu } from '../../App/artwork/Varededu';
import { VarededuMood } from '../../App/foundation/vocabulary';
import { Caption } from '../../App/ui/base/text';
import { Icon } from '../../App/ui/icons/Icon';

export function IconsSection() {
  return (
    <View style={styles.grid}>
      {Object.keys(icons).map((name) => (
        <View key={name} style={styles.cell}>
          <Icon type={name} />
          <Caption numberOfLines={1}>{name}</Caption>
        </View>
      ))}
      {Object.values(VarededuMood).map((mood) => (
        <View key={mood} style={styles.cell}>
          <Varededu mood={mood} size={80} />
          <Caption>{mood}</Caption>
        </View>
      ))}
    </View>
  );
}

/**
 * A quarter of the width gives four cells to a row. Cells in a row stretch to the tallest one, and
 * flex-end pushes their content down so that the captions line up.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '25%', alignItems: 'center', justifyContent: 'flex-end', paddingVertical: 8, gap: 4 },
});
