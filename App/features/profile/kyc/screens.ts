import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { Customer } from '@/session/api/generated/customer';

export type KycScreens = {
  KycDialogScreen: undefined;
  KycFormScreen: { customer: Customer };
  /** Whether the data has just been saved; otherwise it is still to be confirmed, unless that has been tried. */
  KycResultScreen: { hasUpdated: boolean; hasTried?: boolean; error?: string };
};

export type KycScreenProps<Name extends keyof KycScreens> = NativeStackScreenProps<KycScreens, Name>;
