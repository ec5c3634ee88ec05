import { isValidNorwegianMobileNumber } from '@/ui/forms/rules';

const numberLength = 8;

/** The number as typed so far, and whether the user has left its field since. */
export type TypedNumber = { msisdn: string; isLeft: boolean };

/** Nobody is told off while they are still typing. */
export const isShownWrong = ({ msisdn, isLeft }: TypedNumber): boolean =>
  (isLeft || msisdn.length >= numberLength) && !isValidNorwegianMobileNumber(msisdn);
