/*
 * Adds the consent endpoints to the shared `selfServiceApi`: four queries that read and two PUT
 * changes, across the unversioned, v2 and v3 paths. The queries share the "Consent" tag, while the
 * changes name no tag to invalidate; after a success the base query passes their URL to
 * `noteChange`, provided the login is still the same. Several answers are typed `unknown`, so a
 * caller has to narrow them before reading a field.
 */
import { selfServiceApi as api } from "../endpointApi";
export const addTagTypes = ["Consent"] as const;
const injectedRtkApi = api
  .enhanceEndpoints({
    addTagTypes,
  })
  .injectEndpoints({
    endpoints: (build) => ({
      getConsentsViewconsents: build.query<
        GetConsentsViewconsentsApiResponse,
        GetConsentsViewconsentsApiArg
      >({
        query: () => ({ url: `/consents/viewconsents` }),
        providesTags: ["Consent"],
      }),
      putConsents: build.mutation<PutConsentsApiResponse, PutConsentsApiArg>({
        // Splits one argument in two: the view model becomes the JSON body, and the other four
        // fields go in the query string, where undefined ones are left out.
        query: (queryArg) => ({
          url: `/consents`,
          method: "PUT",
          body: queryArg.updateConsentRecordViewModel,
          params: {
            publicConsentId: queryArg.publicConsentId,
            confirmationBy: queryArg.confirmationBy,
            emailRecipient: queryArg.emailRecipient,
            msisdnRecipient: queryArg.msisdnRecipient,
          },
        }),
      }),
      getConsentsPublicconsentidByPublicConsentId: build.query<
        GetConsentsPublicconsentidByPublicConsentIdApiResponse,
        GetConsentsPublicconsentidByPublicConsentIdApiArg
      >({
        // Encoding keeps the id in one path segment: `a/b` is sent as `a%2Fb`. Dots are not
        // encoded, and the base query runs `refuseDotSegments` on the URL before sending.
        query: (queryArg) => ({
          url: `/consents/publicconsentid/${encodeURIComponent(String(queryArg))}`,
        }),
        providesTags: ["Consent"],
      }),
      getV2Consents: build.query<GetV2ConsentsApiResponse, GetV2ConsentsApiArg>(
        {
          query: () => ({ url: `/v2/consents` }),
          providesTags: ["Consent"],
        },
      ),
      putV2Consents: build.mutation<
        PutV2ConsentsApiResponse,
        PutV2ConsentsApiArg
      >({
        query: (queryArg) => ({
          url: `/v2/consents`,
          method: "PUT",
          body: queryArg,
        }),
      }),
      getV3Consents: build.query<GetV3ConsentsApiResponse, GetV3ConsentsApiArg>(
        {
          // `{ definitionType: "consent" }` gives `/v3/consents?definitionType=consent`. Each
          // combination of filters has a cache entry of its own, so an unfiltered answer isn't
          // reused for a filtered call.
          query: (queryArg) => ({
            url: `/v3/consents`,
            params: {
              definitionType: queryArg.definitionType,
              publicConsentId: queryArg.publicConsentId,
              customerNumber: queryArg.customerNumber,
            },
          }),
          providesTags: ["Consent"],
        },
      ),
    }),
    overrideExisting: false,
  });
export { injectedRtkApi as enhancedApi };
export type GetConsentsViewconsentsApiResponse =
  /** status 200 Whether the customer may see consents and reservations */ boolean | null;
export type GetConsentsViewconsentsApiArg = void;
/**
 * For a change the base query accepts an answer that isn't JSON: parsed JSON, plain text, or null
 * for an empty body can all end up here.
 */
export type PutConsentsApiResponse = unknown;
export type PutConsentsApiArg = {
  publicConsentId?: string;
  confirmationBy?: string;
  emailRecipient?: string;
  msisdnRecipient?: string;
  updateConsentRecordViewModel: UpdateConsentRecordViewModel;
};
export type GetConsentsPublicconsentidByPublicConsentIdApiResponse = unknown;
export type GetConsentsPublicconsentidByPublicConsentIdApiArg = string;
export type GetV2ConsentsApiResponse = unknown;
export type GetV2ConsentsApiArg = void;
export type PutV2ConsentsApiResponse = unknown;
export type PutV2ConsentsApiArg = ConsentUpdate;
export type GetV3ConsentsApiResponse = /** status 200 OK */ ConsentList | null;
/**
 * All filters may be left out, but the object itself may not: pass `{}`.
 */
export type GetV3ConsentsApiArg = {
  definitionType?: "consent" | "reservation";
  publicConsentId?: string;
  customerNumber?: string;
};
export type UpdateConsentRecordViewModel = object;
export type ConsentChoice = {
  id: string;
  /**
   * Has to be a definite answer, whereas `ConsentRecord.agree` may be null, so an unanswered
   * record can't be copied here unchanged.
   */
  agree: boolean;
  sendEmail: boolean;
  sendSms: boolean;
  sendSoMe?: boolean | null;
};
export type ConsentUpdate = {
  publicConsentId: string;
  channel: "none";
  emailRecipient: string;
  msisdn: string;
  consentAndReservations: ConsentChoice[];
};
export type ConsentDescription = {
  heading: string;
  /** Markdown */
  text: string;
};
export type ConsentRecord = {
  id: string;
  heading: string;
  /** Markdown */
  displayName: string;
  /** Null until the customer has answered */
  agree: boolean | null;
  sendEmail?: boolean | null;
  sendSms?: boolean | null;
  sendSoMe?: boolean | null;
};
export type ConsentList = {
  /** The set of definitions that the answers belong to */
  publicConsentId: string;
  consentDescription?: ConsentDescription;
  reservationDescription?: ConsentDescription;
  list: ConsentRecord[];
};
export const {
  useGetConsentsViewconsentsQuery,
  usePutConsentsMutation,
  useGetConsentsPublicconsentidByPublicConsentIdQuery,
  useGetV2ConsentsQuery,
  usePutV2ConsentsMutation,
  useGetV3ConsentsQuery,
} = injectedRtkApi;
