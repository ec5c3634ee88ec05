import { bytesToGb } from '@/foundation/dataAmounts';
import { useStrings } from '@/localization';
import { api } from '@/session/requests/endpoints';
import { Body, Title } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { Section, SectionContent, SectionLoader } from '@/ui/rows/sections';
import {
  createProgressItems,
  createYaxisItemsWithSmartSteps,
  getMaxUsageOrCurrentPlan,
  nextAvailablePlan,
} from '../charts/usageModel';
import { DataUsageChartSection } from './DataUsageChartSection';

type DataUsagePastMonthsSectionProps = {
  subscriptionId: number;
  includeGifting?: boolean;
  /** Bytes of the current plan. */
  dataPacketSize?: number;
};

/** The data of the last months, or nothing when there are none. */
export function DataUsagePastMonthsSection({
  subscriptionId,
  includeGifting = true,
  dataPacketSize = 0,
}: DataUsagePastMonthsSectionProps) {
  const texts = useStrings().SubscriptionUsage.dataUsagePastMonths;
  const { state: months, isRefreshing, error, refresh } = api.pastMonthsUsage(subscriptionId).useGet();
  const planSizes = api.getAvailableDataPlans(subscriptionId).useGet();
  if (isRefreshing) return <SectionLoader />;
  if (error) return <SectionEndpointErrorWithInfoBox error={error} onRetry={refresh} />;
  if (planSizes.busy || !months?.length) return null;

  const currentPlanSize = bytesToGb(dataPacketSize);
  const highest = getMaxUsageOrCurrentPlan(months, currentPlanSize);
  const nextPlanSize = nextAvailablePlan(planSizes.state ?? [], highest);
  const yAxisItems = createYaxisItemsWithSmartSteps(Math.max(highest, nextPlanSize));
  return (
    <Section>
      <SectionContent style={{ paddingTop: paddingAndMargin.lg }}>
        <Title>{texts.title(months.length)}</Title>
        <Body emphasize style={{ marginBottom: paddingAndMargin.lg }}>
          {texts.subTitle}
        </Body>
      </SectionContent>
      <DataUsageChartSection
        progressItems={createProgressItems(months, yAxisItems)}
        yAxisItems={yAxisItems}
        height={250}
        currentDataPacketSize={currentPlanSize}
        nextAvailablePlanSize={nextPlanSize}
        includeGifting={includeGifting}
      />
    </Section>
  );
}
