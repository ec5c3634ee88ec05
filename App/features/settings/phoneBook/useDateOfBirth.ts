import type { SubscriptionUser } from '@/session/queries/generated/subscriptions';
import { useGetUserQuery } from '@/session/queries/generated/user';
import { useIsOtpLogin } from '@/session/store/hooks';

/**
 * The user's date of birth. Companies, for one, don't register it. Then that of the login counts, as the age only
 * matters where the user herself is logged in.
 */
export function useDateOfBirth({ dateOfBirth }: SubscriptionUser) {
  const isOtpLogin = useIsOtpLogin();
  const { data: login, isLoading } = useGetUserQuery(undefined, { skip: isOtpLogin || Boolean(dateOfBirth) });
  return { dateOfBirth: dateOfBirth || login?.birthDate, isLoading };
}
