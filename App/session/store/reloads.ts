import { logger } from '@/foundation/logger';
import { enhancedApi as customerApi } from '../queries/generated/customer';
import { enhancedApi as settingsApi } from '../queries/generated/settings';
import { enhancedApi as subscriptionsApi } from '../queries/generated/subscriptions';

const anew = { forceRefetch: true, subscribe: false };

// No screen uses the ones below. Each settles once its outcome is in the store, and never fails.

export function getSubscriptionList() {
  logger.breadcrumb('get_subs');
  return subscriptionsApi.endpoints.getV2Subscriptionlist.initiate(undefined, anew);
}

export function getUserSettings() {
  logger.breadcrumb('get_usersettings');
  return settingsApi.endpoints.getSettings.initiate(undefined, anew);
}

export function getCustomer() {
  logger.breadcrumb('get_customer');
  return customerApi.endpoints.getCustomer.initiate(undefined, anew);
}
