import { canRenderCtaSection } from './callToActions';
import { chooseShopView } from './shopView';
import { isOfLegalAge } from './useIsUserOfLegalAge';

const done = { isLoading: false, isError: false };
const waiting = { isLoading: true, isError: false };
const failed = { isLoading: false, isError: true };
const adult = { ...done, isLegalAge: true };
const minor = { ...done, isLegalAge: false };

it.each([
  ['the shop to an adult', adult, done, done, 'list'],
  ['that there is nothing in it', adult, { ...done, isEmpty: true }, done, 'empty'],
  ['nothing yet to an adult whose offerings load', adult, done, waiting, 'loading'],
  ['the age limit to a minor, whatever still loads', minor, waiting, waiting, 'ageLimit'],
  ['the age limit to a person without a birthday', done, done, done, 'ageLimit'],
  ['nothing yet to a person not known yet', waiting, done, done, 'loading'],
  ['no age limit to a person who could not be fetched', failed, waiting, done, 'loading'],
  ['the error once the rest has loaded', failed, done, waiting, 'error'],
  ['the error to a minor as well', minor, failed, done, 'error'],
])('shows %s', (_, user, content, offerings, view) => {
  expect(chooseShopView(user, content, offerings)).toBe(view);
});

it.each([
  [{ birthDate: '1980-01-01' }, true],
  [{ birthDate: '2020-01-01', isBelowLegalAge: false }, false],
  [{ isBelowLegalAge: false }, true],
  [{ isBelowLegalAge: true }, false],
  [{}, false],
])('%j is of legal age: %s', (user, isLegal) => expect(isOfLegalAge(user)).toBe(isLegal));

it.each([
  ['openStoreMap', false, true],
  ['orderSubscription', false, true],
  ['changeSubscription', false, false],
  ['orderDataRoamingPackage', false, false],
  ['changeSubscription', true, true],
  ['toString', true, false],
  [undefined, true, false],
])('draws the section "%s" with subscriptions %s: %s', (action, hasSubscriptions, isDrawn) => {
  expect(canRenderCtaSection(action, hasSubscriptions)).toBe(isDrawn);
});
