import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { Address } from '@/foundation/records';

/** The person's own screens, with what each is told. */
export type ProfileScreens = {
  Profile: undefined;
  ChangeEmail: undefined;
  ChangeContactNumber: undefined;
  ManageTwoFactorLoginScreen: undefined;
  DeleteUserProfileScreen: undefined;
  Consents: undefined;
  Reservations: undefined;
  WidgetSettings: undefined;
  /** `onChange` leads the customer on once the password has been changed. */
  ChangePassword: { onChange?: () => unknown } | undefined;
  UnsafePasswordInfo: { numberOfOccurrencesInBreaches: number };
  ChangeCustomerAddress: { navFirstTitle?: string } | undefined;
  ChangeCustomerAddressConfirm: { legalAddress: Address; updateInvoiceAddress: boolean };
};

export type ProfileScreenProps<Name extends keyof ProfileScreens> = NativeStackScreenProps<ProfileScreens, Name>;
