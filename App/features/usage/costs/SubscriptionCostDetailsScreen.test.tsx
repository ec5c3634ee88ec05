import '@/session/testServer';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { localizedStrings } from '@/localization';
import { persistor } from '@/session/store/store';
import { answerWith, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { SubscriptionCostDetailsScreen } from './SubscriptionCostDetailsScreen';

it.each(['usage', 'costs'])('takes an answer without %s for a failure, and not for nothing to pay', async (missing) => {
  await persistor.restored;
  await signIn();
  const servicePrice = { includingVAT: 125, excludingVAT: 100, vatPercentage: 25 };
  const costs = [{ productName: 'Plan', recurrenceType: 'monthly', servicePrice }];
  const answerWithout = (part: string | undefined) =>
    answerWith(({ url }) => {
      if (url.endsWith('/subscriptionlist')) return { body: [{ id: 1, isBusinessSubscription: true }] };
      if (part && url.replace(/\?.*/, '').endsWith(part)) return { body: null };
      return { body: url.endsWith('/costs') ? costs : {} };
    });
  answerWithout(missing);
  const route = { params: { subscriptionId: 1 } };
  renderInNavigator(<SubscriptionCostDetailsScreen navigation={{} as never} route={route as never} />);
  expect(await screen.findByText(localizedStrings.Commons.try_again)).toBeOnTheScreen();
  expect(screen.queryByText(/kr/)).toBeNull();

  answerWithout(undefined);
  fireEvent.press(screen.getByText(localizedStrings.Commons.try_again));
  // A company reads all without VAT: the plan, and the sum above it.
  await waitFor(() => expect(screen.queryAllByText(/^100,00\skr$/).length).toBe(2));
  screen.unmount();
});
