import { type Picked, pick } from './both';
import * as access from './texts/access';
import * as account from './texts/account';
import * as billShock from './texts/billShock';
import * as callingAndShop from './texts/callingAndShop';
import * as changeOwnership from './texts/changeOwnership';
import * as changeSubscription from './texts/changeSubscription';
import * as common from './texts/common';
import * as costs from './texts/costs';
import * as customerService from './texts/customerService';
import * as devices from './texts/devices';
import * as esimActivation from './texts/esimActivation';
import * as esimReplacement from './texts/esimReplacement';
import * as faq from './texts/faq';
import * as general from './texts/general';
import * as giftingRequests from './texts/giftingRequests';
import * as orderConfirm from './texts/orderConfirm';
import * as orderSubscription from './texts/orderSubscription';
import * as orders from './texts/orders';
import * as profile from './texts/profile';
import * as registerWizard from './texts/registerWizard';
import * as replacementSim from './texts/replacementSim';
import * as roamingAndGifting from './texts/roamingAndGifting';
import * as secondarySim from './texts/secondarySim';
import * as serviceSettings from './texts/serviceSettings';
import * as services from './texts/services';
import * as simCards from './texts/simCards';
import * as subscriptionDetails from './texts/subscriptionDetails';
import * as usage from './texts/usage';
import * as welcome from './texts/welcome';

const sections = {
  ...access,
  ...account,
  ...billShock,
  ...callingAndShop,
  ...changeOwnership,
  ...changeSubscription,
  ...common,
  ...costs,
  ...customerService,
  ...devices,
  ...esimActivation,
  ...esimReplacement,
  ...faq,
  ...general,
  ...giftingRequests,
  ...orderConfirm,
  ...orderSubscription,
  ...orders,
  ...profile,
  ...registerWizard,
  ...replacementSim,
  ...roamingAndGifting,
  ...secondarySim,
  ...serviceSettings,
  ...services,
  ...simCards,
  ...subscriptionDetails,
  ...usage,
  ...welcome,
};

/** One language's table: every section with its texts and text functions. */
export type StringTypes = Picked<typeof sections>;

export const tables = {
  get en() {
    return pick(sections, 0);
  },
  get nb() {
    return pick(sections, 1);
  },
};
