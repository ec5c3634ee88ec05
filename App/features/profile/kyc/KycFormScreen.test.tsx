import '../../../session/testServer';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { telemetry } from '../../../foundation/telemetry';
import { localizedStrings } from '../../../localization';
import { selfServiceApi } from '../../../session/endpointApi';
import { persistor, store } from '../../../session/store';
import { answerWith, createToken, requests } from '../../../session/testServer';
import { ApiTokens } from '../../../session/tokens';
import { modalQueue } from '../../../ui/sheet/presentation';
import { KycFormScreen } from './KycFormScreen';
import { KycResultScreen } from './KycResultScreen';
import type { KycScreens } from './screens';

// What it keeps for later would hold up the end of the run.
afterAll(async () => {
  await Promise.all(store.dispatch(selfServiceApi.util.getRunningQueriesThunk()));
  store.dispatch(selfServiceApi.util.resetApiState());
  await new Promise(requestAnimationFrame);
});

const Stack = createNativeStackNavigator<KycScreens>();
const zeros = { x: 0, y: 0, width: 0, height: 0, top: 0, right: 0, bottom: 0, left: 0 };
const legalAddress = { streetAddress: 'Storgata 12', postCode: '0184', city: 'Oslo' };
const customer: KycScreens['KycFormScreen']['customer'] = {
  customerNumber: '7001234',
  name: 'Åse Berg',
  email: 'ase@example.no',
  customerPhoneNumber: '+47 40 00 10 01',
  invoiceType: 'email',
  invoiceEmail: '',
  legalAddress,
  invoiceAddress: legalAddress,
  isBusinessCustomer: false,
};
const identityNumber = '12099012345';
const { change, updateError, success } = localizedStrings.Kyc;

it("saves under the name that BankID tells, and keeps nothing else of BankID's answer", async () => {
  await persistor.restored;
  await ApiTokens.set({ accessToken: createToken({}), refreshToken: 'r', expiresAt: Date.now() + 3_600_000 });
  const track = jest.spyOn(telemetry, 'trackFeature').mockReturnValue(undefined);
  const states: string[] = [];
  store.subscribe(() => states.push(JSON.stringify(store.getState())));
  let status = 500;
  answerWith(({ method, url }) => {
    if (url.endsWith('bankid/userinfo')) return { body: { firstName: 'Aase', lastName: 'Berg', ssn: identityNumber } };
    return method === 'POST' ? { status } : { status: 404 };
  });
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={{ frame: zeros, insets: zeros }}>
        <modalQueue.Provider>
          <NavigationContainer>
            <Stack.Navigator>
              <Stack.Screen name="KycFormScreen" component={KycFormScreen} initialParams={{ customer }} />
              <Stack.Screen name="KycResultScreen" component={KycResultScreen} />
            </Stack.Navigator>
          </NavigationContainer>
        </modalQueue.Provider>
      </SafeAreaProvider>
    </Provider>,
  );
  const save = () => fireEvent.press(screen.getByTestId('saveChanges'));
  const sent = () => requests.filter(({ method }) => method === 'POST').map(({ body }) => JSON.parse(body));

  // Another spelling is no other name.
  await screen.findByText(change.nameInfo);
  save();
  await screen.findByText(updateError);
  expect(track).not.toHaveBeenCalled();
  status = 200;
  save();
  await screen.findByText(success);
  const update = { firstName: 'Aase', lastName: 'Berg', email: 'ase@example.no', phoneNumber: '40001001' };
  expect(sent()).toEqual([
    { ...update, address: legalAddress },
    { ...update, address: legalAddress },
  ]);
  expect(track.mock.calls).toEqual([
    [{ featureType: 'KycConfirmed', trackingProps: { featureCategory: 'KYC', feature: 'KycConfirmed' } }],
  ]);
  await waitFor(() => expect(states.at(-1)).toContain('Aase'));
  expect(states.filter((state) => state.includes(identityNumber))).toEqual([]);
});
