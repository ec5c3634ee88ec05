/*
 * Adds the endpoints for the customer's own record and for value-added services to the shared
 * `selfServiceApi`. Two tags keep the halves apart: invalidating "Customer" renews `getCustomer`,
 * and "ValueAddedServices" renews the list and the single service. The changes declare no tags to
 * invalidate; when one succeeds under an unchanged login, the base query hands its URL to
 * `noteChange`. The paths therefore matter beyond the request itself.
 */
import type { Address, SelfServiceApiBlModelsAddress, Permission, Price, TavikDate } from "./shared";
import { selfServiceApi as api } from "../endpointApi";
/**
 * `as const` keeps the names as literal types; as a plain `string[]` they would let any text pass
 * as a tag in `providesTags`.
 */
export const addTagTypes = ["Customer", "ValueAddedServices"] as const;
const injectedRtkApi = api
  .enhanceEndpoints({
    addTagTypes,
  })
  .injectEndpoints({
    endpoints: (build) => ({
      getCustomer: build.query<GetCustomerApiResponse, GetCustomerApiArg>({
        // The base query compares the endpoint's name with `getCustomer`: a 404 here still reaches
        // the caller as an error but isn't logged as one. Renaming the endpoint would bring those
        // log entries back.
        query: () => ({ url: `/customer` }),
        providesTags: ["Customer"],
      }),
      putCustomer: build.mutation<PutCustomerApiResponse, PutCustomerApiArg>({
        query: (queryArg) => ({
          url: `/customer`,
          method: "PUT",
          body: queryArg,
        }),
      }),
      putCustomerAddress: build.mutation<
        PutCustomerAddressApiResponse,
        PutCustomerAddressApiArg
      >({
        // `updateInvoiceAddress` goes in the query string and the address in the body. False is
        // sent too, as `?updateInvoiceAddress=false`, because only undefined parameters are
        // dropped.
        query: (queryArg) => ({
          url: `/customer/address`,
          method: "PUT",
          body: queryArg.selfServiceApiBlModelsAddress,
          params: {
            updateInvoiceAddress: queryArg.updateInvoiceAddress,
          },
        }),
      }),
      postCustomerChangeEmail: build.mutation<
        PostCustomerChangeEmailApiResponse,
        PostCustomerChangeEmailApiArg
      >({
        query: (queryArg) => ({
          url: `/customer/change-email`,
          method: "POST",
          body: queryArg,
        }),
      }),
      putCustomerContactphone: build.mutation<
        PutCustomerContactphoneApiResponse,
        PutCustomerContactphoneApiArg
      >({
        // The body is a bare number, which the base query itself turns into JSON: 12345678 goes
        // out as the text `12345678`.
        query: (queryArg) => ({
          url: `/customer/contactphone`,
          method: "PUT",
          body: queryArg,
        }),
      }),
      putCustomerEmail: build.mutation<
        PutCustomerEmailApiResponse,
        PutCustomerEmailApiArg
      >({
        // Takes whatever body it is given. A plain string is sent with its quotes, so `a` becomes
        // `"a"`, while an object is turned into JSON by RTK Query.
        query: (queryArg) => ({
          url: `/customer/email`,
          method: "PUT",
          body: queryArg,
        }),
      }),
      postCustomerInvoiceEmail: build.mutation<
        PostCustomerInvoiceEmailApiResponse,
        PostCustomerInvoiceEmailApiArg
      >({
        query: (queryArg) => ({
          url: `/customer/invoice-email`,
          method: "POST",
          body: queryArg,
        }),
      }),
      putCustomerInvoiceaddress: build.mutation<
        PutCustomerInvoiceaddressApiResponse,
        PutCustomerInvoiceaddressApiArg
      >({
        query: (queryArg) => ({
          url: `/customer/invoiceaddress`,
          method: "PUT",
          body: queryArg,
        }),
      }),
      putCustomerInvoiceemail: build.mutation<
        PutCustomerInvoiceemailApiResponse,
        PutCustomerInvoiceemailApiArg
      >({
        query: (queryArg) => ({
          url: `/customer/invoiceemail`,
          method: "PUT",
          body: queryArg,
        }),
      }),
      getCustomerValueaddedservices: build.query<
        GetCustomerValueaddedservicesApiResponse,
        GetCustomerValueaddedservicesApiArg
      >({
        query: () => ({ url: `/customer/valueaddedservices` }),
        providesTags: ["ValueAddedServices"],
      }),
      getCustomerValueaddedservicesByValueAddedServiceId: build.query<
        GetCustomerValueaddedservicesByValueAddedServiceIdApiResponse,
        GetCustomerValueaddedservicesByValueAddedServiceIdApiArg
      >({
        // The id is encoded to stay one path segment, so `A/B` gives
        // `/customer/valueaddedservices/A%2FB`.
        query: (queryArg) => ({
          url: `/customer/valueaddedservices/${encodeURIComponent(String(queryArg))}`,
        }),
        providesTags: ["ValueAddedServices"],
      }),
      postCustomerValueaddedservicesByValueAddedServiceIdCancel: build.mutation<
        PostCustomerValueaddedservicesByValueAddedServiceIdCancelApiResponse,
        PostCustomerValueaddedservicesByValueAddedServiceIdCancelApiArg
      >({
        // Without an `imei` the parameter is dropped and the URL ends at `/cancel`. After a 401
        // under the same login the base query refreshes the tokens and sends this POST once more,
        // with the same correlation id.
        query: (queryArg) => ({
          url: `/customer/valueaddedservices/${encodeURIComponent(String(queryArg.valueAddedServiceId))}/cancel`,
          method: "POST",
          params: {
            imei: queryArg.imei,
          },
        }),
      }),
      postCustomerValueaddedservicesByValueAddedServiceIdOrder: build.mutation<
        PostCustomerValueaddedservicesByValueAddedServiceIdOrderApiResponse,
        PostCustomerValueaddedservicesByValueAddedServiceIdOrderApiArg
      >({
        // Sends no body: the id in the path is the whole order. When `isUnanswered` holds for the
        // error, the base query calls `noteLostChange` and doesn't send the POST again.
        query: (queryArg) => ({
          url: `/customer/valueaddedservices/${encodeURIComponent(String(queryArg))}/order`,
          method: "POST",
        }),
      }),
    }),
    overrideExisting: false,
  });
/**
 * The same object as `selfServiceApi` at runtime, with these endpoints in its type, so the store
 * needs no further reducer or middleware for it.
 */
export { injectedRtkApi as enhancedApi };
export type GetCustomerApiResponse = /** status 200 OK */ Customer | null;
export type GetCustomerApiArg = void;
export type PutCustomerApiResponse = unknown;
export type PutCustomerApiArg = unknown;
export type PutCustomerAddressApiResponse = unknown;
export type PutCustomerAddressApiArg = {
  updateInvoiceAddress: boolean;
  selfServiceApiBlModelsAddress: SelfServiceApiBlModelsAddress;
};
export type PostCustomerChangeEmailApiResponse = unknown;
export type PostCustomerChangeEmailApiArg = NewEmail;
export type PutCustomerContactphoneApiResponse = unknown;
/**
 * A number can't hold a leading zero or a plus sign, unlike the string in
 * `Customer.customerPhoneNumber`.
 */
export type PutCustomerContactphoneApiArg = number;
export type PutCustomerEmailApiResponse = unknown;
export type PutCustomerEmailApiArg = unknown;
export type PostCustomerInvoiceEmailApiResponse = unknown;
export type PostCustomerInvoiceEmailApiArg = NewEmail;
export type PutCustomerInvoiceaddressApiResponse = unknown;
export type PutCustomerInvoiceaddressApiArg = Address;
export type PutCustomerInvoiceemailApiResponse = unknown;
export type PutCustomerInvoiceemailApiArg = unknown;
export type GetCustomerValueaddedservicesApiResponse =
  /** status 200 OK */ ValueAddedService[] | null;
export type GetCustomerValueaddedservicesApiArg = void;
export type GetCustomerValueaddedservicesByValueAddedServiceIdApiResponse =
  /** status 200 OK */ ValueAddedService | null;
export type GetCustomerValueaddedservicesByValueAddedServiceIdApiArg = string;
export type PostCustomerValueaddedservicesByValueAddedServiceIdCancelApiResponse =
  unknown;
export type PostCustomerValueaddedservicesByValueAddedServiceIdCancelApiArg = {
  valueAddedServiceId: string;
  imei?: string;
};
export type PostCustomerValueaddedservicesByValueAddedServiceIdOrderApiResponse =
  unknown;
export type PostCustomerValueaddedservicesByValueAddedServiceIdOrderApiArg =
  string;
export type Customer = {
  customerNumber: string;
  name: string;
  dateOfBirth?: string;
  email: string;
  customerPhoneNumber: string;
  /**
   * The list is checked at compile time only and doesn't exist at runtime, so a `switch` over it
   * has to cope with other values from the server.
   */
  invoiceType: "" | "paper" | "email" | "eFaktura" | "suppress";
  invoiceEmail: string;
  legalAddress: Address;
  invoiceAddress: Address;
  isBusinessCustomer: boolean;
};
export type NewEmail = {
  newEmail: string;
};
/**
 * Has both fields that the cancel endpoint takes, `valueAddedServiceId` and `imei`, so one entry
 * supplies that call's whole argument.
 */
export type DeviceInsurance = {
  valueAddedServiceId: "ZIVEDOVURADADOR_SKADE" | "ZIVEDOVURADADOR_PLUSS";
  imei: string;
  deviceName?: string;
  insuranceName: string;
  monthlyPrice: Price;
  startDate: TavikDate;
};
export type ValueAddedService = {
  valueAddedServiceId: string;
  sanityId: string;
  name: string;
  isActive: boolean;
  /**
   * A single permission stands for both ordering and cancelling, so the two aren't told apart
   * here.
   */
  canOrderOrCancel: Permission;
  customerConnections: {
    customerNumber: string;
  }[];
  monthlyPrice: Price;
  originalPrice?: Price;
  /**
   * Optional separately from `originalPrice`, so having one doesn't prove that the other is there.
   */
  discount?: {
    endDate: TavikDate;
  };
  deviceInsurances?: DeviceInsurance[];
};
export const {
  useGetCustomerQuery,
  usePutCustomerMutation,
  usePutCustomerAddressMutation,
  usePostCustomerChangeEmailMutation,
  usePutCustomerContactphoneMutation,
  usePutCustomerEmailMutation,
  usePostCustomerInvoiceEmailMutation,
  usePutCustomerInvoiceaddressMutation,
  usePutCustomerInvoiceemailMutation,
  useGetCustomerValueaddedservicesQuery,
  useGetCustomerValueaddedservicesByValueAddedServiceIdQuery,
  usePostCustomerValueaddedservicesByValueAddedServiceIdCancelMutation,
  usePostCustomerValueaddedservicesByValueAddedServiceIdOrderMutation,
} = injectedRtkApi;
