import { longTimeout } from '@/foundation/timers';
import { api } from '@/session/requests/endpoints';
import type { NewOwnerOrder, OwnerOrder } from '../screens';

/** Sent by the new owner: a request to the owner, or the answer to the owner's. */
export function newOwnerRequest(order: NewOwnerOrder) {
  const { subscriptionId, subscriptionName, subscriptionMsisdn, customerNumber } = order;
  const newOwner = {
    subscriptionId,
    newOwnerName: order.newOwnerName || null,
    newOwnerMsisdn: order.newOwnerMsisdn,
    newOwnerCustomerNumber: customerNumber ? String(customerNumber) : null,
    terminateBindings: order.terminateBindings,
  };
  const endpoint =
    order.transferType === 'merge'
      ? api.changeOwnershipMergeNewOwnerApprove(subscriptionId).withPostBody(newOwner)
      : api.changeOwnershipSplit().withPostBody({ subscriptionName, subscriptionMsisdn, ...newOwner });
  return endpoint.withMethod('POST').withOptions(longTimeout);
}

/** Sent by the owner, who names the new one. */
export const ownerRequest = ({ customer, user, newOwnerMsisdn, ...plan }: OwnerOrder) =>
  api
    .changeOwnershipMerge()
    .withMethod('POST')
    .withOptions(longTimeout)
    .withPostBody({
      subscriptionId: plan.subscriptionId,
      newOwnerMsisdn,
      currentOwnerMsisdn: customer?.customerPhoneNumber || user.registeredWithPhoneNumber,
      currentOwnerName: user.fullName,
      subscriptionName: plan.subscriptionName,
      subscriptionMsisdn: plan.subscriptionMsisdn,
    });
