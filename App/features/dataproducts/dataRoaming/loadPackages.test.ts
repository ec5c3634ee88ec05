import '@/session/testServer';
import { setupAllRoutines } from '@/session/login/interceptor';
import type { DataRoamingPackage } from '@/session/queries/generated/subscriptions';
import { answerWith, signIn } from '@/session/testServer';
import { getDataRoamingPackageData } from './loadPackages';

type Package = Pick<DataRoamingPackage, 'id' | 'sanityId'>;
const contentOf = (...sanityIds: string[]) => ({ orderableContents: [{ sanityIds }], components: null });

beforeAll(async () => {
  setupAllRoutines();
  await signIn();
});

const load = (packages: Package[], content: object) => {
  answerWith(({ url }) => ({ body: url.startsWith('/cms') ? { result: content } : packages }));
  return getDataRoamingPackageData('dataRoamingPackages', 12);
};

it.each<[string, Package]>([
  ['names no content', { id: 2 }],
  ['has none in the CMS', { id: 2, sanityId: 'asia' }],
])('leaves out a package that %s', async (_, unready) => {
  const ready = { id: 1, sanityId: 'usa' };
  expect((await load([ready, unready], contentOf('usa'))).packages).toEqual([ready]);
  await expect(load([unready], contentOf('usa'))).rejects.toThrow('packages 2');
});

it('sells packages that share their content', async () => {
  const packages = [
    { id: 1, sanityId: 'usa' },
    { id: 2, sanityId: 'usa' },
  ];
  expect(await load(packages, contentOf('usa'))).toEqual({ packages, packageEnrichment: contentOf('usa') });
});
