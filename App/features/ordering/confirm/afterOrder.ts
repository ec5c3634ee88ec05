import { openRoute } from '../../../foundation/navigation';
import { isAskForCustomerHappinessToggleOn } from '../../../session/customerHappiness';

/** Asks whether the user likes the app, if it is time to, and goes on when that has been answered. */
export async function askForHappiness(isTime: boolean, goOn: () => unknown): Promise<void> {
  const asks = isTime && (await isAskForCustomerHappinessToggleOn().catch(() => false));
  if (!asks || !openRoute('CustomerSatisfactionModal', { onClose: goOn })) goOn();
}
