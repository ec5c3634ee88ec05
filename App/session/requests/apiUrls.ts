import { path } from '../http/paths';

type Id = number | string;

/** Calendar year and month of the phone's time zone; the month has no leading zero. */
const yearAndMonth = (date: Date): [year: number, month: number] => [date.getFullYear(), date.getMonth() + 1];

/** The paths of the self-service API, relative to its base address. Callers choose method, body and options. */
export const apiUrls = {
  usage: (subscriptionId: Id, localeIdentifier: string) =>
    path`subscriptions/${subscriptionId}/usage?localeIdentifier=${localeIdentifier}`,
  pastMonthsUsage: (subscriptionId: Id) => path`subscriptions/${subscriptionId}/usage/datausage`,
  getAvailableDataPlans: (subscriptionId: Id) => path`subscriptions/${subscriptionId}/availabledataplans`,
  costs: (subscriptionId: Id) => path`subscriptions/${subscriptionId}/costs`,
  validDonorStatus: (subscriptionId: Id) => path`subscriptions/${subscriptionId}/validgiftdonor`,
  simCard: (subscriptionId: Id) => path`subscriptions/${subscriptionId}/simcards`,
  subscriptionAdmins: (subscriptionId: Id) => path`subscriptions/${subscriptionId}/administrators`,
  subscriptionOwnerCanGift: (subscriptionId: Id) =>
    path`subscriptions/${subscriptionId}/subscriptionownercandonatedatatosubscription`,
  subscriptionSimcardCodes: (subscriptionId: Id, icc: string) =>
    path`subscriptions/${subscriptionId}/simcards/${icc}/codes`,
  secondarySimServices: (subscriptionId: Id) => path`subscriptions/${subscriptionId}/slavesimservices`,
  cancelSecondarySim: (subscriptionId: Id, serviceId: Id) =>
    path`subscriptions/${subscriptionId}/slavesimservices/${serviceId}`,
  setForwardSms: (subscriptionId: Id, serviceId: Id, forwardSms: boolean) =>
    path`subscriptions/${subscriptionId}/sorbelsim/${serviceId}?forwardSms=${forwardSms}`,
  customerSubInfo: (subscriptionId: Id) => path`subscriptions/${subscriptionId}/customer`,
  getCustomerDeliveryAddresses: (customerId: Id) => path`vessa/customers/${customerId}/deliveryaddresses`,
  commitmentperiod: (subscriptionId: Id) => path`subscriptions/${subscriptionId}/commitmentperiod`,
  historicalUsage: (subscriptionId: Id, date: Date, localeIdentifier: string) => {
    const [year, month] = yearAndMonth(date);
    return path`subscriptions/${subscriptionId}/usage/${year}/${month}?localeIdentifier=${localeIdentifier}`;
  },
  historicalUsageSummaries: (subscriptionId: Id, date: Date, localeIdentifier: string) => {
    const [year, month] = yearAndMonth(date);
    return path`subscriptions/${subscriptionId}/usage/${year}/${month}/summaries?localeIdentifier=${localeIdentifier}`;
  },
  dataQuota: (subscriptionId: Id) => path`v2/subscriptions/${subscriptionId}/dataquota`,
  changeSubscriptionOfferings: (subscriptionId: Id, localeIdentifier: string) =>
    path`subscriptions/${subscriptionId}/change/subscriptionOfferings?localeIdentifier=${localeIdentifier}`,
  usageDetails: (
    subscriptionId: Id,
    date: Date | undefined,
    isCurrentMonth: boolean | undefined,
    localeIdentifier: string,
  ) => {
    if (isCurrentMonth !== false || !date) {
      return path`subscriptions/${subscriptionId}/usage/details?localeIdentifier=${localeIdentifier}`;
    }
    const [year, month] = yearAndMonth(date);
    return path`subscriptions/${subscriptionId}/usage/${year}/${month}/details?localeIdentifier=${localeIdentifier}`;
  },
  giftingHistory: (subscriptionId: Id) => path`subscriptions/${subscriptionId}/giftinghistory`,
  payasYouGo: (subscriptionId: Id) => path`subscriptions/${subscriptionId}/payasyougo`,
  activateSIM: (icc: string, msisdn: string) => path`v2/simcards/${icc}/activate?msisdn=${msisdn}`,
  subscriptionInfo: (subscriptionId: Id) => path`subscriptions/${subscriptionId}`,
  changeSubscriptionV2: (subscriptionId: Id, offeringId: Id, withUpdatedUserInfo = false) =>
    withUpdatedUserInfo
      ? path`subscriptions/${subscriptionId}/change/withupdateduserinfo?offeringId=${offeringId}`
      : path`subscriptions/${subscriptionId}/change?offeringId=${offeringId}`,
  subscriptionServices: (subscriptionId: Id) => path`subscriptions/${subscriptionId}/services?includeClbs=true`,
  clbs: (subscriptionId: Id) => path`subscriptions/${subscriptionId}/services/clbs`,
  getService: (subscriptionId: Id, serviceId: Id) => path`subscriptions/${subscriptionId}/services/${serviceId}`,
  cancelService: (subscriptionId: Id, serviceId: Id) =>
    path`subscriptions/${subscriptionId}/services/${serviceId}/cancel`,
  toggleService: (subscriptionId: Id, serviceId: Id) => path`subscriptions/${subscriptionId}/services/${serviceId}`,
  hasBusinessAccess: (customerId: Id) => path`vessa/customers/${customerId}/hasaccess`,
  agreementEquipmentUpgradeDetail: (agreementId: Id) => path`agreements/equipmentupgrades/${agreementId}`,
  agreementDownpaymentsDetail: (agreementId: Id) => path`agreements/downpayments/${agreementId}`,
  unfreeze: (subscriptionId: Id) => path`subscriptions/${subscriptionId}/unfreeze`,
  bankIdStart: () => 'bankid/starturi',
  volteStatus: 'voltestatus',
  user: 'user',
  postponeNextPasswordCheck: 'user/postpone-next-password-check',
  unreadNotifications: (subscriptionId: Id, localeIdentifier: string) =>
    path`v2/notifications/subscriptions/${subscriptionId}?localeIdentifier=${localeIdentifier}`,
  dismissPersonalizationNotification: (subscriptionId: Id, personalizationNotificationId: Id) =>
    path`notifications/subscriptions/${subscriptionId}/personalization/${personalizationNotificationId}/dismiss`,
  dismissNotification: (subscriptionId: Id, notificationId: Id) =>
    path`notifications/subscriptions/${subscriptionId}/dismiss/${notificationId}`,
  receivedGitsHistory: (subscriptionId: Id) => path`subscriptions/${subscriptionId}/receivedgiftshistory`,
  voiceRoamingPackages: (subscriptionId: Id) => path`subscriptions/${subscriptionId}/roamingPackages`,
  changeCustomerAddress: (updateInvoiceAddress: boolean) =>
    path`customer/address?updateInvoiceAddress=${updateInvoiceAddress}`,
  saveSubscriptionUserName: (subscriptionId: Id) => path`subscriptions/${subscriptionId}/user/name`,
  updateOwner: 'subscriptions/owner',
  notifyMissingMbbSub: 'subscriptions/owner/mbb',
  subscriptionCapability: (subscriptionId: Id, capabilityType: string) =>
    path`subscriptions/${subscriptionId}/capabilities/${capabilityType}`,
  childCustomers: (customerId: Id) => path`vessa/customers/${customerId}/customers`,
  portingDatesForSubscription: (subscriptionId: Id) =>
    path`v2/subscriptions/${subscriptionId}/porting/availableportingdates`,
  freshchatSettings: 'settings/customerservicechat',
  getFamilyChangeState: 'family/check-new-state',
  getValueAddedServicesForCustomer: 'customer/valueaddedservices',
  orderValueAddedService: (valueAddedServiceId: string) =>
    path`customer/valueaddedservices/${valueAddedServiceId}/order`,
  cancelValueAddedService: (valueAddedServiceId: string) =>
    path`customer/valueaddedservices/${valueAddedServiceId}/cancel`,
  getConfig: 'config',
  getEsims: (subscriptionId: Id) => path`subscriptions/${subscriptionId}/esims`,
  personalizedTip: (subscriptionId: Id) => path`personalizedTips?subscriptionId=${subscriptionId}`,
  personalizedTipComplete: (tipId: Id) => path`personalizedTips/${tipId}/complete`,
  orderNewSubscription: 'v4/subscriptions',
  ovrinOffering: (subscriptionId: Id) => path`v2/subscriptions/${subscriptionId}/ovrin`,
  dismissUserNotification: 'notifications/user/dismiss',
  secondarySimAvailability: (subscriptionId: Id) => path`subscriptions/${subscriptionId}/secondary-sim-availability`,
  billshock: (subscriptionId: Id) => path`subscriptions/${subscriptionId}/billshock`,
  saveNickname: (subscriptionId: Id) => path`settings/subscriptions/${subscriptionId}/nickname`,
  saveEmoji: (subscriptionId: Id) => path`settings/subscriptions/${subscriptionId}/emoji`,
  subscriptionUserSettings: (subscriptionId: Id) => path`settings/subscriptions/${subscriptionId}`,
  validNoAnswerTimes: (subscriptionId: Id) => path`duvureduveve/${subscriptionId}/noanswertimes`,
  businessCustomerRoles: () => 'vessa/userroles',
  newSubscription: 'v3/subscriptions',
  logisticOrders: () => 'logistics',
  canViewConsents: 'consents/viewconsents',
  consentsV2: () => 'v2/consents',
  consentsUpdate: () => 'v2/consents',
  vippsInformation: (localeIdentifier: string) => path`invoices/vippsinfo?localeIdentifier=${localeIdentifier}`,
  getFamily: 'family',
  setFamilyOnboardingCompleted: (familyId: Id) => path`family/${familyId}/onboarding-completed`,
  renewSimBinding: (subscriptionId: Id) => path`subscriptions/${subscriptionId}/zurezerada/rebind`,
  changeVoiceSubscriptionCallOutEmoji: (subscriptionId: Id) =>
    path`subscriptions/${subscriptionId}/emoji/changevoicesubscriptioncallout`,
};
