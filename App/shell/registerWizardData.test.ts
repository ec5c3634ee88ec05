import AsyncStorage from '@react-native-async-storage/async-storage';
import { JsonStorage } from '@/platform/localStorage';
import { signIn } from '@/session/testServer';
import { PersistedDataStore } from './registerWizardData';

const logIn = (sub: string) => signIn({ sub });

it('keeps every change of a list, each value once and the newest last', async () => {
  await logIn('kari');
  const before = await PersistedDataStore.getClaimedSubs();
  await Promise.all(['1', '2', '3', '1'].map(PersistedDataStore.setClaimedSub));
  const held = await PersistedDataStore.getClaimedSubs();
  await Promise.all([PersistedDataStore.removeClaimedSub('2'), PersistedDataStore.setClaimedSub('4')]);
  expect(before).toBeUndefined();
  expect(held).toEqual(['2', '3', '1']);
  expect(await JsonStorage.get('claimedSubs')).toEqual(['3', '1', '4']);

  const fake = { id: 7, dateOfBirth: '2000-01-01', address: null };
  await PersistedDataStore.setUserFakes({ ...fake, name: 'Ola' });
  await PersistedDataStore.setUserFakes({ ...fake, name: 'Per' });
  expect(await PersistedDataStore.getSubUserFakes()).toEqual([{ ...fake, name: 'Per' }]);
});

it('drops what another person has left, but not the look of the phone', async () => {
  await logIn('kari');
  await PersistedDataStore.setClaimedSub('1');
  await PersistedDataStore.setColorScheme('dark');
  PersistedDataStore.clear();
  expect(await PersistedDataStore.getClaimedSubs()).toContain('1');

  await logIn('ola');
  await PersistedDataStore.dropOthersData();
  expect(await JsonStorage.get('claimedSubs')).toBeUndefined();
  expect(await PersistedDataStore.getClaimedSubs()).toBeUndefined();
  expect(await PersistedDataStore.getColorScheme()).toBe('dark');
});

it('goes on after a write that failed, with the list as it was', async () => {
  await PersistedDataStore.setClaimedSub('1');
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('Full'));
  await expect(PersistedDataStore.setClaimedSub('2')).rejects.toThrow('Full');
  await PersistedDataStore.setClaimedSub('3');
  expect(await PersistedDataStore.getClaimedSubs()).toEqual(['1', '3']);
});

it('lets nobody fail who only reads on a phone that takes no more', async () => {
  await logIn('liv');
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('Full'));
  expect(await PersistedDataStore.getClaimedSubs()).toBeUndefined();
});
