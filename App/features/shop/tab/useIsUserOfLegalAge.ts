import { isPersonOfLegalAge } from '@/foundation/dates';
import { failureText } from '@/foundation/failureText';
import type { LoginUser } from '@/foundation/records';
import { useGetUserQuery } from '@/session/queries/generated/user';
import { whyMissing } from '@/session/requests/whyMissing';

/** Not every login has a day of birth; the operator may know the answer all the same. */
export const isOfLegalAge = ({ birthDate, isBelowLegalAge }: Pick<LoginUser, 'birthDate' | 'isBelowLegalAge'>) =>
  birthDate ? isPersonOfLegalAge(birthDate) : isBelowLegalAge === false;

export function useIsUserOfLegalAge() {
  const query = useGetUserQuery();
  const { data: user, isFetching, refetch } = query;
  const reason = whyMissing(query);
  return {
    isLegalAge: user ? isOfLegalAge(user) : undefined,
    isLoading: isFetching && !user,
    isError: !isFetching && !user,
    errorMessage: reason ? failureText(reason) : undefined,
    retry: refetch,
  };
}
