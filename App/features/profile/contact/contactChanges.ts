import type { StringTypes } from '@/localization';
import type { Customer } from '@/session/queries/generated/customer';

/** Whether the operator has refused the number itself. */
export function isNumberRefused(error: unknown): boolean {
  const { status, data } = (error ?? {}) as { status?: unknown; data?: unknown };
  return (status === 400 || status === 422) && Boolean(data);
}

export interface EmailState {
  loginEmail: string;
  /** The operator writes to customers at this e-mail, and not at that of the login. Undefined for anybody else. */
  customer: Pick<Customer, 'email'> | undefined;
}

/**
 * The login and the customer each have an e-mail, and one may have to catch up with the other: a change that was
 * made by half can be finished.
 */
export function getEmailChanges(newEmail: string, { loginEmail, customer }: EmailState) {
  const changesLogin = newEmail !== loginEmail;
  const changesCustomer = customer !== undefined && (changesLogin || customer.email !== newEmail);
  return { changesLogin, changesCustomer };
}

/** What is amiss with the customer's own e-mail. */
export function getEmailNotice({ loginEmail, customer }: EmailState, texts: StringTypes['ChangeEmail']) {
  if (!customer) return undefined;
  if (!customer.email) return { title: texts.no_customer_email_title, text: texts.no_customer_email_message };
  if (customer.email === loginEmail) return undefined;
  return { title: texts.different_emails_title, text: texts.different_emails_message(customer.email) };
}
