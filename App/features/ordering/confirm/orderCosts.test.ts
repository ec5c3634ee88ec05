import { price } from '../../../../operator/customers/base';
import { getOrderConfirmMontlyCost, getOrderConfirmOneTimeCost, type PricedProduct } from './orderCosts';

it.each<[string, PricedProduct, number, number]>([
  ['a monthly fee and a price', { monthlyFee: price(50), price: price(99) }, 50, 99],
  ['price information', { priceInformation: { price: price(29) } }, 29, 0],
  ['a free start', { initialFee: null, price: price(299) }, 299, 0],
  ['no price', { name: 'Free' }, 0, 0],
])('reads the fees of a product with %s', (_name, product, monthly, once) => {
  expect(getOrderConfirmMontlyCost(product).price).toBe(monthly);
  expect(getOrderConfirmOneTimeCost(product).price).toBe(once);
});
