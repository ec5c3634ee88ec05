import '@/session/testServer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { renewTags } from '@/session/requests/changes';
import { persistor } from '@/session/store/store';
import { type Answer, answerWith, requests, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { ProfileScreen } from './ProfileScreen';

const subscriptions = [1, 2].map((id) => ({ id, name: `Plan ${id}`, msisdn: `4000100${id}` }));

beforeAll(async () => {
  await persistor.restored;
  await signIn();
});

it('lets nobody move a subscription before the saved order is there', async () => {
  let settings: Answer = { status: 500 };
  answerWith(({ url }) => {
    if (url.endsWith('subscriptionlist')) return { body: subscriptions };
    return url.endsWith('settings') ? settings : { status: 404 };
  });
  renderInNavigator(<ProfileScreen />);
  await screen.findByTestId('profileScrollView');
  const handles = () => screen.queryAllByLabelText(/Move up or down/);
  expect(handles()).toHaveLength(0);
  settings = { body: { subscriptions: [] } };
  await act(async () => renewTags(['Settings']));
  await waitFor(() => expect(handles()).toHaveLength(2));
  screen.unmount();
});

it('has a screen reader move a subscription by actions of its row, and say where it is', async () => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
  answerWith(({ url }) => {
    if (url.endsWith('subscriptionlist')) return { body: subscriptions };
    return url.endsWith('settings') ? { body: { subscriptions: [] } } : { status: 404 };
  });
  renderInNavigator(<ProfileScreen />);
  const speak = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mockClear();
  const moveUp = { nativeEvent: { actionName: 'up' } };
  const second = async () => (await screen.findAllByText(/400.01.002/))[0]!;
  for (const _time of [1, 2]) fireEvent(await second(), 'accessibilityAction', moveUp);
  expect(speak.mock.calls.map(([text]) => text)).toEqual(['Number 1 of 2', 'Number 1 of 2']);
  const saved = () =>
    requests.filter(({ url }) => url.endsWith('subscriptionorder')).map(({ body }) => JSON.parse(body));
  const order = [2, 1].map((subscriptionId, place) => ({ subscriptionId, order: place }));
  await waitFor(() => expect(saved()).toEqual([order]));
});
