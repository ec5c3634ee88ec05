import { StyleSheet } from 'react-native';
import { getPrice } from '../../../foundation/prices';
import { Category } from '../../../foundation/vocabulary';
import { useStrings } from '../../../localization';
import type {
  MonthUsage,
  Price,
  SubscriptionServiceCost,
  UsageDetailList,
  UsageSummaryList,
} from '../../../session/api/generated/subscriptions';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { Section, SectionContent } from '../../../ui/sections';
import { CostContainer, CostHeader, CostItem, CostMessage } from './costPieces';
import { ExpandableCostItem } from './ExpandableCostItem';
import { type CostRowsOf, detailRowsOf, summaryRowsOf, variableCosts } from './variableCosts';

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

type UsageCostsProps = { data: MonthUsage | null; isBusinessSubscription: boolean; isMbbSubscription: boolean };

const { data, voice, smsAndMms, services } = Category;

/** Every single charge of the month. */
export const VariableCostsDetails = ({
  usageDetails,
  ...props
}: UsageCostsProps & { usageDetails: UsageDetailList | null }) => (
  <VariableCosts
    {...props}
    rowsOf={detailRowsOf(usageDetails, props.isBusinessSubscription)}
    domesticOrder={[data, smsAndMms, voice, services]}
  />
);

/** The charges of the month by tariff. */
export const VariableCostsSummary = ({
  usageSummaries,
  ...props
}: UsageCostsProps & { usageSummaries: UsageSummaryList | null }) => (
  <VariableCosts
    {...props}
    rowsOf={summaryRowsOf(usageSummaries, props.isBusinessSubscription)}
    domesticOrder={[data, voice, smsAndMms, services]}
  />
);

type VariableCostsProps = UsageCostsProps & { rowsOf: CostRowsOf; domesticOrder: readonly Category[] };

function VariableCosts({ data: usage, rowsOf, domesticOrder, ...subscription }: VariableCostsProps) {
  const { isBusinessSubscription: isBusiness, isMbbSubscription: isMbb } = subscription;
  return variableCosts(usage, rowsOf, domesticOrder, { isBusiness, isMbb }, useStrings()).map(
    ({ region, title, total, groups }) => (
      <Section key={region} testID={region === 'domestic' ? 'variableCostSummary' : undefined}>
        <SectionContent style={styles.section}>
          <CostHeader title={title} cost={total} />
          {total === 0 && <CostMessage costMessageType="NoCost" />}
          {groups.map(({ category, title: groupTitle, rows }) => (
            <CostContainer key={category} title={groupTitle}>
              {rows.map((row, index) => (
                <ExpandableCostItem key={index} category={category} {...row} />
              ))}
            </CostContainer>
          ))}
        </SectionContent>
      </Section>
    ),
  );
}

const styles = StyleSheet.create({ section: { paddingVertical: paddingAndMargin.lg } });
