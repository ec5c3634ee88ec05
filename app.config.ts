import type { ExpoConfig } from 'expo/config';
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

/** Web links to these domains open the app if the domain names it, too: see "A release" in README.md. */
const linkDomains = [extra.DEEP_LINK_DOMAIN, extra.FIREBASE_LINK_DOMAIN];

/**
 * An entry in the iPhone's privacy manifest: data that the app sends from the phone, linked to the person but not used
 * to follow her to other apps.
 */
const collected = (kind: string, purposes: string[]) => ({
  NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${kind}`,
  NSPrivacyCollectedDataTypeLinked: true,
  NSPrivacyCollectedDataTypeTracking: false,
  NSPrivacyCollectedDataTypePurposes: purposes.map((purpose) => `NSPrivacyCollectedDataTypePurpose${purpose}`),
});

const config: ExpoConfig = {
  name: 'Tavik',
  slug: 'tavik',
  // The identity server may lead back to the app by another scheme than that of its links.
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
      // The share sheet offers to save the QR code as a photo. Without a reason here, that would end the app.
      NSPhotoLibraryAddUsageDescription: 'Lets you save a QR code among your photos.',
      // Only the chat needs the photos, but the App Store wants a reason as soon as any kit could ask for them.
      NSPhotoLibraryUsageDescription: 'Lets you send a picture to customer service.',
    },
    privacyManifests: {
      NSPrivacyTracking: false,
      NSPrivacyCollectedDataTypes: [
        collected('UserID', ['AppFunctionality', 'Analytics']),
        collected('DeviceID', ['AppFunctionality', 'Analytics']),
        collected('ProductInteraction', ['Analytics']),
        collected('PurchaseHistory', ['AppFunctionality', 'Analytics']),
        ...['Name', 'EmailAddress', 'PhoneNumber', 'PhysicalAddress', 'CustomerSupport'].map((kind) =>
          collected(kind, ['AppFunctionality']),
        ),
        collected('CrashData', ['AppFunctionality']),
      ],
    },
  },
  locales: {
    nb: {
      ios: {
        NSContactsUsageDescription: 'Lar deg velge en person fra kontaktene dine.',
        NSPhotoLibraryAddUsageDescription: 'Lar deg lagre en QR-kode blant bildene dine.',
        NSPhotoLibraryUsageDescription: 'Lar deg sende et bilde til kundeservice.',
      },
      android: { app_name: 'Tavik' },
    },
  },
  android: {
    package: 'no.tavik.app',
    versionCode: 1,
    adaptiveIcon: { foregroundImage: `${icons}/foreground.png`, backgroundColor: '#FFCD00' },
    permissions: ['android.permission.READ_CONTACTS', 'android.permission.POST_NOTIFICATIONS'],
    // Kits and developers' tools add these permissions. The app needs none of them: its contact picker only reads.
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
    // Leaves the tokens out of Android's backups: on another phone nothing could decrypt them.
    ['expo-secure-store', { faceIDPermission: false }],
    './prebuild/checkedValues',
    './prebuild/gradleValues',
    './prebuild/rootComponent',
    './prebuild/keptLoginPage',
    './prebuild/newestLink',
    './prebuild/sentOnce',
    './prebuild/pdfDrawing',
    './prebuild/spokenWords',
    './prebuild/textWidths',
    './prebuild/publicCache',
    './prebuild/firebase',
    './prebuild/chat',
    // An iPhone ends an app without scenes at its start. Has to stand below Firebase: what stands first is applied
    // last, and this would undo how Firebase is linked.
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
  ],
  extra,
};

export default config;
