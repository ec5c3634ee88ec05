import { useEffect } from 'react';
import { fetchSanityDocumentBySanityId } from '../../../cms/fetchHooks';
import { campaignEnrichmentQuery } from '../../../cms/queries';
import type { OvrinSubscriptionService, SubscriptionListItem } from '../../../session/api/generated/subscriptions';
import { apiUrls } from '../../../session/endpoints';
import { FetchContainer, type FetchResult } from '../../../session/FetchContainer';
import { useLoad } from '../../../session/useLoad';
import { offeredCampaign, shouldSuggestTopUp } from './cardRules';
import type { CampaignEnrichment } from './productRows';
import { SubscriptionUsageCard, type SubscriptionUsageCardProps } from './SubscriptionUsageCard';

type SubscriptionUsageCardFetcherProps = {
  selectedSubscription: SubscriptionListItem;
  suggestTopUpDataThreshold: number;
};

/** Loads what the subscription has, or may have, of the data-freedom product. The usage doesn't wait for it. */
export function SubscriptionUsageCardFetcher({
  selectedSubscription,
  suggestTopUpDataThreshold,
}: SubscriptionUsageCardFetcherProps) {
  const { id } = selectedSubscription;
  return (
    <FetchContainer<FetchResult<OvrinSubscriptionService>>
      fetch={{ url: apiUrls.ovrinOffering(id), returnNullOn404: true, expectedStatuses: [404] }}
    >
      {({ response }) => (
        <SubscriptionUsageCardWithSanityData
          key={id}
          subscriptionId={id}
          showTopUpButton={shouldSuggestTopUp(selectedSubscription, suggestTopUpDataThreshold)}
          ovrinSubscriptionService={response?.data}
        />
      )}
    </FetchContainer>
  );
}

/** The product joins the card together with the texts of its campaign. */
function SubscriptionUsageCardWithSanityData({
  ovrinSubscriptionService,
  ...rest
}: Omit<SubscriptionUsageCardProps, 'cardEnrichment'>) {
  const campaignId = offeredCampaign(ovrinSubscriptionService);
  const { loaded, start } = useLoad(
    async () =>
      campaignId
        ? fetchSanityDocumentBySanityId<CampaignEnrichment | null>(campaignId, campaignEnrichmentQuery).catch(
            () => null,
          )
        : null,
    { subject: campaignId },
  );
  useEffect(() => {
    start();
  }, [campaignId]);
  return (
    <SubscriptionUsageCard
      {...rest}
      ovrinSubscriptionService={loaded ? ovrinSubscriptionService : undefined}
      cardEnrichment={loaded?.answer?.value}
    />
  );
}
