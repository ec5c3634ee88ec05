import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatCost } from '@/foundation/formatting';
import { useStrings } from '@/localization';
import { Body, Label, SubHeading, Title } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';

/** Without a cost the header is its title alone. */
export const CostHeader = ({ title, cost, testID }: { title: string; cost?: number; testID?: string }) => (
  <View testID={testID} style={[styles.row, styles.header]}>
    <Title style={styles.label}>{title}</Title>
    {cost !== undefined && <Title accessibilityRole="text">{formatCost(cost)}</Title>}
  </View>
);

export const CostGroupTitle = ({ title }: { title: string }) => (
  <SubHeading accessibilityRole="header" style={styles.title}>
    {title}
  </SubHeading>
);

export const CostContainer = ({ title, children }: { title?: string; children?: ReactNode }) => (
  <>
    {title ? <CostGroupTitle title={title} /> : null}
    {Children.count(children) > 0 ? children : <CostMessage costMessageType="NoCost" />}
  </>
);

export const CostItem = ({ label, price }: { label: string; price: number }) => (
  <View style={[styles.row, styles.item]}>
    <Body dimmed style={styles.label}>
      {label}
    </Body>
    <Label>{formatCost(price)}</Label>
  </View>
);

export function CostMessage({ costMessageType }: { costMessageType: 'NoCost' | 'NoHistoricalData' }) {
  const { no_cost, no_historical_cost } = useStrings().Costs;
  return <Body dimmed>{costMessageType === 'NoCost' ? no_cost : no_historical_cost}</Body>;
}

const { xs, sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: md },
  header: { marginBottom: sm },
  label: { flexShrink: 1 },
  title: { marginTop: md, marginBottom: xs },
  item: { paddingVertical: xs },
});
