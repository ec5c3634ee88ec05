/*
 * Adds the invoice calls to the shared selfServiceApi: listing, balance, single invoices,
 * postponement and payment information. Each query function turns a hook's argument into a path,
 * with optional query parameters, and the shared base query carries it out. The reads are cached
 * under one "Invoice" tag, so invalidating that tag marks all of them stale together. Postponement
 * takes two calls on one path: a read that tells whether it is possible, and a POST that asks for
 * it.
 */
import { selfServiceApi as api } from "../endpointApi";
export const addTagTypes = ["Invoice"] as const;
const injectedRtkApi = api
  .enhanceEndpoints({
    addTagTypes,
  })
  .injectEndpoints({
    // Endpoint names must be new within selfServiceApi: with overrideExisting false, a name that
    // is already registered keeps its old definition and the one given here is skipped.
    endpoints: (build) => ({
      getInvoices: build.query<GetInvoicesApiResponse, GetInvoicesApiArg>({
        // The endpoint takes no argument, so all components that use the hook share one cache
        // entry.
        query: () => ({ url: `/invoices` }),
        providesTags: ["Invoice"],
      }),
      getInvoicesBalance: build.query<
        GetInvoicesBalanceApiResponse,
        GetInvoicesBalanceApiArg
      >({
        query: () => ({ url: `/invoices/balance` }),
        providesTags: ["Invoice"],
      }),
      getInvoicesVippsinfo: build.query<
        GetInvoicesVippsinfoApiResponse,
        GetInvoicesVippsinfoApiArg
      >({
        query: () => ({ url: `/invoices/vippsinfo` }),
        providesTags: ["Invoice"],
      }),
      getInvoicesById: build.query<
        GetInvoicesByIdApiResponse,
        GetInvoicesByIdApiArg
      >({
        // The id goes into the path and isBss1 into the query string. Escaping keeps the id a
        // single segment: "A/1" becomes A%2F1 rather than two path parts.
        query: (queryArg) => ({
          url: `/invoices/${encodeURIComponent(String(queryArg.id))}`,
          params: {
            isBss1: queryArg.isBss1,
          },
        }),
        providesTags: ["Invoice"],
      }),
      postInvoicesByInvoiceIdPaynowLog: build.mutation<
        PostInvoicesByInvoiceIdPaynowLogApiResponse,
        PostInvoicesByInvoiceIdPaynowLogApiArg
      >({
        // Only the invoice id is sent; the POST has no body, and the reply is untyped.
        query: (queryArg) => ({
          url: `/invoices/${encodeURIComponent(String(queryArg))}/paynow/log`,
          method: "POST",
        }),
      }),
      getInvoicesByInvoiceIdPostpone: build.query<
        GetInvoicesByInvoiceIdPostponeApiResponse,
        GetInvoicesByInvoiceIdPostponeApiArg
      >({
        // Sets no method, which leaves this a plain read. It shares its URL with the mutation
        // below, so the method alone tells asking about a postponement from requesting one.
        query: (queryArg) => ({
          url: `/invoices/${encodeURIComponent(String(queryArg))}/postpone`,
        }),
        providesTags: ["Invoice"],
      }),
      postInvoicesByInvoiceIdPostpone: build.mutation<
        PostInvoicesByInvoiceIdPostponeApiResponse,
        PostInvoicesByInvoiceIdPostponeApiArg
      >({
        query: (queryArg) => ({
          url: `/invoices/${encodeURIComponent(String(queryArg))}/postpone`,
          method: "POST",
        }),
      }),
      getV2InvoicesVippsinfo: build.query<
        GetV2InvoicesVippsinfoApiResponse,
        GetV2InvoicesVippsinfoApiArg
      >({
        // Same information path as getInvoicesVippsinfo but under /v2; this version has a typed
        // reply, while the other one is unknown.
        query: () => ({ url: `/v2/invoices/vippsinfo` }),
        providesTags: ["Invoice"],
      }),
      getV2InvoicesById: build.query<
        GetV2InvoicesByIdApiResponse,
        GetV2InvoicesByIdApiArg
      >({
        // Unlike the version without /v2, this one can also pass customerNumber. All three fields
        // belong to the cache key, so the same id with another customerNumber is a separate entry.
        query: (queryArg) => ({
          url: `/v2/invoices/${encodeURIComponent(String(queryArg.id))}`,
          params: {
            customerNumber: queryArg.customerNumber,
            isBss1: queryArg.isBss1,
          },
        }),
        providesTags: ["Invoice"],
      }),
    }),
    overrideExisting: false,
  });
export { injectedRtkApi as enhancedApi };
export type GetInvoicesApiResponse = /** status 200 OK */ Invoice[];
export type GetInvoicesApiArg = void;
/**
 * Null and a balance of zero are different answers: the first has no outstanding figure at all.
 */
export type GetInvoicesBalanceApiResponse = /** status 200 OK */ InvoiceBalance | null;
export type GetInvoicesBalanceApiArg = void;
export type GetInvoicesVippsinfoApiResponse = unknown;
export type GetInvoicesVippsinfoApiArg = void;
export type GetInvoicesByIdApiResponse = unknown;
/**
 * Omitting isBss1 and passing false are different arguments and so different cache entries.
 */
export type GetInvoicesByIdApiArg = {
  id: string;
  isBss1?: boolean;
};
export type PostInvoicesByInvoiceIdPaynowLogApiResponse = unknown;
export type PostInvoicesByInvoiceIdPaynowLogApiArg = string;
export type GetInvoicesByInvoiceIdPostponeApiResponse =
  /** status 200 OK */ PostponeInvoiceInfo | null;
export type GetInvoicesByInvoiceIdPostponeApiArg =
  /** The invoice's documentId */ string;
export type PostInvoicesByInvoiceIdPostponeApiResponse = unknown;
export type PostInvoicesByInvoiceIdPostponeApiArg =
  /** The invoice's documentId */ string;
export type GetV2InvoicesVippsinfoApiResponse = /** status 200 OK */ VippsInfo | null;
export type GetV2InvoicesVippsinfoApiArg = void;
export type GetV2InvoicesByIdApiResponse = unknown;
export type GetV2InvoicesByIdApiArg = {
  id: string;
  customerNumber?: string;
  isBss1?: boolean;
};
/**
 * Only start and amount are guaranteed. The other fields, documentId among them, may be absent, so
 * check documentId before using it as the id for the detail or postponement calls.
 */
export type Invoice = {
  documentId?: string;
  documentDate?: string;
  /** First day of the invoiced period */
  start: string;
  endDate?: string;
  dueDate?: string;
  originalDueDate?: string;
  amount: number;
  remainingAmount?: number;
  /**
   * May be absent as well as any of the four values, so a switch over it needs a branch for
   * undefined.
   */
  status?: "paid" | "reserved" | "postDue" | "unpaid";
  accountNumber?: string;
  kid?: string;
  canPayNow?: boolean;
  paymentUrl?: string;
  /**
   * The object being present isn't enough to show a warning: showWarning decides, and the title
   * and message may still be missing.
   */
  paymentWarning?: {
    showWarning: boolean;
    title?: string;
    message?: string;
  };
  hasAvtaleGiro?: boolean;
  customerNumber?: string;
};
/**
 * For example, -50 means 50 kroner in the customer's favour, so a test for debt must be greater
 * than zero, not different from zero.
 */
export type InvoiceBalance = {
  /** Kroner; below zero the customer has money to good */
  outstanding: number;
};
/**
 * isPostponable is the one required field. The dates and the reason are optional whichever way it
 * falls, so the type doesn't tie a reason to a refusal.
 */
export type PostponeInvoiceInfo = {
  isPostponable: boolean;
  /** The one that the invoice would get */
  dueDate?: string;
  /** Id of a component of the page postponeInvoiceDeclined */
  declinedReason?: string;
  nextPossiblePostponementDate?: string;
};
export type VippsInfo = {
  /** Rich text of the CMS */
  content: object[];
};
/**
 * The hook names are derived from the endpoint names, so renaming an endpoint renames its hook and
 * breaks this destructuring at compile time.
 */
export const {
  useGetInvoicesQuery,
  useGetInvoicesBalanceQuery,
  useGetInvoicesVippsinfoQuery,
  useGetInvoicesByIdQuery,
  usePostInvoicesByInvoiceIdPaynowLogMutation,
  useGetInvoicesByInvoiceIdPostponeQuery,
  usePostInvoicesByInvoiceIdPostponeMutation,
  useGetV2InvoicesVippsinfoQuery,
  useGetV2InvoicesByIdQuery,
} = injectedRtkApi;
