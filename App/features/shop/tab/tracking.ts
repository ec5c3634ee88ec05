import { FeatureCategory, FeatureType, ShopFeatureType, telemetry } from '@/foundation/telemetry';

const { ShopToAddSubscription, ShopToOfferingList, ShopToOffer } = ShopFeatureType;

const report = (featureType: string, feature: string, details?: Record<string, string>) =>
  telemetry.trackFeature({
    featureType,
    trackingProps: { featureCategory: FeatureCategory.Shop, feature, ...details },
  });

export const trackCallToAction = (callToAction: string): void =>
  report(FeatureType.Performed, 'TappedShopCallToAction', { callToAction });
export const trackFromShopToAddNewSubscription = (): void => report(ShopToAddSubscription, ShopToAddSubscription);
export const trackFromShopToOfferingList = (): void => report(ShopToOfferingList, ShopToOfferingList);
export const trackFromShopToOfferingDetail = (description: string, offeringId: string): void =>
  report(ShopToOffer, ShopToOffer, { description, offeringId });
