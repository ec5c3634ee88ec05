import assert from 'node:assert/strict';
import { execFileSync } from 'node:child_process';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { it } from 'node:test';
import type { ExpoConfig } from 'expo/config';
import { withPlugins } from 'expo/config-plugins';
import appConfig from '../app.config';

type NativeFile = { modResults: Record<string, string> };
type Project = ExpoConfig & { mods: Record<string, Record<string, (file: object) => Promise<NativeFile>>> };

/** The phones' projects as a build with these values would write them. */
function build(values: Record<string, string> = {}): Project {
  const extra = { ...appConfig.extra, ...values };
  const project = structuredClone({ ...appConfig, extra, _internal: { projectRoot: path.resolve() } });
  return withPlugins(project, project.plugins as string[]) as Project;
}

/** One native file with all changes, by the name that Expo has for it. */
async function write(project: Project, platform: string, name: string, modResults: NativeFile['modResults']) {
  return (await project.mods[platform]![name]!({ ...project, modRequest: {}, modResults })).modResults;
}

/** A file of the projects as they are before any change. */
const template = (file: string) => ({
  contents: execFileSync('tar', ['-xOzf', 'node_modules/expo/template.tgz', `package/${file}`]).toString(),
  language: file.split('.').pop()!,
});

for (const [values, sentence] of [
  [{ ENV: 'prod' }, /set API_BASE_URL,.* SANITY_API_HOST, .* SANITY_DATASET,.* CUSTOMER_SERVICE_PHONE,.* MMS_PROXY/],
  [{ FRESHCHAT_APP_ID: 'id' }, /FRESHCHAT_APP_KEY and FRESHCHAT_DOMAIN/],
  [{ BUGSNAG_SEND_ERRORS: '1' }, /BUGSNAG_API_KEY/],
  [{ BUGSNAG_SEND_ERRORS: '1', BUGSNAG_API_KEY: 'your key' }, /BUGSNAG_API_KEY/],
  [{ GOOGLE_SERVICES_ANDROID: 'nowhere.json' }, /does not exist/],
  [{ GOOGLE_SERVICES_IOS: 'package.json' }, /not the service's file/],
] as const) {
  it(`a build with ${JSON.stringify(values)} stops`, () => assert.throws(() => build(values), sentence));
}

it('a release with values of its own does not stop', () => {
  const addresses = Object.entries<string>(appConfig.extra!).map(([key, value]) => [
    key,
    value.replace(/localhost:\d+|tavik\.example/, 'tavik.no'),
  ]);
  const content = { SANITY_API_HOST: '', SANITY_PROJECT_ID: 'a1b2c3d4', SANITY_DATASET: 'production' };
  const numbers = { MMS_PROXY: '10.0.0.80', CUSTOMER_SERVICE_PHONE: '+4722000000' };
  build({ ...Object.fromEntries(addresses), ...content, ...numbers, ENV: 'prod', DEV_MODE: '0' });
});

it('a release of Xcode stops without ENV, and says when it is for testers', (test) => {
  const { mock } = test.mock.method(console, 'warn', () => {});
  const { env } = process;
  test.after(() => {
    process.env = env;
  });
  process.env = { ...env, CONFIGURATION: 'Release', ENV: '' };
  assert.throws(() => build(), /ios\/\.xcode\.env\.local/);
  process.env.ENV = 'staging';
  build();
  assert.match(String(mock.calls[0]?.arguments), /for testers: ENV is "staging"/);
});

it('an iPhone says in both languages why it asks for something', () => {
  const chat = { FRESHCHAT_APP_ID: 'id', FRESHCHAT_APP_KEY: 'key', FRESHCHAT_DOMAIN: 'domain' };
  for (const values of [{}, chat]) {
    const { ios, locales } = build(values);
    const reasons = Object.keys(ios!.infoPlist!).filter((key) => key.endsWith('UsageDescription'));
    assert.ok(reasons.includes('NSPhotoLibraryUsageDescription'));
    assert.deepEqual(Object.keys((locales!.nb as { ios: object }).ios), reasons);
  }
});

const appDelegate = 'ios/HelloWorld/AppDelegate.swift';

it('a service changes only the platform that it has a file for', async () => {
  const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'services-'));
  const android = path.join(folder, 'google-services.json');
  const ios = path.join(folder, 'GoogleService-Info.plist');
  fs.writeFileSync(android, '{ "package_name": "no.tavik.app" }');
  fs.writeFileSync(ios, '<key>BUNDLE_ID</key>\n<string>no.tavik.app</string>');
  // Where the kit adds itself to the builds, and how iPhones link it.
  const changes = async (project: Project) => [
    'projectBuildGradle' in project.mods.android!,
    'podfile' in project.mods.ios!,
    (await write(project, 'ios', 'podfileProperties', {}))['ios.forceStaticLinking']!.includes('RNFBApp'),
  ];
  assert.deepEqual(await changes(build()), [false, false, false]);
  assert.deepEqual(await changes(build({ GOOGLE_SERVICES_ANDROID: android })), [true, false, false]);
  const withPush = build({ GOOGLE_SERVICES_IOS: ios });
  assert.deepEqual(await changes(withPush), [false, true, true]);
  // The kit writes its start only into a new project.
  await assert.rejects(write(withPush, 'ios', 'appDelegate', template(appDelegate)), /--no-clean/);
  fs.rmSync(folder, { recursive: true });
});

// `npm ci` patches the kit. Installing a newer one by its name does not.
it('an iPhone opens the login page on the window of its scene', () => {
  const kit = fs.readFileSync('node_modules/expo-web-browser/ios/WebAuthSession.swift', 'utf8');
  assert.match(kit, /return SceneGeometry\.keyWindow\(\)/);
});

it('lets Android break the lines of texts where they were measured', async () => {
  const styles = await write(build(), 'android', 'styles', { resources: {} } as never);
  assert.match(JSON.stringify(styles), /"android:useBoundsForWidth","tools:targetApi":"35"},"_":"false"/);
});

const androidCode = 'android/app/src/main/java/com/helloworld';
for (const [platform, name, file, changes] of [
  [
    'android',
    'mainActivity',
    `${androidCode}/MainActivity.kt`,
    ['= "TavikGateway"', 'if (isTaskRoot)', 'fun onNewIntent('],
  ],
  ['android', 'mainApplication', `${androidCode}/MainApplication.kt`, ['class SentOnce', '.setOkHttpClientFactory']],
  [
    'android',
    'settingsGradle',
    'android/settings.gradle',
    ["autolinking.json').delete()", "hasTask(':app:createBundleReleaseJsAndAssets')"],
  ],
  ['android', 'appBuildGradle', 'android/app/build.gradle', ['"io.legere:pdfiumandroid:']],
  [
    'ios',
    'appDelegate',
    appDelegate,
    ['ModuleName = "TavikGateway"', 'ExpoReactNativeFactoryProvider {', 'URLCache.shared = PublicCache('],
  ],
] as const) {
  it(`changes ${path.basename(file)} once, however often it is written`, async () => {
    const written = await write(build(), platform, name, template(file));
    for (const change of changes) assert.equal(written.contents?.split(change).length, 2, change);
    assert.deepEqual(await write(build(), platform, name, { ...written }), written);
  });
}
