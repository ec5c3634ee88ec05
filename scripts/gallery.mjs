// Writes the gallery of building blocks to .expo/gallery, and with --show serves it: `npm run gallery`.
import { spawnSync } from 'node:child_process';
import path from 'node:path';
import { serveGallery } from './galleryBrowser.mjs';

const { status } = spawnSync(
  'node_modules/.bin/expo',
  ['export', '--platform', 'web', '--output-dir', '.expo/gallery'],
  {
    stdio: 'inherit',
    env: {
      ...process.env,
      CI: '1',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_OVERRIDE_METRO_CONFIG: path.resolve('e2e/gallery/metro.config.js'),
    },
  },
);
if (status !== 0 || !process.argv.includes('--show')) process.exit(status ?? 1);
const { address } = await serveGallery();
console.log(`\nThe gallery is ready: ${address}\n(Pictures of the CMS come with npm start. Ctrl-C stops it.)`);
