import '@/session/testServer';
import { screen, waitFor } from '@testing-library/react-native';
import { noteAccepted } from '@/session/accepted/useAccepted';
import { logOutSuccess } from '@/session/login/login';
import { persistor, store } from '@/session/store/store';
import { type Answer, answerWith, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { DataRoamingPackagesScreen } from './DataRoamingPackagesScreen';

jest.mock('react-native-webview', () => ({}));

const price = { includingVAT: 99, excludingVAT: 79.2, vatPercentage: 25 };
const packages = [{ id: 9101, name: 'USA', sanityId: 'usa', validityPeriodInDays: 30, canOrder: 'allowed', price }];
const content = { orderableContents: [{ sanityIds: ['usa'] }], components: null };
const barred = { description: 'Data abroad is barred.', actionText: 'Change it', actionType: 'services' };

it.each<[string, Answer, boolean]>([
  ['until the customer is told that it is barred', { body: barred }, true],
  ['until the check has failed', { status: 500 }, false],
  [
    'until it is known that only a limit bars it, which was just raised',
    { body: { ...barred, actionType: 'billShock' } },
    false,
  ],
])('sells nothing %s', async (_, verdict, isTold) => {
  await persistor.restored;
  await store.dispatch(logOutSuccess({ triggerLogin: false }));
  await signIn();
  noteAccepted('permanentLimit 1', 0, 500);
  let check = (_verdict: Answer) => {};
  const checked = new Promise<Answer>((resolve) => {
    check = resolve;
  });
  answerWith(({ url }) => {
    if (url.startsWith('/cms')) return { body: { result: content } };
    if (url.includes('checkservices')) return checked;
    if (url.endsWith('subscriptionlist'))
      return { body: [{ id: 1, isSupportedBySelfService: true, status: 'active' }] };
    return { body: /dataRoamingPackages$/i.test(url) ? packages : { canBuyDataRoamingPackage: true } };
  });
  renderInNavigator(<DataRoamingPackagesScreen navigation={{} as never} />);
  expect(await screen.findByTestId('9101')).toBeDisabled();
  check(verdict);
  await waitFor(() => expect(screen.getByTestId('9101')).toBeEnabled());
  expect(screen.queryAllByText(barred.description)).toHaveLength(isTold ? 1 : 0);
  screen.unmount();
});
