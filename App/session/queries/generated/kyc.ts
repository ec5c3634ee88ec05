/*
 * Adds the kyc calls to the shared selfServiceApi: one cached read that tells whether an update is
 * required, and two POST calls. One POST sends a full set of personal details, the other confirms
 * without sending any.
 */
import type { Address } from "./shared";
import { selfServiceApi as api } from "../endpointApi";
export const addTagTypes = ["Kyc"] as const;
const injectedRtkApi = api
  .enhanceEndpoints({
    addTagTypes,
  })
  .injectEndpoints({
    endpoints: (build) => ({
      getKyc: build.query<GetKycApiResponse, GetKycApiArg>({
        query: () => ({ url: `/kyc` }),
        providesTags: ["Kyc"],
      }),
      postKyc: build.mutation<PostKycApiResponse, PostKycApiArg>({
        // The details are sent as the body unchanged; nothing here trims or checks them.
        query: (queryArg) => ({ url: `/kyc`, method: "POST", body: queryArg }),
      }),
      postKycConfirm: build.mutation<
        PostKycConfirmApiResponse,
        PostKycConfirmApiArg
      >({
        // Takes no argument and has no body, so the trigger function is called with nothing.
        query: () => ({ url: `/kyc/confirm`, method: "POST" }),
      }),
    }),
    overrideExisting: false,
  });
export { injectedRtkApi as enhancedApi };
/**
 * A null reply has no isRequiredToUpdate, so test for null before reading it.
 */
export type GetKycApiResponse = /** status 200 OK */ KycState | null;
export type GetKycApiArg = void;
export type PostKycApiResponse = unknown;
export type PostKycApiArg = KycDetails;
export type PostKycConfirmApiResponse = unknown;
export type PostKycConfirmApiArg = void;
export type KycState = {
  isRequiredToUpdate: boolean;
};
/**
 * All fields are required, so a form has to supply the whole set, not just what changed.
 */
export type KycDetails = {
  firstName: string;
  lastName: string;
  email: string;
  phoneNumber: string;
  address: Address;
};
export const { useGetKycQuery, usePostKycMutation, usePostKycConfirmMutation } =
  injectedRtkApi;
