import { localizedStrings } from '@/localization';
import { describePriceChange, getTierChangePrices, getTierChoice } from './tierPrices';

const tier = (id: string, includingVAT: number, isAssigned = false) => ({
  ...{ id, name: id, isAssigned },
  priceInformation: { price: { includingVAT, excludingVAT: includingVAT * 0.8, vatPercentage: 25 } },
});
const [basic, standard] = [tier('basic', 100), tier('standard', 150, true)];

it.each([
  ['dearer', basic, standard, false, { increase: 50, total: 450 }],
  ['cheaper', standard, basic, false, { increase: -50, total: 400 }],
  ['the first one', undefined, basic, false, { increase: 100, total: 400 }],
  ['for a company', basic, standard, true, { increase: 40, total: 420 }],
])('works out what another tier costs: %s', (_, from, to, isBusiness, prices) =>
  expect(getTierChangePrices({ from, to, planPrice: 300 }, isBusiness)).toEqual(prices),
);

it('says in which direction the price goes', () => {
  const texts = localizedStrings.OrderSubscription.confirm;
  expect(describePriceChange(50, texts)).toMatch(/increased by \*\*50\skr/);
  expect(describePriceChange(-50, texts)).toMatch(/reduced by \*\*50\skr/);
});

it('chooses the tier that the subscription has until the user chooses another', () => {
  expect(getTierChoice([basic, standard])).toEqual({ current: standard, selected: standard });
  expect(getTierChoice([basic, standard], 'basic')).toEqual({ current: standard, selected: basic });
  expect(getTierChoice([basic])).toEqual({});
});
