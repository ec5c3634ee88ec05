import { useEffect } from 'react';
import { fetchSanityDocumentBySanityId } from '@/cms/fetchHooks';
import { campaignEnrichmentQuery } from '@/cms/queries';
import type { SubscriptionListItem } from '@/session/queries/generated/subscriptions';
import { api } from '@/session/requests/endpoints';
import { useLoad } from '@/session/requests/useLoad';
import { offeredCampaign, shouldSuggestTopUp } from './cardRules';
import type { CampaignEnrichment } from './productRows';
import { SubscriptionUsageCard } from './SubscriptionUsageCard';

type SubscriptionUsageCardFetcherProps = {
  selectedSubscription: SubscriptionListItem;
  suggestTopUpDataThreshold: number;
};

/**
 * Shows the usage at once, and loads what joins the card later: the subscription's Ovrin, or the offer of it, together
 * with the editors' texts if there is a campaign.
 */
export function SubscriptionUsageCardFetcher({
  selectedSubscription,
  suggestTopUpDataThreshold,
}: SubscriptionUsageCardFetcherProps) {
  const { id } = selectedSubscription;
  const { state, busy, error } = api.ovrin(id).useGet();
  // An answer with nothing in it says that the product isn't for this plan.
  const ovrin = state ?? (busy || error ? undefined : null);
  const campaignId = offeredCampaign(ovrin);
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
      subscriptionId={id}
      showTopUpButton={shouldSuggestTopUp(selectedSubscription, suggestTopUpDataThreshold)}
      ovrinSubscriptionService={loaded ? ovrin : undefined}
      cardEnrichment={loaded?.answer?.value}
    />
  );
}
