import '@/session/testServer';
import { screen } from '@testing-library/react-native';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { persistor, store } from '@/session/store/store';
import { answerWith, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { TopUpsScreen } from './TopUpsScreen';

jest.mock('react-native-webview', () => ({}));

const topUps = [{ id: 'TOPUP1', name: '1 GB', canOrder: 'allowed', initialFee: { includingVAT: 59 } }];
const unlimited = { subscriptionType: 'unlimited', totalRemainingData: 0 };
const speedCap = { hasActiveSpeedCap: true, currentSpeedCapInMbps: 100, speedCapWhenThrottled: 3 };

it.each([
  ['how much is left', { totalRemainingData: 1024 ** 3 }, /^There is 1 GB data/],
  ['nothing of what could not be looked up', { dataLookupFailed: true, totalRemainingData: 0 }, undefined],
  ['nothing of speed where it is not reduced', { ...unlimited, speedCap }, undefined],
  [
    'what helps against a low speed',
    { ...unlimited, speedCap: { ...speedCap, currentSpeedCapInMbps: 3 } },
    /full speed/,
  ],
])('tells %s', async (_, record, text) => {
  await persistor.restored;
  await signIn();
  store.dispatch(selfServiceApi.util.resetApiState());
  answerWith(({ url }) => {
    if (/subscriptionlist$/i.test(url))
      return { body: [{ id: 1, isSupportedBySelfService: true, status: 'active', ...record }] };
    return { body: /topups$/i.test(url) ? topUps : [] };
  });
  renderInNavigator(<TopUpsScreen navigation={{} as never} />);
  await screen.findByTestId('TOPUP1');
  const told = screen.queryByText(/There is|full speed/);
  if (text) expect(told).toHaveTextContent(text);
  else expect(told).toBeNull();
  screen.unmount();
});
