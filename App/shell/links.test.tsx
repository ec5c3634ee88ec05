import '@/session/testServer';
import { act, waitFor } from '@testing-library/react-native';
import { Linking, Text } from 'react-native';
import { navigationRef, openRoute } from '@/foundation/navigation';
import { addSnackbarListener } from '@/foundation/snackbar';
import { telemetry } from '@/foundation/telemetry';
import { localizedStrings } from '@/localization';
import { heldLink } from '@/platform/incomingLinks';
import { JsonStorage, lastVisitedShopCampaignKey } from '@/platform/localStorage';
import { routes } from '@/routes';
import { isLoggingOut, loginSuccess, logOutError, logOutSuccess } from '@/session/login/login';
import { ApiTokens } from '@/session/login/tokens';
import { enhancedApi, type SubscriptionListItem } from '@/session/queries/generated/subscriptions';
import { SUBSCRIPTIONS_LIST } from '@/session/requests/actionTypes';
import { dispatch, persistor, store } from '@/session/store/store';
import { answerWith } from '@/session/testServer';
import { renderScreen } from '@/ui/testScreen';
import { provideRoutes } from './appRoutes';
import { checkDeferredDeepLink, handleDelayedDeepLink } from './links';
import { findLinkTarget, readLink } from './linkTarget';
import { handlePushNotificationAction } from './push';
import { Root } from './Root';
import type { RouteTable } from './routes';

const web = 'https://app.tavik.example/';

const target = (link: string) => {
  const address = readLink(link);
  return address && findLinkTarget(address);
};

describe('the way from a link to a route', () => {
  beforeAll(() => provideRoutes(routes));

  it.each([
    ['products/offerings/faq?questionName=eSIM', 'NewSubSaleStack', 'FaqScreen', { questionName: 'eSIM' }],
    ['feed', 'FeedTab', 'Feed'],
    ['products/topups?subscriptionId=12', 'FeedTab', 'Subscription.Details.TopUp', { subscriptionId: 12 }],
    ['products/ovrin', 'FeedTab', 'OvrinScreen'],
    ['services/vas', 'FeedTab', 'VasDetailScreen'],
    [
      'abonnement/123/tjenester/456/aktivering',
      'FeedTab',
      'SubscriptionServiceScreen',
      { subscriptionId: 123, subscriptionServiceId: '456' },
    ],
    ['products/offerings', 'FeedTab', 'AddSubscriptionScreen'],
    ['products/offerings/change', 'FeedTab', 'ChangeSubscription'],
    ['services/gifting', 'FeedTab', 'Gifting'],
    ['services/gifting-request?subscriptionId=12', 'FeedTab', 'GiftingRequest', { subscriptionId: 12 }],
    ['services/gifting-reply?requesterMsisdn=4790000001', 'FeedTab', 'GiftingReply', { requesterMsisdn: '4790000001' }],
    ['products/pilvo', 'FeedTab', 'PilvoGiftingScreen'],
    ['settings/services', 'FeedTab', 'SubscriptionSettings'],
    ['settings/barring', 'FeedTab', 'SubscriptionBarring'],
    [
      'usage/widget/subscription?subscriptionId=12&isWidgetSource=true',
      'FeedTab',
      'UsageDetails',
      { subscriptionId: 12, isWidgetSource: 'true' },
    ],
    ['products/dataroamingpackages', 'FeedTab', 'Subscription.Details.DataRoamingPackages'],
    ['products/voiceroamingpackage', 'FeedTab', 'Subscription.Details.VoiceRoamingPackages'],
    ['settings/sim', 'FeedTab', 'Subscription.Details.SimCards'],
    ['products/simbinding', 'FeedTab', 'SimBinding'],
    [
      'subscriptions/change-ownership?subscriptionId=12',
      'FeedTab',
      'Subscription.NewOwnerApproveChangeOwnership',
      { subscriptionId: 12 },
    ],
    ['subscriptions/change-ownership/split', 'FeedTab', 'Subscription.NewOwnerInitChangeOwnership'],
    ['subscriptions/change-ownership/merge', 'FeedTab', 'Subscription.OwnerInitChangeOwnership'],
    ['subscriptions/tavikjunior', 'FeedTab', 'TavikJuniorScreen'],
    ['invoices', 'InvoicesTab', 'Invoices'],
    [
      'invoices/details?documentId=7&paymentSucceeded=true',
      'InvoicesTab',
      'InvoiceDetailsScreen',
      { documentId: '7', paymentSucceeded: true },
    ],
    ['settings', 'ProfileTab', 'Profile'],
    ['settings/widget', 'ProfileTab', 'WidgetSettings'],
    ['settings/contact-phone-number', 'ProfileTab', 'ChangeContactNumber'],
    ['settings/consents', 'ProfileTab', 'Consents'],
    ['settings/reservations', 'ProfileTab', 'Reservations'],
  ])('%s opens in %s the route %s', (path, stack, name, ...[params]) => {
    expect(target(web + path)).toMatchObject({ stack, name, ...(params && { params }) });
    expect(target(`tavik://app.tavik.example//${path.replace('/', '//')}`)).toEqual(target(web + path));
  });

  it.each([
    ['products/topups?subscriptionId=12abc', undefined],
    ['products/topups?subscriptionId=-1', undefined],
    ['products/topups?subscriptionId=99999999999999999999', undefined],
    ['abonnement/1e3/tjenester/456/aktivering', { subscriptionServiceId: '456' }],
    ['invoices/details?paymentSucceeded=yes', { paymentSucceeded: false }],
    ['products/ovrin?valueOf=1', { valueOf: '1' }],
    ['products/ovrin?__proto__=1', Object.fromEntries([['__proto__', '1']])],
    ['abonnement/1/tjenester/%E0%A4%A/aktivering', { subscriptionId: 1, subscriptionServiceId: '%E0%A4%A' }],
  ])('takes from %s only what can be read', (path, params) => {
    expect(target(web + path)?.params).toEqual(params);
  });

  it.each([
    'https://elsewhere.example/feed',
    'https://app.tavik.example@elsewhere.example/feed',
    'https://app.tavik.example.elsewhere.example/feed',
    'http://app.tavik.example/feed',
    'javascript:feed',
    'feed',
    'tavik://login/callback?code=1',
    'tavik://logout/callback',
    `${web}login/callback?code=1`,
  ])('does not answer to %s', (link) => {
    expect(readLink(link)).toBeUndefined();
  });

  it.each(['tavik://feed', web, `${web}unknown/page`])('finds nothing to open in %s', (link) => {
    expect(readLink(link)).toBeDefined();
    expect(target(link)).toBeUndefined();
  });
});

const openUrl = jest.spyOn(Linking, 'addEventListener');
const launchUrl = jest.spyOn(Linking, 'getInitialURL');

const screenOf = (name: string) => async () => () => <Text>{name}</Text>;

/** The app's own routes, each with a screen that only names it. */
const built = Object.fromEntries(
  (
    [
      'Welcome',
      'Feed',
      'Subscription.Details.TopUp',
      'SubscriptionBarring',
      'Invoices',
      'InvoiceDetailsScreen',
      'Profile',
      'Consents',
      'FamilyWizard',
    ] as const
  ).map((name) => [name, { ...routes[name], getComponent: screenOf(name) }]),
) as RouteTable;

const active = { id: 1, msisdn: '4790000001', status: 'active', isSupportedBySelfService: true };
const list = {
  startLoading: () => dispatch({ type: SUBSCRIPTIONS_LIST.requestType }),
  load: (...subscriptions: object[]) => dispatch({ type: SUBSCRIPTIONS_LIST.successType, payload: subscriptions }),
  fail: () => dispatch({ type: SUBSCRIPTIONS_LIST.errorType, error: 'No network' }),
};

/** A link that has had to wait is tried again by a timer, which this one follows. */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve)));
const expectScreen = (name: string) => waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(name));

/** Like the phone, to everybody who listens. */
async function follow(link: string): Promise<void> {
  await act(async () => {
    for (const [event, listener] of openUrl.mock.calls) if (event === 'url') listener({ url: link });
  });
  await settle();
}

async function logIn({ isOtpLogin = false, lands = 'Feed' } = {}): Promise<void> {
  await act(async () => {
    await dispatch(
      loginSuccess({
        isOtpLogin,
        shouldStartOnboardingWizard: false,
        numberOfOccurrencesOfPasswordInDataBreach: 0,
      }),
    );
  });
  await expectScreen(lands);
}

describe('a link while the app runs', () => {
  beforeAll(async () => {
    answerWith(() => ({ body: {} }));
    provideRoutes(built);
    await persistor.restored;
  });

  beforeEach(async () => {
    openUrl.mockClear();
    renderScreen(<Root />);
    await expectScreen('Welcome');
  });

  afterEach(async () => {
    await act(async () => {
      await dispatch(logOutSuccess({ triggerLogin: false }));
    });
  });

  it('opens the link that started the app, once, with the first screen of its tab beneath', async () => {
    launchUrl.mockResolvedValue(`${web}invoices/details?documentId=7`);
    await logIn();
    await act(async () => list.load(active));
    await expectScreen('Feed');
    await act(async () => checkDeferredDeepLink());
    await expectScreen('InvoiceDetailsScreen');
    expect(navigationRef.getCurrentRoute()?.params).toEqual({ documentId: '7' });
    act(() => navigationRef.goBack());
    await expectScreen('Invoices');
    await act(async () => checkDeferredDeepLink());
    await settle();
    await expectScreen('Invoices');
  });

  it('holds a link until somebody is logged in and the list has loaded', async () => {
    await follow(`${web}products/topups?subscriptionId=1`);
    await logIn();
    await act(async () => list.startLoading());
    await act(async () => list.fail());
    await act(async () => checkDeferredDeepLink());
    await settle();
    await expectScreen('Feed');

    await act(async () => list.startLoading());
    await act(async () => list.load(active));
    await expectScreen('Subscription.Details.TopUp');
    expect(navigationRef.getCurrentRoute()?.params).toEqual({ subscriptionId: 1 });
    act(() => navigationRef.goBack());
    await expectScreen('Feed');
  });

  it('keeps a link for the next login only where the old one had run out', async () => {
    await logIn();
    await act(async () => list.load(active));
    const renewal = jest.spyOn(ApiTokens, 'get');
    const held: unknown[] = [];
    for (const failure of [new Error('No network'), { response: { status: 400 } }]) {
      renewal.mockImplementation(async () => {
        dispatch(isLoggingOut());
        throw failure;
      });
      await follow(`${web}settings/consents`);
      held.push(heldLink.get());
      heldLink.set(undefined);
      await act(async () => void dispatch(logOutError()));
    }
    renewal.mockRestore();
    expect(held).toEqual([undefined, `${web}settings/consents`]);
  });

  it('opens a link after all when the logout has failed that it had to wait for', async () => {
    await logIn();
    await act(async () => list.load(active));
    await act(async () => void dispatch(isLoggingOut()));
    await follow(`${web}settings/consents`);
    await expectScreen('Feed');
    await act(async () => void dispatch(logOutError()));
    await expectScreen('Consents');
  });

  it('waits until the tabs are drawn: before, its screen would not count as the one in front', async () => {
    const read = JsonStorage.get;
    const reading = jest
      .spyOn(JsonStorage, 'get')
      .mockImplementation((key) => (String(key) === lastVisitedShopCampaignKey ? new Promise(() => {}) : read(key)));
    await logIn({ lands: 'Tabs' });
    await act(async () => list.load(active));
    await follow(`${web}settings/consents`);
    reading.mockRestore();
    expect(heldLink.get()).toBe(`${web}settings/consents`);
    heldLink.set(undefined);
  });

  it('opens at once what needs no subscription, and the rest after a reload', async () => {
    await logIn();
    await act(async () => list.load(active));
    await act(async () => list.startLoading());
    await follow('tavik://app.tavik.example/settings/consents');
    await expectScreen('Consents');
    await follow(`${web}invoices/details?documentId=7`);
    await expectScreen('InvoiceDetailsScreen');
    await follow('tavik://app.tavik.example/settings/barring');
    await expectScreen('InvoiceDetailsScreen');
    await act(async () => list.load(active));
    await expectScreen('SubscriptionBarring');
  });

  it('drops a link for want of a subscription', async () => {
    await logIn();
    await act(async () => list.load({ ...active, status: 'terminated' }));
    await follow(`${web}settings/barring`);
    await act(async () => list.load(active));
    await act(async () => checkDeferredDeepLink());
    await settle();
    await expectScreen('Feed');
  });

  it('closes nothing that the customer has to answer, and opens afterwards', async () => {
    await logIn();
    await act(async () => list.load(active));
    await act(async () => void openRoute('FamilyWizard'));
    await follow(`${web}settings/consents`);
    act(() => handlePushNotificationAction({ data: { type: 'EsimReady', subscriptionId: '2' } }));
    await settle();
    await expectScreen('FamilyWizard');
    expect(store.getState().subscriptionList.currentSubscriptionId).toBe(2);
    act(() => navigationRef.goBack());
    await expectScreen('Feed');
    await act(async () => void handleDelayedDeepLink());
    await expectScreen('Consents');
  });

  it('says when the login opens no such page, and nothing when a message has nowhere to lead', async () => {
    const told: unknown[] = [];
    const stop = addSnackbarListener((message) => told.push(message?.message));
    act(() => handlePushNotificationAction({ data: { type: 'EsimReady' } }));
    const junior = { ...active, subscriptionType: 'nubo' } as SubscriptionListItem;
    await act(() => dispatch(enhancedApi.util.upsertQueryData('getV2Subscriptionlist', undefined, [junior])));
    await logIn({ isOtpLogin: true });
    // There is no tab for the one, and no person to show in the other.
    for (const path of ['invoices', 'settings/consents']) {
      await follow(web + path);
      await expectScreen('Feed');
      expect(told.splice(0)).toEqual([localizedStrings.OTP.link_restriction]);
    }
    stop();
  });

  it('goes on where the app has kept a link of its own, which nobody has followed', async () => {
    const track = jest.spyOn(telemetry, 'trackFeature').mockClear();
    await logIn();
    heldLink.set('/invoices/details?documentId=7&paymentSucceeded=false');
    await act(async () => list.load(active));
    await act(async () => checkDeferredDeepLink());
    await expectScreen('InvoiceDetailsScreen');
    expect(navigationRef.getCurrentRoute()?.params).toEqual({ documentId: '7', paymentSucceeded: false });
    expect(track).not.toHaveBeenCalled();
  });

  it.each([
    ['the address within', `?link=${encodeURIComponent(`${web}invoices`)}`, 'Invoices', 1],
    ['an ordinary address', 'invoices', 'Invoices', 1],
    ['nothing for a short code', 'aB3x', 'Feed', 0],
    ['no foreign address', '?link=https%3A%2F%2Felsewhere.example%2Finvoices', 'Feed', 1],
  ])('finds %s in a dynamic link', async (_what, path, expected, deliveries) => {
    const track = jest.spyOn(telemetry, 'trackFeature').mockClear();
    await logIn();
    await act(async () => list.load(active));
    await follow(`https://link.tavik.example/${path}`);
    await expectScreen(expected);
    const opened = track.mock.calls.filter(([{ featureType }]) => featureType === 'DeepLinkOpened');
    expect(opened).toHaveLength(deliveries);
  });
});
