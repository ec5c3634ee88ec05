import { getOvrinFlags } from '@/features/dataproducts';
import { failureText } from '@/foundation/failureText';
import { isMbbSubscription } from '@/foundation/subscriptions';
import { EuDataQuota } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import {
  type OvrinSubscriptionService,
  type SubscriptionDataQuota,
  type SubscriptionInfo,
  useGetSubscriptionsBySubscriptionIdPayasyougoQuery,
} from '@/session/queries/generated/subscriptions';
import { api, apiUrls } from '@/session/requests/endpoints';
import { FetchContainer, type FetchResult } from '@/session/requests/FetchContainer';
import { useSubscriptionById } from '@/session/store/hooks';
import { LoaderView } from '@/ui/boxes/cards';
import { ErrorMessage } from '@/ui/boxes/InfoMessage';
import { type OfSubscription, SubscriptionScaffold } from '@/ui/screen/SubscriptionScaffold';
import { withSubscriptionSelector } from '@/ui/sheet/withSubscriptionSelector';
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

type UsageResponse = [FetchResult<SubscriptionInfo>, FetchResult<SubscriptionDataQuota>];

function UsageOf({ subscriptionId }: { subscriptionId: number }) {
  const { state: ovrin = null } = api.ovrin(subscriptionId).useGet();
  return (
    <FetchContainer<UsageResponse>
      fetch={[{ url: apiUrls.subscriptionInfo(subscriptionId) }, { url: apiUrls.dataQuota(subscriptionId) }]}
    >
      {({ response, isLoading, error, refresh }) => {
        if (isLoading) return <LoaderView />;
        const [subscription, dataquota] = response ?? [];
        // An answer may be null without a failure.
        return subscription?.data && dataquota?.data ? (
          <SubscriptionUsage
            subscription={subscription.data}
            dataquota={dataquota.data}
            ovrinOfferingAndProduct={ovrin}
          />
        ) : (
          <ErrorMessage withBackButton message={failureText(error)} onRetry={refresh} />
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

function SubscriptionUsage({ subscription, dataquota, ovrinOfferingAndProduct }: UsageProps) {
  const { id, dataPackageSize, euDataQuota } = subscription;
  const hasVoiceRoamingPackage = !!useSubscriptionById(id)?.hasRoamingPackage;
  const isPayAsYouGoOffered =
    euDataQuota === EuDataQuota.SeparateQuota || getOvrinFlags(ovrinOfferingAndProduct).hasActiveOvrin;
  const { data: payAsYouGo } = useGetSubscriptionsBySubscriptionIdPayasyougoQuery(id);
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
        // A customer who has it can end it here, even if it is no longer offered to her.
        payAsYouGo={isPayAsYouGoOffered || payAsYouGo?.isActive ? payAsYouGo : null}
        ovrinOfferingAndProduct={ovrinOfferingAndProduct}
      />
      <DataUsagePastMonthsSection
        subscriptionId={id}
        includeGifting={!isMbbSubscription(subscription)}
        dataPacketSize={dataPackageSize}
      />
    </>
  );
}
