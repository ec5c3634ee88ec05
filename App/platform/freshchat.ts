import { NativeModules } from 'react-native';
import { buildValue } from './build';
import type { ChatService } from './chat';
import { loadOptional } from './optional';

/** Nothing unless the build has the service's keys. */
export function loadFreshchat(): ChatService | undefined {
  if (!buildValue('FRESHCHAT_APP_ID') || !NativeModules.RNFreshchatSdk) return undefined;
  const kit = loadOptional(() => require('react-native-freshchat-sdk') as typeof import('react-native-freshchat-sdk'));
  if (!kit) return undefined;
  const { Freshchat } = kit;
  return {
    start({ appId, appKey, ...options }) {
      Freshchat.init(Object.assign(new kit.FreshchatConfig(appId, appKey), options));
    },
    onRestoreIdGenerated: (listener) => Freshchat.addEventListener(Freshchat.EVENT_USER_RESTORE_ID_GENERATED, listener),
    getUser: () => new Promise((resolve) => Freshchat.getUser(resolve)),
    identifyUser: (externalId, restoreId, onError) => Freshchat.identifyUser(externalId, restoreId ?? null, onError),
    setUser: (user, onError) => Freshchat.setUser(Object.assign(new kit.FreshchatUser(), user), onError),
    setUserProperties: Freshchat.setUserProperties,
    resetUser: Freshchat.resetUser,
    showConversations: (options) => Freshchat.showConversations(Object.assign(new kit.ConversationOptions(), options)),
  };
}
