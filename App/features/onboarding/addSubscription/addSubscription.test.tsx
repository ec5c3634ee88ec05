import '@/session/testServer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { addSnackbarListener } from '@/foundation/snackbar';
import { telemetry } from '@/foundation/telemetry';
import { enhancedApi } from '@/session/queries/generated/subscriptions';
import { enhancedApi as userApi } from '@/session/queries/generated/user';
import { onRenewTags } from '@/session/requests/changes';
import { persistor, store } from '@/session/store/store';
import { type Answer, answerWith, requests, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { ClaimIsUserConfirmScreen } from '../register/claim/ClaimIsUserConfirmScreen';
import { AddByNumberScreen } from './AddByNumberScreen';
import { AddSubscriptionVerifyScreen } from './AddSubscriptionVerifyScreen';

/** The screen's place in a stack, with nothing but what the flow uses. */
function place(params: object) {
  const navigation = { navigate: jest.fn(), popToTop: jest.fn(), isFocused: () => true };
  const props = { navigation, route: { key: 'here', params } };
  return { navigation, props: props as unknown as never };
}

/** Holds the answer back until it is wanted. */
function answerLater(answer: Answer = {}) {
  let release = () => {};
  answerWith(() => new Promise((resolve) => (release = () => resolve(answer))));
  return async () => {
    await waitFor(() => expect(requests.length).toBeGreaterThan(0));
    await act(async () => release());
  };
}

const sent = () => requests.map(({ method, url }) => `${method} ${url}`);

beforeAll(async () => {
  await persistor.restored;
  await signIn();
});

const showAdd = ({ props }: ReturnType<typeof place>) =>
  renderInNavigator(<AddByNumberScreen {...(props as ComponentProps<typeof AddByNumberScreen>)} />);
const showVerify = ({ props }: ReturnType<typeof place>) =>
  renderInNavigator(<AddSubscriptionVerifyScreen {...(props as ComponentProps<typeof AddSubscriptionVerifyScreen>)} />);
const showClaim = ({ props }: ReturnType<typeof place>) =>
  renderInNavigator(<ClaimIsUserConfirmScreen {...(props as ComponentProps<typeof ClaimIsUserConfirmScreen>)} />);

it('sends one code however often the keyboard submits the number', async () => {
  const answer = answerLater();
  const here = place({});
  showAdd(here);
  const input = screen.getByTestId('phoneNumberInput');
  fireEvent.changeText(input, '+47 412 34 567');
  fireEvent(input, 'submitEditing');
  fireEvent(input, 'submitEditing');
  await answer();
  await waitFor(() => expect(here.navigation.navigate).toHaveBeenCalled());
  expect(sent()).toEqual(['POST /api/subscriptions/add/41234567']);
  expect(here.navigation.navigate.mock.calls).toEqual([
    ['Subscription.AddVerify', { msisdn: '41234567', subscriptionId: undefined, onboarding: undefined }],
  ]);
});

it('sends one code when the second step mounts twice', async () => {
  const answer = answerLater({ status: 404 });
  const here = place({ msisdn: '41234567', subscriptionId: 7, shouldSendCode: true });
  showVerify(here).unmount();
  showVerify(here);
  await answer();
  expect(await screen.findByTestId('errorMessage')).toHaveTextContent(/inactive or not a tavik/);
  expect(sent()).toEqual(['POST /api/subscriptions/7/addToLoggedInUser']);
});

it('names a known subscription by its id, and leaves out the step that is done', async () => {
  const answer = answerLater();
  showAdd(place({ msisdn: '41234567', subscriptionId: 7 }));
  expect(screen.queryByTestId('phoneNumberInput')).toBeNull();
  expect(screen.getByText('1.')).toBeOnTheScreen();
  expect(screen.queryByText('3.')).toBeNull();
  fireEvent.press(screen.getByTestId('addSubscriptionButton'));
  await answer();
  expect(sent()).toEqual(['POST /api/subscriptions/7/addToLoggedInUser']);
});

it('leaves it to the operator to list a new subscription, but says that it is done', async () => {
  const told = jest.fn();
  addSnackbarListener(told);
  answerWith(({ url }) => ({ body: url === '/api/user' ? { fullName: 'Kari Moe' } : [] }));
  await store.dispatch(userApi.endpoints.getUser.initiate());
  await store.dispatch(enhancedApi.endpoints.getV2Subscriptionlist.initiate());
  const here = place({ msisdn: '41234567', subscriptionId: 7 });
  showVerify(here);
  fireEvent.changeText(screen.getByTestId('verificationInput'), '123456');
  fireEvent.press(screen.getByTestId('addSubscriptionVerifyButton'));
  await waitFor(() => expect(here.navigation.popToTop).toHaveBeenCalled());
  expect(enhancedApi.endpoints.getV2Subscriptionlist.select()(store.getState()).data).toEqual([]);
  expect(told).toHaveBeenCalledWith(
    expect.objectContaining({ message: expect.stringMatching(/registered user of 412\s34\s567/) }),
  );
});

it('stays where the user has gone when the code is accepted too late, but says so and renews the list', async () => {
  const renew = jest.fn();
  onRenewTags(renew);
  const told = jest.fn();
  addSnackbarListener(told);
  const answer = answerLater();
  const here = place({ msisdn: '41234567' });
  here.navigation.isFocused = () => false;
  const { unmount } = showVerify(here);
  fireEvent.changeText(screen.getByTestId('verificationInput'), '123456');
  fireEvent.press(screen.getByTestId('addSubscriptionVerifyButton'));
  await waitFor(() => expect(requests).toHaveLength(1));
  unmount();
  await answer();
  await waitFor(() => expect(renew.mock.calls.flat(2)).toContain('SubscriptionList'));
  expect(told.mock.calls.map(([{ message }]) => message)).toEqual([
    expect.stringMatching(/registered user of 412\s34\s567/),
  ]);
  expect(here.navigation.popToTop).not.toHaveBeenCalled();
});

it.each([
  ['here', showVerify, 'addSubscriptionVerifyButton', 'Send new one-time passcode'],
  ['in the wizard', showClaim, 'confirmCodeButton', 'Send new single-use code'],
] as const)('records both steps with a code %s', async (_place, show, confirmButton, sendNew) => {
  const record = jest.spyOn(telemetry, 'trackPerformed').mockReset();
  answerWith(() => ({ status: 500 }));
  show(place({ msisdn: '41234567' }));
  fireEvent.changeText(screen.getByTestId('verificationInput'), '123456');
  fireEvent.press(screen.getByTestId(confirmButton));
  fireEvent.press(await screen.findByText(sendNew));
  fireEvent.press(await screen.findByText('Send'));
  const features = record.mock.calls
    .map(([{ feature }]) => feature)
    .filter((feature) => /ForAdding/.test(String(feature)));
  expect(features).toEqual([
    'ConfirmedVerificationCodeForAddingSubscription',
    'SentNewVerificationCodeForAddingSubscription',
  ]);
});
