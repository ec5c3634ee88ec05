import { field, found, permit, type Route, text } from '../call';
import { Refusal } from '../http';

const tellWhoIdentified: Route = (call) => {
  permit(call, 'needsBankIdVerification');
  const { firstName = '', lastName = '', birthDate } = call.customer.user;
  const name = call.customer.nameInRegistry ?? { firstName, lastName };
  // Tells the national identity number, too, as the real operator does. The app must not keep that.
  return { ...name, dateOfBirth: birthDate, nationalIdentityNumber: '12099012345' };
};

const update: Route = (call) => {
  permit(call, 'needsBankIdVerification');
  const { customer, body } = call;
  const [firstName, lastName, email, phoneNumber] = ['firstName', 'lastName', 'email', 'phoneNumber'].map((name) =>
    text(field(body, name)),
  );
  const address = field(body, 'address');
  const legalAddress = {
    streetAddress: text(field(address, 'streetAddress')),
    postCode: text(field(address, 'postCode')),
    city: text(field(address, 'city')),
  };
  if (!firstName || !lastName || !email || !phoneNumber || !legalAddress.streetAddress) throw new Refusal(400);
  const fullName = `${firstName} ${lastName}`;
  Object.assign(customer.user, { firstName, lastName, fullName, email });
  Object.assign(found(customer.customer), { name: fullName, email, customerPhoneNumber: phoneNumber, legalAddress });
  for (const { record, user } of customer.subscriptions) {
    if (record.isSubscriptionOwner) record.ownername = fullName;
    if (!record.isSubscriptionUser) continue;
    record.username = fullName;
    user.name = fullName;
  }
  customer.mustUpdateIdentity = false;
};

export const kycRoutes: Record<string, Route> = {
  'GET kyc': ({ customer }) => ({ isRequiredToUpdate: customer.mustUpdateIdentity }),
  'POST kyc': update,
  'POST kyc/confirm': (call) => {
    permit(call, 'needsBankIdVerification');
    call.customer.mustUpdateIdentity = false;
  },
  'GET bankid/userinfo': tellWhoIdentified,
};
