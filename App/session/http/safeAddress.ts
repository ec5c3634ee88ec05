import { baseUrl, IS_PRODUCTION_ENVIRONMENT } from './http';

export function parseAddress(address: unknown): URL | undefined {
  try {
    return typeof address === 'string' ? new URL(address) : undefined;
  } catch {
    return undefined;
  }
}

const { protocol: apiProtocol, hostname: apiHost } = new URL(baseUrl);
/** During development a phone reaches the developer's machine by the address of the API. */
const developersMachine = ['localhost', '127.0.0.1', '[::1]', ...(apiProtocol === 'http:' ? [apiHost] : [])];

/** Whether BankID or a payment may be opened there: only if encrypted, or on the developer's own machine. */
export function isSafeStart(address: unknown, isProduction = IS_PRODUCTION_ENVIRONMENT): address is string {
  const { protocol, hostname = '' } = parseAddress(address) ?? {};
  return protocol === 'https:' || (!isProduction && protocol === 'http:' && developersMachine.includes(hostname));
}
