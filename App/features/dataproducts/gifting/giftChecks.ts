import { failureText } from '@/foundation/failureText';
import { logger } from '@/foundation/logger';
import type { GiftingContext } from '@/foundation/vocabulary';
import { pickContact } from '@/platform/contactPicker';
import { api } from '@/session/requests/endpoints';
import { nationalNumber } from '@/ui/forms/entries';
import { isValidNorwegianMobileNumber } from '@/ui/forms/rules';

/** Digits of a Norwegian number. */
export const PHONE_LENGTH = 8;

type Recipient = { msisdn: string } | { subscriptionId: number | undefined };

export async function canReceiveGift(recipient: Recipient): Promise<boolean> {
  const isKnown = 'msisdn' in recipient ? isValidNorwegianMobileNumber(recipient.msisdn) : recipient.subscriptionId;
  if (!isKnown) return false;
  const { giftRecipientValidationStatus } = await api.validGiftRecipient(recipient).GET();
  return giftRecipientValidationStatus === 'ok';
}

/** Asks about one number after the other, up to the first that may give. Nothing when none may. */
export async function getFirstValidTavikGiftDonorNumber(candidates: readonly string[]): Promise<string | undefined> {
  for (const msisdn of candidates.filter(isValidNorwegianMobileNumber)) {
    const { isValid } = await api.validGiftDonor(msisdn).GET();
    if (isValid) return msisdn;
  }
  return undefined;
}

/** Somebody whom the user wants to give data to, or to ask for some. */
export interface PickedPerson {
  context: GiftingContext;
  /** A contact may have several. */
  numbers: readonly string[];
  name?: string;
}

export interface PickedContact {
  /** Norwegian ones without the country's prefix. */
  numbers: string[];
  name?: string;
}

/** Nothing when the user picks nobody, or somebody without a number. */
export async function selectContact(): Promise<PickedContact | undefined> {
  try {
    const contact = await pickContact?.();
    const numbers = (contact?.numbers ?? []).map((number) => nationalNumber(number)).filter(Boolean);
    return numbers.length ? { numbers, name: contact?.name } : undefined;
  } catch (error) {
    logger.info(error);
    return undefined;
  }
}

// No screen uses the ones below.

export interface GiftCheckResult {
  isValid: boolean;
  /** Why the check itself has failed. */
  error?: string;
}

const resultOf = (check: Promise<boolean>): Promise<GiftCheckResult> =>
  check.then(
    (isValid) => ({ isValid }),
    (error) => ({ isValid: false, error: failureText(error) }),
  );

export const isMsisdnValidGiftRecipient = (msisdn: string) => resultOf(canReceiveGift({ msisdn }));

export const isSubscriptionValidGiftRecipient = (subscriptionId?: number) =>
  resultOf(canReceiveGift({ subscriptionId }));
