import '@/session/testServer';
import { act, screen, waitFor } from '@testing-library/react-native';
import * as snackbar from '@/foundation/snackbar';
import { telemetry } from '@/foundation/telemetry';
import { localizedStrings } from '@/localization';
import { loginSuccess, logOutSuccess } from '@/session/login/login';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { enhancedApi } from '@/session/queries/generated/invoices';
import { persistor, store } from '@/session/store/store';
import { answerWith, requests, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { isBeingPaid, noteOpenedPayment } from '../payment/knownPayments';
import { InvoiceDetailsScreen } from './InvoiceDetailsScreen';

const tell = jest.spyOn(snackbar, 'showSnackbar');
const track = jest.spyOn(telemetry, 'trackFeature');

beforeAll(async () => {
  await persistor.restored;
  await signIn();
});
beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(selfServiceApi.util.resetApiState());
});

const { getInvoices } = enhancedApi.endpoints;
const unpaid = { documentId: '987', start: '2026-02-01', amount: 500, remainingAmount: 500, status: 'unpaid' };

it.each([
  ['an invoice that the operator has money for', true, { status: 'reserved', remainingAmount: 0 }, false, 'Succeeded'],
  ['one paid in part', true, { remainingAmount: 200 }, false, undefined],
  ['an unpaid one', true, {}, false, undefined],
  ['one that was to be paid here, and is booked later', true, {}, true, 'Succeeded'],
  ['an unknown one', true, { documentId: '1' }, false, undefined],
  ['one whose payment was given up', false, {}, true, 'Canceled'],
  ['one whose payment page this app never opened', false, {}, false, undefined],
])('after a link about %s, with the end %s', async (documentId, paymentSucceeded, change, isOpened, outcome) => {
  if (isOpened) await noteOpenedPayment(documentId);
  answerWith(({ url }) => ({ body: url === '/api/invoices' ? [{ ...unpaid, documentId, ...change }] : {} }));
  const params = { documentId, paymentSucceeded };
  renderInNavigator(<InvoiceDetailsScreen navigation={{ goBack() {} }} route={{ params }} />);
  await waitFor(() => expect(screen.queryByTestId('invoiceDetails') ?? screen.getByText(/didn't find/)).toBeTruthy());
  // The screen asks this, too, before it tells anything.
  await act(async () => void (await isBeingPaid(documentId)));
  expect(track.mock.calls.map(([{ featureType }]) => featureType)).toEqual(outcome ? [`PayInvoice${outcome}`] : []);
  expect(tell.mock.calls.map(([text]) => text)).toEqual(outcome === 'Succeeded' ? ['Payment succeeded'] : []);
});

it('asks nobody to pay again for what has been paid here, until the operator has the money', async () => {
  await noteOpenedPayment('988');
  const partlyPaid = { ...unpaid, documentId: '988', remainingAmount: 200, canPayNow: true };
  const load = async (answer: object | Promise<object>) => {
    answerWith(async ({ url }) => ({ body: url === '/api/invoices' ? [await answer] : {} }));
    await act(() => store.dispatch(getInvoices.initiate(undefined, { forceRefetch: true })));
  };
  await load(partlyPaid);
  let answer = (_invoice: object) => {};
  answerWith(async ({ url }) => ({
    body: url === '/api/invoices' ? [await new Promise<object>((resolve) => (answer = resolve))] : {},
  }));
  const params = { documentId: '988', paymentSucceeded: true };
  renderInNavigator(<InvoiceDetailsScreen navigation={{ goBack() {} }} route={{ params }} />);
  const isReserved = async () => {
    expect(await screen.findByText(/^Reserved/)).toBeOnTheScreen();
    expect(screen.queryByTestId('invoicePayNowButton')).toBeNull();
  };
  // The list that follows the payment is still on its way.
  await isReserved();
  answer(partlyPaid);
  await load({ ...partlyPaid, status: 'postDue' });
  await isReserved();
  // A logout changes nothing about it.
  await act(async () => void (await store.dispatch(logOutSuccess({ triggerLogin: false }))));
  await signIn();
  await load({ ...partlyPaid, status: 'postDue' });
  await isReserved();
  await load({ ...partlyPaid, status: 'paid', remainingAmount: 0, canPayNow: false });
  expect(await screen.findByText(/^Paid/)).toBeOnTheScreen();
});

it('knows a payment whose invoice had not come when the user left', async () => {
  await noteOpenedPayment('991');
  const open = (params: object) =>
    renderInNavigator(
      <InvoiceDetailsScreen navigation={{ goBack() {} }} route={{ params: { documentId: '991', ...params } }} />,
    );
  answerWith(() => ({ status: 500 }));
  const { unmount } = open({ paymentSucceeded: true });
  await screen.findByText(localizedStrings.Commons.try_again);
  unmount();
  answerWith(({ url }) => ({ body: url === '/api/invoices' ? [{ ...unpaid, documentId: '991' }] : {} }));
  open({});
  expect(await screen.findByText(/^Reserved/)).toBeOnTheScreen();
});

it('names what is left to pay, and where to', async () => {
  const account = { accountNumber: '15064512345', kid: '0098807' };
  const partlyPaid = { ...unpaid, ...account, documentId: '990', remainingAmount: 200 };
  answerWith(({ url }) => ({ body: url === '/api/invoices' ? [partlyPaid] : {} }));
  renderInNavigator(<InvoiceDetailsScreen navigation={{ goBack() {} }} route={{ params: { documentId: '990' } }} />);
  await screen.findByTestId('invoiceDetails');
  const numbers = screen.getAllByText(/^\d[\d\s,]*(kr)?$/).map(({ props }) => String(props.children));
  expect(numbers.map((text) => text.replace(/,00.kr/, ''))).toEqual(['200', '500', '300', '15064512345', '0098807']);
});

it('reminds of the direct debit for a postponed invoice, even if the query about postponing fails', async () => {
  const postponed = { documentId: '989', hasAvtaleGiro: true, originalDueDate: '2026-03-10', dueDate: '2026-03-24' };
  answerWith(({ url }) => (url === '/api/invoices' ? { body: [{ ...unpaid, ...postponed }] } : { status: 500 }));
  renderInNavigator(<InvoiceDetailsScreen navigation={{ goBack() {} }} route={{ params: { documentId: '989' } }} />);
  expect(await screen.findByText(localizedStrings.Invoices.avtaleGiro_postpone_info)).toBeOnTheScreen();
});

it('loads no invoices with a one-time code, and says why', async () => {
  const login = { shouldStartOnboardingWizard: false, numberOfOccurrencesOfPasswordInDataBreach: 0 };
  await store.dispatch(loginSuccess({ ...login, isOtpLogin: true }));
  answerWith(() => ({ status: 404 }));
  requests.length = 0;
  const params = { documentId: '987', postponeSucceeded: true };
  renderInNavigator(<InvoiceDetailsScreen navigation={{ goBack() {} }} route={{ params }} />);
  expect(await screen.findByText(localizedStrings.Invoices.see_invoices_for_otp)).toBeOnTheScreen();
  expect(requests.filter(({ url }) => url === '/api/invoices')).toEqual([]);
});
