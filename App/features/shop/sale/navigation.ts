import { StackActions } from '@react-navigation/native';
import { navigationRef } from '@/foundation/navigation';
import { hasPushService } from '@/platform/push';
import { isToggleOn } from '@/session/configuration/toggles';
import { hasPushPermission } from '@/shell/push';
import type { ChosenOfferingParams, NumberParams, SaleScreens } from './screens';

type Navigation = {
  navigate<Name extends keyof SaleScreens>(name: Name, params: SaleScreens[Name]): void;
  isFocused(): boolean;
};

/** Leaves the sale for the screen that it was opened from. */
export function popToAddSubscription(): void {
  const root = navigationRef.getRootState();
  if (root) navigationRef.dispatch({ ...StackActions.pop(), target: root.key });
}

export function gotoToNextScreenAfterSelectingOffering(navigation: Navigation, params: ChosenOfferingParams): void {
  const { buyToOther = null } = params;
  if (buyToOther === null) navigation.navigate('New.Subscription.Sale.SelectBuyToWhoScreen', params);
  else if (buyToOther) navigation.navigate('New.Subscription.Sale.UserInformationScreen', params);
  else navigation.navigate('New.Subscription.Sale.ChooseSimTypeScreen', params);
}

/** A customer who orders an eSIM may want to be told when it is ready. */
async function shouldAskForPush(esimSelected: boolean): Promise<boolean> {
  if (!esimSelected || !hasPushService()) return false;
  try {
    return (await isToggleOn('enablePushNotifications')) && !(await hasPushPermission());
  } catch {
    return false;
  }
}

/** The way on once the number, and the day of a number that is moved here, are settled. */
export async function gotoNextScreenAfterNumber(navigation: Navigation, params: NumberParams): Promise<void> {
  const asksForPush = await shouldAskForPush(params.esimSelected);
  // The user may have gone back, or pressed twice.
  if (!navigation.isFocused()) return;
  if (asksForPush) navigation.navigate('New.Subscription.Sale.EsimActivationRequestPushScreen', params);
  else navigation.navigate('New.Subscription.Sale.OwnerInformationScreen', params);
}
