import '../../session/testServer';
import { act, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { renewTags } from '../../session/changes';
import { answerWith, signIn } from '../../session/testServer';
import { renderInNavigator } from '../../ui/testScreen';
import { SubscriptionSettingsDetailScreen } from './detail/SubscriptionSettingsDetailScreen';
import { SmsCopyScreen } from './smsCopy/SmsCopyScreen';
import { VoicemailPinScreen } from './voicemailPin/VoicemailPinScreen';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

const user = { id: 1001, msisdn: '40001001', isSubscriptionUser: true };
const service = { id: 'S1', name: 'Service', status: 'active', canOrderOrCancel: 'allowed', canChange: 'allowed' };

type Screen = ComponentType<{ navigation: never; route: never }>;

it.each<[string, Screen, string, string, string]>([
  ['a forwarding', SubscriptionSettingsDetailScreen, 'phone', '40001002', '40001003'],
  ['SMS copy', SmsCopyScreen, 'forwardIncomingSmsToEmail', 'old@example.no', 'new@example.no'],
  ['the PIN', VoicemailPinScreen, 'voicemailPin', '4071', '1470'],
])('%s shows what an earlier change brings', async (_, Tested, key, before, after) => {
  await signIn();
  const hold = (value: string) =>
    answerWith(({ url }) => ({
      body: url === '/api/v2/subscriptionlist' ? [user] : { ...service, attributes: { [key]: value } },
    }));
  const route = { params: { subscriptionId: 1001, substitutionCode: 'S' } };
  hold(before);
  renderInNavigator(<Tested navigation={{} as never} route={route as never} />);
  await screen.findByDisplayValue(before);

  hold(after);
  act(() => renewTags(['Service']));
  await screen.findByDisplayValue(after);
  screen.unmount();
});
