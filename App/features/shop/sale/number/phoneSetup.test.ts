import { getPhoneSetupDefaults } from './phoneSetup';

jest.mock('react-native-webview', () => ({}));

const kari = { registeredWithPhoneNumber: '+47 912 34 567' };
const born = (yearsAgo: number) => ({
  firstname: 'Ola',
  lastname: 'Berg',
  birthdate: `01.01.${new Date().getFullYear() - yearsAgo}`,
});

it.each([
  ['the number of the customer who orders', undefined, [], '91234567', 'visible'],
  ['no number that is with the operator already', undefined, [{ msisdn: '91234567' }], '', 'visible'],
  ['no number while the subscriptions are not known', undefined, undefined, '', 'visible'],
  ['no number for somebody else', born(18), [], '', 'visible'],
  ['to hide a minor', born(17), [], '', 'hidden'],
])('proposes %s', (_what, userData, subscriptions, portingNumber, phoneBookVisibility) =>
  expect(getPhoneSetupDefaults(kari, userData, subscriptions)).toMatchObject({ portingNumber, phoneBookVisibility }),
);
