import { fromFormDatetoValidDate, getYearsSince } from '@/foundation/dates';
import { logger } from '@/foundation/logger';
import { hurry } from '@/foundation/timers';
import { enhancedApi } from '@/session/queries/generated/subscriptions';
import { dispatch } from '@/session/store/store';
import type { NewSubSaleParams } from '../screens';

/** Of the person who will use the subscription; not a number when the day of birth is not known. */
export const getAgeOfUser = ({ user, userData }: Pick<NewSubSaleParams, 'user' | 'userData'>): number =>
  getYearsSince(userData ? fromFormDatetoValidDate(userData.birthdate) : user.birthDate);

/** Whether the user may have a phone that stops working with the 2G network. Not waited for longer than 10 s. */
export async function mustWarnAbout2GSunset(offeringId: string, subscriptionUserAge: number): Promise<boolean> {
  if (Number.isNaN(subscriptionUserAge)) return false;
  const question = enhancedApi.endpoints.getWarnAbout2GSunsetByOfferingIdAndSubscriptionUserAge;
  const answer = dispatch(
    question.initiate({ offeringId, subscriptionUserAge }, { subscribe: false, forceRefetch: true }),
  );
  const { data, error } = (await hurry(answer, 10)) ?? {};
  if (error) logger.warning(error, { message: 'Could not tell whether to warn about the end of 2G' });
  return !error && data === true;
}
