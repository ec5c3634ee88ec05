import type { SubscriptionListItem } from '@/foundation/records';
import { CustomerType } from '@/foundation/vocabulary';
import { ConfigHandler } from '@/session/configuration/configuration';
import type { ExternalConfig } from '@/session/configuration/configurationDefaults';
import { getCustomerType, isMbbCustomer } from '../customerType';

export type Recipient = 'private' | 'business' | 'mbb';

/** The departments that may be the right ones for this customer's mail. */
export function getEmailRecipients(
  subscriptions: readonly Pick<SubscriptionListItem, 'isBusinessSubscription' | 'productType'>[] | undefined,
): Recipient[] {
  const customerType = getCustomerType(subscriptions);
  const isOffered: Record<Recipient, boolean> = {
    private: customerType !== CustomerType.Business,
    business: customerType !== CustomerType.Private,
    mbb: isMbbCustomer(subscriptions),
  };
  return (['private', 'business', 'mbb'] as const).filter((recipient) => isOffered[recipient]);
}

/** Mail without a recipient would reach nobody: an address that the configuration leaves out is the built-in one. */
export function getEmailAddresses(config: ExternalConfig = {}): Record<Recipient, string> {
  const defaults = ConfigHandler.getDefault();
  return {
    private: config.customerServicePrivateEmail || defaults.customerServicePrivateEmail,
    business: config.customerServiceCorporateEmail || defaults.customerServiceCorporateEmail,
    mbb: config.customerServiceEmail || defaults.customerServiceEmail,
  };
}
