import type { ExpoConfig } from 'expo/config';
import defaults from './build.defaults.json';

/** Every build value can be set in the environment under its own name. */
const extra = Object.fromEntries(Object.entries(defaults).map(([key, value]) => [key, process.env[key] ?? value]));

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
  ios: { bundleIdentifier: 'no.tavik.app', buildNumber: '1' },
  android: { package: 'no.tavik.app', versionCode: 1 },
  extra,
};

export default config;
