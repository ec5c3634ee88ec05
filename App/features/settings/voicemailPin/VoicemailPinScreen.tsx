import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { failureText } from '../../../foundation/failureText';
import { formatPhoneNumber } from '../../../foundation/formatting';
import { getSubscriptionRoles } from '../../../foundation/subscriptions';
import { FeatureCategory, telemetry } from '../../../foundation/telemetry';
import { Permission, ServiceAttributes, VarededuMood } from '../../../foundation/vocabulary';
import { useStrings } from '../../../localization';
import { api } from '../../../session/endpoints';
import { useSubscriptionById } from '../../../session/hooks';
import { usePromise } from '../../../session/requestHooks';
import { Title } from '../../../ui/base/text';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { InfoBox, SectionInfoBox } from '../../../ui/infoBox';
import { Button, ButtonType, Loader } from '../../../ui/press';
import { ContentWrapper } from '../../../ui/scaffold';
import { Section, SectionContent } from '../../../ui/sections';
import { ServiceAttributeInput } from '../detail/ServiceAttributeInput';
import { ServiceStatusInfo } from '../detail/ServiceStatusInfo';
import type { SettingsScreenProps, SettingsScreens } from '../screens';
import type { ServiceViewModel } from '../services/serviceCategories';
import { validateVoiceMailPin } from './pin';

type Params = SettingsScreens['VoicemailPinScreen'];

/** The code that opens the voicemail from other phones. It is kept nowhere but on this screen. */
export function VoicemailPinScreen({ navigation, route: { params } }: SettingsScreenProps<'VoicemailPinScreen'>) {
  const msisdn = useSubscriptionById(params.subscriptionId)?.msisdn;
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={formatPhoneNumber(msisdn)}
      render={() => <LoadedPin key={params.subscriptionId} {...params} />}
    />
  );
}

function LoadedPin({ subscriptionId, substitutionCode }: Params) {
  const load = () => api.getService(subscriptionId, substitutionCode).GET<ServiceViewModel>();
  const { state: service, error, isLoading } = usePromise(load);
  if (isLoading) return <Loader animating />;
  if (!service) return <SectionInfoBox text={failureText(error)} varededuMood={VarededuMood.Nervous} />;
  return <VoicemailPin subscriptionId={subscriptionId} service={service} />;
}

function VoicemailPin({ subscriptionId, service }: { subscriptionId: number; service: ServiceViewModel }) {
  const { voicemailPinCode, pinCode, button_update, button_waiting } = useStrings().SettingsDetail;
  const subscription = useSubscriptionById(subscriptionId);
  const storedPin = String(service.attributes?.[ServiceAttributes.voicemailPin] ?? '');
  const [voicemailPin, setVoicemailPin] = useState(storedPin);
  const [notice, setNotice] = useState<string>();
  const { isLoading, isDone, updatePinCode } = usePinUpdate(subscriptionId, service.id, setNotice);
  const canChange = service.canChange === Permission.allowed;

  const onChange = (pin: string) => {
    setVoicemailPin(pin);
    setNotice(validateVoiceMailPin(pin, voicemailPinCode.validation));
  };
  return (
    <>
      <ServiceStatusInfo
        status={service.status}
        success={isDone}
        changeSuccess={isDone}
        canOrderOrCancel={service.canChange}
        subscriptionRoles={getSubscriptionRoles(subscription)}
      />
      <Section>
        <SectionContent style={styles.content}>
          {notice && !isLoading ? <InfoBox text={notice} varededuMood={VarededuMood.Nervous} /> : null}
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
            disabled={!canChange || isDone || Boolean(notice) || voicemailPin === storedPin}
            onPress={() => updatePinCode(voicemailPin)}
            testID="updateVoicemailPin"
          />
        </SectionContent>
      </Section>
    </>
  );
}

const digitsOnly = (text: string) => text.replace(/\D/g, '');

function usePinUpdate(subscriptionId: number, serviceId: string, tell: (notice: string | undefined) => void) {
  const [step, setStep] = useState<'loading' | 'done'>();

  const updatePinCode = async (voicemailPin: string) => {
    setStep('loading');
    try {
      await api.toggleService(subscriptionId, serviceId).PUT({ voicemailPin });
    } catch (error) {
      tell(failureText(error));
      setStep(undefined);
      return;
    }
    tell(undefined);
    setStep('done');
    telemetry.trackPerformed({ feature: 'UpdatedService', featureCategory: FeatureCategory.Subscription });
  };
  return { isLoading: step === 'loading', isDone: step === 'done', updatePinCode };
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({ content: { paddingVertical: lg, gap: md } });
