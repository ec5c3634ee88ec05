/*
 * Adds the family calls to the shared selfServiceApi and exports typed React hooks for them. The
 * "Family" tag is registered first so that providesTags accepts it. The endpoints are then
 * injected into that same api, whose store slice, middleware and base query they share. A hook
 * hands its argument to the endpoint's query function, which only describes the request; the reply
 * comes back typed by the matching ApiResponse type.
 */
import { selfServiceApi as api } from "../endpointApi";
/**
 * The const assertion keeps the literal type "Family"; with a plain string array a misspelt tag in
 * providesTags would compile.
 */
export const addTagTypes = ["Family"] as const;
const injectedRtkApi = api
  .enhanceEndpoints({
    addTagTypes,
  })
  .injectEndpoints({
    endpoints: (build) => ({
      getFamily: build.query<GetFamilyApiResponse, GetFamilyApiArg>({
        // The bare boolean becomes the excludeDataUsage parameter, so true and false are cached as
        // two separate entries.
        query: (queryArg) => ({
          url: `/family`,
          params: {
            excludeDataUsage: queryArg,
          },
        }),
        providesTags: ["Family"],
      }),
      postFamilyByFamilyIdOnboardingCompleted: build.mutation<
        PostFamilyByFamilyIdOnboardingCompletedApiResponse,
        PostFamilyByFamilyIdOnboardingCompletedApiArg
      >({
        // The number is turned into text and escaped as one path segment: 12 gives
        // /family/12/onboarding-completed.
        query: (queryArg) => ({
          url: `/family/${encodeURIComponent(String(queryArg))}/onboarding-completed`,
          method: "POST",
        }),
      }),
      postFamilyCheckNewState: build.mutation<
        PostFamilyCheckNewStateApiResponse,
        PostFamilyCheckNewStateApiArg
      >({
        query: (queryArg) => ({
          url: `/family/check-new-state`,
          method: "POST",
          body: queryArg,
        }),
      }),
    }),
    overrideExisting: false,
  });
export { injectedRtkApi as enhancedApi };
/**
 * Null is a valid loaded result, distinct from the undefined that the hook gives before data
 * arrives.
 */
export type GetFamilyApiResponse = /** status 200 OK */ FamilyOverview | null;
export type GetFamilyApiArg = boolean;
export type PostFamilyByFamilyIdOnboardingCompletedApiResponse = unknown;
export type PostFamilyByFamilyIdOnboardingCompletedApiArg = number;
export type PostFamilyCheckNewStateApiResponse = /** status 200 OK */ {
  familyChangeState:
    | "noChangeIsStillFamily"
    | "noChangeIsStillNotFamily"
    | "becomesAFamily"
    | "stopsBeingAFamily"
    | "unknown";
};
/**
 * With unknown as the argument type the compiler accepts any body, so the caller answers for its
 * shape.
 */
export type PostFamilyCheckNewStateApiArg = unknown;
export type FamilySubscription = {
  subscriptionId: number;
  costs?: {
    price: number;
  }[];
  dataQuota?: {
    totalInitialData: number;
    totalRemainingData: number;
    totalRemainingDataPercentage: number;
  };
};
export type FamilyOverview = {
  familyId: number;
  isOnboarded: boolean;
  /** Kroner */
  totalCost: number;
  /** Bytes */
  totalDataUsage: number;
  subscriptions: FamilySubscription[];
};
export const {
  useGetFamilyQuery,
  usePostFamilyByFamilyIdOnboardingCompletedMutation,
  usePostFamilyCheckNewStateMutation,
} = injectedRtkApi;
