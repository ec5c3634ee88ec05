import '@/session/testServer';
import { fireEvent, screen } from '@testing-library/react-native';
import { localizedStrings } from '@/localization';
import { setBankIdToken } from '@/session/login/bankId';
import { store } from '@/session/store/store';
import { type Answer, answerWith, requests, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { ConfirmModalScreen } from './ConfirmModalScreen';

jest.mock('react-native-webview', () => ({}));

beforeAll(() => signIn());

const plan = { id: '15', name: 'Plan', price: { includingVAT: 329, excludingVAT: 263, vatPercentage: 25 } };
const params = { offering: plan, phoneSetupData: {}, ownerData: {}, invoiceData: { address: {} }, sanityData: {} };
const { Errors, Commons, Shop, OrderSubscription } = localizedStrings;
const { choiceGone } = OrderSubscription.confirm;

const show = () => renderInNavigator(<ConfirmModalScreen navigation={{} as never} route={{ params } as never} />);

it.each<[string, Answer, string, string]>([
  ['its price could not be had', { status: 500 }, Errors.server_error, Commons.try_again],
  ['it is no longer sold', { status: 404 }, choiceGone, Shop.allSubscriptionOfferings],
  ['the operator has nothing to tell of it', { body: null }, choiceGone, Shop.allSubscriptionOfferings],
])('a subscription is not to be ordered when %s', async (_why, answer, text, label) => {
  answerWith(() => answer);
  show();
  expect(screen.getByTestId('confirmButton')).toBeBusy();
  await screen.findByText(text);
  expect(screen.getByTestId('confirmButton')).toHaveAccessibleName(label);
  expect(screen.queryByText(/329/)).toBeNull();
});

it('asks again for a price that could not be had', async () => {
  answerWith(() => ({ status: 500 }));
  show();
  await screen.findByText(Commons.try_again);
  answerWith(() => ({ body: plan }));
  fireEvent.press(screen.getByTestId('confirmButton'));
  await screen.findByTestId('agreementBox');
  expect(requests.map(({ method }) => method)).toEqual(['GET']);
});

it('leads on from a plan that is gone, also when an order of it has got no answer', async () => {
  store.dispatch(setBankIdToken({ bankIDAccessToken: 'identified', expiresIn: Date.now() + 3_600_000 }));
  answerWith(() => ({ body: plan }));
  show();
  fireEvent.press(await screen.findByTestId('agreementBox'));
  answerWith(({ method }) => ({ status: method === 'POST' ? 504 : 404 }));
  fireEvent.press(screen.getByTestId('confirmButton'));
  await screen.findByText(choiceGone);
  expect(await screen.findByTestId('confirmButton')).toHaveAccessibleName(Shop.allSubscriptionOfferings);
  expect(screen.getByText(localizedStrings.OrderConfirm.unansweredOrder)).toBeOnTheScreen();
});
