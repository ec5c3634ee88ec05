import type { SubscriptionListItem } from '../../App/session/queries/generated/subscriptions';
import { bind, breakageFeeOf, yearFrom } from './agreement';
import { charge, dataLeft, freeVoice, GB, giftable, image, monthly, ovrinOffer, price, stopCharging } from './base';
import { endsAgreement, type Plan, streaming } from './offerings';
import type { Subscription } from './records';

const streamingOf = ({ bundleInfo }: Plan, orderedId: string): SubscriptionListItem['services'] =>
  bundleInfo?.subscriptionServiceOfferings?.map(({ name, subscriptionServiceOfferings: tiers = [] }) => {
    const tier = tiers.find(({ id }) => id === orderedId) ?? tiers[0];
    return {
      id: 'netflix',
      name: String(name),
      icon: image('streaming_service'),
      isActive: false,
      tier: String(tier?.name),
    };
  }) ?? [];

/** Ends the extras that were bought for the old plan, and offers those that go with the new one. */
function changeExtras(subscription: Subscription, isJunior: boolean) {
  const { record } = subscription;
  for (const extra of ['OVRIN', 'LUSKO']) stopCharging(subscription, extra);
  Object.assign(record, { initialOvrinData: 0, remainingOvrinData: 0, isWhitelistActive: isJunior });
  if (isJunior) Object.assign(record, { hasRoamingPackage: false, dataRoamingPackages: [] });
  Object.assign(subscription, {
    tip: undefined,
    ovrin: isJunior || record.productType === 'mbb' ? null : ovrinOffer(),
    freeVoice: isJunior ? freeVoice() : null,
    allowedNumbers: isJunior
      ? { whitelist: [], remainingChangesAllowedCurrentMonth: 5, totalNumberOfAllowedChangesPerMonth: 5 }
      : null,
  });
}

/**
 * Begins a new agreement if one is wanted. Otherwise a running one goes on with the new plan, or ends for a fee where
 * that plan is sold without agreements.
 */
function changeAgreement(subscription: Subscription, plan: Plan, isWanted: boolean, now: Date) {
  const { simBinding } = subscription;
  if (!isWanted && endsAgreement(plan)) {
    charge(subscription, 'BREAKAGE', 'Bruddgebyr', price(breakageFeeOf(subscription, now)), 'oneTime');
    Object.assign(subscription, { simBinding: null, commitmentPeriod: null });
    return;
  }
  if (!isWanted && !simBinding) return;
  bind(subscription, isWanted || !simBinding ? yearFrom(now) : simBinding.bindingExpirationDate, plan.id);
}

/** Gives the subscription a new plan, with the streaming tier or the agreement that `orderedId` stands for. */
export function takePlan(subscription: Subscription, plan: Plan, orderedId: string, now: Date) {
  const { name, offeringType, dataVolumeInfo } = plan;
  const isListed = ['unlimited', 'nubo', 'varo', 'tavikJuniorPremium'].includes(offeringType);
  const planData = dataVolumeInfo?.dataVolumeInBytes ?? 50 * GB;
  Object.assign(subscription.record, {
    name,
    subscriptionType: isListed ? offeringType : 'regular',
    ...dataLeft(planData, 100),
    ...{ initialTopupData: 0, remainingTopupData: 0, remainingReceivedGiftedData: 0 },
    remainingGiftableData: giftable(offeringType),
    speedCap: { hasActiveSpeedCap: false, currentSpeedCapInMbps: 0, speedCapWhenThrottled: 0 },
    services: streamingOf(plan, orderedId),
  });
  subscription.planData = planData;
  const extras = subscription.costs.filter(({ category }) => category === 'service');
  subscription.costs = [monthly(name, plan.price.includingVAT), ...extras];
  changeExtras(subscription, offeringType === 'nubo');
  changeAgreement(subscription, plan, orderedId.endsWith('-ARS'), now);
  chargeTier(subscription);
}

/** The first tier is part of the plan; the others cost more. */
export function chargeTier(subscription: Subscription) {
  const tierName = subscription.record.services?.find(({ id }) => id === 'netflix')?.tier;
  const tier = streaming?.subscriptionServiceOfferings?.find(({ name }) => name === tierName);
  charge(subscription, 'netflix', `Netflix ${tierName}`, tier?.priceInformation?.price ?? price(0));
}
