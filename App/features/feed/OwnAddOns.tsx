import { useIsOtpLogin, useOwnCustomerNumber } from '../../session/hooks';
import { Place } from './places';

/**
 * What the customer pays for whatever becomes of the number: an insurance stays when the phone is stolen and its number
 * blocked, when that moves to another operator, or an employer takes it over.
 */
export const OwnAddOns = () => !useIsOtpLogin() && <OfCustomer />;

function OfCustomer() {
  const customerNumber = useOwnCustomerNumber();
  return customerNumber && <Place name="VasCard" isOwner hidesOffers customerNumber={customerNumber} />;
}
