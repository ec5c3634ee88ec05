/*
 * Reports the steps of a change of plan to analytics and telemetry. Views, checkouts and purchases
 * go to the ecommerce tracker, the last two with the plan as a product at the price the caller
 * gives. Performed actions and failed orders go to telemetry, under the category of subscriptions.
 */
import { ecommerceTracker, ProductCategory } from '@/foundation/analytics';
import {
  ChangeSubFeatureType,
  FeatureCategory,
  FeatureType,
  type TrackingProps,
  telemetry,
} from '@/foundation/telemetry';
import type { Offering } from '../offerings/offering';

const productOf = ({ id, name }: Offering, price: number) => ({ id: String(id), name, price });

/**
 * The category is filled in here, and the type keeps callers from passing another.
 */
const trackPerformed = (trackingProps: Omit<TrackingProps, 'featureCategory'> & { feature: string }) =>
  telemetry.trackFeature({
    featureType: FeatureType.Performed,
    trackingProps: { featureCategory: FeatureCategory.Subscription, ...trackingProps },
  });

export const trackChangeSubscriptionImpression = () => ecommerceTracker.viewItems(ProductCategory.Subscriptions);

export const trackChangeSubscriptionCheckout = (offering: Offering, price: number) =>
  ecommerceTracker.checkout(ProductCategory.Subscriptions, productOf(offering, price));

export const trackChangeSubscriptionPurchase = (offering: Offering, price: number) =>
  ecommerceTracker.purchase(ProductCategory.Subscriptions, productOf(offering, price));

export const trackReadMore = (screenName: string, description: string) =>
  trackPerformed({ feature: 'ReadMore', description, screenName });

type TipStep = 'ReceivedPersonalizationTip' | 'FollowedPersonalizationTip' | 'CompletedPersonalizationTip';

/**
 * Tip ids may be numbers or strings; they are sent as strings.
 */
export const trackTip = (feature: TipStep, personalizedTipId: number | string) =>
  trackPerformed({ feature, personalizedTipId: String(personalizedTipId) });

/**
 * Takes the kind of failure first and returns the tracker for it. A reason that is a string is
 * sent unchanged, while an object such as `{ status: 500 }` becomes `{"status":500}`.
 */
const createFailureTracker = (featureType: string) => (reason: unknown) =>
  telemetry.trackFeature({
    featureType,
    trackingProps: {
      featureCategory: FeatureCategory.Subscription,
      feature: 'Subscription',
      description: typeof reason === 'string' ? reason : JSON.stringify(reason),
    },
  });

export const trackOrderFailed = createFailureTracker(ChangeSubFeatureType.ChangeSubFailed);
export const trackOrderFailedWithUpdateUser = createFailureTracker(ChangeSubFeatureType.ChangeSubWithUpdateUserFailed);
