import { type Call, found, own, permit, type Route, text } from '../call';
import { charge, price, stopCharging } from '../customers/base';
import { chargeTier } from '../customers/changePlan';
import {
  categoriesOf,
  findGroup,
  isOfCostControl,
  payAsYouGoOf,
  type Service,
  settingsOf,
} from '../customers/services';
import { activationViewOf, findTieredService, findTiers, viewOf } from '../customers/tieredServices';
import { Refusal } from '../http';

const secondsUntilDone = 20;
const isSettled = ({ status }: Service) => status !== 'assigning' && status !== 'terminating';

const findService = (call: Call) => {
  const wanted = call.values.service;
  const { services } = settingsOf(own(call));
  return found(services.find(({ id, substitutionCode }) => id === wanted || substitutionCode === wanted));
};

const findServices: Route = (call) => {
  const group = findGroup(own(call), call.values.group ?? '');
  return found(group.services.length ? group : null);
};

/** The service for an order; one that is under way already can't be ordered again. */
function findForOrder(call: Call, verdict: 'canOrderOrCancel' | 'canChange' = 'canOrderOrCancel'): Service {
  const service = findService(call);
  permit(call, service[verdict]);
  if (!isSettled(service)) throw new Refusal(409);
  return service;
}

const valuesOf = ({ body }: Call) => (typeof body === 'object' && body !== null ? (body as Service['attributes']) : {});

function turn(call: Call, service: Service, isOn: boolean) {
  const subscription = own(call);
  service.status = isOn ? 'assigning' : 'terminating';
  call.accounts.later(secondsUntilDone, () => {
    service.status = isOn ? 'active' : 'inactive';
    if (isOn) charge(subscription, service.id, service.name[call.language], service.monthlyFee ?? price(0));
    else stopCharging(subscription, service.id);
  });
}

const order: Route = (call) => {
  const service = findForOrder(call);
  const others = settingsOf(own(call)).services.filter(
    (other) => other !== service && service.group && other.group === service.group && other.status === 'active',
  );
  for (const other of others) turn(call, other, false);
  if (service.attributes) service.attributes = { ...service.attributes, ...valuesOf(call) };
  turn(call, service, true);
};

const update: Route = (call) => {
  const service = findForOrder(call, 'canChange');
  const values = valuesOf(call);
  call.accounts.later(secondsUntilDone, () => {
    service.attributes = { ...service.attributes, ...values };
  });
};

const turnCostControl =
  (isOn: boolean): Route =>
  (call) => {
    const bundle = settingsOf(own(call)).services.filter(isOfCostControl);
    if (!bundle.length) throw new Refusal(404);
    for (const { canOrderOrCancel } of bundle) permit(call, canOrderOrCancel);
    if (!bundle.every(isSettled)) throw new Refusal(409);
    for (const service of bundle) turn(call, service, isOn);
  };

const secondsUntilTierIsChanged = 40;

const changeTier: Route = (call) => {
  const subscription = own(call);
  const service = findTieredService(call);
  const tier = found(findTiers(call).subscriptionServiceOfferings.find(({ id }) => id === call.values.offering));
  call.accounts.later(secondsUntilTierIsChanged, () => {
    service.tier = text(tier.name);
    chargeTier(subscription);
  });
};

const changeLimit =
  (kind: 'permanentLimit' | 'temporaryLimit'): Route =>
  (call) => {
    const billshock = found(settingsOf(own(call)).billshock);
    const limit = Number(call.query.get('limit'));
    const choices =
      kind === 'permanentLimit' ? billshock.validPermanentBillshockValues : billshock.validTemporaryBillshockValues;
    permit(call, billshock.canChange);
    if (!choices.includes(limit)) throw new Refusal(400);
    call.accounts.later(secondsUntilDone, () => {
      billshock[kind] = limit;
      if (kind === 'temporaryLimit') billshock.isTemporaryLimitActive = true;
    });
  };

const changeListing: Route = (call) => {
  const { body } = call;
  if (body !== 'visible' && body !== 'addressHidden' && body !== 'hidden') throw new Refusal(400);
  const settings = settingsOf(own(call));
  call.accounts.later(secondsUntilDone, () => {
    settings.phoneBook = body;
  });
};

const payAsYouGo =
  (isOn: boolean): Route =>
  (call) => {
    const settings = settingsOf(own(call));
    permit(call, payAsYouGoOf(own(call)).canOrderOrCancel);
    if (settings.isPayAsYouGoOrdered || settings.paysAsYouGo === isOn) throw new Refusal(409);
    settings.isPayAsYouGoOrdered = true;
    call.accounts.later(secondsUntilDone, () =>
      Object.assign(settings, { paysAsYouGo: isOn, isPayAsYouGoOrdered: false }),
    );
  };

export const settingsRoutes: Record<string, Route> = {
  'GET subscriptions/{id}/services': (call) => categoriesOf(own(call)),
  'GET subscriptions/{id}/services/mutex/{group}': findServices,
  'GET subscriptions/{id}/services/{service}': findService,
  'POST subscriptions/{id}/services/{service}': order,
  'PUT subscriptions/{id}/services/{service}': update,
  'POST subscriptions/{id}/services/{service}/cancel': (call) => turn(call, findForOrder(call), false),
  'DELETE subscriptions/{id}/services/{service}/cancel': (call) => turn(call, findForOrder(call), false),
  'POST subscriptions/{id}/services/clbs': turnCostControl(true),
  'DELETE subscriptions/{id}/services/clbs': turnCostControl(false),

  'GET subscriptions/{id}/subscription-services/{service}': findTiers,
  'GET subscriptions/{id}/subscription-services/{service}/activation/view': activationViewOf,
  'GET v2/subscriptions/{id}/subscription-services/{service}/view': viewOf,
  'POST subscriptions/{id}/subscription-services/{service}/order/{offering}': changeTier,

  'GET subscriptions/{id}/billshock': (call) => found(settingsOf(own(call)).billshock),
  'PUT subscriptions/{id}/billshock/permanentlimit': changeLimit('permanentLimit'),
  'PUT subscriptions/{id}/billshock/temporarylimit': changeLimit('temporaryLimit'),

  'GET v2/subscriptions/{id}/user/phonebook': (call) => settingsOf(own(call)).phoneBook,
  'PUT v2/subscriptions/{id}/user/phonebook': changeListing,

  'POST subscriptions/{id}/payasyougo': payAsYouGo(true),
  'DELETE subscriptions/{id}/payasyougo': payAsYouGo(false),

  'GET subscriptions/{id}/emoji/changevoicesubscriptioncallout': (call) => (own(call).tip ? '🎁' : null),
};
