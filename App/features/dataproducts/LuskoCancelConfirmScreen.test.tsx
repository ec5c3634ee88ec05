import '../../session/testServer';
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { getMappedLanguage, LocalizeProvider, localizedStrings, translate } from '../../localization';
import type { FreeVoiceProduct } from '../../session/api/generated/subscriptions';
import { setupAllRoutines } from '../../session/interceptor';
import { persistor, store } from '../../session/store';
import { answerWith, createToken, requests } from '../../session/testServer';
import { ApiTokens } from '../../session/tokens';
import { modalQueue } from '../../ui/sheet/presentation';
import { LuskoCancelConfirmScreen } from './LuskoCancelConfirmScreen';
import type { DataProductScreenProps } from './screens';

jest.mock('react-native-webview', () => ({}));

const zeros = { x: 0, y: 0, width: 0, height: 0, top: 0, right: 0, bottom: 0, left: 0 };
const monthlyFee = { includingVAT: 49, excludingVAT: 39.2, vatPercentage: 25 };

beforeAll(async () => {
  setupAllRoutines();
  await persistor.restored;
  await ApiTokens.set({ accessToken: createToken({}), refreshToken: 'r', expiresAt: Date.now() + 3_600_000 });
  answerWith(() => ({}));
});

const { order, cancel } = localizedStrings.LuskoConfirm;

it.each([
  ['active', 'DELETE', cancel, false],
  ['inactive', 'POST', order, true],
] as const)('turns free calls that are %s with %s', async (status, method, texts, hasPrice) => {
  const lusko = { id: 'LUSKO', name: 'Lusko', status, monthlyFee } as FreeVoiceProduct;
  const props = {
    navigation: { goBack: jest.fn() },
    route: { params: { lusko, subscriptionId: 12, isBusinessSubscription: false } },
  } as unknown as DataProductScreenProps<'LuskoConfirm'>;
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={{ frame: zeros, insets: zeros }}>
        <NavigationContainer>
          <LocalizeProvider value={{ strings: localizedStrings, getLanguage: getMappedLanguage, translate }}>
            <modalQueue.Provider>
              <LuskoCancelConfirmScreen {...props} />
            </modalQueue.Provider>
          </LocalizeProvider>
        </NavigationContainer>
      </SafeAreaProvider>
    </Provider>,
  );
  for (const text of Object.values(texts.disclaimers)) expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByText(/49/) !== null).toBe(hasPrice);

  fireEvent.press(screen.getByTestId('confirmButton'));
  await screen.findByText(texts.successDescription);
  expect(requests.at(-1)).toMatchObject({ method, url: '/api/subscriptions/12/freevoice' });
  expect(store.getState().pendingOrders.orderItems.at(-1)).toMatchObject({ id: 'LUSKO' });
});
