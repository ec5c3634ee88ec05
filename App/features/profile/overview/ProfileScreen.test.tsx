import '../../../session/testServer';
import { act, screen, waitFor } from '@testing-library/react-native';
import { renewTags } from '../../../session/changes';
import { persistor } from '../../../session/store';
import { type Answer, answerWith, signIn } from '../../../session/testServer';
import { renderInNavigator } from '../../../ui/testScreen';
import { ProfileScreen } from './ProfileScreen';

it('lets nobody move a subscription before the saved order is there', async () => {
  await persistor.restored;
  await signIn();
  let settings: Answer = { status: 500 };
  const subscriptions = [1, 2].map((id) => ({ id, name: `Plan ${id}`, msisdn: `4000100${id}` }));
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
