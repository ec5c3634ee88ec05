import { getPrice } from '../../../../foundation/prices';
import type { LoginUser } from '../../../../foundation/records';
import { isUserTooOld, type Offering } from '../../../plans';

type Buyer = Pick<LoginUser, 'birthDate' | 'isBelowLegalAge'>;

/** The cheapest first, without those that the user is too old for. Who orders for somebody else sees them all. */
export function getOfferingsToShow(
  offerings: readonly Offering[],
  buyToOther: boolean | null | undefined,
  { birthDate, isBelowLegalAge }: Buyer,
): Offering[] {
  const showsAll = buyToOther || buyToOther === undefined || isBelowLegalAge;
  return offerings
    .filter((offering) => showsAll || !isUserTooOld(offering, birthDate))
    .sort((one, other) => getPrice(one.price) - getPrice(other.price));
}
