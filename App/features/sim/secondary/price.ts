import { getPrice } from '@/foundation/prices';
import type { StringTypes } from '@/localization';
import type { SecondarySimService } from '../simCards/simCard';

/** What a secondary SIM costs a month, and to begin with. */
export const getPriceText = (
  service: Pick<SecondarySimService, 'monthlyFee' | 'initialFee'> | undefined,
  isBusiness: boolean,
  { monthlyPrice }: Pick<StringTypes['OrderSecondarySim'], 'monthlyPrice'>,
): string => monthlyPrice(getPrice(service?.monthlyFee, isBusiness), getPrice(service?.initialFee, isBusiness));
