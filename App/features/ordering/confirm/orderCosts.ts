import { getPrice } from '@/foundation/prices';
import type { Price } from '@/foundation/records';

/** A row of what an order costs, in kroner. */
export interface OrderCost {
  name: string;
  price: number;
  hidePrice?: boolean;
  /** Otherwise the price is paid every month. */
  isOneTimeFee?: boolean;
}

/** Offerings, services and add-ons each name their fees in their own way. */
export interface PricedProduct {
  name?: string | null;
  monthlyFee?: Price | null;
  price?: Price | null;
  priceInformation?: { price?: Price | null } | null;
  monthlyPrice?: Price | null;
  initialFee?: Price | null;
}

const has = (product: PricedProduct, field: keyof PricedProduct) => field in product;

function monthlyFeeOf(product: PricedProduct): Price | null | undefined {
  if (has(product, 'monthlyFee')) return product.monthlyFee;
  if (has(product, 'price')) return product.price;
  if (has(product, 'priceInformation')) return product.priceInformation?.price;
  return product.monthlyPrice;
}

export const getOrderConfirmMontlyCost = (
  product: PricedProduct,
  excludeVat = false,
  hidePrice = false,
): OrderCost => ({ name: product.name ?? '', price: getPrice(monthlyFeeOf(product), excludeVat), hidePrice });

/** An `initialFee` of null means that the start is free. `price` is then what each month costs. */
export const getOrderConfirmOneTimeCost = (product: PricedProduct, excludeVat = false): OrderCost => ({
  name: product.name ?? '',
  price: getPrice(has(product, 'initialFee') ? product.initialFee : product.price, excludeVat),
  isOneTimeFee: true,
});

export const totalOf = (costs: readonly OrderCost[]): OrderCost => ({
  name: '',
  price: costs.reduce((sum, { price }) => sum + price, 0),
  isOneTimeFee: costs.some(({ isOneTimeFee }) => isOneTimeFee),
});
