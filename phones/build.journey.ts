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

for (const [values, sentence] of [
  [{ ENV: 'prod' }, /localhost: set API_BASE_URL/],
  [{ FRESHCHAT_APP_ID: 'id' }, /FRESHCHAT_APP_KEY and FRESHCHAT_DOMAIN/],
  [{ BUGSNAG_SEND_ERRORS: '1' }, /BUGSNAG_API_KEY/],
  [{ BUGSNAG_SEND_ERRORS: '1', BUGSNAG_API_KEY: 'your key' }, /BUGSNAG_API_KEY/],
  [{ GOOGLE_SERVICES_ANDROID: 'nowhere.json' }, /does not exist/],
  [{ GOOGLE_SERVICES_IOS: 'package.json' }, /not the service's file/],
] as const) {
  it(`a build with ${JSON.stringify(values)} stops`, () => assert.throws(() => build(values), sentence));
}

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
  assert.deepEqual(await changes(build({ GOOGLE_SERVICES_IOS: ios })), [false, true, true]);
  fs.rmSync(folder, { recursive: true });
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
  ['android', 'appBuildGradle', 'android/app/build.gradle', ['"io.legere:pdfiumandroid:']],
  [
    'ios',
    'appDelegate',
    'ios/HelloWorld/AppDelegate.swift',
    ['ModuleName = "TavikGateway"', 'ExpoReactNativeFactoryProvider {', 'URLCache.shared = PublicCache('],
  ],
] as const) {
  it(`changes ${path.basename(file)} once, however often it is written`, async () => {
    const contents = execFileSync('tar', ['-xOzf', 'node_modules/expo/template.tgz', `package/${file}`]).toString();
    const language = file.split('.').pop()!;
    const written = await write(build(), platform, name, { contents, language });
    for (const change of changes) assert.equal(written.contents?.split(change).length, 2, change);
    assert.deepEqual(await write(build(), platform, name, { ...written }), written);
  });
}
