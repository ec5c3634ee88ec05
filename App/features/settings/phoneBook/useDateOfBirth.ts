import type { SubscriptionUser } from '@/session/api/generated/subscriptions';
import { useGetUserQuery } from '@/session/api/generated/user';
import { useIsOtpLogin } from '@/session/store/hooks';

/** A company, say, registers its phones' users without their day of birth, which their login knows. */
export function useDateOfBirth({ dateOfBirth }: SubscriptionUser) {
  const isOtpLogin = useIsOtpLogin();
  const { data: login, isLoading } = useGetUserQuery(undefined, { skip: isOtpLogin || Boolean(dateOfBirth) });
  return { dateOfBirth: dateOfBirth || login?.birthDate, isLoading };
}
