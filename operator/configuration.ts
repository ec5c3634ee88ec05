import type { ExternalConfig } from '../App/session/configuration/configurationDefaults';
import { type Handler, type Log, pathOf, Refusal, readJson, refuseToken, sendJson } from './http';

const site = 'https://www.tavik.example/';

/** What the operator has switched on, the thresholds it has set and the pages it links to. */
export function remoteConfiguration(identityAddress: string): Required<ExternalConfig> {
  return {
    mustUpgrade: false,
    enableNetworkErrorLogging: false,
    enableFeedbackForm: true,
    logUserOutOnMissingToken: false,
    showMessageOnMissingToken: false,
    showFreeOvrinCampaignDisclaimer: false,
    enableVolteTip: false,
    hideMessengerBlockInCustomerService: false,
    enableReplacementSimOrderForMbb: false,
    enableRegisterMissingMbbSubscription: true,
    angrerettlovenUrl: 'https://lover.example/dokument/LTI/lov/2000-12-21-105',
    angrerettFormUrl: `${site}angrerett/skjema.pdf`,
    angrerettInfoPageUrl: `${site}angrerett`,
    accessibilityStatementUrl: `${site}tilgjengelighet`,
    termsPrivate: `${site}vilkar/privat`,
    showPasswordWarningOnLogin: true,
    enableSimBindingNewSale: false,
    enableAppRating: true,
    manage2faUrl: `${identityAddress}oauth2/2fa?clientId=selfserviceapp`,
    webShopUrl: `${site}butikk`,
    suggestTopUpDataThreshold: 25,
    tavikTryggInsuranceInfoUrl: `${site}trygg/produktark.pdf`,
    storeMapUrl: `${site}butikker`,
    customerServiceEmail: 'kundeservice@tavik.example',
    customerServicePrivateEmail: 'privat@tavik.example',
    customerServiceCorporateEmail: 'bedrift@tavik.example',
    enableB2BAdminMode: true,
    shopCampaign: null,
    isDeviceEsimBlacklisted: false,
    deleteUserAccountUrl: `${identityAddress}oauth2/delete?clientId=selfserviceapp`,
    enableCancelSubscriptionButton: true,
    enablePostponeInvoice: true,
    enableLongPressAnimationOnSubscriptionPicker: true,
    enableSubscriptionOwnerChange: true,
    unlimitedBundleTermsUrl: `${site}vilkar/stromming`,
    enableOfferingsInShop: true,
    enablePushNotifications: false,
    enableSimBindingPricePlansInfo: false,
    ovrinLowerGBBoundaryB2C: '12',
    ovrinUpperGBBoundaryB2C: '35',
    ovrinLowerGBBoundaryB2B: '10',
    ovrinUpperGBBoundaryB2B: '50',
  };
}

/** The remote configuration service. */
export function createConfiguration(address: string, identityAddress: string, log: Log): Handler {
  const path = `${new URL(address).pathname}api/config`;
  return async (request, response) => {
    refuseToken(request, log);
    if (pathOf(request).pathname !== path || request.method !== 'POST') throw new Refusal(404);
    const metadata = await readJson(request);
    if (typeof metadata !== 'object' || metadata === null) {
      throw new Refusal(400, { message: 'The app must describe itself.' });
    }
    sendJson(response, 200, remoteConfiguration(identityAddress));
  };
}
