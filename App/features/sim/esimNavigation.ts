import { openRoute } from '@/foundation/navigation';
import { doLater } from '@/foundation/timers';
import type { EsimInfo } from '@/session/state/eSimOrders';
import type { ExistingSimType } from '@/session/state/internalFlags';
import { isIos } from '@/ui/base/tokens';

interface StackNavigation {
  popToTop: () => void;
  addListener: (event: 'transitionEnd', listener: () => void) => () => void;
}

/** Opens the activation over the app. The screens that led there are gone when the user comes back from it. */
export function navigateToActivateEsimScreen(
  subscriptionId: number,
  eSimInfo: EsimInfo,
  existingSimType: ExistingSimType,
  navigation: StackNavigation,
): void {
  const open = () => openRoute('ActivateEsimScreen', { subscriptionId, eSimInfo, existingSimType });
  if (!isIos) {
    navigation.popToTop();
    open();
    return;
  }
  // On an iPhone the activation slides in. The screens behind go only when it covers them, so that nobody sees them go.
  const stopListening = navigation.addListener('transitionEnd', () => {
    stopListening();
    navigation.popToTop();
  });
  open();
}

interface Navigator {
  navigate(name: string, params?: object): void;
}

// No screen uses the ones below.

/** Opens the questions about eSIM where the user is, or in the tab of the customer service. */
export function navigateToEsimFaq(navigation: Navigator, inSupportTab = false): void {
  const params = { questionName: 'eSIM' };
  if (!inSupportTab) {
    navigation.navigate('FaqScreen', params);
    return;
  }
  // The tab has to be there before it can open a screen on top of its first one.
  navigation.navigate('SupportTab');
  doLater(() => navigation.navigate('SupportTab', { screen: 'FaqScreen', params }));
}
