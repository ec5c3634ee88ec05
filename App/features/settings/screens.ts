import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type {
  SubscriptionListItem,
  SubscriptionListService,
  SubscriptionServiceOfferingItem,
} from '@/foundation/records';
import type { VoiceWhitelist } from '@/session/api/generated/settings';
import type { Billshock, PayAsYouGoStatus, ServiceCategories } from '@/session/api/generated/subscriptions';
import type { LimitType } from './billShock/limits';
import type { VoiceWhitelistEntry } from './junior/allowedNumbers';

type OfSubscription = { subscriptionId: number };

/** The settings of a subscription, with what each screen is told. */
export type SettingsScreens = {
  SubscriptionSettings: Partial<OfSubscription> | undefined;
  SubscriptionBarring: Partial<OfSubscription> | undefined;
  SubscriptionMobileServices: OfSubscription;
  DuvureduveveSettings: OfSubscription;
  B2BAdditionalServices: OfSubscription;
  /** One service by its code, or a group of which one member can be on by its type. */
  SubscriptionSettingsDetail: OfSubscription & {
    substitutionCode?: string;
    mutexType?: string;
    navigationBackLabel?: string;
    voicemailNumber?: string;
  };
  'SubscriptionSettings.BillShock': OfSubscription & { billshock?: Billshock };
  'SubscriptionSettings.BillShock.Detail': OfSubscription & { billshock: Billshock; limitType: LimitType };
  PhoneBookScreen: OfSubscription;
  UnfreezeScreen: OfSubscription;
  UnfreezeConfirmScreen: OfSubscription;
  Personalize: OfSubscription & { title: string };
  TavikJuniorScreen: Partial<OfSubscription> | undefined;
  ChangePhoneAllowed: OfSubscription & {
    /** Nothing for a new number. */
    selectedItem: VoiceWhitelistEntry | null;
    voiceWhitelist: VoiceWhitelist;
  };
  'Subscription.Details.PayAsYouGo': OfSubscription & { payAsYouGo: PayAsYouGoStatus };
  /** What is known of cost control already. Never the other services: what a screen is told outlives it. */
  SubscriptionCostControlSettings: OfSubscription & { initialData?: Pick<ServiceCategories, 'clbsInfo'> };
  SmsCopy: OfSubscription & { substitutionCode: string };
  VoicemailPinScreen: OfSubscription & { substitutionCode: string };
  SubscriptionServiceScreen: Partial<OfSubscription> & { subscriptionServiceId: string };
  SubscriptionServiceChangeOrderConfirmScreen: {
    subscription: SubscriptionListItem;
    subscriptionService: Pick<SubscriptionListService, 'id' | 'name'>;
    /** The tier that the subscription has now. */
    currentSubscriptionService?: SubscriptionServiceOfferingItem;
    serviceOfferingItem: SubscriptionServiceOfferingItem;
    /** What the plan costs without the service. */
    subscriptionMonthlyPrice: number;
  };
};

export type SettingsScreenProps<Name extends keyof SettingsScreens> = NativeStackScreenProps<SettingsScreens, Name>;
