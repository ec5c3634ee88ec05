/*
 * Loads what has to be known for a change of plan: offerings, present costs, commitment period,
 * SIM binding and a personal tip. `loadPlanChoice` joins them for the whole choice, while smaller
 * functions serve a page with a single plan. The tip and the SIM binding may fail quietly, but the
 * other requests are required: if one of them fails, so does the whole.
 */
import { logger } from '../../../foundation/logger';
import { getSubscriptionOfferingTypeMonthlyCost } from '../../../foundation/prices';
import type { Capability, Price } from '../../../foundation/records';
import { getCapabilityValue } from '../../../foundation/subscriptions';
import { CapabilityType } from '../../../foundation/vocabulary';
import { getMappedLanguage } from '../../../localization';
import { buildEndpoint } from '../../../session/endpointBuilder';
import { api, apiUrls } from '../../../session/endpoints';
import type { Offering } from '../offerings/offering';
import { type OfferingGroups, splitOfferingsIntoGroups } from '../offerings/offeringOrder';
import { getOfferingById } from '../offerings/offeringRules';

/** A plan that suits how the subscription is used. */
export interface PersonalizedTip {
  personalizedTipId: number | string;
  toOfferingId: number | string;
  offeringName: string;
  monthlyFee: Price;
  /** Names the CMS document that presents it. */
  suggestionId: string;
}

/** A subscription without a plan to change to may get an empty answer. */
export const fetchSubscriptionOfferings = async (subscriptionId: number): Promise<Offering[]> =>
  (await buildEndpoint<Offering[] | null>(
    apiUrls.changeSubscriptionOfferings(subscriptionId, getMappedLanguage()),
  ).GET()) || [];

/**
 * Loads the whole list and searches it, so a lookup costs as much as the list itself. The id is
 * made a string first, as callers may hold it as a number; one that isn't in the list gives
 * undefined.
 */
export const fetchSubscriptionOfferingById = async (
  subscriptionId: number,
  offeringId: number | string,
): Promise<Offering | undefined> =>
  getOfferingById(String(offeringId), await fetchSubscriptionOfferings(subscriptionId));

export const fetchSubscriptionCost = async (subscriptionId: number) => (await api.costs(subscriptionId).GET()) || [];

export const personalizedTipComplete = (personalizedTipId: string, subscriptionId: number) =>
  api.personalizedTipComplete(personalizedTipId).POST({ subscriptionId });

/**
 * A failure is logged and becomes null, so a tip can't bring down the `Promise.all` that waits for
 * it.
 */
const fetchTip = (subscriptionId: number) =>
  api
    .personalizedTip(subscriptionId)
    .GET<PersonalizedTip | null>()
    .catch((error) => {
      logger.info(error);
      return null;
    });

/**
 * False for a subscription that answers 404, and for a request that fails in another way too. A
 * value other than exactly true counts as false as well.
 */
const hasSimBinding = (subscriptionId: number) =>
  buildEndpoint<Capability>(apiUrls.subscriptionCapability(subscriptionId, CapabilityType.SimBinding))
    .withExpectedStatuses([404])
    .GET()
    .then(
      (capability) => getCapabilityValue(capability) === true,
      () => false,
    );

export interface PlanChoice extends OfferingGroups {
  allOfferings: Offering[];
  /** What the plan costs today; nothing when it is not among the costs. */
  currentPrice: Price | null;
  commitmentPeriodEndDate: string | null;
  isSimBindingActive: boolean;
  personalizedTip: PersonalizedTip | null;
}

/** What a subscription can be changed to, and what to know before. */
export async function loadPlanChoice(subscriptionId: number): Promise<PlanChoice> {
  const [allOfferings, costs, subscription, commitmentPeriodEndDate, personalizedTip] = await Promise.all([
    fetchSubscriptionOfferings(subscriptionId),
    fetchSubscriptionCost(subscriptionId),
    api.subscriptionInfo(subscriptionId).GET(),
    api.commitmentperiod(subscriptionId).GET(),
    fetchTip(subscriptionId),
  ]);
  // The groups are spread first, so a field named below would win over one of the same name in
  // them. SIM binding is asked for after the five requests above have succeeded.
  return {
    ...splitOfferingsIntoGroups(allOfferings, subscription),
    allOfferings,
    currentPrice: getSubscriptionOfferingTypeMonthlyCost(costs),
    commitmentPeriodEndDate,
    isSimBindingActive: await hasSimBinding(subscriptionId),
    personalizedTip,
  };
}
