import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { Address, SubscriptionInfo } from '@/foundation/records';
import type { SubscriptionUserFormData, UpdateSubscriptionUserResponse } from './userUpdate';

type UserChange = { response?: UpdateSubscriptionUserResponse };

/** The screens about who uses a subscription, with what each is told. */
export type SubscriptionUserScreens = {
  'Subscription.ChangeUser': { subscriptionId: number; onSuccess?: (change: UserChange) => unknown };
  'Subscription.ChangeUserConfirm': {
    subscription: SubscriptionInfo;
    requestData: SubscriptionUserFormData;
    /** What the operator knows now, in the same form. */
    initialSubscriptionUserFormData: SubscriptionUserFormData;
    userWillBeReset: boolean;
    hasInvalidSubscriptionDuplicates: boolean;
    onOrderSuccess?: () => unknown;
    onGoBackSuccess: (change: UserChange) => unknown;
  };
  'Subscription.ChangeUserAddress': { subscriptionId: number };
  'Subscription.ChangeUserAddressConfirm': {
    subscriptionId: number;
    requestData: { address: Address };
    onGoBackSuccess: () => unknown;
    onOrderSuccess?: () => unknown;
  };
};

export type SubscriptionUserScreenProps<Name extends string> = NativeStackScreenProps<
  SubscriptionUserScreens,
  `Subscription.${Name}` & keyof SubscriptionUserScreens
>;
