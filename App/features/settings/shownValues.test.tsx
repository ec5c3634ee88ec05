import '../../session/testServer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { renewTags } from '../../session/changes';
import { logOutSuccess } from '../../session/login';
import { store } from '../../session/store';
import { answerWith, requests, signIn } from '../../session/testServer';
import { renderInNavigator } from '../../ui/testScreen';
import { SubscriptionSettingsDetailScreen } from './detail/SubscriptionSettingsDetailScreen';
import { SmsCopyScreen } from './smsCopy/SmsCopyScreen';
import { VoicemailPinScreen } from './voicemailPin/VoicemailPinScreen';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

const user = { id: 1001, msisdn: '40001001', isSubscriptionUser: true };
const service = { id: 'S1', name: 'Service', status: 'active', canOrderOrCancel: 'allowed', canChange: 'allowed' };

type Screen = ComponentType<{ navigation: never; route: never }>;

const forms: [string, Screen, string, string, string, string][] = [
  ['a forwarding', SubscriptionSettingsDetailScreen, 'phone', '40001002', '40001003', 'updateServiceButton'],
  ['SMS copy', SmsCopyScreen, 'forwardIncomingSmsToEmail', 'old@example.no', 'new@example.no', 'updating'],
  ['the PIN', VoicemailPinScreen, 'voicemailPin', '4071', '1470', 'updateVoicemailPin'],
];

const hold = (key: string, value: string) =>
  answerWith(({ url }) => {
    const attributes = { forwardIncomingSmsToMsisdn: '40001009', [key]: value };
    return { body: url === '/api/v2/subscriptionlist' ? [user] : { ...service, attributes } };
  });

function open(Tested: Screen) {
  const route = { params: { subscriptionId: 1001, substitutionCode: 'S' } };
  renderInNavigator(<Tested navigation={{} as never} route={route as never} />);
}

it.each(forms)('%s shows what an earlier change brings', async (_, Tested, key, before, after) => {
  await signIn();
  hold(key, before);
  open(Tested);
  await screen.findByDisplayValue(before);

  hold(key, after);
  act(() => renewTags(['Service']));
  await screen.findByDisplayValue(after);
  screen.unmount();
});

it.each(forms)(
  '%s begins with an accepted change that doesn’t show yet',
  async (_, Tested, key, before, after, button) => {
    await signIn();
    hold(key, before);
    open(Tested);
    fireEvent.changeText(await screen.findByDisplayValue(before), after);
    fireEvent.press(screen.getByTestId(button));
    await waitFor(() => expect(requests.some(({ method }) => method === 'PUT')).toBe(true));
    await waitFor(() => expect(store.getState().pendingChanges).not.toEqual({}));
    screen.unmount();

    open(Tested);
    await screen.findByDisplayValue(after);
    screen.unmount();
    store.dispatch(logOutSuccess({ triggerLogin: false }));
  },
);
