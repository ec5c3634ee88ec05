import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { Customer } from '@/session/queries/generated/customer';
import type { LoginUser } from '@/session/queries/generated/user';
import type { TransferType } from './transfer';

type Plan = { subscriptionId: number; subscriptionName: string; subscriptionMsisdn: string };

/** What the operator is told of the new owner. */
export type NewOwnerOrder = Plan & {
  transferType: TransferType;
  newOwnerName?: string;
  newOwnerMsisdn: string;
  /** Nothing for somebody who is not a customer yet. */
  customerNumber?: string;
  /** Null if the new owner has chosen nothing. */
  terminateBindings: boolean | null;
  commitmentType?: string;
};
export type OwnerOrder = Plan & { customer?: Customer; user: LoginUser; newOwnerMsisdn: string };

/** The screens of a change of owner, with what each is told. */
export type OwnershipScreens = {
  'Subscription.NewOwnerInitChangeOwnership': { subscriptionId?: number } | undefined;
  /** Links have an `encodedid` instead: it names the transfer in a form that only the operator can read. */
  'Subscription.NewOwnerApproveChangeOwnership': { subscriptionId?: number; encodedid?: string } | undefined;
  'Subscription.OwnerInitChangeOwnership': { subscriptionId?: number } | undefined;
  'Subscription.OwnerApproveChangeOwnership': { subscriptionId: number };
  'Subscription.NewOwnerChangeOwnershipConfirm': NewOwnerOrder;
  'Subscription.OwnerInitChangeOwnershipConfirm': OwnerOrder;
  'Subscription.OwnerApproveChangeOwnershipConfirm': {
    subscriptionId: number;
    subscriptionMsisdn: string;
    newOwnerName: string;
  };
  'Subscription.DeclineChangeOwnershipConfirm': {
    subscriptionId: number;
    encodedid?: string;
    isOwner: boolean;
    newOwnerName?: string;
  };
};

export type OwnershipScreenProps<Name extends string> = NativeStackScreenProps<
  OwnershipScreens,
  `Subscription.${Name}` & keyof OwnershipScreens
>;
