import { createHash, randomUUID, webcrypto } from 'node:crypto';
import { createFileSystem } from './files';
import { screenSize } from './views';

/** A native module: its methods and constants by name. */
export type NativeModule = Record<string, unknown>;
export type NativeModules = Record<string, NativeModule>;

/** What stays on the phone while the app is closed. */
export interface Memory {
  storage: Map<string, string>;
  keychain: Map<string, string>;
  files: Map<string, string>;
}

/** What the native modules need of the phone that they belong to. */
export interface PhoneSide {
  isIos: boolean;
  later(run: () => void): void;
  /** The phone's language at the moment. It can be changed while the app runs. */
  language(): string;
  /** Starts the app's code anew, as the app itself can ask for. */
  restart(): void;
  memory: Memory;
  /** The link that starts the app. */
  link: string | null;
  /** The app's own configuration, as the build writes it. */
  config: object;
  emit(event: string, payload?: unknown): void;
  visit(address: string): Promise<string>;
  fault(message: string): void;
}

/** A native module with these methods. All others only change what the phone itself does, so they do nothing here. */
export const quiet = (known: NativeModule = {}): NativeModule =>
  new Proxy(known, { get: (methods, name: string) => (name in methods ? methods[name] : () => {}) });

const listening = { addListener() {}, removeListeners() {} };
const announcer = { announceForAccessibility() {}, announceForAccessibilityWithOptions() {} };
const scales = { scale: 2, fontScale: 1 };
const sizes = { ...screenSize, ...scales };
const pixels = { width: screenSize.width * 2, height: screenSize.height * 2, ...scales, densityDpi: 320 };

type Done<T> = (errors: null, result?: T) => void;

/** Modules that the framework and its libraries ask for by name. */
export function reactModules({ later, isIos, memory, link, fault }: PhoneSide): NativeModules {
  const constants = (values: object) => ({ getConstants: () => values });
  const links = {
    ...listening,
    getInitialURL: async () => link,
    openURL: async () => {},
    canOpenURL: async () => true,
  };
  const animations = quiet({
    startAnimatingNode: (_id: number, _node: number, _how: object, done: (end: object) => void) =>
      later(() => done({ finished: true })),
  });
  const metrics = { insets: { top: 47, right: 0, bottom: 34, left: 0 }, frame: { x: 0, y: 0, ...screenSize } };
  return {
    PlatformConstants: constants({
      ...(isIos
        ? { osVersion: '18.0', systemName: 'iOS', interfaceIdiom: 'phone', forceTouchAvailable: false }
        : { Version: 34, Release: '14', Model: 'Phone', Brand: 'Phone', Manufacturer: 'Phone', uiMode: 'normal' }),
      isTesting: false,
      reactNativeVersion: { major: 0, minor: 0, patch: 0 },
    }),
    DeviceInfo: constants({
      Dimensions: isIos
        ? { window: sizes, screen: sizes }
        : { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
      isEdgeToEdge: true,
    }),
    SourceCode: constants({ scriptURL: 'file:///main.jsbundle' }),
    I18nManager: constants({ isRTL: false, doLeftAndRightSwapInRTL: true }),
    StatusBarManager: { ...constants({ HEIGHT: 47 }), setStyle() {} },
    AppState: { ...constants({ initialAppState: 'active' }), ...listening, getCurrentAppState() {} },
    Appearance: { ...listening, getColorScheme: () => 'light' },
    ExceptionsManager: {
      reportException({ message, stack }: { message: string; stack: { methodName: string }[] }) {
        const [place, ...calls] = [message.split('\n').slice(0, 6).join('\n'), ...stack.map((call) => call.methodName)];
        fault(`${place}\n${calls.join(' < ')}`);
      },
    },
    LinkingManager: links,
    IntentAndroid: links,
    DeviceEventManager: { invokeDefaultBackPressHandler() {} },
    AccessibilityManager: { ...listening, ...announcer },
    AccessibilityInfo: announcer,
    KeyboardObserver: listening,
    NativeMicrotasksCxx: { queueMicrotask },
    NativeReactNativeFeatureFlagsCxx: {
      enableIntersectionObserverByDefault: () => false,
      enableMutationObserverByDefault: () => false,
      enableNativeCSSParsing: () => false,
    },
    RNCSafeAreaContext: constants({ initialWindowMetrics: metrics }),
    RNCAsyncStorage: {
      multiGet: (keys: string[], done: Done<unknown>) =>
        done(
          null,
          keys.map((key) => [key, memory.storage.get(key) ?? null]),
        ),
      multiSet(pairs: [string, string][], done: Done<never>) {
        for (const [key, text] of pairs) memory.storage.set(key, text);
        done(null);
      },
      multiRemove(keys: string[], done: Done<never>) {
        for (const key of keys) memory.storage.delete(key);
        done(null);
      },
      getAllKeys: (done: Done<string[]>) => done(null, [...memory.storage.keys()]),
    },
    NativeAnimatedTurboModule: animations,
    NativeAnimatedModule: animations,
    RNGestureHandlerModule: quiet(),
    RNSModule: quiet(),
    RNCWebViewModule: quiet(),
    ReactNativeBlobUtil: quiet({
      ...constants({ CacheDir: '/cache' }),
      async copyToMediaStore({ name }: { name: string }, folder: string, from: string) {
        const address = `content://${folder}/${name}`;
        memory.files.set(address, memory.files.get(from) ?? '');
        return address;
      },
      actionViewIntent: async () => true,
    }),
    ImageLoader: quiet(),
    RNPermissions: { check: async () => 'denied', request: async () => 'granted' },
    RNCNetInfo: {
      ...listening,
      configure() {},
      getCurrentState: async () => ({ type: 'wifi', isConnected: true, details: {} }),
    },
  };
}

/** Modules of the second kind, which live on the global `expo`. */
export function expoModules({ emit, isIos, language, memory, config, visit }: PhoneSide): NativeModules {
  return {
    ExponentConstants: { manifest: isIos ? config : JSON.stringify(config), statusBarHeight: 47 },
    FileSystem: createFileSystem(memory.files),
    ExpoAsset: {},
    ExpoFontLoader: {},
    ExpoSplashScreen: { preventAutoHideAsync: async () => true, hide() {}, hideAsync: async () => {} },
    ExpoLocalization: {
      getLocales: () => [{ languageTag: language(), languageCode: language().split('-')[0], regionCode: 'NO' }],
    },
    ExpoApplication: {
      nativeApplicationVersion: '1.0.0',
      nativeBuildVersion: '1',
      ...(isIos ? { getIosIdForVendorAsync: async () => 'ios-id' } : { androidId: 'android-id' }),
    },
    ExpoDevice: { osName: isIos ? 'iOS' : 'Android', osVersion: '18', modelName: 'Phone', manufacturer: 'Phone' },
    ExpoSystemUI: {},
    ExpoHaptics: {},
    ExpoClipboard: {},
    ExpoStoreReview: { isAvailableAsync: async () => true, requestReview: async () => {} },
    ExpoCrypto: {
      randomUUID,
      getRandomValues: (values: Uint8Array) => webcrypto.getRandomValues(values),
      digestStringAsync: async (algorithm: string, text: string, { encoding }: { encoding: 'hex' | 'base64' }) =>
        createHash(algorithm.replace('-', '')).update(text).digest(encoding),
    },
    ExpoCryptoAES: { EncryptionKey: class {}, SealedData: class {} },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => memory.keychain.get(key) ?? null,
      getValueWithKeySync: (key: string) => memory.keychain.get(key) ?? null,
      setValueWithKeyAsync: async (value: string, key: string) => void memory.keychain.set(key, value),
      setValueWithKeySync: (value: string, key: string) => void memory.keychain.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => void memory.keychain.delete(key),
    },
    ExpoWebBrowser: {
      // On Android the page opens in another app, the browser, and its way back arrives like any link.
      async openBrowserAsync(address: string) {
        emit('appStateDidChange', { app_state: 'background' });
        visit(address).then((url) => {
          emit('url', { url });
          emit('appStateDidChange', { app_state: 'active' });
        });
        return { type: 'opened' };
      },
      openAuthSessionAsync: async (address: string) => ({
        type: 'success',
        url: await visit(address),
      }),
    },
  };
}
