import '../../../session/testServer';
import { screen } from '@testing-library/react-native';
import { localizedStrings } from '../../../localization';
import { persistor } from '../../../session/store';
import { answerWith, signIn } from '../../../session/testServer';
import { renderInNavigator } from '../../../ui/testScreen';
import { SubscriptionCostDetailsScreen } from './SubscriptionCostDetailsScreen';

it.each(['usage', 'costs'])('takes an answer without %s for a failure, and not for nothing to pay', async (missing) => {
  await persistor.restored;
  await signIn();
  answerWith(({ url }) => {
    if (url.endsWith('/subscriptionlist')) return { body: [{ id: 1, msisdn: '41234567' }] };
    if (url.replace(/\?.*/, '').endsWith(missing)) return { body: null };
    return { body: url.endsWith('/costs') ? [] : {} };
  });
  const route = { params: { subscriptionId: 1 } };
  renderInNavigator(<SubscriptionCostDetailsScreen navigation={{} as never} route={route as never} />);
  expect(await screen.findByText(localizedStrings.Commons.try_again)).toBeOnTheScreen();
  expect(screen.queryByText(/kr/)).toBeNull();
  screen.unmount();
});
