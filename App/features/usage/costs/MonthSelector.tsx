import { isSameMonth } from 'date-fns/isSameMonth';
import { subMonths } from 'date-fns/subMonths';
import { StyleSheet, View } from 'react-native';
import { formatDate, getDateInNorway } from '@/foundation/dates';
import { upperFirst } from '@/foundation/formatting';
import { useNow } from '@/foundation/useNow';
import { DateFormatType } from '@/foundation/vocabulary';
import { useColors, useDarkMode } from '@/ui/base/appearance';
import { Label } from '@/ui/base/text';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { TouchArea } from '@/ui/controls/TouchArea';
import { tabRole } from '@/ui/controls/tabRole';

type MonthSelectorProps = { selectedMonth: Date; selectMonth: (month: Date) => void };

/** The current month and the three before it. */
export function MonthSelector({ selectedMonth, selectMonth }: MonthSelectorProps) {
  const { surface } = useColors();
  const dimmed = useDarkMode() ? palette.grey50 : palette.grey30;
  const now = getDateInNorway(useNow());
  return (
    <View role="tablist" style={styles.tabs}>
      {[3, 2, 1, 0].map((monthsAgo, index) => {
        const month = subMonths(now, monthsAgo);
        const isSelected = isSameMonth(month, selectedMonth);
        return (
          <TouchArea
            key={monthsAgo}
            role={tabRole}
            aria-selected={isSelected}
            aria-label={formatDate(month, DateFormatType.Month)}
            testID={`month-${index + 1}`}
            onPress={() => selectMonth(month)}
            style={[styles.tab, isSelected && { backgroundColor: surface }]}
          >
            <Label aria-hidden style={[styles.name, !isSelected && { color: dimmed }]}>
              {upperFirst(formatDate(month, DateFormatType.ShortMonth))}
            </Label>
          </TouchArea>
        );
      })}
    </View>
  );
}

const { xs, sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', gap: xs, marginHorizontal: md, marginVertical: sm },
  tab: { flex: 1, alignItems: 'center', paddingVertical: 12, borderRadius: sm },
  name: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
