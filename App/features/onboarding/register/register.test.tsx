import '../../../session/testServer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { persistor } from '../../../session/store';
import { answerWith, requests, signIn } from '../../../session/testServer';
import { PersistedDataStore } from '../../../shell/registerWizardData';
import { renderScreen } from '../../../ui/testScreen';
import { ChangeMbbUserScreen } from './ChangeMbbUserScreen';
import { reportMissing } from './missing/report';

beforeAll(async () => {
  await persistor.restored;
  await signIn({ sub: '1' });
});

describe('a report of a missing plan', () => {
  const plan = { isUser: false, msisdn: '91234567', fullName: 'Kari Nordmann ' };

  it('is sent once for each number, and again after a failure', async () => {
    answerWith(() => ({ status: 500 }));
    expect(await reportMissing(plan)).toBe('generalError');
    answerWith(() => ({}));
    expect(await reportMissing(plan)).toBe('accepted');
    expect(await reportMissing(plan)).toBe('alreadyRegistered');
    expect(requests.map(({ method, url, body }) => [method, url, JSON.parse(body)])).toEqual([
      ['PUT', '/api/subscriptions/owner', { msisdn: '91234567', fullName: 'Kari Nordmann ', serialNumber: '' }],
    ]);
  });

  it('counts as accepted when only the phone cannot note it', async () => {
    answerWith(() => ({}));
    const note = jest.spyOn(PersistedDataStore, 'addOwnerSubscriptionFake').mockRejectedValueOnce(new Error('Full'));
    expect(await reportMissing({ ...plan, msisdn: '41234567' })).toBe('accepted');
    note.mockRestore();
  });
});

it('sends the name of a broadband plan as JSON text, just as it was typed', async () => {
  const navigation = { goBack: jest.fn(), getState: () => ({ routes: [{ key: 'here' }] }) };
  const onSuccess = jest.fn();
  const subscription = { id: 7, name: 'Bredbånd', username: '' };
  const props = { navigation, route: { key: 'here', params: { subscription, onSuccess } } };
  renderScreen(<ChangeMbbUserScreen {...(props as unknown as ComponentProps<typeof ChangeMbbUserScreen>)} />);
  expect(screen.getByTestId('saveNickname')).toBeDisabled();
  fireEvent.changeText(screen.getByTestId('nicknameInput'), ' "Hytta" ');
  answerWith(() => ({ status: 500 }));
  fireEvent.press(screen.getByTestId('saveNickname'));
  expect(await screen.findByText(/Something went wrong while changing the nickname/)).toBeOnTheScreen();
  expect(onSuccess).not.toHaveBeenCalled();

  answerWith(() => ({}));
  fireEvent.press(screen.getByTestId('saveNickname'));
  await waitFor(() => expect(navigation.goBack).toHaveBeenCalledTimes(1));
  await act(async () => {});
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(requests.map(({ method, url, body }) => [method, url, body])).toEqual([
    ['PUT', '/api/subscriptions/7/user/name', '" \\"Hytta\\" "'],
  ]);
  expect(requests[0]?.headers['content-type']).toBe('application/json');
});
