import defaults from '../build.defaults.json';

/** The services of the operator, by the build value that holds their address. */
export const serviceNames = {
  API_BASE_URL: 'the self-service API',
  IDSERVER_BASE_URL: 'the identity server',
  EXTCONFIG_BASE_URL: 'the remote configuration',
  OPERATIONAL_MESSAGE_URL: 'the operational messages',
  SANITY_API_HOST: 'the CMS',
} as const;

export type ServiceKey = keyof typeof serviceNames;
export type Addresses = Record<ServiceKey, string>;
export type Environment = Record<string, string | undefined>;

/** A setting that the operator can't start with; the message is for the person who set it. */
export class SettingError extends Error {}

const needsSlash: ServiceKey[] = ['API_BASE_URL', 'IDSERVER_BASE_URL', 'EXTCONFIG_BASE_URL'];

export function buildValue(key: keyof typeof defaults, environment: Environment): string {
  return environment[key] ?? defaults[key];
}

function checkAddress(key: ServiceKey, text: string): string {
  const wrong = (what: string) => new SettingError(`${key} ${what}; it is "${text}".`);
  if (!URL.canParse(text)) throw wrong('must be an address such as http://localhost:4101/');
  const { protocol, port } = new URL(text);
  if (protocol !== 'http:' || !port)
    throw wrong('must begin with http:// and name a port for the operator to serve it');
  if (needsSlash.includes(key) && !text.endsWith('/')) throw wrong('must end in a slash');
  return text;
}

/** Where each service listens. Port 0 stands for any free port. */
export function readAddresses(environment: Environment): Addresses {
  const keys = Object.keys(serviceNames) as ServiceKey[];
  const addresses = Object.fromEntries(
    keys.map((key) => [key, checkAddress(key, buildValue(key, environment))]),
  ) as Addresses;

  const owners = new Map<string, ServiceKey>();
  for (const key of keys) {
    const { port } = new URL(addresses[key]);
    const other = owners.get(port);
    if (other && port !== '0')
      throw new SettingError(`${other} and ${key} both name port ${port}; each needs its own.`);
    owners.set(port, key);
  }
  return addresses;
}

export function withPort(address: string, port: number): string {
  const url = new URL(address);
  url.port = String(port);
  return address.endsWith('/') ? url.href : url.href.replace(/\/$/, '');
}

/** Web pages that may sign in: the app in a browser on this machine. */
export function readWebOrigins(environment: Environment): string[] {
  const port = environment.WEB_PORT ?? '8081';
  const number = Number(port);
  if (!/^\d+$/.test(port) || number < 1 || number > 65535) {
    throw new SettingError(`WEB_PORT must be a port number from 1 to 65535; it is "${port}".`);
  }
  return [`http://localhost:${number}`, `http://127.0.0.1:${number}`];
}
