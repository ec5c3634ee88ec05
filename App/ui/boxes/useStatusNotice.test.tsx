import '@/session/testServer';
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { SubscriptionListItem } from '@/foundation/records';
import { addNewUnfreezeOrder } from '@/session/state/subscriptionList';
import { store } from '@/session/store/store';
import { useFrozenNotice } from './useStatusNotice';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
store.dispatch(addNewUnfreezeOrder(2));

it.each<[string, Partial<SubscriptionListItem>, RegExp | undefined]>([
  ['its owner', {}, /until you reopen/],
  ['its user', { isSubscriptionOwner: false }, /until the owner reopens/],
  ['the owner of a stolen phone', { status: 'lostStolenFrozen' }, /contact customer service/],
  ['a company', { isBusinessSubscription: true }, /contact customer service/],
  ['an owner with priority', { isPrioritySubscription: true }, /contact customer service/],
  ['an owner who has just reopened it', { id: 2 }, /is being reopened/],
  ['an owner who sees it reopened', { id: 2, status: 'active' }, undefined],
])('a frozen subscription tells %s the way back', (_reader, more, text) => {
  const subscription = { id: 1, status: 'frozen', isSubscriptionOwner: true, ...more } as SubscriptionListItem;
  const { result } = renderHook(() => useFrozenNotice(subscription), { wrapper });
  expect(result.current).toEqual(text && expect.stringMatching(text));
});
