// Writes the three bundles to dist/, as a release would.
import { spawnSync } from 'node:child_process';

const { status } = spawnSync(
  'node_modules/.bin/expo',
  ['export', '--platform', 'all', '--output-dir', 'dist', '--clear'],
  { stdio: 'inherit', env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' } },
);
process.exit(status ?? 1);
