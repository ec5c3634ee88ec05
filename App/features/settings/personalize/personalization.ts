import { Event, eventTracker, setUserProperty, UserPropertiesBag } from '@/foundation/analytics';
import { logger } from '@/foundation/logger';
import type { SubscriptionUserSettings } from '@/foundation/records';
import { getNicknameFromUserSettings } from '@/foundation/subscriptions';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { NativeStorageClient } from '@/platform/localStorage';
import { acceptInQuery } from '@/session/accepted/acceptInQuery';
import {
  enhancedApi as settingsApi,
  useGetSettingsQuery,
  usePostSettingsSubscriptionsBySubscriptionIdEmojiMutation,
  usePostSettingsSubscriptionsBySubscriptionIdNicknameMutation,
} from '@/session/queries/generated/settings';
import {
  enhancedApi as subscriptionsApi,
  usePutSubscriptionsBySubscriptionIdUserNameMutation,
} from '@/session/queries/generated/subscriptions';
import { askForCustomerHappiness } from '@/shell/customerHappiness';
import { useChange } from '@/ui/changes/useChange';

const { getV2Subscriptionlist } = subscriptionsApi.endpoints;

function trackUpdated(description: string) {
  telemetry.trackPerformed({
    feature: 'UpdatedSubscriptionPersonalization',
    featureCategory: FeatureCategory.Subscription,
    description,
  });
}

const setHas = (name: 'HasEmoji' | 'HasNickname', value: boolean) =>
  setUserProperty(UserPropertiesBag[name], value ? 'yes' : 'no').catch((error) => logger.info(error));

const acceptSettings = (accepted: SubscriptionUserSettings) =>
  acceptInQuery(settingsApi.endpoints.getSettings, undefined, { subscriptions: [accepted] });

export function useEmojiChange() {
  const [saveEmoji] = usePostSettingsSubscriptionsBySubscriptionIdEmojiMutation();
  const save = (emoji: string, subscriptionId: number) =>
    saveEmoji({ subscriptionId, selfServiceApiBlModelsSetSubscriptionEmoji: { emoji } }).unwrap();
  return useChange(save, {
    inTurn: true,
    async onDone(_answer, emoji, subscriptionId) {
      acceptSettings({ subscriptionId, emoji });
      NativeStorageClient.refreshWidget();
      await eventTracker.track(Event.ChangeEmoji);
      await setHas('HasEmoji', Boolean(emoji));
      trackUpdated('Updated emoji');
      askForCustomerHappiness();
    },
  });
}

/** Saves the name of a subscription. As nobody uses a router, its name is saved as that of its registered user. */
export function useNicknameChange(subscriptionId: number, isRouter: boolean) {
  const [saveNickname] = usePostSettingsSubscriptionsBySubscriptionIdNicknameMutation();
  const [saveUserName] = usePutSubscriptionsBySubscriptionIdUserNameMutation();
  const settings = useGetSettingsQuery().data?.subscriptions;

  const sendNickname = (nickname: string | null) =>
    saveNickname({ subscriptionId, selfServiceApiBlModelsSetSubscriptionNickname: { nickname } }).unwrap();
  const save = async (name: string) => {
    if (!isRouter) return sendNickname(name);
    await saveUserName({ subscriptionId, systemString: name }).unwrap();
    // A nickname from before would hide the new name.
    if (getNicknameFromUserSettings(settings, subscriptionId)) await sendNickname(null);
  };
  return useChange(save, {
    onDone(_answer, name) {
      acceptSettings({ subscriptionId, nickname: isRouter ? null : name });
      if (isRouter) acceptInQuery(getV2Subscriptionlist, undefined, [{ id: subscriptionId, username: name }]);
      else setHas('HasNickname', true);
      NativeStorageClient.refreshWidget();
      trackUpdated('Updated nickname');
      askForCustomerHappiness();
    },
  });
}
