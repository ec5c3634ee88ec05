import type { Offering } from '@/features/plans';
import { isBelowLegalAge } from './buyer';
import { getOfferingsToShow } from './offeringChoice';

jest.mock('react-native-webview', () => ({}));

const plan = (id: string, includingVAT: number, upperAgeLimit = 0) =>
  ({ id, price: { includingVAT }, eligibilityInfo: { upperAgeLimit } }) as Offering;
const plans = [plan('large', 400), plan('young', 250, 25), plan('small', 250)];
const adult = { birthDate: `${new Date().getFullYear() - 25}-01-01` };

it.each([
  ['oneself', false, adult, ['small', 'large']],
  ['somebody else', true, adult, ['young', 'small', 'large']],
  ['nobody in particular', undefined, adult, ['young', 'small', 'large']],
  ['a child, who is refused later', false, { ...adult, isBelowLegalAge: true }, ['young', 'small', 'large']],
])('shows what fits %s, the cheapest first', (_whom, buyToOther, user, ids) =>
  expect(getOfferingsToShow(plans, buyToOther, user).map(({ id }) => id)).toEqual(ids),
);

it.each([
  [{ birthDate: '2020-01-01' }, true],
  [{ birthDate: '1980-01-01' }, false],
  [{ birthDate: '1980-01-01', isBelowLegalAge: true }, true],
  [{}, false],
])('%j is below the legal age: %s', (user, isBelow) => expect(isBelowLegalAge(user)).toBe(isBelow));
