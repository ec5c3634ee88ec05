import '../../session/testServer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setupAllRoutines } from '../../session/interceptor';
import { persistor } from '../../session/store';
import { answerWith, requests, signIn } from '../../session/testServer';
import { renderInNavigator } from '../../ui/testScreen';
import { ActivateReplacementPsimScreen } from './replacement/ActivateReplacementPsimScreen';
import { SimBindingSelectOfferingToRebindScreen } from './simBinding/SimBindingSelectOfferingToRebindScreen';

jest.mock('react-native-webview', () => ({ WebView: () => null }));
beforeAll(async () => {
  setupAllRoutines();
  await persistor.restored;
  await signIn();
  answerWith(() => ({ body: {} }));
});
const subscription = { id: 1001, msisdn: '40001001', name: 'X' };
it('activates the card for the SIM that was chosen', async () => {
  const simCard = { msisdn: '580001', icc: 'T1', simServiceType: 'sorbel', canReplaceOrActivate: 'allowed' };
  const route = { params: { simCard, selectedSubscription: subscription } };
  renderInNavigator(<ActivateReplacementPsimScreen navigation={{} as never} route={route as never} />);
  fireEvent.changeText(screen.getByTestId('simNumberInput'), '8947000000000000001');
  await act(async () => {});
  fireEvent.press(screen.getAllByRole('button').at(-1)!);
  await waitFor(() => expect(requests.map(({ url }) => url).join()).toMatch(/activate\?msisdn=580001/));
});
it('renews with the chosen plan', async () => {
  const price = { includingVAT: 249, excludingVAT: 199, vatPercentage: 25 };
  const offering = { id: '8102', name: 'Tavik 20 GB', price, subscriptionType: 'x' };
  const navigate = jest.fn();
  const simBinding = { rebindOfferingId: '8101', availableZurezeradaOfferings: [offering] };
  renderInNavigator(
    <SimBindingSelectOfferingToRebindScreen
      navigation={{ navigate } as never}
      route={{ params: { subscription, simBinding } } as never}
    />,
  );
  fireEvent.press(await screen.findByText(/Tavik 20 GB/));
  expect(navigate.mock.calls[0]?.[1]).toMatchObject({ offeringId: '8102' });
});
