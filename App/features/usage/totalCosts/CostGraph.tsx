import { StyleSheet, View } from 'react-native';
import Svg, { Polygon } from 'react-native-svg';
import { formatDate } from '@/foundation/dates';
import { formatAmount, formatPrice, upperFirst } from '@/foundation/formatting';
import { DateFormatType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { useDarkMode } from '@/ui/base/appearance';
import { Body } from '@/ui/base/text';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { VerticalProgressBar } from '../charts/VerticalProgressBar';
import { type GraphEntry, getInvoicesAmountForGraph, type InvoicedMonth } from './graphEntries';

type CostGraphProps = {
  invoices: readonly InvoicedMonth[];
  subscriptionTotal: number;
  /** When that was the total. */
  now: Date;
  detailed: boolean;
};

/** This month's costs beside the invoices before it. */
export function CostGraph({ invoices, subscriptionTotal, now, detailed }: CostGraphProps) {
  const entries = getInvoicesAmountForGraph(invoices, 4, subscriptionTotal, now);
  return <VerticalProgressBarList progressList={entries} selectedIndex={entries.length} detailed={detailed} />;
}

type VerticalProgressBarListProps = {
  progressList: readonly GraphEntry[];
  /** Counted from 1. */
  selectedIndex: number;
  /** With month and amount under each bar, in place of the first and the last month beside them. */
  detailed: boolean;
};

function VerticalProgressBarList({ progressList, selectedIndex, detailed }: VerticalProgressBarListProps) {
  const { waiting: waitingText } = useStrings().VerticalProgressBarList;
  const noteColor = useDarkMode() ? palette.grey20 : palette.grey80;
  const waitingMonth = progressList.find(({ waiting }) => waiting);
  const calculating = waitingMonth && waitingText + formatDate(waitingMonth.date, DateFormatType.MonthName);
  return (
    <View style={styles.graph}>
      <View style={[styles.row, detailed && styles.spaced]}>
        {!detailed && <SideMonth date={progressList[0]?.date} raised={!!waitingMonth} />}
        {progressList.map((entry, index) => {
          const isSelected = index === selectedIndex - 1;
          const month = formatDate(entry.date, DateFormatType.MonthName);
          const amount = (entry.progress && entry.amount) || 0;
          return (
            <View
              key={month}
              accessible
              role="img"
              aria-label={entry.waiting ? calculating : `${upperFirst(month)}: ${formatPrice(amount)}`}
              style={styles.month}
            >
              <VerticalProgressBar progress={entry.progress} selected={isSelected} waiting={entry.waiting} />
              {detailed && (
                <View aria-hidden style={styles.labels}>
                  <Body highlight dimmed={!isSelected} style={styles.label}>
                    {formatDate(entry.date, DateFormatType.ShortMonthName)}
                  </Body>
                  <Body highlight dimmed={!isSelected} style={styles.label}>
                    {entry.waiting ? emptyLine : shortAmount(amount)}
                  </Body>
                </View>
              )}
              {waitingMonth && <View style={styles.pointer}>{entry.waiting && <Pointer color={noteColor} />}</View>}
            </View>
          );
        })}
        {!detailed && <SideMonth date={progressList.at(-1)?.date} raised={!!waitingMonth} />}
      </View>
      {calculating && (
        <View aria-hidden style={[styles.note, { backgroundColor: noteColor }]}>
          <Body emphasize style={styles.noteText}>
            {calculating}
          </Body>
        </View>
      )}
    </View>
  );
}

/**
 * Five amounts stand side by side, also in the narrowest window. So a long one goes without øre, and a line may break
 * before "kr".
 */
const shortAmount = (amount: number) => formatAmount(amount < 100_000 ? amount : Math.round(amount), ' kr');

/** Keeps the bars on one level. */
const emptyLine = '\u00a0';

const SideMonth = ({ date, raised }: { date?: Date; raised: boolean }) => (
  <View aria-hidden style={[styles.side, raised && { marginBottom: pointerHeight }]}>
    <Body dimmed highlight style={styles.label}>
      {formatDate(date, DateFormatType.ShortMonthName)}
    </Body>
  </View>
);

const Pointer = ({ color }: { color: string }) => (
  <Svg aria-hidden width={16} height={8}>
    <Polygon points="0,8 8,0 16,8" fill={color} />
  </Svg>
);

const { xs, sm, md } = paddingAndMargin;
const pointerHeight = 16;

const styles = StyleSheet.create({
  graph: { alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center' },
  spaced: { gap: sm },
  side: { marginHorizontal: sm },
  month: { alignItems: 'center', minWidth: 36, flexShrink: 1 },
  labels: { alignItems: 'center', marginTop: md, gap: xs },
  label: { fontSize: 12, lineHeight: 16, textAlign: 'center' },
  pointer: { height: pointerHeight, justifyContent: 'flex-end' },
  note: { borderRadius: 4, paddingHorizontal: md, paddingVertical: sm },
  noteText: { fontSize: 12, lineHeight: 16 },
});
