/*
 * Brings up five HTTP services in one process, all over the same accounts and dials, and as a
 * program prints where they answer until a signal ends it. The identity server starts first,
 * because the self-service API and the configuration are given its address. Each service that
 * starts is noted, so that one stop ends them all, also when a later one fails to start.
 */
import path from 'node:path';
import { Accounts } from './accounts';
import {
  type Addresses,
  buildValue,
  type Environment,
  readAddresses,
  readWebOrigins,
  type ServiceKey,
  SettingError,
  serviceNames,
  withPort,
} from './addresses';
import { createCms } from './cms';
import { createConfiguration } from './configuration';
import { readContract } from './contract';
import { Dials } from './dials';
import { isDialPath } from './dialsHandler';
import { type Log, type RunningService, type Service, serve } from './http';
import { createIdentity, type Identity } from './identity';
import { createMessages } from './messages';
import { createSelfService } from './selfService';

interface OperatorOptions {
  /** Settings by the names of the build values; the process's own environment when left out. */
  environment?: Environment;
  /** Any free ports instead of the ones that the addresses name. */
  freePorts?: boolean;
  /** Further web pages that may sign in, such as "http://localhost:4200". */
  webOrigins?: string[];
  /** Epoch milliseconds by the clock that its customers live by; this machine's when left out. */
  clock?: () => number;
  log?: Log;
}

export interface Operator {
  /** Where each service answers, by the name of its build value. */
  urls: Addresses;
  dials: Dials;
  stop(): Promise<void>;
}

/** Starts all services of the operator with fresh data. */
export async function startOperator(options: OperatorOptions = {}): Promise<Operator> {
  const { environment = process.env, freePorts = false, log = (line) => console.error(`operator: ${line}`) } = options;
  const addresses = readAddresses(environment);
  const webOrigins = [...readWebOrigins(environment), ...(options.webOrigins ?? [])];
  const host = environment.OPERATOR_HOST || '127.0.0.1';
  const value = (key: Parameters<typeof buildValue>[0]) => buildValue(key, environment);

  const contract = readContract(path.join(__dirname, '..', 'api'));
  // The dials and the accounts need each other. These functions read `accounts` only when they are
  // called, so nothing may call them until the next line has run.
  const dials: Dials = new Dials({ keys: () => accounts.keys(), reset: () => accounts.reset() }, options.clock);
  const accounts = new Accounts(dials);

  const running: RunningService[] = [];
  const stop = async () => {
    await Promise.all(running.map((service) => service.stop()));
  };
  // A copy, in which each address is replaced by the real one as its service starts.
  const urls = { ...addresses };
  const start = async (key: ServiceKey, open: Service['open'], isPrivate?: Service['isPrivate']) => {
    const address = freePorts ? withPort(addresses[key], 0) : addresses[key];
    const service = await serve({ key, address, open, isPrivate }, host, dials, log);
    // Added only once it is serving, so `stop` meets no service that failed to start.
    running.push(service);
    urls[key] = service.address;
  };

  const returnsTo = (place: string, scheme = value('AUTH_REDIRECT_SCHEME')) => [
    `${scheme}://${place}`,
    ...webOrigins.map((origin) => `${origin}/${place}`),
  ];
  // Set while the identity server opens, and read by the API for each token it has to place.
  let identity: Identity | undefined;
  try {
    await start('IDSERVER_BASE_URL', (address) => {
      identity = createIdentity(
        address,
        {
          clientId: value('TOKEN_CLIENT_ID_WEB_LOGIN'),
          scopes: value('TOKEN_SCOPES').split(' '),
          redirects: returnsTo('login/callback'),
          logoutRedirects: returnsTo('logout/callback'),
          paymentRedirectsBegin: returnsTo('', value('TAVIK_APP_URL_SCHEME')),
          webOrigins,
        },
        accounts,
        dials,
      );
      return identity.handle;
    });
    await start(
      'API_BASE_URL',
      (address) =>
        createSelfService(address, {
          accounts,
          dials,
          contract,
          customerOf: (token) => identity?.customerOf(token),
          bankIdAddress: `${urls.IDSERVER_BASE_URL}bankid`,
          log,
        }),
      isDialPath,
    );
    await start('EXTCONFIG_BASE_URL', (address) => createConfiguration(address, urls.IDSERVER_BASE_URL, log));
    await start('OPERATIONAL_MESSAGE_URL', (address) => createMessages(address, dials, log));
    await start('SANITY_API_HOST', () => createCms(value('SANITY_PROJECT_ID'), value('SANITY_DATASET'), log));
  } catch (error) {
    await stop();
    throw error;
  }
  return { urls, dials, stop };
}

async function run() {
  try {
    const { urls, stop } = await startOperator();
    console.log('The operator is up. Press Ctrl-C to stop it.');
    // The launcher parses these lines, so the key must stay first and be followed by a space. The
    // longest key has 23 characters, which leaves one space in a width of 24.
    for (const [key, name] of Object.entries(serviceNames)) {
      console.log(`  ${key.padEnd(24)}${urls[key as ServiceKey]}  ${name}`);
    }
    // Has to stay the last line, as the launcher takes "/dials" as the sign that every address is
    // out.
    console.log(`  Dials for people and tests: ${new URL('/dials', urls.API_BASE_URL).href}`);
    const end = () => stop().then(() => process.exit(0));
    process.once('SIGINT', end);
    process.once('SIGTERM', end);
  } catch (error) {
    // A wrong setting ends in one plain sentence and exit code 1; other errors keep their stack.
    if (!(error instanceof SettingError)) throw error;
    console.error(error.message);
    process.exit(1);
  }
}

// Importing this module starts nothing.
if (require.main === module) run();
