import '@/session/testServer';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { renderScreen } from '@/ui/testScreen';
import { OwnerInformationScreen } from './OwnerInformationScreen';

jest.mock('react-native-webview', () => ({}));

const kari = { fullName: 'Kari Nordmann', email: 'kari@example.no', registeredWithPhoneNumber: '91234567' };
const legalAddress = { streetAddress: 'Storgata 1', postCode: '0155', city: 'Oslo' };

it.each([
  ['nothing wrong', {}, {}, undefined],
  ['a name that only customer service can change', { fullName: '' }, {}, 'Invalid name, contact customer service'],
  ['an e-mail address that only it can change', { email: 'kari@' }, {}, 'Please provide a valid email address'],
  ['a foreign number', {}, { customerPhoneNumber: '+46701234567' }, 'Please provide a valid 8-digit phone number.'],
  ['a long street', {}, { legalAddress: { ...legalAddress, streetAddress: 'a'.repeat(51) } }, /no more than 50/],
])('whoever presses "Next" is told of %s on record', async (_what, user, customer, message) => {
  const navigation = { navigate: jest.fn(), setParams: jest.fn() };
  const params = { user: { ...kari, ...user }, customer: { legalAddress, ...customer }, offering: {} };
  const props = { navigation, route: { params } } as unknown as ComponentProps<typeof OwnerInformationScreen>;
  renderScreen(<OwnerInformationScreen {...props} />);
  const next = await screen.findByTestId('nextButton');
  await act(async () => fireEvent.press(next));
  if (message) expect(screen.getByText(message)).toBeOnTheScreen();
  expect(navigation.navigate).toHaveBeenCalledTimes(message ? 0 : 1);
});
