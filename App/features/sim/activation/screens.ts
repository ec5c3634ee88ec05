import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { EsimInfo } from '@/session/state/eSimOrders';
import type { ExistingSimType } from '@/session/state/internalFlags';

type Order = { subscriptionId: number; eSimInfo: EsimInfo };
type OrderOfUser = Order & {
  subscriptionUsername: string;
  /** Of the SIM itself where that is known: a data SIM has a number of its own. */
  msisdn: string;
};
type OrderForThisPhone = Order & {
  /** What the phone in the user's hand holds now. */
  existingSimType: ExistingSimType;
};

/** The way from an eSIM order to an activated eSIM, with what each screen is told. */
export type ActivationScreens = {
  EsimUsageLocationScreen: OrderOfUser;
  SimTypeSelectionScreen: Order;
  RemoveSimScreen: OrderForThisPhone;
  SkipRemoveSimScreen: OrderForThisPhone;
  ChooseCorrectSimInSettingsScreen: OrderForThisPhone;
  ActivateEsimScreen: OrderForThisPhone;
  ActivateEsimQrCodeScreen: OrderOfUser & { location: 'thisPhone' | 'otherPhone' | 'otherDevice' };
};

export type ActivationScreenProps<Name extends keyof ActivationScreens> = NativeStackScreenProps<
  ActivationScreens,
  Name
>;
