import type { EsimErrorUserInfo } from '@/platform/esimMocks';
import { ActivationErrorReason, type EsimActivationError } from '@/session/state/eSimActivation';
import { isIos } from '@/ui/base/tokens';

const reasonsByErrorCode: Partial<Record<number, ActivationErrorReason>> = {
  10004: ActivationErrorReason.NotEnoughStorage,
  10006: ActivationErrorReason.PhoneDefective,
};

/**
 * The `operationCode` of a refusal by the server that holds the eSIM. Subject and reason code, as in GSMA SGP.22, tell
 * why.
 */
const serverRefusal = 10;
const reasonsByServerCodes: Partial<Record<string, ActivationErrorReason>> = {
  '8.8.5 6.4': ActivationErrorReason.RetryLimitReached,
  '8.1.1 3.8': ActivationErrorReason.PhoneBlocked,
  '8.2.6 3.8': ActivationErrorReason.MatchingIdRefused,
};

export function parseEsimErrorForAndroid(details: EsimErrorUserInfo): ActivationErrorReason {
  const { errorCode = 0, operationCode, smdxSubjectCode, smdxReasonCode } = details;
  const refusal = operationCode === serverRefusal ? `${smdxSubjectCode} ${smdxReasonCode}` : '';
  return reasonsByErrorCode[errorCode] ?? reasonsByServerCodes[refusal] ?? ActivationErrorReason.Unknown;
}

/** An iPhone tells no more than that it failed. */
export function toActivationError(failure: unknown): EsimActivationError {
  const details = (failure as { userInfo?: EsimErrorUserInfo | null } | null | undefined)?.userInfo;
  if (isIos || !details) return { reason: ActivationErrorReason.Unknown };
  return { ...details, reason: parseEsimErrorForAndroid(details) };
}

const codeNames = ['operationCode', 'detailedCode', 'errorCode', 'smdxSubjectCode', 'smdxReasonCode'] as const;

/** The codes alone, for reports: the phone may have put anything into the other details, even the activation code. */
export function getErrorCodes(error: EsimActivationError): Record<string, string | number> {
  const codes = codeNames.map((name) => [name, error[name]] as const);
  return Object.fromEntries(
    codes.filter((entry): entry is [(typeof codeNames)[number], string | number] => !!entry[1]),
  );
}
