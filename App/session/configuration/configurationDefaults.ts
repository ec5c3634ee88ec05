import { buildValue } from '@/platform/build';

/** What the app goes by until the configuration service has answered once. */
export function getDefaultConfig() {
  const website = buildValue('SELF_SERVICE_BASE_URL');
  const identityServer = buildValue('IDSERVER_BASE_URL');
  return {
    mustUpgrade: false,
    enableNetworkErrorLogging: false,
    enableFeedbackForm: false,
    logUserOutOnMissingToken: false,
    showMessageOnMissingToken: false,
    showFreeOvrinCampaignDisclaimer: false,
    enableVolteTip: false,
    hideMessengerBlockInCustomerService: false,
    enableReplacementSimOrderForMbb: false,
    enableRegisterMissingMbbSubscription: false,
    angrerettlovenUrl: 'https://lovdata.no/dokument/LTI/lov/2000-12-21-105',
    angrerettFormUrl: `${website}dokumenter/angrerettskjema.pdf`,
    angrerettInfoPageUrl: `${website}angrerett`,
    accessibilityStatementUrl: `${website}tilgjengelighet`,
    termsPrivate: `${website}vilkar/privat`,
    showPasswordWarningOnLogin: false,
    enableSimBindingNewSale: false,
    enableAppRating: false,
    manage2faUrl: `${identityServer}oauth2/2fa?clientId=selfserviceapp`,
    webShopUrl: `${website}nettbutikk`,
    /** Percent of the data that is left. */
    suggestTopUpDataThreshold: 25,
    tavikTryggInsuranceInfoUrl: `${website}dokumenter/tavik-trygg.pdf`,
    storeMapUrl: 'https://www.google.com/maps/search/?api=1&query=Tavik',
    customerServiceEmail: 'kundeservice@tavik.example',
    customerServicePrivateEmail: 'privat@tavik.example',
    customerServiceCorporateEmail: 'bedrift@tavik.example',
    enableB2BAdminMode: true,
    shopCampaign: null as string | null,
    isDeviceEsimBlacklisted: false,
    deleteUserAccountUrl: `${identityServer}oauth2/delete?clientId=selfserviceapp`,
    enableCancelSubscriptionButton: false,
    enablePostponeInvoice: false,
    enableLongPressAnimationOnSubscriptionPicker: false,
    enableSubscriptionOwnerChange: false,
    unlimitedBundleTermsUrl: `${website}vilkar/strommetjenester`,
    enableOfferingsInShop: false,
    enablePushNotifications: false,
    enableSimBindingPricePlansInfo: false,
    /** Gigabytes. */
    ovrinLowerGBBoundaryB2C: '12',
    ovrinUpperGBBoundaryB2C: '35',
    ovrinLowerGBBoundaryB2B: '10',
    ovrinUpperGBBoundaryB2B: '50',
  };
}

/** The service may leave any of these out: a switch that is missing is off. */
export type ExternalConfig = Partial<ReturnType<typeof getDefaultConfig>>;
