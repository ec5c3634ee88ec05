/*
 * Adds two cost queries to the shared `selfServiceApi`: `/costs` for an overview with a breakdown
 * by subscription, and the same path with an id for a single subscription. Both carry the "Costs"
 * tag, so they are renewed together when it is invalidated.
 */
import { selfServiceApi as api } from "../endpointApi";
export const addTagTypes = ["Costs"] as const;
const injectedRtkApi = api
  .enhanceEndpoints({
    addTagTypes,
  })
  .injectEndpoints({
    endpoints: (build) => ({
      getCosts: build.query<GetCostsApiResponse, GetCostsApiArg>({
        query: () => ({ url: `/costs` }),
        providesTags: ["Costs"],
      }),
      getCostsBySubscriptionId: build.query<
        GetCostsBySubscriptionIdApiResponse,
        GetCostsBySubscriptionIdApiArg
      >({
        query: (queryArg) => ({
          url: `/costs/${encodeURIComponent(String(queryArg))}`,
        }),
        providesTags: ["Costs"],
      }),
    }),
    overrideExisting: false,
  });
export { injectedRtkApi as enhancedApi };
export type GetCostsApiResponse =
  /** status 200 What the month has cost so far */ CostsOverview | null;
export type GetCostsApiArg = void;
/**
 * Not tied to `SubscriptionCosts` below, so a caller has to check the shape before reading a
 * field.
 */
export type GetCostsBySubscriptionIdApiResponse = unknown;
export type GetCostsBySubscriptionIdApiArg = number;
export type CostItem = {
  title: string;
  /**
   * A bare number, with neither currency nor unit in the type.
   */
  cost: number;
};
export type SubscriptionCosts = {
  subscriptionId: number;
  username?: string;
  msisdn: string;
  cost: number;
  costItems: CostItem[];
};
export type CostsOverview = {
  totalCost: number;
  subscriptionCosts: SubscriptionCosts[];
};
export const { useGetCostsQuery, useGetCostsBySubscriptionIdQuery } =
  injectedRtkApi;
