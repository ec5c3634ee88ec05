import '../testServer';
import { enhancedApi } from '../queries/generated/customer';
import { SUBSCRIPTION_ADD, SUBSCRIPTION_VERIFY_ADD, SUBSCRIPTION_VERIFY_SEND_NEW_CODE } from '../requests/actionTypes';
import { getCustomer, getUserSettings } from '../store/reloads';
import { dispatch, store } from '../store/store';
import { answerWith, requests, signIn } from '../testServer';
import { changeLegalAddress, customer } from './customer';
import { subscriptionAdd } from './subscriptionAdd';
import { addGiftingContacts, userSettings } from './userSettings';

const address = { streetAddress: 'Storgata 1', postCode: '0155', city: 'Oslo' };

it.each([
  [404, 'noCustomer'],
  [500, 'error'],
])('a customer answered with %d is "%s" and leaves the earlier one in place', async (status, error) => {
  await signIn();
  answerWith(() => ({ body: { email: 'kari@example.no' } }));
  await dispatch(getCustomer());
  answerWith(() => ({ status }));
  await dispatch(getCustomer());
  expect(store.getState().customer).toMatchObject({ error, email: 'kari@example.no', isLoading: false });
});

it('takes a query that was not sent, as its answer is there, for no failure', async () => {
  await signIn();
  answerWith(() => ({ body: { email: 'kari@example.no' } }));
  await dispatch(getCustomer());
  await dispatch(enhancedApi.endpoints.getCustomer.initiate(undefined, { subscribe: false }));
  expect(requests).toHaveLength(1);
  expect(store.getState().customer).toMatchObject({ error: '', isLoading: false });
});

it('keeps the settings it has when an answer holds none', async () => {
  await signIn();
  const subscriptions = [{ subscriptionId: 1, nickname: 'Work' }];
  answerWith(() => ({ body: { subscriptions, locale: 'nb-NO' } }));
  await dispatch(getUserSettings());
  answerWith(() => ({ body: null }));
  await dispatch(getUserSettings());
  expect(store.getState().userSettings).toMatchObject({ subscriptions, isLoading: false, error: expect.any(String) });
});

it('changes the invoice address only when asked to', () => {
  const moved = customer(undefined, changeLegalAddress(address));
  expect(moved).toMatchObject({ legalAddress: address, invoiceAddress: { city: '' } });
  expect(customer(moved, changeLegalAddress(address, true)).invoiceAddress).toEqual(address);
});

it('moves a contact gifted to again to the front, with its new name', () => {
  const actions = [
    addGiftingContacts([
      { msisdn: '2', name: 'B' },
      { msisdn: '1', name: 'Old' },
    ]),
    addGiftingContacts([{ msisdn: '1', name: 'A' }]),
  ];
  const state = actions.reduce(userSettings, undefined as ReturnType<typeof userSettings> | undefined);
  expect(state?.giftingContacts).toEqual([
    { msisdn: '1', name: 'A' },
    { msisdn: '2', name: 'B' },
  ]);
});

it('adding a subscription keeps the error of each step apart, and a new attempt clears them', () => {
  const failed = [
    { type: SUBSCRIPTION_ADD.successType },
    { type: SUBSCRIPTION_VERIFY_ADD.errorType, error: 'wrong code' },
  ].reduce(subscriptionAdd, undefined as ReturnType<typeof subscriptionAdd> | undefined);
  expect(failed).toMatchObject({ isAdded: true, isVerified: false, verifyError: 'wrong code', isRequesting: false });
  const resent = subscriptionAdd(failed, { type: SUBSCRIPTION_VERIFY_SEND_NEW_CODE.successType });
  expect(resent).toMatchObject({ isAdded: true, isSentNewCode: true, verifyError: null });
  const again = subscriptionAdd(resent, { type: SUBSCRIPTION_ADD.requestType });
  expect(again).toMatchObject({ isAdded: false, isSentNewCode: false, isRequesting: true });
});
