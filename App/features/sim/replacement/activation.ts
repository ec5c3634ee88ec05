/*
 * Holds the decisions behind activating a replacement SIM, apart from any screen: may it be done,
 * is the number well formed, and what to say when the server refuses. The functions keep no state
 * and take their texts as arguments, so the caller picks the language.
 */
import { cannotChangeDueToInvalidSubscriptionStatusReason } from '@/features/ordering';
import type { SubscriptionListItem } from '@/foundation/records';
import { getHttpErrorData, getHttpErrorStatus } from '@/foundation/requestErrors';
import { Permission, SimcardActivationResponses } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';
import type { SimActivationRefusal } from '@/session/queries/generated/subscriptions';
import type { Rule } from '@/ui/forms/rules';
import type { SimCardInfo } from '../simCards/simCard';

type Texts = StringTypes['ReplacementSIM'];

interface Replacement {
  subscription: Pick<SubscriptionListItem, 'status'>;
  simCard: Pick<SimCardInfo, 'canReplaceOrActivate'>;
  hasValidBankIdToken: boolean;
  strings: StringTypes;
}

/** Why no card may take the place of this one, or whether the user has to identify first. */
export function getPermissionFlags({ subscription, simCard, hasValidBankIdToken, strings }: Replacement): {
  permissionError?: string;
  needsBankIdLogin: boolean;
} {
  const { permissionError } = strings.ReplacementSIM;
  // A refusal switches the BankID request off, so that nobody is asked to identify for something
  // that stays refused.
  const refuse = (message: string) => ({ permissionError: message, needsBankIdLogin: false });
  switch (simCard.canReplaceOrActivate) {
    case Permission.allowed:
    case Permission.missingRole:
      return { needsBankIdLogin: false };
    case Permission.needsBankIdVerification:
      // With a valid token the result is the same as for `allowed`.
      return { needsBankIdLogin: !hasValidBankIdToken };
    case Permission.cannotChangePrioritySubscription:
      return refuse(permissionError.prioritySubscription);
    case Permission.invalidSubscriptionStatus:
      return refuse(cannotChangeDueToInvalidSubscriptionStatusReason(subscription, strings).message);
    // Also catches undefined and values not listed above, so an unknown permission refuses.
    default:
      return refuse(permissionError.default);
  }
}

/**
 * The order decides which message comes first. "12x" breaks both rules and is reported as a wrong
 * character, while "123" breaks only the length rule of 19 or 20 digits. A missing value is
 * treated as empty.
 */
export const getIccRule = ({ invalidICCField, invalidLength }: Texts): Rule => [
  { test: (icc) => /^\d*$/.test(icc ?? ''), message: invalidICCField },
  { test: (icc) => /^\d{19,20}$/.test(icc ?? ''), message: invalidLength },
];

export function getActivationErrorText(error: unknown, { simcardActivationResponses: texts }: Texts): string {
  switch (getHttpErrorStatus(error)) {
    case SimcardActivationResponses.MissingMalformedOrMissing:
      return texts.missingMalformedOrMissing;
    case SimcardActivationResponses.InvalidICC:
      // The response may have no body, in which case undefined is passed and the text function
      // falls back to a general message.
      return texts.invalidIcc(getHttpErrorData<SimActivationRefusal>(error)?.activateReplacementSimResponse);
    case SimcardActivationResponses.ConflictingOrder:
      return texts.conflictingOrder;
    // Errors without an HTTP status, such as a timeout, end here too.
    default:
      return texts.default;
  }
}
