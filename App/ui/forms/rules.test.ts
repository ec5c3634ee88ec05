import { format, startOfYesterday, subDays } from 'date-fns';
import { localizedStrings } from '@/localization';
import {
  findFailures,
  getAddressValidationRules,
  getDateOfBirthValidationRule,
  getEmailValidationRule,
  getPasswordValidationRule,
  isValidEmail,
  isValidNorwegianMobileNumber,
  isValidNorwegianPrivatePhoneNumber,
  isValidNorwegianRegularPhoneNumber,
  isValidNorwegianVoicePhoneNumber,
} from './rules';

const predicates = {
  regular: isValidNorwegianRegularPhoneNumber,
  private: isValidNorwegianPrivatePhoneNumber,
  mobile: isValidNorwegianMobileNumber,
  voice: isValidNorwegianVoicePhoneNumber,
};

it.each([
  ['41234567', 'regular private mobile voice'],
  ['91234567', 'regular private mobile voice'],
  ['22334455', 'regular private voice'],
  ['81549300', 'regular voice'],
  ['12345678', ''],
  ['4123456', ''],
  ['412345678', ''],
  ['+4741234567', ''],
  ['412 34 567', ''],
  ['41234567\n', ''],
  [undefined, ''],
  ['110', 'voice'],
  ['116', ''],
  ['180', ''],
  ['1ab', ''],
  ['1881', 'voice'],
  ['1981', ''],
  ['18ab', ''],
  ['02800', 'voice'],
  ['01800', ''],
  ['116117', 'voice'],
  ['117117', ''],
  ['116abc', ''],
])('takes %j for a number of the kinds: %s', (number, kinds) => {
  const matching = Object.entries(predicates).filter(([, isValid]) => isValid(number));
  expect(matching.map(([kind]) => kind).join(' ')).toBe(kinds);
});

it.each([
  ['kari.nordmann+tavik@post.example.no', true],
  ['.kåri@example.no', true],
  ['kari@example', false],
  ['kari@@example.no', false],
  ['kari@a@example.no', false],
  ['kari.@example.no', false],
  ['kari@.example.no', false],
  ['kari@example..no', false],
  ['kari@example.n0', false],
  ['kari@blåbær.no', false],
  ['kari@xn--blbr-roah.no', false],
  ['kari nordmann@example.no', false],
  ['"kari"@example.no', false],
  ['kari@example.no ', false],
  [42, false],
])('judges the e-mail address %j: %s', (text, valid) => expect(isValidEmail(text)).toBe(valid));

const texts = localizedStrings.FormInputs;
const rules = {
  email: getEmailValidationRule(texts),
  birth: getDateOfBirthValidationRule(texts),
  password: getPasswordValidationRule(texts),
  address: getAddressValidationRules(texts),
};
const written = (date: Date) => format(date, 'dd.MM.yyyy');
const valid = {
  email: 'kari@example.no',
  birth: written(startOfYesterday()),
  password: 'x',
  address: { name: undefined as string | undefined, streetAddress: 'Storgata 1', postCode: '0155', city: 'Oslo' },
};
const oldest = new Date().getFullYear() - 122;
const inAddress = (change: Partial<typeof valid.address>) => ({ address: { ...valid.address, ...change } });

it.each([
  [{}, undefined],
  [{ email: '' }, ['email', texts.email.errors.invalid]],
  [{ password: '' }, ['password', texts.password.error]],
  [{ birth: '' }, ['birth', texts.date_of_birth.errors.invalid]],
  [{ birth: written(new Date()) }, ['birth', texts.date_of_birth.errors.invalid]],
  [{ birth: `01.01.${oldest}` }, undefined],
  [{ birth: written(subDays(new Date(oldest, 0, 1), 1)) }, ['birth', texts.date_of_birth.errors.invalid]],
  [inAddress({ name: '' }), ['address.name', texts.full_name.error]],
  [inAddress({ name: ' Kari ' }), ['address.name', texts.full_name.error]],
  [inAddress({ name: ' Kari  Nordmann' }), undefined],
  [inAddress({ streetAddress: '' }), ['address.streetAddress', texts.street_name.error]],
  [inAddress({ streetAddress: 'a'.repeat(51) }), ['address.streetAddress', texts.tooLong(50)]],
  [inAddress({ postCode: '0000' }), ['address.postCode', texts.post_code.error]],
  [inAddress({ postCode: '155' }), ['address.postCode', texts.post_code.error]],
  [inAddress({ postCode: '1e03' }), ['address.postCode', texts.post_code.error]],
  [inAddress({ city: '' }), ['address.city', texts.city.error]],
])('finds in %j the failure %j', (change, failure) => {
  const [path, message] = failure ?? [];
  expect(findFailures(rules, { ...valid, ...change })).toEqual(failure ? [{ path, message }] : []);
});
