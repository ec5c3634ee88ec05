import { telemetry } from '@/foundation/telemetry';
import type { NewOwnerOrder } from '../screens';
import { trackDeclineChangeOwnershipFailed, trackNewOwnerChangeOwnershipOrderFailed } from '../tracking';
import { newOwnerRequest, ownerRequest } from './requests';

const plan = { subscriptionId: 7, subscriptionName: 'Tavik Fri', subscriptionMsisdn: '40001190' };
const newOwner = { newOwnerMsisdn: '41112233', terminateBindings: null };
const unknown = { ...newOwner, newOwnerName: null, newOwnerCustomerNumber: null };

it.each<[string, Partial<NewOwnerOrder>, string, object]>([
  ['a request', { transferType: 'split' }, 'changeownership/split', { ...plan, ...unknown }],
  [
    'an answer',
    { transferType: 'merge', customerNumber: '7001234', newOwnerName: 'Kari Nilsen', terminateBindings: true },
    'changeownership/merge/7/newownerapprove',
    {
      subscriptionId: 7,
      newOwnerMsisdn: '41112233',
      newOwnerName: 'Kari Nilsen',
      newOwnerCustomerNumber: '7001234',
      terminateBindings: true,
    },
  ],
])('sends %s of the new owner', (_kind, order, url, data) => {
  const request = newOwnerRequest({ ...plan, ...newOwner, transferType: 'merge', ...order }).asRequest();
  expect(request.options).toMatchObject({ method: 'POST', url, timeout: 60_000 });
  expect(request.options.data).toEqual(data);
});

const user = { fullName: 'Tor Haugen', registeredWithPhoneNumber: '40001001' } as const;

it.each([
  [undefined, '40001001'],
  [{ customerPhoneNumber: '' }, '40001001'],
  [{ customerPhoneNumber: '92223344' }, '92223344'],
])('names the number of the owner %j', (customer, currentOwnerMsisdn) => {
  const order = { ...plan, customer, user, newOwnerMsisdn: '41112233' } as Parameters<typeof ownerRequest>[0];
  expect(ownerRequest(order).asRequest().options.data).toEqual({
    ...plan,
    newOwnerMsisdn: '41112233',
    currentOwnerMsisdn,
    currentOwnerName: 'Tor Haugen',
  });
});

const commitment = { commitmentType: 'zurezerada', terminateBindings: false };

it.each<[() => void, object]>([
  [
    () => trackNewOwnerChangeOwnershipOrderFailed('split', 'Oops', '', commitment),
    { feature: 'NewOwnerRequestChangeOwnershipFailed', description: 'Oops', ...commitment },
  ],
  [
    () => trackNewOwnerChangeOwnershipOrderFailed('merge', 'Oops', 'E17', commitment),
    { feature: 'NewOwnerApproveChangeOwnershipFailed', description: 'E17', ...commitment },
  ],
  [
    () => trackDeclineChangeOwnershipFailed(false, 'Oops'),
    { feature: 'NewOwnerDeclineChangeOwnershipFailed', description: 'Oops' },
  ],
])('reports a failure by its code or else by its text', (track, properties) => {
  const trackEvent = jest.fn();
  telemetry.appInsights = { trackEvent, flush: jest.fn() } as unknown as typeof telemetry.appInsights;
  track();
  expect(trackEvent.mock.calls[0][0].properties).toMatchObject({ featureCategory: 'ChangeOwnership', ...properties });
});
