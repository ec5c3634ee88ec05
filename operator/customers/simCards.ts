import type {
  ESimInfo,
  SecondarySimAvailability,
  SecondarySimService,
  SimCardInfo,
} from '../../App/session/api/generated/subscriptions';
import { both, type Text } from '../language';
import { price } from './base';
import type { Subscription } from './records';

type SecondaryType = SecondarySimService['simServiceType'];

const serialNumbers = { mainSim: 1, sorbel: 2, extraDataSim: 3 };
const iccOf = ({ record }: Subscription, type: keyof typeof serialNumbers) =>
  `89470000000${String(record.id).padStart(6, '0')}${serialNumbers[type]}0`;

export const serviceIdOf = (type: SecondaryType) => (type === 'sorbel' ? 'TVILLING' : 'DATASIM');

/** Whoever uses the phone may see the codes after BankID; those of a broadband router are no secret to its owner. */
function codesOf({ record }: Subscription): Pick<SimCardInfo, 'canViewPinCodes' | 'viewPinCodesPermission'> {
  if (record.productType === 'mbb') return { canViewPinCodes: true, viewPinCodesPermission: 'allowed' };
  const permission = record.isSubscriptionUser ? 'needsBankIdVerification' : 'missingRole';
  return { canViewPinCodes: false, viewPinCodesPermission: permission };
}

export function createSimCard(
  subscription: Subscription,
  type: keyof typeof serialNumbers,
  more: Partial<SimCardInfo> = {},
): SimCardInfo {
  const { record } = subscription;
  const codes = codesOf(subscription);
  return {
    msisdn: type === 'mainSim' ? record.msisdn : `59${String(record.id).padStart(5, '0')}${serialNumbers[type]}`,
    icc: iccOf(subscription, type),
    simServiceType: type,
    status: 'active',
    isEsim: false,
    deviceName: type === 'mainSim' ? 'Nordlys X2' : null,
    ...codes,
    ...(codes.canViewPinCodes && codesFor(iccOf(subscription, type))),
    canReplaceOrActivate: record.isSubscriptionUser ? 'needsBankIdVerification' : 'allowed',
    showReplaceEsimWarning: false,
    serviceId: type === 'mainSim' ? null : serviceIdOf(type),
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

const created = new WeakMap<Subscription, SimCardInfo[]>();

export function simCardsOf(subscription: Subscription): SimCardInfo[] {
  const cards = created.get(subscription) ?? createSimCards(subscription);
  created.set(subscription, cards);
  return cards;
}

const limitOf = ({ record }: Subscription) => (record.isBusinessSubscription ? 2 : 1);
const isFree = (subscription: Subscription, type: SecondaryType) =>
  simCardsOf(subscription).filter(({ simServiceType }) => simServiceType === type).length < limitOf(subscription);

export function availabilityOf(
  subscription: Subscription,
): Omit<SecondarySimAvailability, 'secondarySimLimitText'> & { secondarySimLimitText: Text | null } {
  const isSorbelSimAvailable = isFree(subscription, 'sorbel');
  const isDataSimAvailable = isFree(subscription, 'extraDataSim');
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
  const mayOrder = record.isSubscriptionOwner || record.isBusinessSubscription ? 'allowed' : 'missingRole';
  const service = (type: SecondaryType, name: Text, monthly: number, initial: number) => {
    const card = simCardsOf(subscription).find(({ simServiceType }) => simServiceType === type);
    return {
      serviceId: serviceIdOf(type),
      simServiceType: type,
      name,
      monthlyFee: price(monthly),
      initialFee: price(initial),
      forwardSms: Boolean(card?.isReceiverOfSmsForwardedFromMainSim),
      canChange: mayOrder,
      canOrderOrCancel: mayOrder,
      status: card?.status ?? 'inactive',
    } as const;
  };
  return [
    service('sorbel', both('Twin SIM', 'Tvilling-SIM'), 59, 149),
    service('extraDataSim', both('Data SIM', 'Data-SIM'), 49, 0),
  ];
}
