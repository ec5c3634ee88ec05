import { buildValue } from '../../../platform/build';
import { IS_PRODUCTION_ENVIRONMENT } from '../../../session/http';

function parse(address: unknown): URL | undefined {
  try {
    return typeof address === 'string' ? new URL(address) : undefined;
  } catch {
    return undefined;
  }
}

const thisMachine = ['localhost', '127.0.0.1', '[::1]'];

/** Whether an identification may begin at the address: nobody may listen in, but while the app is developed. */
export function isSafeStart(address: unknown, isProduction = IS_PRODUCTION_ENVIRONMENT): address is string {
  const { protocol, hostname = '' } = parse(address) ?? {};
  return protocol === 'https:' || (!isProduction && protocol === 'http:' && thisMachine.includes(hostname));
}

const ownAddresses = [buildValue('API_BASE_URL'), buildValue('IDSERVER_BASE_URL'), buildValue('SELF_SERVICE_BASE_URL')];

/** Whether a page can tell how an identification ended: the way there may lead through pages of others. */
export const isTrustedOrigin = (origin: string, startAddress: string): boolean =>
  [startAddress, ...ownAddresses].some((address) => parse(address)?.origin === origin);
