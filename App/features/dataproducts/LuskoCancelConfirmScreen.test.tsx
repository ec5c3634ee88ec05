import '@/session/testServer';
import { fireEvent, screen } from '@testing-library/react-native';
import { localizedStrings } from '@/localization';
import { setupAllRoutines } from '@/session/login/interceptor';
import { enhancedApi, type FreeVoiceProduct } from '@/session/queries/generated/subscriptions';
import { persistor, store } from '@/session/store/store';
import { answerWith, requests, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { LuskoCancelConfirmScreen } from './LuskoCancelConfirmScreen';
import type { DataProductScreenProps } from './screens';

jest.mock('react-native-webview', () => ({}));

const monthlyFee = { includingVAT: 49, excludingVAT: 39.2, vatPercentage: 25 };

beforeAll(async () => {
  setupAllRoutines();
  await persistor.restored;
  await signIn();
});

const { getSubscriptionsBySubscriptionIdFreevoice: freeVoice } = enhancedApi.endpoints;
const { order, cancel } = localizedStrings.LuskoConfirm;

it.each([
  ['active', 'DELETE', cancel, false, 'terminating'],
  ['inactive', 'POST', order, true, 'assigning'],
] as const)('turns free calls that are %s with %s', async (status, method, texts, hasPrice, next) => {
  const lusko = { id: 'LUSKO', name: 'Lusko', status, monthlyFee } as FreeVoiceProduct;
  answerWith(() => ({ body: lusko }));
  await store.dispatch(freeVoice.initiate(12, { forceRefetch: true }));
  const props = {
    navigation: { goBack: jest.fn() },
    route: { params: { lusko, subscriptionId: 12, isBusinessSubscription: false } },
  } as unknown as DataProductScreenProps<'LuskoConfirm'>;
  renderInNavigator(<LuskoCancelConfirmScreen {...props} />);
  for (const text of Object.values(texts.disclaimers)) expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByText(/49/) !== null).toBe(hasPrice);

  fireEvent.press(screen.getByTestId('confirmButton'));
  await screen.findByText(texts.successDescription);
  expect(requests).toContainEqual(expect.objectContaining({ method, url: '/api/subscriptions/12/freevoice' }));
  // The operator still shows the old state.
  await store.dispatch(freeVoice.initiate(12, { forceRefetch: true }));
  expect(freeVoice.select(12)(store.getState()).data).toMatchObject({ status: next });
});
