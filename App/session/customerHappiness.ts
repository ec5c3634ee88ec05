import { addYears } from 'date-fns/addYears';
import { buildValue } from '../platform/build';
import { isToggleOn } from './toggles';

/** Whether this build asks its users how they like the app. */
export const isAskForCustomerHappinessToggleOn = async (): Promise<boolean> =>
  !buildValue('IS_E2E_TEST') && isToggleOn('enableAppRating');

/** At most once a year. */
export const shouldAskForCustomerHappiness = (lastAnswer: number | null | undefined, now = Date.now()): boolean =>
  !lastAnswer || addYears(lastAnswer, 1).getTime() <= now;
