import '@/session/testServer';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import type { ComponentType } from 'react';
import { ConfirmDataRoamingPackageScreen } from '@/features/dataproducts/dataRoaming/ConfirmDataRoamingPackageScreen';
import { GiftingConfirmScreen } from '@/features/dataproducts/gifting/give/GiftingConfirmScreen';
import { ConfirmTopUpScreen } from '@/features/dataproducts/topUps/ConfirmTopUpScreen';
import { ConfirmVoiceRoamingPackageScreen } from '@/features/dataproducts/voiceRoaming/ConfirmVoiceRoamingPackageScreen';
import { PostponeInvoiceConfirmScreen } from '@/features/invoices/postponement/PostponeInvoiceConfirmScreen';
import { ChangeSubscriptionConfirmScreen } from '@/features/plans/change/ChangeSubscriptionConfirmScreen';
import { ApproveChangeOwnershipConfirmScreen } from '@/features/profile/ownership/confirm/ApproveChangeOwnershipConfirmScreen';
import { BillShockSettingsDetailScreen } from '@/features/settings/billShock/BillShockSettingsDetailScreen';
import { ConfirmModalScreen } from '@/features/shop/sale/confirm/ConfirmModalScreen';
import { OrderReplacementSimConfirmScreen } from '@/features/sim/replacement/OrderReplacementSimConfirmScreen';
import { ReplacementEsimConfirmScreen } from '@/features/sim/replacement/ReplacementEsimConfirmScreen';
import { OrderSecondarySimConfirmScreen } from '@/features/sim/secondary/OrderSecondarySimConfirmScreen';
import { VoiceRoamingPackageOperation } from '@/foundation/vocabulary';
import { setBankIdToken } from '@/session/login/bankId';
import { setupAllRoutines } from '@/session/login/interceptor';
import { persistor, store } from '@/session/store/store';
import { answerWith, type ReceivedRequest, requests, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';

jest.mock('react-native-webview', () => ({}));

beforeAll(async () => {
  setupAllRoutines();
  await persistor.restored;
  await signIn();
  store.dispatch(setBankIdToken({ bankIDAccessToken: 'identified', expiresIn: Date.now() + 3_600_000 }));
});

const price = (includingVAT: number) => ({ includingVAT, excludingVAT: includingVAT * 0.8, vatPercentage: 25 });
const agreement = {
  capability: 'simBindingAgreement',
  activationId: '15-ARS',
  properties: [{ key: 'discountIncludingVAT', value: '50' }],
};
const tier = { id: '15-TV', name: 'TV', priceInformation: { price: price(50) } };
const plan = {
  ...{ id: '15', name: 'Plan', price: price(329), capabilitiesInfo: { offeringCapabilities: [agreement] } },
  bundleInfo: { subscriptionServiceOfferings: [{ type: 'tiered', subscriptionServiceOfferings: [tier] }] },
};
const twin = { simServiceType: 'sorbel', msisdn: '580001' };
const address = { name: 'Kari Moe', streetAddress: 'Havnegata 3', postCode: '0184', city: 'Oslo' };
const daysToMarch24 = differenceInCalendarDays(new Date(new Date().getFullYear() + 1, 2, 24), new Date());
const withBankId = { headers: expect.objectContaining({ 'x-nbid-token': 'identified' }) };

type Sheet = ComponentType<{ navigation: never; route: never }>;
type Sent = Partial<Record<keyof ReceivedRequest, unknown>>;

/** Each sheet with its parameters, the sums and days that it names, and what it sends. */
it.each<[string, Sheet, object, string, Sent]>([
  [
    'extra data',
    ConfirmTopUpScreen,
    { topUp: { id: 'TOPUP1', name: '1 GB', initialFee: price(50) } },
    '50',
    { url: '/api/subscriptions/1/topups/TOPUP1' },
  ],
  [
    'data abroad until a day in March',
    ConfirmDataRoamingPackageScreen,
    {
      dataRoamingPackage: { id: 'USA', name: 'USA', price: price(99), validityPeriodInDays: daysToMarch24 },
      orderableContent: {
        confirmDisclaimer: {
          description: { en: [{ _type: 'block', children: [{ _type: 'span', text: '{{expirationDate}}' }] }] },
        },
      },
    },
    '99 24',
    { url: '/api/subscriptions/1/dataRoamingPackages/USA' },
  ],
  [
    'the end of a package of calls',
    ConfirmVoiceRoamingPackageScreen,
    { voiceRoamingPackage: { id: 'CALLS', monthlyFee: price(50) }, operation: VoiceRoamingPackageOperation.Cancel },
    '50',
    { url: '/api/subscriptions/1/roamingpackages/CALLS/cancel' },
  ],
  [
    'another plan without the agreement that it could have',
    ChangeSubscriptionConfirmScreen,
    { changeToOffering: plan, subscriptionServiceOfferingItem: tier },
    '329 50 379',
    { url: '/api/subscriptions/1/change?offeringId=15-TV' },
  ],
  [
    'a new subscription without the agreement, chosen before the plan became dearer',
    ConfirmModalScreen,
    {
      ...{ phoneSetupData: {}, ownerData: {}, invoiceData: { address: {} }, sanityData: {} },
      offering: { ...plan, price: price(299) },
      serviceOfferingItem: { ...tier, priceInformation: { price: price(40) } },
    },
    '329 50 379',
    { url: '/api/v4/subscriptions', body: expect.stringContaining('"15-TV"'), ...withBankId },
  ],
  [
    'a later due date',
    PostponeInvoiceConfirmScreen,
    { invoice: { documentId: '987', dueDate: '2027-03-10' }, postponeInvoiceInfo: { dueDate: '2027-03-24' } },
    '24',
    { url: '/api/invoices/987/postpone' },
  ],
  [
    'an extra SIM',
    OrderSecondarySimConfirmScreen,
    {
      ...{ subscription: { id: 1 }, simCards: [], postData: {}, simType: 'pSim' },
      secondarySimService: { monthlyFee: price(59), initialFee: price(149) },
    },
    '59 149 208',
    { url: '/api/subscriptions/1/slavesimservices' },
  ],
  [
    'a gift to a subscription of one’s own',
    GiftingConfirmScreen,
    { donorSubscriptionId: 1, recipientSubscriptionId: 2, isValid: true, remainingGiftableData: 1e9 },
    '',
    { url: expect.stringMatching(/subscriptions.1.datagift.*donorSubscriptionId=1&recipientSubscriptionId=2/) },
  ],
  [
    'a new card to another address',
    OrderReplacementSimConfirmScreen,
    { simCard: twin, isCustomAddress: true, customAddress: address },
    '0',
    { body: expect.stringContaining('Havnegata 3'), ...withBankId },
  ],
  [
    'an eSIM in the place of a twin SIM',
    ReplacementEsimConfirmScreen,
    twin,
    '',
    { url: '/api/subscriptions/1/simcards/secondary-esimreplacement?msisdn=580001', ...withBankId },
  ],
  [
    'a limit for one month',
    BillShockSettingsDetailScreen,
    { billshock: { permanentLimit: 500, validTemporaryBillshockValues: [2000] }, limitType: 'temporaryLimit' },
    '500 500',
    { url: '/api/subscriptions/1/billshock/temporarylimit?limit=2000' },
  ],
  [
    'the yes of an owner',
    ApproveChangeOwnershipConfirmScreen,
    {},
    '',
    { url: '/api/changeownership/split/1/approve', ...withBankId },
  ],
])('%s is told and sent as it was chosen', async (_, Sheet, params, told, sent) => {
  answerWith(({ url }) => {
    if (url === '/api/subscriptionOfferings/15') return { body: plan };
    return { body: url.startsWith('/cms') ? { result: { components: [] } } : {} };
  });
  const route = { params: { subscriptionId: 1, isBusinessSubscription: false, ...params } };
  renderInNavigator(<Sheet navigation={{} as never} route={route as never} />);
  const [button] = (await screen.findAllByText(/^(Confirm|Order|Postpone|Endre)/)).slice(-1);
  await waitFor(() => {
    const texts = screen.queryAllByText(/\d/).map(({ props }) => props.children);
    expect((texts.join().match(/\d+(?=\skr|\.\sMarch)/g) ?? []).join(' ')).toBe(told);
  });
  const terms = screen.queryByTestId('agreementBox');
  if (terms) fireEvent.press(terms);
  fireEvent.press(button!);
  const orders = () => requests.filter(({ method }) => method !== 'GET');
  await waitFor(() => expect(orders()).toHaveLength(1));
  expect(orders()).toMatchObject([sent]);
  screen.unmount();
});
