/*
 * Handles orders for free data, free calls, top-ups and packages for use abroad, all kept on the
 * subscription itself. Lasting products are marked as assigning or terminating at once, and a
 * callback given to accounts.later completes the change and starts or stops the charge. One-time
 * purchases take two steps: a buy function checks the order and prepares a Purchase, then
 * byInvoice or payingFirst decides when its deliver runs. The GET routes read the same
 * subscription, so the states in between can be seen.
 */
import type { Price } from '../../App/session/queries/generated/shared';
import { type Call, found, own, permit, type Route } from '../call';
import { dataRoamingPackagesOf, topUpsOf, voicePackagesOf } from '../customers/addOns';
import { addData, charge, GB, ovrinOffer, stopCharging } from '../customers/base';
import { offeringsFor } from '../customers/offerings';
import type { Subscription } from '../customers/records';
import { settingsOf, verdictOf } from '../customers/services';
import { infoOf } from '../customers/usage';
import { calendarOf } from '../dates';
import { Refusal } from '../http';
import { both } from '../language';

/**
 * The wait before an order takes effect. Until then only the status has changed, not the data, the
 * charges or the flags on the record.
 */
const secondsUntilDone = 20;

// Free data on the operator's own network, and a child's free calls.

function ovrinOf(subscription: Subscription) {
  // The verdict is worked out at each reading and put on a copy, so it follows the subscription's
  // present state. While there is a product instead of an offering, offering stays undefined.
  const { product, offering } = found(subscription.ovrin);
  return { product, offering: offering && { ...offering, canOrder: verdictOf(subscription) } };
}

const freeVoiceOf = (subscription: Subscription) => ({
  ...found(subscription.freeVoice),
  canOrderOrCancel: verdictOf(subscription),
});

/**
 * Replaces the offering with a product that is assigning, and after the delay with one that is
 * active. The charge and the 20 GB come only with the second step.
 */
const orderOvrin: Route = (call) => {
  const subscription = own(call);
  // A product in any state counts, so an order is also refused while an earlier one is being
  // assigned or terminated.
  if (subscription.ovrin?.product) throw new Refusal(409);
  // Read through ovrinOf because canOrder exists only on the copy made there, not on the stored
  // offering.
  const offering = found(ovrinOf(subscription).offering);
  permit(call, offering.canOrder);
  permit(call, offering.canBePurchased);
  const { subscriptionServiceId, sanityId, name, priceInformation } = offering;
  const product = { subscriptionServiceId, sanityId, name, priceInformation, canCancel: 'allowed' } as const;
  // The whole value is replaced, so the offering is gone until cancelOvrin puts back a fresh one.
  subscription.ovrin = { product: { ...product, productState: 'assigning' } };
  call.accounts.later(secondsUntilDone, () => {
    subscription.ovrin = { product: { ...product, productState: 'active' } };
    charge(subscription, subscriptionServiceId, name, priceInformation.price);
    Object.assign(subscription.record, { initialOvrinData: 20 * GB, remainingOvrinData: 20 * GB });
  });
};

const cancelOvrin: Route = (call) => {
  const subscription = own(call);
  const product = found(subscription.ovrin?.product);
  permit(call, product.canCancel);
  product.productState = 'terminating';
  call.accounts.later(secondsUntilDone, () => {
    // The constant product still refers to the old object, so its id can stop the charge after the
    // offer has taken its place.
    subscription.ovrin = ovrinOffer();
    stopCharging(subscription, product.subscriptionServiceId);
    Object.assign(subscription.record, { initialOvrinData: 0, remainingOvrinData: 0 });
  });
};

/**
 * Makes the handlers for both ordering and cancelling, which share one verdict and differ in the
 * status they pass through and in whether the fee starts or stops.
 */
const turnFreeVoice =
  (isOn: boolean): Route =>
  (call) => {
    const subscription = own(call);
    const freeVoice = found(subscription.freeVoice);
    // freeVoiceOf returns a copy, good for reading the verdict. The status must be set on the
    // stored freeVoice instead, or the change would be lost.
    permit(call, freeVoiceOf(subscription).canOrderOrCancel);
    freeVoice.status = isOn ? 'assigning' : 'terminating';
    call.accounts.later(secondsUntilDone, () => {
      freeVoice.status = isOn ? 'active' : 'inactive';
      // Without free calls, the child can call only the numbers that were chosen for her.
      subscription.record.isWhitelistActive = !isOn;
      // The fee is charged under the same id that is later used to stop it.
      if (isOn) charge(subscription, freeVoice.id, freeVoice.name, freeVoice.monthlyFee);
      else stopCharging(subscription, freeVoice.id);
    });
  };

// Data bought once.

interface Purchase {
  /**
   * Charged by byInvoice; payingFirst has no need of it, as the money is taken on the payment
   * page.
   */
  subscription: Subscription;
  name: string;
  price: Price;
  /**
   * Hands over what was bought. The buy functions only create it, so an order that is never paid
   * adds no data.
   */
  deliver(): void;
}

/**
 * Refuses before anything is scheduled, and leaves the adding of data to deliver.
 */
function buyTopUp(call: Call): Purchase {
  const subscription = own(call);
  const { record } = subscription;
  const topUp = found(topUpsOf(subscription).find(({ id }) => id === call.values.topUp));
  permit(call, topUp.canOrder);
  const deliver = () => {
    addData(subscription, topUp.bytes);
    // Both counters may be absent and then start from 0. A first top-up of 1000 bytes sets both to
    // 1000; if 300 are used before a second one, they become 2000 and 1700.
    record.initialTopupData = (record.initialTopupData ?? 0) + topUp.bytes;
    record.remainingTopupData = (record.remainingTopupData ?? 0) + topUp.bytes;
  };
  return { subscription, name: topUp.name, price: topUp.initialFee, deliver };
}

function buyDataRoaming(call: Call): Purchase {
  const subscription = own(call);
  // The path gives the id as text, so the package's id is turned into text before comparing.
  const wanted = found(dataRoamingPackagesOf(subscription).find(({ id }) => String(id) === call.values.package));
  permit(call, wanted.canOrder);
  // A second verdict, on the subscription as a whole: a package that can be ordered is still
  // refused if this one says no.
  permit(call, infoOf(subscription).canBuyDataRoamingPackage);
  // Fixed when the order is made, not when it is delivered. The name is kept in the language of
  // this call, and a validity of 7 days ends 24 * 7 = 168 hours from now.
  const bought = {
    name: wanted.name[call.language],
    initialRoamingPackageData: wanted.bytes,
    remainingRoamingPackageData: wanted.bytes,
    isExpired: false,
    isEmpty: false,
    isSoonExpiring: false,
    activeTo: calendarOf(call.now).hoursFromNow(24 * wanted.validityPeriodInDays),
  };
  const deliver = () => {
    subscription.record.dataRoamingPackages = [...(subscription.record.dataRoamingPackages ?? []), bought];
  };
  return { subscription, name: bought.name, price: wanted.price, deliver };
}

/**
 * Delivers and charges in the same callback, so the charge does not appear before the goods. A
 * refusal in buy throws before an id is taken or anything is scheduled.
 */
const byInvoice =
  (buy: (call: Call) => Purchase): Route =>
  (call) => {
    const { subscription, name, price, deliver } = buy(call);
    // A new id for each purchase keeps two top-ups of the same kind apart as charges.
    const id = `PURCHASE${call.accounts.newId()}`;
    call.accounts.later(secondsUntilDone, () => {
      deliver();
      charge(subscription, id, name, price, 'oneTime');
    });
  };

/**
 * Parks the purchase in accounts.unpaid and answers with the address where it can be paid. The
 * page in payments.ts finds the order again by its id and accepts deliver on a POST. Nothing is
 * charged to the subscription here.
 */
const payingFirst =
  (buy: (call: Call) => Purchase): Route =>
  (call) => {
    const id = `order-${call.accounts.newId()}`;
    const { price, deliver } = buy(call);
    const { accounts, bankIdAddress, language } = call;
    accounts.unpaid.set(id, {
      kroner: price.includingVAT,
      // Payment does not deliver at once: it starts the same wait of 20 seconds that an order by
      // invoice has.
      deliver: () => accounts.later(secondsUntilDone, deliver),
    });
    // The id must be the last segment of the path, since the payment page looks it up from there:
    // payment/order-7?language=en leads to the order stored under order-7.
    return { paymentUrl: new URL(`payment/${id}?language=${language}`, bankIdAddress).href };
  };

/**
 * Suggests at most two plans instead of a top-up: the first two, in the order of offeringsFor,
 * that the customer may change to and that hold more data than the present total. An equal volume
 * is not enough, and a plan without a stated volume counts as 0 bytes.
 */
const suggestPlans: Route = (call) => {
  const subscription = own(call);
  const { subscriptionType, totalInitialData } = subscription.record;
  if (subscriptionType !== 'regular') return [];
  return offeringsFor(subscription, call.now)
    .filter(({ changeInfo, offeringType }) => changeInfo.canChange === 'allowed' && offeringType === 'regular')
    .filter(({ dataVolumeInfo }) => (dataVolumeInfo?.dataVolumeInBytes ?? 0) > totalInitialData)
    .slice(0, 2);
};

/** Tells which of the subscription's own settings would keep the customer from using data outside the EU. */
const checkBarring: Route = (call) => {
  const { services, billshock } = settingsOf(own(call));
  // The barring is looked at before the spending limit, so when both stand in the way the customer
  // hears of the barring first.
  const barring = services.find(({ substitutionCode }) => substitutionCode === 'BA-DATA-ROAM-NOT-EU');
  if (barring?.status === 'active') {
    return {
      description: both(
        'Data outside the EU is **barred** on this subscription. Remove the barring to use a package.',
        'Data utenfor EU er **sperret** på dette abonnementet. Fjern sperringen for å bruke en pakke.',
      ),
      actionText: both('Go to settings', 'Gå til innstillinger'),
      actionType: 'services',
    };
  }
  // Only a limit of exactly 0 is an obstacle. Without billshock or without a limit the value is
  // undefined, which also ends in the 404 that means there is nothing to tell.
  if (billshock?.permanentLimit !== 0) throw new Refusal(404);
  return {
    description: both(
      'Your spending limit abroad is **0 kr**. Raise it to use a package.',
      'Kostnadsgrensen din i utlandet er **0 kr**. Øk den for å bruke en pakke.',
    ),
    actionText: both('Change the limit', 'Endre grensen'),
    actionType: 'billShock',
  };
};

// Minutes and texts for use abroad.

type VoicePackage = ReturnType<typeof voicePackagesOf>[number];

/**
 * The common start of ordering and cancelling: picks the package, checks the verdict and collects
 * the other active packages, which an order has to end.
 */
function findVoicePackage(call: Call): { subscription: Subscription; wanted: VoicePackage; others: VoicePackage[] } {
  const subscription = own(call);
  // The handlers set the status on these very objects and their callbacks hold on to them, so
  // later calls see a change only as long as voicePackagesOf keeps handing out the same ones.
  const packages = voicePackagesOf(subscription);
  const wanted = found(packages.find(({ id }) => id === call.values.package));
  permit(call, wanted.canOrderOrCancel);
  // Any package on its way blocks the request, not just the wanted one, so two changes cannot
  // overlap.
  if (packages.some(({ status }) => status === 'assigning' || status === 'terminating')) throw new Refusal(409);
  return { subscription, wanted, others: packages.filter((one) => one !== wanted && one.status === 'active') };
}

/**
 * Ordering is also switching: the packages that were active are terminated along with it.
 */
const orderVoicePackage: Route = (call) => {
  const { subscription, wanted, others } = findVoicePackage(call);
  wanted.status = 'assigning';
  for (const other of others) other.status = 'terminating';
  // The new package becomes active and the old ones inactive in one callback, so no reading finds
  // both active.
  call.accounts.later(secondsUntilDone, () => {
    wanted.status = 'active';
    charge(subscription, wanted.id, wanted.name ?? '', wanted.monthlyFee);
    for (const other of others) {
      other.status = 'inactive';
      stopCharging(subscription, other.id);
    }
    subscription.record.hasRoamingPackage = true;
  });
};

const cancelVoicePackage: Route = (call) => {
  const { subscription, wanted } = findVoicePackage(call);
  wanted.status = 'terminating';
  call.accounts.later(secondsUntilDone, () => {
    wanted.status = 'inactive';
    stopCharging(subscription, wanted.id);
    // Cleared without looking at other packages. That relies on one being active at a time, which
    // orderVoicePackage keeps up by ending the others.
    subscription.record.hasRoamingPackage = false;
  });
};

/**
 * The names in braces are what the handlers read from call.values, so {topUp} and {package} must
 * be renamed in both places. Each pair of purchase routes shares one buy function and differs only
 * in how it is paid.
 */
export const dataProductRoutes: Record<string, Route> = {
  'GET v2/subscriptions/{id}/ovrin': (call) => ovrinOf(own(call)),
  'POST subscriptions/{id}/ovrin': orderOvrin,
  'DELETE subscriptions/{id}/ovrin': cancelOvrin,

  'GET subscriptions/{id}/freevoice': (call) => freeVoiceOf(own(call)),
  'POST subscriptions/{id}/freevoice': turnFreeVoice(true),
  'DELETE subscriptions/{id}/freevoice': turnFreeVoice(false),

  'GET config/authenticated-config': ({ customer, query }) => ({
    enableUpfrontPaymentForB2B: customer.subscriptions.some(
      ({ record }) => record.isBusinessSubscription && String(record.id) === query.get('subscriptionId'),
    ),
  }),
  'GET subscriptions/{id}/topups': (call) => topUpsOf(own(call)),
  'POST subscriptions/{id}/topups/{topUp}': byInvoice(buyTopUp),
  'POST subscriptions/{id}/topups/{topUp}/upfront-payment': payingFirst(buyTopUp),
  'GET subscriptions/{id}/change/topupsuggestedsubscriptionofferings': suggestPlans,

  'GET subscriptions/{id}/dataroamingpackages': (call) => dataRoamingPackagesOf(own(call)),
  'GET subscriptions/{id}/dataroamingpackages/checkservices': checkBarring,
  'POST subscriptions/{id}/dataroamingpackages/{package}': byInvoice(buyDataRoaming),
  'POST subscriptions/{id}/dataroamingpackages/{package}/upfront-payment': payingFirst(buyDataRoaming),

  'GET subscriptions/{id}/roamingpackages': (call) => voicePackagesOf(own(call)),
  'POST subscriptions/{id}/roamingpackages/{package}': orderVoicePackage,
  'POST subscriptions/{id}/roamingpackages/{package}/cancel': cancelVoicePackage,
};
