import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type {
  SubscriptionListItem,
  SubscriptionListService,
  SubscriptionServiceOfferingItem,
} from '@/foundation/records';
import type { VoiceWhitelist } from '@/session/queries/generated/settings';
import type { Billshock, PayAsYouGoStatus, ServiceCategories } from '@/session/queries/generated/subscriptions';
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
  /** `substitutionCode` names a single service, `mutexType` a group of which only one can be on. */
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
  /**
   * Cost control as the screen before knows it. Never the other services, whose values include a PIN: browsers keep
   * what a screen was given after it has closed, for their Forward button.
   */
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
