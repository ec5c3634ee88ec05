import '../../../session/testServer';
import { act, screen, waitFor } from '@testing-library/react-native';
import * as snackbar from '../../../foundation/snackbar';
import { telemetry } from '../../../foundation/telemetry';
import { selfServiceApi } from '../../../session/endpointApi';
import { forgetOpenedPayment, hasOpenedPayment, noteOpenedPayment } from '../../../session/openedPayment';
import { persistor, store } from '../../../session/store';
import { answerWith, signIn } from '../../../session/testServer';
import { renderInNavigator } from '../../../ui/testScreen';
import { InvoiceDetailsScreen } from './InvoiceDetailsScreen';

const tell = jest.spyOn(snackbar, 'showSnackbar');
const track = jest.spyOn(telemetry, 'trackFeature');

beforeAll(async () => {
  await persistor.restored;
  await signIn();
});
beforeEach(async () => {
  jest.clearAllMocks();
  await forgetOpenedPayment();
  store.dispatch(selfServiceApi.util.resetApiState());
});

const unpaid = { documentId: '987', start: '2026-02-01', amount: 500, remainingAmount: 500, status: 'unpaid' };

it.each([
  ['an invoice that the operator has money for', true, { status: 'reserved', remainingAmount: 0 }, '', 'Succeeded'],
  ['one paid in part', true, { remainingAmount: 200 }, '', 'Succeeded'],
  ['an unpaid one', true, {}, '986', undefined],
  ['one that was to be paid here, and is booked later', true, {}, '987', 'Succeeded'],
  ['an unknown one', true, { documentId: '1' }, '', undefined],
  ['one whose payment was given up', false, {}, '987', 'Canceled'],
  ['one that was never to be paid', false, {}, '', undefined],
])('after a link about %s, with the end %s', async (_name, paymentSucceeded, change, opened, outcome) => {
  if (opened) noteOpenedPayment(opened);
  answerWith(({ url }) => ({ body: url === '/api/invoices' ? [{ ...unpaid, ...change }] : {} }));
  const params = { documentId: '987', paymentSucceeded };
  renderInNavigator(<InvoiceDetailsScreen navigation={{ goBack() {} }} route={{ params }} />);
  await waitFor(() => expect(screen.queryByTestId('invoiceDetails') ?? screen.getByText(/didn't find/)).toBeTruthy());
  // The screen looks there before it tells anything.
  await act(async () => void (await hasOpenedPayment('987')));
  expect(track.mock.calls.map(([{ featureType }]) => featureType)).toEqual(outcome ? [`PayInvoice${outcome}`] : []);
  expect(tell.mock.calls.map(([text]) => text)).toEqual(outcome === 'Succeeded' ? ['Payment succeeded'] : []);
});

it('asks nobody to pay again for what the operator has not booked yet', async () => {
  noteOpenedPayment('988');
  answerWith(({ url }) => ({
    body: url === '/api/invoices' ? [{ ...unpaid, documentId: '988', canPayNow: true }] : {},
  }));
  const params = { documentId: '988', paymentSucceeded: true };
  renderInNavigator(<InvoiceDetailsScreen navigation={{ goBack() {} }} route={{ params }} />);
  expect(await screen.findByText(/^Reserved/)).toBeOnTheScreen();
  expect(screen.queryByTestId('invoicePayNowButton')).toBeNull();
});
