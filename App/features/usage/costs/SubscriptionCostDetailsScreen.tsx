import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { isSameMonth } from 'date-fns/isSameMonth';
import { useState } from 'react';
import { Event, eventTracker } from '../../../foundation/analytics';
import {
  getSubscriptionCostRecurrenceType,
  getSubscriptionMonthlyCostsItems,
  getSubscriptionOneTimeCostItems,
} from '../../../foundation/prices';
import { canShowDetailedUsage, isMbbSubscription } from '../../../foundation/subscriptions';
import { getMappedLanguage, useStrings } from '../../../localization';
import type {
  MonthUsage,
  SubscriptionListItem,
  SubscriptionServiceCost,
  UsageDetailList,
  UsageSummaryList,
} from '../../../session/api/generated/subscriptions';
import { apiUrls } from '../../../session/endpoints';
import { useSubscriptionById } from '../../../session/hooks';
import { FetchContainer, type FetchDescription, type FetchResult } from '../../../session/requestHooks';
import { SectionInfoBox } from '../../../ui/infoBox';
import { Loader } from '../../../ui/press';
import { SubscriptionScaffold } from '../../../ui/subscriptionScaffold';
import type { UsageScreens } from '../screens';
import { CostTerms } from './CostTerms';
import { MonthSelector } from './MonthSelector';
import { MonthlyCost, OneTimeCost, VariableCostsDetails, VariableCostsSummary } from './sections';

type Props = NativeStackScreenProps<UsageScreens, 'Subscription.Details.Costs'>;

/** What a subscription costs this month, and cost in the three before it. */
export function SubscriptionCostDetailsScreen({ route, navigation }: Props) {
  const { subscriptionId } = route.params;
  const { title } = useStrings().CostDetails;
  const subscription = useSubscriptionById(subscriptionId);
  const [selectedMonth, setSelectedMonth] = useState(() => new Date());
  const [isRefreshing, setIsRefreshing] = useState(false);

  const selectMonth = (month: Date) => {
    eventTracker.track(Event.InvoiceReadChangeMonth);
    setSelectedMonth(month);
  };
  return (
    <SubscriptionScaffold
      navigation={navigation}
      title={title}
      subscriptionId={subscriptionId}
      testID="subscriptionCostsScrollView"
      refresh={subscription && (() => setIsRefreshing(true))}
      isRefreshing={isRefreshing}
      render={() =>
        subscription && (
          <CostsOfMonth
            subscription={subscription}
            selectedMonth={selectedMonth}
            selectMonth={selectMonth}
            isRefreshing={isRefreshing}
            onRefreshed={() => setIsRefreshing(false)}
          />
        )
      }
    />
  );
}

type Month = {
  subscription: SubscriptionListItem;
  selectedMonth: Date;
  selectMonth: (month: Date) => void;
};

function CostsOfMonth({
  subscription,
  selectedMonth,
  selectMonth,
  ...refreshing
}: Month & { isRefreshing: boolean; onRefreshed: () => void }) {
  'use no memo'; // The clock decides, too.
  const isCurrentMonth = isSameMonth(selectedMonth, new Date());
  const requests = requestsFor(subscription, selectedMonth, isCurrentMonth, getMappedLanguage());
  const selector = <MonthSelector selectedMonth={selectedMonth} selectMonth={selectMonth} />;
  return (
    <FetchContainer<CostsResponse> fetch={requests} transformError={transformErrorToMessage} {...refreshing}>
      {({ response, isLoading, error }) => {
        if (isLoading) {
          return (
            <>
              {selector}
              <Loader animating />
            </>
          );
        }
        if (error || !response) return <SectionInfoBox text={String(error)} />;
        return (
          <>
            {selector}
            <CostSections subscription={subscription} isCurrentMonth={isCurrentMonth} response={response} />
          </>
        );
      }}
    </FetchContainer>
  );
}

type CostsResponse = [
  usage: FetchResult<MonthUsage | null>,
  charges: FetchResult<UsageDetailList | UsageSummaryList | null>,
  costs?: FetchResult<SubscriptionServiceCost[]>,
];

/** The single charges are for the eyes of the person who made them. */
function requestsFor(
  subscription: SubscriptionListItem,
  month: Date,
  isCurrentMonth: boolean,
  language: string,
): FetchDescription[] {
  const { id } = subscription;
  const charges = canShowDetailedUsage(subscription)
    ? apiUrls.usageDetails(id, month, isCurrentMonth, language)
    : apiUrls.historicalUsageSummaries(id, month, language);
  return isCurrentMonth
    ? [{ url: apiUrls.usage(id, language) }, { url: charges }, { url: apiUrls.costs(id) }]
    : [{ url: apiUrls.historicalUsage(id, month, language) }, { url: charges }];
}

/** The request has left words for the user there. */
const transformErrorToMessage = (error: unknown) => (error as Error).message;

type CostSectionsProps = { subscription: SubscriptionListItem; isCurrentMonth: boolean; response: CostsResponse };

function CostSections({ subscription, isCurrentMonth, response }: CostSectionsProps) {
  const [{ data: usage }, { data: charges }, costs] = response;
  const isBusiness = { isBusinessSubscription: !!subscription.isBusinessSubscription };
  const flags = { ...isBusiness, isMbbSubscription: isMbbSubscription(subscription) };
  return (
    <>
      {canShowDetailedUsage(subscription) ? (
        <VariableCostsDetails {...flags} data={usage} usageDetails={charges as UsageDetailList | null} />
      ) : (
        <VariableCostsSummary {...flags} data={usage} usageSummaries={charges as UsageSummaryList | null} />
      )}
      <MonthlyCost
        {...isBusiness}
        total={getSubscriptionCostRecurrenceType('monthly', costs?.data)}
        data={getSubscriptionMonthlyCostsItems(costs?.data)}
        isCurrentMonth={isCurrentMonth}
      />
      <OneTimeCost
        {...isBusiness}
        total={getSubscriptionCostRecurrenceType('oneTime', costs?.data)}
        data={getSubscriptionOneTimeCostItems(costs?.data)}
        isCurrentMonth={isCurrentMonth}
      />
      <CostTerms {...flags} />
    </>
  );
}
