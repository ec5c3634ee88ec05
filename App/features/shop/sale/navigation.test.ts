import '@/session/testServer';
import { type PushPermission, type PushService, providePush, push } from '@/platform/push';
import { ConfigHandler } from '@/session/configuration/configuration';
import { getDefaultConfig } from '@/session/configuration/configurationDefaults';
import { gotoNextScreenAfterNumber } from './navigation';
import type { NumberParams } from './screens';

jest.mock('react-native-webview', () => ({}));

const noService = push();
const phoneWith = (permission: PushPermission) => ({ getPermission: async () => permission }) as PushService;

it.each([
  ['is not asked where no message can come', noService, true, 'OwnerInformationScreen'],
  ['is asked whether the app may tell', phoneWith('denied'), true, 'EsimActivationRequestPushScreen'],
  ['has allowed it already', phoneWith('authorized'), true, 'OwnerInformationScreen'],
  ['gets a card by post', phoneWith('denied'), false, 'OwnerInformationScreen'],
])('whoever orders %s', async (_case, service, esimSelected, next) => {
  jest.spyOn(ConfigHandler, 'get').mockResolvedValue({ ...getDefaultConfig(), enablePushNotifications: true });
  providePush(service);
  const navigate = jest.fn();
  await gotoNextScreenAfterNumber({ navigate, isFocused: () => true }, { esimSelected } as NumberParams);
  expect(navigate.mock.calls).toEqual([[`New.Subscription.Sale.${next}`, { esimSelected }]]);
});
