/*
 * Adds three GET queries about BankID to the shared `selfServiceApi`: one reads who identified
 * themselves, and two fetch the address where the verification begins. They go through that api's
 * base query, which adds the headers and tokens. The three share the "BankId" tag, so invalidating
 * it renews whichever of them are in use.
 */
import { selfServiceApi as api } from "../endpointApi";
export const addTagTypes = ["BankId"] as const;
const injectedRtkApi = api
  .enhanceEndpoints({
    addTagTypes,
  })
  .injectEndpoints({
    endpoints: (build) => ({
      getBankidUserinfo: build.query<
        GetBankidUserinfoApiResponse,
        GetBankidUserinfoApiArg
      >({
        query: () => ({ url: `/bankid/userinfo` }),
        providesTags: ["BankId"],
      }),
      getV2BankidStarturi: build.query<
        GetV2BankidStarturiApiResponse,
        GetV2BankidStarturiApiArg
      >({
        // Parameters left undefined are dropped by `fetchBaseQuery`, so `{ backurl: "a" }` gives
        // `/v2/bankid/starturi?backurl=a`.
        query: (queryArg) => ({
          url: `/v2/bankid/starturi`,
          params: {
            returnurl: queryArg.returnurl,
            backurl: queryArg.backurl,
          },
        }),
        providesTags: ["BankId"],
      }),
      getBankidStarturi: build.query<
        GetBankidStarturiApiResponse,
        GetBankidStarturiApiArg
      >({
        query: () => ({ url: `/bankid/starturi` }),
        providesTags: ["BankId"],
      }),
    }),
    overrideExisting: false,
  });
export { injectedRtkApi as enhancedApi };
export type GetBankidUserinfoApiResponse =
  /** status 200 Who identified themselves */ BankIdUserInfo | null;
export type GetBankidUserinfoApiArg = void;
/**
 * The address must arrive as a JSON string, in quotes: the base query parses a query's answer, and
 * bare text ends as an error.
 */
export type GetV2BankidStarturiApiResponse =
  /** status 200 Where the verification begins */ string | null;
export type GetV2BankidStarturiApiArg = {
  returnurl?: string;
  backurl?: string;
};
export type GetBankidStarturiApiResponse =
  /** status 200 Where the verification begins */ string | null;
export type GetBankidStarturiApiArg = void;
export type BankIdUserInfo = {
  firstName: string;
  lastName: string;
};
export const {
  useGetBankidUserinfoQuery,
  useGetV2BankidStarturiQuery,
  useGetBankidStarturiQuery,
} = injectedRtkApi;
