import '@/session/testServer';
import { fireEvent, screen } from '@testing-library/react-native';
import { localizedStrings } from '@/localization';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { store } from '@/session/store/store';
import { type Answer, answerWith, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { NewOwnerInitChangeOwnershipScreen } from './NewOwnerInitChangeOwnershipScreen';
import { OwnerInitChangeOwnershipScreen } from './OwnerInitChangeOwnershipScreen';

const inProgress = /A change of ownership has already been requested/;

it.each([
  ['user', NewOwnerInitChangeOwnershipScreen, { isSubscriptionUser: true }],
  ['owner', OwnerInitChangeOwnershipScreen, { isSubscriptionOwner: true }],
])('tells the %s nothing of the subscription that was chosen before', async (_, Screen, role) => {
  await signIn();
  store.dispatch(selfServiceApi.util.resetApiState());
  const subscriptions = [
    { id: 1, msisdn: '41234567', username: 'Kari', status: 'active', ...role },
    { id: 2, msisdn: '92345678', username: 'Ola', status: 'active', ...role },
  ];
  const never = new Promise<Answer>(() => {});
  answerWith(({ url }) => {
    if (url.includes('changeownership/1')) return { body: { isInProgress: true } };
    if (url.includes('changeownership/2')) return never;
    return { body: url.endsWith('/subscriptionlist') ? subscriptions : {} };
  });
  renderInNavigator(<Screen navigation={{} as never} />);
  fireEvent.press(await screen.findByRole('button', { name: 'Kari, 412 34 567' }));
  await screen.findByText(inProgress);
  fireEvent.press(screen.getByHintText(localizedStrings.ModalSubscriptionPicker.navigation_title_button_hint));
  fireEvent.press(await screen.findByRole('button', { name: 'Ola, 923 45 678' }));
  expect(screen.queryByText(inProgress)).toBeNull();
  screen.unmount();
});

it.each([
  ['her number', '41234567', localizedStrings.NewOwnerChangeOwnership.subscriptionInfoTitle],
  ["somebody else's", '92345678', inProgress],
])('shows a user what the owner has offered to %s', async (_, newOwnerMsisdn, shown) => {
  await signIn();
  store.dispatch(selfServiceApi.util.resetApiState());
  const transfer = { isInProgress: true, type: 'merge', status: 'initialized', newOwnerMsisdn };
  const subscription = { id: 3, msisdn: '41234567', status: 'active', isSubscriptionUser: true };
  answerWith(({ url }) => {
    if (url.includes('changeownership')) return { body: transfer };
    return { body: url.endsWith('/subscriptionlist') ? [subscription] : {} };
  });
  renderInNavigator(<NewOwnerInitChangeOwnershipScreen navigation={{} as never} />);
  await screen.findByText(shown);
  screen.unmount();
});
