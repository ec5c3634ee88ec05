import '@/session/testServer';
import { fireEvent, screen } from '@testing-library/react-native';
import { localizedStrings } from '@/localization';
import { answerWith, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { NewOwnerChangeOwnership } from './NewOwnerChangeOwnership';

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
