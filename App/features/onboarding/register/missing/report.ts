import { logger } from '../../../../foundation/logger';
import { buildEndpoint } from '../../../../session/endpointBuilder';
import { api, apiUrls } from '../../../../session/endpoints';
import { PersistedDataStore } from '../../../../shell/registerWizardData';
import type { MissingSubscription } from './form';

export type ReportOutcome = 'accepted' | 'alreadyRegistered' | 'generalError';

/** Tells customer service of a subscription that the app doesn't show; once for each number. */
export async function reportMissing({ msisdn, fullName }: MissingSubscription): Promise<ReportOutcome> {
  try {
    if ((await PersistedDataStore.getOwnerSubscriptionFakes())?.includes(msisdn)) return 'alreadyRegistered';
    await api.updateOwner().PUT({ msisdn, fullName, serialNumber: '' });
  } catch {
    return 'generalError';
  }
  // Whatever becomes of the phone's own note, customer service has the report.
  await PersistedDataStore.addOwnerSubscriptionFake(msisdn).catch((error) => logger.error(error));
  return 'accepted';
}

/** Broadband has no number that its owner would know, so customer service calls. */
export async function askForContact(): Promise<ReportOutcome> {
  try {
    await buildEndpoint(apiUrls.notifyMissingMbbSub).POST();
    return 'accepted';
  } catch {
    return 'generalError';
  }
}
