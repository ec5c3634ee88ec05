import '@/session/testServer';
import { screen, waitFor } from '@testing-library/react-native';
import { loginSuccess } from '@/session/login/login';
import { enhancedApi, type OvrinProduct } from '@/session/queries/generated/subscriptions';
import { persistor, store } from '@/session/store/store';
import { answerWith, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { OvrinScreen } from './OvrinScreen';

jest.mock('react-native-webview', () => ({}));

const block = { _type: 'block', children: [{ _type: 'span', text: 'Your data is free' }] };
const content = { productContent: { description: { en: [block] }, buttonLabel: { en: 'Deactivate' } } };
const login = { shouldStartOnboardingWizard: false, numberOfOccurrencesOfPasswordInDataBreach: 0 };

it.each<[string, Partial<OvrinProduct>, string[]]>([
  ['promises free data', {}, ['Active', 'Your data is free', 'Deactivate']],
  ['promises nothing in any other state, and can be ended', { productState: 'barred' }, ['Deactivate']],
  [
    'leads whoever came with a one-time code to a login that may end it',
    { canCancel: 'missingRole' },
    ['Active', 'Your data is free', 'Go to login', 'Deactivate'],
  ],
  [
    'offers no login where priority keeps it from being ended',
    { canCancel: 'cannotChangePrioritySubscription' },
    [
      'Active',
      'Your data is free',
      'You cannot change this, because you have Sovari. Please contact customer support',
      'Deactivate',
    ],
  ],
])('%s', async (_, record, texts) => {
  await persistor.restored;
  await signIn();
  store.dispatch(loginSuccess({ ...login, isOtpLogin: record.canCancel !== undefined }));
  const product = { sanityId: 'ovrin', productState: 'active', canCancel: 'allowed', priceInformation: {}, ...record };
  answerWith(({ url }) => {
    if (url.startsWith('/cms')) return { body: { result: content } };
    if (/subscriptionlist$/i.test(url)) return { body: [{ id: 1, isSupportedBySelfService: true, status: 'active' }] };
    return { body: url.endsWith('/ovrin') ? { product } : false };
  });
  await store.dispatch(enhancedApi.util.upsertQueryData('getSubscriptionsBySubscriptionIdUserBelowAge16', 1, false));
  renderInNavigator(<OvrinScreen navigation={{} as never} />);
  const known = /^(Active|Your data is free|Go to login|Deactivate|You cannot .*)$/;
  const seen = () => screen.getAllByText(known).map(({ props }) => [props.children].flat().join(''));
  await waitFor(() => expect(seen()).toEqual(texts));
  screen.unmount();
});
