import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { VoiceRoamingPackageOperation } from '@/foundation/vocabulary';
import type {
  DataRoamingPackage,
  FreeVoiceProduct,
  OvrinOffering,
  OvrinProduct,
  TopUp,
  VoiceRoamingPackage,
} from '@/session/queries/generated/subscriptions';
import type { OrderableContent } from './dataRoaming/loadPackages';
import type { GiftingScreens } from './gifting/screens';
import type { OvrinEnrichment } from './ovrin/loadOvrin';

type Order = { subscriptionId: number; isBusinessSubscription: boolean };

/** Without a subscription the user chooses one. */
type OfSubscription = { subscriptionId?: number } | undefined;

/** The screens of this feature, with what each is told. */
export type DataProductScreens = GiftingScreens & {
  OvrinScreen: OfSubscription;
  'Subscription.Details.TopUp': OfSubscription;
  'Subscription.Details.VoiceRoamingPackages': OfSubscription;
  'Subscription.Details.DataRoamingPackages': OfSubscription;
  OvrinOrderConfirm: Order & {
    orderConfirmSanityEnrichment: OvrinEnrichment['orderConfirm'];
    apiData: OvrinOffering | OvrinProduct;
    /** The subscription has the product, and the customer is about to turn it off. */
    isActive: boolean;
    /** The product's state before the order; null if the subscription doesn't have the product. */
    productState: string | null;
  };
  LuskoConfirm: Order & { lusko: FreeVoiceProduct };
  'Subscription.Detail.ConfirmTopUp': Order & { topUp: TopUp; isMbbSubscription: boolean };
  'Subscription.Details.ConfirmVoiceRoamingPackage': Order & {
    voiceRoamingPackage: VoiceRoamingPackage;
    operation: VoiceRoamingPackageOperation;
  };
  'Subscription.Details.ConfirmDataRoamingPackage': Order & {
    dataRoamingPackage: DataRoamingPackage;
    orderableContent: OrderableContent;
  };
  'Subscription.Details.VoiceRoamingUsageScreen': { subscriptionId: number };
};

export type DataProductScreenProps<Name extends keyof DataProductScreens> = NativeStackScreenProps<
  DataProductScreens,
  Name
>;
