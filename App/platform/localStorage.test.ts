import * as SecureStore from 'expo-secure-store';
import { appInstallId, getAppInstallId, JsonStorage, NativeStorageClient } from './localStorage';

const uuid = /^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/;

it('keeps values as they are and knows the missing ones', async () => {
  await JsonStorage.save('off', false);
  await JsonStorage.save('nothing', null);
  expect(await JsonStorage.get(['off', 'missing', 'nothing'])).toEqual([false, undefined, null]);
  await JsonStorage.delete(['off', 'nothing']);
  expect(await JsonStorage.keys()).toEqual([]);
});

describe('the install id', () => {
  beforeEach(() => SecureStore.deleteItemAsync('appInstallId'));

  /** The app as it starts, with nothing in memory. */
  const start = () => {
    let module: typeof import('./localStorage') | undefined;
    jest.isolateModules(() => {
      module = require('./localStorage');
    });
    return module!;
  };

  it('is one for all first calls and stays', async () => {
    const [first, second] = await Promise.all([getAppInstallId(), getAppInstallId()]);
    expect(first).toMatch(uuid);
    expect(second).toBe(first);
    expect(await getAppInstallId()).toBe(first);
  });

  it('is taken over from earlier releases', async () => {
    const { JsonStorage, getAppInstallId } = start();
    await JsonStorage.save(appInstallId, 'earlier');
    expect(await getAppInstallId()).toBe('earlier');
    expect(await JsonStorage.get(appInstallId)).toBe('earlier');
  });

  it('is made anew when it cannot be read', async () => {
    const { NativeStorageClient, getAppInstallId } = start();
    jest.spyOn(NativeStorageClient, 'getAppInstallId').mockRejectedValueOnce(new Error('locked'));
    const id = await getAppInstallId();
    expect(id).toMatch(uuid);
    expect(await getAppInstallId()).toBe(id);
  });
});

describe('stored tokens', () => {
  const tokens = (name: string, length = 3000) => ({
    accessToken: name.repeat(length),
    refreshToken: name,
    expiresAt: 1_900_000_000_000,
    idToken: 'id',
  });

  it('come back whole, without the id token on an iPhone, and are replaced whole', async () => {
    await NativeStorageClient.saveTokens(tokens('a', 5000));
    const { idToken, ...kept } = tokens('b', 10);
    NativeStorageClient.saveTokens(tokens('b', 10));
    expect(await NativeStorageClient.getTokens()).toEqual(kept);
  });

  it('stay the old ones when the phone stops half-way through a change', async () => {
    await NativeStorageClient.saveTokens(tokens('a'));
    const { setItemAsync } = SecureStore;
    let writes = 0;
    const save = jest.spyOn(SecureStore, 'setItemAsync').mockImplementation(async (...item) => {
      if (++writes > 1) throw new Error('stopped');
      return setItemAsync(...item);
    });
    await expect(NativeStorageClient.saveTokens(tokens('b'))).rejects.toThrow('stopped');
    save.mockRestore();
    expect((await NativeStorageClient.getTokens()).accessToken).toBe(tokens('a').accessToken);
  });

  it('leave no piece behind when deleted', async () => {
    const remove = jest.spyOn(SecureStore, 'deleteItemAsync');
    await NativeStorageClient.saveTokens(tokens('a'));
    await NativeStorageClient.deleteTokens();
    expect(remove.mock.calls.map(([key]) => key)).toEqual(expect.arrayContaining(['tokens', 'tokens.a.0']));
    expect(await NativeStorageClient.getTokens()).toEqual({ accessToken: '', refreshToken: '', expiresAt: 0 });
  });
});
