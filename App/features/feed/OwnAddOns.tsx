import { Place } from './places';

/**
 * What the customer pays for whatever becomes of the number: an insurance stays when the phone is stolen and its number
 * blocked, when that moves to another operator, or an employer takes it over.
 */
export const OwnAddOns = () => <Place name="VasCard" customerNumber={null} />;
