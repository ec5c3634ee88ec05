import { randomUUID } from 'node:crypto';
import fs from 'node:fs';
import path from 'node:path';
import { expoModules, type NativeModules, type PhoneSide, reactModules } from './modules';
import { createRealm, evaluate, type Realm, runFile, toRealm } from './realm';
import { createFetch, createNetworking } from './requests';
import { Views } from './views';
import { createWorklets } from './worklets';

/** The component that the phones' own entries start; see prebuild/rootComponent.js. */
const rootComponent = 'TavikGateway';

const dist = path.resolve(process.env.PHONES_DIST ?? 'dist-phones');

/** The exported code, as scripts/bundles.mjs keeps it beside the bytecode. */
function codeOf(platform: string): string {
  const folder = path.join(dist, '_expo/static/js', platform);
  const [file] = fs.existsSync(folder) ? fs.readdirSync(folder) : [];
  if (!file) throw new Error(`There is no app in ${folder}: npm test -- bundles`);
  return path.join(folder, file);
}

/** The classes that the native half of Expo brings along. */
const expoClasses = `
class EventEmitter {
  #listeners = new Map();
  addListener(name, listener) {
    this.#listeners.set(name, [...(this.#listeners.get(name) ?? []), listener]);
    return { remove: () => this.removeListener(name, listener) };
  }
  removeListener(name, listener) {
    this.#listeners.set(name, (this.#listeners.get(name) ?? []).filter((each) => each !== listener));
  }
  removeAllListeners(name) { this.#listeners.delete(name); }
  emit(name, ...args) { for (const listener of this.#listeners.get(name) ?? []) listener(...args); }
  listenerCount(name) { return this.#listeners.get(name)?.length ?? 0; }
}
class NativeModule extends EventEmitter {}
class SharedObject extends EventEmitter { release() {} }
class SharedRef extends SharedObject {}
({ EventEmitter, NativeModule, SharedObject, SharedRef });
`;

type Callable = Record<string, (...args: unknown[]) => void>;

export interface RunningApp {
  views: Views;
  /** Sends an event as a native module does, to whoever listens for its name. */
  emit(event: string, payload?: unknown): void;
  /** Runs each of the app's own modules that hasn't been needed yet. What one throws is a fault. */
  loadModules(): void;
  /** Whether the app still has something to do right now, and doesn't just wait for an answer or for time to pass. */
  isBusy(): boolean;
  stop(): void;
}

/** Starts the exported app as a phone does: first its code, then its root component. */
export function boot(phone: Omit<PhoneSide, 'emit' | 'later'>, further: NativeModules): RunningApp {
  const { isIos, fault } = phone;
  const callable = new Map<string, () => Callable>();
  const platform = isIos ? 'ios' : 'android';
  const code = codeOf(platform);

  const onError = (error: unknown) => {
    const { reportFatalError } = (realm.ErrorUtils ?? {}) as { reportFatalError?: (error: unknown) => void };
    fault(String((error as Error)?.stack ?? error));
    reportFatalError?.(error);
  };
  const { realm, clock } = createRealm(onError);
  const { realm: ui, clock: uiClock } = createRealm(onError);
  const later = (run: () => void) => void clock.setTimeout(run);
  const emit = (event: string, payload?: unknown) =>
    later(() => callable.get('RCTDeviceEventEmitter')?.().emit?.(event, toRealm(realm, payload)));
  const side: PhoneSide = { ...phone, later, emit };

  const views = new Views(realm, later, () => {
    if (isIos) fault('An iPhone shows no dialog over another modal, or keeps that one when both close at once.');
  });
  const networking = createNetworking(emit, isIos);
  const classes = evaluate(realm, expoClasses) as { SharedObject: new () => object };
  const modules: NativeModules = {
    ...reactModules(side),
    ...createWorklets(realm, ui, later),
    Networking: { ...networking },
    NativeDOMCxx: { ...views.measures, linkRootNode: () => ({}) },
    ...further,
  };
  const expo = { ...expoModules(side), ExpoFetchModule: createFetch(classes.SharedObject), ...further };

  Object.assign(realm, {
    // What Hermes has of its own beyond the language.
    ...{ TextEncoder, atob, btoa, queueMicrotask, performance: { now: () => performance.now() } },
    HermesInternal: { hasPromise: () => true, getRuntimeProperties: () => ({}) },
    RN$Bridgeless: true,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    RN$registerCallableModule: (name: string, module: () => Callable) => callable.set(name, module),
    __turboModuleProxy: (name: string) => modules[name] ?? null,
    nativeModuleProxy: modules,
    nativePerformanceNow: () => performance.now(),
    nativeLoggingHook: (message: string) => process.env.PHONES_LOG && console.log(message),
    expo: {
      ...{ ...classes, modules: expo, uuidv4: randomUUID, getViewConfig: () => null },
      reloadAppAsync: async () => later(phone.restart),
    },
  } satisfies Realm);

  const stop = () => {
    clock.stop();
    uiClock.stop();
    networking.stop();
  };
  try {
    runFile(realm, code);
    const registry = realm.RN$AppRegistry as { runApplication(name: string, parameters: object): void };
    registry.runApplication(rootComponent, { rootTag: 1, initialProps: {} });
  } catch (error) {
    stop();
    throw error;
  }

  const loadModules = () => {
    const ids: object = JSON.parse(fs.readFileSync(path.join(dist, `modules.${platform}.json`), 'utf8'));
    const { ErrorUtils, __r: load } = realm as { ErrorUtils: unknown; __r: (id: unknown) => void };
    // With ErrorUtils, the bundle's loader reports what a module throws instead of passing it on.
    realm.ErrorUtils = undefined;
    for (const [file, id] of Object.entries(ids)) {
      try {
        load(id);
      } catch (error) {
        fault(`App/${file}: ${(error as Error)?.stack ?? error}`);
      }
    }
    realm.ErrorUtils = ErrorUtils;
  };
  return { views, emit, loadModules, isBusy: clock.isBusy, stop };
}
