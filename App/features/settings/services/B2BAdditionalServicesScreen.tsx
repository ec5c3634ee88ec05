import { formatPhoneNumber } from '@/foundation/formatting';
import { openRoute } from '@/foundation/navigation';
import { type PhoneBookVisibility, ServiceStatus } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { api } from '@/session/requests/endpoints';
import { SectionInfoBox } from '@/ui/boxes/InfoBox';
import { useKnownVisibility } from '../phoneBook/useKnownVisibility';
import type { SettingsScreenProps } from '../screens';
import { CategoryScreen, type LoadedCategory } from './CategoryScreen';
import { type AdditionalSettingItem, SettingsSection } from './SettingsSection';
import { hasServices, listsOf, type ServiceViewModel } from './serviceCategories';

const loadPhoneBookVisibility = (subscriptionId: number) => api.phoneBookVisibility(subscriptionId).GET();

export function B2BAdditionalServicesScreen({ navigation, route }: SettingsScreenProps<'B2BAdditionalServices'>) {
  return (
    <CategoryScreen
      navigation={navigation}
      subscriptionId={route.params.subscriptionId}
      title={useStrings().SubscriptionDetails.info.additional_services}
      loadExtra={loadPhoneBookVisibility}
      draw={(loaded) => <AdditionalServices {...loaded} />}
    />
  );
}

/** SMS copy has a screen of its own. */
const isSmsCopy = ({ substitutionCode }: ServiceViewModel) =>
  substitutionCode === 'DODOVOZU' || substitutionCode === 'DODOVOZU_FREE';

function AdditionalServices({ subscription, services: reply, extra: visibility }: LoadedCategory<PhoneBookVisibility>) {
  const { phonebookDisplay, noAdditionalServices } = useStrings().Settings;
  const { id, msisdn, canBeDisplayedInPhoneBook = false } = subscription;
  const { isPending: isListingPending } = useKnownVisibility(id, visibility);
  if (!hasServices(reply, 'additionalServices') && !canBeDisplayedInPhoneBook) {
    return <SectionInfoBox text={noAdditionalServices} />;
  }

  const { services, mutexServices } = listsOf(reply.additionalServices);
  const smsCopyRows = services.filter(isSmsCopy).map(
    ({ name, status, substitutionCode }): AdditionalSettingItem => ({
      name,
      status,
      navigateTo: () => openRoute('SmsCopy', { subscriptionId: id, substitutionCode }),
    }),
  );
  const listingRow: AdditionalSettingItem = {
    name: phonebookDisplay,
    status: isListingPending ? ServiceStatus.assigning : undefined,
    isPending: isListingPending,
    navigateTo: () => openRoute('PhoneBookScreen', { subscriptionId: id }),
  };
  return (
    <SettingsSection
      subscriptionId={id}
      serviceCategory={{ services: services.filter((service) => !isSmsCopy(service)), mutexServices }}
      additionalSettings={canBeDisplayedInPhoneBook ? [...smsCopyRows, listingRow] : smsCopyRows}
      navigationBackLabel={formatPhoneNumber(msisdn)}
    />
  );
}
