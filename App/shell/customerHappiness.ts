import { addYears } from 'date-fns/addYears';
import { offerRoute } from '@/foundation/navigation';
import { buildValue } from '@/platform/build';
import { isToggleOn } from '@/session/configuration/toggles';
import { storeRef } from '@/session/storeRef';

/** Whether this build asks its users how they like the app. */
const isAskForCustomerHappinessToggleOn = async (): Promise<boolean> =>
  !buildValue('IS_E2E_TEST') && isToggleOn('enableAppRating');

/** At most once a year. */
export const shouldAskForCustomerHappiness = (lastAnswer: number | null | undefined, now = Date.now()): boolean =>
  !lastAnswer || addYears(lastAnswer, 1).getTime() <= now;

/** After something done in the app: asks on top of the present screen whether the user likes it, if it is time to. */
export async function askForCustomerHappiness(): Promise<void> {
  const { lastCustomerHappinessTimestamp } = storeRef().getState().userSettings;
  const asks =
    shouldAskForCustomerHappiness(lastCustomerHappinessTimestamp) &&
    (await isAskForCustomerHappinessToggleOn().catch(() => false));
  if (asks) await offerRoute('CustomerSatisfactionModal');
}
