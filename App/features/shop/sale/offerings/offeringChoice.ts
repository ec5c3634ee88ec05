import { isUserTooOld, type Offering } from '@/features/plans';
import { getPrice } from '@/foundation/prices';
import type { LoginUser } from '@/foundation/records';
import { isBelowLegalAge } from './buyer';

type Buyer = Pick<LoginUser, 'birthDate' | 'isBelowLegalAge'>;

/**
 * The cheapest first, without those that the customer is too old for. She sees them all when she orders for somebody
 * else, hasn't said for whom, or is below the legal age and can't order anyway.
 */
export function getOfferingsToShow(
  offerings: readonly Offering[],
  buyToOther: boolean | null | undefined,
  buyer: Buyer,
): Offering[] {
  const showsAll = buyToOther || buyToOther === undefined || isBelowLegalAge(buyer);
  return offerings
    .filter((offering) => showsAll || !isUserTooOld(offering, buyer.birthDate))
    .sort((one, other) => getPrice(one.price) - getPrice(other.price));
}
