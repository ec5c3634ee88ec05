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
  ['is not asked for permission where no message can come', noService, true, 'OwnerInformationScreen'],
  ['is asked for permission to send messages', phoneWith('denied'), true, 'EsimActivationRequestPushScreen'],
  ['is not asked again after giving permission', phoneWith('authorized'), true, 'OwnerInformationScreen'],
  ['is not asked for permission when the card comes by post', phoneWith('denied'), false, 'OwnerInformationScreen'],
])('a customer who orders %s', async (_case, service, esimSelected, next) => {
  jest.spyOn(ConfigHandler, 'get').mockResolvedValue({ ...getDefaultConfig(), enablePushNotifications: true });
  providePush(service);
  const navigate = jest.fn();
  await gotoNextScreenAfterNumber({ navigate, isFocused: () => true }, { esimSelected } as NumberParams);
  expect(navigate.mock.calls).toEqual([[`New.Subscription.Sale.${next}`, { esimSelected }]]);
});
