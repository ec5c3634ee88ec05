import type { OvrinSubscriptionService } from '../../session/api/generated/subscriptions';
import {
  getOvrinFlags,
  getPendingChangeStateForOvrin,
  PENDING_CHANGE_KEY,
  shouldCleanUpPendingChangeForOvrin,
} from './ovrinState';

const withProduct = (productState: string) => ({ product: { productState } }) as OvrinSubscriptionService;
const withOffering = (offering: object) => ({ product: null, offering }) as OvrinSubscriptionService;
const order = (value: string, secondsAgo = 10) => ({
  id: PENDING_CHANGE_KEY,
  value,
  timeOfLastOrder: Date.now() - secondsAgo * 1000,
  interval: 240,
});

it.each([
  ['no record', null, []],
  ['a product alone', withProduct('active'), ['hasActiveOvrin', 'isAllowedToView']],
  ['a plan it does not suit', withOffering({ compatibility: 'notAvailableDueToNesto' }), ['isAllowedToView']],
  ['no offer', withOffering({ compatibility: 'notAvailable' }), []],
  [
    'a campaign',
    withOffering({ compatibility: 'available', campaignInformation: { id: 'summer' } }),
    ['isAllowedToView', 'isAllowedToViewRestricted', 'isCampaignOffering'],
  ],
])('the flags of %s', (_, service, expected) => {
  const flags = Object.entries(getOvrinFlags(service));
  expect(flags.filter(([, isSet]) => isSet).map(([name]) => name)).toEqual(expected);
});

const gone: OvrinSubscriptionService = { product: null };

it.each([
  ['no order over an active product', undefined, withProduct('active'), undefined, false],
  ['no order over one that ends', undefined, withProduct('terminating'), 'terminating', false],
  ['a new order over an active product', order('assigning'), withProduct('active'), 'assigning', false],
  ['an order of four minutes ago', order('assigning', 240), withProduct('active'), 'assigning', true],
  ['an order that the server shows', order('assigning'), withProduct('assigning'), 'assigning', true],
  ['an order over a product that ends', order('assigning'), withProduct('terminating'), 'assigning', false],
  ['an end over a product that begins', order('terminating'), withProduct('assigning'), 'assigning', false],
  ['an end of a product that is gone', order('terminating'), gone, 'terminating', true],
  ['an end while the record is missing', order('terminating'), null, 'terminating', false],
])('%s', (_, pending, service, state, isOver) => {
  expect(getPendingChangeStateForOvrin(pending, service)).toBe(state);
  expect(shouldCleanUpPendingChangeForOvrin(pending, service)).toBe(isOver);
});
