import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { getPrice } from '../../../foundation/prices';
import { useStrings } from '../../../localization';
import type { Price, SubscriptionServiceCost } from '../../../session/api/generated/subscriptions';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { Section, SectionContent, sectionRows } from '../../../ui/sections';
import { CostGroupTitle, CostHeader, CostItem, CostMessage } from './costPieces';
import { ExpandableCostItem } from './ExpandableCostItem';
import type { RegionCosts } from './variableCosts';

type FixedCostsProps = {
  total: Price;
  data: readonly SubscriptionServiceCost[];
  isCurrentMonth: boolean;
  isBusinessSubscription: boolean;
};

export const MonthlyCost = (props: FixedCostsProps) => (
  <FixedCosts {...props} title={useStrings().Costs.monthly_costs} />
);
export const OneTimeCost = (props: FixedCostsProps) => (
  <FixedCosts {...props} title={useStrings().Costs.oneTime_costs} />
);

/** Known for the current month alone. */
const FixedCosts = ({
  title,
  total,
  data,
  isCurrentMonth,
  isBusinessSubscription,
}: FixedCostsProps & { title: string }) => (
  <Section>
    <SectionContent style={styles.section}>
      <CostHeader title={title} cost={isCurrentMonth ? getPrice(total, isBusinessSubscription) : undefined} />
      {data.map(({ id, productName, servicePrice }, index) => (
        <CostItem key={`${id} ${index}`} label={productName} price={getPrice(servicePrice, isBusinessSubscription)} />
      ))}
      {!data.length && <CostMessage costMessageType={isCurrentMonth ? 'NoCost' : 'NoHistoricalData'} />}
    </SectionContent>
  </Section>
);

/** Which charges are open to show what is known of them. */
export interface OpenCharges {
  isOpen: (id: string) => boolean;
  toggle: (id: string) => void;
}

/** A region's charges, of which a busy month has thousands. */
export function variableCostRows({ region, title, total, groups }: RegionCosts, open: OpenCharges): ReactElement[] {
  const noCost = (key: string) => <CostMessage key={key} costMessageType="NoCost" />;
  const rowsOf = ({ category, title: groupTitle, rows }: RegionCosts['groups'][number]) => [
    <CostGroupTitle key={category} title={groupTitle} />,
    ...rows.map((row, index) => {
      const id = `${region} ${category} ${index}`;
      const opening = { isOpen: open.isOpen(id), onToggle: () => open.toggle(id) };
      return <ExpandableCostItem key={id} category={category} {...row} {...opening} />;
    }),
    ...(rows.length ? [] : [noCost(`no ${category}`)]),
  ];
  return sectionRows(region, [
    <CostHeader key="total" title={title} cost={total} />,
    ...(total === 0 ? [noCost('none')] : groups.flatMap(rowsOf)),
  ]);
}

const styles = StyleSheet.create({ section: { paddingVertical: paddingAndMargin.lg } });
