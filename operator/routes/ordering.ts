import { type Call, field, found, own, permit, type Route, text } from '../call';
import { currentFamilyOf } from '../customers/base';
import { takePlan } from '../customers/changePlan';
import { canBeOrderedBy, findPlan, offeringFor, offeringsFor, plans } from '../customers/offerings';

const onePlan = (call: Call) => found(plans.find(({ id }) => id === call.values.offering));

const changePlan: Route = (call) => {
  const subscription = own(call);
  const orderedId = text(call.query.get('offeringId'));
  const plan = found(findPlan(orderedId));
  const offering = offeringFor(subscription, plan, call.now);
  permit(call, offering.changeInfo.canChange);
  permit(call, canBeOrderedBy(orderedId, offering));
  subscription.planChangedAt = call.now;
  call.accounts.later(40, () => takePlan(subscription, plan, orderedId, call.now));
};

/**
 * Tells whether the customer still has a family after a change. It takes two subscriptions, and one that changes to a
 * plan for the young leaves it.
 */
const familyAfterChange: Route = ({ customer, body }) => {
  const members = currentFamilyOf(customer)?.subscriptions.map(({ subscriptionId }) => subscriptionId) ?? [];
  const terminating = field(body, 'terminatingSubscriptionIds');
  const isForTheYoung = findPlan(String(field(body, 'toOfferingId')))?.offeringType === 'varo';
  const leaving = Array.isArray(terminating) ? terminating : isForTheYoung ? [field(body, 'fromSubscriptionId')] : [];
  const staying = members.filter((id) => !leaving.includes(id));
  if (members.length < 2) return { familyChangeState: 'noChangeIsStillNotFamily' };
  return { familyChangeState: staying.length < 2 ? 'stopsBeingAFamily' : 'noChangeIsStillFamily' };
};

const findTip = ({ customer, query }: Call) =>
  customer.subscriptions.find(({ record }) => record.id === Number(query.get('subscriptionId')))?.tip;

export const orderingRoutes: Record<string, Route> = {
  'GET subscriptions/{id}/change/subscriptionofferings': (call) => offeringsFor(own(call), call.now),
  'GET subscriptions/{id}/change/subscriptionofferings/{offering}': (call) =>
    offeringFor(own(call), onePlan(call), call.now),
  'POST subscriptions/{id}/change': changePlan,
  'POST subscriptions/{id}/change/withupdateduserinfo': changePlan,
  'GET subscriptions/{id}/capabilities/{capability}': (call) => {
    found(own(call).simBinding);
    return { capability: 'simBindingAgreement', value: 'true' };
  },
  'POST family/check-new-state': familyAfterChange,

  'GET personalizedtips': (call) => findTip(call) ?? null,
  'POST personalizedtips/{tip}/complete': ({ customer, values }) => {
    for (const subscription of customer.subscriptions) {
      if (String(subscription.tip?.personalizedTipId) === values.tip) subscription.tip = undefined;
    }
  },
};
