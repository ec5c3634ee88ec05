import type { OwnershipTransfer } from '../../App/features/profile/ownership/transfer';
import type { Customer, ValueAddedService } from '../../App/session/queries/generated/customer';
import type { FamilyOverview } from '../../App/session/queries/generated/family';
import type { LogisticsOrder } from '../../App/session/queries/generated/logistics';
import type { SimNickname, VoiceWhitelist } from '../../App/session/queries/generated/settings';
import type { Price, TavikDate, ThemedImage } from '../../App/session/queries/generated/shared';
import type {
  ESimInfo,
  FreeVoiceProduct,
  GiftingHistoryItem,
  OvrinSubscriptionService,
  ReceivedGift,
  SimBindingInfo,
  SimCardInfo,
  SubscriptionListItem,
  SubscriptionServiceCost,
  SubscriptionUser,
} from '../../App/session/queries/generated/subscriptions';
import type { LoginUser } from '../../App/session/queries/generated/user';
import type { UserRole } from '../../App/session/queries/generated/vessa';
import type { Text } from '../language';
import type { VoicePackage } from './addOns';
import type { ConsentEntries } from './consents';
import type { OwnInvoice } from './invoices';
import type { ServiceSettings } from './services';

/** A notice about one subscription, at the top of its cards. */
export interface Notice {
  id: string;
  personalizationNotificationId?: string;
  heading: Text;
  text: Text;
  action: string;
  actionText?: Text;
  offeringId?: string;
  msisdn?: string;
  subscriptionId?: number;
  subscriptionServiceId?: string;
  icon?: ThemedImage;
}

/** A notice for the person who is signed in. */
export interface UserNotice {
  notificationIds: string[];
  notificationType: string;
  heading: Text;
  information?: Text;
  text: Text;
  action: string;
  actionText?: Text;
  auxiliaryData?: { tag: string };
}

/** A plan that suits how a subscription is used; the CMS presents it. */
export interface PersonalizedTip {
  personalizedTipId: number;
  toOfferingId: number;
  offeringName: string;
  monthlyFee: Price;
  suggestionId: string;
}

export type FreeVoice = Omit<FreeVoiceProduct, 'description'> & { description: Text };

export type Agreement = SimBindingInfo & { bindingExpirationDate: TavikDate };

/** Everything the operator knows of one subscription, as plain data that can be copied. */
export interface Subscription {
  record: SubscriptionListItem;
  nickname: string | null;
  emoji: string;
  order?: number;
  /** Bytes of the plan itself, whatever has been added or given away. */
  planData: number;
  costs: SubscriptionServiceCost[];
  /** Last day of the commitment. */
  commitmentPeriod: string | null;
  simBinding: Agreement | null;
  esims: ESimInfo[];
  ovrin: OvrinSubscriptionService | null;
  notices: Notice[];
  user: SubscriptionUser;
  isUserBelow16: boolean;
  networkStatus?: 'onNet' | 'offNet';
  freeVoice: FreeVoice | null;
  allowedNumbers: VoiceWhitelist | null;
  // Settings, SIM cards, voice packages and gifts are made when they are first asked for.
  settings?: ServiceSettings;
  simCards?: SimCardInfo[];
  /** Ordered by post, and not there yet. */
  sentSimCards?: SimCardInfo[];
  voicePackages?: VoicePackage[];
  gifts?: { given: GiftingHistoryItem[]; received: ReceivedGift[] };
  /** The last change of plan that was ordered. */
  planChangedAt?: Date;
  portingChangedAt?: Date;
  /** The day that its SIM card comes by post, before which its number can't move here. */
  simCardDay?: string;
  tip?: PersonalizedTip;
  /** Calls besides the usual ones in this month, the last one and so on. */
  callsByMonth?: number[];
}

interface InstalmentPlan {
  agreementNumber: string;
  imei: string;
  deviceDescription: string;
  originalNumberOfPeriods: number;
  startDate: string;
  endDate: string;
  originalAmount: Price;
  remainingAmount: Price;
  periodAmount: Price;
}

export interface Agreements {
  equipmentUpgradeAgreements: (InstalmentPlan & {
    customerNumber: string;
    remainingNumberOfPeriodsUntilUpgrade: number;
    canUpgrade: boolean;
    hasInsurance: boolean;
    accessoryKit?: { amount: Price; servicePeriodInMonths: number };
  })[];
  downPaymentAgreements: (InstalmentPlan & { remainingNumberOfPeriods: number; isTerminatedPrematurely: boolean })[];
}

export interface DemoCustomer {
  key: string;
  /** One line for the sign-in page. */
  shows: Text;
  user: LoginUser;
  customer: Customer | null;
  subscriptions: Subscription[];
  /** Not the customer's yet: each joins the list when its number is confirmed with a code. */
  addable: Subscription[];
  userRoles: UserRole[];
  userNotices: UserNotice[];
  /** How many of the holiday's gifts are left; undefined for customers whom the campaign leaves out. */
  holidayGifts?: number;
  family: FamilyOverview | null;
  addOnServices: ValueAddedService[];
  agreements: Agreements;
  /** Orders that are sent by post. */
  parcels?: LogisticsOrder[];
  /** Changes of owner that the customer is a party to. */
  transfers?: {
    record: OwnershipTransfer;
    /** Names the change of owner in links. */
    encodedId?: string;
    /** The subscription that the customer takes over. */
    subscription?: Subscription;
  }[];
  // Invoices and consents are made when they are first asked for.
  invoices?: OwnInvoice[];
  consents?: ConsentEntries;
  simNicknames?: SimNickname[];
  /** By this id the chat goes on with the customer's last conversation. */
  chatRestoreId?: string;
  mustUpdateIdentity: boolean;
  /** The customer's name by BankID, where that in her record is out of date. */
  nameInRegistry?: { firstName: string; lastName: string };
  /** Claims of the id token that steer the first screens after a sign-in. */
  claims: { subscription_id?: number; numberOfOccurrencesOfPasswordInDataBreach?: number };
}
