/*
 * Adds two argument-free status reads to the shared selfServiceApi. Both return a list with
 * entries keyed by subscriptionId, so a caller fetches once and looks up the subscription it
 * needs. They share the "Network" tag and are therefore invalidated together.
 */
import { selfServiceApi as api } from "../endpointApi";
export const addTagTypes = ["Network"] as const;
const injectedRtkApi = api
  .enhanceEndpoints({
    addTagTypes,
  })
  .injectEndpoints({
    endpoints: (build) => ({
      getNetworkStatus: build.query<
        GetNetworkStatusApiResponse,
        GetNetworkStatusApiArg
      >({
        query: () => ({ url: `/network/status` }),
        providesTags: ["Network"],
      }),
      getVoltestatus: build.query<
        GetVoltestatusApiResponse,
        GetVoltestatusApiArg
      >({
        query: () => ({ url: `/voltestatus` }),
        providesTags: ["Network"],
      }),
    }),
    overrideExisting: false,
  });
export { injectedRtkApi as enhancedApi };
/**
 * The list isn't nullable, but a given subscription may have no entry in it, so a lookup can come
 * back undefined.
 */
export type GetNetworkStatusApiResponse =
  /** status 200 OK */ SubscriptionNetworkStatus[];
export type GetNetworkStatusApiArg = void;
export type GetVoltestatusApiResponse = /** status 200 OK */ VolteStatusEntry[];
export type GetVoltestatusApiArg = void;
export type SubscriptionNetworkStatus = {
  subscriptionId: number;
  networkStatus: "onNet" | "offNet";
};
/**
 * The two flags are independent booleans; the type rules out no combination, including both false.
 */
export type VolteStatusEntry = {
  subscriptionId: number;
  hasCapableOSButIsDisabled: boolean;
  hasCapableDeviceButNeedsOSUpgrade: boolean;
};
export const { useGetNetworkStatusQuery, useGetVoltestatusQuery } =
  injectedRtkApi;
