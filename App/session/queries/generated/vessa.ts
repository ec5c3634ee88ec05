/*
 * Registers the customer, subscription, invoice, SIM and user administration endpoints under
 * /vessa on the shared self-service API object and exports a React hook for each. A hook's
 * argument reaches the endpoint's query function, which puts ids into the path, filters into
 * params and payloads into the body; the base query behind endpointApi then sends the request.
 * Query results are cached per endpoint and argument and labelled with one broad tag per area.
 * Mutations name no tags to invalidate, so refreshing reads after a write is left to the caller.
 * Many responses are typed unknown and must be narrowed before use.
 */
import type { Address } from "./shared";
import { selfServiceApi as api } from "../endpointApi";
/**
 * The literal types kept by as const let the compiler reject a providesTags value that is not
 * registered. A misspelling such as "BusinessCost" fails to compile instead of becoming a label
 * that no invalidation matches. A new area needs its tag here before an endpoint can use it.
 */
export const addTagTypes = [
  "BusinessConsent",
  "BusinessCostCenter",
  "BusinessCosts",
  "BusinessCustomer",
  "BusinessCustomerLevelService",
  "BusinessESim",
  "BusinessInvoice",
  "BusinessOrderSimCards",
  "BusinessReports",
  "BusinessService",
  "BusinessSubscription",
  "NewBusinessSubscription",
  "BusinessUser",
  "BusinessUserInvitation",
  "Ehf",
] as const;
/**
 * The tags are added before the endpoints because the endpoint definitions are type-checked
 * against them. Both calls extend the one shared API object and return it with a wider type. With
 * overrideExisting set to false, an endpoint name that is already registered keeps its first
 * definition, so names must be unique across everything injected into that object.
 */
const injectedRtkApi = api
  .enhanceEndpoints({
    addTagTypes,
  })
  .injectEndpoints({
    // Each key becomes part of the cache key and of the generated hook name. Choosing build.query
    // gives a cached read that a component subscribes to; build.mutation gives a trigger that
    // sends a request each time it is called.
    endpoints: (build) => ({
      getVessaCustomersByKestaIdConsentsViewconsents: build.query<
        GetVessaCustomersByKestaIdConsentsViewconsentsApiResponse,
        GetVessaCustomersByKestaIdConsentsViewconsentsApiArg
      >({
        // A single path parameter is passed bare, not wrapped in an object. For 42 the result is
        // /vessa/customers/42/consents/viewconsents. String() would turn an undefined id into the
        // text "undefined" and still build a URL, so callers should skip the query until the id is
        // known.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg))}/consents/viewconsents`,
        }),
        providesTags: ["BusinessConsent"],
      }),
      postVessaCustomersByKestaIdCostcenters: build.mutation<
        PostVessaCustomersByKestaIdCostcentersApiResponse,
        PostVessaCustomersByKestaIdCostcentersApiArg
      >({
        // The argument joins two destinations: kestaId goes into the path and only the nested
        // model becomes the body. Fields placed beside the model instead of inside it are not
        // sent.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg.kestaId))}/costcenters`,
          method: "POST",
          body: queryArg.selfServiceApiBlModelsCreateCostCenter,
        }),
      }),
      getVessaCustomersByKestaIdCostsreport: build.query<
        GetVessaCustomersByKestaIdCostsreportApiResponse,
        GetVessaCustomersByKestaIdCostsreportApiArg
      >({
        // Components asking for the same customer share one cache entry and one request in flight,
        // while another id gets an entry of its own.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg))}/costsreport`,
        }),
        providesTags: ["BusinessCosts"],
      }),
      getVessaCustomersByKestaId: build.query<
        GetVessaCustomersByKestaIdApiResponse,
        GetVessaCustomersByKestaIdApiArg
      >({
        // The BusinessCustomer tag is shared with the contacts, child customers, dealer, delivery
        // address and order queries below. It carries no id, so invalidating it refetches each of
        // those in use, for whichever customer they were loaded.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg))}`,
        }),
        providesTags: ["BusinessCustomer"],
      }),
      putVessaCustomersByKestaId: build.mutation<
        PutVessaCustomersByKestaIdApiResponse,
        PutVessaCustomersByKestaIdApiArg
      >({
        // Writes to the same URL that getVessaCustomersByKestaId reads. The cached customer is not
        // patched with the new values, so a screen showing it keeps the old ones until that query
        // is fetched again.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg.kestaId))}`,
          method: "PUT",
          body: queryArg.selfServiceApiBlModelsUpdateBusinessCustomer,
        }),
      }),
      putVessaCustomersByKestaIdContact: build.mutation<
        PutVessaCustomersByKestaIdContactApiResponse,
        PutVessaCustomersByKestaIdContactApiArg
      >({
        // The path ends in the singular contact, unlike the plural contacts mutation further down.
        // Both models are typed as plain object, so the compiler does not notice if the payload of
        // one is given to the other.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg.kestaId))}/contact`,
          method: "PUT",
          body: queryArg.selfServiceApiBlModelsUpdateBusinessCustomerContact,
        }),
      }),
      getVessaCustomersByKestaIdContacts: build.query<
        GetVessaCustomersByKestaIdContactsApiResponse,
        GetVessaCustomersByKestaIdContactsApiArg
      >({
        // Reads the URL that putVessaCustomersByKestaIdContacts writes. The singular contact path
        // has no read of its own here.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg))}/contacts`,
        }),
        providesTags: ["BusinessCustomer"],
      }),
      putVessaCustomersByKestaIdContacts: build.mutation<
        PutVessaCustomersByKestaIdContactsApiResponse,
        PutVessaCustomersByKestaIdContactsApiArg
      >({
        // Sends the model to the plural contacts path as it is given. Nothing is merged with the
        // contacts loaded by the query above, so a caller that starts from those must build the
        // complete payload itself.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg.kestaId))}/contacts`,
          method: "PUT",
          body: queryArg.selfServiceApiBlModelsUpdateBusinessCustomerContacts,
        }),
      }),
      getVessaCustomersByKestaIdCustomers: build.query<
        GetVessaCustomersByKestaIdCustomersApiResponse,
        GetVessaCustomersByKestaIdCustomersApiArg
      >({
        // Asks for the companies under the customer given in the path, not for that customer
        // itself. The result can be null as well as a list.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg))}/customers`,
        }),
        providesTags: ["BusinessCustomer"],
      }),
      getVessaCustomersByKestaIdDealer: build.query<
        GetVessaCustomersByKestaIdDealerApiResponse,
        GetVessaCustomersByKestaIdDealerApiArg
      >({
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg))}/dealer`,
        }),
        providesTags: ["BusinessCustomer"],
      }),
      getVessaCustomersByKestaIdDeliveryaddresses: build.query<
        GetVessaCustomersByKestaIdDeliveryaddressesApiResponse,
        GetVessaCustomersByKestaIdDeliveryaddressesApiArg
      >({
        // The tag is the general customer one, so refreshing customer data also refreshes the
        // addresses shown in an open form.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg))}/deliveryaddresses`,
        }),
        providesTags: ["BusinessCustomer"],
      }),
      getVessaCustomersByKestaIdOrders: build.query<
        GetVessaCustomersByKestaIdOrdersApiResponse,
        GetVessaCustomersByKestaIdOrdersApiArg
      >({
        // The list and the single-order query below are cached apart. Loading the list does not
        // fill the entry for one order, so opening an order sends a request of its own.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg))}/orders`,
        }),
        providesTags: ["BusinessCustomer"],
      }),
      getVessaCustomersByKestaIdOrdersAndOrderId: build.query<
        GetVessaCustomersByKestaIdOrdersAndOrderIdApiResponse,
        GetVessaCustomersByKestaIdOrdersAndOrderIdApiArg
      >({
        // Two path parameters need an object argument. With kestaId 42 and orderId 7 the path is
        // /vessa/customers/42/orders/7. With RTK Query's default key both values identify the
        // entry, and the order in which the properties are written makes no difference.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg.kestaId))}/orders/${encodeURIComponent(String(queryArg.orderId))}`,
        }),
        providesTags: ["BusinessCustomer"],
      }),
      postVessaCustomersByKestaIdOrdersAndOrderIdCancel: build.mutation<
        PostVessaCustomersByKestaIdOrdersAndOrderIdCancelApiResponse,
        PostVessaCustomersByKestaIdOrdersAndOrderIdCancelApiArg
      >({
        // The ids in the path are the whole request; no body is sent. Order data already cached
        // under BusinessCustomer still shows the state before the cancellation until it is
        // refetched.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg.kestaId))}/orders/${encodeURIComponent(String(queryArg.orderId))}/cancel`,
          method: "POST",
        }),
      }),
      getVessaCustomerlevelserviceByKestaIdFakturakontroll: build.query<
        GetVessaCustomerlevelserviceByKestaIdFakturakontrollApiResponse,
        GetVessaCustomerlevelserviceByKestaIdFakturakontrollApiArg
      >({
        // The id follows customerlevelservice here, not customers, so this URL does not share the
        // prefix of the neighbouring endpoints. Its separate tag also keeps it out of a
        // BusinessCustomer invalidation.
        query: (queryArg) => ({
          url: `/vessa/customerlevelservice/${encodeURIComponent(String(queryArg))}/fakturakontroll`,
        }),
        providesTags: ["BusinessCustomerLevelService"],
      }),
      postVessaCustomersByKestaIdEsimActivationEmail: build.mutation<
        PostVessaCustomersByKestaIdEsimActivationEmailApiResponse,
        PostVessaCustomersByKestaIdEsimActivationEmailApiArg
      >({
        // Each trigger call posts again, since mutations are not deduplicated the way queries are.
        // A button that fires this should be disabled while the request is pending.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg.kestaId))}/esim-activation-email`,
          method: "POST",
          body: queryArg.selfServiceApiBlModelsBusinessESimActivationEmailModel,
        }),
      }),
      getVessaCustomersByKestaIdEsimQrcodeAndIccId: build.query<
        GetVessaCustomersByKestaIdEsimQrcodeAndIccIdApiResponse,
        GetVessaCustomersByKestaIdEsimQrcodeAndIccIdApiArg
      >({
        // The card is identified in the path, while simCategory goes into params as a filter. It
        // is undefined when the caller leaves it out. A lookup with a category and one without are
        // separate cache entries, even for the same card.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg.kestaId))}/esim-qrcode/${encodeURIComponent(String(queryArg.iccId))}`,
          params: {
            simCategory: queryArg.simCategory,
          },
        }),
        providesTags: ["BusinessESim"],
      }),
      getVessaSubscriptionsBySubscriptionIdEsimQrcodeAndIccId: build.query<
        GetVessaSubscriptionsBySubscriptionIdEsimQrcodeAndIccIdApiResponse,
        GetVessaSubscriptionsBySubscriptionIdEsimQrcodeAndIccIdApiArg
      >({
        // Looks up a card's QR code through a subscription instead of a customer. The result is
        // cached apart from the customer variant above, even when iccId is the same, but both
        // carry BusinessESim and are invalidated together.
        query: (queryArg) => ({
          url: `/vessa/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/esim-qrcode/${encodeURIComponent(String(queryArg.iccId))}`,
          params: {
            simCategory: queryArg.simCategory,
          },
        }),
        providesTags: ["BusinessESim"],
      }),
      getVessaCustomersByKestaIdInvoices: build.query<
        GetVessaCustomersByKestaIdInvoicesApiResponse,
        GetVessaCustomersByKestaIdInvoicesApiArg
      >({
        // The list, the single invoice and the vippsinfo query share the BusinessInvoice tag, so
        // one invalidation renews all three where they are in use.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg))}/invoices`,
        }),
        providesTags: ["BusinessInvoice"],
      }),
      getVessaCustomersByKestaIdInvoicesAndInvoiceId: build.query<
        GetVessaCustomersByKestaIdInvoicesAndInvoiceIdApiResponse,
        GetVessaCustomersByKestaIdInvoicesAndInvoiceIdApiArg
      >({
        // The invoice id is a string and is escaped before it enters the path. An id such as "A/1"
        // becomes A%2F1 and stays one segment; unescaped, the slash would split it into two.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg.kestaId))}/invoices/${encodeURIComponent(String(queryArg.invoiceId))}`,
        }),
        providesTags: ["BusinessInvoice"],
      }),
      getVessaCustomersByKestaIdInvoicesVippsinfo: build.query<
        GetVessaCustomersByKestaIdInvoicesVippsinfoApiResponse,
        GetVessaCustomersByKestaIdInvoicesVippsinfoApiArg
      >({
        // The fixed word vippsinfo stands where the single-invoice path has its id. The two
        // endpoints stay separate in the cache because the endpoint name is part of the key.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg))}/invoices/vippsinfo`,
        }),
        providesTags: ["BusinessInvoice"],
      }),
      postVessaCustomersInvoicesZipped: build.mutation<
        PostVessaCustomersInvoicesZippedApiResponse,
        PostVessaCustomersInvoicesZippedApiArg
      >({
        // No customer or invoice id appears in the path, so whatever the caller selects has to be
        // described in the body. The argument is typed unknown and is passed on as it is, which
        // means a wrong shape is not caught at compile time.
        query: (queryArg) => ({
          url: `/vessa/customers/invoices/zipped`,
          method: "POST",
          body: queryArg,
        }),
      }),
      getVessaCustomersByKestaIdAllowedSimBatchSize: build.query<
        GetVessaCustomersByKestaIdAllowedSimBatchSizeApiResponse,
        GetVessaCustomersByKestaIdAllowedSimBatchSizeApiArg
      >({
        // The value read here is not consulted by the order mutation below. A form that wants to
        // respect it must compare the requested amount itself before it triggers the order.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg))}/allowed-sim-batch-size`,
        }),
        providesTags: ["BusinessOrderSimCards"],
      }),
      postVessaCustomersByKestaIdOrderSimCards: build.mutation<
        PostVessaCustomersByKestaIdOrderSimCardsApiResponse,
        PostVessaCustomersByKestaIdOrderSimCardsApiArg
      >({
        // Posts the order model unchanged, with the customer taken from the path. A repeated
        // trigger sends a second order request, so callers should guard against double clicks.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg.kestaId))}/order-sim-cards`,
          method: "POST",
          body: queryArg.selfServiceApiBlModelsOrderSimCards,
        }),
      }),
      getVessaCustomersByKestaIdSecondarySimPrices: build.query<
        GetVessaCustomersByKestaIdSecondarySimPricesApiResponse,
        GetVessaCustomersByKestaIdSecondarySimPricesApiArg
      >({
        // Prices for the customer as a whole. The next endpoint takes a list of subscriptions as
        // well and has its own path, so neither result can stand in for the other.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg))}/secondary-sim-prices`,
        }),
        providesTags: ["BusinessOrderSimCards"],
      }),
      getVessaCustomersByKestaIdSecondarySimPricesForSubscriptions: build.query<
        GetVessaCustomersByKestaIdSecondarySimPricesForSubscriptionsApiResponse,
        GetVessaCustomersByKestaIdSecondarySimPricesForSubscriptionsApiArg
      >({
        // The ids are handed over as an array under the singular name subscriptionId, and the base
        // query decides how the array is written into the query string. With the default cache key
        // the order counts: [1, 2] and [2, 1] give two entries and two requests, so a stable order
        // avoids extra loading.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg.kestaId))}/secondary-sim-prices-for-subscriptions`,
          params: {
            subscriptionId: queryArg.subscriptionId,
          },
        }),
        providesTags: ["BusinessOrderSimCards"],
      }),
      getVessaCustomersByCustomerIdReportsData: build.query<
        GetVessaCustomersByCustomerIdReportsDataApiResponse,
        GetVessaCustomersByCustomerIdReportsDataApiArg
      >({
        // This path parameter is called customerId, unlike kestaId in most endpoints here, but it
        // fills the same position after /vessa/customers/.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg))}/reports/data`,
        }),
        providesTags: ["BusinessReports"],
      }),
      getVessaCustomersByCustomerIdReportsExcel: build.query<
        GetVessaCustomersByCustomerIdReportsExcelApiResponse,
        GetVessaCustomersByCustomerIdReportsExcelApiArg
      >({
        // One customer goes into the path and a list of customers into params; neither is derived
        // from the other, so the caller supplies both. The query hook exported below starts
        // loading as soon as it renders, so a report that should wait for a click needs the skip
        // option. Changing a date or the filter makes a new cache entry.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg.customerId))}/reports/excel`,
          params: {
            customerIds: queryArg.customerIds,
            from: queryArg["from"],
            to: queryArg.to,
            filter: queryArg.filter,
          },
        }),
        providesTags: ["BusinessReports"],
      }),
      getVessaServiceBySubscriptionIdDuvureduveve: build.query<
        GetVessaServiceBySubscriptionIdDuvureduveveApiResponse,
        GetVessaServiceBySubscriptionIdDuvureduveveApiArg
      >({
        // Keyed by subscription id, not customer id. Both ids are plain numbers, so passing the
        // wrong kind compiles and simply asks for a different resource.
        query: (queryArg) => ({
          url: `/vessa/service/${encodeURIComponent(String(queryArg))}/duvureduveve`,
        }),
        providesTags: ["BusinessService"],
      }),
      getVessaServiceBySubscriptionIdDuvureduveveInfo: build.query<
        GetVessaServiceBySubscriptionIdDuvureduveveInfoApiResponse,
        GetVessaServiceBySubscriptionIdDuvureduveveInfoApiArg
      >({
        // A separate request from the one without the info suffix. Both carry BusinessService, so
        // they go stale together.
        query: (queryArg) => ({
          url: `/vessa/service/${encodeURIComponent(String(queryArg))}/duvureduveve-info`,
        }),
        providesTags: ["BusinessService"],
      }),
      getVessaCustomersByKestaIdEsimSubscriptions: build.query<
        GetVessaCustomersByKestaIdEsimSubscriptionsApiResponse,
        GetVessaCustomersByKestaIdEsimSubscriptionsApiArg
      >({
        // Shares BusinessSubscription with the lite, list, full and details variants below.
        // Invalidating that tag can therefore start several requests at once when a page uses more
        // than one of them.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg))}/esim-subscriptions`,
        }),
        providesTags: ["BusinessSubscription"],
      }),
      getVessaCustomersByKestaIdLiteSubscriptions: build.query<
        GetVessaCustomersByKestaIdLiteSubscriptionsApiResponse,
        GetVessaCustomersByKestaIdLiteSubscriptionsApiArg
      >({
        // The three flags are independent and each combination is its own cache entry. Components
        // that want to share a result must pass the same flags, because leaving one out is not the
        // same key as passing false.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg.kestaId))}/lite-subscriptions`,
          params: {
            includeTerminated: queryArg.includeTerminated,
            includeSimcards: queryArg.includeSimcards,
            includeParameterizedInfo: queryArg.includeParameterizedInfo,
          },
        }),
        providesTags: ["BusinessSubscription"],
      }),
      getVessaCustomersByKestaIdSubscriptionAndSubscriptionIdFreezeInfo:
        build.query<
          GetVessaCustomersByKestaIdSubscriptionAndSubscriptionIdFreezeInfoApiResponse,
          GetVessaCustomersByKestaIdSubscriptionAndSubscriptionIdFreezeInfoApiArg
        >({
          // The segment is the singular subscription here, while the collection endpoints use
          // subscriptions. For kestaId 42 and subscriptionId 7 the path is
          // /vessa/customers/42/subscription/7/freeze-info.
          query: (queryArg) => ({
            url: `/vessa/customers/${encodeURIComponent(String(queryArg.kestaId))}/subscription/${encodeURIComponent(String(queryArg.subscriptionId))}/freeze-info`,
          }),
          providesTags: ["BusinessSubscription"],
        }),
      getVessaCustomersByKestaIdSubscriptionlist: build.query<
        GetVessaCustomersByKestaIdSubscriptionlistApiResponse,
        GetVessaCustomersByKestaIdSubscriptionlistApiArg
      >({
        // Passes the binding flag on without a default, so an omitted flag leaves the choice to
        // the server.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg.kestaId))}/subscriptionlist`,
          params: {
            includeBindingInformation: queryArg.includeBindingInformation,
          },
        }),
        providesTags: ["BusinessSubscription"],
      }),
      getVessaCustomersByKestaIdSubscriptions: build.query<
        GetVessaCustomersByKestaIdSubscriptionsApiResponse,
        GetVessaCustomersByKestaIdSubscriptionsApiArg
      >({
        // The terminated filter works the other way round from the lite and details variants: true
        // here asks to leave terminated subscriptions out, while true there asks to bring them in.
        // Copying a flag between these calls without negating it reverses the result.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg.kestaId))}/subscriptions`,
          params: {
            includeChildren: queryArg.includeChildren,
            excludeTerminatedSubscriptions:
              queryArg.excludeTerminatedSubscriptions,
          },
        }),
        providesTags: ["BusinessSubscription"],
      }),
      postVessaCustomersByKestaIdSubscriptions: build.mutation<
        PostVessaCustomersByKestaIdSubscriptionsApiResponse,
        PostVessaCustomersByKestaIdSubscriptionsApiArg
      >({
        // Posts to the same path that the query above reads. The new subscription does not appear
        // in cached lists until they are refetched.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg.kestaId))}/subscriptions`,
          method: "POST",
          body: queryArg.selfServiceApiBlModelsCreateBusinessSubscriptionModel,
        }),
      }),
      getVessaCustomersByKestaIdSubscriptionsdetails: build.query<
        GetVessaCustomersByKestaIdSubscriptionsdetailsApiResponse,
        GetVessaCustomersByKestaIdSubscriptionsdetailsApiArg
      >({
        // Uses the include form of the terminated filter, under a longer name than the lite
        // variant's includeTerminated. The names are not interchangeable, and the compiler rejects
        // the wrong one in an object literal.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg.kestaId))}/subscriptionsdetails`,
          params: {
            includeTerminatedSubscriptions:
              queryArg.includeTerminatedSubscriptions,
          },
        }),
        providesTags: ["BusinessSubscription"],
      }),
      putVessaSubscriptionsBySubscriptionIdTransferAndKestaId: build.mutation<
        PutVessaSubscriptionsBySubscriptionIdTransferAndKestaIdApiResponse,
        PutVessaSubscriptionsBySubscriptionIdTransferAndKestaIdApiArg
      >({
        // The subscription comes first in the path and the customer follows transfer, so
        // subscriptionId 7 and kestaId 42 give /vessa/subscriptions/7/transfer/42. Both are
        // numbers, so named properties are what keeps them from being swapped. No body is sent.
        query: (queryArg) => ({
          url: `/vessa/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/transfer/${encodeURIComponent(String(queryArg.kestaId))}`,
          method: "PUT",
        }),
      }),
      getVessaSubscriptionsBySubscriptionIdValidtransfers: build.query<
        GetVessaSubscriptionsBySubscriptionIdValidtransfersApiResponse,
        GetVessaSubscriptionsBySubscriptionIdValidtransfersApiArg
      >({
        // Takes only the subscription id. The transfer mutation does not call this query, so a
        // caller that wants to offer valid targets must load them first.
        query: (queryArg) => ({
          url: `/vessa/subscriptions/${encodeURIComponent(String(queryArg))}/validtransfers`,
        }),
        providesTags: ["BusinessSubscription"],
      }),
      getVessaByMsisdnKeepExistingSimCardAllowed: build.query<
        GetVessaByMsisdnKeepExistingSimCardAllowedApiResponse,
        GetVessaByMsisdnKeepExistingSimCardAllowedApiArg
      >({
        // The number stands directly after /vessa/, and the last segment is written in mixed case,
        // unlike the other paths; keep that spelling. Escaping matters for a leading plus sign:
        // "+4712" becomes %2B4712.
        query: (queryArg) => ({
          url: `/vessa/${encodeURIComponent(String(queryArg))}/KeepExistingSimCardAllowed`,
        }),
        providesTags: ["NewBusinessSubscription"],
      }),
      getVessaAvailableportingdates: build.query<
        GetVessaAvailableportingdatesApiResponse,
        GetVessaAvailableportingdatesApiArg
      >({
        // The bare boolean argument is given the name useEsim only here. False is passed on as a
        // value and not dropped, so true and false are two requests with separate cache entries.
        query: (queryArg) => ({
          url: `/vessa/availableportingdates`,
          params: {
            useEsim: queryArg,
          },
        }),
        providesTags: ["NewBusinessSubscription"],
      }),
      getVessaCustomersByCustomerIdOfferingsMbb: build.query<
        GetVessaCustomersByCustomerIdOfferingsMbbApiResponse,
        GetVessaCustomersByCustomerIdOfferingsMbbApiArg
      >({
        // Offerings under the mbb path are cached apart from the general offerings query further
        // down, though both carry the NewBusinessSubscription tag and can be renewed together.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg))}/offerings/mbb`,
        }),
        providesTags: ["NewBusinessSubscription"],
      }),
      postVessaCustomersByCustomerIdSubscriptionsMbb: build.mutation<
        PostVessaCustomersByCustomerIdSubscriptionsMbbApiResponse,
        PostVessaCustomersByCustomerIdSubscriptionsMbbApiArg
      >({
        // Has its own path and model, separate from the general subscription mutation above.
        // Cached BusinessSubscription queries are not refreshed by it either.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg.customerId))}/subscriptions/mbb`,
          method: "POST",
          body: queryArg.selfServiceApiBlModelsCreateBusinessMbbSubscriptionModel,
        }),
      }),
      getVessaCustomersByKestaIdAvailablenumbers: build.query<
        GetVessaCustomersByKestaIdAvailablenumbersApiResponse,
        GetVessaCustomersByKestaIdAvailablenumbersApiArg
      >({
        // Results stay cached for as long as the query is in use, so a long-open form may show
        // numbers that have since been taken. Refetch when the list must be current.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg))}/availablenumbers`,
        }),
        providesTags: ["NewBusinessSubscription"],
      }),
      getVessaCustomersByKestaIdOfferings: build.query<
        GetVessaCustomersByKestaIdOfferingsApiResponse,
        GetVessaCustomersByKestaIdOfferingsApiArg
      >({
        // Supplies the first half of a two-step lookup: the services query below needs an offering
        // id in addition to the customer.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg))}/offerings`,
        }),
        providesTags: ["NewBusinessSubscription"],
      }),
      getVessaCustomersByKestaIdOfferingsAndOfferingIdServices: build.query<
        GetVessaCustomersByKestaIdOfferingsAndOfferingIdServicesApiResponse,
        GetVessaCustomersByKestaIdOfferingsAndOfferingIdServicesApiArg
      >({
        // Depends on an offering having been chosen, so the query should be skipped until then.
        // The id is a string and is escaped as one path segment.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg.kestaId))}/offerings/${encodeURIComponent(String(queryArg.offeringId))}/services`,
        }),
        providesTags: ["NewBusinessSubscription"],
      }),
      postVessaCustomerAdmin: build.mutation<
        PostVessaCustomerAdminApiResponse,
        PostVessaCustomerAdminApiArg
      >({
        // The path uses the singular customer and holds no id. The body is typed unknown, so the
        // caller is responsible for its shape.
        query: (queryArg) => ({
          url: `/vessa/customer/admin`,
          method: "POST",
          body: queryArg,
        }),
      }),
      getVessaCustomerAdminEligibility: build.query<
        GetVessaCustomerAdminEligibilityApiResponse,
        GetVessaCustomerAdminEligibilityApiArg
      >({
        // Takes no argument, so the whole application shares one cache entry. That entry is not
        // tied to a user id and has to be reset when another user signs in within the same
        // session.
        query: () => ({ url: `/vessa/customer/admin-eligibility` }),
        providesTags: ["BusinessUser"],
      }),
      getVessaCustomersByKestaIdHasaccess: build.query<
        GetVessaCustomersByKestaIdHasaccessApiResponse,
        GetVessaCustomersByKestaIdHasaccessApiArg
      >({
        // Answers for one customer at a time. Checking several companies means one query and one
        // cache entry for each id.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg))}/hasaccess`,
        }),
        providesTags: ["BusinessUser"],
      }),
      getVessaCustomersByKestaIdUsers: build.query<
        GetVessaCustomersByKestaIdUsersApiResponse,
        GetVessaCustomersByKestaIdUsersApiArg
      >({
        // The result with inherited users and the one without are held separately, so a toggle in
        // the interface switches between two entries and loads each one when first needed.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg.kestaId))}/users`,
          params: {
            includeInherited: queryArg.includeInherited,
          },
        }),
        providesTags: ["BusinessUser"],
      }),
      deleteVessaCustomersByKestaIdUsersAndUserId: build.mutation<
        DeleteVessaCustomersByKestaIdUsersAndUserIdApiResponse,
        DeleteVessaCustomersByKestaIdUsersAndUserIdApiArg
      >({
        // The user id is a string while the customer id is a number; both are escaped into the
        // path. A cached user list still contains the removed user until it is fetched again.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg.kestaId))}/users/${encodeURIComponent(String(queryArg.userId))}`,
          method: "DELETE",
        }),
      }),
      getVessaHasBusinessRoles: build.query<
        GetVessaHasBusinessRolesApiResponse,
        GetVessaHasBusinessRolesApiArg
      >({
        // Argument-free like the eligibility query, and also labelled BusinessUser, so
        // invalidating user data asks again for roles and access.
        query: () => ({ url: `/vessa/has-business-roles` }),
        providesTags: ["BusinessUser"],
      }),
      getVessaUserroles: build.query<
        GetVessaUserrolesApiResponse,
        GetVessaUserrolesApiArg
      >({
        // Returns a flat list with one customer id per role, in contrast to the hierarchy endpoint
        // below, whose response has no declared shape.
        query: () => ({ url: `/vessa/userroles` }),
        providesTags: ["BusinessUser"],
      }),
      getVessaUserrolesHierarchy: build.query<
        GetVessaUserrolesHierarchyApiResponse,
        GetVessaUserrolesHierarchyApiArg
      >({
        query: () => ({ url: `/vessa/userroles-hierarchy` }),
        providesTags: ["BusinessUser"],
      }),
      getVessaCustomersByKestaIdUserinvitations: build.query<
        GetVessaCustomersByKestaIdUserinvitationsApiResponse,
        GetVessaCustomersByKestaIdUserinvitationsApiArg
      >({
        // Lists invitations by customer, whereas the remaining invitation endpoints address a
        // single one by token or post without any id.
        query: (queryArg) => ({
          url: `/vessa/customers/${encodeURIComponent(String(queryArg))}/userinvitations`,
        }),
        providesTags: ["BusinessUserInvitation"],
      }),
      postVessaUserinvitations: build.mutation<
        PostVessaUserinvitationsApiResponse,
        PostVessaUserinvitationsApiArg
      >({
        // The customer is not in the path, although the list above is read per customer. The
        // payload passes through unchecked because its type is unknown.
        query: (queryArg) => ({
          url: `/vessa/userinvitations`,
          method: "POST",
          body: queryArg,
        }),
      }),
      getVessaUserinvitationsByToken: build.query<
        GetVessaUserinvitationsByTokenApiResponse,
        GetVessaUserinvitationsByTokenApiArg
      >({
        // The token acts as the id and is escaped, so a character such as "/" or "+" in it cannot
        // alter the path. With the default cache key the token also becomes part of the key held
        // in the store.
        query: (queryArg) => ({
          url: `/vessa/userinvitations/${encodeURIComponent(String(queryArg))}`,
        }),
        providesTags: ["BusinessUserInvitation"],
      }),
      deleteVessaUserinvitationsByToken: build.mutation<
        DeleteVessaUserinvitationsByTokenApiResponse,
        DeleteVessaUserinvitationsByTokenApiArg
      >({
        // Same URL as the lookup above with another verb. A result already cached for the token is
        // left in place, so do not read it afterwards as proof that the invitation still exists.
        query: (queryArg) => ({
          url: `/vessa/userinvitations/${encodeURIComponent(String(queryArg))}`,
          method: "DELETE",
        }),
      }),
      postVessaUserinvitationsByTokenApply: build.mutation<
        PostVessaUserinvitationsByTokenApplyApiResponse,
        PostVessaUserinvitationsByTokenApplyApiArg
      >({
        // Sends only the token in the path, with no body. Roles and access cached under
        // BusinessUser are unchanged by this call, so refetch them if the next screen depends on
        // them.
        query: (queryArg) => ({
          url: `/vessa/userinvitations/${encodeURIComponent(String(queryArg))}/apply`,
          method: "POST",
        }),
      }),
      putVessaUserinvitationsByTokenRenew: build.mutation<
        PutVessaUserinvitationsByTokenRenewApiResponse,
        PutVessaUserinvitationsByTokenRenewApiArg
      >({
        // Uses PUT where apply uses POST. The response is untyped, so code that needs details of
        // the renewed invitation should load it again or narrow the result.
        query: (queryArg) => ({
          url: `/vessa/userinvitations/${encodeURIComponent(String(queryArg))}/renew`,
          method: "PUT",
        }),
      }),
      getVessaEhfByKestaIdIsEligible: build.query<
        GetVessaEhfByKestaIdIsEligibleApiResponse,
        GetVessaEhfByKestaIdIsEligibleApiArg
      >({
        // The id comes after ehf, outside the customers prefix. With its own tag, this answer is
        // not refetched when other customer data is invalidated.
        query: (queryArg) => ({
          url: `/vessa/ehf/${encodeURIComponent(String(queryArg))}/is-eligible`,
        }),
        providesTags: ["Ehf"],
      }),
    }),
    overrideExisting: false,
  });
/**
 * The same object as the imported API at runtime, but with these endpoints in its type. Import it
 * from here when typed access to these endpoints is needed outside the hooks, for example to
 * dispatch one of them.
 */
export { injectedRtkApi as enhancedApi };
/**
 * With unknown the compiler refuses property access until the value is checked or cast. The same
 * holds for the other unknown responses below, so a shape assumed by a component has to be stated
 * there.
 */
export type GetVessaCustomersByKestaIdConsentsViewconsentsApiResponse = unknown;
export type GetVessaCustomersByKestaIdConsentsViewconsentsApiArg = number;
export type PostVessaCustomersByKestaIdCostcentersApiResponse = unknown;
export type PostVessaCustomersByKestaIdCostcentersApiArg = {
  kestaId: number;
  selfServiceApiBlModelsCreateCostCenter: SelfServiceApiBlModelsCreateCostCenter;
};
export type GetVessaCustomersByKestaIdCostsreportApiResponse = unknown;
export type GetVessaCustomersByKestaIdCostsreportApiArg = number;
export type GetVessaCustomersByKestaIdApiResponse = unknown;
export type GetVessaCustomersByKestaIdApiArg = number;
export type PutVessaCustomersByKestaIdApiResponse = unknown;
export type PutVessaCustomersByKestaIdApiArg = {
  kestaId: number;
  selfServiceApiBlModelsUpdateBusinessCustomer: SelfServiceApiBlModelsUpdateBusinessCustomer;
};
export type PutVessaCustomersByKestaIdContactApiResponse = unknown;
export type PutVessaCustomersByKestaIdContactApiArg = {
  kestaId: number;
  selfServiceApiBlModelsUpdateBusinessCustomerContact: SelfServiceApiBlModelsUpdateBusinessCustomerContact;
};
export type GetVessaCustomersByKestaIdContactsApiResponse = unknown;
export type GetVessaCustomersByKestaIdContactsApiArg = number;
export type PutVessaCustomersByKestaIdContactsApiResponse = unknown;
export type PutVessaCustomersByKestaIdContactsApiArg = {
  kestaId: number;
  selfServiceApiBlModelsUpdateBusinessCustomerContacts: SelfServiceApiBlModelsUpdateBusinessCustomerContacts;
};
/**
 * Null and an empty list are separate outcomes, and both have to be handled. Mapping over the
 * result directly fails on null.
 */
export type GetVessaCustomersByKestaIdCustomersApiResponse =
  /** status 200 The companies under one agreement */ ChildCustomer[] | null;
export type GetVessaCustomersByKestaIdCustomersApiArg = number;
export type GetVessaCustomersByKestaIdDealerApiResponse = unknown;
export type GetVessaCustomersByKestaIdDealerApiArg = number;
/**
 * Allows null like the child customer list, so a form should fall back to an empty list before it
 * offers a choice.
 */
export type GetVessaCustomersByKestaIdDeliveryaddressesApiResponse =
  /** status 200 OK */ DeliveryAddress[] | null;
export type GetVessaCustomersByKestaIdDeliveryaddressesApiArg = number;
export type GetVessaCustomersByKestaIdOrdersApiResponse = unknown;
export type GetVessaCustomersByKestaIdOrdersApiArg = number;
export type GetVessaCustomersByKestaIdOrdersAndOrderIdApiResponse = unknown;
export type GetVessaCustomersByKestaIdOrdersAndOrderIdApiArg = {
  kestaId: number;
  orderId: number;
};
export type PostVessaCustomersByKestaIdOrdersAndOrderIdCancelApiResponse =
  unknown;
export type PostVessaCustomersByKestaIdOrdersAndOrderIdCancelApiArg = {
  kestaId: number;
  orderId: number;
};
export type GetVessaCustomerlevelserviceByKestaIdFakturakontrollApiResponse =
  unknown;
export type GetVessaCustomerlevelserviceByKestaIdFakturakontrollApiArg = number;
export type PostVessaCustomersByKestaIdEsimActivationEmailApiResponse = unknown;
export type PostVessaCustomersByKestaIdEsimActivationEmailApiArg = {
  kestaId: number;
  selfServiceApiBlModelsBusinessESimActivationEmailModel: SelfServiceApiBlModelsBusinessESimActivationEmailModel;
};
export type GetVessaCustomersByKestaIdEsimQrcodeAndIccIdApiResponse = unknown;
/**
 * iccId is a string so that long digit sequences survive intact: a JavaScript number is exact only
 * up to 9007199254740991, which has 16 digits, and it would also drop leading zeros.
 */
export type GetVessaCustomersByKestaIdEsimQrcodeAndIccIdApiArg = {
  kestaId: number;
  iccId: string;
  simCategory?: string;
};
export type GetVessaSubscriptionsBySubscriptionIdEsimQrcodeAndIccIdApiResponse =
  unknown;
/**
 * Mirrors the customer variant with subscriptionId in place of kestaId; the two argument objects
 * are not interchangeable.
 */
export type GetVessaSubscriptionsBySubscriptionIdEsimQrcodeAndIccIdApiArg = {
  subscriptionId: number;
  iccId: string;
  simCategory?: string;
};
export type GetVessaCustomersByKestaIdInvoicesApiResponse = unknown;
export type GetVessaCustomersByKestaIdInvoicesApiArg = number;
export type GetVessaCustomersByKestaIdInvoicesAndInvoiceIdApiResponse = unknown;
export type GetVessaCustomersByKestaIdInvoicesAndInvoiceIdApiArg = {
  kestaId: number;
  invoiceId: string;
};
export type GetVessaCustomersByKestaIdInvoicesVippsinfoApiResponse = unknown;
export type GetVessaCustomersByKestaIdInvoicesVippsinfoApiArg = number;
export type PostVessaCustomersInvoicesZippedApiResponse = unknown;
export type PostVessaCustomersInvoicesZippedApiArg = unknown;
export type GetVessaCustomersByKestaIdAllowedSimBatchSizeApiResponse = unknown;
export type GetVessaCustomersByKestaIdAllowedSimBatchSizeApiArg = number;
export type PostVessaCustomersByKestaIdOrderSimCardsApiResponse = unknown;
export type PostVessaCustomersByKestaIdOrderSimCardsApiArg = {
  kestaId: number;
  selfServiceApiBlModelsOrderSimCards: SelfServiceApiBlModelsOrderSimCards;
};
export type GetVessaCustomersByKestaIdSecondarySimPricesApiResponse = unknown;
export type GetVessaCustomersByKestaIdSecondarySimPricesApiArg = number;
export type GetVessaCustomersByKestaIdSecondarySimPricesForSubscriptionsApiResponse =
  unknown;
/**
 * The list is required but may be empty as far as the type goes. Skip the query when nothing is
 * selected, unless a request without ids is wanted.
 */
export type GetVessaCustomersByKestaIdSecondarySimPricesForSubscriptionsApiArg =
  {
    kestaId: number;
    subscriptionId: number[];
  };
export type GetVessaCustomersByCustomerIdReportsDataApiResponse = unknown;
export type GetVessaCustomersByCustomerIdReportsDataApiArg = number;
export type GetVessaCustomersByCustomerIdReportsExcelApiResponse = unknown;
/**
 * The dates are plain strings, so neither their format nor that from precedes to is checked here.
 * Both ends and the filter may be left out on their own.
 */
export type GetVessaCustomersByCustomerIdReportsExcelApiArg = {
  customerId: number;
  customerIds: number[];
  from?: string;
  to?: string;
  filter?: string;
};
export type GetVessaServiceBySubscriptionIdDuvureduveveApiResponse = unknown;
export type GetVessaServiceBySubscriptionIdDuvureduveveApiArg = number;
export type GetVessaServiceBySubscriptionIdDuvureduveveInfoApiResponse =
  unknown;
export type GetVessaServiceBySubscriptionIdDuvureduveveInfoApiArg = number;
export type GetVessaCustomersByKestaIdEsimSubscriptionsApiResponse = unknown;
export type GetVessaCustomersByKestaIdEsimSubscriptionsApiArg = number;
export type GetVessaCustomersByKestaIdLiteSubscriptionsApiResponse = unknown;
/**
 * An omitted flag is undefined, not false, so what happens by default is decided by the server and
 * not by this type.
 */
export type GetVessaCustomersByKestaIdLiteSubscriptionsApiArg = {
  kestaId: number;
  includeTerminated?: boolean;
  includeSimcards?: boolean;
  includeParameterizedInfo?: boolean;
};
export type GetVessaCustomersByKestaIdSubscriptionAndSubscriptionIdFreezeInfoApiResponse =
  unknown;
export type GetVessaCustomersByKestaIdSubscriptionAndSubscriptionIdFreezeInfoApiArg =
  {
    kestaId: number;
    subscriptionId: number;
  };
export type GetVessaCustomersByKestaIdSubscriptionlistApiResponse = unknown;
export type GetVessaCustomersByKestaIdSubscriptionlistApiArg = {
  kestaId: number;
  includeBindingInformation?: boolean;
};
export type GetVessaCustomersByKestaIdSubscriptionsApiResponse = unknown;
/**
 * The two options are worded in opposite directions: one adds children, the other removes
 * terminated subscriptions. Setting both to true gives a list that is wider in one respect and
 * narrower in the other.
 */
export type GetVessaCustomersByKestaIdSubscriptionsApiArg = {
  kestaId: number;
  includeChildren?: boolean;
  excludeTerminatedSubscriptions?: boolean;
};
export type PostVessaCustomersByKestaIdSubscriptionsApiResponse = unknown;
export type PostVessaCustomersByKestaIdSubscriptionsApiArg = {
  kestaId: number;
  selfServiceApiBlModelsCreateBusinessSubscriptionModel: SelfServiceApiBlModelsCreateBusinessSubscriptionModel;
};
export type GetVessaCustomersByKestaIdSubscriptionsdetailsApiResponse = unknown;
export type GetVessaCustomersByKestaIdSubscriptionsdetailsApiArg = {
  kestaId: number;
  includeTerminatedSubscriptions?: boolean;
};
export type PutVessaSubscriptionsBySubscriptionIdTransferAndKestaIdApiResponse =
  unknown;
export type PutVessaSubscriptionsBySubscriptionIdTransferAndKestaIdApiArg = {
  subscriptionId: number;
  kestaId: number;
};
export type GetVessaSubscriptionsBySubscriptionIdValidtransfersApiResponse =
  unknown;
export type GetVessaSubscriptionsBySubscriptionIdValidtransfersApiArg = number;
export type GetVessaByMsisdnKeepExistingSimCardAllowedApiResponse = unknown;
/**
 * Text, not a number, so a leading plus sign or zero is kept. Differently formatted versions of
 * one number count as different cache entries.
 */
export type GetVessaByMsisdnKeepExistingSimCardAllowedApiArg = string;
export type GetVessaAvailableportingdatesApiResponse = unknown;
/**
 * Not optional: the hook must be given true or false, so the choice of SIM type has to be known,
 * or the query skipped, before dates are loaded.
 */
export type GetVessaAvailableportingdatesApiArg = boolean;
export type GetVessaCustomersByCustomerIdOfferingsMbbApiResponse = unknown;
export type GetVessaCustomersByCustomerIdOfferingsMbbApiArg = number;
export type PostVessaCustomersByCustomerIdSubscriptionsMbbApiResponse = unknown;
export type PostVessaCustomersByCustomerIdSubscriptionsMbbApiArg = {
  customerId: number;
  selfServiceApiBlModelsCreateBusinessMbbSubscriptionModel: SelfServiceApiBlModelsCreateBusinessMbbSubscriptionModel;
};
export type GetVessaCustomersByKestaIdAvailablenumbersApiResponse = unknown;
export type GetVessaCustomersByKestaIdAvailablenumbersApiArg = number;
export type GetVessaCustomersByKestaIdOfferingsApiResponse = unknown;
export type GetVessaCustomersByKestaIdOfferingsApiArg = number;
export type GetVessaCustomersByKestaIdOfferingsAndOfferingIdServicesApiResponse =
  unknown;
export type GetVessaCustomersByKestaIdOfferingsAndOfferingIdServicesApiArg = {
  kestaId: number;
  offeringId: string;
};
export type PostVessaCustomerAdminApiResponse = unknown;
export type PostVessaCustomerAdminApiArg = unknown;
export type GetVessaCustomerAdminEligibilityApiResponse = unknown;
export type GetVessaCustomerAdminEligibilityApiArg = void;
/**
 * Three cases look alike if only hasAccess is tested: still loading, null, and a false answer.
 * Check the loading state first, so that a user is not turned away before the answer has arrived.
 */
export type GetVessaCustomersByKestaIdHasaccessApiResponse =
  /** status 200 OK */ CompanyAccess | null;
export type GetVessaCustomersByKestaIdHasaccessApiArg = number;
export type GetVessaCustomersByKestaIdUsersApiResponse = unknown;
export type GetVessaCustomersByKestaIdUsersApiArg = {
  kestaId: number;
  includeInherited?: boolean;
};
export type DeleteVessaCustomersByKestaIdUsersAndUserIdApiResponse = unknown;
export type DeleteVessaCustomersByKestaIdUsersAndUserIdApiArg = {
  kestaId: number;
  userId: string;
};
export type GetVessaHasBusinessRolesApiResponse = unknown;
export type GetVessaHasBusinessRolesApiArg = void;
/**
 * Unlike the access and address responses, this type does not include null. Data is still
 * undefined until the first result arrives.
 */
export type GetVessaUserrolesApiResponse = /** status 200 OK */ UserRole[];
export type GetVessaUserrolesApiArg = void;
export type GetVessaUserrolesHierarchyApiResponse = unknown;
export type GetVessaUserrolesHierarchyApiArg = void;
export type GetVessaCustomersByKestaIdUserinvitationsApiResponse = unknown;
export type GetVessaCustomersByKestaIdUserinvitationsApiArg = number;
export type PostVessaUserinvitationsApiResponse = unknown;
export type PostVessaUserinvitationsApiArg = unknown;
export type GetVessaUserinvitationsByTokenApiResponse = unknown;
export type GetVessaUserinvitationsByTokenApiArg = string;
export type DeleteVessaUserinvitationsByTokenApiResponse = unknown;
export type DeleteVessaUserinvitationsByTokenApiArg = string;
export type PostVessaUserinvitationsByTokenApplyApiResponse = unknown;
export type PostVessaUserinvitationsByTokenApplyApiArg = string;
export type PutVessaUserinvitationsByTokenRenewApiResponse = unknown;
export type PutVessaUserinvitationsByTokenRenewApiArg = string;
export type GetVessaEhfByKestaIdIsEligibleApiResponse = unknown;
export type GetVessaEhfByKestaIdIsEligibleApiArg = number;
/**
 * The object type accepts any non-primitive value, arrays included, and rejects strings and
 * numbers. It says nothing about fields, so a missing or misspelt property in a payload passes the
 * compiler. The other model types declared as object behave the same way.
 */
export type SelfServiceApiBlModelsCreateCostCenter = object;
export type SelfServiceApiBlModelsUpdateBusinessCustomer = object;
export type SelfServiceApiBlModelsUpdateBusinessCustomerContact = object;
export type SelfServiceApiBlModelsUpdateBusinessCustomerContacts = object;
/**
 * A reduced view of a company with just an id and a label. Loading the full customer is a separate
 * query by id.
 */
export type ChildCustomer = {
  id: number;
  displayName: string;
};
/**
 * Pairs the recipient's name with an address whose shape is defined in the shared types, so a
 * change to Address also affects delivery forms.
 */
export type DeliveryAddress = {
  customerName: string;
  address: Address;
};
export type SelfServiceApiBlModelsBusinessESimActivationEmailModel = object;
export type SelfServiceApiBlModelsOrderSimCards = object;
export type SelfServiceApiBlModelsCreateBusinessSubscriptionModel = object;
export type SelfServiceApiBlModelsCreateBusinessMbbSubscriptionModel = object;
/**
 * Kept as an object instead of a bare boolean, so the value to test is data?.hasAccess. The object
 * itself is truthy even when access is denied.
 */
export type CompanyAccess = {
  /** Whether the user administers the company */
  hasAccess: boolean;
};
/**
 * One entry per role and company, so the same kestaId may occur more than once as far as the type
 * goes. roleType is an open string: a comparison with a misspelt value compiles and is simply
 * false, and code should tolerate types it does not know.
 */
export type UserRole = {
  displayName: string;
  /** "agreementOwnerAdmin" administers an agreement with child companies */
  roleType: string;
  /** The company's customer id */
  kestaId: number;
};
/**
 * These names are generated from the endpoint keys, so an endpoint and its hook must be renamed
 * together. Query hooks fetch when a component renders them and return the result object; mutation
 * hooks return a trigger and a result, and send nothing until the trigger is called. A new
 * endpoint has to be added to this list before components can import its hook.
 */
export const {
  useGetVessaCustomersByKestaIdConsentsViewconsentsQuery,
  usePostVessaCustomersByKestaIdCostcentersMutation,
  useGetVessaCustomersByKestaIdCostsreportQuery,
  useGetVessaCustomersByKestaIdQuery,
  usePutVessaCustomersByKestaIdMutation,
  usePutVessaCustomersByKestaIdContactMutation,
  useGetVessaCustomersByKestaIdContactsQuery,
  usePutVessaCustomersByKestaIdContactsMutation,
  useGetVessaCustomersByKestaIdCustomersQuery,
  useGetVessaCustomersByKestaIdDealerQuery,
  useGetVessaCustomersByKestaIdDeliveryaddressesQuery,
  useGetVessaCustomersByKestaIdOrdersQuery,
  useGetVessaCustomersByKestaIdOrdersAndOrderIdQuery,
  usePostVessaCustomersByKestaIdOrdersAndOrderIdCancelMutation,
  useGetVessaCustomerlevelserviceByKestaIdFakturakontrollQuery,
  usePostVessaCustomersByKestaIdEsimActivationEmailMutation,
  useGetVessaCustomersByKestaIdEsimQrcodeAndIccIdQuery,
  useGetVessaSubscriptionsBySubscriptionIdEsimQrcodeAndIccIdQuery,
  useGetVessaCustomersByKestaIdInvoicesQuery,
  useGetVessaCustomersByKestaIdInvoicesAndInvoiceIdQuery,
  useGetVessaCustomersByKestaIdInvoicesVippsinfoQuery,
  usePostVessaCustomersInvoicesZippedMutation,
  useGetVessaCustomersByKestaIdAllowedSimBatchSizeQuery,
  usePostVessaCustomersByKestaIdOrderSimCardsMutation,
  useGetVessaCustomersByKestaIdSecondarySimPricesQuery,
  useGetVessaCustomersByKestaIdSecondarySimPricesForSubscriptionsQuery,
  useGetVessaCustomersByCustomerIdReportsDataQuery,
  useGetVessaCustomersByCustomerIdReportsExcelQuery,
  useGetVessaServiceBySubscriptionIdDuvureduveveQuery,
  useGetVessaServiceBySubscriptionIdDuvureduveveInfoQuery,
  useGetVessaCustomersByKestaIdEsimSubscriptionsQuery,
  useGetVessaCustomersByKestaIdLiteSubscriptionsQuery,
  useGetVessaCustomersByKestaIdSubscriptionAndSubscriptionIdFreezeInfoQuery,
  useGetVessaCustomersByKestaIdSubscriptionlistQuery,
  useGetVessaCustomersByKestaIdSubscriptionsQuery,
  usePostVessaCustomersByKestaIdSubscriptionsMutation,
  useGetVessaCustomersByKestaIdSubscriptionsdetailsQuery,
  usePutVessaSubscriptionsBySubscriptionIdTransferAndKestaIdMutation,
  useGetVessaSubscriptionsBySubscriptionIdValidtransfersQuery,
  useGetVessaByMsisdnKeepExistingSimCardAllowedQuery,
  useGetVessaAvailableportingdatesQuery,
  useGetVessaCustomersByCustomerIdOfferingsMbbQuery,
  usePostVessaCustomersByCustomerIdSubscriptionsMbbMutation,
  useGetVessaCustomersByKestaIdAvailablenumbersQuery,
  useGetVessaCustomersByKestaIdOfferingsQuery,
  useGetVessaCustomersByKestaIdOfferingsAndOfferingIdServicesQuery,
  usePostVessaCustomerAdminMutation,
  useGetVessaCustomerAdminEligibilityQuery,
  useGetVessaCustomersByKestaIdHasaccessQuery,
  useGetVessaCustomersByKestaIdUsersQuery,
  useDeleteVessaCustomersByKestaIdUsersAndUserIdMutation,
  useGetVessaHasBusinessRolesQuery,
  useGetVessaUserrolesQuery,
  useGetVessaUserrolesHierarchyQuery,
  useGetVessaCustomersByKestaIdUserinvitationsQuery,
  usePostVessaUserinvitationsMutation,
  useGetVessaUserinvitationsByTokenQuery,
  useDeleteVessaUserinvitationsByTokenMutation,
  usePostVessaUserinvitationsByTokenApplyMutation,
  usePutVessaUserinvitationsByTokenRenewMutation,
  useGetVessaEhfByKestaIdIsEligibleQuery,
} = injectedRtkApi;
