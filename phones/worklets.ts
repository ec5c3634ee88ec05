import { type NativeModules, quiet } from './modules';
import { evaluate, type Realm } from './realm';

type Call = (...args: never[]) => unknown;
type Open = (realm: Realm) => unknown;
type Functions = Record<string, Call>;

/** Animations run this much faster than on a phone. */
const speed = 10;
const now = () => performance.now() * speed;

/** For each reference, how to get what it stands for in the engine that asks for it. */
const contents = new WeakMap<object, Open>();

function hold(open: Open, ref: object = { __serializableRef: true }): object {
  contents.set(ref, open);
  return ref;
}

function open(realm: Realm, ref: unknown): unknown {
  if (ref === undefined) return undefined;
  const content = contents.get(ref as object);
  if (!content) throw new Error('An animation was handed something that was not prepared for it');
  return content(realm);
}

/** Makes the content once for each engine, which then gets the same one every time. */
function kept(make: Open): Open {
  const made = new WeakMap<Realm, { value: unknown }>();
  return (realm) => {
    const found = made.get(realm) ?? { value: make(realm) };
    made.set(realm, found);
    return found.value;
  };
}

const make = (realm: Realm, name: string, ...args: unknown[]) =>
  Reflect.construct(realm[name] as new () => object, args) as Record<string, unknown>;

const openAll = (realm: Realm, refs: unknown[]) => {
  const list = make(realm, 'Array') as unknown as unknown[];
  for (const ref of refs) list.push(open(realm, ref));
  return list;
};

function openObject(realm: Realm, refs: object): Record<string, unknown> {
  const object = make(realm, 'Object');
  for (const [key, ref] of Object.entries(refs)) object[key] = open(realm, ref);
  return object;
}

const unpack = (realm: Realm, object: unknown) => (realm.__valueUnpacker as (object: unknown) => unknown)(object);
const scalar = (value: unknown) => hold(() => value);
const holdArray = (refs: unknown[]) => {
  const items = [...refs];
  return hold((realm) => openAll(realm, items));
};
const holdObject = (refs: object, isKept?: boolean) => {
  const items = { ...refs };
  const content = (realm: Realm) => openObject(realm, items);
  return hold(isKept ? kept(content) : content);
};
const holdWorklet = (refs: object) => {
  const items = { ...refs };
  return hold(kept((realm) => unpack(realm, openObject(realm, items))));
};
const holdInitializer = (refs: object) => {
  const items = { ...refs };
  return hold(kept((realm) => unpack(realm, openObject(realm, items))));
};

/** Sets up `ui` as the engine beside the app's in which animations run, and gives the two native modules for it. */
export function createWorklets(app: Realm, ui: Realm, later: (run: () => void) => void): NativeModules {
  const callUi = (run: unknown) => {
    const result = (run as () => unknown)();
    (ui.__callMicrotasks as (() => void) | undefined)?.();
    return result;
  };
  const runSync = (ref: unknown) => open(app, callUi(open(ui, ref)));
  const runLater = (ref: unknown) => later(() => callUi(open(ui, ref)));

  function holdFunction(run: Call, name?: string): object {
    const content: Open = (realm) => {
      if (realm === app) return run;
      const remote = (realm.__remoteFunctionUnpacker as (name?: string) => object)(name);
      return hold(content, remote);
    };
    return hold(content);
  }

  /** A value that lives with the animations; the app's side reads and writes it from afar. */
  function createShareable(host: number, initial: unknown, _sync: boolean, hostSide: unknown, guestSide: unknown) {
    const value = kept((realm) =>
      (realm.__shareableHostUnpacker as Call)(...([open(realm, initial), open(realm, hostSide)] as never[])),
    );
    const content: Open = (realm) =>
      realm === ui
        ? value(realm)
        : (realm.__shareableGuestUnpacker as Call)(...([host, hold(content), open(realm, guestSide)] as never[]));
    return hold(content);
  }

  const proxy: Functions = {
    loadUnpackers(...texts: string[]) {
      for (let index = 0; index < texts.length; index += 3) (evaluate(ui, `(${texts[index]}\n)`) as () => void)();
    },
    createSerializableString: scalar,
    createSerializableNumber: scalar,
    createSerializableBoolean: scalar,
    createSerializableBigInt: scalar,
    createSerializableHostObject: scalar,
    createSerializableUndefined: () => scalar(undefined),
    createSerializableNull: () => scalar(null),
    createSerializableObject: holdObject,
    createSerializableArray: holdArray,
    createSerializableSet: (refs: unknown[]) => hold((realm) => make(realm, 'Set', openAll(realm, refs))),
    createSerializableError: (name: string, message: string, stack?: string) =>
      hold((realm) => Object.assign(make(realm, 'Error', message), { name, stack })),
    createSerializableRegExp: (source: string, flags: string) => hold((realm) => make(realm, 'RegExp', source, flags)),
    createSerializableInitializer: holdInitializer,
    createSerializableNonWorkletFunction: holdFunction,
    createSerializableWorklet: holdWorklet,
    createSerializableLEGACY(value: unknown) {
      if (typeof value !== 'object' || value === null) return scalar(value);
      if ('__workletHash' in value) return holdWorklet(value);
      return '__init' in value ? holdInitializer(value) : holdObject(value);
    },
    createShareable,
    scheduleOnRN: (run: object, args: unknown) =>
      later(() => (open(app, run) as Call)(...((open(app, args) ?? []) as never[]))),
    scheduleOnUI: (refs: object) =>
      later(() => {
        for (const run of open(ui, refs) as unknown[]) callUi(run);
      }),
    runOnUISync: runSync,
    runOnRuntimeSyncWithId: (_id: number, ref: unknown) => runSync(ref),
    scheduleOnRuntimeWithId: (_id: number, ref: unknown) => runLater(ref),
    handlePromise: (settle: object, value: unknown) =>
      later(() => (open(app, settle) as Call)(open(app, value) as never)),
    reportFatalErrorOnJS(message: string) {
      throw new Error(message);
    },
    getStaticFeatureFlag: () => false,
    setDynamicFeatureFlag() {},
    getUIRuntimeHolder: () => ({}),
    getUISchedulerHolder: () => ({}),
  };
  let count = 0;
  const drawing = quiet({
    getStaticFeatureFlag: () => false,
    registerEventHandler: () => ++count,
  });

  // Taken now, as the engine soon gets a setTimeout that counts its frames.
  const wait = ui.setTimeout as typeof setTimeout;
  const frame = (run: (time: number) => void) => wait(() => run(now()), 16);
  Object.assign(ui, {
    __DEV__: false,
    _WORKLET: true,
    __RUNTIME_KIND: 2,
    __RUNTIME_NAME: 'UI',
    __workletsModuleProxy: proxy,
    global: ui,
    performance: { now },
    _toString: String,
    _createSerializableString: scalar,
    _createSerializableNumber: scalar,
    _createSerializableBoolean: scalar,
    _createSerializableBigInt: scalar,
    _createSerializableHostObject: scalar,
    _createSerializableUndefined: () => scalar(undefined),
    _createSerializableNull: () => scalar(null),
    _createSerializableArray: holdArray,
    _createSerializableObject: holdObject,
    _createSerializableWorklet: holdWorklet,
    _createSerializableInitializer: holdInitializer,
    __nativeRequestAnimationFrame: frame,
    _getAnimationTimestamp: now,
    _maybeFlushUIUpdatesQueue() {},
    _measure: () => null,
    _dispatchCommand() {},
    _updateProps() {},
  });
  const install = (name: string, value: unknown) => ({
    start: () => true,
    installTurboModule() {
      app[name] = value;
      return true;
    },
  });
  return {
    WorkletsModule: install('__workletsModuleProxy', proxy),
    ReanimatedModule: install('__reanimatedModuleProxy', drawing),
  };
}
