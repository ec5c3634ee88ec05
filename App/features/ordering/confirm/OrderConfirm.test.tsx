/*
 * Drives the `OrderConfirm` sheet in a navigator, with a test server behind it, and checks what it
 * sends, says and calls. The main concerns are that a double tap orders once, that an order
 * outlives an attempt to leave, that a lost answer isn't called a failure, and that BankID is
 * asked for once. The usual path is that `answerWith` sets the answer, `show` draws the sheet,
 * `pressTwice` presses and `orders` tells what reached the server.
 */
import '@/session/testServer';
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { navigationRef } from '@/foundation/navigation';
import { localizedStrings } from '@/localization';
import { setBankIdToken } from '@/session/login/bankId';
import { setupAllRoutines } from '@/session/login/interceptor';
import { buildEndpoint } from '@/session/requests/endpointBuilder';
import { persistor, store } from '@/session/store/store';
import { type Answer, answerWith, requests, signIn } from '@/session/testServer';
import { letDoubleTapPass } from '@/ui/changes/doubleTap.fixture';
import { renderInNavigator } from '@/ui/testScreen';
import { OrderConfirm, type OrderConfirmProps } from './OrderConfirm';

interface PhoneWebViewProps {
  onMessage: (event: { nativeEvent: { data: string; url: string } }) => void;
  onError: () => void;
}
/**
 * Keeps the props that the sheet gives its web view, so that a test can play the part of the page
 * by calling `onMessage` or `onError`.
 */
const mockWebView = jest.fn((_props: PhoneWebViewProps) => null);
// Jest moves this call above the imports and lets its factory refer to names that begin with
// `mock`. The arrow function puts off reading `mockWebView` until something is drawn, when it has
// its value.
jest.mock('react-native-webview', () => ({ WebView: (props: PhoneWebViewProps) => mockWebView(props) }));

const { Errors } = localizedStrings;

beforeAll(async () => {
  setupAllRoutines();
  await persistor.restored;
  await signIn();
});
// The token lives in the shared store: one left by an earlier test could spare the next one the
// BankID page that it waits for.
beforeEach(() => {
  mockWebView.mockClear();
  store.dispatch(setBankIdToken({ bankIDAccessToken: '', expiresIn: null }));
});

const navigation = { goBack: jest.fn() };

function show(props: Partial<OrderConfirmProps>) {
  navigation.goBack.mockClear();
  return renderInNavigator(
    <OrderConfirm
      navigation={navigation}
      url="orders"
      confirmContent={() => <Text>Your order</Text>}
      successContent={() => <Text>Ordered</Text>}
      {...props}
    />,
  );
}

/** Both presses of a double tap arrive before anything is drawn anew. */
const pressTwice = (testID: string) =>
  act(async () => {
    const button = screen.getByTestId(testID);
    fireEvent.press(button);
    fireEvent.press(button);
  });
const orders = () => requests.filter(({ url }) => url === '/api/orders');

it('sends one order and goes back once, however often its buttons are pressed', async () => {
  answerWith(() => ({ body: { id: 7 } }));
  const onSuccessClose = jest.fn();
  // An error in this step must not make the accepted order look failed.
  const handleOrderSuccess = jest.fn(() => {
    throw new Error('No room left');
  });
  show({ onSuccessClose, handleOrderSuccess });
  await pressTwice('confirmButton');
  await screen.findByText('Ordered');
  expect(orders()).toHaveLength(1);
  expect(handleOrderSuccess).toHaveBeenCalledTimes(1);

  await pressTwice('closeButton');
  await waitFor(() => expect(onSuccessClose).toHaveBeenCalled());
  expect(onSuccessClose.mock.calls).toEqual([[{ response: { id: 7 } }]]);
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

const goBack = () => navigationRef.goBack();
const goElsewhere = () => navigationRef.dispatch(StackActions.popTo('Elsewhere'));
const pressClose = () => fireEvent.press(screen.getByTestId('closeButton'));

// A row gives what is tried while the order is being sent, how the sheet is left afterwards, and
// where that leads. In the last one the screen that was asked for too early is remembered: closing
// goes there and not just back.
it.each([
  ["left by the phone's or the browser's way back", goBack, goBack, 'Before'],
  ['left for another screen', goBack, goElsewhere, 'Elsewhere'],
  ['closed after another screen was asked for', goElsewhere, pressClose, 'Elsewhere'],
])('stays open while it sends, then calls `onSuccessClose` first: %s', async (_way, leaveEarly, leave, destination) => {
  // Holds the answer back. It does nothing until the request has arrived and put `resolve` in its
  // place, so the test waits for the order before it calls `accept`.
  let accept = (_answer: Answer) => {};
  answerWith(
    () =>
      new Promise((resolve) => {
        accept = resolve;
      }),
  );
  const places: (string | undefined)[] = [];
  const place = () => navigationRef.getCurrentRoute()?.name;
  // Does nothing once the screen has gone, like a real screen's own `goBack`.
  const leaveSheet = () => place() === 'Tested' && navigationRef.goBack();
  show({ navigation: { goBack: leaveSheet }, onSuccessClose: () => void places.push(place()) });
  await pressTwice('confirmButton');
  await act(async () => leaveEarly());
  expect(place()).toBe('Tested');

  await waitFor(() => expect(orders()).toHaveLength(1));
  accept({});
  await screen.findByText('Ordered');
  await act(async () => {
    leave();
    leave();
  });
  // The sheet goes first, then `onSuccessClose` runs with 'Before' as the current screen, and
  // 'Elsewhere' is opened after that. The two attempts to leave give one entry.
  await waitFor(() => expect(places).toEqual(['Before']));
  await waitFor(() => expect(place()).toBe(destination));
});

it('keeps an order that is accepted after the sheet has gone', async () => {
  let accept = (_answer: Answer) => {};
  answerWith(
    () =>
      new Promise((resolve) => {
        accept = resolve;
      }),
  );
  const handleOrderSuccess = jest.fn();
  const { unmount } = show({ handleOrderSuccess });
  await pressTwice('confirmButton');
  await waitFor(() => expect(orders()).toHaveLength(1));
  // Unmounting doesn't cancel the order, so its success has to be handled although the sheet is
  // gone.
  unmount();
  accept({});
  await waitFor(() => expect(handleOrderSuccess).toHaveBeenCalledTimes(1));
});

// A row holds an answer, the text it must lead to and the props that shape it. `customError` may
// be a function of the answer's body: a `limit` of 3 gives 'At most 3'. A body that is a page
// isn't shown. In the last row the endpoint makes null of a 404, which must not pass for success.
it.each<[string, Answer, string, Partial<OrderConfirmProps>]>([
  ['a bad request', { status: 400 }, 'Too late', { customError: 'Too late' }],
  [
    'a bad request with a reason',
    { status: 400, body: { limit: 3 } },
    'At most 3',
    { customError: ({ limit }) => `At most ${limit}` },
  ],
  ['a conflict', { status: 409, body: { detail: 'Busy' } }, 'Wait', { customErrorDueToConflict: 'Wait' }],
  ['a conflict in the words of the server', { status: 409, body: { detail: 'Busy' } }, 'Busy', {}],
  ['a page in the place of an answer', { status: 500, body: '<html>' }, Errors.server_error, {}],
  [
    'a missing order that an endpoint takes for empty',
    { status: 404 },
    Errors.request_error,
    { endpoint: buildEndpoint('orders').withMethod('POST').withNullOn404().withoutError() },
  ],
])('tells of %s, and lets the user try again', async (_name, answer, text, props) => {
  answerWith(() => answer);
  const onError = jest.fn();
  show({ ...props, onError });
  await pressTwice('confirmButton');
  expect(await screen.findByText(text)).toBeTruthy();
  expect(onError.mock.calls).toEqual([[text, undefined, expect.anything()]]);
  expect(screen.queryByText('Ordered')).toBeNull();
  await pressTwice('confirmButton');
  await waitFor(() => expect(orders()).toHaveLength(2));
});

const { OrderConfirm: texts } = localizedStrings;

// Without an answer the order may have been carried out, so the text isn't that of a failure and
// 'Buy' gives way to a label about ordering again. A change keeps its own label, 'Save', and
// offers to cancel instead of to close.
it.each<[string, Partial<OrderConfirmProps>, string, string, string]>([
  ['order', { confirmButtonLabel: 'Buy' }, texts.unansweredOrder, texts.orderAgainButton, texts.closeButton],
  ['gift', { unanswered: 'See there', orderAgainLabel: 'Give again' }, 'See there', 'Give again', texts.closeButton],
  ['change', { isChange: true, confirmButtonLabel: 'Save' }, Errors.unanswered_once, 'Save', texts.cancelButton],
])('says what is true of a lost answer: %s', async (_what, props, text, label, wayOut) => {
  answerWith(() => ({ status: 504, body: { detail: 'Upstream request timeout' } }));
  show(props);
  await pressTwice('confirmButton');
  await screen.findByText(text);
  expect(screen.getByTestId('confirmButton')).toHaveAccessibleName(label);
  expect(screen.getByTestId('closeButton')).toHaveAccessibleName(wayOut);
  // The rest of a double tap orders nothing.
  await pressTwice('confirmButton');
  expect(requests).toHaveLength(1);
  // Right after a lost answer the sheet ignores presses, as the count above shows; without this
  // call the next attempt wouldn't be sent.
  letDoubleTapPass();

  // The refusal of a later attempt doesn't tell whether the first one was carried out.
  answerWith(() => ({ status: 409 }));
  await pressTwice('confirmButton');
  await screen.findByText(Errors.conflict_error);
  // The text is now that of the conflict, but the label stays as it was after the lost answer.
  expect(screen.getByTestId('confirmButton')).toHaveAccessibleName(label);
});

// Unlike a lost order, this shows the server's own words, since the request for the payment page
// comes before an order.
it('tells a plain failure when the request for the payment page gets no answer: nothing was ordered', async () => {
  answerWith(() => ({ status: 504, body: { detail: 'Upstream request timeout' } }));
  show({ shouldShowUpfrontPaymentForB2B: true, upfrontPaymentUrlForB2B: 'topups/1/upfront-payment' });
  await pressTwice('confirmUpfrontPaymentButton');
  await screen.findByText('Upstream request timeout');
});

it('sends one request when both ways to pay are pressed at once, also after a failure', async () => {
  answerWith(() => ({ status: 409 }));
  show({ shouldShowUpfrontPaymentForB2B: true, upfrontPaymentUrlForB2B: 'topups/1/upfront-payment' });
  // The second round shows that a failure lets the next attempt through: four presses make two
  // requests.
  for (const attempts of [1, 2]) {
    await act(async () => {
      // The pattern matches both buttons, in the order in which they are drawn. The first one
      // pressed wins, so `orders` stays empty.
      const [pay, payByInvoice] = screen.getAllByTestId(/^confirm.*PaymentButton$/);
      fireEvent.press(pay!);
      fireEvent.press(payByInvoice!);
    });
    await screen.findByText(Errors.conflict_error);
    expect(requests).toHaveLength(attempts);
  }
  expect(orders()).toHaveLength(0);
});

describe('left open for an hour', () => {
  const pass = (minutes: number) => act(() => jest.advanceTimersByTimeAsync(minutes * 60_000));
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  // The checks come at 59 and at 61 minutes, just before the hour and just after it.
  it.each<[string, Partial<OrderConfirmProps>, number]>([
    ['closes for an order, whose price may have changed', {}, 1],
    ['stays for a change', { isChange: true }, 0],
  ])('%s', async (_, props, timesLeft) => {
    show(props);
    await pass(59);
    expect(navigation.goBack).not.toHaveBeenCalled();
    await pass(2);
    expect(navigation.goBack).toHaveBeenCalledTimes(timesLeft);
  });

  it('still tells what has gone wrong, and orders nothing again', async () => {
    answerWith(() => ({ status: 504, body: { detail: 'Upstream request timeout' } }));
    show({});
    await pressTwice('confirmButton');
    await pass(61);
    expect(screen.getByText(texts.unansweredOrder)).toBeOnTheScreen();
    // The sheet stays for the sake of its message, but after the hour the order can't be repeated
    // from it.
    expect(screen.queryByTestId('confirmButton')).toBeNull();
    expect(navigation.goBack).not.toHaveBeenCalled();
  });

  it('gives BankID an hour of its own', async () => {
    answerWith(() => ({ body: 'https://id.example/bankid' }));
    show({ withBankId: true });
    await pass(59);
    // This press starts the hour anew: the sheet is still there 59 + 59 = 118 minutes after it was
    // drawn, and closes within 61 minutes of the press.
    await pressTwice('confirmButton');
    await pass(59);
    expect(navigation.goBack).not.toHaveBeenCalled();
    await pass(2);
    expect(navigation.goBack).toHaveBeenCalledTimes(1);
  });
});

it('shows the explanation that comes with a refusal', async () => {
  answerWith(() => ({ status: 400, body: { extendedDetails: { title: { en: 'Call us', no: 'Ring oss' } } } }));
  show({});
  await pressTwice('confirmButton');
  await screen.findByText('Call us');
  // A refusal with such an explanation offers no new attempt, unlike a plain 400.
  expect(screen.queryByTestId('confirmButton')).toBeNull();
});

it('asks for BankID once, also for an endpoint that would ask itself', async () => {
  answerWith(({ url }) => ({ body: url.includes('bankid') ? 'https://id.example/bankid' : {} }));
  // Both the sheet and the endpoint are told to use BankID, and one page must serve them both.
  show({ withBankId: true, endpoint: buildEndpoint('orders').withMethod('POST').withBankId() });
  await pressTwice('confirmButton');
  await waitFor(() => expect(mockWebView).toHaveBeenCalled());
  expect(orders()).toHaveLength(0);

  // Without a lifetime the token is good for this order alone.
  const data = JSON.stringify({ accessToken: 'token' });
  await act(async () =>
    mockWebView.mock.lastCall![0].onMessage({ nativeEvent: { data, url: 'https://id.example/bankid' } }),
  );
  await screen.findByText('Ordered');
  expect(orders().map(({ headers }) => headers['x-nbid-token'])).toEqual(['token']);
});

type PageView = (typeof mockWebView.mock.calls)[number][0];
/**
 * Gives a function that plays a BankID page which ends with this error.
 */
const endWith = (error: string) => (view: PageView) =>
  view.onMessage({ nativeEvent: { data: JSON.stringify({ error }), url: 'https://id.example/bankid' } });

it.each([
  ['BankID when that fails', endWith('TechnicalError'), localizedStrings.BankId.genericError],
  ['BankID when its page is used up', endWith('UserWithSameSsnAlreadyExists'), localizedStrings.BankId.genericError],
  ['the connection when its page does not load', (view) => view.onError(), Errors.network_error],
] as [string, (view: PageView) => void, string][])('names %s', async (_, happen, text) => {
  answerWith(() => ({ body: 'https://id.example/bankid' }));
  show({ withBankId: true });
  await pressTwice('confirmButton');
  await waitFor(() => expect(mockWebView).toHaveBeenCalled());
  await act(async () => happen(mockWebView.mock.lastCall![0]));
  expect(screen.getByText(text)).toBeOnTheScreen();
  // The general text stands once beside the specific one, not twice.
  expect(screen.getAllByText(Errors.general_error)).toHaveLength(1);
});

/**
 * Asks a question first: while `onConfirmPress` is set a press just moves on, and once it is
 * undefined the same button sends the order.
 */
function SentWhenSure() {
  const [isSure, setIsSure] = useState(false);
  return (
    <OrderConfirm
      navigation={navigation}
      url="orders"
      confirmContent={() => <Text>{isSure ? 'Your order' : 'Are you sure?'}</Text>}
      successContent={() => <Text>Ordered</Text>}
      onConfirmPress={isSure ? undefined : () => setIsSure(true)}
    />
  );
}

it('does not take the second press of a double tap for an answer to the next question', async () => {
  answerWith(() => ({}));
  renderInNavigator(<SentWhenSure />);
  // Each press has an `act` of its own, so the sheet is redrawn in between; `pressTwice` would
  // press twice before the question changes.
  const press = () => act(async () => void fireEvent.press(screen.getByTestId('confirmButton')));
  await press();
  await screen.findByText('Your order');
  await press();
  // The second press came too soon after the question had changed, so it isn't taken for consent.
  expect(orders()).toHaveLength(0);

  letDoubleTapPass();
  await press();
  await screen.findByText('Ordered');
});
