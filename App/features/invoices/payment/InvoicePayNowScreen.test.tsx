import '@/session/testServer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { telemetry } from '@/foundation/telemetry';
import { localizedStrings } from '@/localization';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { persistor, store } from '@/session/store/store';
import { answerWith, requests, signIn } from '@/session/testServer';
import { renderScreen } from '@/ui/testScreen';
import { InvoicePayNowScreen } from './InvoicePayNowScreen';

interface PhoneWebViewProps {
  ref: object;
  source: { uri: string };
  originWhitelist: string[];
  onShouldStartLoadWithRequest: (request: { url: string }) => boolean;
  onNavigationStateChange: (state: { canGoBack: boolean }) => void;
  onError: () => void;
  onHttpError: () => void;
  onRenderProcessGone: () => void;
}
const mockGoBack = jest.fn();
const mockWebView = jest.fn((_props: PhoneWebViewProps) => null);
jest.mock('react-native-webview', () => ({
  WebView: (props: PhoneWebViewProps) => {
    Object.assign(props.ref, { current: { goBack: mockGoBack } });
    return mockWebView(props);
  },
}));

const invoice = { documentId: '987', start: '2026-02-01', amount: 500, paymentUrl: 'https://pay.example/987' };
const leave = jest.fn();
const track = jest.spyOn(telemetry, 'trackFeature');
const tracked = () => track.mock.calls.map(([{ featureType }]) => featureType);

beforeAll(async () => {
  await persistor.restored;
  await signIn();
});
beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(selfServiceApi.util.resetApiState());
});

async function open(answer: object[], opened: object = invoice) {
  answerWith(() => ({ body: answer }));
  renderScreen(<InvoicePayNowScreen navigation={{ goBack: leave }} route={{ params: { invoice: opened } }} />);
  await waitFor(() => expect(screen.queryAllByRole('progressbar').length).toBe(0));
  return () => mockWebView.mock.lastCall![0];
}
const goBack = () => fireEvent.press(screen.getByTestId('goBack'));

it('ends once when the page leads back to the app, and asks for the invoices again', async () => {
  const page = await open([invoice]);
  const address = new URL(page().source.uri);
  const back = address.searchParams.get('redirectUrl')!;
  expect(address.origin).toBe('https://pay.example');
  const load = (url: string) => {
    let mayLoad: boolean | undefined;
    act(() => {
      mayLoad = page().onShouldStartLoadWithRequest({ url });
    });
    return mayLoad;
  };

  expect(load('https://pay.example/card')).toBe(true);
  expect(load('https://api.vipps.no/pay')).toBe(true);
  expect(leave).not.toHaveBeenCalled();
  expect(load(`${back}&receipt=1`)).toBe(false);
  expect(load(back)).toBe(false);
  expect(leave).toHaveBeenCalledTimes(1);
  expect(tracked()).toEqual(['PayWithVippsClicked', 'PayInvoiceSucceeded']);
  await waitFor(() => expect(requests.length).toBe(2));
});

it('opens the links of other apps even if the phone says that it cannot', async () => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  const hand = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const page = (await open([invoice]))();
  expect(page.originWhitelist).toEqual(['*']);
  expect(page.onShouldStartLoadWithRequest({ url: 'vipps://pay' })).toBe(false);
  expect(hand).toHaveBeenCalledWith('vipps://pay');
});

it('goes back within the page first, and then gives the payment up', async () => {
  const page = await open([invoice]);
  act(() => page().onNavigationStateChange({ canGoBack: true }));
  goBack();
  expect(mockGoBack).toHaveBeenCalledTimes(1);
  expect(leave).not.toHaveBeenCalled();
  act(() => page().onNavigationStateChange({ canGoBack: false }));
  goBack();
  expect(leave).toHaveBeenCalledTimes(1);
  expect(tracked()).toEqual(['PayInvoiceCanceled']);
});

it('pays nowhere but where the operator says', async () => {
  const page = await open([invoice], { ...invoice, paymentUrl: 'https://evil.example/' });
  expect(page().source.uri).toMatch(/^https:\/\/pay\.example\//);
});

const { general_error, network_error } = localizedStrings.Errors;
it.each([
  ['does not know the invoice', [], undefined, general_error],
  ['has no page that loads', [invoice], 'onError', general_error],
  ['refuses', [invoice], 'onHttpError', network_error],
  ['has a page that the phone ends', [invoice], 'onRenderProcessGone', general_error],
] as const)('says so when the operator %s', async (_name, answer, event, text) => {
  const page = await open([...answer]);
  if (event) act(() => page()[event]());
  expect(screen.getByText(text)).toBeOnTheScreen();
});
