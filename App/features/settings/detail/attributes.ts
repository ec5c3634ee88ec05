import isEqual from 'fast-deep-equal';
import { ServiceAttributes, ServiceStatus } from '@/foundation/vocabulary';
import { isValidEmail } from '@/ui/forms/rules';
import type { ServiceViewModel } from '../services/serviceCategories';

/** The values of a service, sent as a whole with each order and change. */
export type Attributes = NonNullable<ServiceViewModel['attributes']>;
export type AttributeValue = Attributes[string] | undefined;
export type SetAttribute = (key: string, value: AttributeValue) => void;

/** How long a phone may ring before the call is forwarded. */
export const secondsRange = { minimumValue: 20, maximumValue: 45, step: 5 };

/**
 * The values that the fields begin with. Where the operator has none, the field shows a default, and this makes that
 * the value to be sent: the shortest time, or the voicemail for a forwarding that is on.
 */
export function startingAttributes(
  { attributes = {}, status }: ServiceViewModel,
  voicemailNumber?: string,
): Attributes {
  const start = { ...attributes };
  const { seconds, phone } = ServiceAttributes;
  if (seconds in start && !Number(start[seconds])) start[seconds] = secondsRange.minimumValue;
  if (phone in start && !start[phone] && status === ServiceStatus.active && voicemailNumber) {
    start[phone] = voicemailNumber;
  }
  return start;
}

const isNorwegianNumber = (value: AttributeValue) => typeof value === 'string' && /^\d{8}$/.test(value);

export function validateAttribute(key: string, value: AttributeValue): boolean {
  switch (key) {
    case ServiceAttributes.cpaLimit:
      return Number(value) >= 0 && Number(value) <= 5000;
    case ServiceAttributes.email:
      return isValidEmail(value);
    case ServiceAttributes.phone:
      return isNorwegianNumber(value);
    case ServiceAttributes.forwardSmsToSorbel:
      // The twin SIM has a longer number of its own.
      return !value || /^\d{8,}$/.test(String(value));
    default:
      return true;
  }
}

export const isInvalidAttribute = (attributes: Attributes): boolean =>
  Object.entries(attributes).some(([key, value]) => !validateAttribute(key, value));

export const attributesHaveChanged = (attributes: Attributes, service: Pick<ServiceViewModel, 'attributes'>): boolean =>
  !isEqual(attributes, service.attributes ?? {});
