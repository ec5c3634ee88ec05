import { IS_PRODUCTION_ENVIRONMENT } from './http';

export function parseAddress(address: unknown): URL | undefined {
  try {
    return typeof address === 'string' ? new URL(address) : undefined;
  } catch {
    return undefined;
  }
}

const thisMachine = ['localhost', '127.0.0.1', '[::1]'];

/** Whether an identification or a payment may begin there: nobody may listen in, but while the app is developed. */
export function isSafeStart(address: unknown, isProduction = IS_PRODUCTION_ENVIRONMENT): address is string {
  const { protocol, hostname = '' } = parseAddress(address) ?? {};
  return protocol === 'https:' || (!isProduction && protocol === 'http:' && thisMachine.includes(hostname));
}
