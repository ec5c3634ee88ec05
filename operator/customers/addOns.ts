import type {
  DataRoamingPackage,
  SubscriptionDataQuota,
  TopUp,
  VoiceRoamingPackage,
} from '../../App/session/queries/generated/subscriptions';
import { both, type Text } from '../language';
import { GB, price } from './base';
import type { Subscription } from './records';
import { verdictOf } from './services';

type Size = { bytes: number };

const topUp = (gigabytes: number, kroner: number): Omit<TopUp, 'canOrder'> & Size => ({
  id: `TOPUP${gigabytes}`,
  name: `${gigabytes} GB`,
  initialFee: price(kroner),
  bytes: gigabytes * GB,
});
const forPhones = [topUp(1, 79), topUp(5, 149), topUp(10, 249)];
const forRouters = [topUp(50, 199), topUp(100, 299)];

export function topUpsOf(subscription: Subscription): (TopUp & Size)[] {
  const { productType, subscriptionType } = subscription.record;
  if (subscriptionType === 'nubo' || subscriptionType === 'weekly') return [];
  const topUps = productType === 'mbb' ? forRouters : forPhones;
  return topUps.map((one) => ({ ...one, canOrder: verdictOf(subscription) }));
}

const dataRoaming = (id: number, place: Text, gigabytes: number, kroner: number, validityPeriodInDays: number) => ({
  id,
  name: both(`${place.en} ${gigabytes} GB`, `${place.no} ${gigabytes} GB`),
  price: price(kroner),
  sanityId: 'dataRoaming',
  validityPeriodInDays,
  bytes: gigabytes * GB,
});
const dataRoamingPackages = [
  dataRoaming(9101, both('USA and Canada', 'USA og Canada'), 5, 399, 30),
  dataRoaming(9102, both('The whole world', 'Hele verden'), 1, 199, 7),
  dataRoaming(9103, both('The whole world', 'Hele verden'), 5, 699, 30),
];

type Worded<Package, Name extends keyof Package> = Omit<Package, Name> & { [Key in Name]: Text };

export const dataRoamingPackagesOf = (subscription: Subscription): (Worded<DataRoamingPackage, 'name'> & Size)[] =>
  dataRoamingPackages.map((one) => ({ ...one, canOrder: verdictOf(subscription) }));

export type VoicePackage = Worded<VoiceRoamingPackage, 'productContentDescription' | 'description'> & {
  amount: number;
};

const voiceRoaming = (name: string, amount: number, kroner: number): VoicePackage => ({
  id: `VOICE${amount}`,
  name,
  productContentDescription: both(`${amount} minutes and ${amount} SMS`, `${amount} minutter og ${amount} SMS`),
  description: both(
    'You use the package in **all countries outside the EU**. What is left is lost at the end of the month.',
    'Du bruker pakken i **alle land utenfor EU**. Det du ikke bruker, blir borte ved slutten av måneden.',
  ),
  status: 'inactive',
  canOrderOrCancel: 'allowed',
  monthlyFee: price(kroner),
  amount,
});

export function voicePackagesOf(subscription: Subscription): VoicePackage[] {
  subscription.voicePackages ??= [
    voiceRoaming('Small', 50, 49),
    voiceRoaming('Medium', 150, 129),
    voiceRoaming('Large', 400, 299),
  ].map((one, index) => ({
    ...one,
    canOrderOrCancel: verdictOf(subscription),
    status: subscription.record.hasRoamingPackage && index === 1 ? 'active' : 'inactive',
  }));
  return subscription.voicePackages;
}

/** A third of the minutes and half of the texts are used. */
export function roamingQuotaOf(subscription: Subscription): Partial<SubscriptionDataQuota> {
  const active = voicePackagesOf(subscription).find(({ status }) => status === 'active' || status === 'terminating');
  const amount = active?.amount ?? 0;
  return {
    initialRoamingSms: amount,
    remainingRoamingSms: Math.round(amount / 2),
    initialRoamingVoiceMinutes: amount,
    remainingRoamingVoiceMinutes: Math.round((amount * 2) / 3),
  };
}
