import { Permission, ServiceStatus } from '@/foundation/vocabulary';
import { api } from '@/session/requests/endpoints';
import { usePromise } from '@/session/requests/requestHooks';
import { useSubscriptionById } from '@/session/store/hooks';
import { SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { Loader } from '@/ui/controls/Loader';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { SettingsScreenProps, SettingsScreens } from '../screens';
import type { ServiceViewModel } from '../services/serviceCategories';
import { useKnownServices } from '../services/useKnownServices';
import { ServiceItem } from './ServiceItem';
import { ServiceStatusInfo } from './ServiceStatusInfo';
import { useServiceChange } from './useServiceChange';

type Params = SettingsScreens['SubscriptionSettingsDetail'];

/** One service of a subscription, or a group of which one can be on. */
export function SubscriptionSettingsDetailScreen({
  navigation,
  route: { params },
}: SettingsScreenProps<'SubscriptionSettingsDetail'>) {
  const { subscriptionId, substitutionCode, mutexType, navigationBackLabel } = params;
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={navigationBackLabel}
      titleInContent
      render={() => <Services key={[subscriptionId, substitutionCode, mutexType].join()} {...params} />}
    />
  );
}

async function loadServices({ subscriptionId, substitutionCode, mutexType }: Params): Promise<ServiceViewModel[]> {
  if (substitutionCode) return [await api.getService(subscriptionId, substitutionCode).GET()];
  if (!mutexType) throw new Error('');
  return (await api.getMutexService(subscriptionId, mutexType).GET()).services;
}

function Services(params: Params) {
  const { subscriptionId, voicemailNumber } = params;
  const know = useKnownServices(subscriptionId);
  // `know` is applied only when the services are loaded. An order made here must leave their status as it was: by that
  // the box above tells what is on its way.
  const { state: services = [], error, busy, refresh } = usePromise(async () => (await loadServices(params)).map(know));
  const subscription = useSubscriptionById(subscriptionId);
  const change = useServiceChange(subscriptionId, services);

  const [first] = services;
  if (!first) {
    return busy ? <Loader /> : <SectionEndpointErrorWithInfoBox error={error} onRetry={refresh} />;
  }
  const { done } = change;
  const isAssigning = services.some(({ status }) => status === ServiceStatus.assigning);
  // One notice stands above all services if it holds for each of them. Otherwise each has its own.
  const isShared = done || isAssigning || services.every((one) => one.canOrderOrCancel === first.canOrderOrCancel);
  const infoOn = ({ status, canOrderOrCancel }: ServiceViewModel) => (
    <ServiceStatusInfo
      isInside={!isShared}
      status={isAssigning && !done ? ServiceStatus.assigning : status}
      canOrderOrCancel={canOrderOrCancel}
      isReplaceable={
        status === ServiceStatus.active && services.some((one) => one.canOrderOrCancel === Permission.allowed)
      }
      subscription={subscription}
      success={Boolean(done)}
      changeSuccess={done?.kind === 'update'}
    />
  );
  return (
    <>
      {isShared && infoOn(done?.service ?? first)}
      {services.map((service) => (
        <ServiceItem
          key={service.id}
          service={service}
          isLocked={isAssigning}
          hasActive={services.some(({ status }) => status === ServiceStatus.active)}
          isBusinessSubscription={Boolean(subscription?.isBusinessSubscription)}
          dataRoamingPackages={subscription?.dataRoamingPackages}
          voicemailNumber={voicemailNumber}
          change={change}
        >
          {!isShared && infoOn(service)}
        </ServiceItem>
      ))}
    </>
  );
}
