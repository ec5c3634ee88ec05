import type { Price } from './records';

/** What a customer is told: business customers see prices without VAT. No price is a price of zero. */
export const getPrice = (price: Price | null | undefined, excludeVat = false): number =>
  (excludeVat ? price?.excludingVAT : price?.includingVAT) ?? 0;
