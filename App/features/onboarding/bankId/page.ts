import { buildValue } from '@/platform/build';
import { parseAddress } from '@/session/http/safeAddress';

const ownAddresses = [buildValue('API_BASE_URL'), buildValue('IDSERVER_BASE_URL'), buildValue('SELF_SERVICE_BASE_URL')];

/** Whether to believe a page that tells the outcome: the identification may lead through pages of others. */
export const isTrustedOrigin = (origin: string, startAddress: string): boolean =>
  [startAddress, ...ownAddresses].some((address) => parseAddress(address)?.origin === origin);
