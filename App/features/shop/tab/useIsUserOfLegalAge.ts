import { isPersonOfLegalAge } from '../../../foundation/dates';
import type { LoginUser } from '../../../foundation/records';
import { apiUrls } from '../../../session/apiUrls';
import { useGetRequest } from '../../../session/requestHooks';

export function useIsUserOfLegalAge() {
  const [{ data: user, isLoading, errorMessage }, exec] = useGetRequest<LoginUser>(apiUrls.user);
  return {
    isLegalAge: user ? isPersonOfLegalAge(user.birthDate) : undefined,
    isLoading,
    isError: !isLoading && !user,
    errorMessage,
    retry: () => exec(),
  };
}
