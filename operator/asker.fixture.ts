import { Accounts } from './accounts';
import type { DialSettings } from './dials';
import { inLanguage } from './language';
import { createPathFinder } from './paths';
import { routes } from './selfServiceRoutes';

const findRoute = createPathFinder(
  Object.entries(routes).map(([name, value]) => {
    const [method = '', template = ''] = name.split(' ');
    return { method, template, value };
  }),
);

/** An operator without servers: answers requests such as "GET v2/subscriptionlist" in the name of a demo customer. */
export function createAsker(settings: DialSettings, now: Date) {
  const accounts = new Accounts({ now: () => now, settings });
  return (key: string, request: string, body?: unknown): unknown => {
    const [method = '', address = ''] = request.split(' ');
    const { pathname, searchParams: query } = new URL(address, 'http://operator');
    const found = findRoute(method, pathname);
    if (!found) throw new Error(`Nobody answers ${key}: ${request}.`);
    const common = { language: 'en', now, bankIdAddress: 'http://bankid/', isIdentified: true } as const;
    const call = { ...common, accounts, values: found.values, query, body };
    return inLanguage(
      accounts.answer(method, key, (customer) => found.value({ ...call, customer })),
      'en',
    );
  };
}
