import { differenceInYears } from 'date-fns';
import { type Call, field, found, idOf, own, type Route, text } from './call';
import { currentFamilyOf, price } from './customers/base';
import type { Subscription } from './customers/records';
import { voicemailNumber } from './customers/services';
import { listEntryOf } from './customers/usage';
import { Refusal } from './http';
import { companyRoutes } from './routes/company';
import { dataProductRoutes } from './routes/dataproducts';
import { giftingRoutes } from './routes/gifting';
import { invoiceRoutes } from './routes/invoices';
import { juniorRoutes } from './routes/junior';
import { kycRoutes } from './routes/kyc';
import { orderingRoutes } from './routes/ordering';
import { ownershipRoutes } from './routes/ownership';
import { profileRoutes } from './routes/profile';
import { saleRoutes } from './routes/sale';
import { settingsRoutes } from './routes/settings';
import { shopRoutes } from './routes/shop';
import { simRoutes } from './routes/sim';
import { subscriptionUserRoutes } from './routes/subscriptionUser';
import { type OpenRoute, openSupportRoutes, supportRoutes } from './routes/support';
import { usageRoutes } from './routes/usage';
import { valueAddedRoutes } from './routes/valueAdded';

const settingsOf = ({ record, order, nickname, emoji }: Subscription) => ({
  subscriptionId: record.id,
  order,
  nickname,
  emoji,
});

// Adding a subscription: by its number, or by its id when the app knows it already.

function findToAdd(call: Call): Subscription {
  const { addable, subscriptions } = call.customer;
  const wanted = [...addable, ...subscriptions].find(({ record }) =>
    call.values.msisdn ? record.msisdn === call.values.msisdn : record.id === idOf(call),
  );
  if (!wanted) throw new Refusal(400, { addSubscriptionResponse: 'msisdnNotFound' });
  return wanted;
}

const sendCode: Route = (call) => {
  call.accounts.sendCode(call.customer, findToAdd(call));
  return { addSubscriptionResponse: 'ok' };
};

const confirmCode: Route = (call) => {
  const { accounts, customer } = call;
  const wanted = findToAdd(call);
  const validationStatus = accounts.checkCode(customer, wanted, field(call.body, 'verificationCode'));
  if (validationStatus !== 'valid') throw new Refusal(400, { validationStatus });

  const { fullName: name, birthDate } = customer.user;
  Object.assign(wanted.record, { isSubscriptionUser: true, username: name });
  const address = customer.customer?.legalAddress ?? wanted.user.address;
  wanted.user = { name, dateOfBirth: birthDate, address };
  wanted.isUserBelow16 = differenceInYears(call.now, birthDate ?? 0) < 16;
  if (customer.addable.includes(wanted)) {
    customer.addable = customer.addable.filter((other) => other !== wanted);
    customer.subscriptions.push(wanted);
  }
  for (const other of customer.subscriptions) {
    other.notices = other.notices.filter(
      ({ action, subscriptionId }) => action !== 'userRole' || subscriptionId !== wanted.record.id,
    );
  }
  return { validationStatus };
};

const unfreeze: Route = (call) => {
  const { record } = own(call);
  call.accounts.later(30, () => Object.assign(record, { status: 'active' }));
};

const dismissNotice: Route = (call) => {
  const subscription = own(call);
  const { notice, personalization } = call.values;
  subscription.notices = subscription.notices.filter((one) =>
    personalization ? one.personalizationNotificationId !== personalization : one.id !== notice,
  );
};

const saveOrder: Route = ({ customer, body }) => {
  const entries = Array.isArray(body) ? body : [];
  if (!entries.length || !entries.every((entry) => Number.isInteger(field(entry, 'order')))) {
    throw new Refusal(400, { message: 'The order must be a list of subscriptions with their places.' });
  }
  for (const entry of entries) {
    const subscription = customer.subscriptions.find(({ record }) => record.id === field(entry, 'subscriptionId'));
    if (subscription) subscription.order = Number(field(entry, 'order'));
  }
};

export const routes: Record<string, Route> = {
  ...usageRoutes,
  ...settingsRoutes,
  ...invoiceRoutes,
  ...supportRoutes,
  ...orderingRoutes,
  ...simRoutes,
  ...dataProductRoutes,
  ...giftingRoutes,
  ...profileRoutes,
  ...ownershipRoutes,
  ...subscriptionUserRoutes,
  ...kycRoutes,
  ...valueAddedRoutes,
  ...saleRoutes,
  ...shopRoutes,
  ...juniorRoutes,
  ...companyRoutes,

  'GET v2/subscriptionlist': ({ customer }) => customer.subscriptions.map(listEntryOf),

  'GET settings': ({ customer, language }) => ({
    locale: language === 'no' ? 'nb-NO' : 'en-US',
    subscriptions: customer.subscriptions.map(settingsOf),
  }),
  'POST settings/language': () => undefined,
  'POST settings/subscriptionorder': saveOrder,
  'GET settings/subscriptions/{id}': (call) => settingsOf(own(call)),
  'POST settings/subscriptions/{id}/emoji': (call) => {
    own(call).emoji = text(field(call.body, 'emoji'));
  },
  'POST settings/subscriptions/{id}/nickname': (call) => {
    own(call).nickname = text(field(call.body, 'nickname')) || null;
  },

  'GET user': ({ customer: { user }, now }) => ({
    ...user,
    isBelowLegalAge: differenceInYears(now, user.birthDate ?? 0) < 18,
  }),
  'PUT user/postpone-next-password-check': () => undefined,
  'GET customer': ({ customer }) => found(customer.customer),
  'GET vessa/userroles': ({ customer }) => customer.userRoles,
  'GET agreements/details': ({ customer }) => customer.agreements,
  'GET appstate': ({ customer }) => ({
    showNetworkIndicator: customer.subscriptions.some(({ networkStatus }) => networkStatus !== undefined),
  }),
  'GET config': () => ({
    amiliUrl: 'https://www.amili.example/betaling',
    paperInvoicePrice: price(59),
    dorererovNumber: voicemailNumber,
  }),
  'GET network/status': ({ customer }) =>
    customer.subscriptions.flatMap(({ record, networkStatus }) =>
      networkStatus ? [{ subscriptionId: record.id, networkStatus }] : [],
    ),
  'GET voltestatus': ({ customer }) =>
    customer.subscriptions
      .filter(({ record }) => record.productType === 'voice')
      .map(({ record }) => ({
        subscriptionId: record.id,
        hasCapableOSButIsDisabled: record.isSubscriptionUser,
        hasCapableDeviceButNeedsOSUpgrade: record.subscriptionType === 'unlimited',
      })),

  'GET family': ({ customer }) => currentFamilyOf(customer),
  'POST family/{family}/onboarding-completed': ({ customer, values }) => {
    const family = found(customer.family?.familyId === Number(values.family) ? customer.family : null);
    family.isOnboarded = true;
  },

  'GET notifications/user': ({ customer }) => ({ notifications: customer.userNotices }),
  'POST notifications/user/dismiss': ({ customer, body }) => {
    const ids = field(body, 'notificationIds');
    const dismissed = Array.isArray(ids) ? ids.map(String) : [];
    customer.userNotices = customer.userNotices.filter(
      ({ notificationIds }) => !notificationIds.some((id) => dismissed.includes(id)),
    );
  },
  'POST notifications/push/token': () => undefined,
  'DELETE notifications/push/token': () => undefined,
  'GET v2/notifications/subscriptions/{id}': (call) => own(call).notices,
  'POST notifications/subscriptions/{id}/dismiss/{notice}': dismissNotice,
  'POST notifications/subscriptions/{id}/personalization/{personalization}/dismiss': dismissNotice,

  'GET subscriptions/{id}/costs': (call) => own(call).costs,
  'GET subscriptions/{id}/commitmentperiod': (call) => own(call).commitmentPeriod,
  'POST subscriptions/{id}/unfreeze': unfreeze,

  'GET subscriptions/{id}/user': (call) => own(call).user,
  'GET subscriptions/{id}/user/below-age-16': (call) => own(call).isUserBelow16,
  'PUT subscriptions/{id}/user': (call) => {
    const { record, user } = own(call);
    user.name = text(field(call.body, 'name')) || user.name;
    record.username = user.name;
  },
  'PUT subscriptions/{id}/user/name': (call) => {
    const { record, user } = own(call);
    user.name = text(call.body);
    record.username = user.name;
  },
  'PUT subscriptions/owner': () => undefined,
  'POST subscriptions/owner/mbb': () => undefined,

  'POST subscriptions/add/{msisdn}': sendCode,
  'POST subscriptions/{id}/addToLoggedInUser': sendCode,
  'POST subscriptions/verify/{msisdn}': confirmCode,
  'POST subscriptions/{id}/verify': confirmCode,

  'GET bankid/starturi': ({ bankIdAddress, language }) => `${bankIdAddress}?language=${language}`,
};

/** Routes that need no one to be signed in. */
export const openRoutes: Record<string, OpenRoute> = { ...openSupportRoutes };
