import type { SharedValue } from 'react-native-reanimated';
import type { ExternalConfig } from '@/session/configuration/configurationDefaults';
import { CallToActionCard } from './CallToActionCard';
import { CuratedProductsCard } from './CuratedProductsCard';
import { ContentAlignedImageCard, HeroBannerCard } from './imageCards';
import type { ShopSubscriptionOfferings } from './NewSubscriptionOfferings';
import type { ShopItem } from './shopContent';

/** What the blocks of the shop share. */
export type ShopItemContext = {
  /** How far the shop is scrolled down; negative while it is pulled down beyond its top. */
  pan: SharedValue<number>;
  newSubscriptionOfferings?: ShopSubscriptionOfferings;
  config: ExternalConfig;
};

export function SanityShopItemRenderer({ shopItem, pan, ...context }: ShopItemContext & { shopItem: ShopItem }) {
  switch (shopItem._type) {
    case 'heroBanner':
      return <HeroBannerCard item={shopItem} pan={pan} />;
    case 'contentAlignedImageCard':
      return <ContentAlignedImageCard item={shopItem} />;
    case 'curatedProducts':
      return <CuratedProductsCard item={shopItem} />;
    case 'callToActionSection':
      return <CallToActionCard item={shopItem} {...context} />;
    default:
      return null;
  }
}
