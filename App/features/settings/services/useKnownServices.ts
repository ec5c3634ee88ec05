import { ServiceAttributes, ServiceStatus } from '@/foundation/vocabulary';
import { noteAccepted, useAllAccepted } from '@/session/accepted/useAccepted';
import type { ServiceCategories, ServiceCategoryRecord, ServiceViewModel } from './serviceCategories';

/** Only these fields, as cost control lists its services with few others. */
type Service = Pick<ServiceViewModel, 'id' | 'status' | 'attributes'>;

const keysOf = (subscriptionId: number, { id }: Service) => ({
  values: `values of service ${subscriptionId} ${id}`,
  state: `state of service ${subscriptionId} ${id}`,
});

const isOnOrOnItsWay = ({ status }: Service) => status === ServiceStatus.active || status === ServiceStatus.assigning;

/**
 * Returns a function that gives a service as the customer has ordered it, also while the operator still shows it as it
 * was.
 */
export function useKnownServices(subscriptionId: number) {
  const withAccepted = useAllAccepted();
  return <Known extends Service>(service: Known): Known => {
    const keys = keysOf(subscriptionId, service);
    const attributes = withAccepted(keys.values, service.attributes);
    const isOn = withAccepted(keys.state, isOnOrOnItsWay(service));
    if (isOn === isOnOrOnItsWay(service)) return { ...service, attributes };
    return { ...service, attributes, status: isOn ? ServiceStatus.assigning : ServiceStatus.terminating };
  };
}

/** The same for all services of a subscription. */
export function useKnownCategories(subscriptionId: number) {
  const know = useKnownServices(subscriptionId);
  const knowAll = (category: ServiceCategoryRecord | null | undefined) =>
    category && {
      ...category,
      services: category.services?.map(know),
      mutexServices: category.mutexServices?.map((group) => ({ ...group, services: group.services?.map(know) })),
    };
  return ({ clbsInfo, ...categories }: ServiceCategories): ServiceCategories => ({
    clbsInfo,
    ...Object.fromEntries(Object.entries(categories).map(([name, category]) => [name, knowAll(category)])),
  });
}

type Values = NonNullable<ServiceViewModel['attributes']>;

export const noteValues = (subscriptionId: number, service: Service, sent: Values) =>
  noteAccepted(keysOf(subscriptionId, service).values, service.attributes, sent, {
    // The values may include the PIN of the voicemail, old or new, which is never written to the storage.
    isUnsaved: ServiceAttributes.voicemailPin in { ...service.attributes, ...sent },
  });

export const noteState = (subscriptionId: number, service: Service, isOn: boolean) =>
  noteAccepted(keysOf(subscriptionId, service).state, isOnOrOnItsWay(service), isOn);
