import { ServiceStatus } from '../../../foundation/vocabulary';
import { api } from '../../../session/endpoints';
import { useSubscriptionById } from '../../../session/hooks';
import { usePromise } from '../../../session/requestHooks';
import { ContentWrapper } from '../../../ui/ContentWrapper';
import { SectionEndpointErrorWithInfoBox } from '../../../ui/InfoBox';
import { Loader } from '../../../ui/Loader';
import type { SettingsScreenProps, SettingsScreens } from '../screens';
import type { ServiceViewModel } from '../services/serviceCategories';
import { useKnownServices } from '../services/useKnownServices';
import { ServiceItem, type ServiceItemProps } from './ServiceItem';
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
  const { subscriptionId, substitutionCode, voicemailNumber } = params;
  const know = useKnownServices(subscriptionId);
  // What is ordered here leaves them as they were: the box above tells by it what is on its way.
  const { state: services = [], error, busy, refresh } = usePromise(async () => (await loadServices(params)).map(know));
  const subscription = useSubscriptionById(subscriptionId);
  const change = useServiceChange(subscriptionId, services);

  const [first] = services;
  if (!first) {
    return busy ? <Loader /> : <SectionEndpointErrorWithInfoBox error={error} onRetry={refresh} />;
  }
  const shared = {
    change,
    isBusinessSubscription: Boolean(subscription?.isBusinessSubscription),
    dataRoamingPackages: subscription?.dataRoamingPackages,
  };
  const { done } = change;
  const isAssigning = services.some(({ status }) => status === ServiceStatus.assigning);
  // Once something is done, the box tells of the service that it was done to.
  const told = done?.service ?? first;
  return (
    <>
      <ServiceStatusInfo
        status={isAssigning && !done ? ServiceStatus.assigning : told.status}
        canOrderOrCancel={told.canOrderOrCancel}
        subscription={subscription}
        success={Boolean(done)}
        changeSuccess={done?.kind === 'update'}
      />
      {substitutionCode ? (
        <ServiceItem {...shared} service={first} voicemailNumber={voicemailNumber} />
      ) : (
        <MutexService {...shared} services={services} isLocked={isAssigning} />
      )}
    </>
  );
}

type MutexServiceProps = Omit<ServiceItemProps, 'service' | 'hasActive'> & { services: ServiceViewModel[] };

function MutexService({ services, ...props }: MutexServiceProps) {
  const hasActive = services.some(({ status }) => status === ServiceStatus.active);
  return services.map((service) => <ServiceItem key={service.id} {...props} service={service} hasActive={hasActive} />);
}
