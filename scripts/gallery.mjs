// Writes the gallery of building blocks to .expo/gallery, ready for any file server: `npm run gallery`.
import { spawnSync } from 'node:child_process';
import path from 'node:path';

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
process.exit(status ?? 1);
