/*
 * Adds one query, a GET of `/appstate`, to the shared `selfServiceApi` and exports its hook; the
 * answer is cached under the "AppState" tag, so invalidating that tag fetches it again while a
 * component uses it.
 */
import { selfServiceApi as api } from "../endpointApi";
export const addTagTypes = ["AppState"] as const;
const injectedRtkApi = api
  .enhanceEndpoints({
    addTagTypes,
  })
  .injectEndpoints({
    endpoints: (build) => ({
      getAppstate: build.query<GetAppstateApiResponse, GetAppstateApiArg>({
        query: () => ({ url: `/appstate` }),
        providesTags: ["AppState"],
      }),
    }),
    overrideExisting: false,
  });
export { injectedRtkApi as enhancedApi };
export type GetAppstateApiResponse = /** status 200 OK */ AppState | null;
export type GetAppstateApiArg = void;
export type AppState = {
  showNetworkIndicator: boolean;
};
export const { useGetAppstateQuery } = injectedRtkApi;
