import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { Offering } from '@/features/plans';
import type { Address, Price, SubscriptionListItem } from '@/foundation/records';
import type { SimBindingInfo } from '@/session/queries/generated/subscriptions';
import type { ActivationScreens } from './activation/screens';
import type { SecondarySimOrder, SimType } from './secondary/order';
import type { SecondarySimAvailability, SecondarySimService, SimCardInfo } from './simCards/simCard';

type OneSimCard = { subscription: SubscriptionListItem; simCard: SimCardInfo };
type ReplacedByEsim = {
  subscriptionId: number;
  simServiceType: string;
  msisdn: string;
  /** The ICC of the SIM that is replaced. */
  replaced: string;
};
/** `simCards` are all that the subscription has before the order, so that the new SIM can be told from them. */
type BeforeAnotherSim = { subscription: SubscriptionListItem; simCards: SimCardInfo[] };
/** For another phone than the one in the user's hand. */
type ToOthers = { toOthers: boolean };

/** A postal address with the name of whoever it belongs to. */
export type NamedAddress = Address & { name: string };

/** The screens around SIM cards, with what each is told. */
export type SimScreens = ActivationScreens & {
  'Subscription.Details.SimCards': { subscriptionId?: number } | undefined;
  SecondarySimInfoScreen: OneSimCard & { typeName: string };
  ChangeSimNicknameScreen: {
    msisdn: string;
    typeName: string;
    nickname?: string;
  };
  ChangeSmsForwardingScreen: { subscription: SubscriptionListItem; serviceId: string };
  ChangeSmsForwardingConfirm: { subscriptionId: number; serviceId: string; forwardSms: boolean };

  RecentlyActivatedEsimWarningScreen: OneSimCard & { type: 'order' | 'activate'; nickname?: string };
  ReplacementSimScreen: OneSimCard;
  OrderNewSimChooseTypeScreen: OneSimCard & { location: 'thisPhone' | 'otherPhone' };
  ActivateNewSimChooseTypeScreen: OneSimCard & { simNickname?: string };
  OrderReplacementSIMScreen: OneSimCard;
  OrderReplacementSimConfirm: {
    subscriptionId: number;
    simCard: SimCardInfo;
    isCustomAddress: boolean;
    customAddress?: NamedAddress;
  };
  ActivateReplacementPsimScreen: {
    simCard: SimCardInfo;
    selectedSubscription: SubscriptionListItem;
    nickname?: string;
  };
  ReplacementEsimCheckPhoneSupportScreen: ReplacedByEsim;
  ReplacementEsimInfoScreen: ReplacedByEsim & ToOthers & { skipPhoneSupportCheck: boolean };
  ReplacementEsimConfirmScreen: ReplacedByEsim & ToOthers & { isOrdered?: boolean };

  OrderSecondarySimChooseSimTypeScreen: BeforeAnotherSim & {
    secondarySimServices: SecondarySimService[];
    secondarySimAvailability: SecondarySimAvailability;
  };
  OrderSecondarySimScreen: BeforeAnotherSim & {
    secondarySimService: SecondarySimService;
    orderForWatch: boolean;
  };
  OrderSecondarySimConfirmScreen: BeforeAnotherSim & {
    secondarySimService: SecondarySimService;
    postData: SecondarySimOrder;
    simType: SimType;
    /** What the order calls the SIM. */
    name: string;
  };
  CancelSecondarySimScreen: { subscription: SubscriptionListItem; serviceId: string; icc: string; typeName: string };
  CancelSecondarySimConfirmScreen: { subscriptionId: number; serviceId: string; icc: string };

  SimBinding: { subscriptionId?: number; isDirectLinkForRenewal?: boolean } | undefined;
  SimBindingSelectOfferingToRebindScreen: { subscription: SubscriptionListItem; simBinding: SimBindingInfo };
  SimBindingRebindConfirmScreen: {
    subscription: SubscriptionListItem;
    planName: string;
    price: Price;
    offeringId: string;
    /** When the plan changes with the renewal. */
    newOffering?: Offering;
  };
};

export type SimScreenProps<Name extends keyof SimScreens> = NativeStackScreenProps<SimScreens, Name>;
