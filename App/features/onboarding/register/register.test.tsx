/*
 * Checks, with a test server that answers as it is told, what `reportMissing` and
 * `ChangeMbbUserScreen` send. The reports share the numbers noted on the phone, so a number once
 * accepted stays known to later tests; that is why each test reports another one. `answerWith`
 * also starts the list in `requests` anew, so an expectation sees what was sent since its last
 * call.
 */
import '@/session/testServer';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { persistor } from '@/session/store/store';
import { answerWith, requests, signIn } from '@/session/testServer';
import { PersistedDataStore } from '@/shell/registerWizardData';
import { renderInNavigator } from '@/ui/testScreen';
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
    // The rejected call must leave no note of the number, or the next one would return
    // 'alreadyRegistered' without sending.
    await expect(reportMissing(plan)).rejects.toBeDefined();
    answerWith(() => ({}));
    expect(await reportMissing(plan)).toBe('accepted');
    expect(await reportMissing(plan)).toBe('alreadyRegistered');
    // One PUT for the two calls since the failure: the last one stopped at the noted number.
    expect(requests.map(({ method, url, body }) => [method, url, JSON.parse(body)])).toEqual([
      ['PUT', '/api/subscriptions/owner', { msisdn: '91234567', fullName: 'Kari Nordmann ', serialNumber: '' }],
    ]);
  });

  it('names no other user once its sender says to be the user', async () => {
    answerWith(() => ({}));
    await reportMissing({ ...plan, msisdn: '40001001', isUser: true });
    expect(requests.map(({ body }) => JSON.parse(body).fullName)).toEqual(['']);
  });

  it('counts as accepted when only the phone cannot note it', async () => {
    answerWith(() => ({}));
    // Fails once, after the PUT has succeeded; `reportMissing` logs that error instead of passing
    // it on.
    const note = jest.spyOn(PersistedDataStore, 'addOwnerSubscriptionFake').mockRejectedValueOnce(new Error('Full'));
    expect(await reportMissing({ ...plan, msisdn: '41234567' })).toBe('accepted');
    note.mockRestore();
  });
});

it('sends the name of a broadband plan as JSON text, just as it was typed, and none that is blank', async () => {
  const navigation = { goBack: jest.fn(), isFocused: () => true };
  const props = { navigation, route: { params: { subscription: { id: 7, name: 'Bredbånd', username: '' } } } };
  renderInNavigator(<ChangeMbbUserScreen {...(props as unknown as ComponentProps<typeof ChangeMbbUserScreen>)} />);
  const type = (name: string) => fireEvent.changeText(screen.getByTestId('nicknameInput'), name);
  type('  ');
  expect(screen.getByTestId('saveNickname')).toBeDisabled();
  type(' "Hytta" ');
  // After a failure the screen stays open, and the same button sends the typed name again.
  answerWith(() => ({ status: 500 }));
  fireEvent.press(screen.getByTestId('saveNickname'));
  expect(await screen.findByText(/Something went wrong while changing the nickname/)).toBeOnTheScreen();

  answerWith(() => ({}));
  fireEvent.press(screen.getByTestId('saveNickname'));
  await waitFor(() => expect(navigation.goBack).toHaveBeenCalledTimes(1));
  const [saved] = requests.filter(({ method }) => method === 'PUT');
  // The typed spaces and quotes survive: JSON wraps the text in quotes of its own and escapes the
  // two inside.
  expect([saved?.url, saved?.body]).toEqual(['/api/subscriptions/7/user/name', '" \\"Hytta\\" "']);
  expect(saved?.headers['content-type']).toBe('application/json');
});
