import type { OvrinSubscriptionService, SubscriptionListItem } from '../../App/session/queries/generated/subscriptions';
import type { Calendar } from '../dates';
import { both } from '../language';
import {
  activeOvrin,
  dataLeft,
  demoCustomer,
  GB,
  image,
  MB,
  monthly,
  ovrinOffer,
  person,
  price,
  subscription,
} from './base';
import { planPrice } from './planPrices';

const roamingPackages = (calendar: Calendar): SubscriptionListItem['dataRoamingPackages'] => {
  const base = { initialRoamingPackageData: 5 * GB, isExpired: false, isEmpty: false, isSoonExpiring: false };
  return [
    { ...base, name: 'USA 5 GB', remainingRoamingPackageData: 3.5 * GB, activeTo: calendar.hoursFromNow(12 * 24) },
    {
      ...base,
      name: 'Tyrkia 1 GB',
      initialRoamingPackageData: 1 * GB,
      remainingRoamingPackageData: 400 * MB,
      isSoonExpiring: true,
      activeTo: calendar.hoursFromNow(0.7),
    },
    {
      ...base,
      name: 'Thailand 5 GB',
      remainingRoamingPackageData: 0,
      isEmpty: true,
      activeTo: calendar.hoursFromNow(4 * 24),
    },
    {
      ...base,
      name: 'Sveits 5 GB',
      remainingRoamingPackageData: 2 * GB,
      isExpired: true,
      activeTo: calendar.hoursFromNow(-30),
    },
  ];
};

function ovrinCampaign(calendar: Calendar): OvrinSubscriptionService {
  const offer = ovrinOffer();
  const campaignInformation = { id: 'ovrinSummer', endDate: calendar.day(30) };
  return { ...offer, offering: offer.offering && { ...offer.offering, campaignInformation } };
}

/** Free for its first months. */
function reducedOvrin(calendar: Calendar): OvrinSubscriptionService {
  const { product } = activeOvrin(calendar);
  const priceInformation = { price: price(0), originalPrice: price(99), discountEndDate: calendar.date(12) };
  return { product: product && { ...product, priceInformation } };
}

/** Every way a usage card can look. */
export function dataCustomer(calendar: Calendar) {
  const jonas = person('Jonas', 'Berg', { birthDate: '1995-02-03' });
  const plan = (record: Partial<SubscriptionListItem> & { id: number }, nickname: string, rest = {}) =>
    subscription(calendar, jonas, record, { nickname, order: record.id - 1201, ...rest });

  return demoCustomer(calendar, jonas, {
    key: 'data',
    shows: both('Every state of the data usage', 'Alle tilstander av databruken'),
    subscriptions: [
      plan({ id: 1201, ...dataLeft(10 * GB, 0) }, 'Tom'),
      plan({ id: 1202, dataLookupFailed: true, usageLookupFailed: true, ...dataLeft(10 * GB, 0) }, 'Ukjent'),
      // Has 2 GB more than the plan, left from last month.
      plan({ id: 1203, ...dataLeft(12 * GB, 10) }, 'Snart tom', { planData: 10 * GB }),
      plan(
        {
          id: 1204,
          showEuDataSeparately: true,
          initialEuData: 5 * GB,
          remainingEuData: 1200 * MB,
          showOffNetDataSeparately: true,
          initialOffNetData: 4 * GB,
          consumedOffNetData: 1.5 * GB,
        },
        'På reise',
      ),
      plan({ id: 1205, initialOvrinData: 20 * GB, remainingOvrinData: 14 * GB }, 'Ovrin', {
        ovrin: activeOvrin(calendar, 12),
        costs: [
          monthly('Tavik 10 GB', planPrice('Tavik 10 GB')),
          monthly('Ovrin', 99, { id: 'OVRIN', category: 'service' }),
        ],
      }),
      plan({ id: 1206 }, 'Kampanje', { ovrin: ovrinCampaign(calendar) }),
      plan(
        {
          id: 1207,
          dataRoamingPackages: roamingPackages(calendar),
          hasRoamingPackage: true,
          services: [
            { id: 'netflix', name: 'Strømmepakke', icon: image('streaming_service'), isActive: true, tier: 'Standard' },
            { id: 'newspapers', name: 'Avispakke', icon: image('newspaper_service'), isActive: false, tier: '' },
          ],
        },
        'Jorda rundt',
        {
          costs: [
            monthly('Tavik 10 GB', planPrice('Tavik 10 GB')),
            monthly('Medium', 129, { id: 'VOICE150', category: 'service' }),
            monthly('Netflix Standard', 60, { id: 'netflix', category: 'service' }),
          ],
        },
      ),
      plan(
        {
          id: 1208,
          name: 'Tavik Fri',
          subscriptionType: 'unlimited',
          ...dataLeft(50 * GB, 0),
          totalDataUsage: 57 * GB,
          speedCap: { hasActiveSpeedCap: true, currentSpeedCapInMbps: 3, speedCapWhenThrottled: 3 },
        },
        'Treg',
      ),
      plan({ id: 1209, initialOvrinData: 20 * GB, remainingOvrinData: 14 * GB }, 'Snart dyrere', {
        ovrin: reducedOvrin(calendar),
      }),
    ],
  });
}
