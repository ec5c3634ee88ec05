import { type BankIdUserInfo, enhancedApi } from '../../../session/api/generated/bankId';

// The server tells all that BankID knows, the national identity number too. Only the name may enter the store.
const api = enhancedApi.enhanceEndpoints({
  endpoints: {
    getBankidUserinfo: {
      transformResponse: ({ firstName, lastName }: BankIdUserInfo): BankIdUserInfo => ({ firstName, lastName }),
    },
  },
});

/** The name of the person who has identified themselves, asked anew whenever a screen opens. */
export function useBankIdPerson() {
  const { data, isFetching, isError, refetch } = api.useGetBankidUserinfoQuery(undefined, {
    refetchOnMountOrArgChange: true,
  });
  return { person: isError ? undefined : data, isFetching, refetch };
}
