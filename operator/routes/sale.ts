import { differenceInYears, isValid, parse } from 'date-fns';
import { type Call, field, found, permit, type Route, text } from '../call';
import { customerRecord, subscription } from '../customers/base';
import { takePlan } from '../customers/changePlan';
import { findPlan, type Plan, plans } from '../customers/offerings';
import { daysByPost, sendSimCard } from '../customers/parcels';
import type { Subscription } from '../customers/records';
import { calendarOf } from '../dates';
import { Refusal } from '../http';
import { both, inLanguage } from '../language';
import { portingDatesOfOrder } from './shop';
import { newEsim } from './sim';

/** Listed some seconds after the order, and ready for use a little later. */
const listedAfter = 20;
const readyAfter = 60;

const sold = ({ isBroadband, ...plan }: Plan) => plan;
const plansForSale = () => plans.filter(({ isBroadband }) => !isBroadband).map(sold);

function refuse({ language }: Call, status: number, responseCode: string, en: string, no: string) {
  return new Refusal(status, { responseCode, detail: inLanguage(both(en, no), language) });
}

/** Forms send the day of birth as it was typed. */
const readBirthDate = (typed: string) => parse(typed, 'dd.MM.yyyy', new Date(0));

/** Who is to use the subscription, when it is not who orders it. */
function readUser(call: Call): Partial<Subscription> {
  const user = field(call.body, 'subscriptionUser');
  if (!user) return {};
  const name = text(field(user, 'name')).trim();
  const born = readBirthDate(text(field(user, 'dateOfBirth')));
  if (!name || !isValid(born)) throw refuse(call, 400, 'InvalidUser', 'Who is it for?', 'Hvem er det til?');
  return {
    user: { name, dateOfBirth: calendarOf(born).day(0) },
    isUserBelow16: differenceInYears(call.now, born) < 16,
  };
}

function readPorting(call: Call) {
  const msisdn = text(field(call.body, 'aNumber'));
  if (!msisdn) return undefined;
  const time = field(call.body, 'changePortingTimeRequest');
  const [day, hour] = [text(field(time, 'portingDate')), text(field(time, 'portingTime'))];
  const isOffered = portingDatesOfOrder(call.now, Boolean(field(call.body, 'useEsim'))).some(
    ({ date, availableTimes }) => date === day && availableTimes.includes(hour),
  );
  if (!/^[49]\d{7}$/.test(msisdn) || !isOffered) {
    throw refuse(call, 400, 'InvalidPorting', 'The number cannot be moved then.', 'Nummeret kan ikke flyttes da.');
  }
  const days = Math.round((Date.parse(day) - Date.parse(calendarOf(call.now).day(0))) / 86_400_000);
  return { msisdn, portingTimeUtc: calendarOf(call.now).at(days, Number(hour.slice(0, 2))) };
}

/** A number that is with the operator, or has been, can't have the trial any more. */
const canHaveTrial = ({ customer }: Call, msisdn?: string) =>
  ![...customer.subscriptions, ...customer.addable].some(({ record }) => record.msisdn === msisdn);

const orderSubscription: Route = (call) => {
  const { accounts, customer, body, now } = call;
  if (!call.isIdentified) throw refuse(call, 403, 'BankIdRequired', 'BankID is missing.', 'BankID mangler.');
  const orderedId = text(field(body, 'offeringId'));
  const plan = findPlan(orderedId);
  if (!plan) throw refuse(call, 400, 'UnknownOffering', 'The plan is not sold.', 'Abonnementet selges ikke.');
  const porting = readPorting(call);
  if (plan.offeringType === 'nesto') permit(call, canHaveTrial(call, porting?.msisdn));
  const other = readUser(call);
  const id = accounts.newId();
  const ordered = subscription(
    calendarOf(now),
    customer.user,
    {
      ...{ id, name: plan.name, status: 'assigning', isActive: false, isSubscriptionUser: !other.user },
      ...(other.user && { username: other.user.name }),
      ...porting,
    },
    other,
  );
  takePlan(ordered, plan, orderedId, now);

  if (field(body, 'useEsim')) {
    ordered.esims.push(newEsim(call, 'mainSim'));
  } else {
    ordered.simCardDay = calendarOf(now).day(daysByPost(now));
    sendSimCard(call, id);
  }
  accounts.later(listedAfter, () => {
    customer.subscriptions.push(ordered);
    customer.customer ??= customerRecord(customer.user, { email: text(field(body, 'email')) || customer.user.email });
  });
  if (porting) return;
  accounts.later(readyAfter, () => {
    Object.assign(ordered.record, { status: 'active', isActive: true });
  });
};

export const saleRoutes: Record<string, Route> = {
  'GET subscriptionofferings': plansForSale,
  'GET subscriptionofferings/{offering}': ({ values }) =>
    found(plansForSale().find(({ id }) => id === values.offering)),
  // Old people often have old phones.
  'GET warnabout2gsunset/{offering}/{age}': ({ values }) => Number(values.age) >= 65,
  'GET canhavetrial/{msisdn}': (call) => ({ canHaveTrial: canHaveTrial(call, call.values.msisdn) }),
  'POST v4/subscriptions': orderSubscription,
};
