import type { ValueAddedService } from '../../App/session/queries/generated/customer';
import { type Call, found, permit, type Route } from '../call';
import { Refusal } from '../http';

const secondsUntilDone = 20;

const findService = ({ customer, values }: Call) =>
  found(customer.addOnServices.find(({ valueAddedServiceId }) => valueAddedServiceId === values.service));

/** What is on its way to change can't be ordered or cancelled again. */
const changing = new WeakSet<object>();

function change({ accounts }: Call, subject: object, apply: () => void) {
  if (changing.has(subject)) throw new Refusal(409);
  changing.add(subject);
  accounts.later(secondsUntilDone, () => {
    changing.delete(subject);
    apply();
  });
}

function turn(call: Call, service: ValueAddedService, isOn: boolean) {
  permit(call, service.canOrderOrCancel);
  if (service.isActive === isOn) throw new Refusal(409);
  change(call, service, () => {
    service.isActive = isOn;
  });
}

/**
 * Ends the insurance of one phone, found by the kind of insurance and the IMEI. With the last phone the whole service
 * ends.
 */
function endInsurance(call: Call, imei: string) {
  const isMeant = (device: NonNullable<ValueAddedService['deviceInsurances']>[number]) =>
    device.imei === imei && device.valueAddedServiceId === call.values.service;
  const service = found(call.customer.addOnServices.find(({ deviceInsurances }) => deviceInsurances?.some(isMeant)));
  permit(call, service.canOrderOrCancel);
  change(call, found(service.deviceInsurances?.find(isMeant)), () => {
    service.deviceInsurances = service.deviceInsurances?.filter((device) => !isMeant(device));
    service.isActive = Boolean(service.deviceInsurances?.length);
  });
}

const cancel: Route = (call) => {
  const imei = call.query.get('imei');
  if (imei) endInsurance(call, imei);
  else turn(call, findService(call), false);
};

export const valueAddedRoutes: Record<string, Route> = {
  'GET customer/valueaddedservices': ({ customer }) => customer.addOnServices,
  'GET customer/valueaddedservices/{service}': findService,
  'POST customer/valueaddedservices/{service}/order': (call) => turn(call, findService(call), true),
  'POST customer/valueaddedservices/{service}/cancel': cancel,
};
