/*
 * Opens the screen over a server faked by URL and follows two cases of timing: a form that waits
 * for an answer about another plan, and a new user whom the server doesn't show yet. `answers`
 * gives the table the server replies from, and swapping `known` makes the server tell something
 * else from then on. The second test is one story whose steps build on what was verified and
 * accepted before, so they can't be reordered.
 */
import '@/session/testServer';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { AddSubscriptionVerifyScreen } from '@/features/onboarding/addSubscription/AddSubscriptionVerifyScreen';
import { useKnownUser } from '@/features/settings';
import { localizedStrings } from '@/localization';
import { noteVerifiedUser } from '@/session/accepted/verifiedUser';
import { enhancedApi } from '@/session/queries/generated/subscriptions';
import { renewTags } from '@/session/requests/changes';
import { store } from '@/session/store/store';
import { answerWith, requests, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { ChangeSubscriptionUserScreen } from './ChangeSubscriptionUserScreen';

// Stands in for native code that isn't there under Jest. Jest's Babel plugin lifts the call above
// the imports, so it takes effect before the screens are loaded.
jest.mock('react-native-webview', () => ({ WebView: () => null }));

const home = { streetAddress: 'Storgata 12', postCode: '0184', city: 'Oslo' };
const ella = { name: 'Ella Solberg', dateOfBirth: '2016-01-31', address: home };
/**
 * Its type has to count as a junior plan: for other types the screen skips the check that the
 * first test waits for.
 */
const junior = {
  id: 1003,
  msisdn: '40001003',
  subscriptionType: 'nubo',
  username: ella.name,
  status: 'active',
  isSubscriptionOwner: true,
  canBeDisplayedInPhoneBook: true,
};

/**
 * The list holds the plan twice, as 1003 and 1007, so there is another one to check. The user of
 * 1007 isn't in this table; the first test answers for it.
 */
const answers = (user: object): Record<string, unknown> => ({
  '/api/user': { fullName: 'Ingrid Solberg' },
  '/api/v2/subscriptionlist': [junior, { ...junior, id: 1007 }],
  '/api/subscriptions/1003': junior,
  '/api/subscriptions/1003/user': user,
  '/api/subscriptions/1003/user/hasconnection': false,
  '/api/v2/subscriptions/1003/user/phonebook': '"hidden"',
  '/api/customer': { legalAddress: home },
});

const route = { params: { subscriptionId: 1003 } } as never;
/**
 * Out of focus, the screen stops after the check, so no confirmation is opened in these tests.
 */
const open = () =>
  renderInNavigator(<ChangeSubscriptionUserScreen navigation={{ isFocused: () => false } as never} route={route} />);

it('locks the form while it checks whether the child has another plan', async () => {
  await signIn();
  // Replaced by the function that releases the reply about 1007. Until the test calls it, the form
  // stays in its checking state and the entries can be looked at.
  let answer = () => {};
  const known = answers(ella);
  answerWith(({ url }) =>
    url === '/api/subscriptions/1007/user'
      ? new Promise((resolve) => (answer = () => resolve({ body: ella })))
      : { body: known[url] },
  );
  open();
  // The number shows once the list of subscriptions is loaded, which the check goes through.
  await screen.findByText(/^400.01.003$/);
  const name = await screen.findByTestId('name');
  fireEvent.changeText(screen.getByTestId('address.streetAddress'), 'Havnegata 3');
  fireEvent.press(screen.getByTestId('changeSubscriptionUserSubmit'));
  // Has to come before `answer()`: until the request is made, `answer` is still the empty function
  // and would release nothing.
  await waitFor(() => expect(requests.some(({ url }) => url.includes('1007'))).toBe(true));
  const entries = [
    'name',
    'dateOfBirth',
    'address.city',
    'useCustomerAddress',
    'checkboxExcludeFromPhoneBook',
    'radioHideAddress',
  ];
  for (const entry of entries) expect(screen.getByTestId(entry)).toBeDisabled();
  answer();
  await waitFor(() => expect(name).toBeEnabled());
  screen.unmount();
});

it('names nobody before the operator shows who has just become the user', async () => {
  await signIn();
  let known = answers(ella);
  answerWith(({ url }) => ({ body: known[url] }));
  const popToTop = jest.fn();
  const navigation = { isFocused: () => true, popToTop } as never;
  renderInNavigator(<AddSubscriptionVerifyScreen navigation={navigation} route={route} />);
  fireEvent.changeText(screen.getByTestId('verificationInput'), '123456');
  fireEvent.press(screen.getByTestId('addSubscriptionVerifyButton'));
  await waitFor(() => expect(popToTop).toHaveBeenCalled());
  screen.unmount();

  // The server still answers with Ella although somebody else has just been verified. A form shown
  // now would be filled with the former user's name.
  open();
  await screen.findByText(localizedStrings.ChangeSubscriptionUser.being_registered);
  expect(screen.queryByTestId('name')).toBeNull();

  known = answers({ ...ella, name: 'Ingrid Solberg' });
  // Swapping `known` alone goes unnoticed by the open screen; renewing the tag makes it ask again.
  act(() => renewTags(['SubscriptionUser']));
  await screen.findByDisplayValue('Ingrid Solberg');
  screen.unmount();

  // The owner gives the phone back to the child a minute later: the form doesn't wait for the owner's name any more.
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const ingrid = { name: 'Ingrid Solberg' };
  const { result, unmount } = renderHook(() => useKnownUser(1003, ingrid, 'hidden'), { wrapper });
  // Accepts the child straight through the hook, without going through the form and its
  // confirmation.
  act(() => result.current.accept(ella));
  unmount();
  known = answers(ella);
  open();
  await screen.findByDisplayValue(ella.name);
  screen.unmount();

  // The owner takes the phone again at once: it has her name, not the child's.
  act(() => noteVerifiedUser(1003));
  // `{}` matches any object, so nothing is claimed about 1007 except that it's still in the list.
  expect(enhancedApi.endpoints.getV2Subscriptionlist.select()(store.getState()).data).toMatchObject([
    { username: ingrid.name },
    {},
  ]);
  known = answers(ingrid);
  open();
  await screen.findByDisplayValue(ingrid.name);
  screen.unmount();
});
