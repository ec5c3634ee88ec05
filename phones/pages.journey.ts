import assert from 'node:assert/strict';
import fs from 'node:fs';
import { setTimeout as sleep } from 'node:timers/promises';
import { journey, logIn } from './journey';

const features = 'App/features';

/** Read as text, since the tables lead on to code for phones. */
const paths = fs
  .readdirSync(features, { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('routes.ts'))
  .flatMap((file) => [...fs.readFileSync(`${features}/${file}`, 'utf8').matchAll(/link: \{\s*path: '([^']+)'/g)])
  .map(([, path = '']) => path.replace(':subscriptionId', '1001').replace(':subscriptionServiceId', '1'));

journey('opens every page that a link can name, and every tab', async (phone) => {
  const texts = () => phone.look().map(({ name }) => name);
  async function visit(place: string, open: () => unknown): Promise<void> {
    const before = texts();
    await open();
    await sleep(100);
    await phone.seeGone(/^/, 'progressbar');
    assert.notDeepEqual(texts(), before, place);
  }
  await logIn(phone);
  for (const path of paths) {
    await visit(path, () => phone.openLink(`tavik://app.tavik.example/${path}?subscriptionId=1001`));
  }
  await visit('support', () => phone.press('Support'));
  await visit('shop', () => phone.press(['Handle', 'Shop']));
});
