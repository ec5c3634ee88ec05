import { logger } from '@/foundation/logger';
import { getPrice, getSubscriptionOfferingTypeMonthlyCost } from '@/foundation/prices';
import type { Capability, Price } from '@/foundation/records';
import { strings } from '@/foundation/strings';
import { getCapabilityValue } from '@/foundation/subscriptions';
import { CapabilityType } from '@/foundation/vocabulary';
import { getMappedLanguage } from '@/localization';
import { buildEndpoint } from '@/session/requests/endpointBuilder';
import { api, apiUrls } from '@/session/requests/endpoints';
import type { Offering } from '../offerings/offering';
import { type OfferingGroups, splitOfferingsIntoGroups } from '../offerings/offeringOrder';
import { getOfferingById } from '../offerings/offeringRules';
import type { ChangePlanScreens } from './screens';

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
export const fetchSubscriptionOfferings = (subscriptionId: number): Promise<Offering[]> =>
  buildEndpoint<Offering[]>(apiUrls.changeSubscriptionOfferings(subscriptionId, getMappedLanguage()))
    .orWhenEmpty([])
    .GET();

const fetchSubscriptionOfferingById = async (
  subscriptionId: number,
  offeringId: number | string,
): Promise<Offering | undefined> =>
  getOfferingById(String(offeringId), await fetchSubscriptionOfferings(subscriptionId));

/** Null when the operator doesn't tell. */
export const fetchSubscriptionCost = (subscriptionId: number) => api.costs(subscriptionId).GET();

/** The plan that the page was given, or else the one with the given id, and what the subscription costs now. */
export async function loadPlanToChangeTo(wanted: ChangePlanScreens['ChangeSubscriptionDetail']) {
  const { subscriptionId, changeToOffering, offeringId = '' } = wanted;
  const [costs, offering] = await Promise.all([
    fetchSubscriptionCost(subscriptionId),
    changeToOffering ?? fetchSubscriptionOfferingById(subscriptionId, offeringId),
  ]);
  if (offering) return { costs, offering };
  throw Object.assign(new Error('The plan is not to be had'), { userFriendlyMessage: strings().Errors.server_error });
}

export const personalizedTipComplete = (personalizedTipId: string, subscriptionId: number) =>
  api.personalizedTipComplete(personalizedTipId).POST({ subscriptionId });

/** Null when there is no tip, and also when it can't be loaded. */
export const fetchTip = (subscriptionId: number) =>
  api
    .personalizedTip(subscriptionId)
    .GET<PersonalizedTip>()
    .catch((error) => {
      logger.info(error);
      return null;
    });

export const hasSimBinding = (subscriptionId: number) =>
  buildEndpoint<Capability>(apiUrls.subscriptionCapability(subscriptionId, CapabilityType.SimBinding))
    .withNullOn404()
    .withTimeout()
    .GET()
    .then((capability) => !!capability && getCapabilityValue(capability) === true);

export interface PlanChoice extends OfferingGroups {
  allOfferings: Offering[];
  /** What the plan costs today; null when the operator doesn't tell. */
  currentPrice: number | null;
  commitmentPeriodEndDate: string | null;
}

/** What a subscription can be changed to, and what to know before. */
export async function loadPlanChoice(subscriptionId: number): Promise<PlanChoice> {
  const [allOfferings, costs, subscription, commitmentPeriodEndDate] = await Promise.all([
    fetchSubscriptionOfferings(subscriptionId),
    fetchSubscriptionCost(subscriptionId),
    api.subscriptionInfo(subscriptionId).GET(),
    api.commitmentperiod(subscriptionId).GET(),
  ]);
  const currentPrice = getSubscriptionOfferingTypeMonthlyCost(costs);
  return {
    ...splitOfferingsIntoGroups(allOfferings, subscription),
    allOfferings,
    currentPrice: currentPrice && getPrice(currentPrice),
    commitmentPeriodEndDate,
  };
}
