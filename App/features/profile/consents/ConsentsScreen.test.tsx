import '@/session/testServer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/foundation/navigation';
import { localizedStrings } from '@/localization';
import { persistor } from '@/session/store/store';
import { answerWith, requests, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import type { ProfileScreenProps } from '../screens';
import { ConsentsScreen } from './ConsentsScreen';

it('warns a customer who takes back a saved answer, though the operator still shows the old one', async () => {
  await persistor.restored;
  await signIn();
  const news = { id: 'news', heading: 'News', displayName: '', agree: false, sendEmail: false, sendSms: false };
  answerWith(({ url }) => ({ body: url.endsWith('viewconsents') ? true : { publicConsentId: 'set', list: [news] } }));
  renderInNavigator(<ConsentsScreen {...({ navigation: {} } as ProfileScreenProps<'Consents'>)} />);
  fireEvent.press(await screen.findByTestId('confirmConsentnews'));
  fireEvent.press(screen.getByTestId('saveChangesButton'));
  await waitFor(() => expect(requests.some(({ method }) => method === 'PUT')).toBe(true));
  await waitFor(() => expect(screen.getByTestId('declineConsentnews')).toBeEnabled());
  fireEvent.press(screen.getByTestId('declineConsentnews'));
  await act(async () => navigationRef.goBack());
  expect(screen.getByText(localizedStrings.UnSavedChanges.not_saved)).toBeOnTheScreen();
  screen.unmount();
});
