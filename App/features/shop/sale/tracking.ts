/*
 * Reports the steps and outcomes of the sale to telemetry, and some of them to the event and
 * e-commerce trackers as well. The exported functions each fix a feature type and leave the common
 * category to report. Only checkout and completion hand a product to the e-commerce tracker, and
 * they return its promise.
 */
import type { Offering } from '@/features/plans';
import { Event, ecommerceTracker, eventTracker, ProductCategory } from '@/foundation/analytics';
import { getPrice } from '@/foundation/prices';
import {
  FeatureCategory,
  FeatureType,
  NewSubSaleFeatureType,
  type TrackingProps,
  telemetry,
} from '@/foundation/telemetry';

/**
 * The type of details leaves out the category, so a caller can't replace the one set here.
 */
function report(featureType: string, details: Omit<TrackingProps, 'featureCategory'> & { feature: string }): void {
  const trackingProps = { featureCategory: FeatureCategory.NewSubSale, ...details };
  telemetry.trackFeature({ featureType, trackingProps });
}

/**
 * The price is a parameter of its own because checkout uses the price of the offering, whereas a
 * completed sale uses the one its caller passes.
 */
const productOf = ({ id, name }: Offering, price: number) => ({ id: String(id), name, price });

/**
 * Null and undefined have to be sorted out before the truth test, or an open choice would be
 * reported as 'Myself'. Only an explicit false gives that.
 */
function describeBuyer(buyToOther: boolean | null | undefined): string {
  if (buyToOther === null || buyToOther === undefined) return 'NotSelected';
  return buyToOther ? 'Other' : 'Myself';
}

export function trackStartOfNewSubSale(buyToOther: boolean | null | undefined): void {
  report(NewSubSaleFeatureType.StartNewSubSale, { feature: 'NewSubSale', description: describeBuyer(buyToOther) });
  eventTracker.track(Event.StartNewSubSale);
}

export const trackCheckoutNewSubSale = (offering: Offering): Promise<void> =>
  ecommerceTracker.checkout(ProductCategory.NewSubscription, productOf(offering, getPrice(offering.price)));

/**
 * The telemetry report is sent first and isn't part of the returned promise, which covers the
 * purchase alone.
 */
export function trackCompleteNewSubSale(offering: Offering, buyToOther: boolean, price: number): Promise<void> {
  report(NewSubSaleFeatureType.NewSubSaleCompleted, {
    feature: 'NewSubSale',
    offeringId: offering.id,
    value: String(price),
    description: describeBuyer(buyToOther),
  });
  return ecommerceTracker.purchase(ProductCategory.NewSubscription, productOf(offering, price));
}

export const trackOrderFailed = (description: string): void =>
  report(NewSubSaleFeatureType.NewSubSaleFailed, { feature: 'NewSubSale', description });

export const trackReadMore = (screenName: string, description: string): void =>
  report(FeatureType.Performed, { feature: 'ReadMore', description, screenName });

export const trackUnableToContinueDueToAgeRestriction = (screenName: string, { name }: Offering): void =>
  report(FeatureType.AgeRestricted, { feature: 'AgeRestricted', description: name, screenName });

export const trackAbort = (screenName: string, { name }: Offering): void =>
  report(FeatureType.Abort, { feature: 'Abort', description: name, screenName });

export const NestoFailure = { ApiError: 'ApiError', NotValidNumber: 'NotValidNumber' } as const;
/**
 * Shares its name with the constant above and is the union of its values, 'ApiError' or
 * 'NotValidNumber'.
 */
export type NestoFailure = (typeof NestoFailure)[keyof typeof NestoFailure];

export const trackUnableToContinueWithNesto = (description: NestoFailure): void =>
  report(NewSubSaleFeatureType.NestoCheckFailed, { feature: 'NestoCheckFailed', description });

export const trackToContinueWithNesto = (): void =>
  report(NewSubSaleFeatureType.NestoCheckSuccess, { feature: 'NestoCheckSuccess' });
