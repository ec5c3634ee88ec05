import { addYears, differenceInCalendarDays, formatISO, parseISO } from 'date-fns';
import type { TavikDate } from '../../App/session/queries/generated/shared';
import { discount, price } from './base';
import { planPrice } from './planPrices';
import type { Subscription } from './records';

export const agreementDiscount = 50;
const monthsOfAgreement = 12;
const feePerMonth = 100;
export const wholeBreakageFee = monthsOfAgreement * feePerMonth;

const dayOf = ({ year, month, day }: TavikDate) =>
  formatISO(new Date(year, month - 1, day), { representation: 'date' });

/** What it costs to leave an agreement early: less with every month that has passed. */
export function breakageFee(lastDay: string, now: Date): number {
  const months = Math.ceil(differenceInCalendarDays(parseISO(lastDay), now) / 30.5);
  return feePerMonth * Math.min(Math.max(months, 0), monthsOfAgreement);
}

export const breakageFeeOf = ({ commitmentPeriod }: Subscription, now: Date) =>
  commitmentPeriod ? breakageFee(commitmentPeriod, now) : 0;

/** Gives a subscription the annual agreement until that day, with its discount. Also moves the end of a running one. */
export function bind(subscription: Subscription, lastDay: TavikDate, rebindOfferingId: string): Subscription {
  const plan = subscription.record.name;
  const commitmentPeriod = dayOf(lastDay);
  const saved = discount('Ravizared', agreementDiscount, commitmentPeriod);
  const [planCost, ...others] = subscription.costs.filter(({ id }) => id !== saved.id);
  return Object.assign(subscription, {
    commitmentPeriod,
    costs: planCost ? [{ ...planCost, relatedServiceCostIds: [saved.id] }, saved, ...others] : [],
    simBinding: {
      subscriptionName: plan,
      bindingExpirationDate: lastDay,
      discount: price(agreementDiscount),
      price: price(planPrice(plan) - agreementDiscount),
      rebindOfferingId,
      userAction: { allowed: true, cannotReason: null },
    },
  });
}

export function yearFrom(now: Date): TavikDate {
  const end = addYears(now, 1);
  return { year: end.getFullYear(), month: end.getMonth() + 1, day: end.getDate() };
}
