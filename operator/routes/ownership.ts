import type { OwnershipTransfer } from '../../App/features/profile/ownership/transfer';
import type { SubscriptionDetails } from '../../App/session/queries/generated/subscriptions';
import { type Call, field, found, idOf, own, permit, type Route, text } from '../call';
import { breakageFeeOf } from '../customers/agreement';
import { price } from '../customers/base';
import type { Subscription } from '../customers/records';
import { Refusal } from '../http';

const secondsUntilChanged = 60;

const costsOf = ({ costs }: Subscription) =>
  costs.map(({ productName: name, servicePrice, recurrenceType: paymentFrequency }) => ({
    name,
    price: servicePrice,
    paymentFrequency,
  }));

function bindingsOf(subscription: Subscription, now: Date): SubscriptionDetails['bindings'] {
  const { simBinding, commitmentPeriod } = subscription;
  const remainingTerminationFee = price(breakageFeeOf(subscription, now));
  if (simBinding) {
    const { bindingExpirationDate: expirationDate } = simBinding;
    return [{ commitmentType: 'zurezerada', expirationDate, remainingTerminationFee, price: simBinding.price }];
  }
  if (!commitmentPeriod) return [];
  return [{ commitmentType: 'terminal', expirationDate: commitmentPeriod, remainingTerminationFee }];
}

const findTransfer = ({ customer, values }: Call) =>
  found(
    customer.transfers?.find(
      ({ record, encodedId }) => String(record.subscriptionId) === values.id || encodedId === values.id,
    ),
  );

function findOpen(call: Call) {
  const transfer = findTransfer(call);
  if (!transfer.record.isInProgress) throw new Refusal(409, { detail: 'This has been answered already.' });
  return transfer;
}

function answer({ customer }: Call, { record }: { record: OwnershipTransfer }, status: string) {
  Object.assign(record, { status, isInProgress: status === 'partiallyApproved' });
  customer.userNotices = customer.userNotices.filter(
    ({ notificationType, notificationIds }) =>
      notificationType !== 'changeOwnership' || notificationIds[0] !== String(record.subscriptionId),
  );
}

function begin(call: Call, type: OwnershipTransfer['type']) {
  const { customer, body } = call;
  const subscription = found(customer.subscriptions.find(({ record }) => record.id === field(body, 'subscriptionId')));
  const { record: plan } = subscription;
  const transfers = customer.transfers ?? [];
  if (transfers.some(({ record }) => record.isInProgress && record.subscriptionId === plan.id)) throw new Refusal(409);
  const newOwnerMsisdn = text(field(body, 'newOwnerMsisdn'));
  if (!/^[49]\d{7}$/.test(newOwnerMsisdn)) throw new Refusal(400, { detail: 'This is no mobile number.' });
  const terminateBindings = field(body, 'terminateBindings');
  const record: OwnershipTransfer = {
    type,
    status: 'initialized',
    isInProgress: true,
    subscriptionId: plan.id,
    subscriptionName: plan.name,
    subscriptionMsisdn: plan.msisdn,
    currentOwnerName: plan.ownername ?? '',
    newOwnerMsisdn,
    loggedInUserIsSubscriptionOwner: plan.isSubscriptionOwner,
    costs: costsOf(subscription),
    commitmentPeriod: bindingsOf(subscription, call.now)?.[0],
    terminateBindings: typeof terminateBindings === 'boolean' ? terminateBindings : null,
  };
  customer.transfers = [...transfers.filter((other) => other.record.subscriptionId !== plan.id), { record }];
}

const tell: Route = (call) => {
  const { record, encodedId } = findTransfer(call);
  const isWhole = call.query.get('extendedModel') === 'true' || encodedId === call.values.id;
  return isWhole ? record : { isInProgress: record.isInProgress };
};

/** Ends the agreement and its discount. It costs the new owner nothing: the former one has paid the fee. */
function endCommitment(subscription: Subscription) {
  const costs = subscription.costs.filter(({ category }) => category !== 'discount');
  Object.assign(subscription, { costs, simBinding: null, commitmentPeriod: null });
}

function approve(call: Call, agreed: 'partiallyApproved' | 'approved') {
  permit(call, 'needsBankIdVerification');
  const transfer = findOpen(call);
  if (transfer.record.status === agreed) throw new Refusal(409);
  answer(call, transfer, agreed);
  const { customer, accounts } = call;
  accounts.later(secondsUntilChanged, () => {
    // An owner who is no demo customer can't answer. He is taken to have agreed by now.
    answer(call, transfer, 'approved');
    const { subscription } = transfer;
    customer.subscriptions = customer.subscriptions.filter(({ record }) => record.id !== idOf(call));
    if (!subscription) return;
    if (field(call.body, 'terminateBindings') === true) endCommitment(subscription);
    customer.subscriptions.push(subscription);
  });
}

export const ownershipRoutes: Record<string, Route> = {
  'GET subscriptions/{id}/details': (call) => {
    const subscription = own(call);
    return { allCosts: costsOf(subscription), bindings: bindingsOf(subscription, call.now) };
  },
  'GET changeownership/{id}': tell,
  'POST changeownership/split': (call) => {
    permit(call, 'needsBankIdVerification');
    begin(call, 'split');
  },
  'POST changeownership/merge': (call) => begin(call, 'merge'),
  'POST changeownership/split/{id}/approve': (call) => approve(call, 'approved'),
  'POST changeownership/merge/{id}/newownerapprove': (call) => approve(call, 'partiallyApproved'),
  'POST changeownership/{id}/decline': (call) => answer(call, findOpen(call), 'declined'),
};
