import { useState } from 'react';
import { Event, eventTracker } from '../../../foundation/analytics';
import { FeatureCategory, telemetry } from '../../../foundation/telemetry';
import { useStrings } from '../../../localization';
import {
  usePostSettingsSubscriptionsBySubscriptionIdVoicewhitelistAndMsisdnMetadataMutation,
  usePostSettingsSubscriptionsBySubscriptionIdVoicewhitelistMutation,
} from '../../../session/api/generated/settings';
import type { SettingsScreens } from '../screens';
import { type AllowedNumberFields, updateMsisdns } from './allowedNumbers';

/** Saves or deletes one number. `onDone` is called when all of it has been accepted. */
export function useAllowedNumberChange(
  { subscriptionId, selectedItem, voiceWhitelist }: SettingsScreens['ChangePhoneAllowed'],
  onDone: () => void,
) {
  const texts = useStrings().ChangePhoneAllowed;
  const [saveNumbers] = usePostSettingsSubscriptionsBySubscriptionIdVoicewhitelistMutation();
  const [saveMetadata] = usePostSettingsSubscriptionsBySubscriptionIdVoicewhitelistAndMsisdnMetadataMutation();
  const [running, setRunning] = useState<'saving' | 'deleting'>();
  const [error, setError] = useState<string>();
  const oldNumber = selectedItem?.msisdn ?? '';

  const sendNumbers = async (newNumber: string, isDelete?: boolean): Promise<boolean> => {
    const before = (voiceWhitelist.whitelist ?? []).map(({ msisdn }) => msisdn);
    const msisdns = updateMsisdns(before, oldNumber, newNumber, isDelete);
    const answer = await saveNumbers({ subscriptionId, selfServiceApiBlModelsSetVoiceWhitelistNumbers: { msisdns } });
    return !answer.error;
  };
  const sendMetadata = async ({ phone: msisdn, nickname, emoji }: AllowedNumberFields): Promise<boolean> => {
    const selfServiceApiBlModelsSetVoiceWhitelistMetadata = { emoji, nickname };
    const answer = await saveMetadata({ subscriptionId, msisdn, selfServiceApiBlModelsSetVoiceWhitelistMetadata });
    return !answer.error;
  };
  const end = (failure: string | false) => {
    setRunning(undefined);
    if (failure) setError(failure);
    else onDone();
  };

  const save = async (fields: AllowedNumberFields) => {
    setRunning('saving');
    setError(undefined);
    const areNumbersSaved = fields.phone === oldNumber || (await sendNumbers(fields.phone));
    const isMetadataSaved = await sendMetadata(fields);
    eventTracker.track(Event.ChangePhoneAllowed);
    telemetry.trackPerformed({ feature: 'UpdatedVoiceWhitelist', featureCategory: FeatureCategory.Subscription });
    end((!areNumbersSaved && texts.changePhoneAllowedError) || (!isMetadataSaved && texts.changeNickEmojiError));
  };
  const remove = async () => {
    setRunning('deleting');
    setError(undefined);
    end(!(await sendNumbers('', true)) && texts.deleteContactError);
  };
  return { running, error, save, remove };
}
