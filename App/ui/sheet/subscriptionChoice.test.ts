import type { SubscriptionListItem } from '@/foundation/records';
import { listForSelector, subscriptionIdOf } from './subscriptionChoice';

it('shows a rejected subscription as disabled, or leaves it out', () => {
  const subscriptions = [{ id: 1 }, { id: 2 }] as SubscriptionListItem[];
  const accepts = ({ id }: SubscriptionListItem) => id === 2;
  expect(listForSelector(subscriptions, accepts, true).map(({ disabledForSelector }) => disabledForSelector)).toEqual([
    true,
    false,
  ]);
  expect(listForSelector(subscriptions, accepts, false)).toEqual([{ id: 2 }]);
  expect(listForSelector(subscriptions, undefined, true)).toEqual(subscriptions);
});

it.each([
  [undefined, undefined],
  [{}, undefined],
  [{ subscriptionId: null }, undefined],
  [{ subscriptionId: '' }, undefined],
  [{ subscriptionId: 'abc' }, undefined],
  [{ subscriptionId: '12' }, 12],
  [{ subscriptionId: 12 }, 12],
])('reads the subscription of %j as %s', (params, id) => {
  expect(subscriptionIdOf(params)).toBe(id);
});
