import { useRef } from 'react';
import { Event, eventTracker } from '../../../foundation/analytics';
import { FeatureCategory, telemetry } from '../../../foundation/telemetry';
import { useStrings } from '../../../localization';
import {
  usePostSettingsSubscriptionsBySubscriptionIdVoicewhitelistAndMsisdnMetadataMutation,
  usePostSettingsSubscriptionsBySubscriptionIdVoicewhitelistMutation,
  useGetSettingsSubscriptionsBySubscriptionIdVoicewhitelistQuery as useVoiceWhitelist,
} from '../../../session/api/generated/settings';
import { toldAs, useChange } from '../../../ui/useChange';
import type { SettingsScreens } from '../screens';
import { type AllowedNumberFields, updateMsisdns } from './allowedNumbers';

/** Saves one number, or deletes it when there are no fields. `onDone` is called when all of it has been accepted. */
export function useAllowedNumberChange(
  { subscriptionId, selectedItem, voiceWhitelist }: SettingsScreens['ChangePhoneAllowed'],
  onDone: () => void,
) {
  const texts = useStrings().ChangePhoneAllowed;
  const [saveNumbers] = usePostSettingsSubscriptionsBySubscriptionIdVoicewhitelistMutation();
  const [saveMetadata] = usePostSettingsSubscriptionsBySubscriptionIdVoicewhitelistAndMsisdnMetadataMutation();
  // All numbers are sent, also one that was saved just before this screen opened and was not in the list yet.
  const { currentData: newest } = useVoiceWhitelist(subscriptionId);
  // A month has few changes, so what has been accepted isn't sent again when the rest is.
  const accepted = useRef<{ number: string; msisdns: string[] }>(undefined);
  const getSaved = () =>
    accepted.current ?? {
      number: selectedItem?.msisdn ?? '',
      msisdns: ((newest ?? voiceWhitelist).whitelist ?? []).map(({ msisdn }) => msisdn),
    };

  const sendNumber = async (number: string, isDelete = false) => {
    const saved = getSaved();
    const msisdns = updateMsisdns(saved.msisdns, saved.number, number, isDelete);
    await saveNumbers({ subscriptionId, selfServiceApiBlModelsSetVoiceWhitelistNumbers: { msisdns } }).unwrap();
    accepted.current = { number, msisdns };
  };
  const save = async ({ phone, nickname, emoji }: AllowedNumberFields) => {
    if (phone !== getSaved().number) await toldAs(texts.changePhoneAllowedError, sendNumber(phone));
    const metadata = {
      subscriptionId,
      msisdn: phone,
      selfServiceApiBlModelsSetVoiceWhitelistMetadata: { emoji, nickname },
    };
    await toldAs(texts.changeNickEmojiError, saveMetadata(metadata).unwrap());
  };
  const send = async (fields?: AllowedNumberFields) => {
    if (!fields) return toldAs(texts.deleteContactError, sendNumber('', true));
    try {
      await save(fields);
    } finally {
      eventTracker.track(Event.ChangePhoneAllowed);
      telemetry.trackPerformed({ feature: 'UpdatedVoiceWhitelist', featureCategory: FeatureCategory.Subscription });
    }
  };
  return useChange(send, { holds: true, onDone });
}
