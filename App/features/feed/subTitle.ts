import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import type { StringTypes } from '@/localization';

interface SubTitleInput {
  subscriptionOrders: readonly unknown[] | null | undefined;
  subscriptionList: readonly unknown[] | undefined;
  strings: Pick<StringTypes, 'Feed' | 'Globals'>;
  today: Date;
}

/** The days that are left of the month, today included; a new customer is welcomed instead. */
export function getFeedSubTitle({ subscriptionOrders, subscriptionList, strings, today }: SubTitleInput) {
  const { Feed, Globals } = strings;
  if (subscriptionList?.length) {
    const days = getDaysInMonth(today) - today.getDate() + 1;
    return `${days} ${days === 1 ? Globals.day : Globals.days} ${Feed.subtitle_postfix}`;
  }
  return subscriptionOrders ? Feed.subtitle_initial_order : undefined;
}
