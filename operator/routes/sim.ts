import type { ESimInfo, SimCardInfo } from '../../App/session/queries/generated/subscriptions';
import { type Call, field, found, own, permit, type Route, text } from '../call';
import { bind, yearFrom } from '../customers/agreement';
import { charge, homeAddress, stopCharging } from '../customers/base';
import { takePlan } from '../customers/changePlan';
import { offeringsFor, plans } from '../customers/offerings';
import { sendSimCard } from '../customers/parcels';
import {
  allSimCardsOf,
  availabilityOf,
  codesFor,
  createSimCard,
  freeServiceOf,
  secondaryServicesOf,
  simCardsOf,
} from '../customers/simCards';
import { Refusal } from '../http';

type Kind = ESimInfo['simServiceType'];

const findCard = (call: Call, fits: (card: SimCardInfo) => boolean) => found(simCardsOf(own(call)).find(fits));

const codes: Route = (call) => {
  const { icc, viewPinCodesPermission } = findCard(call, (card) => card.icc === call.values.icc);
  permit(call, viewPinCodesPermission);
  return codesFor(icc);
};

/** Orders and activations are accepted at once and take a while. */
const processingSeconds = 40;

export function newEsim({ accounts }: Call, simServiceType: Kind): ESimInfo {
  const icc = `8947000000${String(accounts.newId()).padStart(9, '0')}`;
  return { icc, activationCode: `LPA:1$esim.tavik.example$${icc}`, simServiceType, status: 'notInstalled' };
}

const withEsim = (esimInfo: ESimInfo) =>
  ({ isEsim: true, icc: esimInfo.icc, esimInfo, esimStatus: esimInfo.status, deviceName: null }) as const;

const orderEsim =
  (cardOf: (call: Call) => SimCardInfo): Route =>
  (call) => {
    const card = cardOf(call);
    const subscription = own(call);
    permit(call, subscription.record.esimReplacementEligibility === 'eligible');
    permit(call, card.canReplaceOrActivate);
    const esim = newEsim(call, card.simServiceType as Kind);
    call.accounts.later(processingSeconds, () => {
      // The eSIM that is replaced no longer waits for a phone.
      subscription.esims = [...subscription.esims.filter(({ icc }) => icc !== card.icc), esim];
      Object.assign(card, withEsim(esim));
    });
  };

/**
 * For trying out refusals: a card whose number ends in 1111 counts as in use, and one that ends in 2222 doesn't exist.
 * A card of another phone number here is in use, too.
 */
const isInUse = ({ customer }: Call, icc: string, msisdn?: string) =>
  icc.endsWith('1111') ||
  customer.subscriptions.flatMap(allSimCardsOf).some((card) => card.icc === icc && card.msisdn !== msisdn);
const isNoCard = (icc: string) => icc.endsWith('2222');

const activateCard: Route = (call) => {
  const { accounts, customer, values, query } = call;
  const { icc = '' } = values;
  const isMeant = ({ msisdn }: SimCardInfo) => msisdn === query.get('msisdn');
  const subscription = found(customer.subscriptions.find((one) => simCardsOf(one).some(isMeant)));
  const card = found(simCardsOf(subscription).find(isMeant));
  permit(call, card.canReplaceOrActivate);
  if (isInUse(call, icc, card.msisdn)) throw new Refusal(404, { activateReplacementSimResponse: 'notAvailable' });
  if (isNoCard(icc)) throw new Refusal(404, { activateReplacementSimResponse: 'invalidIcc' });
  accounts.later(processingSeconds, () => {
    subscription.esims = subscription.esims.filter((esim) => esim.icc !== card.icc);
    Object.assign(card, { icc, isEsim: false, esimInfo: null });
  });
};

const orderSecondarySim: Route = (call) => {
  const [order] = [field(call.body, 'slaveSimServices')].flat();
  const kind = text(field(order, 'simServiceType')) as 'sorbel' | 'extraDataSim';
  const subscription = own(call);
  const { isSorbelSimAvailable, isDataSimAvailable } = availabilityOf(subscription);
  permit(call, (kind === 'sorbel' ? isSorbelSimAvailable : isDataSimAvailable) || 'noMoreChangesAllowed');
  const service = found(freeServiceOf(subscription, kind));
  permit(call, service.canOrderOrCancel);
  const icc = text(field(order, 'icc'));
  if (isInUse(call, icc) || isNoCard(icc)) throw new Refusal(400, { response: 'invalidIcc', invalidIccs: [icc] });
  const esim = field(order, 'isEsim') ? newEsim(call, kind) : undefined;
  const ordered = {
    status: 'assigning',
    isReceiverOfSmsForwardedFromMainSim: field(order, 'forwardSms') === true,
    ...(esim ? withEsim(esim) : icc && { icc }),
  } as const;
  const card = createSimCard(subscription, kind, ordered, service);
  const begin = () => {
    card.status = 'active';
    charge(subscription, service.serviceId, service.name[call.language], service.monthlyFee);
    if (esim) subscription.esims = [...subscription.esims, esim];
  };
  if (field(order, 'orderSim')) {
    subscription.sentSimCards = [...(subscription.sentSimCards ?? []), card];
    return sendSimCard(call, subscription.record.id, () => {
      subscription.sentSimCards = subscription.sentSimCards?.filter((other) => other !== card);
      simCardsOf(subscription).push(card);
      begin();
    });
  }
  simCardsOf(subscription).push(card);
  call.accounts.later(processingSeconds, begin);
};

function findSecondarySim(call: Call, verdict: 'canOrderOrCancel' | 'canChange') {
  const isMeant = ({ serviceId }: { serviceId?: string | null }) => serviceId === call.values.service;
  permit(call, found(secondaryServicesOf(own(call)).find(isMeant))[verdict]);
  return findCard(call, isMeant);
}

const cancelSecondarySim: Route = (call) => {
  const subscription = own(call);
  const cards = simCardsOf(subscription);
  const card = findSecondarySim(call, 'canOrderOrCancel');
  card.status = 'terminating';
  call.accounts.later(processingSeconds, () => {
    cards.splice(cards.indexOf(card), 1);
    subscription.esims = subscription.esims.filter(({ icc }) => icc !== card.icc);
    stopCharging(subscription, card.serviceId ?? '');
  });
};

/** The plans that renew the customer's agreement when it can't be renewed with her own plan. */
const renewableWith = (call: Call) =>
  offeringsFor(own(call), call.now).filter(({ variantInfo }) => variantInfo?.variantType === 'simBindingAgreement');

const renewAgreement: Route = (call) => {
  const subscription = own(call);
  const agreement = found(subscription.simBinding);
  permit(call, agreement.userAction.allowed);
  const newPlan = renewableWith(call).find(({ id }) => id === call.body);
  if (newPlan) permit(call, newPlan.changeInfo.canChange);
  else if (agreement.rebindOfferingId !== call.body) throw new Refusal(400);
  call.accounts.later(processingSeconds, () => {
    const plan = newPlan && plans.find(({ id }) => id === newPlan.id);
    if (plan) takePlan(subscription, plan, `${plan.id}-ARS`, call.now);
    else bind(subscription, yearFrom(call.now), agreement.rebindOfferingId ?? '');
    subscription.notices = subscription.notices.filter(({ action }) => action !== 'rebindSimAgreement');
  });
};

export const simRoutes: Record<string, Route> = {
  'GET subscriptions/{id}/simcards': (call) => simCardsOf(own(call)),
  'GET subscriptions/{id}/simcards/{icc}/codes': codes,
  'GET subscriptions/{id}/esims': (call) => own(call).esims,
  'POST subscriptions/{id}/simcards/esimreplacement': orderEsim((call) =>
    findCard(call, ({ simServiceType }) => simServiceType === 'mainSim'),
  ),
  'POST subscriptions/{id}/simcards/secondary-esimreplacement': orderEsim((call) =>
    findCard(call, ({ msisdn }) => msisdn === call.query.get('msisdn')),
  ),
  'POST subscriptions/{id}/simcards/order-replacement': (call) => sendSimCard(call, own(call).record.id),
  'POST v2/simcards/{icc}/activate': activateCard,

  'GET settings/simnicknames': ({ customer }) => customer.simNicknames ?? [],
  'POST settings/simnicknames': ({ customer, body }) => {
    const named = { msisdn: text(field(body, 'msisdn')), nickname: text(field(body, 'nickname')) };
    const others = customer.simNicknames?.filter(({ msisdn }) => msisdn !== named.msisdn) ?? [];
    customer.simNicknames = [...others, named];
  },

  'GET subscriptions/{id}/secondary-sim-availability': (call) => availabilityOf(own(call)),
  'GET subscriptions/{id}/slavesimservices': (call) => secondaryServicesOf(own(call)),
  'POST subscriptions/{id}/slavesimservices': orderSecondarySim,
  'DELETE subscriptions/{id}/slavesimservices/{service}': cancelSecondarySim,
  'PUT subscriptions/{id}/sorbelsim/{service}': (call) => {
    const isOn = call.query.get('forwardSms') === 'true';
    findSecondarySim(call, 'canChange').isReceiverOfSmsForwardedFromMainSim = isOn;
  },

  'GET subscriptions/{id}/customer': () => ({ legalAddress: homeAddress }),
  'GET subscriptions/{id}/administrators': (call) => [{ name: own(call).record.ownername }],
  'GET vessa/customers/{customer}/hasaccess': ({ customer }) => ({ hasAccess: customer.userRoles.length > 0 }),
  'GET vessa/customers/{customer}/deliveryaddresses': ({ customer: { customer } }) =>
    customer
      ? [
          { customerName: customer.name, address: homeAddress },
          {
            customerName: `${customer.name}, lager`,
            address: { streetAddress: 'Verkstedveien 3', postCode: '0277', city: 'Oslo' },
          },
        ]
      : [],

  'GET subscriptions/{id}/zurezerada': (call) => {
    const agreement = found(own(call).simBinding);
    if (agreement.rebindOfferingId) return agreement;
    return { ...agreement, availableZurezeradaOfferings: renewableWith(call) };
  },
  'POST subscriptions/{id}/zurezerada/rebind': renewAgreement,
};
