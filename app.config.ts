import type { ExpoConfig } from 'expo/config';
import { AndroidConfig, CodeGenerator, withAppDelegate, withMainActivity, withStringsXml } from 'expo/config-plugins';
import defaults from './build.defaults.json';

const version = '1.0.0';

/** Every build value can be set in the environment under its own name. */
const extra = Object.fromEntries(Object.entries(defaults).map(([key, value]) => [key, process.env[key] ?? value]));
extra.BUGSNAG_VERSION ||= version;

/** The faces that texts name, built into the phone apps; browsers fetch theirs (App/ui/base/fonts.web.ts). */
const openSans = {
  Light: '300Light/OpenSans_300Light.ttf',
  LightItalic: '300Light_Italic/OpenSans_300Light_Italic.ttf',
  Regular: '400Regular/OpenSans_400Regular.ttf',
  Italic: '400Regular_Italic/OpenSans_400Regular_Italic.ttf',
  SemiBold: '600SemiBold/OpenSans_600SemiBold.ttf',
  SemiBoldItalic: '600SemiBold_Italic/OpenSans_600SemiBold_Italic.ttf',
  Bold: '700Bold/OpenSans_700Bold.ttf',
  BoldItalic: '700Bold_Italic/OpenSans_700Bold_Italic.ttf',
  ExtraBold: '800ExtraBold/OpenSans_800ExtraBold.ttf',
  ExtraBoldItalic: '800ExtraBold_Italic/OpenSans_800ExtraBold_Italic.ttf',
};
const fontFile = (file: string) => `@expo-google-fonts/open-sans/${file}`;
const fonts = {
  fonts: ['App/assets/fonts'],
  ios: { fonts: Object.values(openSans).map(fontFile) },
  android: {
    fonts: Object.entries(openSans).map(([face, file]) => ({
      fontFamily: `OpenSans-${face}`,
      fontDefinitions: [{ path: fontFile(file), weight: 400 }],
    })),
  },
};

const icons = 'App/assets/icons';
const splash = {
  image: `${icons}/mascot.png`,
  imageWidth: 140,
  backgroundColor: '#FFFFFF',
  dark: { backgroundColor: '#181819' },
};

/** Web links on these open the app; each domain has to name the app in return. */
const linkDomains = [extra.DEEP_LINK_DOMAIN, extra.FIREBASE_LINK_DOMAIN];

type SourceFile = { modResults: { contents: string } };

/** Changes a line of the phones' own entries, which has to be there. */
function rewrite<File extends SourceFile>(file: File, line: RegExp, change: string, result: string): File {
  const contents = file.modResults.contents.replace(line, change);
  if (!contents.includes(result)) throw new Error(`The native entry does not hold ${line}`);
  file.modResults.contents = contents;
  return file;
}

/** The native entries start the component that App/main.tsx registers, not the framework's usual "main". */
function withRootComponent(project: ExpoConfig): ExpoConfig {
  const rename = <File extends SourceFile>(file: File) =>
    rewrite(file, /(getMainComponentName\(\): String = |withModuleName: )"main"/, '$1"TavikGateway"', '"TavikGateway"');
  return withAppDelegate(withMainActivity(project, rename), rename);
}

/**
 * Started by an Android's icon, the app would end the login page on top of it, which somebody may have left to fetch a
 * code. The launcher of expo-web-browser brings the page back instead. With it, though, Android would end the app at
 * Back from the first screen, where it is only to be left.
 */
function withKeptLoginPage(project: ExpoConfig): ExpoConfig {
  const isFirstScreen = 'if (isTaskRoot)';
  return withMainActivity(project, (file) =>
    rewrite(file, /if \(Build\.VERSION\.SDK_INT <= Build\.VERSION_CODES\.R\)/, isFirstScreen, isFirstScreen),
  );
}

/**
 * An app that Android has ended starts with the link that first opened it, and React Native drops the one that brings it
 * back now, as it doesn't run yet: the old one must not open again, and the new one takes its place.
 */
function withNewestLink(project: ExpoConfig): ExpoConfig {
  const newSrc = `
  private val isStarting: Boolean
    get() = reactHost?.lifecycleState == com.facebook.react.common.LifecycleState.BEFORE_CREATE

  override fun onPostCreate(savedInstanceState: Bundle?) {
    super.onPostCreate(savedInstanceState)
    val isFromRecents = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (isStarting && (savedInstanceState != null || isFromRecents)) {
      intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
    }
  }

  override fun onNewIntent(intent: android.content.Intent) {
    if (isStarting) setIntent(intent)
    super.onNewIntent(intent)
  }
`;
  return withMainActivity(project, (file) => {
    const place = { anchor: /^class MainActivity/, offset: 1, comment: '  //' };
    const { contents: src } = file.modResults;
    file.modResults.contents = CodeGenerator.mergeContents({ src, newSrc, tag: 'newest-link', ...place }).contents;
    return file;
  });
}

/**
 * What TalkBack calls things, in English and Norwegian. React Native has the words in many languages, but not in this
 * one, and a release is refused where the app itself has them in Norwegian alone.
 */
const spokenWords = {
  link_description: ['Link', 'Lenke'],
  image_description: ['Image', 'Bilde'],
  alert_description: ['Alert', 'Varsel'],
  progressbar_description: ['Progress Bar', 'Fremdriftsindikator'],
  radiogroup_description: ['Radio Group', 'Valggruppe'],
  scrollbar_description: ['Scroll Bar', 'Rullefelt'],
  rn_tab_description: ['Tab', 'Fane'],
  tablist_description: ['Tab List', 'Faneliste'],
  state_busy_description: ['busy', 'opptatt'],
  state_unselected_description: ['unselected', 'ikke valgt'],
};

function withSpokenWords(project: ExpoConfig): ExpoConfig {
  const words = Object.entries(spokenWords).map(([name, [english = '']]) => ({ $: { name }, _: english }));
  return withStringsXml(project, (file) => {
    file.modResults = AndroidConfig.Strings.setStringItem(words, file.modResults);
    return file;
  });
}

/**
 * An iPhone keeps answers as plain text on its disk, whatever their requests say of that. Its cache is to leave out what
 * was asked for with a token, which is the person's own.
 */
function withPublicCache(project: ExpoConfig): ExpoConfig {
  const parts = {
    'public-cache': [
      /^@main/,
      `class PublicCache: URLCache, @unchecked Sendable {
  override func storeCachedResponse(_ cachedResponse: CachedURLResponse, for dataTask: URLSessionDataTask) {
    if dataTask.originalRequest?.value(forHTTPHeaderField: "Authorization") != nil { return }
    super.storeCachedResponse(cachedResponse, for: dataTask)
  }
}
`,
    ],
    'use-public-cache': [
      /let delegate = ReactNativeDelegate\(\)/,
      '    URLCache.shared = PublicCache(memoryCapacity: 4_000_000, diskCapacity: 50_000_000)',
    ],
  } as const;
  return withAppDelegate(project, (file) => {
    for (const [tag, [anchor, newSrc]] of Object.entries(parts)) {
      const { contents: src } = file.modResults;
      const place = { anchor, offset: 0, comment: '//' };
      file.modResults.contents = CodeGenerator.mergeContents({ src, newSrc, tag, ...place }).contents;
    }
    return file;
  });
}

/** What leaves the phone by the app's own doing. None of it follows a person to other apps. */
const collected = (kind: string, purposes: string[]) => ({
  NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${kind}`,
  NSPrivacyCollectedDataTypeLinked: true,
  NSPrivacyCollectedDataTypeTracking: false,
  NSPrivacyCollectedDataTypePurposes: purposes.map((purpose) => `NSPrivacyCollectedDataTypePurpose${purpose}`),
});

const config: ExpoConfig = {
  name: 'Tavik',
  slug: 'tavik',
  // The identity server may lead back under a scheme of its own.
  scheme: [...new Set([extra.TAVIK_APP_URL_SCHEME, extra.AUTH_REDIRECT_SCHEME])].flatMap((scheme) => scheme || []),
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: `${icons}/icon.png`,
  platforms: ['android', 'ios', 'web'],
  web: { bundler: 'metro', output: 'single', favicon: `${icons}/mascot.png` },
  experiments: { reactCompiler: true },
  ios: {
    bundleIdentifier: 'no.tavik.app',
    buildNumber: '1',
    associatedDomains: linkDomains.map((domain) => `applinks:${domain}`),
    infoPlist: {
      NSContactsUsageDescription: 'Lets you pick a person from your contacts.',
      // The share sheet offers to save a picture, which ends an app that does not say why.
      NSPhotoLibraryAddUsageDescription: 'Lets you save a QR code among your photos.',
    },
    privacyManifests: {
      NSPrivacyTracking: false,
      NSPrivacyCollectedDataTypes: [
        collected('UserID', ['AppFunctionality', 'Analytics']),
        collected('DeviceID', ['AppFunctionality', 'Analytics']),
        collected('ProductInteraction', ['Analytics']),
        collected('CrashData', ['AppFunctionality']),
      ],
    },
  },
  locales: {
    nb: {
      ios: {
        NSContactsUsageDescription: 'Lar deg velge en person fra kontaktene dine.',
        NSPhotoLibraryAddUsageDescription: 'Lar deg lagre en QR-kode blant bildene dine.',
      },
      android: {
        app_name: 'Tavik',
        ...Object.fromEntries(Object.entries(spokenWords).map(([name, [, norwegian]]) => [name, norwegian])),
      },
    },
  },
  android: {
    package: 'no.tavik.app',
    versionCode: 1,
    adaptiveIcon: { foregroundImage: `${icons}/foreground.png`, backgroundColor: '#FFCD00' },
    permissions: ['android.permission.READ_CONTACTS', 'android.permission.POST_NOTIFICATIONS'],
    // Come along with the kits and the tools of developers. The contact picker needs only to read.
    blockedPermissions: [
      'android.permission.WRITE_CONTACTS',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.DOWNLOAD_WITHOUT_NOTIFICATION',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
      'com.google.android.gms.permission.AD_ID',
    ],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: linkDomains.map((host) => ({ scheme: 'https', host })),
      },
    ],
  },
  plugins: [
    ['expo-font', fonts],
    ['react-native-permissions', { iosPermissions: ['Contacts'] }],
    ['expo-splash-screen', splash],
    // What the phone's own settings offer as this app's language.
    ['expo-localization', { supportedLocales: ['en', 'nb'] }],
    // Leaves the tokens out of Android's backups, which another phone could not read.
    ['expo-secure-store', { faceIDPermission: false }],
    // Goes with withKeptLoginPage.
    ['expo-web-browser', { experimentalLauncherActivity: true }],
    './withBuildValues',
  ],
  extra,
};

export default withPublicCache(withSpokenWords(withNewestLink(withKeptLoginPage(withRootComponent(config)))));
