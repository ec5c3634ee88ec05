// Everything that must hold, in one run: `npm test`. One step alone: `npm test -- unit`.
import { spawn } from 'node:child_process';
import fs from 'node:fs';
import { findBrowser } from './browser.mjs';

process.env.EXPO_OFFLINE = '1';
process.env.EXPO_NO_TELEMETRY = '1';
const bin = (name) => `node_modules/.bin/${name}`;
const list = (folder, ending) =>
  fs.existsSync(folder)
    ? fs
        .readdirSync(folder, { recursive: true })
        .filter((file) => file.endsWith(ending))
        .map((file) => `${folder}/${file}`)
    : [];
const nodeTests = (folder, ending) => [
  process.execPath,
  '--import',
  'tsx',
  '--test',
  '--test-reporter',
  'spec',
  ...list(folder, ending),
];

/** Steps of one row run side by side; a row begins when the one before it is done. */
const rows = [
  [
    { name: 'format and lint', run: [bin('biome'), 'ci', '--error-on-warnings'] },
    { name: 'types as phones resolve them', run: [bin('tsc'), '-p', 'tsconfig.json'] },
    { name: 'types as browsers resolve them', run: [bin('tsc'), '-p', 'tsconfig.web.json'] },
    { name: 'imports', run: [process.execPath, 'scripts/check-imports.mjs'] },
    { name: 'generated code', run: [process.execPath, 'scripts/generate.mjs', '--check'] },
  ],
  // Each of these keeps all cores busy by itself.
  [{ name: 'unit', run: [bin('jest')] }],
  [{ name: 'bundles', run: [process.execPath, 'scripts/bundles.mjs'] }],
  [{ name: 'journeys', run: nodeTests('e2e', '.journey.ts'), browser: true }],
];

const wanted = process.argv.slice(2);
const results = [];

function perform({ name, run, browser }) {
  if (browser && !findBrowser()) {
    const message = 'no browser found: install chromium or set CHROMIUM to its path';
    results.push({ name, outcome: process.env.CI ? 'failed' : 'skipped' });
    console.log(`${process.env.CI ? 'FAILED ' : 'skipped'}  ${name}: ${message}`);
    return;
  }
  const started = Date.now();
  return new Promise((resolve) => {
    const child = spawn(run[0], run.slice(1), { stdio: ['ignore', 'pipe', 'pipe'] });
    const output = [];
    child.stdout.on('data', (data) => output.push(data));
    child.stderr.on('data', (data) => output.push(data));
    child.on('close', (code) => {
      const seconds = `${((Date.now() - started) / 1000).toFixed(0)} s`;
      results.push({ name, outcome: code === 0 ? 'passed' : 'failed' });
      if (code === 0) console.log(`passed   ${name} (${seconds})`);
      else console.log(`${Buffer.concat(output)}\nFAILED   ${name} (${seconds})`);
      resolve();
    });
  });
}

for (const row of rows) {
  await Promise.all(row.filter(({ name }) => !wanted.length || wanted.includes(name)).map(perform));
}
const count = (outcome) => results.filter((result) => result.outcome === outcome).length;
console.log(`\n${count('passed')} passed, ${count('failed')} failed, ${count('skipped')} skipped`);
process.exit(count('failed') || !results.length ? 1 : 0);
