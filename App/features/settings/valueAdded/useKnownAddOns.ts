import { noteAccepted, useAllAccepted } from '@/session/accepted/useAccepted';
import type { DeviceInsurance, ValueAddedService } from './valueAddedService';

export type KnownAddOn = ValueAddedService & {
  /** Just ordered or ended, so that it can't be ordered or ended now. */
  isPending?: boolean;
};

const keyOf = ({ valueAddedServiceId }: ValueAddedService) => `add-on ${valueAddedServiceId}`;
const keyOfPhone = ({ imei }: DeviceInsurance) => `insurance of ${imei}`;

export const noteAddOn = (vas: ValueAddedService, isOn: boolean) => noteAccepted(keyOf(vas), vas.isActive, isOn);
export const noteEndOfInsurance = (phone: DeviceInsurance) => noteAccepted(keyOfPhone(phone), true, false);

/** Gives add-ons as the customer has ordered them, also while the operator still shows them as they were. */
export function useKnownAddOns() {
  const withAccepted = useAllAccepted();
  return {
    know(vas: ValueAddedService): KnownAddOn {
      const isActive = withAccepted(keyOf(vas), vas.isActive);
      return { ...vas, isActive, isPending: isActive !== vas.isActive };
    },
    /** The operator lists the phone until it has ended its insurance. */
    isTerminating: (phone: DeviceInsurance) => !withAccepted(keyOfPhone(phone), true),
  };
}
