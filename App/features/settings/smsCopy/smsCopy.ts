import { type Permission, ServiceAttributes, ServiceStatus } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';
import { isValidEmail, type Rules } from '@/ui/forms/rules';
import type { ServiceViewModel } from '../services/serviceCategories';

const { forwardOutgoingSmsToEmail, forwardIncomingSmsToEmail, forwardIncomingSmsToMsisdn } = ServiceAttributes;
const targetKeys = [forwardOutgoingSmsToEmail, forwardIncomingSmsToEmail, forwardIncomingSmsToMsisdn] as const;
export type TargetKey = (typeof targetKeys)[number];
/** Where the copies go. */
export type Targets = Record<TargetKey, string>;

export const getTargets = ({ attributes }: Pick<ServiceViewModel, 'attributes'>): Targets =>
  Object.fromEntries(targetKeys.map((key) => [key, String(attributes?.[key] ?? '')])) as Targets;

/** Keeps the "+": copies may go abroad, and without it a short number there looks like a mistyped Norwegian one. */
export const filterCopyNumber = (typed: string): string => typed.replace(/[^\d+]/g, '');

const norwegianNumber = /^((\+|00)?47)?[2-9]\d{7}$/;
const numberAbroad = /^(?!(\+|00)?47)((\+|00)[1-9]\d{8,14}|[1-9]\d{9,14})$/;

type Texts = StringTypes['SmsCopy'];

/**
 * The operator saves numbers abroad without their "+", so that they may look wrong. What is saved therefore counts as
 * right.
 */
export function getTargetRules({ email, phoneNumber }: Texts['errors'], saved: Targets): Rules<Targets> {
  const isRight = (number: string) =>
    number === saved.forwardIncomingSmsToMsisdn || norwegianNumber.test(number) || numberAbroad.test(number);
  const emailRule = [{ test: (text: unknown) => !text || isValidEmail(text), message: email }];
  return {
    forwardOutgoingSmsToEmail: emailRule,
    forwardIncomingSmsToEmail: emailRule,
    forwardIncomingSmsToMsisdn: [{ test: (number) => !number || isRight(number), message: phoneNumber }],
  };
}

type Verdicts = Pick<ServiceViewModel, 'status' | 'canOrderOrCancel' | 'canChange'>;

export function getAuthorizations({ status, canOrderOrCancel, canChange }: Verdicts) {
  const isActive = status === ServiceStatus.active;
  const isOff = status === ServiceStatus.inactive || status === ServiceStatus.terminated;
  return {
    canOrder: canOrderOrCancel === 'allowed' && isOff,
    canCancel: canOrderOrCancel === 'allowed' && isActive,
    canUpdate: canChange === 'allowed' && isActive,
  };
}

interface ProhibitReason {
  message: string;
  showContactCustomerService?: boolean;
  showAdministrators?: boolean;
}

/** Why nothing can be done with the service; nothing while something can. */
export function getProhibitReason(
  service: Verdicts & Pick<ServiceViewModel, 'name'>,
  subscription: { isSubscriptionUser?: boolean } | undefined,
  texts: Texts['prohibitReasons'],
  statusNotice?: string,
): ProhibitReason | undefined {
  if (Object.values(getAuthorizations(service)).some(Boolean)) return undefined;
  const { status, canOrderOrCancel, canChange, name } = service;
  const isRefusedFor = (verdict: Permission) => canOrderOrCancel === verdict || canChange === verdict;

  if (status === ServiceStatus.assigning) return { message: texts.assigning };
  if (status === ServiceStatus.terminating) return { message: texts.terminating };
  if (isRefusedFor('cannotChangePrioritySubscription')) {
    return { message: texts.mobilePriority, showContactCustomerService: true };
  }
  if (isRefusedFor('invalidSubscriptionStatus')) {
    return statusNotice
      ? { message: statusNotice }
      : { message: texts.invalidStatus, showContactCustomerService: true };
  }
  if (isRefusedFor('insufficientRemainingCredit')) return { message: texts.insufficientFunds };
  if (status === ServiceStatus.active || !subscription?.isSubscriptionUser) return { message: texts.general };
  return { message: texts.inactive(name), showAdministrators: true };
}
