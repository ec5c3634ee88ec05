import '@/session/testServer';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { telemetry } from '@/foundation/telemetry';
import { localizedStrings } from '@/localization';
import { useAwaitsVerifiedUser } from '@/session/accepted/verifiedUser';
import { setBankIdToken } from '@/session/login/bankId';
import { enhancedApi as customerApi } from '@/session/queries/generated/customer';
import { enhancedApi as subscriptionsApi } from '@/session/queries/generated/subscriptions';
import { enhancedApi as userApi } from '@/session/queries/generated/user';
import { persistor, store } from '@/session/store/store';
import { answerWith, requests, signIn } from '@/session/testServer';
import { modalQueue } from '@/ui/sheet/presentation';
import { renderScreen } from '@/ui/testScreen';
import { KycFormScreen } from './KycFormScreen';
import { KycResultScreen } from './KycResultScreen';
import type { KycScreens } from './screens';

const Stack = createNativeStackNavigator<KycScreens>();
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

async function openForm(answer: Parameters<typeof answerWith>[0]) {
  await persistor.restored;
  await signIn();
  store.dispatch(setBankIdToken({ bankIDAccessToken: 'proof', expiresIn: Date.now() + 3_600_000 }));
  answerWith(answer);
  renderScreen(
    <modalQueue.Provider>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="KycFormScreen" component={KycFormScreen} initialParams={{ customer }} />
          <Stack.Screen name="KycResultScreen" component={KycResultScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </modalQueue.Provider>,
  );
}

it.each([null, {}, { firstName: null, lastName: 'Berg' }])('offers no form when BankID answers %j', async (body) => {
  await openForm(() => ({ body }));
  await screen.findByText(localizedStrings.Kyc.retry);
  expect(screen.queryByTestId('saveChanges')).toBeNull();
});

it("saves under the name that BankID tells, and keeps nothing else of BankID's answer", async () => {
  const track = jest.spyOn(telemetry, 'trackFeature').mockReturnValue(undefined);
  const states: string[] = [];
  store.subscribe(() => states.push(JSON.stringify(store.getState())));
  let status = 500;
  await openForm(({ method, url }) => {
    if (url.endsWith('bankid/userinfo')) return { body: { firstName: 'Aase', lastName: 'Berg', ssn: identityNumber } };
    return method === 'POST' ? { status } : { body: customer };
  });
  const known = store.dispatch(customerApi.endpoints.getCustomer.initiate());
  const user = store.dispatch(userApi.endpoints.getUser.initiate());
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
  // The dialog beneath shows it, and so does the profile, whatever the operator still says.
  await waitFor(async () => expect(await known.refetch()).toMatchObject({ data: { name: 'Aase Berg' } }));
  await waitFor(async () => expect(await user.refetch()).toMatchObject({ data: { fullName: 'Aase Berg' } }));
  expect(states.filter((state) => state.includes(identityNumber))).toEqual([]);
});

it('keeps the old name from being sent back for the phones that she uses', async () => {
  const answers: Record<string, unknown> = {
    '/api/bankid/userinfo': { firstName: 'Åse', lastName: 'Moe' },
    '/api/user': { fullName: customer.name },
    '/api/v2/subscriptionlist': [{ id: 1001, isSubscriptionUser: true }, { id: 1002 }],
  };
  await openForm(({ url }) => ({ body: answers[url] ?? null }));
  // The operator must have shown the old name, and not that of the test before.
  await store.dispatch(userApi.endpoints.getUser.initiate(undefined, { forceRefetch: true }));
  await store.dispatch(subscriptionsApi.endpoints.getV2Subscriptionlist.initiate());
  fireEvent.press(await screen.findByTestId('saveChanges'));
  await screen.findByText(success);
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const isAwaited = (id: number, name: string) => {
    const { result, unmount } = renderHook(() => useAwaitsVerifiedUser(id, { name }), { wrapper });
    unmount();
    return result.current;
  };
  expect([isAwaited(1001, customer.name), isAwaited(1002, customer.name)]).toEqual([true, false]);
  expect(isAwaited(1001, 'Åse Moe')).toBe(false);
});
