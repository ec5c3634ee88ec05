import '@/session/testServer';
import { screen } from '@testing-library/react-native';
import { localizedStrings } from '@/localization';
import { logOutSuccess } from '@/session/login/login';
import { addNewUnfreezeOrder } from '@/session/state/subscriptionList';
import { store } from '@/session/store/store';
import { answerWith, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { UnfreezeScreen } from './UnfreezeScreen';

const { SubscriptionDetails, UnfreezeScreen: texts, Commons } = localizedStrings;
const frozen = { id: 1001, msisdn: '40001001', status: 'frozen', isSubscriptionOwner: true, ownername: 'Kari' };

it.each<[string, object | undefined, boolean, string | RegExp]>([
  ['the owner of a frozen subscription', {}, false, texts.reopen],
  ['whoever only uses it', { isSubscriptionOwner: false }, false, texts.ownersOnly('Kari')],
  ['an owner who has just reopened it', {}, true, SubscriptionDetails.inactive.in_unfreeze_order],
  ['an owner whose subscription is open again', { status: 'active' }, true, texts.isOpen],
  ['somebody whose subscription is blocked', { status: 'lostStolenFrozen' }, false, /contact customer service/],
  ['a company', { isBusinessSubscription: true }, false, /contact customer service/],
  ['somebody whose subscriptions don’t come', undefined, false, Commons.try_again],
])('tells %s what is true', async (_, record, isOrdered, told) => {
  await signIn();
  answerWith(() => (record ? { body: [{ ...frozen, ...record }] } : { status: 500 }));
  if (isOrdered) store.dispatch(addNewUnfreezeOrder(1001));
  const route = { params: { subscriptionId: 1001 } };
  renderInNavigator(<UnfreezeScreen navigation={{} as never} route={route as never} />);
  await screen.findByText(told);
  screen.unmount();
  await store.dispatch(logOutSuccess({ triggerLogin: false }));
});
