import { Event, eventTracker, setUserProperty, UserPropertiesBag } from '../../../foundation/analytics';
import { logger } from '../../../foundation/logger';
import { openRoute } from '../../../foundation/navigation';
import { getNicknameFromUserSettings } from '../../../foundation/subscriptions';
import { FeatureCategory, telemetry } from '../../../foundation/telemetry';
import { NativeStorageClient } from '../../../platform/localStorage';
import {
  useGetSettingsQuery,
  usePostSettingsSubscriptionsBySubscriptionIdEmojiMutation,
  usePostSettingsSubscriptionsBySubscriptionIdNicknameMutation,
} from '../../../session/api/generated/settings';
import { usePutSubscriptionsBySubscriptionIdUserNameMutation } from '../../../session/api/generated/subscriptions';
import { isAskForCustomerHappinessToggleOn, shouldAskForCustomerHappiness } from '../../../session/customerHappiness';
import { markStale } from '../../../session/endpointApi';
import { useAppDispatch, useAppSelector } from '../../../session/store';

function trackUpdated(description: string) {
  telemetry.trackPerformed({
    feature: 'UpdatedSubscriptionPersonalization',
    featureCategory: FeatureCategory.Subscription,
    description,
  });
}

const setHas = (name: 'HasEmoji' | 'HasNickname', value: boolean) =>
  setUserProperty(UserPropertiesBag[name], value ? 'yes' : 'no').catch((error) => logger.info(error));

/** Saves how the app shows a subscription. The screen shows what comes of the requests; nothing waits for them. */
export function usePersonalization(subscriptionId: number) {
  const [saveEmoji, emojiRequest] = usePostSettingsSubscriptionsBySubscriptionIdEmojiMutation();
  const [saveNickname, nicknameRequest] = usePostSettingsSubscriptionsBySubscriptionIdNicknameMutation();
  const [saveUserName, userNameRequest] = usePutSubscriptionsBySubscriptionIdUserNameMutation();
  const settings = useGetSettingsQuery().data?.subscriptions;
  const dispatch = useAppDispatch();
  const lastAsked = useAppSelector(({ userSettings }) => userSettings.lastCustomerHappinessTimestamp);

  const askForCustomerHappiness = async () => {
    const asks = shouldAskForCustomerHappiness(lastAsked) && (await isAskForCustomerHappinessToggleOn());
    if (asks) openRoute('CustomerSatisfactionModal');
  };
  const sendNickname = (nickname: string | null) =>
    saveNickname({ subscriptionId, selfServiceApiBlModelsSetSubscriptionNickname: { nickname } });
  const afterNickname = () => {
    NativeStorageClient.refreshWidget();
    trackUpdated('Updated nickname');
    askForCustomerHappiness();
  };

  return {
    isSavingEmoji: emojiRequest.isLoading,
    isSavingNickname: nicknameRequest.isLoading,
    isSavingUserName: userNameRequest.isLoading,
    hasFailed: emojiRequest.isError || nicknameRequest.isError || userNameRequest.isError,

    async onChangeEmoji(emoji: string, ofSubscription: number) {
      saveEmoji({ subscriptionId: ofSubscription, selfServiceApiBlModelsSetSubscriptionEmoji: { emoji } });
      NativeStorageClient.refreshWidget();
      await eventTracker.track(Event.ChangeEmoji);
      await setHas('HasEmoji', Boolean(emoji));
      trackUpdated('Updated emoji');
      askForCustomerHappiness();
    },
    saveAsNickname(nickname: string) {
      sendNickname(nickname);
      setHas('HasNickname', true);
      afterNickname();
    },
    /** A nickname would hide the name. */
    saveAsUsername(name: string) {
      const hasMbbNickname = Boolean(getNicknameFromUserSettings(settings, subscriptionId));
      if (hasMbbNickname) sendNickname(null);
      saveUserName({ subscriptionId, systemString: name }).then(() => dispatch(markStale('SubscriptionList')));
      afterNickname();
    },
  };
}

export type Personalization = ReturnType<typeof usePersonalization>;
