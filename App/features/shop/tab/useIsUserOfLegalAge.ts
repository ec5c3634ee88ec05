import { isPersonOfLegalAge } from '../../../foundation/dates';
import type { LoginUser } from '../../../foundation/records';
import { apiUrls } from '../../../session/apiUrls';
import { useGetRequest } from '../../../session/requestHooks';

/** Not every login has a day of birth; the operator may know the answer all the same. */
export const isOfLegalAge = ({ birthDate, isBelowLegalAge }: Pick<LoginUser, 'birthDate' | 'isBelowLegalAge'>) =>
  birthDate ? isPersonOfLegalAge(birthDate) : isBelowLegalAge === false;

export function useIsUserOfLegalAge() {
  const [{ data: user, isLoading, errorMessage }, exec] = useGetRequest<LoginUser>(apiUrls.user);
  return {
    isLegalAge: user ? isOfLegalAge(user) : undefined,
    isLoading,
    isError: !isLoading && !user,
    errorMessage,
    retry: () => exec(),
  };
}
