import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { isSameMonth } from 'date-fns/isSameMonth';
import { type ComponentProps, type ReactElement, useState } from 'react';
import { Event, eventTracker } from '@/foundation/analytics';
import { getCurrentDateInNorway, getDateInNorway } from '@/foundation/dates';
import { failureText } from '@/foundation/failureText';
import {
  getSubscriptionCostRecurrenceType,
  getSubscriptionMonthlyCostsItems,
  getSubscriptionOneTimeCostItems,
} from '@/foundation/prices';
import { canShowDetailedUsage, isMbbSubscription } from '@/foundation/subscriptions';
import { useNow } from '@/foundation/useNow';
import { type StringTypes, useLocalized, useStrings } from '@/localization';
import type {
  MonthUsage,
  SubscriptionListItem,
  SubscriptionServiceCost,
  UsageDetailList,
  UsageSummaryList,
} from '@/session/queries/generated/subscriptions';
import { apiUrls } from '@/session/requests/endpoints';
import { FetchContainer, type FetchDescription, type FetchResult } from '@/session/requests/FetchContainer';
import { useSubscriptionById } from '@/session/store/hooks';
import { SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { Loader } from '@/ui/controls/Loader';
import { SubscriptionScaffold } from '@/ui/screen/SubscriptionScaffold';
import type { UsageScreens } from '../screens';
import { CostTerms } from './CostTerms';
import { MonthSelector } from './MonthSelector';
import { MonthlyCost, OneTimeCost, type OpenCharges, useOpenCharges, variableCostRows } from './sections';
import { variableCosts } from './variableCosts';

type Props = NativeStackScreenProps<UsageScreens, 'Subscription.Details.Costs'>;

/** What a subscription costs this month, and cost in the three before it. */
export function SubscriptionCostDetailsScreen({ route, navigation }: Props) {
  const { subscriptionId } = route.params;
  const { title } = useStrings().CostDetails;
  const subscription = useSubscriptionById(subscriptionId);
  const frame = { navigation, title, subscriptionId, testID: 'subscriptionCostsScrollView' };
  return subscription ? <Costs subscription={subscription} frame={frame} /> : <SubscriptionScaffold {...frame} />;
}

type CostsProps = { subscription: SubscriptionListItem; frame: ComponentProps<typeof SubscriptionScaffold> };

function Costs({ subscription, frame }: CostsProps) {
  const strings = useStrings();
  const [selectedMonth, setSelectedMonth] = useState(getCurrentDateInNorway);
  const { openCharges, closeCharges } = useOpenCharges();
  const isCurrentMonth = isSameMonth(selectedMonth, getDateInNorway(useNow()));
  const requests = requestsFor(subscription, selectedMonth, isCurrentMonth, useLocalized().getLanguage());

  const selectMonth = (month: Date) => {
    eventTracker.track(Event.InvoiceReadChangeMonth);
    if (!isSameMonth(month, selectedMonth)) closeCharges();
    setSelectedMonth(month);
  };
  return (
    <FetchContainer<CostsResponse> fetch={requests}>
      {({ response, isLoading, isRefreshing, error, refresh }) => {
        const costs = !error && response && isKnown(response) ? response : undefined;
        return (
          <SubscriptionScaffold
            {...frame}
            refresh={refresh}
            isRefreshing={isRefreshing && !isLoading}
            render={() => (
              <>
                <MonthSelector selectedMonth={selectedMonth} selectMonth={selectMonth} />
                {isLoading && <Loader />}
                {!isLoading && !costs && <SectionEndpointErrorWithInfoBox error={error} onRetry={refresh} />}
              </>
            )}
            rows={costs ? costRows({ subscription, isCurrentMonth, response: costs, openCharges, strings }) : []}
          />
        );
      }}
    </FetchContainer>
  );
}

type CostsResponse = [
  usage: FetchResult<MonthUsage>,
  charges: FetchResult<UsageDetailList | UsageSummaryList>,
  costs?: FetchResult<SubscriptionServiceCost[]>,
];

/** An answer with nothing in it doesn't say that the month has cost nothing. */
const isKnown = ([usage, , costs]: CostsResponse) => Boolean(usage.data && (!costs || costs.data));

/** Only the user of a phone sees each of its charges. In all other cases they are summed up by tariff. */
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
    ? [{ url: apiUrls.usage(id, language) }, { url: charges }, { url: apiUrls.costs(id), isList: true }]
    : [{ url: apiUrls.historicalUsage(id, month, language) }, { url: charges }];
}

type MonthCosts = {
  subscription: SubscriptionListItem;
  isCurrentMonth: boolean;
  response: CostsResponse;
  openCharges: OpenCharges;
  strings: StringTypes;
};

function costRows({ subscription, isCurrentMonth, response, openCharges, strings }: MonthCosts): ReactElement[] {
  const [{ data: usage }, { data: charges }, costs] = response;
  const isBusinessSubscription = !!subscription.isBusinessSubscription;
  const isMbb = isMbbSubscription(subscription);
  const shared = { isBusinessSubscription, isCurrentMonth };
  const regions = variableCosts(
    usage,
    canShowDetailedUsage(subscription)
      ? { details: charges as UsageDetailList | null }
      : { summaries: charges as UsageSummaryList | null },
    { isBusiness: isBusinessSubscription, isMbb },
    strings,
  );
  return [
    ...regions.flatMap((region) => variableCostRows(region, openCharges)),
    <MonthlyCost
      {...shared}
      key="monthly"
      total={getSubscriptionCostRecurrenceType('monthly', costs?.data)}
      data={getSubscriptionMonthlyCostsItems(costs?.data)}
    />,
    <OneTimeCost
      {...shared}
      key="oneTime"
      total={getSubscriptionCostRecurrenceType('oneTime', costs?.data)}
      data={getSubscriptionOneTimeCostItems(costs?.data)}
    />,
    <CostTerms key="terms" isBusinessSubscription={isBusinessSubscription} isMbbSubscription={isMbb} />,
  ];
}

// No screen uses the ones below.

export const transformErrorToMessage = (error: unknown): string => failureText(error);
