import {
  areNamesSame,
  denormalizePhoneNumber,
  formatAddress,
  formatCost,
  formatName,
  formatPhoneNumber,
  formatPrice,
  getFirstName,
  getInitialsFromName,
  getNorwegianGenitiveSuffix,
  joinStrings,
  literalNumbersArray,
  normalizeName,
  normalizePhoneNumber,
  replaceSanityVariable,
  toLiteralNumber,
  upperFirst,
} from './formatting';
import { norwegianSpeech } from './speech.fixture';

/** Written with "_" for the no-break space, which cannot be seen. */
const visible = (text: string) => text.replace(/\u00A0/g, '_');

it.each([
  [undefined, ''],
  ['', ''],
  ['07888', '07888'],
  ['0 8 8', '0 8 8'],
  ['400123', '400_123'],
  ['580001234567', '580_001_234_567'],
  ['41234567', '412_34_567'],
  ['98765432', '987_65_432'],
  ['22334455', '22_33_44_55'],
  ['4123456', '4123456'],
  ['4123456789', '412_34_56789'],
])('shows the phone number %p as %p', (number, shown) => {
  expect(visible(formatPhoneNumber(number))).toBe(shown);
});

it.each([
  [undefined, ''],
  ['+47 412 34 567', '41234567'],
  ['0047 (412) 34-567', '41234567'],
  ['4741234567', '41234567'],
  ['47123456', '47123456'],
  ['471234567', '471234567'],
  ['+46701234567', '46701234567'],
])('reduces the phone number %p to %p', (typed, number) => {
  expect(normalizePhoneNumber(typed)).toBe(number);
});

it.each([
  ['4741234567', '+4741234567'],
  ['+4741234567', '+4741234567'],
  ['41234567', '41234567'],
])('marks the country prefix of %p', (number, marked) => {
  expect(denormalizePhoneNumber(number)).toBe(marked);
});

it.each([
  [undefined, '0_kr', '0,00_kr'],
  [149.5, '149,50_kr', '149,50_kr'],
  [1234, '1_234_kr', '1_234,00_kr'],
  [-1234567, '-1_234_567_kr', '-1_234_567,00_kr'],
  [999.999, '1_000,00_kr', '1_000,00_kr'],
  [0.125, '0,13_kr', '0,13_kr'],
  [-0.125, '-0,13_kr', '-0,13_kr'],
  [1.005, '1,00_kr', '1,00_kr'],
  [149.9 - 100 - 49.9, '0,00_kr', '0,00_kr'],
])('writes %p kroner as the price %p and the cost %p', (amount, price, cost) => {
  expect([formatPrice(amount), formatCost(amount)].map(visible)).toEqual([price, cost]);
});

it.each([
  [undefined, undefined],
  ['', ''],
  [' kari van  nordmann ', 'Kari van  Nordmann'],
  ['KARI DE NORDMANN', 'KARI DE NORDMANN'],
  ['van der berg', 'van der Berg'],
])('writes the name %p as %p', (name, shown) => {
  expect(formatName(name)).toBe(shown);
});

it.each([
  [{ streetAddress: 'Storgata 12', postCode: '0184', city: 'Oslo' }, 'Storgata 12, 0184 Oslo'],
  [{ streetAddress: null as unknown as string, postCode: '0184', city: 'Oslo' }, '0184 Oslo'],
])('writes the address %j as %p', (address, text) => {
  expect(formatAddress(address)).toBe(text);
});

it.each([
  ['Åse-Marie Bjørk', 'aasemariebjoerk'],
  ['A\u030Ase Marie Bjork', 'aasemariebjork'],
  ['André Sæther', 'andresaether'],
  [undefined, ''],
])('compares the name %p as %p', (name, key) => {
  expect(normalizeName(name)).toBe(key);
});

it.each([
  ['Åse Bjørk', 'ase  bjork', true],
  ['Ase Bjoerk', 'Aase Bjørk', true],
  ['Anna Ås', 'Anna As', true],
  ['Åse Bjørk', 'Åse Bjerk', false],
  ['Åse Bjørk', undefined, false],
  [null, undefined, true],
])('takes %p and %p for one person: %p', (one, other, isSame) => {
  expect(areNamesSame(one, other)).toBe(isSame);
});

it.each([
  [undefined, '?'],
  ['   ', '?'],
  ['ola', 'O'],
  ['Ola  Nordmann', 'ON'],
  [' ola jakob nordmann ', 'ON'],
])('gives %p the initials %p', (name, initials) => {
  expect(getInitialsFromName(name)).toBe(initials);
});

it('finds parts and endings of names', () => {
  expect([getFirstName('Kari Anne Nordmann'), getFirstName('Kari'), getFirstName(undefined)]).toEqual([
    'Kari',
    'Kari',
    '',
  ]);
  expect(['Jens', 'Moritz', 'Max', 'Kari', 'JENS'].map(getNorwegianGenitiveSuffix)).toEqual(['’', '’', '’', 's', 's']);
  expect([upperFirst('ærlig Talt'), upperFirst(undefined)]).toEqual(['Ærlig Talt', '']);
});

it.each([
  [undefined, undefined, undefined, null],
  [[], undefined, undefined, null],
  [['Kari'], undefined, undefined, 'Kari'],
  [['Kari', '', undefined, 'Ola'], undefined, undefined, 'Kari og Ola'],
  [['Kari', 'Ola', 'Per'], '', ' and ', 'Kari, Ola and Per'],
])('joins %j', (texts, separator, lastSeparator, joined) => {
  expect(joinStrings(texts, separator, lastSeparator)).toBe(joined);
});

it('fills the first placeholder of each key, literally and in the order of the map', () => {
  const variables = new Map([
    ['price', "$& $1 $'"],
    ['name', '{{late}}'],
    ['late', 'Ola'],
  ]);
  expect(replaceSanityVariable('{{late}} {{price}} {{price}} {{name}} {{other}}', variables)).toBe(
    "Ola $& $1 $' {{price}} {{late}} {{other}}",
  );
  expect(replaceSanityVariable(undefined, variables)).toBeUndefined();
});

it('knows the number words, both Norwegian words for one included', () => {
  expect(literalNumbersArray(norwegianSpeech).slice(0, 3)).toEqual([
    [1, 'en'],
    [1, 'ett'],
    [2, 'to'],
  ]);
  expect(literalNumbersArray(norwegianSpeech)).toHaveLength(13);
  expect([1, 3, 13].map((number) => toLiteralNumber(norwegianSpeech, number))).toEqual(['en', 'tre', '13']);
});
