import type { ExpoConfig } from 'expo/config';
import defaults from './build.defaults.json';

/** Every build value can be set in the environment under its own name. */
const extra = Object.fromEntries(Object.entries(defaults).map(([key, value]) => [key, process.env[key] ?? value]));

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

const config: ExpoConfig = {
  name: 'Tavik',
  slug: 'tavik',
  scheme: extra.TAVIK_APP_URL_SCHEME,
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'ios', 'web'],
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
  ios: {
    bundleIdentifier: 'no.tavik.app',
    buildNumber: '1',
    infoPlist: { NSContactsUsageDescription: 'Lets you pick a person from your contacts.' },
  },
  locales: { nb: { ios: { NSContactsUsageDescription: 'Lar deg velge en person fra kontaktene dine.' } } },
  android: {
    package: 'no.tavik.app',
    versionCode: 1,
    permissions: ['android.permission.READ_CONTACTS'],
    // Comes along with the contact picker, which needs only to read.
    blockedPermissions: ['android.permission.WRITE_CONTACTS'],
  },
  plugins: [
    ['expo-font', fonts],
    ['react-native-permissions', { iosPermissions: ['Contacts'] }],
  ],
  extra,
};

export default config;
