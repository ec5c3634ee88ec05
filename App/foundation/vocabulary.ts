/** Value sets of the self-service API, as they are sent, and of the app itself, also those that no screen reads. */
type ValueOf<T> = T[keyof T];

// Subscription and customer

export const subscriptionStatuses = [
  'assigning',
  'invalidStatus',
  'active',
  'terminating',
  'terminated',
  'changePending',
  'modifyPending',
  'terminatePending',
  'undoTerminatePending',
  'suspended',
  'frozen',
  'lostStolenFrozen',
  'unknown',
] as const;
export type SubscriptionStatus = (typeof subscriptionStatuses)[number];

export const ProductType = { Voice: 'voice', MBB: 'mbb', M2M: 'm2m' } as const;
export type ProductType = ValueOf<typeof ProductType>;
export const SubscriptionType = {
  Regular: 'regular',
  Nesto: 'nesto',
  Nubo: 'nubo',
  Varo: 'varo',
  Unknown: 'unknown',
  TavikPlus: 'tavikPlus',
  Weekly: 'weekly',
  Unlimited: 'unlimited',
} as const;
export type SubscriptionType = ValueOf<typeof SubscriptionType>;
export const SubscriptionTypeName = { MbbWeekly: 'MBB Weekly' } as const;
export type SubscriptionTypeName = ValueOf<typeof SubscriptionTypeName>;
export const CustomerType = { Private: 0, Business: 1, ComboPrivateBusiness: 2 } as const;
export type CustomerType = ValueOf<typeof CustomerType>;
export const RolloverGiftingCapabilities = {
  DonateAndReceive: 'donateAndReceive',
  DonateOnly: 'donateOnly',
  ReceiveOnly: 'receiveOnly',
  None: 'none',
} as const;
export type RolloverGiftingCapabilities = ValueOf<typeof RolloverGiftingCapabilities>;
export const EuDataQuota = {
  IncludedInMainQuota: 'includedInMainQuota',
  SeparateQuota: 'separateQuota',
  NoQuota: 'noQuota',
} as const;
export type EuDataQuota = ValueOf<typeof EuDataQuota>;
export const IpAddressType = {
  Dynamic: 'dynamic',
  Static: 'static',
  ClosedNetDynamic: 'closedNetDynamic',
  ClosedNetStatic: 'closedNetStatic',
} as const;
export type IpAddressType = ValueOf<typeof IpAddressType>;
export const PhoneBookVisibility = { Visible: 'visible', AddressHidden: 'addressHidden', Hidden: 'hidden' } as const;
export type PhoneBookVisibility = ValueOf<typeof PhoneBookVisibility>;
export const ChangeSubscriptionUserMessageType = { Address: 0, User: 1, Phonebook: 2 } as const;
export type ChangeSubscriptionUserMessageType = ValueOf<typeof ChangeSubscriptionUserMessageType>;

// Permissions and eligibility

export const Permission = {
  notAllowed: 'notAllowed',
  missingRole: 'missingRole',
  cannotChangePrioritySubscription: 'cannotChangePrioritySubscription',
  notAllowedWhenImpersonating: 'notAllowedWhenImpersonating',
  noMoreChangesAllowed: 'noMoreChangesAllowed',
  invalidSubscriptionStatus: 'invalidSubscriptionStatus',
  insufficientRemainingCredit: 'insufficientRemainingCredit',
  allowed: 'allowed',
  notAllowedDueToAgeRestriction: 'notAllowedDueToAgeRestriction',
  notAllowedDueToSubscriptionRequirement: 'notAllowedDueToSubscriptionRequirement',
  needsBankIdVerification: 'needsBankIdVerification',
} as const;
export type Permission = ValueOf<typeof Permission>;
export const EligibilityReason = {
  eligible: 'eligible',
  missingUserRole: 'missingUserRole',
  unsupportedProductType: 'unsupportedProductType',
  invalidSubscriptionStatus: 'invalidSubscriptionStatus',
  cannotChangePrioritySubscription: 'cannotChangePrioritySubscription',
  cannotChangeSharedSubscription: 'cannotChangeSharedSubscription',
} as const;
export type EligibilityReason = ValueOf<typeof EligibilityReason>;
export const ServiceAvailability = {
  Available: 'available',
  NotAvailable: 'notAvailable',
  NotAvailableDueToSubscriptionSize: 'notAvailableDueToSubscriptionSize',
  NotAvailableDueToNesto: 'notAvailableDueToNesto',
  NotAvailableDueToSubscriptionType: 'notAvailableDueToSubscriptionType',
} as const;
export type ServiceAvailability = ValueOf<typeof ServiceAvailability>;

// Products, offerings and orders

export const OfferingType = {
  Regular: 'regular',
  Nubo: 'nubo',
  Varo: 'varo',
  NuboPluss: 'nuboPluss',
  TavikPluss: 'tavikPlus',
  TavikLite: 'tavikLite',
  Nesto: 'nesto',
  Unlimited: 'unlimited',
  UnlimitedBundle: 'unlimitedBundle',
  TavikJuniorPremium: 'tavikJuniorPremium',
} as const;
export type OfferingType = ValueOf<typeof OfferingType>;
export const OfferingVariantType = { None: 'none', SimBinding: 'simBindingAgreement' } as const;
export type OfferingVariantType = ValueOf<typeof OfferingVariantType>;
export const CapabilityType = { SimBinding: 'simBindingAgreement', None: 'none' } as const;
export type CapabilityType = ValueOf<typeof CapabilityType>;
export const SimBindingProperty = {
  BindingPeriodInMonths: 'bindingPeriodInMonths',
  DiscountIncludingVAT: 'discountIncludingVAT',
  InitialBreakageFeeIncludingVAT: 'initialBreakageFeeIncludingVAT',
  InitialBreakageFeeDiscountPartIncludingVAT: 'initialBreakageFeeDiscountPartIncludingVAT',
  InitialBreakageFeeAdministrationPartIncludingVAT: 'initialBreakageFeeAdministrationPartIncludingVAT',
} as const;
export type SimBindingProperty = ValueOf<typeof SimBindingProperty>;
export const SimBindingToggle = { WithoutSimBinding: 1, WithSimBinding: 2 } as const;
export type SimBindingToggle = ValueOf<typeof SimBindingToggle>;
export const ReadMoreValues = { Simbinding: 'Ravizared' } as const;
export type ReadMoreValues = ValueOf<typeof ReadMoreValues>;
export const ProductState = {
  Active: 'active',
  Assigning: 'assigning',
  Updating: 'updating',
  Terminating: 'terminating',
  Terminated: 'terminated',
  Barred: 'barred',
  ActiveUntilEndDate: 'activeUntilEndDate',
  Unknown: 'unknown',
} as const;
export type ProductState = ValueOf<typeof ProductState>;
export const SubscriptionServiceType = {
  Topup: 'topup',
  Ovrin: 'ovrin',
  RoamingPackage: 'roamingPackage',
  Tiered: 'tiered',
} as const;
export type SubscriptionServiceType = ValueOf<typeof SubscriptionServiceType>;
export const VoiceRoamingPackageOperation = { Order: 'order', Cancel: 'cancel', Switch: 'switch' } as const;
export type VoiceRoamingPackageOperation = ValueOf<typeof VoiceRoamingPackageOperation>;
export const OrderableState = { ordering: 'ordering', cancelling: 'cancelling' } as const;
export type OrderableState = ValueOf<typeof OrderableState>;
export const PendingLogisticOrderStatus = {
  Processing: 'isProcessing',
  Sent: 'isSent',
  Complete: 'isComplete',
  Cancelled: 'isCancelled',
  Unknown: 'unknown',
} as const;
export type PendingLogisticOrderStatus = ValueOf<typeof PendingLogisticOrderStatus>;

// Services

export const ServiceStatus = {
  inactive: 'inactive',
  active: 'active',
  assigning: 'assigning',
  terminated: 'terminated',
  terminating: 'terminating',
} as const;
export type ServiceStatus = ValueOf<typeof ServiceStatus>;
export const ServiceAttributes = {
  email: 'email',
  phone: 'phone',
  seconds: 'seconds',
  cpaLimit: 'cpaLimit',
  forwardSmsToSorbel: 'forwardSmsToSorbel',
  forwardOutgoingSmsToEmail: 'forwardOutgoingSmsToEmail',
  forwardIncomingSmsToEmail: 'forwardIncomingSmsToEmail',
  forwardIncomingSmsToMsisdn: 'forwardIncomingSmsToMsisdn',
  ipAddress: 'ipAddress',
  voicemailPin: 'voicemailPin',
} as const;
export type ServiceAttributes = ValueOf<typeof ServiceAttributes>;
export const ServiceTypes = {
  MobileServices: 'mobileServices',
  BarringServices: 'barringServices',
  AdditionalServices: 'additionalServices',
  DuvureduveveServices: 'duvureduveveServices',
} as const;
export type ServiceTypes = ValueOf<typeof ServiceTypes>;
export const ServiceType = {
  AdditionalServices: 'additionalServices',
  BarringServices: 'barringServices',
  MobileServices: 'mobileServices',
} as const;
export type ServiceType = ValueOf<typeof ServiceType>;

// Usage and costs

export const Category = { voice: 'voice', data: 'data', smsAndMms: 'smsAndMms', services: 'services' } as const;
export type Category = ValueOf<typeof Category>;
export const Region = { international: 'international', domestic: 'domestic' } as const;
export type Region = ValueOf<typeof Region>;
export const CounterTypes = { Default: 0, Data: 1, DataForcedGB: 2, Percentage: 3, Minutes: 4, Sms: 5 } as const;
export type CounterTypes = ValueOf<typeof CounterTypes>;

// Data gifting

export const GiftingContext = {
  number: 'number',
  phonebook: 'phonebook',
  history: 'history',
  suggestion: 'suggestion',
  deepLink: 'deepLink',
  requestReply: 'request_reply',
  owner: 'owner',
} as const;
export type GiftingContext = ValueOf<typeof GiftingContext>;
export const GiftingStatus = {
  notEnoughData: 'notEnoughData',
  invalidNumber: 'invalidNumber',
  valid: 'valid',
} as const;
export type GiftingStatus = ValueOf<typeof GiftingStatus>;

// Invoices and customer

export const InvoiceType = {
  NotSelected: '',
  Paper: 'paper',
  Email: 'email',
  Efaktura: 'eFaktura',
  Suppress: 'suppress',
} as const;
export type InvoiceType = ValueOf<typeof InvoiceType>;
export const InvoicesRetrievalStatus = {
  error: 'error',
  noInvoice: 'noInvoice',
  noInvoiceOwner: 'noInvoiceOwner',
} as const;
export type InvoicesRetrievalStatus = ValueOf<typeof InvoicesRetrievalStatus>;
export const CustomerRetrievalStatus = { error: 'error', noCustomer: 'noCustomer' } as const;
export type CustomerRetrievalStatus = ValueOf<typeof CustomerRetrievalStatus>;

// SIM cards and porting

export const SimcardActivationResponses = {
  Success: 200,
  MissingMalformedOrMissing: 400,
  Unathorized: 401,
  NotSubscriptionUser: 403,
  InvalidICC: 404,
  ConflictingOrder: 409,
} as const;
export type SimcardActivationResponses = ValueOf<typeof SimcardActivationResponses>;
export const PortingAvailableDatesResult = {
  NotAllowed: 'notAllowed',
  MissingRole: 'missingRole',
  SubscriptionNotPortingIn: 'subscriptionNotPortingIn',
  CurrentPortingTimeTooCloseInTime: 'currentPortingTimeTooCloseInTime',
  PortingTimeRecentlyChanged: 'portingTimeRecentlyChanged',
  Ok: 'ok',
} as const;
export type PortingAvailableDatesResult = ValueOf<typeof PortingAvailableDatesResult>;
export const PortingChangeResult = {
  NotPossible: 'notPossible',
  TemporaryNotPossible: 'temporaryNotPossible',
  Accepted: 'accepted',
} as const;
export type PortingChangeResult = ValueOf<typeof PortingChangeResult>;

// Accounts, verification and sign-in

export const VerificationCodeValidationStatus = {
  Invalid: 'invalid',
  Valid: 'valid',
  Expired: 'expired',
  NumberOfTriesExceeded: 'numberOfTriesExceeded',
} as const;
export type VerificationCodeValidationStatus = ValueOf<typeof VerificationCodeValidationStatus>;
export const AddSubscriptionsResponseStatus = {
  Ok: 'ok',
  MsisdnNotFound: 'msisdnNotFound',
  Invalid: 'invalid',
} as const;
export type AddSubscriptionsResponseStatus = ValueOf<typeof AddSubscriptionsResponseStatus>;
export const AddSubscriptionResponse = {
  MsisdnNotFound: 'msisdnNotFound',
  MsisdnAssigning: 'msisdnAssigning',
  MsisdnNotActive: 'msisdnNotActive',
  Invalid: 'invalid',
  Ok: 'ok',
} as const;
export type AddSubscriptionResponse = ValueOf<typeof AddSubscriptionResponse>;
export const ChangeUsernameAndPasswordError = {
  InvalidCredentials: 'invalidCredentials',
  InvalidInput: 'invalidInput',
} as const;
export type ChangeUsernameAndPasswordError = ValueOf<typeof ChangeUsernameAndPasswordError>;
export const BankIDError = {
  UserCancelled: 'UserCancelled',
  Cancelled: 'Cancelled',
  UserWithSameSsnAlreadyExists: 'UserWithSameSsnAlreadyExists',
  BankIdPersonNotSameAsSelfServicePerson: 'BankIdPersonNotSameAsSelfServicePerson',
} as const;
export type BankIDError = ValueOf<typeof BankIDError>;
export const RegisterUserResponse = {
  DsfValidationFailed: 'dsfValidationFailed',
  SsnAlreadyRegistered: 'ssnAlreadyRegistered',
  EmailAlreadyRegistered: 'emailAlreadyRegistered',
  NoError: 'noError',
} as const;
export type RegisterUserResponse = ValueOf<typeof RegisterUserResponse>;
export const CreateUserResponse = {
  InvalidCode: 'invalidCode',
  ExpiredCode: 'expiredCode',
  NumberOfTriesExceeded: 'numberOfTriesExceeded',
  Created: 'created',
} as const;
export type CreateUserResponse = ValueOf<typeof CreateUserResponse>;
export const LogoutReason = { None: 'None', Token: 'invalidTokenAutoLogout', User: 'UserLogout' } as const;
export type LogoutReason = ValueOf<typeof LogoutReason>;

// Support

export const ContactPoint = {
  Antichurn: 'antichurn',
  SupportB2c: 'zavudUupportB2c',
  SupportB2b: 'zavudUupportB2b',
  SupportCombo: 'zavudUupportCombo',
  Help: 'help',
} as const;
export type ContactPoint = ValueOf<typeof ContactPoint>;
export const SupportChannel = { Chat: 'chat', Phone: 'phone' } as const;
export type SupportChannel = ValueOf<typeof SupportChannel>;
export const ColleagueAvailability = {
  Available: 'available',
  Absent: 'absenceRegistered',
  InCall: 'busyInCall',
  PhoneRinging: 'phoneRinging',
} as const;
export type ColleagueAvailability = ValueOf<typeof ColleagueAvailability>;
export const SwitchboardAction = { Login: 'login', Logout: 'logout' } as const;
export type SwitchboardAction = ValueOf<typeof SwitchboardAction>;
export const QueueAction = { Subscribe: 'subscribe', Unsubscribe: 'unsubscribe' } as const;
export type QueueAction = ValueOf<typeof QueueAction>;
export const SwitchableIndicatorType = { Green: 'green', Yellow: 'yellow' } as const;
export type SwitchableIndicatorType = ValueOf<typeof SwitchableIndicatorType>;

// Value sets of the app itself

export const Languages = { en: 'en-US', nb: 'nb-NO' } as const;
export type Languages = ValueOf<typeof Languages>;
export const DateFormatType = {
  ShortDate: 'ShortDate',
  Date: 'Date',
  ShortDay: 'ShortDay',
  Day: 'Day',
  DayWithTime: 'DayWithTime',
  LongDay: 'LongDay',
  LongDayWithTime: 'LongDayWithTime',
  ShortMonth: 'ShortMonth',
  Month: 'Month',
  ShortMonthName: 'ShortMonthName',
  MonthName: 'MonthName',
  Time: 'Time',
  ShortDuration: 'ShortDuration',
  Duration: 'Duration',
  LongDuration: 'LongDuration',
  Timespan: 'Timespan',
  Iso8601: 'Iso8601',
  Iso8601Date: 'Iso8601Date',
} as const;
export type DateFormatType = ValueOf<typeof DateFormatType>;
export const FontWeight = { Light: '300', Regular: '400', SemiBold: '600', Bold: '700', ExtraBold: '800' } as const;
export type FontWeight = ValueOf<typeof FontWeight>;
export const InfoBoxType = {
  Yellow: 'yellow',
  Grey: 'grey',
  Red: 'red',
  Transparent: 'transparent',
  White: 'white',
} as const;
export type InfoBoxType = ValueOf<typeof InfoBoxType>;
export const VarededuMood = {
  None: 'none',
  Blink: 'blink',
  Grinning: 'grinning',
  Hearteyes: 'hearteyes',
  Hearteyes2: 'hearteyes2',
  Kissing: 'kissing',
  Kissing2: 'kissing2',
  Laughing: 'laughing',
  Nervous: 'nervous',
  Pensive: 'pensive',
  Smiling: 'smiling',
  Worried: 'worried',
} as const;
export type VarededuMood = ValueOf<typeof VarededuMood>;
export const ActionButtonType = { Regular: 0, Link: 1 } as const;
export type ActionButtonType = ValueOf<typeof ActionButtonType>;
export const NativeContactsPermission = {
  Unknown: 'undefined',
  Authorized: 'authorized',
  Denied: 'denied',
  AndroidAuthorized: 'granted',
} as const;
export type NativeContactsPermission = ValueOf<typeof NativeContactsPermission>;

// Further value sets of the server

export const AgreementType = { EquipmentUpgrade: 'equipmentUpgrade', DownPayment: 'downPayment' } as const;
export type AgreementType = ValueOf<typeof AgreementType>;
export const PaymentFrequency = { OneTime: 'oneTime', Monthly: 'monthly' } as const;
export type PaymentFrequency = ValueOf<typeof PaymentFrequency>;
export const CapabilityActivationType = { Offering: 'offering' } as const;
export type CapabilityActivationType = ValueOf<typeof CapabilityActivationType>;
export const CapabilityValueType = { Boolean: 'boolean', String: 'string', Number: 'number' } as const;
export type CapabilityValueType = ValueOf<typeof CapabilityValueType>;
export const CampaignId = { TavikUngOvrinIncl2M: 'tavikUngOvrinIncl2M' } as const;
export type CampaignId = ValueOf<typeof CampaignId>;
export const OvrinOperation = { Unknown: 0, Order: 1, Cancel: 2 } as const;
export type OvrinOperation = ValueOf<typeof OvrinOperation>;
export const orderOperation = { Unknown: 0, Order: 1, Cancel: 2 } as const;
export type orderOperation = ValueOf<typeof orderOperation>;
export const OrderSuccessType = { Unknown: 0, Regular: 1, Special: 2 } as const;
export type OrderSuccessType = ValueOf<typeof OrderSuccessType>;
