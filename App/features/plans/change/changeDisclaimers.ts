import { createListItem, type InfoListItem } from '@/cms/InfoList';
import { formatPrice } from '@/foundation/formatting';
import type { SubscriptionListItem, SubscriptionServiceOfferingItem } from '@/foundation/records';
import { getNetflixService, isTavikJuniorSubscription } from '@/foundation/subscriptions';
import { OfferingType } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';
import { IconScale } from '@/ui/icons/Icon';
import { getCampaignDisclaimer } from '../offerings/campaignDisclaimers';
import type { Offering } from '../offerings/offering';
import { getOfferingFlags, getTerminationFee, hasCampaignDiscount } from '../offerings/offeringRules';

const { Medium, Small } = IconScale;

/** Adds the `_type` without which a list draws no picture. Those from the operator come without it. */
const asPicture = <Image extends object>(image: Image | undefined) => image && { _type: 'themedImage', ...image };

export type ChangingSubscription = Partial<
  Pick<
    SubscriptionListItem,
    | 'services'
    | 'hasOvrin'
    | 'subscriptionType'
    | 'dataPackageSize'
    | 'isRolloverEnabled'
    | 'hasRoamingPackage'
    | 'dataRoamingPackages'
  >
>;

/** What a change of plan brings with it. Without the subscription, only what the new plan alone tells. */
export function getChangeSubscriptionDisclaimers(
  texts: StringTypes['ChangeSubscription']['disclaimers'],
  { disclaimers: confirmTexts }: Pick<StringTypes['OrderSubscription']['confirm'], 'disclaimers'>,
  subscription: ChangingSubscription | null | undefined,
  offering: Offering,
  tierItem?: SubscriptionServiceOfferingItem | null,
): InfoListItem[] {
  const { isTavikJunior, isTavikJuniorPluss, isTavikJuniorPremium, isRegular } = getOfferingFlags(offering);
  const { dataVolumeInBytes, hasRollover } = offering.dataVolumeInfo ?? {};
  const { dataPackageSize, subscriptionType } = subscription ?? {};
  const fee = getTerminationFee(offering, false);
  const streaming = getNetflixService(subscription);
  const isUnlimitedBundle = offering.offeringType === OfferingType.UnlimitedBundle;
  const getsLessData = !!dataPackageSize && !!dataVolumeInBytes && dataVolumeInBytes < dataPackageSize;

  const items: InfoListItem[] = [];
  const add = (applies: unknown, ...item: Parameters<typeof createListItem>) => {
    if (applies) items.push(createListItem(...item));
  };

  add(fee, texts.breakage_fee(formatPrice(fee)), 'Warning', Medium);
  add(
    subscription?.hasOvrin && offering.terminationInfo?.subscriptionChangeWillTerminateOvrin,
    texts.terminateOvrin,
    'Ovrin',
    Small,
  );
  if (hasCampaignDiscount(offering)) items.push(getCampaignDisclaimer(offering, confirmTexts));
  add(!streaming && isUnlimitedBundle, texts.netflixActivate, asPicture(tierItem?.enrichment?.icon) ?? 'Info', 0.66);
  add(streaming && !isUnlimitedBundle, texts.netflixLose, asPicture(streaming?.icon));
  add(streaming && !isUnlimitedBundle, texts.netflixPayment, 'Info', Medium);
  if (isTavikJuniorPremium) {
    items.push({ icon: 'Info', iconScale: Medium, textContent: () => confirmTexts.tavikJuniorPremium() });
  }
  add(
    subscriptionType === OfferingType.TavikJuniorPremium && isRegular,
    texts.tavikJuniorPremiumToRegular,
    'Info',
    Medium,
  );
  add(
    isTavikJuniorSubscription(subscriptionType) && !isTavikJuniorPremium,
    texts.diruzoririzaderoDeactivated,
    'Info',
    Medium,
  );
  add(
    getsLessData && subscription?.isRolloverEnabled && !isTavikJunior,
    hasRollover ? texts.rolloverCapped : texts.rolloverLose,
    'Rollover',
    Small,
  );
  if (!isTavikJunior) return items;

  add(subscription?.hasRoamingPackage, texts.terminateVoiceRoamingPackage, 'VoiceRoamingPackage', Small);
  add(subscription?.dataRoamingPackages?.length, texts.terminateDataRoamingPackage, 'DataRoamingPackage', Small);
  add(true, texts.tavikJuniorData, 'Rollover', Small);
  add(true, texts.secondarySim, 'SimCard');
  add(!isTavikJuniorPluss, texts.tavikJuniorNumberWarning, 'PhoneLog');
  add(!isTavikJuniorPluss, texts.tavikJuniorNumberInfo, 'Info', Medium);
  return items;
}
