// Writes the three bundles to dist/, as a release would, and sees that the start in a browser stays light.
import { spawnSync } from 'node:child_process';
import fs from 'node:fs';
import { gzipSync } from 'node:zlib';

// Besides the bytecode, which only phones can run, their code is kept as it was before: the journeys in `phones` run
// that in Node.
const phones = 'dist-phones';
fs.rmSync(phones, { recursive: true, force: true });

const { status } = spawnSync(
  'node_modules/.bin/expo',
  ['export', '--platform', 'all', '--output-dir', 'dist', '--clear'],
  {
    stdio: 'inherit',
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', PHONES_DIST: phones },
  },
);
if (status !== 0) process.exit(status ?? 1);

const scripts = 'dist/_expo/static/js/web/';
const page = fs.readFileSync('dist/index.html', 'utf8');

/** The most code, in compressed kilobytes, that a browser may have to load before it can draw each of these. */
const limits = [
  { what: 'the welcome page', limit: 630, holds: (name) => page.includes(name) },
  { what: 'the home feed on top of that', limit: 200, holds: (name) => name.startsWith('__feed-') },
];
for (const { what, limit, holds } of limits) {
  const files = fs.readdirSync(scripts).filter(holds);
  const bytes = files.reduce((sum, name) => sum + gzipSync(fs.readFileSync(scripts + name)).length, 0);
  const weight = Math.ceil(bytes / 1000);
  console.log(`Code for ${what}: ${weight} of ${limit} KB`);
  if (weight > 0 && weight <= limit) continue;
  console.error(
    weight
      ? `That is too much for ${what}: let import() fetch what only later screens need.`
      : `The code for ${what} is not where it was: see metro/sharedChunks.js.`,
  );
  process.exitCode = 1;
}
