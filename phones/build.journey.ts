import assert from 'node:assert/strict';
import { execFileSync } from 'node:child_process';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { it } from 'node:test';
import type { ExpoConfig } from 'expo/config';
import appConfig from '../app.config';

type Project = ExpoConfig & { mods?: Record<string, object> };
const withBuildValues = require('../withBuildValues') as (project: Project) => Project;

/** The phones' projects as a build with these values would write them. */
function build(values: Record<string, string>): Project {
  const project = structuredClone({ ...appConfig, mods: undefined, _internal: { projectRoot: path.resolve() } });
  return withBuildValues({ ...project, extra: { ...appConfig.extra, ...values } });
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

it('a service changes only the platform that it has a file for', () => {
  const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'services-'));
  const android = path.join(folder, 'google-services.json');
  const ios = path.join(folder, 'GoogleService-Info.plist');
  fs.writeFileSync(android, '{ "package_name": "no.tavik.app" }');
  fs.writeFileSync(ios, '<key>BUNDLE_ID</key>\n<string>no.tavik.app</string>');
  // Where the kit adds itself to the builds.
  const changes = ({ mods = {} }: Project) => [
    'projectBuildGradle' in { ...mods.android },
    'podfile' in { ...mods.ios },
  ];
  assert.deepEqual(changes(build({})), [false, false]);
  assert.deepEqual(changes(build({ GOOGLE_SERVICES_ANDROID: android })), [true, false]);
  assert.deepEqual(changes(build({ GOOGLE_SERVICES_IOS: ios })), [false, true]);
  fs.rmSync(folder, { recursive: true });
});

type SourceFile = { modResults: { contents: string } };
type WithMods = { mods: { android: { mainActivity: (file: object) => Promise<SourceFile> } } };

it('changes the entry of Androids once, however often their project is written', async () => {
  const entry = 'package/android/app/src/main/java/com/helloworld/MainActivity.kt';
  const template = execFileSync('tar', ['-xOzf', 'node_modules/expo/template.tgz', entry], { encoding: 'utf8' });
  const { mainActivity } = (appConfig as unknown as WithMods).mods.android;
  const write = async (contents: string) =>
    (await mainActivity({ ...appConfig, modRequest: {}, modResults: { contents } })).modResults.contents;

  const written = await write(template);
  const changes = ['"TavikGateway"', 'if (isTaskRoot)', 'fun onNewIntent('];
  assert.deepEqual(
    changes.map((change) => written.split(change).length),
    [2, 2, 2],
  );
  assert.equal(await write(written), written);
});
