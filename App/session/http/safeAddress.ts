import { baseUrl, IS_PRODUCTION_ENVIRONMENT } from './http';

export function parseAddress(address: unknown): URL | undefined {
  try {
    return typeof address === 'string' ? new URL(address) : undefined;
  } catch {
    return undefined;
  }
}

const { protocol: apiProtocol, hostname: apiHost } = new URL(baseUrl);
/** A phone finds its developer's machine where the API is. */
const developersMachine = ['localhost', '127.0.0.1', '[::1]', ...(apiProtocol === 'http:' ? [apiHost] : [])];

/** Whether an identification or a payment may begin there: nobody may listen in, but while the app is developed. */
export function isSafeStart(address: unknown, isProduction = IS_PRODUCTION_ENVIRONMENT): address is string {
  const { protocol, hostname = '' } = parseAddress(address) ?? {};
  return protocol === 'https:' || (!isProduction && protocol === 'http:' && developersMachine.includes(hostname));
}
