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
const nodeTests = (...files) => [
  process.execPath,
  // Without a limit, a test file that hangs would keep the results of all others from being printed.
  ...['--import', 'tsx', '--test', '--test-timeout', String(15 * 60_000), '--test-reporter', 'spec'],
  ...files,
];
const failedFiles = (output) => [
  ...new Set(output.match(/(?<=^test at )e2e\/\S+\.journey\.ts|phones\/\w+\.journey\.ts|(?<=^FAIL )\S+\.test\.tsx?/gm)),
];

/**
 * Steps of one row run side by side; a row begins when the one before it is done. `again` gives the command that runs
 * the failed test files of a step once more: tests with real time in them can fail on a machine that is busy elsewhere.
 */
const rows = [
  [
    { name: 'format and lint', run: [bin('biome'), 'ci', '--error-on-warnings'] },
    { name: 'types as phones resolve them', run: [bin('tsc'), '-p', 'tsconfig.json'] },
    { name: 'types as browsers resolve them', run: [bin('tsc'), '-p', 'tsconfig.web.json'] },
    { name: 'imports', run: [process.execPath, 'scripts/check-imports.mjs'] },
    { name: 'documents', run: [process.execPath, 'scripts/check-documents.mjs'] },
    { name: 'generated code', run: [process.execPath, 'scripts/generate.mjs', '--check'] },
  ],
  // Each of these keeps all cores busy by itself.
  [{ name: 'unit', run: [bin('jest')], again: (files) => [bin('jest'), '--runTestsByPath', ...files] }],
  [{ name: 'bundles', run: [process.execPath, 'scripts/bundles.mjs'] }],
  [{ name: 'phones', run: nodeTests(...list('phones', '.journey.ts')), again: (files) => nodeTests(...files) }],
  [
    {
      name: 'journeys',
      run: nodeTests(...list('e2e', '.journey.ts')),
      again: (files) => nodeTests(...files),
      browser: true,
    },
  ],
];

const wanted = process.argv.slice(2);
const names = rows.flat().map(({ name }) => name);
const unknown = wanted.filter((name) => !names.includes(name));
if (unknown.length) {
  console.error(`There is no step "${unknown.join('", "')}", but these:\n${names.join('\n')}`);
  process.exit(1);
}
const results = [];

function execute([command, ...options]) {
  return new Promise((resolve) => {
    const child = spawn(command, options, { stdio: ['ignore', 'pipe', 'pipe'] });
    const output = [];
    child.stdout.on('data', (data) => output.push(data));
    child.stderr.on('data', (data) => output.push(data));
    child.on('close', (code) => resolve({ passed: code === 0, output: Buffer.concat(output).toString() }));
  });
}

async function perform({ name, run, again, browser }) {
  if (browser && !findBrowser()) {
    const message = 'no browser found: install chromium or set CHROMIUM to its path';
    const isExpected = process.env.CI || process.env.CHROMIUM;
    results.push({ name, outcome: isExpected ? 'failed' : 'skipped' });
    console.log(`${isExpected ? 'FAILED ' : 'skipped'}  ${name}: ${message}`);
    return;
  }
  const started = Date.now();
  let { passed, output } = await execute(run);
  const failed = passed || !again ? [] : failedFiles(output);
  if (failed.length) {
    console.log(`${output}\nonce more ${name}: ${failed.join(', ')}`);
    ({ passed, output } = await execute(again(failed)));
  }
  const seconds = `${((Date.now() - started) / 1000).toFixed(0)} s${failed.length ? ', two tries' : ''}`;
  results.push({ name, outcome: passed ? 'passed' : 'failed' });
  console.log(passed ? `passed   ${name} (${seconds})` : `${output}\nFAILED   ${name} (${seconds})`);
}

for (const row of rows) {
  await Promise.all(row.filter(({ name }) => !wanted.length || wanted.includes(name)).map(perform));
}
const count = (outcome) => results.filter((result) => result.outcome === outcome).length;
console.log(`\n${count('passed')} passed, ${count('failed')} failed, ${count('skipped')} skipped`);
process.exit(count('failed') ? 1 : 0);
