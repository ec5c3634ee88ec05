import '../../../session/testServer';
import { fireEvent, screen } from '@testing-library/react-native';
import { localizedStrings } from '../../../localization';
import { type Answer, answerWith, signIn } from '../../../session/testServer';
import { renderInNavigator } from '../../../ui/testScreen';
import { ChangeSubscriptionDetailScreen } from './ChangeSubscriptionDetailScreen';
import { ChangeSubscriptionScreen } from './ChangeSubscriptionScreen';
import { hasSimBinding } from './planRequests';

beforeAll(() => signIn());

const price = { includingVAT: 329, excludingVAT: 263, vatPercentage: 25 };
const plan = { id: '15', name: 'Tavik 15 GB', offeringType: 'regular', price, changeInfo: { canChange: 'allowed' } };
const subscription = { id: 7, msisdn: '40001001', name: 'Tavik 10 GB', status: 'active' };
const tip = {
  personalizedTipId: 1,
  toOfferingId: 15,
  offeringName: plan.name,
  monthlyFee: price,
  suggestionId: 'more',
};

/** By the ends of addresses. The operator has nothing to tell of anything else. */
function answer(answers: Record<string, Answer | Promise<Answer>>) {
  const all = { subscriptionlist: { body: [subscription] }, subscriptionofferings: { body: [plan] }, ...answers };
  answerWith(({ url }) => {
    const path = url.replace(/\?.*/, '').toLowerCase();
    return Object.entries(all).find(([end]) => path.endsWith(end))?.[1] ?? { body: null };
  });
}

const navigation = { addListener: () => () => {} } as never;

const never = new Promise<Answer>(() => {});

it.each<[string, Answer | Promise<Answer>, boolean]>([
  ['with the tip', { body: tip }, true],
  ['without the tip for a plan that is not among them', { body: { ...tip, toOfferingId: 16 } }, false],
  ['without waiting for the tip', never, false],
])('shows the plans when nothing is known of an agreement, %s', async (_name, tipAnswer, hasTip) => {
  const wordsOfEditors = never;
  answer({
    personalizedtips: tipAnswer,
    simbindingagreement: never,
    'subscriptions/7': { body: subscription },
    'query/development': wordsOfEditors,
  });
  renderInNavigator(
    <ChangeSubscriptionScreen navigation={navigation} route={{ params: { subscriptionId: 7 } } as never} />,
  );
  await screen.findByText(plan.name);
  expect(screen.queryAllByRole('progressbar')).toHaveLength(hasTip ? 1 : 0);
});

it('shows a plan without waiting for the customer, and after a failure once it is asked to', async () => {
  answer({ 'api/customer': new Promise(() => {}), '/costs': { status: 500 } });
  const route = { params: { subscriptionId: 7, offeringId: 15 } } as never;
  renderInNavigator(<ChangeSubscriptionDetailScreen navigation={navigation} route={route} />);
  const retry = await screen.findByText(localizedStrings.Commons.try_again);
  expect(screen.getByText(localizedStrings.Errors.server_error)).toBeOnTheScreen();

  answer({ 'subscriptionofferings/15': { body: plan } });
  fireEvent.press(retry);
  expect(await screen.findByTestId('orderSubButton')).toBeEnabled();
});

it.each([
  [404, false],
  [500, 'not known'],
])('reads %d, asked about an agreement, as %s', async (status, expected) => {
  answer({ simbindingagreement: { status } });
  expect(await hasSimBinding(8).catch(() => 'not known')).toBe(expected);
});
