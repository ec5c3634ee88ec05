import type { Accounts } from './accounts';
import type { Contract } from './contract';
import type { Dials } from './dials';
import { createDialsHandler, isDialPath } from './dialsHandler';
import { type Handler, type Log, pathOf, Refusal, readJson, sendJson } from './http';
import { inLanguage, languageOf } from './language';
import { createOnce } from './once';
import { createPathFinder } from './paths';
import { openRoutes, routes } from './selfServiceRoutes';

interface Parts {
  accounts: Accounts;
  dials: Dials;
  contract: Contract;
  customerOf(accessToken: string): string | undefined;
  bankIdAddress: string;
  log: Log;
}

const createFinder = <T>(table: Record<string, T>) =>
  createPathFinder(
    Object.entries(table).map(([name, value]) => {
      const [method = '', template = ''] = name.split(' ');
      return { method, template, value };
    }),
  );
const findRoute = createFinder(routes);
const findOpenRoute = createFinder(openRoutes);

/** The self-service API: every answer is held against the contract before it leaves. */
export function createSelfService(address: string, parts: Parts): Handler {
  const { accounts, dials, contract, log } = parts;
  const base = new URL(address).pathname.toLowerCase();
  const turnDials = createDialsHandler(dials, accounts.keys());
  const once = createOnce();

  const answer = async (request: Parameters<Handler>[0], path: string) => {
    const method = request.method ?? 'GET';
    const { searchParams } = pathOf(request);
    const language = languageOf(searchParams.get('localeIdentifier') ?? request.headers['accept-language']);

    const open = findOpenRoute(method, path);
    if (open) return inLanguage(open.value({ values: open.values, query: searchParams }), language);

    const token = request.headers.authorization?.match(/^Bearer (.+)$/i)?.[1];
    const key = token && parts.customerOf(token);
    if (!key) throw new Refusal(401, { message: 'Sign in first.' });

    const match = findRoute(method, path);
    if (!match) {
      const name = contract.nameOf(method, path);
      log(name ? `${method} ${name} has no answer yet.` : `${method} was asked of a path that is not in the contract.`);
      throw new Refusal(404, { message: `The operator has no answer for ${method} ${path}.` });
    }
    const body = await readJson(request);
    const { bankIdAddress } = parts;
    const call = {
      accounts,
      values: match.values,
      query: searchParams,
      body,
      language,
      now: dials.now(),
      bankIdAddress,
      isIdentified: Boolean(request.headers['x-nbid-token']),
    };
    const carryOut = async () => {
      const found = accounts.answer(method, key, (customer) => match.value({ ...call, customer }));
      return Buffer.isBuffer(found) ? found : inLanguage(found, language);
    };
    const id = request.headers['x-correlation-id'];
    return id && method !== 'GET' ? once(`${key} ${id}`, carryOut) : carryOut();
  };

  return async (request, response) => {
    const { pathname } = pathOf(request);
    if (isDialPath(pathname)) return turnDials(request, response);
    if (!pathname.toLowerCase().startsWith(base))
      throw new Refusal(404, { message: `The self-service API begins at ${base}.` });
    // Answers may be cached. If the app forgets to bypass its caches, that shows: the data are outdated, or another
    // customer's.
    response.setHeader('Cache-Control', 'private, max-age=600');
    const path = pathname.slice(base.length);
    const method = request.method ?? 'GET';

    let status = 200;
    let body: unknown;
    try {
      body = await answer(request, path);
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      ({ status, body } = error);
    }
    if (Buffer.isBuffer(body)) {
      response.writeHead(200, { 'Content-Type': 'application/pdf' }).end(body);
      return;
    }
    const reason = contract.check(method, path, status, body);
    if (reason) {
      log(`CONTRACT BROKEN by ${method} ${contract.nameOf(method, path)}, status ${status}: ${reason}`);
      return sendJson(response, 500, { message: 'The answer breaks the contract.', reason });
    }
    return sendJson(response, status, body);
  };
}
