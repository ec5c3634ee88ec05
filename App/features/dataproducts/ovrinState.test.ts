import type { OvrinSubscriptionService } from '@/session/queries/generated/subscriptions';
import { getOvrinFlags } from './ovrinState';

const withProduct = (productState: string) => ({ product: { productState } }) as OvrinSubscriptionService;
const withOffering = (offering: object) => ({ product: null, offering }) as OvrinSubscriptionService;

it.each([
  ['no record', null, []],
  ['a product alone', withProduct('active'), ['hasActiveOvrin', 'isAllowedToView']],
  ['a product that has ended', withProduct('terminated'), ['isAllowedToView']],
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
