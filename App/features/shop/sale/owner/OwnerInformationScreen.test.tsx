import '../../../../session/testServer';
import { screen } from '@testing-library/react-native';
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
  const route = { params: { user, customer: {}, offering: { name: 'Tavik 10 GB' } } };
  renderScreen(<OwnerInformationScreen {...({ route } as unknown as ComponentProps<typeof OwnerInformationScreen>)} />);
  const next = await screen.findByTestId('nextButton');
  for (const message of messages) screen.getByText(message);
  if (messages.length) expect(next).toBeDisabled();
  else expect(next).toBeEnabled();
});
