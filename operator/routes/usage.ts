import { isValid } from 'date-fns';
import { type Call, own, type Route } from '../call';
import type { Subscription } from '../customers/records';
import { payAsYouGoOf } from '../customers/services';
import { chargesOf, detailsOf, infoOf, pastMonthsOf, quotaOf, summariesOf, totalsOf } from '../customers/usage';
import { Refusal } from '../http';
import { both } from '../language';

function monthOf({ values, now }: Call): Date {
  if (!values.year) return now;
  const month = new Date(Number(values.year), Number(values.month) - 1, 15);
  if (!isValid(month)) throw new Refusal(404);
  return month;
}

function quota(call: Call) {
  const subscription = own(call);
  if (subscription.record.dataLookupFailed) throw new Refusal(500);
  return quotaOf(subscription);
}

const charges = (call: Call) => chargesOf(own(call), monthOf(call), call.now);

/** Whom somebody called is nobody else's business. */
const anonymizedDetails: Route = (call) =>
  detailsOf(charges(call).map((charge) => ({ ...charge, destination: charge.destination && '********' })));

function accruedCosts({ record, costs }: Subscription) {
  const { domesticUsageCostSum, internationalUsageCostSum } = record.usageCostSumsForCurrentMonth ?? {};
  const costItems = [
    ...costs.map(({ productName, servicePrice }) => ({ title: productName, cost: servicePrice.includingVAT })),
    { title: both('Usage in Norway', 'Bruk i Norge'), cost: domesticUsageCostSum?.includingVAT ?? 0 },
    { title: both('Usage abroad', 'Bruk i utlandet'), cost: internationalUsageCostSum?.includingVAT ?? 0 },
  ].filter(({ cost }) => cost !== 0);
  const cost = costItems.reduce((sum, item) => sum + item.cost, 0);
  return { subscriptionId: record.id, username: record.username, msisdn: record.msisdn, cost, costItems };
}

export const costsOf = ({ customer }: Pick<Call, 'customer'>) => {
  const subscriptionCosts = customer.subscriptions.filter(({ record }) => record.isSubscriptionOwner).map(accruedCosts);
  return { totalCost: subscriptionCosts.reduce((sum, { cost }) => sum + cost, 0), subscriptionCosts };
};

export const usageRoutes: Record<string, Route> = {
  'GET subscriptions/{id}': (call) => infoOf(own(call)),
  'GET v2/subscriptions/{id}/dataquota': quota,
  'GET subscriptions/{id}/availabledataplans': () => [5, 10, 15, 20, 50, 100],
  'GET subscriptions/{id}/payasyougo': (call) => payAsYouGoOf(own(call)),

  'GET subscriptions/{id}/usage': (call) => totalsOf(charges(call)),
  'GET subscriptions/{id}/usage/{year}/{month}': (call) => totalsOf(charges(call)),
  'GET subscriptions/{id}/usage/details': (call) => detailsOf(charges(call)),
  'GET subscriptions/{id}/usage/{year}/{month}/details': (call) => detailsOf(charges(call)),
  'GET subscriptions/{id}/usage/{year}/{month}/summaries': (call) => summariesOf(charges(call)),
  'GET subscriptions/{id}/usage/details/anonymized': anonymizedDetails,
  'GET subscriptions/{id}/usage/{year}/{month}/details/anonymized': anonymizedDetails,
  'GET subscriptions/{id}/usage/datausage': (call) => pastMonthsOf(own(call), call.now),

  'GET costs': costsOf,
};
