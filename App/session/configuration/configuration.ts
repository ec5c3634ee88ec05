import { logger } from '@/foundation/logger';
import {
  appVersion,
  deviceModel,
  getDeviceId,
  getManufacturer,
  platformName,
  systemName,
  systemVersion,
} from '@/platform/device';
import { externalConfigKey, getAppInstallId, JsonStorage } from '@/platform/localStorage';
import { createSharedPromise } from '@/platform/sharedPromise';
import { isAndroid, isIos } from '@/ui/base/tokens';
import {
  AppType,
  apiRequestPure,
  externalConfigUrl,
  type MobileDevicePlatform,
  mobileDevicePlatform,
} from '../http/http';
import { ApiTokens, getUserId } from '../login/tokens';
import { type ExternalConfig, getDefaultConfig } from './configurationDefaults';

/** What the configuration service is told about the app and the phone. */
export interface Metadata {
  appVersion: string;
  os: string;
  systemVersion: string;
  deviceManufacturer: string;
  deviceModel: string;
  deviceId: string;
  userId: string | null;
  appInstallId: string;
  appType: string;
  mobileDevicePlatform: MobileDevicePlatform;
}

/** The changed keys with their new values: undefined for a key that was removed. */
type ConfigChanges = Partial<ExternalConfig>;
type ConfigListener = (changes: ConfigChanges) => void;

export const getOS = (): string => `${systemName} ${systemVersion}`;

export function shallowDiff<Config extends object>(before: Config, after: Config): Partial<Config> {
  const keys = Object.keys({ ...before, ...after }) as (keyof Config)[];
  return Object.fromEntries(
    keys.filter((key) => before[key] !== after[key]).map((key) => [key, after[key]]),
  ) as Partial<Config>;
}

/** An empty answer or the log-in page of a hotel's network is no configuration. */
function isConfig(value: unknown): value is ExternalConfig {
  return typeof value === 'object' && value !== null && !Array.isArray(value) && Object.keys(value).length > 0;
}

let listeners: ConfigListener[] = [];

function announce(changes: ConfigChanges): void {
  for (const listener of listeners) {
    try {
      listener(changes);
    } catch (error) {
      logger.error(error);
    }
  }
}

async function set(config: ExternalConfig): Promise<ExternalConfig> {
  await JsonStorage.save(externalConfigKey, config);
  return config;
}

async function readSaved(): Promise<ExternalConfig | undefined> {
  const saved = await JsonStorage.get(externalConfigKey).catch(() => undefined);
  return isConfig(saved) ? saved : undefined;
}

const getConfigFromStorage = createSharedPromise(async (): Promise<ExternalConfig> => {
  const saved = await readSaved();
  if (saved) return saved;
  const defaults = getDefaultConfig();
  return set(defaults).catch(() => defaults);
});

async function createMetadata(): Promise<Metadata> {
  const [deviceManufacturer, deviceId, userId, appInstallId] = await Promise.all([
    getManufacturer(),
    getDeviceId(),
    getUserId(),
    getAppInstallId(),
  ]);
  return {
    appVersion,
    os: getOS(),
    systemVersion,
    deviceManufacturer,
    deviceModel,
    deviceId,
    userId,
    appInstallId,
    appType: AppType.TavikGatewayApp,
    mobileDevicePlatform: mobileDevicePlatform(platformName),
  };
}

let hasAnswered = false;

async function fetchConfig(): Promise<ExternalConfig> {
  const options = { url: `${externalConfigUrl}api/config`, method: 'POST', timeout: 10_000 };
  const { data } = await apiRequestPure({ options: { ...options, data: await createMetadata() } });
  if (!isConfig(data)) throw new Error('The configuration service answered without a configuration');
  hasAnswered = true;
  return data;
}

interface Refresh {
  loginNumber: number;
  result: Promise<ExternalConfig>;
}

let running: Refresh | undefined;

/**
 * Loads the configuration and returns it, or the saved one if that fails. Calls at the same time share one request.
 * After a login or logout a new one is sent, and the answer to the earlier one is dropped: it was for somebody else.
 */
function refresh(): Promise<ExternalConfig> {
  if (running?.loginNumber === ApiTokens.loginNumber) return running.result;

  const run = async (): Promise<ExternalConfig> => {
    const [cached, fetched] = await Promise.all([getConfigFromStorage(), fetchConfig().catch(() => undefined)]);
    if (running !== thisRefresh) return running ? running.result : getConfigFromStorage();
    const config = fetched ? await set(fetched).catch(() => cached) : cached;
    const changes = shallowDiff(cached, config);
    if (Object.keys(changes).length) announce(changes);
    return config;
  };
  const thisRefresh: Refresh = {
    loginNumber: ApiTokens.loginNumber,
    result: run().finally(() => {
      if (running === thisRefresh) running = undefined;
    }),
  };
  running = thisRefresh;
  return thisRefresh.result;
}

/** Never in a browser: it loads the newest version anyway, and has no app store to send the customer to. */
export const isUpgradeDue = ({ mustUpgrade }: ConfigChanges): boolean => mustUpgrade === true && (isIos || isAndroid);

/**
 * The app starts with the saved configuration, and the listeners are told later what is new. It waits for the newest
 * only where nothing is saved, or where the saved one demands an update: the customer may have updated since.
 */
async function start(): Promise<ExternalConfig> {
  const saved = await readSaved();
  const newest = refresh();
  return saved && !isUpgradeDue(saved) ? saved : newest;
}

const removeListener = (listener: ConfigListener): void => {
  listeners = listeners.filter((other) => other !== listener);
};

/** The remote configuration: read from its cached copy, asked for anew by `refresh`. */
export const ConfigHandler = {
  getDefault: getDefaultConfig,
  set,
  getConfigFromStorage,
  refresh,
  start,
  /** Whether the configuration service has answered since the app was started. */
  hasAnswered: (): boolean => hasAnswered,
  get: (shouldRefresh = false): Promise<ExternalConfig> => (shouldRefresh ? refresh() : getConfigFromStorage()),
  removeListener,
  addListener(listener: ConfigListener): () => void {
    listeners = [...listeners, listener];
    return () => removeListener(listener);
  },
};
