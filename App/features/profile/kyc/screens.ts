import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { Customer } from '@/session/queries/generated/customer';

export type KycScreens = {
  KycDialogScreen: undefined;
  KycFormScreen: { customer: Customer };
  /** `hasUpdated` once the data is saved or confirmed. Until then the screen confirms it, unless it `hasTried` to. */
  KycResultScreen: { hasUpdated: boolean; hasTried?: boolean; error?: string };
};

export type KycScreenProps<Name extends keyof KycScreens> = NativeStackScreenProps<KycScreens, Name>;
