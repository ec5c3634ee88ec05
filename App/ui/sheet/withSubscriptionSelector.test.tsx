import '@/session/testServer';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import type { SubscriptionListItem } from '@/foundation/records';
import { telemetry } from '@/foundation/telemetry';
import { localizedStrings } from '@/localization';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { SUBSCRIPTIONS_LIST } from '@/session/requests/actionTypes';
import { setCurrentSubscriptionId } from '@/session/state/subscriptionList';
import { dispatch, store } from '@/session/store/store';
import { answerWith, signIn } from '@/session/testServer';
import { renderScreen } from '../testScreen';
import { modalQueue } from './presentation';
import { type WithSubscriptionSelectorProps, withSubscriptionSelector } from './withSubscriptionSelector';

const subscriptions = [
  { id: 1, msisdn: '41234567', username: 'Kari' },
  { id: 2, msisdn: '92345678', username: 'Ola' },
  { id: 3, msisdn: '45678901' },
] as SubscriptionListItem[];

const Stack = createNativeStackNavigator();

/** The subscription that telemetry names when the screen records something. */
let recorded: unknown;

function OrderScreen({ subscription, openSubscriptionSelector }: WithSubscriptionSelectorProps) {
  useEffect(() => {
    recorded = telemetry.userProperties.subscriptionId;
  }, [subscription?.id]);
  return <Text onPress={openSubscriptionSelector}>{`Order for ${subscription?.id ?? 'nobody'}`}</Text>;
}

function open(eligible: number[], subscriptionId?: number | string) {
  const Screen = withSubscriptionSelector(OrderScreen, ({ id }) => eligible.includes(id));
  renderScreen(
    <modalQueue.Provider>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Order" component={Screen} initialParams={{ subscriptionId }} />
        </Stack.Navigator>
      </NavigationContainer>
    </modalQueue.Provider>,
  );
}

const { title, noEligibleSubscriptions } = localizedStrings.ModalSubscriptionPicker;
const hidden = { includeHiddenElements: true };
const isShown = (text: string) => screen.queryByText(text, hidden) !== null;

beforeEach(async () => {
  await signIn();
  answerWith(({ url }) => ({ body: url.endsWith('settings') ? { subscriptions: [] } : subscriptions }));
  dispatch(selfServiceApi.util.resetApiState());
  dispatch({ type: SUBSCRIPTIONS_LIST.successType, payload: [] });
  dispatch(setCurrentSubscriptionId(null));
});

it.each<[string, number[], number | string | undefined, number | typeof title]>([
  ['asks when several can be chosen', [1, 2], undefined, title],
  ['takes the only eligible one', [2], undefined, 2],
  ['tells when none is eligible', [], undefined, noEligibleSubscriptions],
  ['keeps the one of the route, although another is the only eligible one', [2], 1, 1],
  ['knows the one of a link, whose id is a text', [2], '1', 1],
  ['asks when the route names an unknown one, also with a single eligible one', [2], 99, title],
])('%s', async (_, eligible, routedId, expected) => {
  open(eligible, routedId);
  if (typeof expected === 'number') {
    expect(await screen.findByText(`Order for ${expected}`, hidden)).toBeTruthy();
    expect(store.getState().subscriptionList.currentSubscriptionId).toBe(expected);
    expect(recorded).toBe(expected);
    await waitFor(() => expect(isShown(title)).toBe(false));
  } else {
    expect(await screen.findByText(expected, hidden)).toBeTruthy();
    expect(screen.getByText('Order for nobody', hidden)).toBeTruthy();
  }
});

it('does not say that none is eligible before the list has loaded', async () => {
  let answer = () => {};
  const asked = new Promise<void>((resolve) => {
    answer = resolve;
  });
  answerWith(async () => {
    await asked;
    return { body: subscriptions };
  });
  open([1, 2]);
  expect(await screen.findByRole('progressbar')).toBeTruthy();
  expect(isShown(noEligibleSubscriptions)).toBe(false);
  answer();
  expect(await screen.findByText(title, hidden)).toBeTruthy();
});

it('offers to try again when the list cannot be loaded, and then finds the one of the route', async () => {
  answerWith(() => ({ status: 500 }));
  open([1, 2], 1);
  const retry = await screen.findByRole('button', { name: localizedStrings.Commons.try_again });
  answerWith(({ url }) => ({ body: url.endsWith('settings') ? { subscriptions: [] } : subscriptions }));
  fireEvent.press(retry);
  expect(await screen.findByText('Order for 1', hidden)).toBeTruthy();
});

it('speaks each entry by name and number, and lets the user choose again', async () => {
  open([1, 3]);
  expect(await screen.findByRole('button', { name: 'Ola, 923 45 678' })).toBeDisabled();
  fireEvent.press(screen.getByRole('button', { name: '456 78 901' }));
  fireEvent.press(await screen.findByText('Order for 3', hidden));
  fireEvent.press(await screen.findByRole('button', { name: 'Kari, 412 34 567' }));
  expect(await screen.findByText('Order for 1', hidden)).toBeTruthy();
  expect(store.getState().subscriptionList.currentSubscriptionId).toBe(1);
});
