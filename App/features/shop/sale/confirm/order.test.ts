import type { Offering } from '@/features/plans';
import { getPortingDateInUtc } from '../../porting/portingTimes';
import { getBankData } from '../invoice/invoiceForm';
import type { OrderParams } from '../screens';
import { buildPostData, getInvoiceAdresse, renewOrder } from './order';

jest.mock('react-native-webview', () => ({}));

const address = { streetAddress: 'Storgata 1', postCode: '0150', city: 'Oslo' };
const agreement = {
  capability: 'simBindingAgreement',
  activationId: '8101-ARS',
  properties: [{ key: 'discountIncludingVAT', value: '50' }],
};
const order = {
  offering: { id: '8101', name: 'Tavik 10 GB', capabilitiesInfo: { offeringCapabilities: [agreement] } },
  serviceOfferingItem: null,
  simBinding: false,
  esimSelected: false,
  phoneSetupData: { isPortin: false, phoneBookVisibility: 'visible' },
  ownerData: { email: 'kari@example.no', contactNumber: '22334455', registredAddress: address },
  invoiceData: { useEmail: false, email: 'kari@example.no', address },
} as unknown as OrderParams;

const sent = (changes: Partial<Record<keyof OrderParams, unknown>> = {}) =>
  JSON.stringify(buildPostData({ ...order, ...changes } as OrderParams));

it('sends no more than an order for oneself with a new number needs', () => {
  expect(JSON.parse(sent())).toEqual({
    contactNumber: '22334455',
    email: 'kari@example.no',
    legalAddress: address,
    phoneBookVisibility: 'visible',
    offeringId: '8101',
    useEsim: false,
    invoiceType: 'paper',
    invoiceAddress: address,
  });
});

it('adds the number to move and who will use it, with the day of birth as it was typed', () => {
  const portingData = { portingDate: '2024-05-02', portingTime: '08:00' };
  const body = JSON.parse(
    sent({
      phoneSetupData: { isPortin: true, portedNumber: '91234567', phoneBookVisibility: 'hidden' },
      portingData,
      userData: { firstname: 'Ola ', lastname: ' Berg', birthdate: '24.12.2001' },
      ownerData: { email: 'kari@example.no', contactNumber: '22334455' },
    }),
  );
  expect(body).toMatchObject({
    aNumber: '91234567',
    changePortingTimeRequest: portingData,
    legalAddress: null,
    subscriptionUser: { name: 'Ola Berg', dateOfBirth: '24.12.2001' },
  });
});

const tier = { id: '8162', name: 'Standard' };
it.each([
  ['the agreement', { simBinding: true }, '"offeringId":"8101-ARS"'],
  ['a tier', { serviceOfferingItem: tier }, '"offeringId":"8162"'],
])('orders %s by its own id', (_what, choice, expected) => expect(sent(choice)).toContain(expected));

it.each([
  ['the agreement', { simBinding: true }],
  ['the tier', { serviceOfferingItem: tier }],
])('does not order the plan alone when %s that was chosen is gone', (_what, choice) => {
  const renewed = renewOrder({ ...order, ...choice } as OrderParams, { id: '8101' } as Offering);
  expect(renewed && buildPostData(renewed)).toBeUndefined();
});

const email = 'kari@example.no';
it.each([
  [
    getBankData({ invoiceType: 'eFaktura', invoiceAddress: address }),
    { invoiceType: 'eFaktura', invoiceAddress: address },
  ],
  [
    getBankData({ invoiceType: 'suppress', invoiceAddress: address }),
    { invoiceType: 'suppress', invoiceAddress: address },
  ],
  [
    { useEmail: true, email, address },
    { invoiceType: 'email', invoiceEmail: email, invoiceAddress: null },
  ],
  [
    { useEmail: false, email, address: { ...address, city: '' } },
    { invoiceType: 'paper', invoiceAddress: null },
  ],
] as const)('%j is invoiced as %j', (data, fields) => expect(getInvoiceAdresse(data)).toEqual(fields));

it.each([
  ['2024-05-02', '08:00', '2024-05-02T06:00:00.000Z'],
  ['2024-12-02', '08:00', '2024-12-02T07:00:00.000Z'],
])('a number that moves on %s at %s in Norway moves at %s', (portingDate, portingTime, instant) =>
  expect(getPortingDateInUtc({ portingDate, portingTime })).toBe(instant),
);
