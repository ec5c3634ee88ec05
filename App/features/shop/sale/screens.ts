import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { Offering } from '@/features/plans';
import type { Address, Customer, LoginUser, SubscriptionServiceOfferingItem } from '@/foundation/records';
import type { PhoneBookVisibility } from '@/foundation/vocabulary';
import type { SubscriptionSaleSanityData } from './saleContent';

/** Who will use a subscription that somebody else orders. */
export interface UserData {
  firstname: string;
  lastname: string;
  /** dd.MM.yyyy, as typed. */
  birthdate: string;
}

export interface PhoneSetupData {
  /** An existing number is moved here. */
  isPortin: boolean;
  portedNumber?: string;
  phoneBookVisibility: PhoneBookVisibility;
}

/** By the clocks in Norway. */
export interface PortingData {
  /** yyyy-MM-dd */
  portingDate: string;
  /** HH:mm */
  portingTime: string;
}

export interface OwnerData {
  email: string;
  contactNumber: string;
  /** New customers have none that the operator knows of. */
  registredAddress?: Address;
}

export interface InvoiceData {
  isEfaktura?: boolean;
  isAvtaleGiro?: boolean;
  useEmail: boolean;
  email: string | null;
  address: Partial<Address>;
}

/** What the screens hand on, each with what it has added. */
export interface NewSubSaleParams {
  /** Nothing while the user has not said who the subscription is for. */
  buyToOther?: boolean | null;
  offering: Offering;
  sanityData: SubscriptionSaleSanityData;
  user: LoginUser;
  /** As it was when the offering was chosen; empty for somebody who is no customer yet. */
  customer: Partial<Customer>;
  simBinding: boolean;
  serviceOfferingItem: SubscriptionServiceOfferingItem | null;
  /** Only for a subscription that somebody else will use. */
  userData?: UserData;
  esimSelected: boolean;
  phoneSetupData: PhoneSetupData;
  /** Only for a number that is moved here. */
  portingData?: PortingData;
  ownerData: OwnerData;
  invoiceData: InvoiceData;
}

type Params<Fields extends keyof NewSubSaleParams> = Pick<NewSubSaleParams, Fields>;

type OfferingParams = Params<'offering' | 'sanityData' | 'user' | 'customer' | 'buyToOther'>;
export type ChosenOfferingParams = OfferingParams & Params<'simBinding' | 'serviceOfferingItem'>;
type UserParams = ChosenOfferingParams & Params<'userData'>;
type SimParams = UserParams & Params<'esimSelected'>;
export type NumberParams = SimParams & Params<'phoneSetupData' | 'portingData'>;
type OwnerParams = NumberParams & Params<'ownerData'>;
export type OrderParams = OwnerParams & Params<'invoiceData'>;

/** What is chosen on a screen is kept in its parameters, so that a browser's forward button brings it back. */
type Choosing<Known, Chosen extends keyof NewSubSaleParams> = Known & Partial<Params<Chosen>>;

export type SaleScreens = {
  'New.Subscription.Sale.OfferingListScreen':
    | { buyToOther?: boolean | null /** Opens the details of this one. */; offeringId?: number | string }
    | undefined;
  'New.Subscription.Sale.OfferingDetailScreen': Choosing<OfferingParams, 'simBinding'>;
  'New.Subscription.Sale.SelectTierScreen': Choosing<OfferingParams & Params<'simBinding'>, 'serviceOfferingItem'>;
  'New.Subscription.Sale.SelectBuyToWhoScreen': ChosenOfferingParams;
  'New.Subscription.Sale.UserInformationScreen': Choosing<ChosenOfferingParams, 'userData'>;
  'New.Subscription.Sale.ChooseSimTypeScreen': Choosing<UserParams, 'esimSelected'>;
  'New.Subscription.Sale.Sunset2GInfoScreen': SimParams;
  'New.Subscription.Sale.SelectPortingOrNewNumberScreen': Choosing<SimParams, 'phoneSetupData'>;
  'New.Subscription.Sale.PortinInformationScreen': NumberParams;
  'New.Subscription.Sale.EsimActivationRequestPushScreen': NumberParams;
  'New.Subscription.Sale.OwnerInformationScreen': Choosing<NumberParams, 'ownerData'>;
  'New.Subscription.Sale.InvoiceScreen': Choosing<OwnerParams, 'invoiceData'>;
  'New.Subscription.Sale.ConfirmModal': OrderParams;
};

type ShortName<Name> = Name extends `New.Subscription.Sale.${infer Short}` ? Short : never;

export type SaleScreenProps<Short extends ShortName<keyof SaleScreens>> = NativeStackScreenProps<
  SaleScreens,
  `New.Subscription.Sale.${Short}`
>;
