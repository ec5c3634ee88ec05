/*
 * Drives the address and contact number screens against a test server that answers each request
 * through the function given to answerWith. A test sets its answers, renders a screen, acts on it
 * by test id and unmounts it at the end. Covered are a saved number that the server does not
 * return yet, stored data that fails the form's checks, and a record renewed in the middle of
 * editing.
 */
import '@/session/testServer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { localizedStrings } from '@/localization';
import { renewTags } from '@/session/requests/changes';
import { persistor } from '@/session/store/store';
import { answerWith, requests, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { ChangeCustomerAddressScreen } from './address/ChangeCustomerAddressScreen';
import { ChangeContactNumberScreen } from './contact/ChangeContactNumberScreen';
import type { ProfileScreenProps } from './screens';

const { FormInputs, ChangeContactNumber } = localizedStrings;
const home = { streetAddress: 'Storgata 1', postCode: '0184', city: 'Oslo' };
const customer = { invoiceType: 'paper', customerPhoneNumber: '40001001', legalAddress: home, invoiceAddress: home };

// Signing in waits until the stored state is restored, so that the two do not overlap.
beforeEach(async () => {
  await persistor.restored;
  await signIn();
});

it('begins with the number that was saved, though the operator still shows the old one', async () => {
  // The customer keeps 40001001 throughout, even after the PUT; other addresses get one owned
  // subscription.
  answerWith(({ url }) => ({ body: url.endsWith('customer') ? customer : [{ id: 1, isSubscriptionOwner: true }] }));
  const open = () => {
    const props = { navigation: {} } as ProfileScreenProps<'ChangeContactNumber'>;
    renderInNavigator(<ChangeContactNumberScreen {...props} />);
    return screen.findByTestId('phoneNumberInput');
  };
  fireEvent.changeText(await open(), '40001002');
  // A press on a disabled button does nothing, and no PUT would follow.
  await waitFor(() => expect(screen.getByTestId('saveChanges')).toBeEnabled());
  fireEvent.press(screen.getByTestId('saveChanges'));
  // In quotes the operator would refuse it.
  await waitFor(() => expect(requests.find(({ method }) => method === 'PUT')?.body).toBe('40001002'));
  await waitFor(() => expect(screen.getByTestId('phoneNumberInput')).toBeEnabled());
  screen.unmount();
  // The second mount has none of the first one's form state, and the server still says 40001001,
  // so the new number must come from what the session kept.
  expect(await open()).toHaveDisplayValue('40001002');
  screen.unmount();
});

it.each([
  ['address', ChangeCustomerAddressScreen, { legalAddress: { ...home, city: '' } }, FormInputs.city.error],
  [
    'contact number',
    ChangeContactNumberScreen,
    { customerPhoneNumber: '+46701234567' },
    ChangeContactNumber.invalid_number,
  ],
])('tells what is wrong with the %s that the operator holds', async (_what, Screen, record, error) => {
  // The record is spread last and overrides one field of a valid customer. An address that ends in
  // neither key gets an undefined body.
  const answers = { customer: { ...customer, ...record }, subscriptionlist: [{ id: 1, isSubscriptionOwner: true }] };
  answerWith(({ url }) => ({ body: Object.entries(answers).find(([name]) => url.endsWith(name))?.[1] }));
  await act(async () => renewTags(['Customer']));
  renderInNavigator(<Screen navigation={{} as never} route={{} as never} />);
  // Nothing is edited before the press, so the message must stem from the stored data.
  fireEvent.press(await screen.findByTestId('saveChanges'));
  await screen.findByText(error);
  screen.unmount();
});

it('keeps what was entered when the record is renewed; the rest follows', async () => {
  const hold = (body: unknown) => answerWith(() => ({ body }));
  hold(customer);
  const route = { params: undefined };
  renderInNavigator(
    <ChangeCustomerAddressScreen {...({ navigation: {}, route } as ProfileScreenProps<'ChangeCustomerAddress'>)} />,
  );
  const box = await screen.findByTestId('updateInvoiceAddress');
  expect(box).toBeChecked();
  fireEvent.press(box);
  fireEvent.changeText(screen.getByTestId('address.streetAddress'), 'Lillegata 2');
  await waitFor(() => expect(screen.getByTestId('updateInvoiceAddress')).not.toBeChecked());

  // The server's street is still Storgata 1, so Lillegata 2 can only survive as the user's own
  // entry, while the untouched city follows from Oslo to Bergen.
  const moved = { ...home, city: 'Bergen' };
  hold({ ...customer, legalAddress: moved, invoiceAddress: moved });
  await act(async () => renewTags(['Customer']));
  await waitFor(() => expect(screen.getByTestId('address.city')).toHaveDisplayValue('Bergen'));
  hold(null);
  await act(async () => renewTags(['Customer']));
  // Nothing on the screen should change with the null answer, so the request is what can be waited
  // for.
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(screen.getByTestId('address.streetAddress')).toHaveDisplayValue('Lillegata 2');
  expect(screen.getByTestId('updateInvoiceAddress')).not.toBeChecked();
  screen.unmount();
});
