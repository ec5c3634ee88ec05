import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { ServiceStatus, VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { api } from '@/session/requests/endpoints';
import { SectionInfoBox } from '@/ui/boxes/InfoBox';
import { useChange } from '@/ui/changes/useChange';
import { Button, ButtonType } from '@/ui/controls/Button';
import type { ServiceViewModel } from './serviceCategories';
import { noteState } from './useKnownServices';

type VoiceMailWarningProps = { subscriptionId: number; voicemail: ServiceViewModel };

/** Offers to turn on the voicemail that calls are forwarded to. */
export function VoiceMailWarning({ subscriptionId, voicemail }: VoiceMailWarningProps) {
  const { ServiceCategory: texts, Errors } = useStrings();
  const { step, isSending, error, run } = useChange(() => api.toggleService(subscriptionId, voicemail.id).POST({}), {
    unanswered: Errors.unanswered_once,
    onDone() {
      noteState(subscriptionId, voicemail, true);
      telemetry.trackPerformed({ feature: 'OrderedService', featureCategory: FeatureCategory.Subscription });
    },
  });
  const isActivated = step === 'done' || voicemail.status === ServiceStatus.assigning;

  const [text, mood] = isActivated
    ? [texts.voicemailAssigning, VarededuMood.Smiling]
    : error
      ? [error, VarededuMood.Worried]
      : [texts.voicemailWarning, VarededuMood.Nervous];
  return (
    <SectionInfoBox text={text} varededuMood={mood}>
      {!isActivated && (
        <Button type={ButtonType.Secondary} label={texts.voicemailWarningButton} loading={isSending} onPress={run} />
      )}
    </SectionInfoBox>
  );
}
