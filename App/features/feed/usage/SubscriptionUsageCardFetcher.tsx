import { useEffect } from 'react';
import { fetchSanityDocumentBySanityId } from '../../../cms/fetchHooks';
import { campaignEnrichmentQuery } from '../../../cms/queries';
import type { OvrinSubscriptionService, SubscriptionListItem } from '../../../session/api/generated/subscriptions';
import { apiUrls } from '../../../session/endpoints';
import { FetchContainer, type FetchResult } from '../../../session/FetchContainer';
import { useLoad } from '../../../session/useLoad';
import { LoaderView } from '../../../ui/cards';
import { offeredCampaign, shouldSuggestTopUp } from './cardRules';
import type { CampaignEnrichment } from './productRows';
import { SubscriptionUsageCard, type SubscriptionUsageCardProps } from './SubscriptionUsageCard';

type SubscriptionUsageCardFetcherProps = {
  selectedSubscription: SubscriptionListItem;
  suggestTopUpDataThreshold: number;
};

/** Loads what the subscription has, or may have, of the data-freedom product. The usage is shown without it, too. */
export function SubscriptionUsageCardFetcher({
  selectedSubscription,
  suggestTopUpDataThreshold,
}: SubscriptionUsageCardFetcherProps) {
  const { id } = selectedSubscription;
  return (
    <FetchContainer<FetchResult<OvrinSubscriptionService>>
      fetch={{ url: apiUrls.ovrinOffering(id), returnNullOn404: true, expectedStatuses: [404] }}
    >
      {({ response, isLoading }) =>
        isLoading ? (
          <LoaderView />
        ) : (
          <SubscriptionUsageCardWithSanityData
            key={id}
            subscriptionId={id}
            showTopUpButton={shouldSuggestTopUp(selectedSubscription, suggestTopUpDataThreshold)}
            ovrinSubscriptionService={response?.data ?? null}
          />
        )
      }
    </FetchContainer>
  );
}

export function SubscriptionUsageCardWithSanityData(props: Omit<SubscriptionUsageCardProps, 'cardEnrichment'>) {
  const { isLoading, enrichment } = useCampaignEnrichment(offeredCampaign(props.ovrinSubscriptionService));
  return isLoading ? <LoaderView /> : <SubscriptionUsageCard {...props} cardEnrichment={enrichment} />;
}

/** Only a card that is new waits for the texts; a campaign that begins later joins the card when they are there. */
function useCampaignEnrichment(campaignId: string | undefined) {
  const { loaded, start } = useLoad(async () =>
    campaignId
      ? fetchSanityDocumentBySanityId<CampaignEnrichment | null>(campaignId, campaignEnrichmentQuery).catch(() => null)
      : null,
  );
  useEffect(() => {
    start();
  }, [campaignId]);
  return { isLoading: !loaded && !!campaignId, enrichment: loaded?.answer?.value };
}
