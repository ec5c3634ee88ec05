import { ServiceStatus } from '../../../foundation/vocabulary';
import { noteAccepted, useAccepted } from '../../../session/useAccepted';
import type { ServiceViewModel } from './serviceCategories';

const keysOf = (subscriptionId: number, { id }: ServiceViewModel) => ({
  values: `values of service ${subscriptionId} ${id}`,
  state: `state of service ${subscriptionId} ${id}`,
});

const isOnOrOnItsWay = ({ status }: ServiceViewModel) =>
  status === ServiceStatus.active || status === ServiceStatus.assigning;

/** The service as the customer has ordered it, also while the operator still shows it as it was. */
export function useKnownService(subscriptionId: number, service: ServiceViewModel): ServiceViewModel {
  const keys = keysOf(subscriptionId, service);
  const { value: attributes } = useAccepted(keys.values, service.attributes);
  const { value: isOn } = useAccepted(keys.state, isOnOrOnItsWay(service));
  if (isOn === isOnOrOnItsWay(service)) return { ...service, attributes };
  return { ...service, attributes, status: isOn ? ServiceStatus.assigning : ServiceStatus.terminating };
}

type Values = NonNullable<ServiceViewModel['attributes']>;

export const noteValues = (subscriptionId: number, service: ServiceViewModel, sent: Values) =>
  noteAccepted(keysOf(subscriptionId, service).values, service.attributes, sent);

export const noteState = (subscriptionId: number, service: ServiceViewModel, isOn: boolean) =>
  noteAccepted(keysOf(subscriptionId, service).state, isOnOrOnItsWay(service), isOn);
