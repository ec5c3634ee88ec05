import { type Call, field, found, own, permit, type Route, text } from '../call';
import { offeringsFor } from '../customers/offerings';
import { Refusal } from '../http';

const allowedNumbersOf = (call: Call) => found(own(call).allowedNumbers);

/** Every new number counts as a change; the names of those that stay are kept. */
const saveAllowedNumbers: Route = (call) => {
  permit(call, own(call).record.isSubscriptionOwner);
  const allowed = allowedNumbersOf(call);
  const { whitelist: before = [] } = allowed;
  const sent = field(call.body, 'msisdns');
  const msisdns = (Array.isArray(sent) ? sent : []).map(text).filter(Boolean);
  const areNumbers = msisdns.every((msisdn) => /^\d{8}$/.test(msisdn)) && new Set(msisdns).size === msisdns.length;
  if (!Array.isArray(sent) || sent.length !== 3 || !areNumbers) {
    throw new Refusal(400, { message: 'Three places are needed, each with a number of its own or empty.' });
  }
  const added = msisdns.filter((msisdn) => !before.some((entry) => entry.msisdn === msisdn)).length;
  if (added > allowed.remainingChangesAllowedCurrentMonth) throw new Refusal(409);
  allowed.remainingChangesAllowedCurrentMonth -= added;
  allowed.whitelist = msisdns.map(
    (msisdn) => before.find((entry) => entry.msisdn === msisdn) ?? { msisdn, nickname: '', emoji: '' },
  );
};

const nameAllowedNumber: Route = (call) => {
  const entry = found(allowedNumbersOf(call).whitelist?.find(({ msisdn }) => msisdn === call.values.msisdn));
  entry.nickname = text(field(call.body, 'nickname'));
  entry.emoji = text(field(call.body, 'emoji'));
};

export const juniorRoutes: Record<string, Route> = {
  'GET settings/subscriptions/{id}/voicewhitelist': (call) =>
    own(call).allowedNumbers ?? {
      whitelist: [],
      remainingChangesAllowedCurrentMonth: 0,
      totalNumberOfAllowedChangesPerMonth: 0,
    },
  'POST settings/subscriptions/{id}/voicewhitelist': saveAllowedNumbers,
  'POST settings/subscriptions/{id}/voicewhitelist/{msisdn}/metadata': nameAllowedNumber,

  'GET subscriptions/{id}/change/subscriptionofferings/recommended': (call) => {
    const wanted = own(call).record.subscriptionType === 'nubo' ? 'tavikJuniorPremium' : 'unlimited';
    return offeringsFor(own(call), call.now).filter(({ offeringType }) => offeringType === wanted);
  },
};
