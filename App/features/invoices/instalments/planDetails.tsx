import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStrings } from '../../../localization';
import { Heading, SubHeading } from '../../../ui/base/text';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { ListRow } from '../../../ui/listRow';
import { SectionContent } from '../../../ui/sections';
import { type Agreement, formatAmount } from './agreement';

export const DeviceInstallmentPlanContent = ({ title, children }: { title: string; children: ReactNode }) => (
  <SectionContent style={styles.content}>
    <Heading>{title}</Heading>
    {children}
  </SectionContent>
);

/** What is paid each month. */
export const DeviceInstallmentPlanPrice = ({ agreement }: { agreement: Agreement }) => (
  <View>
    <SubHeading>{useStrings().DeviceInstallmentPlans.monthlyAmountLabel}</SubHeading>
    <Heading>{formatAmount(agreement.periodAmount)}</Heading>
  </View>
);

export const DeviceInstallmentPlanDetailsList = ({ rows }: { rows: readonly (readonly [string, string])[] }) => (
  <View>
    {rows.map(([label, value]) => (
      <ListRow key={label} label={label} value={value} showValueBelow />
    ))}
  </View>
);

const styles = StyleSheet.create({ content: { paddingVertical: paddingAndMargin.lg, gap: paddingAndMargin.md } });
