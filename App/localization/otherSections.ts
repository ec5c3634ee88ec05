import * as billShock from './texts/billShock';
import * as callingAndShop from './texts/callingAndShop';
import * as changeOwnership from './texts/changeOwnership';
import * as changeSubscription from './texts/changeSubscription';
import * as costs from './texts/costs';
import * as customerService from './texts/customerService';
import * as devices from './texts/devices';
import * as esimActivation from './texts/esimActivation';
import * as esimReplacement from './texts/esimReplacement';
import * as faq from './texts/faq';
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

/** The texts of the screens behind the login. */
export const otherSections = {
  ...billShock,
  ...callingAndShop,
  ...changeOwnership,
  ...changeSubscription,
  ...costs,
  ...customerService,
  ...devices,
  ...esimActivation,
  ...esimReplacement,
  ...faq,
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
};
