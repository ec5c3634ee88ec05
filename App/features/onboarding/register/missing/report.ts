import { logger } from '@/foundation/logger';
import { api } from '@/session/requests/endpoints';
import { PersistedDataStore } from '@/shell/registerWizardData';
import type { MissingSubscription } from './form';

/** Tells customer service of a subscription that the app doesn't show; once for each number. */
export async function reportMissing({ isUser, msisdn, fullName }: MissingSubscription) {
  if ((await PersistedDataStore.getOwnerSubscriptionFakes())?.includes(msisdn)) return 'alreadyRegistered';
  await api.updateOwner().PUT({ msisdn, fullName: isUser ? '' : fullName, serialNumber: '' });
  // Whatever becomes of the phone's own note, customer service has the report.
  await PersistedDataStore.addOwnerSubscriptionFake(msisdn).catch((error) => logger.error(error));
  return 'accepted';
}
