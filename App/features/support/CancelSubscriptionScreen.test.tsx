import '@/session/testServer';
import { fireEvent, screen } from '@testing-library/react-native';
import { persistor } from '@/session/store/store';
import { type Answer, answerWith, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { CancelSubscriptionScreen } from './CancelSubscriptionScreen';

beforeAll(async () => {
  await persistor.restored;
  await signIn();
});

it('doesn’t say that cancelling is free while the fee is unknown', async () => {
  let fee: Answer = { status: 500 };
  answerWith(({ url }) => (url.includes('terminationfee') ? fee : { body: null }));
  const place = { navigation: { goBack() {} }, route: { params: { subscriptionId: 1 } } };
  renderInNavigator(
    <CancelSubscriptionScreen {...(place as unknown as Parameters<typeof CancelSubscriptionScreen>[0])} />,
  );
  await screen.findByText(/couldn't find out/);
  fee = { body: { includingVAT: 1234.5, excludingVAT: 987.6, vatPercentage: 25 } };
  fireEvent.press(screen.getByText('Try again'));
  await screen.findByText(/a breakage fee of 1\s234,50\skr/);
  expect(screen.queryByText(/couldn't find out/)).toBeNull();
});
