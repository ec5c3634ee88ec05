/*
 * Declares the parameters that each registration screen is opened with and derives a screen's
 * props from that same list, so that a change to it reaches both.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { SubscriptionListItem } from '@/foundation/records';
import type { Phone } from '../addSubscription/flow';

export type RegisterScreens = {
  'Onboarding.Register.AppIntroWizard': undefined;
  'Onboarding.Register.SubscriptionListing': undefined;
  'Onboarding.Register.SubscriptionChooseWhatsMissing': undefined;
  /** Without a subscription the user is asked for its number. */
  'Onboarding.Register.ClaimIsUser': { subscription?: SubscriptionListItem } | undefined;
  'Onboarding.Register.ClaimIsUserConfirm': Phone;
  'Onboarding.Register.RegisterSubscriptionMissing': undefined;
  'Onboarding.Register.ChangeMbbUser': { subscription: SubscriptionListItem };
};

/**
 * Takes the short name: 'ClaimIsUser' gives the props of 'Onboarding.Register.ClaimIsUser'. A name
 * outside the list leaves `never` as the route.
 */
export type RegisterScreenProps<Name extends string> = NativeStackScreenProps<
  RegisterScreens,
  `Onboarding.Register.${Name}` & keyof RegisterScreens
>;
