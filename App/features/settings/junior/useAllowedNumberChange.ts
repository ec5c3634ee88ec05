import { useState } from 'react';
import { Event, eventTracker } from '@/foundation/analytics';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { useStrings } from '@/localization';
import {
  usePostSettingsSubscriptionsBySubscriptionIdVoicewhitelistAndMsisdnMetadataMutation,
  usePostSettingsSubscriptionsBySubscriptionIdVoicewhitelistMutation,
  useGetSettingsSubscriptionsBySubscriptionIdVoicewhitelistQuery as useVoiceWhitelist,
} from '@/session/queries/generated/settings';
import { toldAs, useChange } from '@/ui/changes/useChange';
import type { SettingsScreens } from '../screens';
import { type AllowedNumberFields, updateMsisdns } from './allowedNumbers';
import { useAllowedNumbers } from './useAllowedNumbers';

/** Saves one number, or deletes it when there are no fields. `onDone` is called when all of it has been accepted. */
export function useAllowedNumberChange(
  { subscriptionId, selectedItem, voiceWhitelist: known }: SettingsScreens['ChangePhoneAllowed'],
  onDone: () => void,
) {
  const texts = useStrings().ChangePhoneAllowed;
  const [saveNumbers] = usePostSettingsSubscriptionsBySubscriptionIdVoicewhitelistMutation();
  const [saveMetadata] = usePostSettingsSubscriptionsBySubscriptionIdVoicewhitelistAndMsisdnMetadataMutation();
  const voiceWhitelist = useVoiceWhitelist(subscriptionId).currentData ?? known;
  const { entries, changesLeft, accept, acceptLook } = useAllowedNumbers(subscriptionId, voiceWhitelist);
  const before = entries.map(({ msisdn }) => msisdn);
  const openedNumber = selectedItem?.msisdn ?? '';
  const [sentNumbers, setSentNumbers] = useState<string[]>([]);
  // The number that the operator has in this place by now, also when its answer got lost. It is not sent again: that
  // would cost one of the few changes of the month.
  const ownNumber = [openedNumber, ...sentNumbers].findLast((number) => before.includes(number)) ?? openedNumber;

  const sendNumber = async (number: string, isDelete = false) => {
    const msisdns = updateMsisdns(before, ownNumber, number, isDelete);
    setSentNumbers([...sentNumbers, number]);
    await saveNumbers({ subscriptionId, selfServiceApiBlModelsSetVoiceWhitelistNumbers: { msisdns } }).unwrap();
    accept(msisdns);
  };
  const save = async ({ phone, nickname, emoji }: AllowedNumberFields) => {
    if (phone !== ownNumber) await toldAs(texts.changePhoneAllowedError, sendNumber(phone));
    const metadata = {
      subscriptionId,
      msisdn: phone,
      selfServiceApiBlModelsSetVoiceWhitelistMetadata: { emoji, nickname },
    };
    await toldAs(texts.changeNickEmojiError, saveMetadata(metadata).unwrap());
    acceptLook({ msisdn: phone, nickname, emoji });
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
  return {
    ...useChange(send, { holds: true, onDone }),
    ownNumber,
    voiceWhitelist: { ...voiceWhitelist, whitelist: entries, remainingChangesAllowedCurrentMonth: changesLeft },
  };
}
