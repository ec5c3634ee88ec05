/** Records of the self-service API that more than one part of the app reads. */
import type {
  CapabilityType,
  EligibilityReason,
  EuDataQuota,
  InvoiceType,
  IpAddressType,
  OfferingType,
  OfferingVariantType,
  Permission,
  ProductType,
  RolloverGiftingCapabilities,
  ServiceAttributes,
  ServiceStatus,
  SimBindingProperty,
  SubscriptionServiceType,
  SubscriptionStatus,
  SubscriptionType,
} from './vocabulary';

/** Kroner. */
export interface Price {
  includingVAT: number;
  excludingVAT: number;
  vatPercentage: number;
}

/** A calendar date without time of day; January is month 1. */
export interface TavikDate {
  year: number;
  month: number;
  day: number;
}

export interface Address {
  streetAddress: string;
  postCode: string;
  city: string;
}

export const emptyAddress: Address = { streetAddress: '', postCode: '', city: '' };

type ServerImage = { asset: { _ref: string } } | { url: string };

export interface SpeedCap {
  hasActiveSpeedCap: boolean;
  currentSpeedCapInMbps: number;
  speedCapWhenThrottled: number;
}

export interface DataRoamingPackageQuota {
  name: string;
  initialRoamingPackageData: number;
  remainingRoamingPackageData: number;
  isExpired: boolean;
  isEmpty: boolean;
  isSoonExpiring: boolean;
  isLowOnData?: boolean;
  /** Date and time when the package stops. */
  activeTo: string;
}

/** Data volumes in bytes. */
export interface SubscriptionDataQuota {
  totalInitialData: number;
  totalRemainingData: number;
  /** 0 to 100 */
  totalRemainingDataPercentage: number;
  totalDataUsage: number;
  initialSubscriptionData: number;
  initialRolloverData: number;
  initialTopupData: number;
  remainingTopupData: number;
  initialReceivedGiftedData: number;
  remainingReceivedGiftedData: number;
  remainingGiftableData: number;
  initialEuData: number;
  remainingEuData: number;
  showEuDataSeparately: boolean;
  initialOffNetData: number;
  consumedOffNetData: number;
  fakeInitialOffNetData: number;
  showOffNetDataSeparately: boolean;
  initialOvrinData: number;
  remainingOvrinData: number;
  hasRoamingPackage: boolean;
  dataRoamingPackages?: DataRoamingPackageQuota[];
  speedCap?: SpeedCap;
}

export interface UsageCostSums {
  domesticUsageCostSum: Price;
  internationalUsageCostSum: Price;
}

export interface SubscriptionListService {
  id: string;
  name: string;
  icon?: { lightMode: ServerImage; darkMode?: ServerImage };
  isActive: boolean;
  tier?: string;
}

/** What the list entry and the detailed record of a subscription have in common. */
interface SubscriptionIdentity {
  id: number;
  msisdn: string;
  username?: string;
  ownername?: string;
  customerNumber?: string;
  status: SubscriptionStatus;
  productType: ProductType;
  subscriptionType: SubscriptionType | typeof OfferingType.TavikJuniorPremium;
  subscriptionTypeName?: string;
  isSupportedBySelfService: boolean;
  isBusinessSubscription: boolean;
  isSubscriptionOwner: boolean;
  isSubscriptionUser: boolean;
  isPrioritySubscription: boolean;
  isSecret?: boolean;
  rolloverGiftingCapabilities?: RolloverGiftingCapabilities;
  activationDate?: string;
  portingTimeUtc?: string;
  /** 0 or absent: the plan has no upper age limit. */
  upperAgeLimit?: number;
  dataPackageSize?: number;
  isRolloverEnabled?: boolean;
}

export interface SubscriptionListItem extends SubscriptionIdentity, Partial<SubscriptionDataQuota> {
  /** The plan's name. */
  name: string;
  usageLookupFailed: boolean;
  dataLookupFailed?: boolean;
  esimReplacementEligibility?: EligibilityReason;
  services?: SubscriptionListService[];
  subscriptionEndDate?: string;
  hasOvrin?: boolean;
  isActive?: boolean;
  daysUntilNextDataCycle?: number;
  hoursUntilNextDataCycle?: number;
  usageCostSumsForCurrentMonth?: UsageCostSums;
}

export interface SubscriptionInfo extends SubscriptionIdentity {
  name?: string;
  canBeDisplayedInPhoneBook?: boolean;
  canBuyTopUps?: boolean;
  canBuyDataRoamingPackage?: boolean;
  euDataQuota?: EuDataQuota;
  ipAddress?: string;
  ipAddressType?: IpAddressType;
  deviceIMEI?: string;
  deviceDescription?: string;
}

export interface SubscriptionUserSettings {
  subscriptionId: number;
  nickname?: string | null;
  emoji?: string | null;
  /** Display position from 0; absent or negative: no position. */
  order?: number;
}

export interface UnfreezeOrder {
  subscriptionId: number;
  /** Epoch milliseconds. */
  timeOfLastOrder: number;
}

export interface ServiceViewModel {
  id: string;
  name: string;
  description?: string;
  status: ServiceStatus;
  canOrderOrCancel: Permission;
  canChange: Permission;
  canBeToggled: Permission;
  isInCostLimitingBarringServices?: boolean;
  attributes?: Partial<Record<ServiceAttributes, string | number | boolean | null>>;
  monthlyFee?: Price;
  initialFee?: Price;
}

export interface Capability {
  capability: CapabilityType;
  value?: string;
  properties?: { key: SimBindingProperty | (string & {}); value: string }[];
  /** The offering to order when the agreement is chosen. */
  activationId?: string;
}

export interface SubscriptionServiceOfferingItem {
  id: string;
  name: string;
  description?: string;
  isAssigned?: boolean;
  priceInformation?: { price: Price };
  enrichment?: { shortDescription?: string; icon?: { lightMode: ServerImage; darkMode?: ServerImage } };
}

export interface SubscriptionServiceOffering {
  id: string;
  type: SubscriptionServiceType;
  name: string;
  enrichment?: { logo?: { lightMode: ServerImage; darkMode?: ServerImage }; shortDescription?: string };
  subscriptionServiceOfferings?: SubscriptionServiceOfferingItem[];
}

/** The CMS content delivered with an offering belongs to the features that draw it. */
export interface Offering {
  id: string;
  name: string;
  offeringType: OfferingType;
  price: Price;
  isRecommended?: boolean;
  variantInfo?: { variantType: OfferingVariantType };
  capabilitiesInfo?: { offeringCapabilities?: Capability[] };
  changeInfo?: { canChange: Permission; earliestNorwegianChangeDate?: TavikDate };
  bundleInfo?: { basePrice?: Price; subscriptionServiceOfferings?: SubscriptionServiceOffering[] };
  campaignInfo?: { isCampaign: boolean; monthlyFeeAfterCampaign?: Price; campaignPeriodMonths?: number };
  eligibilityInfo?: { upperAgeLimit?: number };
  terminationInfo?: { terminationFee?: Price; subscriptionChangeWillTerminateOvrin?: boolean };
  dataVolumeInfo?: { dataVolumeInBytes?: number; hasRollover?: boolean };
}

export interface Customer {
  customerNumber?: string;
  name?: string;
  dateOfBirth?: string;
  email: string;
  customerPhoneNumber: string;
  invoiceType: InvoiceType;
  invoiceEmail: string;
  legalAddress: Address;
  invoiceAddress: Address;
  isBusinessCustomer: boolean;
}

export interface LoginUser {
  fullName: string;
  firstName: string;
  lastName: string;
  email: string;
  /** yyyy-MM-dd */
  birthDate?: string;
  registeredWithPhoneNumber?: string;
  twoFactorAuthenticationEnabled: boolean;
  isBelowLegalAge?: boolean;
}
