let mockPhoneLanguage = 'en';
jest.mock('expo-localization', () => ({ getLocales: () => [{ languageCode: mockPhoneLanguage }] }));

/** The module reads the phone's language once, while it loads. */
function loadFor(language: string) {
  mockPhoneLanguage = language;
  let loaded: typeof import('./index') | undefined;
  jest.isolateModules(() => {
    loaded = require('./index');
  });
  return loaded!;
}

test.each([
  ['nb', 'nb-NO', 'Hjem', 'to'],
  ['nn', 'nb-NO', 'Hjem', 'to'],
  ['en', 'en-US', 'Home', 'two'],
  ['de', 'en-US', 'Home', 'two'],
])('a phone in %s', (language, tag, home, two) => {
  const { getMappedLanguage, localizedStrings, translate } = loadFor(language);
  expect(getMappedLanguage()).toBe(tag);
  expect(localizedStrings.Speech.literalNumbers.two).toBe(two);
  expect(translate({ en: 'Home', no: 'Hjem' })).toBe(home);
});

test('a text that the active language lacks is not taken from the other one', () => {
  const { translate } = loadFor('nb');
  expect(translate({ en: 'Calls and texts abroad' })).toBe('');
  expect(translate(undefined)).toBe('');
});
