import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { formatPhoneNumber } from '@/foundation/formatting';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { Permission, ServiceAttributes, VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { useAccepted } from '@/session/accepted/useAccepted';
import { api } from '@/session/requests/endpoints';
import { useSubscriptionById } from '@/session/store/hooks';
import { Title } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox, SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { useChange } from '@/ui/changes/useChange';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Loader } from '@/ui/controls/Loader';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { ServiceAttributeInput } from '../detail/ServiceAttributeInput';
import { ServiceStatusInfo } from '../detail/ServiceStatusInfo';
import type { SettingsScreenProps, SettingsScreens } from '../screens';
import type { ServiceViewModel } from '../services/serviceCategories';
import { validateVoiceMailPin } from './pin';

type Params = SettingsScreens['VoicemailPinScreen'];

/** The code that opens the voicemail from other phones. It is never written to the phone. */
export function VoicemailPinScreen({ navigation, route: { params } }: SettingsScreenProps<'VoicemailPinScreen'>) {
  const msisdn = useSubscriptionById(params.subscriptionId)?.msisdn;
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={formatPhoneNumber(msisdn)}
      render={() => <LoadedPin {...params} />}
    />
  );
}

function LoadedPin({ subscriptionId, substitutionCode }: Params) {
  const { state: service, error, busy, refresh } = api.getService(subscriptionId, substitutionCode).useGet();
  if (!service) {
    return busy ? <Loader /> : <SectionEndpointErrorWithInfoBox error={error} onRetry={refresh} />;
  }
  return <VoicemailPin subscriptionId={subscriptionId} service={service} />;
}

function VoicemailPin({ subscriptionId, service }: { subscriptionId: number; service: ServiceViewModel }) {
  const { voicemailPinCode, pinCode, button_update, button_waiting } = useStrings().SettingsDetail;
  const subscription = useSubscriptionById(subscriptionId);
  const { value: storedPin, accept } = useAccepted(
    `voicemail PIN ${subscriptionId}`,
    String(service.attributes?.[ServiceAttributes.voicemailPin] ?? ''),
    { isUnsaved: true },
  );
  const [typed, setTyped] = useState<string>();
  const voicemailPin = typed ?? storedPin;
  const [fault, setFault] = useState<string>();
  const { step, isSending: isLoading, error, run, reset } = usePinUpdate(subscriptionId, service.id, accept);
  const isDone = step === 'done';
  const notice = fault ?? error;
  const canChange = service.canChange === Permission.allowed;

  const onChange = (pin: string) => {
    setTyped(pin);
    setFault(validateVoiceMailPin(pin, voicemailPinCode.validation));
    if (error) reset();
  };
  return (
    <>
      <ServiceStatusInfo
        status={service.status}
        success={isDone}
        changeSuccess={isDone}
        canOrderOrCancel={service.canChange}
        subscription={subscription}
      />
      <Section>
        <SectionContent style={styles.content}>
          {notice && !isLoading ? <InfoBox isOutcome text={notice} varededuMood={VarededuMood.Nervous} /> : null}
          <Title>{voicemailPinCode.title}</Title>
          <ServiceAttributeInput
            label={pinCode}
            value={voicemailPin}
            onChange={onChange}
            filterText={digitsOnly}
            maxLength={4}
            keyboardType="phone-pad"
            autoComplete="off"
            editable={canChange && !isLoading}
          />
          <Button
            type={ButtonType.Secondary}
            label={isLoading ? button_waiting : button_update}
            loading={isLoading}
            disabled={!canChange || isDone || Boolean(fault) || voicemailPin === storedPin}
            onPress={() => run(voicemailPin)}
            testID="updateVoicemailPin"
          />
        </SectionContent>
      </Section>
    </>
  );
}

const digitsOnly = (text: string) => text.replace(/\D/g, '');

function usePinUpdate(subscriptionId: number, serviceId: string, onSaved: (pin: string) => void) {
  const { unanswered_once: unanswered } = useStrings().Errors;
  return useChange((voicemailPin: string) => api.toggleService(subscriptionId, serviceId).PUT({ voicemailPin }), {
    unanswered,
    onDone(_answer, pin) {
      onSaved(pin);
      telemetry.trackPerformed({ feature: 'UpdatedService', featureCategory: FeatureCategory.Subscription });
    },
  });
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({ content: { paddingVertical: lg, gap: md } });
