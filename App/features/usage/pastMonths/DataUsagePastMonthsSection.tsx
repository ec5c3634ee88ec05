import { bytesToGb } from '../../../foundation/dataAmounts';
import { useStrings } from '../../../localization';
import type { DataUsageMonth } from '../../../session/api/generated/subscriptions';
import { apiUrls } from '../../../session/endpoints';
import { useGetRequest } from '../../../session/requestHooks';
import { Body, Title } from '../../../ui/base/text';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { SectionEndpointErrorWithInfoBox } from '../../../ui/InfoBox';
import { Section, SectionContent, SectionLoader } from '../../../ui/sections';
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
  const [months, loadMonths] = useGetRequest<DataUsageMonth[]>(apiUrls.pastMonthsUsage(subscriptionId), {
    isList: true,
  });
  const [planSizes] = useGetRequest<number[]>(apiUrls.getAvailableDataPlans(subscriptionId), {
    isList: true,
    initialData: [],
  });
  if (months.isError) return <SectionEndpointErrorWithInfoBox error={months.error} onRetry={loadMonths} />;
  if (months.isLoading && months.hasFetched) return <SectionLoader />;
  if (months.isLoading || planSizes.isLoading || !months.data?.length) return null;

  const currentPlanSize = bytesToGb(dataPacketSize);
  const highest = getMaxUsageOrCurrentPlan(months.data, currentPlanSize);
  const nextPlanSize = nextAvailablePlan(planSizes.data || [], highest);
  const yAxisItems = createYaxisItemsWithSmartSteps(Math.max(highest, nextPlanSize));
  return (
    <Section>
      <SectionContent style={{ paddingTop: paddingAndMargin.lg }}>
        <Title>{texts.title(months.data.length)}</Title>
        <Body emphasize style={{ marginBottom: paddingAndMargin.lg }}>
          {texts.subTitle}
        </Body>
      </SectionContent>
      <DataUsageChartSection
        progressItems={createProgressItems(months.data, yAxisItems)}
        yAxisItems={yAxisItems}
        height={250}
        currentDataPacketSize={currentPlanSize}
        nextAvailablePlanSize={nextPlanSize}
        includeGifting={includeGifting}
      />
    </Section>
  );
}
