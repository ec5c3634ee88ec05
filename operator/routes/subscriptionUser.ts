import { differenceInYears } from 'date-fns';
import { type Call, field, own, permit, type Route, text } from '../call';
import type { Subscription } from '../customers/records';
import { settingsOf } from '../customers/services';
import { Refusal } from '../http';

/** Children have no login of their own. */
const hasLogin = ({ record, isUserBelow16 }: Subscription) => Boolean(record.username) && !isUserBelow16;

function readAddress(body: unknown) {
  const address = {
    streetAddress: text(field(body, 'streetAddress')),
    postCode: text(field(body, 'postCode')),
    city: text(field(body, 'city')),
  };
  if (!address.streetAddress || !/^\d{4}$/.test(address.postCode) || !address.city) throw new Refusal(400);
  return address;
}

const changeUser: Route = (call: Call) => {
  const subscription = own(call);
  const { record, user } = subscription;
  const { body, customer } = call;
  const name = text(field(body, 'name'));
  const dateOfBirth = text(field(body, 'dateOfBirth'));
  permit(call, record.isSubscriptionOwner);
  if (!name || !/^\d{4}-\d\d-\d\d$/.test(dateOfBirth)) throw new Refusal(400);
  const address = readAddress(field(body, 'address'));
  const isReset = hasLogin(subscription) && (name !== user.name || dateOfBirth !== user.dateOfBirth);

  Object.assign(user, { name, dateOfBirth, address });
  subscription.isUserBelow16 = differenceInYears(call.now, dateOfBirth) < 16;
  record.username = name;
  if (isReset) record.isSubscriptionUser = name === customer.user.fullName;
  const visibility = field(body, 'phoneBookVisibility');
  if (visibility === 'visible' || visibility === 'addressHidden' || visibility === 'hidden') {
    settingsOf(subscription).phoneBook = visibility;
  }
  return isReset ? 'userWasReset' : 'userDataUpdated';
};

export const subscriptionUserRoutes: Record<string, Route> = {
  'GET subscriptions/{id}/user/hasconnection': (call) => hasLogin(own(call)),
  'PUT v2/subscriptions/{id}/user': changeUser,
  'PUT subscriptions/{id}/user/address': (call) => {
    own(call).user.address = readAddress(call.body);
  },
};
