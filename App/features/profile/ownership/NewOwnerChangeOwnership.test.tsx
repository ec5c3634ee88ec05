import '@/session/testServer';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { openRoute } from '@/foundation/navigation';
import { localizedStrings } from '@/localization';
import { setupAllRoutines } from '@/session/login/interceptor';
import { persistor } from '@/session/store/store';
import { answerWith, signIn } from '@/session/testServer';
import { provideRoutes } from '@/shell/appRoutes';
import { Navigator } from '@/shell/Navigator';
import { modalQueue } from '@/ui/sheet/presentation';
import { renderInNavigator, renderScreen } from '@/ui/testScreen';
import { NewOwnerChangeOwnership } from './NewOwnerChangeOwnership';
import { ownershipRoutes } from './routes';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

it('leaves a direct debit as it is, and names no price that it does not know', async () => {
  await signIn();
  const answers: Record<string, unknown> = {
    '/api/customer': { customerNumber: '7001234', invoiceType: 'suppress' },
    '/api/config': { paperInvoicePrice: { includingVAT: 59 } },
    '/api/user': { fullName: 'Ola Nilsen' },
  };
  answerWith(({ url }) => ({ body: answers[url] }));
  renderInNavigator(
    <NewOwnerChangeOwnership
      transferType="split"
      subscriptionId={1100}
      subscriptionName="Tavik Fri"
      subscriptionMsisdn="40001100"
      subscriptionOwner=""
      subscriptionCosts={[]}
      binding={{ commitmentType: 'zurezerada' }}
    />,
  );
  const { InvoiceSettings, NewOwnerChangeOwnership: texts } = localizedStrings;
  await screen.findByText(InvoiceSettings.avtaleGiroSection.title);
  expect(screen.queryByText(texts.invoice.digitalInvoiceInfo)).toBeNull();
  fireEvent.press(screen.getByTestId('terminateBinding'));
  screen.getByText('The current owner must pay a termination fee', { exact: false });
  expect(screen.queryByText(/\bkr\b/)).toBeNull();
  screen.unmount();
});

it('ends the invitation that was declined, and no other', async () => {
  setupAllRoutines();
  provideRoutes({
    ...ownershipRoutes,
    Feed: { getComponent: async () => () => <Text>Feed</Text>, stacks: ['FeedTab'] },
  });
  await persistor.restored;
  await signIn();
  const transfer = { subscriptionId: 1190, type: 'merge', status: 'initialized', isInProgress: true };
  answerWith(({ url }) => ({ body: url.includes('changeownership') ? transfer : {} }));
  renderScreen(
    <modalQueue.Provider>
      <Navigator group="Main" onScreenChanged={() => {}} />
    </modalQueue.Provider>,
  );
  await screen.findByText('Feed');
  const follow = (encodedid: string) =>
    act(async () => void openRoute('Subscription.NewOwnerApproveChangeOwnership', { encodedid }));
  await follow('first');
  fireEvent.press(await screen.findByTestId('declineChangeOwnership'));
  fireEvent.press(await screen.findByTestId('confirmButton'));
  await screen.findByText(localizedStrings.OwnerApproveChangeOwnership.decline.successTitle);
  fireEvent.press(screen.getByTestId('closeButton'));
  await screen.findByText('Feed');
  await follow('first');
  await screen.findByText(localizedStrings.ChangeOwnership.statusExpired);
  await follow('second');
  await screen.findByTestId('declineChangeOwnership');
});
