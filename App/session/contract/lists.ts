export const endpointsWithList: ReadonlySet<string> = new Set([
  "getInvoices",
  "getLogistics",
  "getNetworkStatus",
  "getSubscriptionsBySubscriptionIdChangeSubscriptionOfferingsRecommended",
  "getSubscriptionsBySubscriptionIdRoamingpackages",
  "getV2Subscriptionlist",
  "getVessaUserroles",
  "getVoltestatus",
]);
