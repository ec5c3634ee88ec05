import { failureText } from '../../../foundation/failureText';
import { normalizePhoneNumber } from '../../../foundation/formatting';
import { logger } from '../../../foundation/logger';
import { pickContact } from '../../../platform/contactPicker';
import type { GiftDonorStatus, GiftRecipientStatus } from '../../../session/api/generated/subscriptions';
import { api } from '../../../session/endpoints';
import { isValidNorwegianMobileNumber } from '../../../ui/forms/rules';

/** Digits of a Norwegian number. */
export const PHONE_LENGTH = 8;

export interface GiftCheckResult {
  isValid: boolean;
  /** Why the check itself has failed. */
  error?: string;
}

async function checkRecipient(recipient: { subscriptionId?: number; msisdn?: string }): Promise<GiftCheckResult> {
  try {
    const answer = await api.validGiftRecipient(recipient).GET<GiftRecipientStatus>();
    return { isValid: answer?.giftRecipientValidationStatus === 'ok' };
  } catch (error) {
    return { isValid: false, error: failureText(error) };
  }
}

export const isMsisdnValidGiftRecipient = async (msisdn: string): Promise<GiftCheckResult> =>
  isValidNorwegianMobileNumber(msisdn) ? checkRecipient({ msisdn }) : { isValid: false };

export const isSubscriptionValidGiftRecipient = async (subscriptionId?: number): Promise<GiftCheckResult> =>
  subscriptionId ? checkRecipient({ subscriptionId }) : { isValid: false };

type GiftDonorSearch = { msisdn: string; error?: undefined } | { msisdn?: undefined; error: string };

/** Asks about one number after the other, up to the first that may give. Nothing when none may. */
export async function getFirstValidTavikGiftDonorNumber(
  candidates: readonly string[],
): Promise<GiftDonorSearch | undefined> {
  for (const msisdn of candidates.filter(isValidNorwegianMobileNumber)) {
    try {
      const answer = await api.validGiftDonor(msisdn).GET<GiftDonorStatus>();
      if (answer?.isValid) return { msisdn };
    } catch (error) {
      return { error: failureText(error) };
    }
  }
  return undefined;
}

export interface PickedContact {
  /** Digits only, without the country's prefix. */
  numbers: string[];
  name?: string;
}

/** Nothing when the user picks nobody, or somebody without a number. */
export async function selectContact(): Promise<PickedContact | undefined> {
  try {
    const contact = await pickContact?.();
    const numbers = (contact?.numbers ?? []).map(normalizePhoneNumber).filter(Boolean);
    return numbers.length ? { numbers, name: contact?.name } : undefined;
  } catch (error) {
    logger.info(error);
    return undefined;
  }
}
