jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

// The phone's own side of these modules, which tests run without.
jest.mock('expo-crypto', () => {
  const { createHash, randomUUID, webcrypto } = require('node:crypto');
  return {
    CryptoDigestAlgorithm: { SHA256: 'sha256' },
    CryptoEncoding: { BASE64: 'base64' },
    randomUUID,
    getRandomValues: (values: Uint8Array) => webcrypto.getRandomValues(values),
    digestStringAsync: async (algorithm: string, text: string) => createHash(algorithm).update(text).digest('base64'),
  };
});
jest.mock('expo-secure-store', () => {
  const items = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => items.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void items.set(key, value),
    deleteItemAsync: async (key: string) => void items.delete(key),
  };
});
jest.mock('expo-constants', () => ({
  __esModule: true,
  default: { expoConfig: { version: '1.0.0', extra: { ...require('./build.defaults.json') } } },
}));
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock'));
jest.mock('react-native-permissions', () => require('react-native-permissions/mock'));
