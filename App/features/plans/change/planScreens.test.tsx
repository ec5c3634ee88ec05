/*
 * Renders the screens that lead to another plan, lets a fake operator answer their requests, and
 * checks what the customer reads and can press. `answer` sets the replies by the ends of
 * addresses, the screen is rendered with hand-made route parameters, and the test waits for a text
 * or a button before it looks at the rest. The session and the store are shared between the tests,
 * so those that need fresh records reset the API state before they render.
 */
import '@/session/testServer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { provideRouteOpener } from '@/foundation/navigation';
import { localizedStrings } from '@/localization';
import { loginSuccess } from '@/session/login/login';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { store } from '@/session/store/store';
import { type Answer, answerWith, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { OfferingItem } from '../offerings/OfferingItem';
import { TierSelector } from '../offerings/TierSelector';
import { ChangeSubscriptionDetailScreen } from './ChangeSubscriptionDetailScreen';
import { ChangeSubscriptionScreen } from './ChangeSubscriptionScreen';
import { ChangeSubscriptionSelectTierScreen } from './ChangeSubscriptionSelectTierScreen';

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

/** Gives the answers by the ends of addresses. To all other requests the operator sends an empty answer. */
function answer(answers: Record<string, Answer | Promise<Answer>>) {
  // The given answers come last, so one with the same key replaces the default.
  const all = { subscriptionlist: { body: [subscription] }, subscriptionofferings: { body: [plan] }, ...answers };
  answerWith(({ url }) => {
    // The query is cut off and the path put in lower case, so the keys given to `answer` have to
    // be in lower case as well. A path that ends in `subscriptionofferings/15` doesn't match the
    // key `subscriptionofferings` and needs one of its own.
    const path = url.replace(/\?.*/, '').toLowerCase();
    return Object.entries(all).find(([end]) => path.endsWith(end))?.[1] ?? { body: null };
  });
}

/**
 * `addListener` has to return a function, as the real one returns its unsubscriber. There is no
 * `setParams` here; tests in which a choice is kept in the route add it.
 */
const navigation = { addListener: () => () => {} } as never;

/**
 * Never settles, so a request that gets it stays under way for as long as the test runs.
 */
const never = new Promise<Answer>(() => {});

it('warns of a breakage fee when nobody tells whether it is that of an annual agreement', async () => {
  // The check of the annual agreement fails while the end of the commitment is known. The page
  // then has to warn of the fee rather than keep silent.
  answer({
    commitmentperiod: { body: '"2027-05-01"' },
    simbindingagreement: { status: 500 },
    'subscriptions/7': { body: subscription },
  });
  renderInNavigator(
    <ChangeSubscriptionScreen navigation={navigation} route={{ params: { subscriptionId: 7 } } as never} />,
  );
  expect(await screen.findByText(/has contract period until .* you will have to pay a breakage fee/)).toBeOnTheScreen();
});

// The second tip points to plan 16, but the list holds only plan 15. In the third row the tip
// never arrives, and the plans have to appear all the same.
it.each<[string, Answer | Promise<Answer>, boolean]>([
  ['with the tip', { body: tip }, true],
  ['without the tip for a plan that is not among them', { body: { ...tip, toOfferingId: 16 } }, false],
  ['without waiting long for the tip', never, false],
])('shows the plans when nothing is known of an agreement, %s', async (_name, tipAnswer, hasTip) => {
  // Has to come before rendering, so that the waits the screen starts run on the fake clock.
  jest.useFakeTimers();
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
  // The wait is longer than the default of the library, since the screen first gives the
  // unanswered requests some time.
  await screen.findByText(plan.name, undefined, { timeout: 6000 });
  // The words of the editors never arrive, so a tip that is shown keeps its progress bar. Its
  // presence tells that the tip is there.
  expect(screen.queryAllByRole('progressbar')).toHaveLength(hasTip ? 1 : 0);
  // Otherwise, what the store has put off with the fake timers would never run.
  act(() => jest.runOnlyPendingTimers());
  // Only after the pending timers have run, and needed so that the later tests wait in real time.
  jest.useRealTimers();
});

it('shows a plan without waiting for the record of the customer, and after a failure when she retries', async () => {
  // Only the costs fail; the record of the customer stays pending throughout. An error on the page
  // therefore shows that it didn't wait for that record.
  answer({ 'api/customer': new Promise(() => {}), '/costs': { status: 500 } });
  // Without `changeToOffering`, the plan is looked up in the list by its id. The number 15 finds
  // the plan with the id '15', because the lookup turns it into a string.
  const route = { params: { subscriptionId: 7, offeringId: 15 } } as never;
  renderInNavigator(<ChangeSubscriptionDetailScreen navigation={navigation} route={route} />);
  const retry = await screen.findByText(localizedStrings.Commons.try_again);
  expect(screen.getByText(localizedStrings.Errors.server_error)).toBeOnTheScreen();

  // Leaves out `/costs`, which now gets the empty answer instead of the failure. A plan can be
  // shown without known costs, so the retry succeeds.
  answer({ 'subscriptionofferings/15': { body: plan } });
  fireEvent.press(retry);
  expect(await screen.findByTestId('orderSubButton')).toBeEnabled();
});

const { changeEndsFamily } = localizedStrings.Family.stateChange;
/**
 * The discount of 50 brings the plan from 329 down to 279, which the test of the monthly costs
 * relies on.
 */
const agreement = {
  capability: 'simBindingAgreement',
  activationId: '15-ARS',
  properties: [{ key: 'discountIncludingVAT', value: '50' }],
};

// Only an unanswered check holds the button back, and only for an owner. A failed check counts as
// no warning, and a warning informs without closing the way.
it.each<[string, boolean, Answer | Promise<Answer>, { isBusy: boolean; isWarned: boolean }]>([
  ['is open after a check that failed', true, { status: 500 }, { isBusy: false, isWarned: false }],
  [
    'is open after a warning',
    true,
    { body: { familyChangeState: 'stopsBeingAFamily' } },
    { isBusy: false, isWarned: true },
  ],
  ['is open at once where nothing is checked', false, never, { isBusy: false, isWarned: false }],
  ["waits while an owner's family is checked", true, never, { isBusy: true, isWarned: false }],
])('the way to another plan %s', async (_name, isSubscriptionOwner, check, { isBusy, isWarned }) => {
  answer({
    subscriptionlist: { body: [{ ...subscription, isSubscriptionOwner }] },
    'subscriptionofferings/15': { body: plan },
    'check-new-state': check,
  });
  // The rows differ in `isSubscriptionOwner`. A subscription list cached by an earlier row would
  // give the wrong owner.
  store.dispatch(selfServiceApi.util.resetApiState());
  renderInNavigator(
    <ChangeSubscriptionDetailScreen
      navigation={navigation}
      route={{ params: { subscriptionId: 7, changeToOffering: plan } } as never}
    />,
  );
  await screen.findByTestId('orderSubButton');
  // Looks the button up anew at each call, so that the retries of `waitFor` see its present state.
  const button = () => expect(screen.getByTestId('orderSubButton'));
  await waitFor(() => (isBusy ? button().toBeBusy() : button().toBeEnabled()));
  expect(screen.queryAllByText(changeEndsFamily)).toHaveLength(isWarned ? 1 : 0);
});

/** Keeps its parameters, as a navigator does. */
function PlanPage() {
  const [params, setParams] = useState<object>({ subscriptionId: 7, changeToOffering: plan });
  // Merges the change into the earlier parameters, so a choice such as `withSimBinding` is added
  // while the subscription and the plan stay.
  const change = (changed: object) => setParams({ ...params, ...changed });
  return (
    <ChangeSubscriptionDetailScreen
      navigation={Object.assign({ setParams: change }, navigation)}
      route={{ params } as never}
    />
  );
}

// The base price of 649 must not appear. The list shows the plan's own price of 329, and the
// chosen tier adds its 110, which makes 439.
it('tells what a plan with tiers costs in its campaign, in the list and with a tier', () => {
  const tier = { id: '1', name: 'Premium', priceInformation: { price: { ...price, includingVAT: 110 } } };
  const bundleInfo = {
    basePrice: { ...price, includingVAT: 649 },
    subscriptionServiceOfferings: [{ type: 'tiered', name: 'Netflix', subscriptionServiceOfferings: [tier] }],
  };
  const offering = { ...plan, bundleInfo } as never;
  renderInNavigator(
    <>
      <OfferingItem offering={offering} offeringSelected={() => {}} />
      <TierSelector offering={offering} gotoNext={() => {}} nextButtonText="Next" />
    </>,
  );
  expect(screen.getByText(/^From 329\skr/)).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('tier_1'));
  expect(screen.getByText(/^439\skr/)).toBeOnTheScreen();
});

// A cost for a service is no cost of the plan, so the second row has as little to compare with as
// the first.
it.each<[string, unknown]>([
  ['nothing', null],
  ['no plan', [{ category: 'service', recurrenceType: 'monthly', servicePrice: price }]],
])('compares a plan with no other when the costs tell of %s', async (_name, costs) => {
  answer({ costs: { body: costs }, 'subscriptionofferings/15': { body: plan } });
  renderInNavigator(<PlanPage />);
  await screen.findByTestId('orderSubButton');
  // Means something only after the order button has appeared; before that, the text would be
  // missing in any case.
  expect(screen.queryByText(/your.*monthly costs/)).toBeNull();
});

const { ChangeSubscription: texts, OTP } = localizedStrings;
const refused = (canChange: string) => ({ ...plan, changeInfo: { canChange } });

// The route still carries the plan as allowed, while the operator's newer answer refuses it. The
// newer answer has to win.
it('lets nobody order what has been refused since the list was loaded', async () => {
  answer({ 'subscriptionofferings/15': { body: refused('insufficientRemainingCredit') } });
  renderInNavigator(<PlanPage />);
  expect(await screen.findByText(texts.not_enough_credit)).toBeOnTheScreen();
  expect(screen.getByTestId('orderSubButton')).toBeDisabled();
});

// With an end date, the first three statuses lead to the same message about that date. Without
// one, "terminating" is named as a status, and "undoTerminatePending" is reported as a pending
// change even though it has a date.
it.each([
  ['active', '2027-05-01', texts.subscription_is_terminated('2027-05-01')],
  ['terminating', '2027-05-01', texts.subscription_is_terminated('2027-05-01')],
  ['terminatePending', '2027-05-01', texts.subscription_is_terminated('2027-05-01')],
  ['terminating', undefined, /the status "terminating"/],
  ['undoTerminatePending', '2027-05-01', /the status "pending change"/],
  ['assigning', undefined, /the status "assigning"/],
  ['changePending', undefined, texts.conflict],
  ['suspended', undefined, texts.invalid_subscription],
])('says the same of a subscription "%s" until %s in the list and with each plan', async (status, end, text) => {
  const offering = refused('invalidSubscriptionStatus');
  const record = { ...subscription, status, subscriptionEndDate: end };
  answer({
    subscriptionlist: { body: [record] },
    subscriptionofferings: { body: [offering] },
    'subscriptionofferings/15': { body: offering },
    'subscriptions/7': { body: record },
  });
  store.dispatch(selfServiceApi.util.resetApiState());
  const route = { params: { subscriptionId: 7, changeToOffering: offering } } as never;
  renderInNavigator(
    <>
      <ChangeSubscriptionScreen navigation={navigation} route={route} />
      <ChangeSubscriptionDetailScreen navigation={navigation} route={route} />
    </>,
  );
  // Both screens are rendered together, so two matches mean one message in each. A different
  // wording in either would leave only one.
  await waitFor(() => expect(screen.getAllByText(text)).toHaveLength(2));
  expect(screen.queryByText(texts.error)).toBeNull();
});

// A login can help only where the role is missing. For a subscription that is ending, the one-time
// code makes no difference, so the reason is given instead.
it.each([
  ['offers a login to whoever came with a one-time code, who may be the owner', {}, 'missingRole', OTP.go_to_login],
  [
    'offers no login that would change nothing',
    { status: 'terminating', subscriptionEndDate: '2027-05-01' },
    'invalidSubscriptionStatus',
    texts.subscription_is_terminated('2027-05-01'),
  ],
])('%s', async (_, more, verdict, text) => {
  const login = { shouldStartOnboardingWizard: false, numberOfOccurrencesOfPasswordInDataBreach: 0 };
  // Has to come before rendering, for the screens are to meet a session that began with a one-time
  // code.
  await store.dispatch(loginSuccess({ ...login, isOtpLogin: true }));
  const record = { ...subscription, ...more };
  answer({
    subscriptionlist: { body: [record] },
    subscriptionofferings: { body: [refused(verdict)] },
    'subscriptionofferings/15': { body: refused(verdict) },
    'subscriptions/7': { body: record },
    'below-age-16': { body: false },
    'api/customer': { status: 403 },
  });
  store.dispatch(selfServiceApi.util.resetApiState());
  const route = { params: { subscriptionId: 7, changeToOffering: refused(verdict) } } as never;
  renderInNavigator(
    <>
      <ChangeSubscriptionScreen navigation={navigation} route={route} />
      <ChangeSubscriptionDetailScreen navigation={navigation} route={route} />
    </>,
  );
  await waitFor(() => expect(screen.getAllByText(text)).toHaveLength(2));
  // The second row expects none, which makes sure that the login isn't offered beside the reason.
  expect(screen.queryAllByText(OTP.go_to_login)).toHaveLength(text === OTP.go_to_login ? 2 : 0);
  expect(screen.queryByText(texts.not_owner)).toBeNull();
  // A refusal noted here would bring up a dialog over both pages, and closing that would leave them.
  expect(store.getState().forbiddenNetworkError.forbiddenType).toBeNull();
  // Takes the pages away before the session changes, so that they don't react to the new login.
  screen.unmount();
  // The store outlives the test, and the ones that follow expect an ordinary login.
  await store.dispatch(loginSuccess({ ...login, isOtpLogin: false }));
});

// The present plan costs 279 and the new one 329, an increase of 50. The agreement takes off 50,
// so after the choice nothing changes. `PlanPage` is needed here because the choice is kept in the
// route parameters.
it('counts the discount of the chosen annual agreement into the change of the monthly costs', async () => {
  const cost = { category: 'aboType', recurrenceType: 'monthly', servicePrice: { ...price, includingVAT: 279 } };
  const withAgreement = { ...plan, capabilitiesInfo: { offeringCapabilities: [agreement] } };
  answer({ costs: { body: [cost] }, 'subscriptionofferings/15': { body: withAgreement } });
  renderInNavigator(<PlanPage />);
  await screen.findByText(/will increase your monthly costs by 50 kr/);
  fireEvent.press(await screen.findByText(/^With Ravizared 279/));
  expect(screen.getByText(/you'll keep your current monthly costs/)).toBeOnTheScreen();
});

// The plan's own price of 329 holds during the campaign; the 429 must be announced for the time
// after its 3 months.
it('tells what a plan costs after its campaign', async () => {
  const monthlyFeeAfterCampaign = { ...price, includingVAT: 429 };
  const campaignInfo = { isCampaign: true, campaignPeriodMonths: 3, monthlyFeeAfterCampaign };
  answer({ 'subscriptionofferings/15': { body: { ...plan, campaignInfo } } });
  renderInNavigator(<PlanPage />);
  expect(await screen.findByText(/After 3 months the price will be 429\skr per month/)).toBeOnTheScreen();
});

it('goes on to order a tier at the current price, which its page shows', async () => {
  const tier = { id: '1', name: 'Premium', priceInformation: { price: { ...price, includingVAT: 110 } } };
  const bundleInfo = { subscriptionServiceOfferings: [{ type: 'tiered', subscriptionServiceOfferings: [tier] }] };
  // The operator's plan costs 349, while the route below carries the same plan at 329. The two
  // prices tell which one the page uses.
  const changeToOffering = { ...plan, price: { ...price, includingVAT: 349 }, bundleInfo };
  answer({ 'subscriptionofferings/15': { body: changeToOffering } });
  store.dispatch(selfServiceApi.util.resetApiState());
  const open = jest.fn(() => true);
  provideRouteOpener(open);
  const route = { params: { subscription, changeToOffering: { ...plan, bundleInfo } } } as never;
  const screens = Object.assign({ setParams: () => {} }, navigation);
  renderInNavigator(<ChangeSubscriptionSelectTierScreen navigation={screens} route={route} />);
  fireEvent.press(await screen.findByTestId('tier_1'));
  // Only the current price gives 459, as 349 and 110; the one from the route would give 439.
  // Waiting for it ensures that the button is pressed after the new plan has arrived.
  await screen.findByText(/^459\skr/);
  fireEvent.press(screen.getByTestId('changeSubTier'));
  // `changeToOffering` is compared in full, including the 349, while other parameters are left
  // open.
  expect(open).toHaveBeenCalledWith('ChangeSubscriptionConfirm', expect.objectContaining({ changeToOffering }));
});
