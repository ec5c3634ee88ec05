/*
 * Runs the same subscriptions through the customer type and the email recipients, to show that
 * both read them alike. An unknown or empty list counts as private and business together.
 */
import { CustomerType } from '@/foundation/vocabulary';
import { getCustomerType } from './customerType';
import { getEmailRecipients } from './overview/email';

const consumer = { isBusinessSubscription: false, productType: 'voice' as const };
const business = { ...consumer, isBusinessSubscription: true };
/**
 * Still a consumer's subscription, so it adds 'mbb' to the recipients and leaves the customer type
 * as it was.
 */
const broadband = { ...consumer, productType: 'mbb' as const };

it.each([
  ['nobody known', undefined, CustomerType.ComboPrivateBusiness, ['private', 'business']],
  ['no subscription', [], CustomerType.ComboPrivateBusiness, ['private', 'business']],
  ['a consumer', [consumer, consumer], CustomerType.Private, ['private']],
  ['a business', [business], CustomerType.Business, ['business']],
  ['both', [consumer, business], CustomerType.ComboPrivateBusiness, ['private', 'business']],
  ['a consumer with mobile broadband', [consumer, broadband], CustomerType.Private, ['private', 'mbb']],
])('%s', (_who, subscriptions, customerType, recipients) => {
  expect(getCustomerType(subscriptions)).toBe(customerType);
  expect(getEmailRecipients(subscriptions)).toEqual(recipients);
});
