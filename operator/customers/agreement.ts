import { addYears, differenceInCalendarDays, formatISO, parseISO } from 'date-fns';
import type { TavikDate } from '../../App/session/api/generated/shared';
import { price } from './base';
import { planPrice } from './planPrices';
import type { Agreement, Subscription } from './records';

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

export const lastDayOfAgreement = ({ simBinding, commitmentPeriod }: Subscription) =>
  simBinding ? dayOf(simBinding.bindingExpirationDate) : commitmentPeriod;

export function breakageFeeOf(subscription: Subscription, now: Date): number {
  const lastDay = lastDayOfAgreement(subscription);
  return lastDay ? breakageFee(lastDay, now) : 0;
}

export const agreementFor = (plan: string, lastDay: TavikDate, rebindOfferingId: string): Agreement => ({
  subscriptionName: plan,
  bindingExpirationDate: lastDay,
  discount: price(agreementDiscount),
  price: price(planPrice(plan) - agreementDiscount),
  rebindOfferingId,
  userAction: { allowed: true, cannotReason: null },
});

export function yearFrom(now: Date): TavikDate {
  const end = addYears(now, 1);
  return { year: end.getFullYear(), month: end.getMonth() + 1, day: end.getDate() };
}
