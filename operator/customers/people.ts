import type { ESimInfo } from '../../App/session/queries/generated/subscriptions';
import type { Calendar } from '../dates';
import { both } from '../language';
import { addOnServicesOf } from './addOnServices';
import {
  customerRecord,
  dataLeft,
  demoCustomer,
  familyOf,
  freeVoice,
  GB,
  homeAddress,
  monthly,
  person,
  price,
  subscription,
} from './base';
import { planPrice } from './planPrices';
import type { Subscription } from './records';

/** Owns what others use: the feed begins with an overview. */
export function ownerCustomer(calendar: Calendar) {
  const tor = person('Tor', 'Haugen', { birthDate: '1962-08-30' });
  const lent = (id: number, username: string, share: number) =>
    subscription(calendar, tor, { id, username, isSubscriptionUser: false, ...dataLeft(10 * GB, share) });
  const junior = subscription(
    calendar,
    tor,
    {
      id: 1503,
      name: 'Tavik Junior',
      subscriptionType: 'nubo',
      username: 'Jonas Haugen',
      isSubscriptionUser: false,
      rolloverGiftingCapabilities: 'receiveOnly',
      ...dataLeft(1 * GB, 40),
    },
    {
      user: { name: 'Jonas Haugen', dateOfBirth: calendar.day(-10 * 365), address: homeAddress },
      isUserBelow16: true,
      ovrin: null,
      freeVoice: { ...freeVoice(), status: 'active' },
      costs: [
        monthly('Tavik Junior', planPrice('Tavik Junior')),
        monthly('Lusko', 49, { id: 'LUSKO', category: 'service' }),
      ],
      allowedNumbers: {
        whitelist: [{ msisdn: '40001503', nickname: 'Bestefar', emoji: '🎣' }],
        remainingChangesAllowedCurrentMonth: 0,
        totalNumberOfAllowedChangesPerMonth: 5,
      },
    },
  );
  return demoCustomer(calendar, tor, {
    key: 'owner',
    shows: both(
      'Pays for three, uses none; a child may call everybody',
      'Betaler for tre, bruker ingen; et barn kan ringe alle',
    ),
    customer: customerRecord(tor, { invoiceType: 'paper' }),
    addOnServices: addOnServicesOf(calendar, '7001234'),
    subscriptions: [lent(1501, 'Ola Haugen', 55), lent(1502, 'Liv Marie Haugen', 30), junior],
  });
}

export function newcomerCustomer(calendar: Calendar) {
  const nora = person('Nora', 'Lien', { birthDate: '2001-04-09' });
  return demoCustomer(calendar, nora, {
    key: 'newcomer',
    shows: both(
      'No subscription yet: add 41234567 with code 123456',
      'Ingen abonnement ennå: legg til 41234567 med kode 123456',
    ),
    customer: null,
  });
}

/** Signed in with a code to a single subscription, not as a full account. */
export function oneTimeCodeCustomer(calendar: Calendar) {
  const emil = person('Emil', 'Strand', { birthDate: '1999-01-14' });
  return demoCustomer(calendar, emil, {
    key: 'onetimecode',
    shows: both('Signed in with a one-time code', 'Logget inn med engangskode'),
    customer: null,
    addOnServices: addOnServicesOf(calendar, '7001234'),
    subscriptions: [subscription(calendar, emil, { id: 1601, isSubscriptionOwner: false, ownername: 'Anne Strand' })],
    addable: [],
    claims: { subscription_id: 1601 },
  });
}

export function juniorOneTimeCodeCustomer(calendar: Calendar) {
  const sofie = person('Sofie', 'Strand', { birthDate: calendar.day(-12 * 365) });
  const junior: Partial<Subscription> = {
    isUserBelow16: true,
    ovrin: null,
    freeVoice: freeVoice(),
    allowedNumbers: { whitelist: [], remainingChangesAllowedCurrentMonth: 5, totalNumberOfAllowedChangesPerMonth: 5 },
  };
  return demoCustomer(calendar, sofie, {
    key: 'onetimecode-junior',
    shows: both('A child signed in with a one-time code', 'Et barn logget inn med engangskode'),
    customer: null,
    subscriptions: [
      subscription(
        calendar,
        sofie,
        {
          id: 1602,
          name: 'Tavik Junior',
          subscriptionType: 'nubo',
          isSubscriptionOwner: false,
          ownername: 'Anne Strand',
          rolloverGiftingCapabilities: 'receiveOnly',
          isWhitelistActive: true,
          ...dataLeft(1 * GB, 70),
        },
        junior,
      ),
    ],
    addable: [],
    claims: { subscription_id: 1602 },
  });
}

export function breachedCustomer(calendar: Calendar) {
  const per = person('Per', 'Dahl', { birthDate: '1971-12-01' });
  return demoCustomer(calendar, per, {
    key: 'breached',
    shows: both('The password was found in a data breach', 'Passordet er funnet i en datalekkasje'),
    subscriptions: [subscription(calendar, per, { id: 1701 })],
    claims: { numberOfOccurrencesOfPasswordInDataBreach: 3 },
  });
}

export function familyCustomer(calendar: Calendar) {
  const hanne = person('Hanne', 'Moen', { birthDate: '1984-06-21' });
  const subscriptions = [
    subscription(calendar, hanne, { id: 1801 }, { emoji: '🌻' }),
    subscription(calendar, hanne, { id: 1802, username: 'Sander Moen', isSubscriptionUser: false }, { emoji: '⚽' }),
  ];
  return demoCustomer(calendar, hanne, {
    key: 'family',
    shows: both('A new family, not introduced yet', 'En ny familie som ikke har fått introduksjonen'),
    customer: customerRecord(hanne, { invoiceType: 'suppress' }),
    subscriptions,
    family: familyOf(subscriptions, false),
    agreements: {
      equipmentUpgradeAgreements: [
        {
          agreementNumber: '400377',
          customerNumber: '7001234',
          imei: '353918051234567',
          deviceDescription: 'Fjellfon 11 128 GB',
          originalNumberOfPeriods: 24,
          remainingNumberOfPeriodsUntilUpgrade: 0,
          canUpgrade: true,
          startDate: calendar.day(-560),
          endDate: calendar.day(170),
          originalAmount: price(7176),
          remainingAmount: price(1794),
          periodAmount: price(299),
          hasInsurance: false,
        },
      ],
      downPaymentAgreements: [],
    },
  });
}

export function kycCustomer(calendar: Calendar) {
  const ahmed = person('Ahmed', 'Hassan', { birthDate: '1990-09-12' });
  return demoCustomer(calendar, ahmed, {
    key: 'kyc',
    shows: both('Must confirm who he is', 'Må bekrefte hvem han er'),
    customer: customerRecord(ahmed, { invoiceType: 'eFaktura' }),
    subscriptions: [subscription(calendar, ahmed, { id: 1901 })],
    mustUpdateIdentity: true,
    nameInRegistry: { firstName: 'Ahmed', lastName: 'Hassan Berg' },
  });
}

/** For trying out the register wizard: he owns his phone, but isn't registered as its user. */
export function unregisteredUserCustomer(calendar: Calendar) {
  const jonas = person('Jonas', 'Bråten', { birthDate: '1979-02-11' });
  return demoCustomer(calendar, jonas, {
    key: 'unregistered',
    shows: both(
      'Owns a phone that he is not the user of; his broadband has no name',
      'Eier en telefon han ikke er bruker av; bredbåndet har ikke navn',
    ),
    subscriptions: [
      subscription(calendar, jonas, { id: 2301, username: 'Selma Bråten', isSubscriptionUser: false }),
      subscription(calendar, jonas, { id: 2302, username: 'JONAS BRÅTEN', isSubscriptionUser: false }),
      subscription(
        calendar,
        jonas,
        { id: 2303, name: 'Mobilt bredbånd 100 GB', productType: 'mbb', username: '', ...dataLeft(100 * GB, 70) },
        { ovrin: null },
      ),
      subscription(calendar, jonas, { id: 2304, isSubscriptionOwner: false, ownername: 'Fjellvann AS' }),
    ],
  });
}

/** eSIMs that wait for their phone: one, two, and none yet. */
export function esimCustomer(calendar: Calendar) {
  const ida = person('Ida', 'Vik', { birthDate: '1997-03-27' });
  const esim = (icc: number, simServiceType: ESimInfo['simServiceType']): ESimInfo => ({
    icc: `8947000000000${String(icc).padStart(6, '0')}`,
    activationCode: `LPA:1$esim.tavik.example$${icc}`,
    simServiceType,
    status: 'notInstalled',
  });
  return demoCustomer(calendar, ida, {
    key: 'esim',
    shows: both('eSIMs: one ready, two ready, and one to order', 'eSIM: ett klart, to klare og ett å bestille'),
    subscriptions: [
      subscription(calendar, ida, { id: 1301 }, { esims: [esim(130101, 'mainSim')] }),
      subscription(calendar, ida, { id: 1302 }, { esims: [esim(130201, 'mainSim'), esim(130202, 'extraDataSim')] }),
      subscription(calendar, ida, { id: 1303 }),
    ],
  });
}

/** Uses a company's subscription and manages two companies. */
export function businessCustomer(calendar: Calendar) {
  const silje = person('Silje', 'Bakken', { birthDate: '1982-10-05' });
  return demoCustomer(calendar, silje, {
    key: 'business',
    shows: both('A company phone, and two companies to manage', 'Jobbtelefon, og to bedrifter å administrere'),
    customer: customerRecord(silje, { name: 'Bakken Bygg AS', isBusinessCustomer: true }),
    subscriptions: [
      subscription(calendar, silje, {
        id: 2001,
        name: 'Tavik Bedrift 20 GB',
        isBusinessSubscription: true,
        isSubscriptionOwner: false,
        ownername: 'Bakken Bygg AS',
        ...dataLeft(20 * GB, 72),
      }),
    ],
    userRoles: [
      { displayName: 'Bakken Bygg AS', roleType: 'customerAdmin', kestaId: 60001 },
      { displayName: 'Bakken Eiendom AS', roleType: 'customerAdmin', kestaId: 60002 },
    ],
  });
}

export function agreementCustomer(calendar: Calendar) {
  const lars = person('Lars', 'Fjeld', { birthDate: '1975-07-18' });
  return demoCustomer(calendar, lars, {
    key: 'agreement',
    shows: both(
      'Administrator of an agreement with several companies',
      'Administrator av en avtale med flere bedrifter',
    ),
    customer: customerRecord(lars, { name: 'Fjeld Gruppen AS', isBusinessCustomer: true }),
    subscriptions: [
      subscription(calendar, lars, {
        id: 2101,
        name: 'Tavik Bedrift 20 GB',
        isBusinessSubscription: true,
        ...dataLeft(20 * GB, 51),
      }),
    ],
    userRoles: [{ displayName: 'Fjeld Gruppen', roleType: 'agreementOwnerAdmin', kestaId: 60100 }],
  });
}
