// Writes the endpoint catalogues from the API contract; with --check it only tells whether they are stale.
import fs from 'node:fs';
import path from 'node:path';
import { generateEndpoints } from '@rtk-query/codegen-openapi';

const folder = 'App/session/api/generated';
const units = [
  { file: 'subscriptions', contract: 'subscriptions' },
  { file: 'settings', contract: 'account', tags: ['Settings'] },
  { file: 'family', contract: 'account', tags: ['Family'] },
  { file: 'appState', contract: 'account', tags: ['AppState'] },
  { file: 'kyc', contract: 'account', tags: ['Kyc'] },
  { file: 'customer', contract: 'account', tags: ['Customer', 'ValueAddedServices'] },
  { file: 'user', contract: 'account', tags: ['User'] },
  { file: 'config', contract: 'account', tags: ['Config'] },
  { file: 'vessa', contract: 'vessa' },
  { file: 'costs', contract: 'invoices', tags: ['Costs'] },
  { file: 'invoices', contract: 'invoices', tags: ['Invoice'] },
  { file: 'network', contract: 'other', tags: ['Network'] },
  { file: 'notifications', contract: 'other', tags: ['Notification'] },
  { file: 'consents', contract: 'other', tags: ['Consent'] },
  { file: 'bankId', contract: 'other', tags: ['BankId'] },
  { file: 'logistics', contract: 'other', tags: ['Logistics'] },
];

const check = process.argv.includes('--check');
fs.mkdirSync(folder, { recursive: true });

const sources = {};
for (const { file, contract, tags } of units) {
  sources[`${file}.ts`] = await generateEndpoints({
    schemaFile: path.resolve('api', `${contract}.yaml`),
    apiFile: '../../endpointApi.ts',
    apiImport: 'selfServiceApi',
    hooks: true,
    tag: true,
    flattenArg: true,
    encodePathParams: true,
    useUnknown: true,
    filterEndpoints: (_name, { operation }) => !tags || tags.includes(operation.tags?.[0]),
  });
}
const allTags = Object.values(sources).flatMap((source) => source.match(/addTagTypes = \[([^\]]*)/)[1].match(/"\w+"/g));
sources['tags.ts'] = `export type Tag =\n  | ${[...new Set(allTags)].sort().join('\n  | ')};\n`;

const stale = new Set(fs.readdirSync(folder).filter((name) => !(name in sources)));
for (const [name, source] of Object.entries(sources)) {
  const target = path.join(folder, name);
  const written = fs.existsSync(target) ? fs.readFileSync(target, 'utf8') : '';
  if (written === source) continue;
  stale.add(name);
  if (!check) fs.writeFileSync(target, source);
}

if (!check) {
  console.log(stale.size ? `generated: ${[...stale].join(', ')}` : 'generated: nothing had changed');
} else if (stale.size) {
  console.error(`Stale in ${folder}: ${[...stale].join(', ')}. Run "npm run generate".`);
  process.exit(1);
}
