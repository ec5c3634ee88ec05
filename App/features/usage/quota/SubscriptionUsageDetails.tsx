import { isMbbSubscription } from '../../../foundation/subscriptions';
import { EuDataQuota } from '../../../foundation/vocabulary';
import { useStrings } from '../../../localization';
import type {
  OvrinSubscriptionService,
  PayAsYouGoStatus,
  SubscriptionDataQuota,
  SubscriptionInfo,
} from '../../../session/api/generated/subscriptions';
import { apiUrls } from '../../../session/endpoints';
import { useSubscriptionById } from '../../../session/hooks';
import { FetchContainer, type FetchResult } from '../../../session/requestHooks';
import { LoaderView } from '../../../ui/cards';
import { ErrorMessage } from '../../../ui/infoBox';
import { withSubscriptionSelector } from '../../../ui/sheet/withSubscriptionSelector';
import { type OfSubscription, SubscriptionScaffold } from '../../../ui/subscriptionScaffold';
import { getOvrinFlags, useHasOvrinOrder } from '../../dataproducts';
import { DataUsagePastMonthsSection } from '../pastMonths/DataUsagePastMonthsSection';
import { DataQuota } from './DataQuota';
import { DataRoamingPackageUsageSection } from './DataRoamingPackageUsageSection';
import { shouldSuggestBuyingAdditionalDataRoamingPackage } from './roamingPackages';

/** All that is known of a subscription's mobile data. */
export const SubscriptionUsageDetails = withSubscriptionSelector(
  ({ navigation, subscription, ...selector }: OfSubscription) => (
    <SubscriptionScaffold
      navigation={navigation}
      title={useStrings().SubscriptionUsage.title}
      subscriptionId={subscription?.id}
      selector={selector}
      testID="usageDetailsScrollView"
      render={() => subscription && <UsageOf key={subscription.id} subscriptionId={subscription.id} />}
    />
  ),
);

type UsageResponse = [
  FetchResult<SubscriptionInfo>,
  FetchResult<SubscriptionDataQuota>,
  FetchResult<OvrinSubscriptionService>,
];

function UsageOf({ subscriptionId }: { subscriptionId: number }) {
  return (
    <FetchContainer<UsageResponse>
      fetch={[
        { url: apiUrls.subscriptionInfo(subscriptionId) },
        { url: apiUrls.dataQuota(subscriptionId) },
        { url: apiUrls.ovrinOffering(subscriptionId), returnNullOn404: true, expectedStatuses: [404] },
      ]}
      isRefreshing={useHasOvrinOrder(subscriptionId)}
    >
      {({ response, isLoading }) => {
        if (isLoading) return <LoaderView />;
        // The server may say nothing with a null.
        if (!response?.[0].data || !response[1].data) return <LoadingFailed />;
        const [{ data: subscription }, { data: dataquota }, { data: ovrin }] = response;
        const usage = { subscription, dataquota, ovrinOfferingAndProduct: ovrin };
        const paysApart = subscription.euDataQuota === EuDataQuota.SeparateQuota;
        return paysApart || getOvrinFlags(ovrin).hasActiveOvrin ? (
          <UsageWithPayAsYouGo {...usage} />
        ) : (
          <SubscriptionUsage {...usage} />
        );
      }}
    </FetchContainer>
  );
}

type UsageProps = {
  subscription: SubscriptionInfo;
  dataquota: SubscriptionDataQuota;
  ovrinOfferingAndProduct: OvrinSubscriptionService | null;
};

const UsageWithPayAsYouGo = (usage: UsageProps) => (
  <FetchContainer<FetchResult<PayAsYouGoStatus>> fetch={{ url: apiUrls.payasYouGo(usage.subscription.id) }}>
    {({ response, isLoading }) => {
      if (isLoading) return <LoaderView />;
      return response ? <SubscriptionUsage {...usage} payAsYouGo={response.data} /> : <LoadingFailed />;
    }}
  </FetchContainer>
);

const LoadingFailed = () => <ErrorMessage withBackButton message={useStrings().Errors.request_error} />;

function SubscriptionUsage({
  subscription,
  dataquota,
  ...rest
}: UsageProps & { payAsYouGo?: PayAsYouGoStatus | null }) {
  const { id, dataPackageSize } = subscription;
  const hasVoiceRoamingPackage = !!useSubscriptionById(id)?.hasRoamingPackage;
  const packages = dataquota.dataRoamingPackages ?? [];
  const suggestsMoreData = shouldSuggestBuyingAdditionalDataRoamingPackage(packages);
  return (
    <>
      {packages.map((dataRoamingPackage, index) => (
        <DataRoamingPackageUsageSection
          key={index}
          subscriptionId={id}
          dataRoamingPackage={dataRoamingPackage}
          showBuyButton={index === 0 && suggestsMoreData}
        />
      ))}
      <DataQuota
        subscription={subscription}
        dataquota={dataquota}
        hasVoiceRoamingPackage={hasVoiceRoamingPackage}
        {...rest}
      />
      <DataUsagePastMonthsSection
        subscriptionId={id}
        includeGifting={!isMbbSubscription(subscription)}
        dataPacketSize={dataPackageSize}
      />
    </>
  );
}
