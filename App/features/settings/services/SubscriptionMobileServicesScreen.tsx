import { openRoute } from '@/foundation/navigation';
import { Permission, ServiceStatus } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { api } from '@/session/requests/endpoints';
import type { SettingsScreenProps } from '../screens';
import { CategoryScreen, type LoadedCategory } from './CategoryScreen';
import { type AdditionalSettingItem, SettingsSection } from './SettingsSection';
import { callForwardingToVmsIsActive, hasServices, listsOf, type ServiceViewModel } from './serviceCategories';
import { VoiceMailWarning } from './VoiceMailWarning';

const loadVoicemailNumber = async () => (await api.getConfig().GET())?.dorererovNumber ?? '';

export function SubscriptionMobileServicesScreen({
  navigation,
  route,
}: SettingsScreenProps<'SubscriptionMobileServices'>) {
  return (
    <CategoryScreen
      navigation={navigation}
      subscriptionId={route.params.subscriptionId}
      title={useStrings().Settings.mobileServices}
      loadExtra={loadVoicemailNumber}
      draw={(loaded) => <MobileServices {...loaded} />}
    />
  );
}

const voicemailCode = 'VMS';

/** Whether calls are forwarded to a voicemail that isn't on yet, and that the customer can turn on. */
export function needsVoicemail(
  voicemail: ServiceViewModel | undefined,
  services: readonly ServiceViewModel[],
  voicemailNumber: string,
): voicemail is ServiceViewModel {
  const isAbsent =
    voicemail?.status === ServiceStatus.inactive ||
    voicemail?.status === ServiceStatus.assigning ||
    voicemail?.status === ServiceStatus.terminated;
  return (
    isAbsent &&
    voicemail.canOrderOrCancel === Permission.allowed &&
    callForwardingToVmsIsActive(services, voicemailNumber)
  );
}

function MobileServices({ subscription: { id }, services: reply, extra: voicemailNumber }: LoadedCategory<string>) {
  const { ServiceCategory, SubscriptionDetails } = useStrings();
  if (!hasServices(reply, 'mobileServices')) return null;

  const { services, mutexServices } = listsOf(reply.mobileServices);
  const voicemail = services.find(({ substitutionCode }) => substitutionCode === voicemailCode);
  const isAssigning = voicemail?.status === ServiceStatus.assigning;
  const pinRow: AdditionalSettingItem = {
    name: ServiceCategory.voicemailPinListItemLabel,
    status: isAssigning ? ServiceStatus.assigning : undefined,
    navigateTo: () => openRoute('VoicemailPinScreen', { subscriptionId: id, substitutionCode: voicemailCode }),
  };
  return (
    <>
      {needsVoicemail(voicemail, services, voicemailNumber) && (
        <VoiceMailWarning subscriptionId={id} voicemail={voicemail} />
      )}
      <SettingsSection
        subscriptionId={id}
        serviceCategory={{
          services: services.filter(({ substitutionCode }) => substitutionCode !== voicemailCode),
          mutexServices,
        }}
        additionalSettings={isAssigning || voicemail?.status === ServiceStatus.active ? [pinRow] : []}
        navigationBackLabel={SubscriptionDetails.info.mobile_services}
        voicemailNumber={voicemailNumber}
      />
    </>
  );
}
