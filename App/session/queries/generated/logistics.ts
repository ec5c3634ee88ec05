import { selfServiceApi as api } from "../endpointApi";
export const addTagTypes = ["Logistics"] as const;
const injectedRtkApi = api
  .enhanceEndpoints({
    addTagTypes,
  })
  .injectEndpoints({
    endpoints: (build) => ({
      getLogistics: build.query<GetLogisticsApiResponse, GetLogisticsApiArg>({
        query: () => ({ url: `/logistics` }),
        providesTags: ["Logistics"],
      }),
    }),
    overrideExisting: false,
  });
export { injectedRtkApi as enhancedApi };
export type GetLogisticsApiResponse =
  /** status 200 The orders that are sent to the customer */ LogisticsOrder[];
export type GetLogisticsApiArg = void;
export type LogisticsOrderItem = {
  name: string;
  /** A new subscription with a number that is moved here */
  isPortIn: boolean;
  subscriptionId: number;
  /** When the number is moved */
  activationTime?: string;
};
export type LogisticsOrder = {
  orderId: number | string;
  orderDate: string;
  status: "isProcessing" | "isSent" | "isComplete" | "isCancelled" | "unknown";
  /** The carrier's page */
  trackingUrl?: string;
  orderItems?: LogisticsOrderItem[];
};
export const { useGetLogisticsQuery } = injectedRtkApi;
