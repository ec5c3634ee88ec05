import { useEffect, useState } from 'react';
import { JsonStorage, lastVisitedShopCampaignKey } from '@/platform/localStorage';
import { useGetToggle } from '@/session/configuration/toggles';

/** The campaign that the shop tab draws attention to until the user has opened the shop for it. */
export function useShopCampaign() {
  const toggle = useGetToggle('shopCampaign');
  const [lastVisit, setLastVisit] = useState<{ campaign: unknown }>();

  useEffect(() => {
    const keep = (campaign?: unknown) => setLastVisit({ campaign });
    JsonStorage.get(lastVisitedShopCampaignKey).then(keep, () => keep());
  }, []);

  const campaign = toggle.isPending ? undefined : toggle.value;
  return {
    isReady: !toggle.isPending && lastVisit !== undefined,
    isActive: Boolean(campaign),
    isVisited: Boolean(campaign) && lastVisit?.campaign === campaign,
    visit() {
      if (!campaign) return;
      setLastVisit({ campaign });
      JsonStorage.save(lastVisitedShopCampaignKey, campaign).catch(() => {});
    },
  };
}
