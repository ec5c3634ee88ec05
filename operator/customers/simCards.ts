import type {
  ESimInfo,
  SecondarySimAvailability,
  SecondarySimService,
  SimCardInfo,
} from '../../App/session/queries/generated/subscriptions';
import { both, type Text } from '../language';
import { price } from './base';
import type { Subscription } from './records';
import { verdictOf } from './services';

type SecondaryService = Pick<SecondarySimService, 'serviceId' | 'simServiceType'>;
type SecondaryType = SecondaryService['simServiceType'];

/**
 * The extra SIMs that a subscription can have: one of each kind, or two for a company. Each is a service with a number
 * of its own.
 */
const secondaryServices: SecondaryService[] = [
  { serviceId: 'TVILLING', simServiceType: 'sorbel' },
  { serviceId: 'DATASIM', simServiceType: 'extraDataSim' },
  { serviceId: 'TVILLING2', simServiceType: 'sorbel' },
  { serviceId: 'DATASIM2', simServiceType: 'extraDataSim' },
];

type Verdicts = Pick<SimCardInfo, 'canViewPinCodes' | 'viewPinCodesPermission' | 'canReplaceOrActivate'>;

/** The user of a phone may see its codes after BankID. Those of a broadband router are no secret to its owner. */
function verdictsOn({ record }: Subscription): Verdicts {
  const canReplaceOrActivate = record.isSubscriptionUser ? 'needsBankIdVerification' : 'allowed';
  if (record.productType === 'mbb') {
    return { canViewPinCodes: true, viewPinCodesPermission: 'allowed', canReplaceOrActivate };
  }
  const permission = record.isSubscriptionUser ? 'needsBankIdVerification' : 'missingRole';
  return { canViewPinCodes: false, viewPinCodesPermission: permission, canReplaceOrActivate };
}

export function createSimCard(
  subscription: Subscription,
  type: 'mainSim' | SecondaryType,
  more: Partial<SimCardInfo> = {},
  service = secondaryServices.find(({ simServiceType }) => simServiceType === type),
): SimCardInfo {
  const { record } = subscription;
  const verdicts = verdictsOn(subscription);
  const serialNumber = 2 + secondaryServices.findIndex(({ serviceId }) => serviceId === service?.serviceId);
  const icc = `89470000000${String(record.id).padStart(6, '0')}${serialNumber}0`;
  return {
    msisdn: service ? `59${String(record.id).padStart(5, '0')}${serialNumber}` : record.msisdn,
    icc,
    simServiceType: type,
    status: 'active',
    isEsim: false,
    deviceName: service ? null : 'Nordlys X2',
    ...verdicts,
    ...(verdicts.canViewPinCodes && codesFor(icc)),
    showReplaceEsimWarning: false,
    serviceId: service?.serviceId ?? null,
    isReceiverOfSmsForwardedFromMainSim: false,
    ...more,
  };
}

export const codesFor = (icc: string) => ({ pin: icc.slice(-6, -2), puk: `${icc.slice(-8)}` });

const waiting = (esimInfo: ESimInfo): Partial<SimCardInfo> => ({
  isEsim: true,
  esimStatus: esimInfo.status,
  esimInfo,
  icc: esimInfo.icc,
  deviceName: null,
});

function createSimCards(subscription: Subscription): SimCardInfo[] {
  const { esims, record } = subscription;
  const mainEsim = esims.find(({ simServiceType }) => simServiceType === 'mainSim');
  const others = esims.filter(({ simServiceType }) => simServiceType !== 'mainSim');
  const hasTwin = record.id === 1001 || record.isBusinessSubscription;
  return [
    createSimCard(subscription, 'mainSim', {
      ...(mainEsim && waiting(mainEsim)),
      ...(record.id === 1303 && { isEsim: true, esimStatus: 'enabled', showReplaceEsimWarning: true }),
    }),
    ...(hasTwin ? [createSimCard(subscription, 'sorbel', { isReceiverOfSmsForwardedFromMainSim: true })] : []),
    ...others.map((esim) => createSimCard(subscription, esim.simServiceType, waiting(esim))),
  ];
}

export function simCardsOf(subscription: Subscription): SimCardInfo[] {
  subscription.simCards ??= createSimCards(subscription);
  // The verdicts depend on who uses the phone, which may have changed.
  for (const card of subscription.simCards) Object.assign(card, verdictsOn(subscription));
  return subscription.simCards;
}

export const allSimCardsOf = (subscription: Subscription) => [
  ...simCardsOf(subscription),
  ...(subscription.sentSimCards ?? []),
];

/** The service that another SIM of this kind would have. */
export const freeServiceOf = (subscription: Subscription, type: SecondaryType) =>
  secondaryServicesOf(subscription).find(
    ({ simServiceType, status }) => simServiceType === type && status === 'inactive',
  );

export function availabilityOf(
  subscription: Subscription,
): Omit<SecondarySimAvailability, 'secondarySimLimitText'> & { secondarySimLimitText: Text | null } {
  const isSorbelSimAvailable = Boolean(freeServiceOf(subscription, 'sorbel'));
  const isDataSimAvailable = Boolean(freeServiceOf(subscription, 'extraDataSim'));
  const isFull = !isSorbelSimAvailable && !isDataSimAvailable;
  return {
    isSorbelSimAvailable,
    isDataSimAvailable,
    secondarySimLimitText: isFull
      ? both('You have all the extra SIMs that your plan can have.', 'Du har alle ekstra-SIM abonnementet kan ha.')
      : null,
  };
}

export function secondaryServicesOf(
  subscription: Subscription,
): (Omit<SecondarySimService, 'name'> & { name: Text })[] {
  const { record } = subscription;
  const verdict = verdictOf(subscription);
  const kinds = {
    sorbel: { name: both('Twin SIM', 'Tvilling-SIM'), monthlyFee: price(59), initialFee: price(149) },
    extraDataSim: { name: both('Data SIM', 'Data-SIM'), monthlyFee: price(49), initialFee: price(0) },
  };
  return secondaryServices.slice(0, record.isBusinessSubscription ? 4 : 2).map((service) => {
    const card = allSimCardsOf(subscription).find(({ serviceId }) => serviceId === service.serviceId);
    return {
      ...service,
      ...kinds[service.simServiceType],
      forwardSms: Boolean(card?.isReceiverOfSmsForwardedFromMainSim),
      canChange: verdict,
      canOrderOrCancel: verdict,
      status: card?.status ?? 'inactive',
    };
  });
}
