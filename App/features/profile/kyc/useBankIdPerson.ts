import { getBankIdToken } from '@/session/login/bankIdProof';
import { type BankIdUserInfo, enhancedApi } from '@/session/queries/generated/bankId';

// The server tells all that BankID knows, the national identity number too. Only the name may enter the store.
const api = enhancedApi.enhanceEndpoints({
  endpoints: {
    getBankidUserinfo: {
      transformResponse: (person: BankIdUserInfo | null): BankIdUserInfo => ({
        firstName: person?.firstName ?? '',
        lastName: person?.lastName ?? '',
      }),
    },
  },
});

/** The name of the person who has identified themselves, asked anew whenever a screen opens. */
export function useBankIdPerson() {
  const { data, isFetching, isError, refetch } = api.useGetBankidUserinfoQuery(undefined, {
    refetchOnMountOrArgChange: true,
  });
  const hasName = !isError && Boolean(data?.firstName && data.lastName);
  return {
    data: hasName ? data : undefined,
    isLoading: isFetching,
    /** Asks for BankID first, if the last proof has run out meanwhile. */
    refetch: () => getBankIdToken().then(refetch, () => {}),
  };
}
