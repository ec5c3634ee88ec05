import { useState } from 'react';
import { failureText } from '../../../foundation/failureText';
import { FeatureCategory, telemetry } from '../../../foundation/telemetry';
import { ServiceStatus, VarededuMood } from '../../../foundation/vocabulary';
import { useStrings } from '../../../localization';
import { api } from '../../../session/endpoints';
import { SectionInfoBox } from '../../../ui/infoBox';
import { Button, ButtonType } from '../../../ui/press';
import type { ServiceViewModel } from './serviceCategories';

type VoiceMailWarningProps = { subscriptionId: number; voicemail: ServiceViewModel };

/** Offers to turn on the voicemail that calls are forwarded to. */
export function VoiceMailWarning({ subscriptionId, voicemail }: VoiceMailWarningProps) {
  const texts = useStrings().ServiceCategory;
  const [isRunning, setIsRunning] = useState(false);
  const [isActivated, setIsActivated] = useState(voicemail.status === ServiceStatus.assigning);
  const [error, setError] = useState<string>();

  const activateVoicemail = async () => {
    setIsRunning(true);
    try {
      await api.toggleService(subscriptionId, voicemail.id).POST({});
      setIsActivated(true);
      telemetry.trackPerformed({ feature: 'OrderedService', featureCategory: FeatureCategory.Subscription });
    } catch (failure) {
      setError(failureText(failure));
    }
    setIsRunning(false);
  };

  const [text, mood] = error
    ? [error, VarededuMood.Worried]
    : isActivated
      ? [texts.voicemailAssigning, VarededuMood.Smiling]
      : [texts.voicemailWarning, VarededuMood.Nervous];
  return (
    <SectionInfoBox text={text} varededuMood={mood}>
      {!isActivated && (
        <Button
          type={ButtonType.Secondary}
          label={texts.voicemailWarningButton}
          loading={isRunning}
          disabled={Boolean(error)}
          onPress={activateVoicemail}
        />
      )}
    </SectionInfoBox>
  );
}
