import '@/session/testServer';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { localizedStrings } from '@/localization';
import { logOutSuccess } from '@/session/login/login';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { persistor, store } from '@/session/store/store';
import { type Answer, answerWith, requests, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { ConfirmDataRoamingPackageScreen } from './dataRoaming/ConfirmDataRoamingPackageScreen';
import type { DataProductScreenProps } from './screens';
import { ConfirmTopUpScreen } from './topUps/ConfirmTopUpScreen';

jest.mock('react-native-webview', () => ({}));

const { confirmButton, confirmInvoicePaymentButton } = localizedStrings.OrderConfirm;
const topUp = { id: 'TOPUP1', name: '1 GB', initialFee: { includingVAT: 49, excludingVAT: 39.2, vatPercentage: 25 } };

it.each<[string, boolean, Answer | undefined, string, boolean]>([
  ['waits until it is known who may pay', true, undefined, confirmButton, false],
  ['says who pays where that can not be known', true, { status: 500 }, confirmInvoicePaymentButton, true],
  [
    'says no more than usual where the company must pay',
    true,
    { body: { enableUpfrontPaymentForB2B: false } },
    confirmButton,
    true,
  ],
  ['waits for nothing with a private customer', false, undefined, confirmButton, true],
])('%s', async (_, isBusinessSubscription, configuration, label, isEnabled) => {
  await persistor.restored;
  await store.dispatch(logOutSuccess({ triggerLogin: false }));
  await signIn();
  let end = () => {};
  const ended = new Promise<Answer>((resolve) => {
    end = () => resolve({});
  });
  answerWith(() => configuration ?? ended);
  const params = { topUp, subscriptionId: 1, isBusinessSubscription, isMbbSubscription: false };
  const props = { navigation: {}, route: { params } };
  renderInNavigator(
    <ConfirmTopUpScreen {...(props as unknown as DataProductScreenProps<'Subscription.Detail.ConfirmTopUp'>)} />,
  );
  await waitFor(() => {
    const button = expect(screen.getByRole('button', { name: label }));
    if (isEnabled) button.toBeEnabled();
    else button.toBeDisabled();
  });
  screen.unmount();
  end();
});

const { businessUpfrontPaymentDisclaimer } = localizedStrings.DataRoamingPackageScreen;

it('tells the user of a company what is added to the price of data abroad by paying at once', async () => {
  await signIn();
  store.dispatch(selfServiceApi.util.resetApiState());
  answerWith(() => ({ body: { enableUpfrontPaymentForB2B: true } }));
  const dataRoamingPackage = { id: 9101, name: 'USA', validityPeriodInDays: 30, price: topUp.initialFee };
  const params = { dataRoamingPackage, subscriptionId: 1, isBusinessSubscription: true, orderableContent: {} };
  renderInNavigator(<ConfirmDataRoamingPackageScreen navigation={{} as never} route={{ params } as never} />);
  expect(await screen.findByText(businessUpfrontPaymentDisclaimer)).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('confirmUpfrontPaymentButton'));
  await waitFor(() => expect(requests.at(-1)?.url).toContain('/9101/upfront-payment'));
});
