/*
 * Holds the building blocks that the detail views of both kinds of agreement share: the frame with
 * the device as heading, the monthly price and the list of facts. They tolerate missing values, so
 * the views can pass on whatever the record has.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStrings } from '@/localization';
import { Heading, SubHeading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { ListRow } from '@/ui/rows/ListRow';
import { SectionContent } from '@/ui/rows/sections';
import { type Agreement, formatAmount } from './agreement';

export const DeviceInstallmentPlanContent = ({ title, children }: { title: string; children: ReactNode }) => (
  <SectionContent style={styles.content}>
    <Heading>{title}</Heading>
    {children}
  </SectionContent>
);

/** What is paid each month. */
export function DeviceInstallmentPlanPrice({ agreement }: { agreement: Agreement }) {
  const { monthlyAmountLabel } = useStrings().DeviceInstallmentPlans;
  const amount = formatAmount(agreement.periodAmount);
  // Without an amount the label goes too, as it would otherwise stand above nothing.
  if (!amount) return null;
  return (
    <View>
      <SubHeading>{monthlyAmountLabel}</SubHeading>
      <Heading>{amount}</Heading>
    </View>
  );
}

type Row = readonly [label: string, value: string | null | undefined];

/**
 * Rows with a null, undefined or empty value are dropped. The label serves as the key, so no two
 * rows of one list may share it.
 */
export const DeviceInstallmentPlanDetailsList = ({ rows }: { rows: readonly Row[] }) => (
  <View>
    {rows.map(([label, value]) => (value ? <ListRow key={label} label={label} value={value} showValueBelow /> : null))}
  </View>
);

const styles = StyleSheet.create({ content: { paddingVertical: paddingAndMargin.lg, gap: paddingAndMargin.md } });
