// Writes the endpoint catalogues from the API contract; with --check it only tells whether they are stale.
import fs from 'node:fs';
import path from 'node:path';
import { generateEndpoints } from '@rtk-query/codegen-openapi';
import { parse } from 'yaml';
import { addressTagsOf } from './addressTags.mjs';

const queries = 'App/session/queries/generated';
/**
 * Tables made from the whole contract. They hold no queries, so that code that needs only a table doesn't load those.
 */
const tables = 'App/session/contract';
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

/**
 * These may answer null when there is nothing to list, which the app takes for an empty list. For all others, null
 * becomes part of the answer's type.
 */
const endpointsWithList = [
  'getInvoices',
  'getLogistics',
  'getNetworkStatus',
  'getSubscriptionsBySubscriptionIdChangeSubscriptionOfferingsRecommended',
  'getSubscriptionsBySubscriptionIdRoamingpackages',
  'getV2Subscriptionlist',
  'getVessaUserroles',
  'getVoltestatus',
];

const admitNothing = (source) =>
  source.replace(/(?<=export type (Get\w+)ApiResponse =)[^;]+/g, (type, name) => {
    const isSaid = /(unknown|null)$/.test(type) || endpointsWithList.includes(name.replace('Get', 'get'));
    return isSaid ? type : `${type} | null`;
  });

const sharedTypes = {};
const { schemas: sharedSchemas } = parse(fs.readFileSync('api/shared.yaml', 'utf8')).components;

/**
 * The generator writes into each catalogue all types that it uses. Those of api/shared.yaml move to a file of their
 * own.
 */
const shareTypes = (source) => {
  const moved = [];
  const own = source.replace(/^export type (\w+) =[\s\S]*?;\n(?=export )/gm, (type, name) => {
    if (!(name in sharedSchemas)) return type;
    sharedTypes[name] = type;
    moved.push(name);
    return '';
  });
  return moved.length ? `import type { ${moved.join(', ')} } from "./shared";\n${own}` : own;
};

const check = process.argv.includes('--check');

const sources = {};
for (const { file, contract, tags } of units) {
  const source = await generateEndpoints({
    schemaFile: path.resolve('api', `${contract}.yaml`),
    apiFile: '../endpointApi.ts',
    apiImport: 'selfServiceApi',
    hooks: true,
    tag: true,
    flattenArg: true,
    encodePathParams: true,
    useUnknown: true,
    filterEndpoints: (_name, { operation }) => !tags || tags.includes(operation.tags?.[0]),
  });
  sources[`${queries}/${file}.ts`] = shareTypes(admitNothing(source));
}
const allTags = Object.values(sources).flatMap((source) => source.match(/addTagTypes = \[([^\]]*)/)[1].match(/"\w+"/g));
const addressTags = JSON.stringify(addressTagsOf(Object.values(sources)), null, 2);
// What a change makes old is told in one place: App/session/requests/changes.ts.
for (const name in sources) sources[name] = sources[name].replace(/\n *invalidatesTags: .*/g, '');
sources[`${queries}/shared.ts`] = Object.values(sharedTypes).join('');
sources[`${tables}/addressTags.ts`] = `export const addressTags = ${addressTags} as const;\n`;
const tags = [...new Set(allTags)].sort().map((tag) => `  ${tag},\n`);
sources[`${tables}/tags.ts`] =
  `export const tags = [\n${tags.join('')}] as const;\nexport type Tag = (typeof tags)[number];\n`;

const listed = endpointsWithList.map((name) => `  "${name}",\n`).join('');
sources[`${tables}/lists.ts`] = `export const endpointsWithList: ReadonlySet<string> = new Set([\n${listed}]);\n`;

const written = [queries, tables].flatMap((folder) => fs.readdirSync(folder).map((name) => `${folder}/${name}`));
const stale = new Set(written.filter((file) => !(file in sources)));
for (const [file, source] of Object.entries(sources)) {
  if (written.includes(file) && fs.readFileSync(file, 'utf8') === source) continue;
  stale.add(file);
  if (!check) fs.writeFileSync(file, source);
}

if (!check) {
  console.log(stale.size ? `generated: ${[...stale].join(', ')}` : 'generated: nothing had changed');
} else if (stale.size) {
  console.error(`Stale: ${[...stale].join(', ')}. Run "npm run generate".`);
  process.exit(1);
}
