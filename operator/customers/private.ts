import type { Calendar } from '../dates';
import { both } from '../language';
import { addOnServicesOf } from './addOnServices';
import { agreementDiscount, bind } from './agreement';
import {
  customerRecord,
  dataLeft,
  demoCustomer,
  familyOf,
  freeVoice,
  GB,
  holidayGift,
  homeAddress,
  monthly,
  person,
  price,
  subscription,
} from './base';
import { parcelsOf } from './parcels';
import { planPrice } from './planPrices';

/** Six plans of one household, from a phone of her own to the router in the cabin. */
export function privateCustomer(calendar: Calendar) {
  const ingrid = person('Ingrid', 'Solberg');
  const own = subscription(
    calendar,
    ingrid,
    { id: 1001, upperAgeLimit: 30, ...dataLeft(12 * GB, 45) },
    {
      order: 0,
      // The other 2 GB are left from last month.
      planData: 10 * GB,
      networkStatus: 'onNet',
      tip: {
        personalizedTipId: 7801,
        toOfferingId: 8102,
        offeringName: 'Tavik 15 GB',
        monthlyFee: price(planPrice('Tavik 15 GB') - agreementDiscount),
        suggestionId: 'moreData',
      },
    },
  );
  bind(own, calendar.date(210), '8101');
  const unlimited = subscription(
    calendar,
    ingrid,
    {
      id: 1002,
      name: 'Tavik Fri',
      subscriptionType: 'unlimited',
      username: 'Magnus Solberg',
      isSubscriptionUser: false,
      ...dataLeft(50 * GB, 60),
      remainingReceivedGiftedData: 5 * GB,
      speedCap: { hasActiveSpeedCap: true, currentSpeedCapInMbps: 100, speedCapWhenThrottled: 3 },
    },
    {
      order: 1,
      nickname: 'Magnus',
      emoji: '🚲',
      networkStatus: 'offNet',
    },
  );
  bind(unlimited, calendar.date(30), '');
  const junior = subscription(
    calendar,
    ingrid,
    {
      id: 1003,
      name: 'Tavik Junior',
      subscriptionType: 'nubo',
      username: 'Ella Solberg',
      isSubscriptionUser: false,
      rolloverGiftingCapabilities: 'receiveOnly',
      isWhitelistActive: true,
      ...dataLeft(1 * GB, 70),
    },
    {
      order: 2,
      user: { name: 'Ella Solberg', dateOfBirth: calendar.day(-11 * 365), address: homeAddress },
      isUserBelow16: true,
      ovrin: null,
      freeVoice: freeVoice(),
      allowedNumbers: {
        whitelist: [
          { msisdn: '40001001', nickname: 'Mamma', emoji: '💛' },
          { msisdn: '40001002', nickname: 'Pappa', emoji: '🚲' },
        ],
        remainingChangesAllowedCurrentMonth: 3,
        totalNumberOfAllowedChangesPerMonth: 5,
      },
    },
  );
  const broadband = { productType: 'mbb', rolloverGiftingCapabilities: 'none' } as const;
  const router = subscription(
    calendar,
    ingrid,
    { id: 1004, name: 'Mobilt bredbånd 100 GB', ...broadband, ...dataLeft(100 * GB, 82) },
    { order: 3, ovrin: null },
  );
  const weekly = { name: 'MBB Weekly', subscriptionType: 'weekly', ...broadband } as const;
  const cabin = subscription(
    calendar,
    ingrid,
    {
      id: 1005,
      ...weekly,
      ...dataLeft(50 * GB, 64),
      activeFrom: calendar.at(-4),
      daysUntilNextDataCycle: 3,
      hoursUntilNextDataCycle: 72,
    },
    { order: 4, nickname: 'Hytta', emoji: '🏔️', ovrin: null },
  );
  const boat = subscription(
    calendar,
    ingrid,
    { id: 1006, ...weekly, ...dataLeft(50 * GB, 100), isActive: false },
    { order: 5, nickname: 'Båten', emoji: '⛵', ovrin: null, costs: [monthly('MBB Weekly', 0)] },
  );

  return demoCustomer(calendar, ingrid, {
    key: 'private',
    shows: both(
      'A household: six plans, a family and an instalment plan',
      'En husstand: seks abonnement, familie og nedbetaling',
    ),
    customer: customerRecord(ingrid),
    subscriptions: [own, unlimited, junior, router, cabin, boat],
    userNotices: [holidayGift],
    holidayGifts: 2,
    family: familyOf([own, unlimited, junior], true),
    addOnServices: addOnServicesOf(calendar, '7001234'),
    parcels: parcelsOf(calendar, own.record.id),
    agreements: {
      equipmentUpgradeAgreements: [
        {
          agreementNumber: '400212',
          customerNumber: '7001234',
          imei: '490154203237518',
          deviceDescription: 'Nordlys X2 256 GB',
          originalNumberOfPeriods: 36,
          remainingNumberOfPeriodsUntilUpgrade: 5,
          canUpgrade: false,
          startDate: calendar.day(-580),
          endDate: calendar.day(515),
          originalAmount: price(12564),
          remainingAmount: price(5933),
          periodAmount: price(349),
          hasInsurance: true,
          accessoryKit: { amount: price(49), servicePeriodInMonths: 12 },
        },
      ],
      downPaymentAgreements: [
        {
          agreementNumber: '300145',
          imei: '356938035643809',
          deviceDescription: 'Fjellfon 12 128 GB',
          originalNumberOfPeriods: 24,
          remainingNumberOfPeriods: 9,
          startDate: calendar.day(-460),
          endDate: calendar.day(270),
          originalAmount: price(7200),
          remainingAmount: price(2700),
          periodAmount: price(300),
          isTerminatedPrematurely: false,
        },
      ],
    },
  });
}
