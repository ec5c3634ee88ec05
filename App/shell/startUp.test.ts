import '@/session/testServer';
import { type AnalyticsService, analytics, provideAnalytics } from '@/platform/analytics';
import { JsonStorage } from '@/platform/localStorage';
import { ConfigHandler } from '@/session/configuration/configuration';
import { type RootState, store } from '@/session/store/store';
import { answerWith, requests } from '@/session/testServer';
import { startUp } from './startUp';

const silent = analytics();
const never = () => new Promise<never>(() => {});
const broken = async () => {
  throw new Error('The service is blocked');
};

// The state is restored once, while the store loads; this is there before.
jest.mock('@react-native-async-storage/async-storage', () => {
  const storage = require('@react-native-async-storage/async-storage/jest/async-storage-mock');
  const saved = { notifications: { notificationList: [{ id: 'eSim' }, { id: 'other' }] } };
  storage.setItem(
    'persist:root',
    JSON.stringify({
      notifications: JSON.stringify(saved.notifications),
      _persist: JSON.stringify({ version: 3, rehydrated: true }),
    }),
  );
  return storage;
});

it('takes its steps in order and drops the notice about an eSIM that an earlier run has saved', async () => {
  const steps: string[] = [];
  answerWith(({ url }) => {
    steps.push(url);
    return { body: { mustUpgrade: true } };
  });
  const note =
    (name: string) =>
    async (value: unknown): Promise<void> => {
      steps.push(`${name} ${value}`);
    };
  provideAnalytics({
    ...silent,
    setCollectionEnabled: note('collection'),
    setUserId: async () => void steps.push('user id'),
    setUserProperty: note('property'),
  });
  expect(await startUp()).toEqual({ mustUpgrade: true });
  expect(steps).toEqual(['/config/api/config', 'collection false', 'user id', 'property active_language']);
  const { notifications }: RootState = store.getState();
  expect(notifications.notificationList.map(({ id }) => id)).toEqual(['other']);
});

it.each<[string, Partial<AnalyticsService>]>([
  ['fails', { setCollectionEnabled: broken, setUserId: broken, setUserProperty: broken }],
  ['never answers', { setCollectionEnabled: never, setUserId: never, setUserProperty: never }],
])('ends with the newest configuration when the analytics service %s', async (how, service) => {
  answerWith(() => ({ body: { shopCampaign: how } }));
  provideAnalytics({ ...silent, ...service });
  expect(await startUp()).toEqual({ shopCampaign: how });
});

it('starts with the built-in configuration when there is no other', async () => {
  provideAnalytics(silent);
  answerWith(() => ({ status: 500 }));
  const reading = jest.spyOn(JsonStorage, 'get').mockRejectedValue(new Error('The storage is damaged'));
  expect(await startUp()).toEqual(ConfigHandler.getDefault());
  expect(requests).toHaveLength(1);
  reading.mockRestore();
});

it('waits for no new configuration where one is saved', async () => {
  provideAnalytics(silent);
  await ConfigHandler.set({ shopCampaign: 'saved' });
  answerWith(never);
  expect(await startUp()).toEqual({ shopCampaign: 'saved' });
});
