import '../../../../session/testServer';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { renderScreen } from '../../../../ui/testScreen';
import { OwnerInformationScreen } from './OwnerInformationScreen';

jest.mock('react-native-webview', () => ({}));

it.each([
  [{ fullName: 'Kari Nordmann', email: 'kari@example.no' }, []],
  [{ fullName: '', email: 'kari@example.no' }, ['Invalid name, contact customer service']],
  [{ fullName: 'Kari Nordmann', email: 'kari@' }, ['Please provide a valid email address']],
])('%j, which nobody can change here, leaves %j to be read', async (person, messages) => {
  const user = { ...person, registeredWithPhoneNumber: '91234567' };
  const navigation = { navigate: jest.fn(), setParams: jest.fn() };
  const route = { params: { user, customer: {}, offering: { name: 'Tavik 10 GB' } } };
  const props = { navigation, route } as unknown as ComponentProps<typeof OwnerInformationScreen>;
  renderScreen(<OwnerInformationScreen {...props} />);
  const next = await screen.findByTestId('nextButton');
  for (const message of messages) screen.getByText(message);
  await act(async () => fireEvent.press(next));
  expect(navigation.navigate).toHaveBeenCalledTimes(messages.length ? 0 : 1);
});
