import { StyleSheet, View } from 'react-native';
import { formatBytes } from '@/foundation/dataAmounts';
import { formatDate, formatDurationWithLocale } from '@/foundation/dates';
import { formatCost, formatPhoneNumber, upperFirst } from '@/foundation/formatting';
import { Category, DateFormatType } from '@/foundation/vocabulary';
import { type StringTypes, useStrings } from '@/localization';
import { useColors } from '@/ui/base/appearance';
import { Body, Heading, Label } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { ExpandableRow } from '@/ui/rows/expandable';
import { ListRow } from '@/ui/rows/ListRow';
import type { CostRow } from './variableCosts';

export type ExpandableCostItemProps = CostRow & { category: Category };
type Opening = { isOpen: boolean; onToggle: () => void };

/** A charge on one line, which opens to show what is known of it. */
export function ExpandableCostItem({ isOpen, onToggle, ...charge }: ExpandableCostItemProps & Opening) {
  const { price, tariffDescription, date } = charge;
  const { fill } = useColors();
  const spokenDate = date ? `${formatDate(date, DateFormatType.Day)}: ` : '';
  return (
    <ExpandableRow
      rowContentAccessibilityLabel={isOpen ? undefined : `${spokenDate}${tariffDescription}. ${formatCost(price)}`}
      rowContent={() => (isOpen ? <OpenHeader {...charge} /> : <ClosedHeader {...charge} />)}
      expandableContent={() => <ChargeDetails {...charge} />}
      expandableContentColor={fill}
      startsOpen={isOpen}
      onOpenCallback={onToggle}
    />
  );
}

const OpenHeader = ({ tariffDescription }: CostRow) => (
  <Body numberOfLines={1} style={styles.openHeader}>
    {tariffDescription}
  </Body>
);

const ClosedHeader = ({ date, tariffDescription, price }: CostRow) => (
  <View aria-hidden style={styles.closedHeader}>
    {date && <Body dimmed>{formatDate(date, DateFormatType.ShortDay)}</Body>}
    <Body numberOfLines={1} style={styles.description}>
      {tariffDescription}
    </Body>
    <Label>{formatCost(price)}</Label>
  </View>
);

const ChargeDetails = (charge: ExpandableCostItemProps) => (
  <View style={styles.details}>
    {charge.date && (
      <Body style={styles.date}>{upperFirst(formatDate(charge.date, DateFormatType.LongDayWithTime))}</Body>
    )}
    <Heading testID="totalCostThisMonth">{formatCost(charge.price)}</Heading>
    {chargeDetails(charge, useStrings()).map(([label, value]) => (
      <ListRow key={label} showValueBelow label={label} value={value} />
    ))}
  </View>
);

/** Hours, minutes and seconds; the calls of a month can take more than a day. */
function spokenDuration(seconds: number, speech: StringTypes['Speech']): string {
  const whole = Math.round(seconds);
  const duration = {
    hours: Math.floor(whole / 3600),
    minutes: Math.floor((whole % 3600) / 60),
    seconds: whole % 60,
  };
  const format = ['hours', 'minutes', 'seconds'] as const;
  return formatDurationWithLocale(duration, speech, { format, useNumbersInsteadOfWords: true });
}

export function chargeDetails(
  { category, amount, tariffDescription, destination, cpaCompany, cpaProduct }: ExpandableCostItemProps,
  { Costs, Speech }: Pick<StringTypes, 'Costs' | 'Speech'>,
): [label: string, value: string][] {
  const texts = Costs.expandable;
  const amounts: Partial<Record<Category, [string, string | false]>> = {
    [Category.data]: [texts.amount, amount > 0 && formatBytes(amount)],
    [Category.voice]: [texts.duration, amount > 0 && spokenDuration(amount, Speech)],
    [Category.services]: [texts.count, amount > 1 && String(amount)],
  };
  const rows: [string, string | false | undefined][] = [
    amounts[category] ?? ['', false],
    [texts.tariffDescription, tariffDescription],
    [texts.phone_number, category !== Category.data && formatPhoneNumber(destination)],
    [texts.cpaCompany, cpaCompany],
    [texts.cpaProduct, cpaProduct],
  ];
  return rows.flatMap(([label, value]) => (value ? [[label, value]] : []));
}

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  openHeader: { fontSize: 20, lineHeight: 28, paddingVertical: sm },
  closedHeader: { flexDirection: 'row', alignItems: 'center', gap: sm, paddingVertical: sm },
  description: { flex: 1, fontSize: 15 },
  details: { padding: md, borderRadius: 4 },
  date: { fontSize: 14, lineHeight: 20 },
});
