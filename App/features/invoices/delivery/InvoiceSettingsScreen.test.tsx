import '@/session/testServer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/foundation/navigation';
import { localizedStrings } from '@/localization';
import { persistor } from '@/session/store/store';
import { type Answer, answerWith, requests, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { InvoiceSettingsScreen } from './InvoiceSettingsScreen';

beforeAll(async () => {
  await persistor.restored;
  await signIn();
});

const { InvoiceSettings, Commons } = localizedStrings;
const invoiceAddress = { streetAddress: 'Storgata 1', postCode: '0150', city: 'Oslo' };

it('orders paper only once its fee has been named, and lets nobody leave meanwhile', async () => {
  let config: Answer = { body: null };
  let accept = (_answer: Answer) => {};
  answerWith(({ method, url }) => {
    if (method === 'PUT') return new Promise((resolve) => (accept = resolve));
    return url.endsWith('config') ? config : { body: { invoiceType: 'email', invoiceEmail: 'a@x.no', invoiceAddress } };
  });
  renderInNavigator(<InvoiceSettingsScreen navigation={{ goBack() {} }} />);
  const retry = await screen.findByText(Commons.try_again);
  expect(screen.queryByText(InvoiceSettings.paperSection.title)).toBeNull();
  config = { body: { paperInvoicePrice: { includingVAT: 59 } } };
  fireEvent.press(retry);
  expect(await screen.findByText(InvoiceSettings.paperSection.price(59))).toBeOnTheScreen();

  fireEvent.press(screen.getByText(InvoiceSettings.paperSection.title));
  const confirm = await screen.findByText(Commons.confirm);
  await waitFor(() => expect(confirm).toBeEnabled());
  fireEvent.press(confirm);
  await waitFor(() => expect(requests.at(-1)).toMatchObject({ method: 'PUT' }));
  act(() => navigationRef.goBack());
  expect(navigationRef.getCurrentRoute()?.name).toBe('Tested');
  accept({});
  expect(await screen.findByText(InvoiceSettings.awaitingChange)).toBeOnTheScreen();
});
