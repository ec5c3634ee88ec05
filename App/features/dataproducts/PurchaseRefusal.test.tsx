import '@/session/testServer';
import { screen } from '@testing-library/react-native';
import type { SubscriptionListItem } from '@/foundation/records';
import type { Permission } from '@/foundation/vocabulary';
import { loginSuccess } from '@/session/login/login';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { enhancedApi } from '@/session/queries/generated/subscriptions';
import { persistor, store } from '@/session/store/store';
import { answerWith, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { getCommonRefusal, PurchaseRefusal } from './PurchaseRefusal';

jest.mock('react-native-webview', () => ({}));

const login = { shouldStartOnboardingWizard: false, numberOfOccurrencesOfPasswordInDataBreach: 0 };

type Case = [name: string, record: Partial<SubscriptionListItem>, Permission, text: string | RegExp, isOtp?: boolean];

it.each<Case>([
  ['the owner', {}, 'missingRole', /^Only the owner/],
  ['the administrators of a company', { isBusinessSubscription: true }, 'missingRole', /administrator.*\(Mona Dahl\)$/],
  ['the login that may do more', {}, 'missingRole', /when logged in with SMS code$/, true],
  ['no login where priority refuses', {}, 'cannotChangePrioritySubscription', 'Too little', true],
  ['no administrator where none is missing', { isBusinessSubscription: true }, 'notAllowed', 'Too little', true],
  ['the status on the way out', { status: 'terminating' }, 'invalidSubscriptionStatus', /the status "terminating"/],
  ['the change that is on its way', { status: 'changePending' }, 'invalidSubscriptionStatus', /"pending change"/],
  ['who can reopen it', { status: 'frozen', isSubscriptionOwner: true }, 'missingRole', /until you reopen/],
  ['nothing of a status that is no reason', { status: 'terminating' }, 'insufficientRemainingCredit', 'Too little'],
  ["the page's own reason to an owner", { isSubscriptionOwner: true }, 'missingRole', 'Too little'],
])('names %s', async (_, record, verdict, text, isOtpLogin = false) => {
  await persistor.restored;
  await signIn();
  store.dispatch(selfServiceApi.util.resetApiState());
  store.dispatch(loginSuccess({ ...login, isOtpLogin }));
  const subscription = { id: 1, status: 'active', ...record } as SubscriptionListItem;
  answerWith(({ url }) => {
    if (/subscriptionlist$/i.test(url)) return { body: [subscription] };
    return { body: url.endsWith('administrators') ? [{ name: 'Mona Dahl' }] : false };
  });
  // Whether a login is offered is known from the start.
  const { upsertQueryData } = enhancedApi.util;
  await store.dispatch(upsertQueryData('getV2Subscriptionlist', undefined, [subscription]));
  await store.dispatch(upsertQueryData('getSubscriptionsBySubscriptionIdUserBelowAge16', 1, false));
  const about = isOtpLogin ? 'voice_packages' : 'top_ups';
  renderInNavigator(<PurchaseRefusal about={about} subscription={subscription} verdict={verdict} text="Too little" />);
  expect(await screen.findByText(text)).toBeOnTheScreen();
  screen.unmount();
});

it.each<[Permission[], Permission | undefined]>([
  [['allowed', 'allowed'], undefined],
  [['missingRole', 'allowed'], undefined],
  [['missingRole', 'invalidSubscriptionStatus'], undefined],
  [['missingRole', 'missingRole'], 'missingRole'],
  [[], undefined],
])('finds in %j the refusal %s', (verdicts, refusal) => {
  expect(getCommonRefusal(verdicts)).toBe(refusal);
});
