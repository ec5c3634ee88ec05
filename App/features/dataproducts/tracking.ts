import { Event, ecommerceTracker, eventTracker, ProductCategory } from '@/foundation/analytics';
import { FeatureCategory, FeatureType, telemetry } from '@/foundation/telemetry';

interface Product {
  id: number | string;
  name?: string;
}

const toEcommerce = ({ id, name = '' }: Product, price: number) => ({ id: String(id), name, price });

const createTracker = (category: ProductCategory) => ({
  view: () => ecommerceTracker.viewItems(category),
  checkout: (product: Product, price: number) => ecommerceTracker.checkout(category, toEcommerce(product, price)),
  purchase: (product: Product, price: number) => ecommerceTracker.purchase(category, toEcommerce(product, price)),
  refund: (product: Product, price: number) => ecommerceTracker.refund(category, toEcommerce(product, price)),
});

const trackPerformed = (feature: string) =>
  telemetry.trackPerformed({ featureCategory: FeatureCategory.Subscription, feature });

const ovrin = createTracker(ProductCategory.Ovrin);
interface OvrinService {
  subscriptionServiceId: string;
  name: string;
}
const ovrinProduct = ({ subscriptionServiceId, name }: OvrinService) => ({ id: subscriptionServiceId, name });

export const trackOvrinCheckout = (service: OvrinService, price: number) =>
  ovrin.checkout(ovrinProduct(service), price);

export function trackOvrinPurchase(service: OvrinService, price: number, isTurnedOff: boolean) {
  trackPerformed(isTurnedOff ? 'DisabledOvrin' : 'EnabledOvrin');
  return ovrin[isTurnedOff ? 'refund' : 'purchase'](ovrinProduct(service), price);
}

const lusko = createTracker(ProductCategory.OvrinFreeCalls);
export const trackLuskoCheckout = lusko.checkout;

export function trackLuskoCancelSuccess(service: Product, price: number) {
  trackPerformed('DisabledLusko');
  return lusko.refund(service, price);
}

const topUps = createTracker(ProductCategory.Topups);
export const trackTopUpsImpression = topUps.view;
export const trackTopUpCheckout = topUps.checkout;

export const trackTopUpPurchase = (topUp: Product, price: number) =>
  topUps.purchase(topUp, price).finally(() => trackPerformed('OrderedTopup'));

const voiceRoamingPackages = createTracker(ProductCategory.VoiceRoamingPackages);
export const trackVoiceRoamingPackagesImpression = voiceRoamingPackages.view;
export const trackVoiceRoamingPackageCheckout = voiceRoamingPackages.checkout;

export const trackVoiceRoamingPackagePurchase = (voiceRoamingPackage: Product, price: number) =>
  voiceRoamingPackages.purchase(voiceRoamingPackage, price).finally(() => trackPerformed('OrderedVoiceRoamingPackage'));

export const trackVoiceRoamingPackageCancelled = () =>
  eventTracker.track(Event.CancelVoiceRoamingPackage).then(() => trackPerformed('CancelledVoiceRoamingPackage'));

const dataRoamingPackages = createTracker(ProductCategory.DataRoamingPackages);
const trackDataRoamingPackage = (feature: string, offeringId: number) =>
  telemetry.trackFeature({
    featureType: FeatureType.Performed,
    trackingProps: { featureCategory: FeatureCategory.Subscription, feature, offeringId },
  });

export function trackDataRoamingPackageCheckout(dataRoamingPackage: Product & { id: number }, price: number) {
  trackDataRoamingPackage('CheckoutDataRoamingPackage', dataRoamingPackage.id);
  return dataRoamingPackages.checkout(dataRoamingPackage, price);
}

export function trackDataRoamingPackagePurchase(dataRoamingPackage: Product & { id: number }, price: number) {
  trackDataRoamingPackage('PurchaseDataRoamingPackage', dataRoamingPackage.id);
  return dataRoamingPackages.purchase(dataRoamingPackage, price);
}
