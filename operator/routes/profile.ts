import type { ConsentChoice } from '../../App/session/queries/generated/consents';
import { type Call, field, found, permit, type Route, text } from '../call';
import { answerConsent, consentSet, consentsOf, descriptions } from '../customers/consents';
import { Refusal } from '../http';

/** Nobody has a password here, so any will do but this one. */
const wrongPassword = 'wrong';
const shortestPassword = 10;
/** How often each has turned up in data breaches. */
const leakedPasswords: Record<string, number> = { password123: 251_682, '1234567890': 2_937_331, qwertyuiop: 438_271 };

function checkPassword(password: unknown) {
  if (!text(password) || password === wrongPassword) refuse('invalidCredentials');
}

function refuse(changeUsernameAndPasswordResponse: string): never {
  throw new Refusal(400, { changeUsernameAndPasswordResponse });
}

const changeLogin: Route = ({ accounts, customer, body }) => {
  checkPassword(field(body, 'confirmPassword'));
  const email = text(field(body, 'newEmail'));
  const isTaken = accounts.customers.some((other) => other !== customer && other.user.email === email);
  if (!email.includes('@') || isTaken) refuse('invalidInput');
  customer.user.email = email;
};

const changePassword: Route = ({ body }) => {
  checkPassword(field(body, 'oldPassword'));
  if (text(field(body, 'newPassword')).length < shortestPassword) refuse('invalidInput');
};

const changeAddress: Route = (call) => {
  permit(call, 'needsBankIdVerification');
  const record = found(call.customer.customer);
  const { body } = call;
  const address = {
    streetAddress: text(field(body, 'streetAddress')),
    postCode: text(field(body, 'postCode')),
    city: text(field(body, 'city')),
  };
  if (!address.streetAddress) throw new Refusal(400);
  record.legalAddress = address;
  if (call.query.get('updateInvoiceAddress') === 'true') record.invoiceAddress = address;
};

const mayAnswerConsents = ({ customer }: Call) => customer.customer !== null;

const answerConsents: Route = (call) => {
  permit(call, mayAnswerConsents(call));
  const { customer, body } = call;
  const choices = field(body, 'consentAndReservations');
  if (field(body, 'publicConsentId') !== consentSet || !Array.isArray(choices)) throw new Refusal(400);
  for (const choice of choices as ConsentChoice[]) answerConsent(customer, choice);
  customer.userNotices = customer.userNotices.filter(({ action }) => action !== 'updateConsents');
};

const createAccessCode: Route = ({ accounts, customer }) => ({ otac: accounts.createAccessCode(customer) });

export const profileRoutes: Record<string, Route> = {
  'POST user/changeemail': changeLogin,
  'PUT user/changepassword': changePassword,
  'POST user/has-appeared-in-data-breach': ({ body }) => {
    const numberOfOccurrences = leakedPasswords[text(field(body, 'password'))] ?? 0;
    return { hasAppearedInDataBreach: numberOfOccurrences > 0, numberOfOccurrences };
  },

  'POST customer/change-email': (call) => {
    permit(call, 'needsBankIdVerification');
    found(call.customer.customer).email = text(field(call.body, 'newEmail'));
  },
  'PUT customer/contactphone': ({ customer, body }) => {
    // The number may come as a text or as a bare number of JSON.
    const number = String(body);
    if (!/^[2-79]\d{7}$/.test(number)) throw new Refusal(400, { detail: 'This is no phone number.' });
    found(customer.customer).customerPhoneNumber = number;
  },
  'PUT customer/address': changeAddress,

  'GET consents/viewconsents': mayAnswerConsents,
  'GET v3/consents': ({ customer, query }) =>
    query.get('definitionType') === 'reservation'
      ? {
          publicConsentId: consentSet,
          reservationDescription: descriptions.reservation,
          list: consentsOf(customer).reservation,
        }
      : { publicConsentId: consentSet, consentDescription: descriptions.consent, list: consentsOf(customer).consent },
  'PUT v2/consents': answerConsents,

  'GET otac': createAccessCode,
  'GET otac/{company}': createAccessCode,
};
