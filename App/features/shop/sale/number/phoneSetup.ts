import { type PhoneBookFields, phoneBookFieldsOf } from '@/features/settings';
import { fromFormDatetoValidDate, isPersonOfLegalAge } from '@/foundation/dates';
import { normalizePhoneNumber } from '@/foundation/formatting';
import type { LoginUser } from '@/foundation/records';
import { PhoneBookVisibility } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';
import { nationalNumber } from '@/ui/forms/entries';
import { isValidNorwegianMobileNumber, type Rules } from '@/ui/forms/rules';
import type { PhoneSetupData, UserData } from '../screens';

export type PhoneSetupForm = PhoneBookFields & { portingNumber: string };

/** True without `userData`: the customer orders for herself then, which only adults can. */
export const isUserOfLegalAge = (userData: UserData | undefined): boolean =>
  !userData || isPersonOfLegalAge(fromFormDatetoValidDate(userData.birthdate));

/**
 * What was entered before, or else the customer's own number. That is left out if she orders for somebody else, if it
 * is with the operator already, or as long as her subscriptions aren't known.
 */
export function getPhoneSetupDefaults(
  user: Pick<LoginUser, 'registeredWithPhoneNumber'>,
  userData: UserData | undefined,
  subscriptions: readonly { msisdn: string }[] | undefined,
  entered?: PhoneSetupData,
): PhoneSetupForm {
  const own = nationalNumber(user.registeredWithPhoneNumber);
  const isMovable =
    !userData && subscriptions && !subscriptions.some(({ msisdn }) => normalizePhoneNumber(msisdn) === own);
  const visibility = isUserOfLegalAge(userData) ? PhoneBookVisibility.Visible : PhoneBookVisibility.Hidden;
  return {
    portingNumber: entered?.portedNumber ?? (isMovable ? own : ''),
    ...phoneBookFieldsOf(entered?.phoneBookVisibility ?? visibility),
  };
}

export const getPhoneSetupRules = ({ OrderSubscription }: StringTypes): Rules<PhoneSetupForm> => ({
  portingNumber: [
    {
      test: isValidNorwegianMobileNumber,
      message: OrderSubscription.registerForm.phoneSetupStep.phoneNumberError,
    },
  ],
});

/** The part of the CMS page that tells how a subscription gets its number. */
export const getPortingOrNewNumberBulletsId = (isNewNumber: boolean, isEsim: boolean): string =>
  (isNewNumber ? 'newNumberBullets' : 'portingBullets') + (isEsim ? 'Esim' : '');

/** The part of the CMS page that tells what to do on the day that a number is moved. */
export function getPortingInformationScreenBullets(buyToOther: boolean | null | undefined, isEsim: boolean): string {
  if (!isEsim) return 'bulletsPsim';
  return buyToOther ? 'bulletsEsimToOthers' : 'bulletsEsimForMyself';
}
