import { type ReactElement, useState } from 'react';
import { StyleSheet } from 'react-native';
import { getPrice } from '@/foundation/prices';
import type { Price } from '@/foundation/records';
import { Region } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import type {
  MonthUsage,
  SubscriptionServiceCost,
  UsageDetailList,
  UsageSummaryList,
} from '@/session/queries/generated/subscriptions';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Section, SectionContent, sectionRows } from '@/ui/rows/sections';
import { CostContainer, CostGroupTitle, CostHeader, CostItem, CostMessage } from './costPieces';
import { ExpandableCostItem } from './ExpandableCostItem';
import { type Charges, type RegionCosts, variableCosts } from './variableCosts';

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
      {isCurrentMonth ? (
        <CostContainer>
          {data.map(({ id, productName, servicePrice }, index) => (
            <CostItem
              key={`${id} ${index}`}
              label={productName}
              price={getPrice(servicePrice, isBusinessSubscription)}
            />
          ))}
        </CostContainer>
      ) : (
        <CostMessage costMessageType="NoHistoricalData" />
      )}
    </SectionContent>
  </Section>
);

/** Which charges are open to show what is known of them. */
export interface OpenCharges {
  isOpen: (id: string) => boolean;
  toggle: (id: string) => void;
}

/** Kept outside the rows, which can't remember it: those of a long list exist only while they are in sight. */
export function useOpenCharges() {
  const [ids, setIds] = useState<readonly string[]>([]);
  const openCharges: OpenCharges = {
    isOpen: (id) => ids.includes(id),
    toggle: (id) => setIds((open) => (open.includes(id) ? open.filter((one) => one !== id) : [...open, id])),
  };
  return { openCharges, closeCharges: () => setIds([]) };
}

/** The charges of a region, each as a row of its own: a busy month has thousands, and only those in sight are drawn. */
export function variableCostRows({ region, title, total, groups }: RegionCosts, open: OpenCharges): ReactElement[] {
  const testID = region === Region.domestic ? 'variableCostSummary' : undefined;
  const rowsOf = ({ category, title: groupTitle, rows }: RegionCosts['groups'][number]) => {
    if (!rows.length) return [<CostContainer key={category} title={groupTitle} />];
    const charges = rows.map((row, index) => {
      const id = `${region} ${category} ${index}`;
      const opening = { isOpen: open.isOpen(id), onToggle: () => open.toggle(id) };
      return <ExpandableCostItem key={id} category={category} {...row} {...opening} />;
    });
    return [<CostGroupTitle key={category} title={groupTitle} />, ...charges];
  };
  return sectionRows(region, [
    <CostHeader key="total" title={title} cost={total} testID={testID} />,
    ...(total === 0 ? [<CostMessage key="none" costMessageType="NoCost" />] : groups.flatMap(rowsOf)),
  ]);
}

const styles = StyleSheet.create({ section: { paddingVertical: paddingAndMargin.lg } });

// No screen uses the ones below.

type VariableCostsProps = { data: MonthUsage | null; isBusinessSubscription: boolean; isMbbSubscription: boolean };

function VariableCosts({ data, charges, ...subscription }: VariableCostsProps & { charges: Charges }) {
  const { isBusinessSubscription: isBusiness, isMbbSubscription: isMbb } = subscription;
  const { openCharges } = useOpenCharges();
  const regions = variableCosts(data, charges, { isBusiness, isMbb }, useStrings());
  return regions.flatMap((region) => variableCostRows(region, openCharges));
}

export const VariableCostsDetails = ({
  usageDetails: details,
  ...month
}: VariableCostsProps & { usageDetails: UsageDetailList | null }) => <VariableCosts {...month} charges={{ details }} />;

export const VariableCostsSummary = ({
  usageSummaries: summaries,
  ...month
}: VariableCostsProps & { usageSummaries: UsageSummaryList | null }) => (
  <VariableCosts {...month} charges={{ summaries }} />
);
