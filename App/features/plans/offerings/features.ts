import { formatBytes } from '@/foundation/dataAmounts';
import { isMbbSubscription, type SubscriptionFields } from '@/foundation/subscriptions';
import type { StringTypes } from '@/localization';
import type { IBulletItem } from '@/ui/rows/BulletList';
import type { Offering } from './offering';
import { getOfferingFlags } from './offeringRules';

type FeatureItem = string | IBulletItem;

export interface FeatureLists {
  tickedItems: FeatureItem[];
  lockedItems?: FeatureItem[];
}

type Entry = string | { title: string; url: string };
const toItems = (entries: readonly Entry[]): FeatureItem[] =>
  entries.map((entry) => (typeof entry === 'string' ? entry : { text: entry.title, link: entry.url }));

/** What to tell of an offering that the CMS says nothing about. */
export function getHardcodedFeaturesAndLimitations(
  offering: Offering,
  subscription: SubscriptionFields,
  { OrderSubscription, TavikPluss }: StringTypes,
): FeatureLists {
  const { tavikJunior, tavikUng, mbb, tavikLite, regular } = OrderSubscription.featuresAndLimitations;
  const flags = getOfferingFlags(offering);
  const volume = offering.dataVolumeInfo?.dataVolumeInBytes;
  const data = formatBytes(volume);
  // Each list begins with the amount of data. A plan without one has no limit, which is not "0 GB".
  const ticked = (entries: readonly Entry[]) => toItems(volume ? entries : entries.slice(1));

  if (flags.isAgeRestricted && flags.isTavikJunior) {
    return {
      tickedItems: ticked(tavikJunior.tickedItems(data, flags.isTavikJuniorPluss)),
      lockedItems: tavikJunior.lockedItems,
    };
  }
  if (flags.isAgeRestricted) return { tickedItems: ticked(tavikUng.tickedItems(data)) };
  if (flags.isTavikPlus) {
    return { tickedItems: ticked(TavikPluss.tickedItems(data)), lockedItems: TavikPluss.lockedItems };
  }
  const plain = flags.isTavikLite ? tavikLite : regular;
  const texts = isMbbSubscription(subscription) ? mbb : plain;
  return { tickedItems: ticked(texts.tickedItems(data)), lockedItems: texts.lockedItems() };
}
