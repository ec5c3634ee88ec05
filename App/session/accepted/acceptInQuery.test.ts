import '../testServer';
import { enhancedApi } from '../queries/generated/customer';
import { enhancedApi as settingsApi } from '../queries/generated/settings';
import { dispatch, store } from '../store/store';
import { answerWith, signIn } from '../testServer';
import { acceptInQuery } from './acceptInQuery';

const { getCustomer } = enhancedApi.endpoints;
const shown = () => getCustomer.select()(store.getState()).data;
const accept = (customerPhoneNumber: string) => acceptInQuery(getCustomer, undefined, { customerPhoneNumber });

it('keeps what was accepted in the record until the operator shows it or has other news', async () => {
  await signIn();
  const loadWith = async (customerPhoneNumber: string, email = 'a@x.no') => {
    answerWith(() => ({ body: { customerPhoneNumber, email } }));
    await dispatch(getCustomer.initiate(undefined, { forceRefetch: true, subscribe: false }));
    return shown();
  };
  await loadWith('40000001');
  accept('40000002');
  expect(shown()).toEqual({ customerPhoneNumber: '40000002', email: 'a@x.no' });
  accept('40000003');
  expect(await loadWith('40000001', 'b@x.no')).toEqual({ customerPhoneNumber: '40000003', email: 'b@x.no' });
  expect(await loadWith('40000002')).toMatchObject({ customerPhoneNumber: '40000003' });
  expect(await loadWith('40000003')).toMatchObject({ customerPhoneNumber: '40000003' });
  expect(await loadWith('40000001')).toMatchObject({ customerPhoneNumber: '40000001' });
});

it('keeps it in the entries of a list, too, whatever else is new there', async () => {
  await signIn();
  const { getSettings } = settingsApi.endpoints;
  const entry = (subscriptionId: number, emoji: string, order: number) => ({ subscriptionId, emoji, order });
  const loadWith = async (...subscriptions: object[]) => {
    answerWith(() => ({ body: { locale: 'nb-NO', subscriptions } }));
    await dispatch(getSettings.initiate(undefined, { forceRefetch: true, subscribe: false }));
    return getSettings.select()(store.getState()).data?.subscriptions;
  };
  const acceptPart = (...subscriptions: { subscriptionId: number; emoji?: string; order?: number }[]) =>
    acceptInQuery(getSettings, undefined, { subscriptions });
  await loadWith(entry(1, '', 0), entry(2, '🚲', 1));
  acceptPart({ subscriptionId: 1, emoji: '⛵' }, { subscriptionId: 3, emoji: '🏔️' });
  acceptPart({ subscriptionId: 2, order: 0 }, { subscriptionId: 1, order: 1 });
  const third = { subscriptionId: 3, emoji: '🏔️' };
  // The second change shows before the first.
  expect(await loadWith(entry(2, '🚗', 0), entry(1, '', 1))).toEqual([entry(2, '🚗', 0), entry(1, '⛵', 1), third]);
  expect(await loadWith(entry(1, '⛵', 0), third)).toEqual([entry(1, '⛵', 0), third]);
  expect(await loadWith(entry(1, '', 0))).toEqual([entry(1, '', 0)]);
  // What had no value before doesn't bring back an entry that is gone.
  await loadWith(entry(1, '', 0), { subscriptionId: 4 });
  acceptPart({ subscriptionId: 4, emoji: '⛵' });
  expect(await loadWith(entry(1, '', 0))).toEqual([entry(1, '', 0)]);
});
