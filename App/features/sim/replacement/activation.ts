import { getHttpErrorData, getHttpErrorStatus } from '../../../foundation/requestErrors';
import { Permission, SimcardActivationResponses } from '../../../foundation/vocabulary';
import type { StringTypes } from '../../../localization';
import type { SimActivationRefusal } from '../../../session/api/generated/subscriptions';
import type { Rule } from '../../../ui/forms/rules';
import type { SimCardInfo } from '../simCards/simCard';

type Texts = StringTypes['ReplacementSIM'];

/** Whether a card may take the place of this one, and whether the user has to identify first. */
export function getPermissionFlags(
  { permissionError }: Texts,
  hasValidBankIdToken: boolean,
  { canReplaceOrActivate }: Pick<SimCardInfo, 'canReplaceOrActivate'>,
): { permissionError?: string; needsBankIdLogin: boolean } {
  switch (canReplaceOrActivate) {
    case Permission.allowed:
    case Permission.missingRole:
      return { needsBankIdLogin: false };
    case Permission.needsBankIdVerification:
      return { needsBankIdLogin: !hasValidBankIdToken };
    case Permission.cannotChangePrioritySubscription:
      return { permissionError: permissionError.prioritySubscription, needsBankIdLogin: false };
    case Permission.invalidSubscriptionStatus:
      return { permissionError: permissionError.notActiveSubscription, needsBankIdLogin: false };
    default:
      return { permissionError: permissionError.default, needsBankIdLogin: false };
  }
}

export const getIccRule = ({ invalidICCField, invalidLength }: Texts): Rule => [
  { test: (icc) => /^\d*$/.test(icc ?? ''), message: invalidICCField },
  { test: (icc) => /^\d{19,20}$/.test(icc ?? ''), message: invalidLength },
];

export function getActivationErrorText(error: unknown, { simcardActivationResponses: texts }: Texts): string {
  switch (getHttpErrorStatus(error)) {
    case SimcardActivationResponses.MissingMalformedOrMissing:
      return texts.missingMalformedOrMissing;
    case SimcardActivationResponses.InvalidICC:
      return texts.invalidIcc(getHttpErrorData<SimActivationRefusal>(error)?.activateReplacementSimResponse);
    case SimcardActivationResponses.ConflictingOrder:
      return texts.conflictingOrder;
    default:
      return texts.default;
  }
}
