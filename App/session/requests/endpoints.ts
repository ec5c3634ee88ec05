/*
 * Builds the endpoints through which the app calls the self-service API. Each factory in api
 * writes a URL, either through apiUrls or with the path tag, passes it to buildEndpoint and chains
 * on the settings that the resource needs, such as a fallback for an empty answer or null for a
 * 404. The caller receives the endpoint and sends the request by calling a method such as GET or
 * POST on it. The two verify endpoints also start a follow-up request, which loads the
 * subscription list into the store.
 */
import type { LoginUser, SubscriptionInfo } from '@/foundation/records';
import { type PhoneBookVisibility, VerificationCodeValidationStatus } from '@/foundation/vocabulary';
import { path } from '../http/paths';
import type { ServerConfiguration } from '../queries/generated/config';
import type { ValueAddedService } from '../queries/generated/customer';
import type { SimNickname } from '../queries/generated/settings';
import type {
  Administrator,
  AvailablePortingDate,
  Billshock,
  DataRoamingBarring,
  DataRoamingPackage,
  DataUsageMonth,
  ESimInfo,
  GiftDonorStatus,
  GiftRecipientStatus,
  MutexServiceGroup,
  Offering,
  OvrinSubscriptionService,
  OwnerDonorStatus,
  PutV2SubscriptionsBySubscriptionIdUserApiResponse,
  ReceivedGift,
  SecondarySimAvailability,
  SecondarySimService,
  ServiceCategories,
  ServiceViewModel,
  SimCardCodes,
  SimCardInfo,
  SubscriptionCustomer,
  SubscriptionDataQuota,
  SubscriptionServiceCost,
  SubscriptionServiceOffering,
  SubscriptionUser,
  TopUp,
  UsageDetailList,
} from '../queries/generated/subscriptions';
import type { ChildCustomer, CompanyAccess, DeliveryAddress } from '../queries/generated/vessa';
import { SUBSCRIPTIONS_LIST } from './actionTypes';
import { apiUrls } from './apiUrls';
import { buildEndpoint, type EndpointClass } from './endpointBuilder';

/**
 * Passed on so that callers can take the URLs and the endpoints from the same module.
 */
export { apiUrls };

/**
 * Numbers and strings are written into the URL alike. Where an id is optional, the factories below
 * test whether it is truthy, so 0 and an empty string count as not given.
 */
type Id = number | string;
/**
 * These words go unchanged into the customerType query of the FAQ endpoints, so renaming one
 * changes the request.
 */
type CustomerType = 'private' | 'business' | 'all';

/** A factory for a resource that needs no settings of its own. */
function plain<Answer = unknown, Args extends unknown[] = []>(
  url: string | ((...args: Args) => string),
): (...args: Args) => EndpointClass<Answer> {
  // The URL is worked out at each call, not when api is created: dataQuota(7) runs
  // apiUrls.dataQuota(7) and builds a fresh endpoint. TypeScript does not infer some type
  // arguments once others are written out, so an entry that names its Answer must also name its
  // Args, as in plain<SubscriptionDataQuota, [Id]>; otherwise Args falls back to an empty list.
  return (...args) => buildEndpoint<Answer>(typeof url === 'string' ? url : url(...args));
}

/**
 * Holds just the fields that soonestFirst sorts by, which are named differently in the two lists.
 * Other fields of the answer are kept by the spread there. The lists are copied before sorting,
 * because sort changes an array in place.
 */
interface AgreementsDetails {
  equipmentUpgradeAgreements: { remainingNumberOfPeriodsUntilUpgrade: number }[];
  downPaymentAgreements: { remainingNumberOfPeriods: number }[];
}

/** The server may answer with null when there are none. */
const soonestFirst = (agreements: AgreementsDetails | null) => ({
  ...agreements,
  equipmentUpgradeAgreements: [...(agreements?.equipmentUpgradeAgreements ?? [])].sort(
    (a, b) => a.remainingNumberOfPeriodsUntilUpgrade - b.remainingNumberOfPeriodsUntilUpgrade,
  ),
  downPaymentAgreements: [...(agreements?.downPaymentAgreements ?? [])].sort(
    (a, b) => a.remainingNumberOfPeriods - b.remainingNumberOfPeriods,
  ),
});

/**
 * Serves both as an entry of api and as the follow-up to a verification. By default the answer to
 * GET is also dispatched as SUBSCRIPTIONS_LIST, which updates the store; a caller that passes
 * false gets the endpoint without that dispatch. In both cases an empty answer becomes an empty
 * list.
 */
const refreshSubscriptionList = (shouldDispatch = true) => {
  const endpoint = buildEndpoint('v2/subscriptionList').orWhenEmpty([]);
  return shouldDispatch ? endpoint.withDispatch('GET', SUBSCRIPTIONS_LIST) : endpoint;
};

/** Once the code is accepted, the operator lists the subscription. Not awaited, so that the customer can go on. */
function refreshListWhenValid(answer: { validationStatus?: string } | null): void {
  // A null answer gives undefined here and stops, as does any status other than Valid, so a
  // rejected code does not cause a second request.
  if (answer?.validationStatus !== VerificationCodeValidationStatus.Valid) return;
  // The promise is dropped, so no caller could catch a rejection from it or read its answer. The
  // list reaches the app through the dispatch, which is why the default of shouldDispatch matters
  // here.
  refreshSubscriptionList().withoutError().GET();
}

/**
 * Shared by the four FAQ factories, whose requests go out without the access token. A new FAQ
 * endpoint should start from this function too, or it will send the token like the others.
 */
const faqFor = (url: string) => buildEndpoint(url).withSecure(false);

/**
 * Endpoints of the self-service API with what each always needs. Every call builds a new one, so that what a caller
 * adds stays with that caller.
 */
export const api = {
  // Waits up to 30,000 ms, which is 30 seconds. Status 429, Too Many Requests, is declared as an
  // expected outcome, so callers should be ready for it.
  eSimReplacement: (subscriptionId: Id) =>
    buildEndpoint(path`subscriptions/${subscriptionId}/simcards/esimreplacement`)
      .withTimeout(30_000)
      .withExpectedStatuses([429]),
  // Has the same timeout and expected status as eSimReplacement, so keep the two in step. The
  // number stands in the query, where path writes a leading plus as %2B.
  eSimReplacementForSecondarySim: (subscriptionId: Id, msisdn: string) =>
    buildEndpoint(path`subscriptions/${subscriptionId}/simcards/secondary-esimreplacement?msisdn=${msisdn}`)
      .withTimeout(30_000)
      .withExpectedStatuses([429]),
  // Here the number is a path segment, so its plus sign is kept: +4741234567 gives
  // subscriptions/add/+4741234567.
  addSubscriptionByMsisdn: (msisdn: string) => buildEndpoint(path`subscriptions/add/${msisdn}`),
  addSubscriptionById: (subscriptionId: Id) => buildEndpoint(path`subscriptions/${subscriptionId}/addToLoggedInUser`),
  // The flag is written out as text in both cases, so false is sent as useEsim=false and not left
  // out.
  availableportingdates: (useEsim: boolean) =>
    buildEndpoint<AvailablePortingDate[]>(path`availableportingdates?useEsim=${useEsim}`).orWhenEmpty([]),
  // A 404 gives null and not an error, so callers have to handle null before reading any field.
  billshock: (subscriptionId: Id) => buildEndpoint<Billshock>(apiUrls.billshock(subscriptionId)).withNullOn404(),
  // The type is put in lower case before it enters the path, so callers may pass any casing:
  // subscription 7, type ROAMING and limit 500 give subscriptions/7/billshock/roaming?limit=500.
  billshockLimit: (subscriptionId: Id, type: string, limit: number) =>
    buildEndpoint(path`subscriptions/${subscriptionId}/billshock/${type.toLowerCase()}?limit=${limit}`),
  // An imei that is not given is left out of the query altogether, so the URL then ends in
  // /cancel.
  cancelValueAddedService: (valueAddedServiceId: string, imei?: string) =>
    buildEndpoint(apiUrls.cancelValueAddedService(valueAddedServiceId), { imei }),
  changePortingDate: (subscriptionId: Id) => buildEndpoint(path`v2/subscriptions/${subscriptionId}/porting/change`),
  costs: (subscriptionId: Id) => buildEndpoint<SubscriptionServiceCost[]>(apiUrls.costs(subscriptionId)).withList(),
  changeOvrin: (subscriptionId: Id) => buildEndpoint(path`subscriptions/${subscriptionId}/ovrin`),
  dataQuota: plain<SubscriptionDataQuota, [Id]>(apiUrls.dataQuota),
  getConfig: plain<ServerConfiguration>(apiUrls.getConfig),
  phoneBookVisibility: (subscriptionId: Id) =>
    buildEndpoint<PhoneBookVisibility>(path`v2/subscriptions/${subscriptionId}/user/phonebook`)
      .withJsonContentType()
      .neverEmpty(),
  // Takes its parameter list from apiUrls.getService, so a change to that signature reaches the
  // callers through the type checker. It is not made with plain because it adds neverEmpty.
  getService: (...args: Parameters<typeof apiUrls.getService>) =>
    buildEndpoint<ServiceViewModel>(apiUrls.getService(...args)).neverEmpty(),
  getMutexService: (subscriptionId: Id, mutexType: string) =>
    buildEndpoint<MutexServiceGroup>(path`subscriptions/${subscriptionId}/services/mutex/${mutexType}`).neverEmpty(),
  getValueAddedServiceDetails: (valueAddedServiceId: string) =>
    buildEndpoint<ValueAddedService>(path`customer/valueaddedservices/${valueAddedServiceId}`).withNullOn404(),
  // The recipient is named in one of two ways, and the subscription id wins when both are given;
  // the number is then not sent. Giving 1024 bytes from 7 to subscription 8 calls
  // subscriptions/7/datagift, while giving them to 41234567 appends the number to that path. The
  // donor id appears in both the path and the query. The fallback to an empty string keeps
  // undefined from reaching path.
  giftData: (bytesToGift: number, donorSubscriptionId: Id, recipientMsisdn?: string, recipientSubscriptionId?: Id) =>
    recipientSubscriptionId
      ? buildEndpoint(path`subscriptions/${donorSubscriptionId}/datagift`, {
          donorSubscriptionId,
          recipientSubscriptionId,
          bytesToGift,
        })
      : buildEndpoint(path`subscriptions/${donorSubscriptionId}/datagift/${recipientMsisdn ?? ''}`, {
          donorSubscriptionId,
          recipientMsisdn,
          bytesToGift,
        }),
  // With a subscription id the check runs on that subscription and msisdn is ignored. Without one,
  // the number goes into the query of a resource that lies outside subscriptions. Both forms have
  // the same answer type.
  validGiftRecipient: ({ subscriptionId, msisdn }: { subscriptionId?: Id; msisdn?: string }) =>
    subscriptionId
      ? buildEndpoint<GiftRecipientStatus>(path`subscriptions/${subscriptionId}/validgiftrecipient`).neverEmpty()
      : buildEndpoint<GiftRecipientStatus>('validgiftrecipient', { msisdn }).neverEmpty(),
  validGiftDonor: (msisdn: string) =>
    buildEndpoint<GiftDonorStatus>(path`validgiftdonor?msisdn=${msisdn}`).neverEmpty(),
  pilvo: () => buildEndpoint('pilvo').withNullOn404(),
  // Without a customer id the URL is just otac, with no trailing slash. With id 5 it is otac/5.
  getOneTimeAccessCode: (customerId?: Id) =>
    buildEndpoint<{ otac: string }>(customerId ? path`otac/${customerId}` : 'otac').neverEmpty(),
  newSubscriptionOfferings: () => buildEndpoint<Offering[]>('subscriptionOfferings').orWhenEmpty([]),
  newOfferingDetails: (offeringId: Id) => buildEndpoint(path`subscriptionOfferings/${offeringId}`),
  topUpSuggestedOfferings: (subscriptionId: Id) =>
    buildEndpoint<Offering[]>(
      path`subscriptions/${subscriptionId}/change/topupsuggestedsubscriptionofferings`,
    ).orWhenEmpty([]),
  orderSIMReplacement: (subscriptionId: Id) =>
    buildEndpoint(path`subscriptions/${subscriptionId}/simcards/order-replacement`),
  orderSecondarySim: plain(apiUrls.secondarySimServices),
  refreshSubscriptionList,
  dataRoamingPackages: (subscriptionId: Id) =>
    buildEndpoint<DataRoamingPackage[]>(path`subscriptions/${subscriptionId}/dataRoamingPackages`).orWhenEmpty([]),
  dataRoamingPackageOffering: (subscriptionId: Id, packageId: Id) =>
    buildEndpoint(path`subscriptions/${subscriptionId}/dataRoamingPackages/${packageId}`),
  // The locale is passed as a query parameter, and a 404 becomes null, which the answer type also
  // allows.
  checkBarringServicesForDataRoamingPackage: (subscriptionId: Id, localeIdentifier: string) =>
    buildEndpoint<DataRoamingBarring | null>(path`subscriptions/${subscriptionId}/dataroamingpackages/checkservices`, {
      localeIdentifier,
    }).withNullOn404(),
  setLanguage: (localeIdentifier: string) =>
    buildEndpoint(path`settings/language?localeIdentifier=${localeIdentifier}`),
  subscriptionHasSelfServiceUserConnection: (subscriptionId: Id) =>
    buildEndpoint<boolean>(path`subscriptions/${subscriptionId}/user/hasconnection`).neverEmpty(),
  subscriptionInfo: (subscriptionId: Id) =>
    buildEndpoint<SubscriptionInfo>(apiUrls.subscriptionInfo(subscriptionId)).neverEmpty(),
  subscriptionServices: (subscriptionId: Id) =>
    buildEndpoint<ServiceCategories>(apiUrls.subscriptionServices(subscriptionId)).neverEmpty(),
  // Reading uses the unversioned path, while updateSubscriptionUser below uses v2 and has another
  // answer type, so the two cannot share one endpoint.
  getSubscriptionUser: (subscriptionId: Id) =>
    buildEndpoint<SubscriptionUser>(path`subscriptions/${subscriptionId}/user`),
  updateSubscriptionUser: (subscriptionId: Id) =>
    buildEndpoint<PutV2SubscriptionsBySubscriptionIdUserApiResponse>(path`v2/subscriptions/${subscriptionId}/user`),
  subscriptionUserAddress: (subscriptionId: Id) => buildEndpoint(path`subscriptions/${subscriptionId}/user/address`),
  topups: (subscriptionId: Id) => buildEndpoint<TopUp[]>(path`subscriptions/${subscriptionId}/topUps`).orWhenEmpty([]),
  // This URL is a fixed string without an id, so the request itself does not name the user; it
  // carries the access token.
  user: () => buildEndpoint<LoginUser>(apiUrls.user).neverEmpty(),
  // The hook is tied to POST, so other methods on this endpoint do not refresh the list. A POST
  // answered with the Valid status leads to a GET of v2/subscriptionList.
  verifySubscriptionByMsisdn: (msisdn: string) =>
    buildEndpoint(path`subscriptions/verify/${msisdn}`).onSuccess('POST', refreshListWhenValid),
  // Uses the same hook as the lookup by number, so both ways of verifying end in the same refresh.
  verifySubscriptionById: (subscriptionId: Id) =>
    buildEndpoint(path`subscriptions/${subscriptionId}/verify`).onSuccess('POST', refreshListWhenValid),
  // With true, the answer passes through soonestFirst: periods of 12 and 2 come back as 2 and 12,
  // and a null answer becomes two empty lists. With false no transform is set and the server's
  // order stays.
  agreementsDetails: (sortByRemainingPeriods: boolean) =>
    buildEndpoint('agreements/details').withTransform('GET', sortByRemainingPeriods ? soonestFirst : undefined),
  simNickNames: () => buildEndpoint<SimNickname[]>('settings/simnicknames').orWhenEmpty([]),
  // Reads the offering from a URL in apiUrls and gives null on a 404; changeOvrin above writes its
  // own path and has no such fallback.
  ovrin: (subscriptionId: Id) =>
    buildEndpoint<OvrinSubscriptionService>(apiUrls.ovrinOffering(subscriptionId)).withNullOn404(),
  canHaveTrialSubscription: (msisdn: string) => buildEndpoint(path`canhavetrial/${msisdn}`),
  giveFeedback: () => buildEndpoint('feedback/tavikgateway'),
  updateFeedback: (feedbackId: Id) => buildEndpoint(path`feedback/tavikgateway/${feedbackId}`),
  postponeInvoice: (documentId: Id) => buildEndpoint(path`invoices/${documentId}/postpone`),
  userNotifications: (localeIdentifier: string) =>
    buildEndpoint(path`notifications/user?localeIdentifier=${localeIdentifier}`),
  // The query is part of the endpoint, so id 7 gives changeownership/7?extendedModel=true. A 404
  // gives null.
  changeOwnershipBySubscriptionId: (subscriptionId: Id) =>
    buildEndpoint(path`changeownership/${subscriptionId}`, { extendedModel: true }).withNullOn404(),
  // Has the same path as the lookup by subscription id, but without extendedModel and without null
  // for a 404. A value of one or two dots makes the request reject before anything is sent.
  changeOwnershipByEncodedId: (encodedId: string) => buildEndpoint(path`changeownership/${encodedId}`),
  changeOwnershipSplit: () => buildEndpoint('changeownership/split'),
  changeOwnershipSplitApprove: (subscriptionId: Id) =>
    buildEndpoint(path`changeownership/split/${subscriptionId}/approve`),
  changeOwnershipMerge: () => buildEndpoint('changeownership/merge'),
  changeOwnershipMergeNewOwnerApprove: (subscriptionId: Id) =>
    buildEndpoint(path`changeownership/merge/${subscriptionId}/newownerapprove`),
  changeOwnershipDecline: (subscriptionId: Id) => buildEndpoint(path`changeownership/${subscriptionId}/decline`),
  subscriptionServiceActivationInfo: (subscriptionId: Id, serviceId: Id) =>
    buildEndpoint(path`subscriptions/${subscriptionId}/subscription-services/${serviceId}/activation/view`),
  subscriptionServiceViewV2: (subscriptionId: Id, serviceId: Id) =>
    buildEndpoint(path`v2/subscriptions/${subscriptionId}/subscription-services/${serviceId}/view`),
  subscriptionServiceDetail: (subscriptionId: Id, serviceId: Id) =>
    buildEndpoint<SubscriptionServiceOffering>(
      path`subscriptions/${subscriptionId}/subscription-services/${serviceId}`,
    ),
  // The order of the three ids matters, and the type checker cannot catch a swap since they share
  // one type: 7, 3 and 9 give subscriptions/7/subscription-services/3/order/9.
  subscriptionServiceOrder: (subscriptionId: Id, serviceId: Id, offeringItemId: Id) =>
    buildEndpoint(path`subscriptions/${subscriptionId}/subscription-services/${serviceId}/order/${offeringItemId}`),
  // For the customer type all, this gives faq?customerType=all. An empty answer becomes an empty
  // list.
  faq: (customerType: CustomerType) => faqFor(path`faq?customerType=${customerType}`).orWhenEmpty([]),
  namedFaq: (faqName: string, customerType: CustomerType) =>
    faqFor(path`faq/${faqName}?customerType=${customerType}`).withList(),
  faqAnswer: (answerIdOrName: Id, customerType: CustomerType) =>
    faqFor(path`faq/answers/${answerIdOrName}?customerType=${customerType}`),
  // Writes the same URL as faqAnswer does for the same text; the difference is that this one
  // accepts a string and no number.
  namedFaqAnswer: (answerName: string, customerType: CustomerType) =>
    faqFor(path`faq/answers/${answerName}?customerType=${customerType}`),
  newSubscriptionOfferingsForShop: () => buildEndpoint('shop/subscriptionOfferings'),
  cancelService: plain(apiUrls.cancelService),
  clbs: plain(apiUrls.clbs),
  commitmentperiod: plain<string | null, [Id]>(apiUrls.commitmentperiod),
  getFamilyChangeState: plain(apiUrls.getFamilyChangeState),
  hasBusinessAccess: plain<CompanyAccess, [Id]>(apiUrls.hasBusinessAccess),
  notifyMissingMbbSub: plain(apiUrls.notifyMissingMbbSub),
  payasYouGo: plain(apiUrls.payasYouGo),
  personalizedTip: plain(apiUrls.personalizedTip),
  personalizedTipComplete: plain(apiUrls.personalizedTipComplete),
  saveSubscriptionUserName: plain(apiUrls.saveSubscriptionUserName),
  toggleService: plain(apiUrls.toggleService),
  updateOwner: plain(apiUrls.updateOwner),
  activateSIM: plain(apiUrls.activateSIM),
  dismissNotification: plain(apiUrls.dismissNotification),
  dismissPersonalizationNotification: plain(apiUrls.dismissPersonalizationNotification),
  secondarySimAvailability: plain<SecondarySimAvailability, [Id]>(apiUrls.secondarySimAvailability),
  // Shares its URL with orderSecondarySim above. This one adds the list type and the empty-list
  // fallback, which suit reading and not ordering.
  secondarySimServices: (subscriptionId: Id) =>
    buildEndpoint<SecondarySimService[]>(apiUrls.secondarySimServices(subscriptionId)).orWhenEmpty([]),
  simCard: (subscriptionId: Id) => buildEndpoint<SimCardInfo[]>(apiUrls.simCard(subscriptionId)).orWhenEmpty([]),
  esims: (subscriptionId: Id) => buildEndpoint<ESimInfo[]>(apiUrls.getEsims(subscriptionId)).orWhenEmpty([]),
  agreementDownpaymentsDetail: plain(apiUrls.agreementDownpaymentsDetail),
  agreementEquipmentUpgradeDetail: plain(apiUrls.agreementEquipmentUpgradeDetail),
  // Allows 12,000 ms, or 12 seconds, and asks for the answer as text. Status 409, Conflict, is
  // declared as an expected outcome.
  bankIdStart: () =>
    buildEndpoint(apiUrls.bankIdStart()).withOptions({ timeout: 12_000, takesText: true }).withExpectedStatuses([409]),
  childCustomers: (customerId: Id) =>
    buildEndpoint<ChildCustomer[]>(apiUrls.childCustomers(customerId)).orWhenEmpty([]),
  // An empty answer becomes an object without fields, so callers can read a field without a null
  // check but must expect undefined, whatever the type says.
  customerSubInfo: (subscriptionId: Id) =>
    buildEndpoint<SubscriptionCustomer>(apiUrls.customerSubInfo(subscriptionId)).orWhenEmpty({}),
  getAvailableDataPlans: (subscriptionId: Id) =>
    buildEndpoint<number[]>(apiUrls.getAvailableDataPlans(subscriptionId)).orWhenEmpty([]),
  getCustomerDeliveryAddresses: (customerId: Id) =>
    buildEndpoint<DeliveryAddress[]>(apiUrls.getCustomerDeliveryAddresses(customerId)).withList(),
  getValueAddedServicesForCustomer: () =>
    buildEndpoint<ValueAddedService[]>(apiUrls.getValueAddedServicesForCustomer).orWhenEmpty([]),
  pastMonthsUsage: (subscriptionId: Id) =>
    buildEndpoint<DataUsageMonth[]>(apiUrls.pastMonthsUsage(subscriptionId)).orWhenEmpty([]),
  receivedGiftsHistory: (subscriptionId: Id) =>
    buildEndpoint<ReceivedGift[]>(apiUrls.receivedGitsHistory(subscriptionId)).orWhenEmpty([]),
  subscriptionAdmins: (subscriptionId: Id) =>
    buildEndpoint<Administrator[]>(apiUrls.subscriptionAdmins(subscriptionId)).withList(),
  subscriptionOwnerCanGift: plain<OwnerDonorStatus, [Id]>(apiUrls.subscriptionOwnerCanGift),
  subscriptionSimcardCodes: plain<SimCardCodes, [Id, string]>(apiUrls.subscriptionSimcardCodes),
  usageDetails: plain<UsageDetailList, Parameters<typeof apiUrls.usageDetails>>(apiUrls.usageDetails),

  // No screen uses the ones below.
  canViewConsents: plain(apiUrls.canViewConsents),
  cancelSecondarySim: plain(apiUrls.cancelSecondarySim),
  changeCustomerAddress: plain(apiUrls.changeCustomerAddress),
  changePhoneBookDisplay: (subscriptionId: Id, display: boolean) =>
    buildEndpoint(path`subscriptions/${subscriptionId}/user/phonebook?display=${display}`),
  // Goes through changeSubscriptionV2, which puts the offering into the query and encodes it, so
  // that a&b becomes a%26b and does not start a second parameter.
  changeSubscription: (subscriptionId: Id, offeringId: Id) =>
    buildEndpoint(apiUrls.changeSubscriptionV2(subscriptionId, offeringId)),
  changeVoiceSubscriptionCallOutEmoji: plain(apiUrls.changeVoiceSubscriptionCallOutEmoji),
  consentsUpdate: plain(apiUrls.consentsUpdate),
  consentsV2: plain(apiUrls.consentsV2),
  deleteAbsence: (subscriptionId: Id) => buildEndpoint(path`duvureduveve/${subscriptionId}/absence`),
  freevoice: (subscriptionId: Id) => buildEndpoint(path`subscriptions/${subscriptionId}/freevoice`),
  freshchatSettings: plain(apiUrls.freshchatSettings),
  getFamily: plain(apiUrls.getFamily),
  giftingHistory: plain(apiUrls.giftingHistory),
  historicalUsage: plain(apiUrls.historicalUsage),
  historicalUsageSummaries: plain(apiUrls.historicalUsageSummaries),
  initializeDefaultSpeedChoices: () => buildEndpoint('settings/speedchoices'),
  installmentAgreements: () => buildEndpoint('phones/downpayments'),
  logisticOrders: plain(apiUrls.logisticOrders),
  offeringCapabilities: (subscriptionId: Id, offeringId: Id) =>
    buildEndpoint(path`subscriptions/${subscriptionId}/offerings/${offeringId}/capabilities`),
  // Concerns an offering for an existing subscription, so it needs both ids; newOfferingDetails
  // above takes the offering alone.
  changeOfferingDetails: (subscriptionId: Id, offeringId: Id) =>
    buildEndpoint(path`subscriptions/${subscriptionId}/change/subscriptionOfferings/${offeringId}`),
  changeOfferings: (subscriptionId: Id) => buildEndpoint(path`subscriptions/${subscriptionId}/change/offerings`),
  orderValueAddedService: plain(apiUrls.orderValueAddedService),
  portingDatesForSubscription: plain(apiUrls.portingDatesForSubscription),
  postponeNextPasswordCheck: plain(apiUrls.postponeNextPasswordCheck),
  voiceRoamingPackages: plain(apiUrls.voiceRoamingPackages),
  saveEmoji: plain(apiUrls.saveEmoji),
  saveNickname: plain(apiUrls.saveNickname),
  saveSubscriptionOrder: () => buildEndpoint('settings/subscriptionorder'),
  // Like deleteAbsence and setNoAnswerTimeLimit, this path starts with duvureduveve and not with
  // subscriptions.
  setDisplayNumber: (subscriptionId: Id) => buildEndpoint(path`duvureduveve/${subscriptionId}/displaynumber`),
  setFamilyOnboardingCompleted: plain(apiUrls.setFamilyOnboardingCompleted),
  setForwardSms: plain(apiUrls.setForwardSms),
  setNoAnswerTimeLimit: (subscriptionId: Id) => buildEndpoint(path`duvureduveve/${subscriptionId}/noanswertimelimit`),
  shop: () => buildEndpoint('shop/items'),
  subscriptionSettings: plain(apiUrls.subscriptionUserSettings),
  subscriptionUserSettings: plain(apiUrls.subscriptionUserSettings),
  unfreeze: plain(apiUrls.unfreeze),
  unreadNotifications: plain(apiUrls.unreadNotifications),
  usage: plain(apiUrls.usage),
  validDonorStatus: plain(apiUrls.validDonorStatus),
  validNoAnswerTimes: plain(apiUrls.validNoAnswerTimes),
  vippsInformation: plain(apiUrls.vippsInformation),
  volteStatus: plain(apiUrls.volteStatus),
  setInvoiceEmail: () => buildEndpoint('customer/invoiceemail'),
  setInvoiceAddress: () => buildEndpoint('customer/invoiceaddress'),
  remainingTerminationFee: (subscriptionId: Id) =>
    buildEndpoint(path`subscriptions/${subscriptionId}/remainingterminationfee`),
  // The unversioned counterpart of subscriptionServiceViewV2, with the same ids in the same order.
  subscriptionServiceView: (subscriptionId: Id, serviceId: Id) =>
    buildEndpoint(path`subscriptions/${subscriptionId}/subscription-services/${serviceId}/view`),
  subscriptionServiceChange: (subscriptionId: Id, serviceId: Id) =>
    buildEndpoint(path`subscriptions/${subscriptionId}/subscription-services/${serviceId}/change`),
};
