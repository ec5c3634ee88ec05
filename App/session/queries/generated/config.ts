/*
 * Adds two configuration queries to the shared `selfServiceApi`: `/config`, which takes no
 * argument, and `/config/authenticated-config`, which takes a subscription. Both carry the
 * "Config" tag, so invalidating it renews the two together where they are in use.
 */
import type { Price } from "./shared";
import { selfServiceApi as api } from "../endpointApi";
export const addTagTypes = ["Config"] as const;
const injectedRtkApi = api
  .enhanceEndpoints({
    addTagTypes,
  })
  .injectEndpoints({
    endpoints: (build) => ({
      getConfig: build.query<GetConfigApiResponse, GetConfigApiArg>({
        query: () => ({ url: `/config` }),
        providesTags: ["Config"],
      }),
      getConfigAuthenticatedConfig: build.query<
        GetConfigAuthenticatedConfigApiResponse,
        GetConfigAuthenticatedConfigApiArg
      >({
        // The argument is the bare number, so 42 gives `?subscriptionId=42`, and each subscription
        // gets a cache entry of its own.
        query: (queryArg) => ({
          url: `/config/authenticated-config`,
          params: {
            subscriptionId: queryArg,
          },
        }),
        providesTags: ["Config"],
      }),
    }),
    overrideExisting: false,
  });
export { injectedRtkApi as enhancedApi };
export type GetConfigApiResponse = /** status 200 OK */ ServerConfiguration | null;
export type GetConfigApiArg = void;
export type GetConfigAuthenticatedConfigApiResponse =
  /** status 200 OK */ AuthenticatedConfiguration | null;
export type GetConfigAuthenticatedConfigApiArg = number;
export type ServerConfiguration = {
  amiliUrl: string;
  paperInvoicePrice: Price;
  /** The voicemail number that calls are forwarded to */
  dorererovNumber?: string;
};
export type AuthenticatedConfiguration = {
  /**
   * May be missing, and undefined is not `false`: a test with `=== false` would miss that case.
   */
  enableUpfrontPaymentForB2B?: boolean;
};
export const { useGetConfigQuery, useGetConfigAuthenticatedConfigQuery } =
  injectedRtkApi;
