import { formatDate, getDateInNorway, getUtcFromNorwayDate, toDate } from '@/foundation/dates';
import { DateFormatType, PortingAvailableDatesResult, PortingChangeResult } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';
import type { AvailablePortingDate, SubscriptionListItem } from '@/session/queries/generated/subscriptions';
import type { PortingData } from '../sale/screens';

export interface PortingChoice {
  date: AvailablePortingDate;
  time: string;
}

/** Another day always begins with its first time. */
export const chooseDay = (date: AvailablePortingDate): PortingChoice => ({ date, time: date.availableTimes[0] ?? '' });

/** The first day that has a time left, with its first time. */
export function chooseEarliest(dates: readonly AvailablePortingDate[] | undefined): PortingChoice | undefined {
  const date = dates?.find(({ availableTimes }) => availableTimes.length > 0);
  return date && chooseDay(date);
}

/** What the clocks in Norway show at that instant. */
export function splitToDateAndTime(instant: string): { date: string; time: string } {
  const inNorway = getDateInNorway(instant);
  return {
    date: formatDate(inNorway, DateFormatType.Iso8601Date),
    time: formatDate(inNorway, DateFormatType.Time),
  };
}

/** The instant at which the clocks in Norway show this day and time. */
export const getPortingDateInUtc = ({ portingDate, portingTime }: PortingData): string =>
  getUtcFromNorwayDate(toDate(`${portingDate}T${portingTime}`)).toISOString();

/** The current day and time as far as they are offered, else the earliest ones. */
export function findPortingDateAndTime(
  dates: readonly AvailablePortingDate[],
  currentDate: string,
  currentTime: string,
): PortingChoice | undefined {
  const date = dates.find((one) => one.date === currentDate);
  if (!date?.availableTimes.length) return chooseEarliest(dates);
  return date.availableTimes.includes(currentTime) ? { date, time: currentTime } : chooseDay(date);
}

/** What the customer has picked, as long as it is offered: no other time may take its place. */
export function findOffered(
  dates: readonly AvailablePortingDate[],
  { portingDate, portingTime: time }: PortingData,
): PortingChoice | undefined {
  const date = dates.find((one) => one.date === portingDate && one.availableTimes.includes(time));
  return date && { date, time };
}

type Texts = StringTypes['ChangePortingTime'];

const datesErrors: Record<string, keyof Texts['errors']> = {
  [PortingAvailableDatesResult.NotAllowed]: 'notAllowed',
  [PortingAvailableDatesResult.MissingRole]: 'missingRole',
  [PortingAvailableDatesResult.SubscriptionNotPortingIn]: 'notPortingIn',
  [PortingAvailableDatesResult.CurrentPortingTimeTooCloseInTime]: 'currentPortingTimeTooClose',
  [PortingAvailableDatesResult.PortingTimeRecentlyChanged]: 'portingRecentlyChanged',
};

const changeErrors: Record<string, keyof Texts['errors']> = {
  [PortingChangeResult.NotPossible]: 'portingNotPossible',
  [PortingChangeResult.TemporaryNotPossible]: 'portingTemporaryNotPossible',
};

type Roles = Pick<SubscriptionListItem, 'isBusinessSubscription' | 'isSubscriptionOwner' | 'ownername'>;

/** Why no days are offered. */
export function getErrorMessage(response: string, { errors, notOwner }: Texts, subscription?: Roles): string {
  if (response === PortingAvailableDatesResult.MissingRole && !subscription?.isBusinessSubscription) {
    return subscription?.isSubscriptionOwner ? errors.notAllowed : notOwner(subscription?.ownername);
  }
  return errors[datesErrors[response] ?? 'getAvailablePortingDatesFailed'];
}

/** Why the time was not changed. */
export const getChangeErrorMessage = (answer: string, { errors }: Texts): string =>
  errors[changeErrors[answer] ?? 'generic'];
