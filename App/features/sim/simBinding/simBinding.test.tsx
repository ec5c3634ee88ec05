import '@/session/testServer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { openRoute } from '@/foundation/navigation';
import { localizedStrings } from '@/localization';
import { setupAllRoutines } from '@/session/login/interceptor';
import { persistor } from '@/session/store/store';
import { type Answer, answerWith, requests, signIn } from '@/session/testServer';
import { provideRoutes } from '@/shell/appRoutes';
import { Navigator } from '@/shell/Navigator';
import { modalQueue } from '@/ui/sheet/presentation';
import { renderScreen } from '@/ui/testScreen';
import { simRoutes } from '../routes';

jest.mock('react-native-webview', () => ({}));

const { navigation_title_button_hint } = localizedStrings.ModalSubscriptionPicker;
const price = { includingVAT: 249, excludingVAT: 199.2, vatPercentage: 25 };
const offering = { id: '8102', name: 'Tavik 20 GB', price };
const agreement = {
  ...{ subscriptionName: 'Tavik 10 GB', discount: price, price, userAction: { allowed: true } },
  ...{ rebindOfferingId: '8101', availableZurezeradaOfferings: [offering] },
};

it('renews the agreement of the subscription that is shown, with the plan that was chosen', async () => {
  setupAllRoutines();
  provideRoutes({ ...simRoutes, Feed: { getComponent: async () => () => <Text>Feed</Text>, stacks: ['FeedTab'] } });
  await persistor.restored;
  await signIn();
  const subscriptions = [
    { id: 1, msisdn: '41234567', username: 'Kari' },
    { id: 2, msisdn: '92345678', username: 'Ola' },
  ];
  let answer = (_answer: Answer) => {};
  const late = new Promise<Answer>((resolve) => {
    answer = resolve;
  });
  answerWith(({ url }) => {
    if (url.endsWith('/1/zurezerada')) return { body: agreement };
    if (url.endsWith('/2/zurezerada')) return late;
    if (url.endsWith('/subscriptionlist')) return { body: subscriptions };
    return { body: url.endsWith('/settings') ? { subscriptions: [] } : null };
  });
  renderScreen(
    <modalQueue.Provider>
      <Navigator group="Main" onScreenChanged={() => {}} />
    </modalQueue.Provider>,
  );
  await screen.findByText('Feed');
  await act(async () => void openRoute('SimBinding'));
  fireEvent.press(await screen.findByRole('button', { name: 'Kari, 412 34 567' }));
  await screen.findByText('Tavik 10 GB with Ravizared');
  fireEvent.press(screen.getByHintText(navigation_title_button_hint));
  fireEvent.press(await screen.findByRole('button', { name: 'Ola, 923 45 678' }));
  expect(screen.queryByText('Tavik 10 GB with Ravizared')).toBeNull();
  answer({ body: agreement });
  fireEvent.press(await screen.findByText('Choose new subscription'));
  fireEvent.press(await screen.findByText('Tavik 20 GB'));
  fireEvent.press(await screen.findByTestId('agreementBox'));
  fireEvent.press(await screen.findByTestId('confirmButton'));
  const renewals = () => requests.filter(({ url }) => url.endsWith('/rebind'));
  await waitFor(() => expect(renewals()).toHaveLength(1));
  expect(renewals()).toMatchObject([{ url: '/api/subscriptions/2/zurezerada/rebind', body: '"8102"' }]);
});
