/*
 * Adds the subscription calls to the shared selfServiceApi and describes their data. A hook's
 * argument is either a bare id or an object; the query function places ids in the path, options in
 * the query string and a nested model in the body. Reads are cached per argument and labelled with
 * the tag of their area. The mutations declare no tags to invalidate, so on their own these
 * definitions don't refresh a read after a write. Permission and status fields in the replies tell
 * a caller which of the writes are open.
 */
import type { TavikDate, Price, Permission, ServerImage, ThemedImage, Address, SelfServiceApiBlModelsAddress } from "./shared";
import { selfServiceApi as api } from "../endpointApi";
/**
 * Each entry covers an area, not a single subscription: invalidating "Topup" affects the cached
 * top-ups of all subscriptions. The const assertion makes the names a closed set, so providesTags
 * accepts only those listed or already known to the api.
 */
export const addTagTypes = [
  "Zurezerada",
  "AddSubscription",
  "Billshock",
  "Zirra",
  "ChangeSubscription",
  "Ovrin",
  "Emoji",
  "FreeVoice",
  "Gifting",
  "Message",
  "NewSubscription",
  "PayAsYouGo",
  "Porting",
  "RoamingPackage",
  "Service",
  "Sim",
  "Subscription",
  "SubscriptionCapabilities",
  "SubscriptionList",
  "SubscriptionOwner",
  "SubscriptionService",
  "SubscriptionUser",
  "Topup",
  "Usage",
] as const;
/**
 * enhanceEndpoints must come before injectEndpoints, because the tags used in the endpoints are
 * checked against the types it adds. Both calls work on the shared api object, so the store needs
 * no extra reducer or middleware for these endpoints.
 */
const injectedRtkApi = api
  .enhanceEndpoints({
    addTagTypes,
  })
  .injectEndpoints({
    // Names must be unique in the shared api. With overrideExisting false an endpoint whose name
    // is taken is skipped, so a duplicate would quietly keep the earlier behaviour in production.
    endpoints: (build) => ({
      getSubscriptionsBySubscriptionIdZurezerada: build.query<
        GetSubscriptionsBySubscriptionIdZurezeradaApiResponse,
        GetSubscriptionsBySubscriptionIdZurezeradaApiArg
      >({
        // The bare number is the only argument: 42 gives /subscriptions/42/zurezerada and a cache
        // entry separate from that of 43.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/zurezerada`,
        }),
        providesTags: ["Zurezerada"],
      }),
      postSubscriptionsBySubscriptionIdZurezeradaRebind: build.mutation<
        PostSubscriptionsBySubscriptionIdZurezeradaRebindApiResponse,
        PostSubscriptionsBySubscriptionIdZurezeradaRebindApiArg
      >({
        // The body is the string itself, not an object with a systemString key. The reply to the
        // read above has a rebindOfferingId, also a string.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/zurezerada/rebind`,
          method: "POST",
          body: queryArg.systemString,
        }),
      }),
      postSubscriptionsBySubscriptionIdAddToLoggedInUser: build.mutation<
        PostSubscriptionsBySubscriptionIdAddToLoggedInUserApiResponse,
        PostSubscriptionsBySubscriptionIdAddToLoggedInUserApiArg
      >({
        // The first of two steps for a subscription known by id: this POST has a code sent, and
        // the verify call with the same id hands that code in. It needs no body.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/addToLoggedInUser`,
          method: "POST",
        }),
      }),
      postSubscriptionsBySubscriptionIdVerify: build.mutation<
        PostSubscriptionsBySubscriptionIdVerifyApiResponse,
        PostSubscriptionsBySubscriptionIdVerifyApiArg
      >({
        // The path uses the outer subscriptionId. The model has optional subscriptionId and msisdn
        // fields of its own, and nothing here copies the outer id into them.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/verify`,
          method: "POST",
          body: queryArg.selfServiceApiBlModelsSubscriptionCodeVerification,
        }),
      }),
      postSubscriptionsAddByMsisdn: build.mutation<
        PostSubscriptionsAddByMsisdnApiResponse,
        PostSubscriptionsAddByMsisdnApiArg
      >({
        // The same first step for a subscription known only by its number. The number is escaped
        // because a leading plus is not plain path text: "+4700000000" becomes %2B4700000000.
        query: (queryArg) => ({
          url: `/subscriptions/add/${encodeURIComponent(String(queryArg))}`,
          method: "POST",
        }),
      }),
      postSubscriptionsVerifyByMsisdn: build.mutation<
        PostSubscriptionsVerifyByMsisdnApiResponse,
        PostSubscriptionsVerifyByMsisdnApiArg
      >({
        // Second step by number. It uses the same body model and result type as the verify call by
        // id, so both routes can share the handling of the outcome.
        query: (queryArg) => ({
          url: `/subscriptions/verify/${encodeURIComponent(String(queryArg.msisdn))}`,
          method: "POST",
          body: queryArg.selfServiceApiBlModelsSubscriptionCodeVerification,
        }),
      }),
      getSubscriptionsBySubscriptionIdBillshock: build.query<
        GetSubscriptionsBySubscriptionIdBillshockApiResponse,
        GetSubscriptionsBySubscriptionIdBillshockApiArg
      >({
        // Returns both limits along with the values that may be chosen, so a form for the two PUT
        // calls below can be built from this one read.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/billshock`,
        }),
        providesTags: ["Billshock"],
      }),
      putSubscriptionsBySubscriptionIdBillshockPermanentlimit: build.mutation<
        PutSubscriptionsBySubscriptionIdBillshockPermanentlimitApiResponse,
        PutSubscriptionsBySubscriptionIdBillshockPermanentlimitApiArg
      >({
        // The limit is a query parameter and the PUT has no body: a limit of 500 is passed as
        // limit=500.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/billshock/permanentlimit`,
          method: "PUT",
          params: {
            limit: queryArg.limit,
          },
        }),
      }),
      putSubscriptionsBySubscriptionIdBillshockTemporarylimit: build.mutation<
        PutSubscriptionsBySubscriptionIdBillshockTemporarylimitApiResponse,
        PutSubscriptionsBySubscriptionIdBillshockTemporarylimitApiArg
      >({
        // Has the same argument shape as the permanent limit and differs only in the last path
        // segment, so mixing up the two hooks compiles without an error.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/billshock/temporarylimit`,
          method: "PUT",
          params: {
            limit: queryArg.limit,
          },
        }),
      }),
      deleteSubscriptionsBySubscriptionIdBillshockTemporarylimit:
        build.mutation<
          DeleteSubscriptionsBySubscriptionIdBillshockTemporarylimitApiResponse,
          DeleteSubscriptionsBySubscriptionIdBillshockTemporarylimitApiArg
        >({
          // Removal is a DELETE on the temporary limit. The permanent limit has no such call here;
          // it can only be set to another value.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg))}/billshock/temporarylimit`,
            method: "DELETE",
          }),
        }),
      getSubscriptionsBySubscriptionIdZirra: build.query<
        GetSubscriptionsBySubscriptionIdZirraApiResponse,
        GetSubscriptionsBySubscriptionIdZirraApiArg
      >({
        // The reply is typed as unknown, so a caller has to narrow it before reading anything from
        // it.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/zirra`,
        }),
        providesTags: ["Zirra"],
      }),
      postSubscriptionsBySubscriptionIdZirra: build.mutation<
        PostSubscriptionsBySubscriptionIdZirraApiResponse,
        PostSubscriptionsBySubscriptionIdZirraApiArg
      >({
        // Uses the same URL as the read and the DELETE; the method is the whole difference, so
        // dropping it would turn this write into a read.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/zirra`,
          method: "POST",
        }),
      }),
      deleteSubscriptionsBySubscriptionIdZirra: build.mutation<
        DeleteSubscriptionsBySubscriptionIdZirraApiResponse,
        DeleteSubscriptionsBySubscriptionIdZirraApiArg
      >({
        // Takes the bare id like its POST counterpart, so a switch can call either with the same
        // argument.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/zirra`,
          method: "DELETE",
        }),
      }),
      postSubscriptionsBySubscriptionIdChange: build.mutation<
        PostSubscriptionsBySubscriptionIdChangeApiResponse,
        PostSubscriptionsBySubscriptionIdChangeApiArg
      >({
        // The chosen offering is a query parameter here, although the reads below put it in the
        // path.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/change`,
          method: "POST",
          params: {
            offeringId: queryArg.offeringId,
          },
        }),
      }),
      getSubscriptionsBySubscriptionIdChangeOfferings: build.query<
        GetSubscriptionsBySubscriptionIdChangeOfferingsApiResponse,
        GetSubscriptionsBySubscriptionIdChangeOfferingsApiArg
      >({
        // This list is untyped. The read under change/subscriptionOfferings is the one that
        // returns typed Offering entries.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/change/offerings`,
        }),
        providesTags: ["ChangeSubscription"],
      }),
      getSubscriptionsBySubscriptionIdChangeOfferingsAndOfferingId: build.query<
        GetSubscriptionsBySubscriptionIdChangeOfferingsAndOfferingIdApiResponse,
        GetSubscriptionsBySubscriptionIdChangeOfferingsAndOfferingIdApiArg
      >({
        // Each id is escaped separately, so an offeringId of "a/b" becomes a%2Fb and can't shift
        // the path.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/change/offerings/${encodeURIComponent(String(queryArg.offeringId))}`,
        }),
        providesTags: ["ChangeSubscription"],
      }),
      getSubscriptionsBySubscriptionIdChangePersonalizedAntiChurnOffering:
        build.query<
          GetSubscriptionsBySubscriptionIdChangePersonalizedAntiChurnOfferingApiResponse,
          GetSubscriptionsBySubscriptionIdChangePersonalizedAntiChurnOfferingApiArg
        >({
          // Only the subscription is named, not an offering: which offering is meant doesn't
          // appear in the request.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg))}/change/personalized-anti-churn-offering`,
          }),
          providesTags: ["ChangeSubscription"],
        }),
      putSubscriptionsBySubscriptionIdChangePersonalizedAntiChurnOffering:
        build.mutation<
          PutSubscriptionsBySubscriptionIdChangePersonalizedAntiChurnOfferingApiResponse,
          PutSubscriptionsBySubscriptionIdChangePersonalizedAntiChurnOfferingApiArg
        >({
          // Sends no offeringId and no body, so the caller can't state which offering it has seen;
          // the PUT refers to whatever the path stands for.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg))}/change/personalized-anti-churn-offering`,
            method: "PUT",
          }),
        }),
      getSubscriptionsBySubscriptionIdChangeSubscriptionOfferingAndOfferingIdConsequences:
        build.query<
          GetSubscriptionsBySubscriptionIdChangeSubscriptionOfferingAndOfferingIdConsequencesApiResponse,
          GetSubscriptionsBySubscriptionIdChangeSubscriptionOfferingAndOfferingIdConsequencesApiArg
        >({
          // The path has the singular subscriptionOffering, while the neighbouring reads have the
          // plural. The difference is part of the address, so don't even them out.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/change/subscriptionOffering/${encodeURIComponent(String(queryArg.offeringId))}/consequences`,
          }),
          providesTags: ["ChangeSubscription"],
        }),
      getSubscriptionsBySubscriptionIdChangeSubscriptionOfferings: build.query<
        GetSubscriptionsBySubscriptionIdChangeSubscriptionOfferingsApiResponse,
        GetSubscriptionsBySubscriptionIdChangeSubscriptionOfferingsApiArg
      >({
        // Gives the whole list for one subscription; the next read takes an offeringId as well and
        // gives a single entry of the same Offering type.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/change/subscriptionOfferings`,
        }),
        providesTags: ["ChangeSubscription"],
      }),
      getSubscriptionsBySubscriptionIdChangeSubscriptionOfferingsAndOfferingId:
        build.query<
          GetSubscriptionsBySubscriptionIdChangeSubscriptionOfferingsAndOfferingIdApiResponse,
          GetSubscriptionsBySubscriptionIdChangeSubscriptionOfferingsAndOfferingIdApiArg
        >({
          // The argument is an object, so the cache key contains both ids, and the same offering
          // is cached anew for each subscription.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/change/subscriptionOfferings/${encodeURIComponent(String(queryArg.offeringId))}`,
          }),
          providesTags: ["ChangeSubscription"],
        }),
      getSubscriptionsBySubscriptionIdChangeSubscriptionOfferingsRecommended:
        build.query<
          GetSubscriptionsBySubscriptionIdChangeSubscriptionOfferingsRecommendedApiResponse,
          GetSubscriptionsBySubscriptionIdChangeSubscriptionOfferingsRecommendedApiArg
        >({
          // The fixed word recommended stands where the previous read has an offeringId, so an
          // offering with that very id would lead to this URL.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg))}/change/subscriptionOfferings/recommended`,
          }),
          providesTags: ["ChangeSubscription"],
        }),
      getSubscriptionsBySubscriptionIdChangeTopupsuggestedofferings:
        build.query<
          GetSubscriptionsBySubscriptionIdChangeTopupsuggestedofferingsApiResponse,
          GetSubscriptionsBySubscriptionIdChangeTopupsuggestedofferingsApiArg
        >({
          // The reply is untyped. The next read has a longer path and returns Offering entries, so
          // the two aren't interchangeable.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg))}/change/topupsuggestedofferings`,
          }),
          providesTags: ["ChangeSubscription"],
        }),
      getSubscriptionsBySubscriptionIdChangeTopupsuggestedsubscriptionofferings:
        build.query<
          GetSubscriptionsBySubscriptionIdChangeTopupsuggestedsubscriptionofferingsApiResponse,
          GetSubscriptionsBySubscriptionIdChangeTopupsuggestedsubscriptionofferingsApiArg
        >({
          // Tagged "ChangeSubscription", not "Topup": what it returns are plans to change to, so
          // invalidating the top-ups leaves this entry alone.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg))}/change/topupsuggestedsubscriptionofferings`,
          }),
          providesTags: ["ChangeSubscription"],
        }),
      getSubscriptionsBySubscriptionIdChangeWarning: build.query<
        GetSubscriptionsBySubscriptionIdChangeWarningApiResponse,
        GetSubscriptionsBySubscriptionIdChangeWarningApiArg
      >({
        // A read for one specific change: both ids are part of the cache key, so choosing another
        // offering starts a fresh request.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/change/warning`,
          params: {
            offeringId: queryArg.offeringId,
          },
        }),
        providesTags: ["ChangeSubscription"],
      }),
      postSubscriptionsBySubscriptionIdChangeWithupdateduserinfo:
        build.mutation<
          PostSubscriptionsBySubscriptionIdChangeWithupdateduserinfoApiResponse,
          PostSubscriptionsBySubscriptionIdChangeWithupdateduserinfoApiArg
        >({
          // Uses the two channels at once: the user data forms the body and the offeringId is a
          // query parameter. The plain change call has the same parameter but no body.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/change/withupdateduserinfo`,
            method: "POST",
            body: queryArg.selfServiceApiBlModelsUpdateSubscriptionUserViewModel,
            params: {
              offeringId: queryArg.offeringId,
            },
          }),
        }),
      getSubscriptionsBySubscriptionIdOvrin: build.query<
        GetSubscriptionsBySubscriptionIdOvrinApiResponse,
        GetSubscriptionsBySubscriptionIdOvrinApiArg
      >({
        // The reply of this version is untyped; the v2 read further down returns the product and
        // offering as typed fields.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/ovrin`,
        }),
        providesTags: ["Ovrin"],
      }),
      postSubscriptionsBySubscriptionIdOvrin: build.mutation<
        PostSubscriptionsBySubscriptionIdOvrinApiResponse,
        PostSubscriptionsBySubscriptionIdOvrinApiArg
      >({
        // Carries no offering or price, only the subscription id, so there is nothing for the
        // caller to choose in this request.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/ovrin`,
          method: "POST",
        }),
      }),
      deleteSubscriptionsBySubscriptionIdOvrin: build.mutation<
        DeleteSubscriptionsBySubscriptionIdOvrinApiResponse,
        DeleteSubscriptionsBySubscriptionIdOvrinApiArg
      >({
        // The counterpart of the POST above on the same URL. OvrinProduct has a canCancel
        // permission and OvrinOffering a canOrder one, matching the two directions.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/ovrin`,
          method: "DELETE",
        }),
      }),
      getV2SubscriptionsBySubscriptionIdOvrin: build.query<
        GetV2SubscriptionsBySubscriptionIdOvrinApiResponse,
        GetV2SubscriptionsBySubscriptionIdOvrinApiArg
      >({
        // Only the read has a /v2 path; the POST and DELETE stay on the path without it. Both
        // reads carry the "Ovrin" tag, so one invalidation reaches both.
        query: (queryArg) => ({
          url: `/v2/subscriptions/${encodeURIComponent(String(queryArg))}/ovrin`,
        }),
        providesTags: ["Ovrin"],
      }),
      getSubscriptionsBySubscriptionIdEmojiChangevoicesubscriptioncallout:
        build.query<
          GetSubscriptionsBySubscriptionIdEmojiChangevoicesubscriptioncalloutApiResponse,
          GetSubscriptionsBySubscriptionIdEmojiChangevoicesubscriptioncalloutApiArg
        >({
          // The reply is a single text or null, not an object.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg))}/emoji/changevoicesubscriptioncallout`,
          }),
          providesTags: ["Emoji"],
        }),
      getSubscriptionsBySubscriptionIdFreevoice: build.query<
        GetSubscriptionsBySubscriptionIdFreevoiceApiResponse,
        GetSubscriptionsBySubscriptionIdFreevoiceApiArg
      >({
        // The product comes with a status and a permission, which a caller needs before offering
        // the POST or the DELETE.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/freevoice`,
        }),
        providesTags: ["FreeVoice"],
      }),
      postSubscriptionsBySubscriptionIdFreevoice: build.mutation<
        PostSubscriptionsBySubscriptionIdFreevoiceApiResponse,
        PostSubscriptionsBySubscriptionIdFreevoiceApiArg
      >({
        // There is no body: ordering is expressed by the method on the product's URL alone.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/freevoice`,
          method: "POST",
        }),
      }),
      deleteSubscriptionsBySubscriptionIdFreevoice: build.mutation<
        DeleteSubscriptionsBySubscriptionIdFreevoiceApiResponse,
        DeleteSubscriptionsBySubscriptionIdFreevoiceApiArg
      >({
        // FreeVoiceProduct has one combined permission, canOrderOrCancel, so the same check
        // applies here as for the POST.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/freevoice`,
          method: "DELETE",
        }),
      }),
      postSubscriptionsByDonorSubscriptionIdDatagift: build.mutation<
        PostSubscriptionsByDonorSubscriptionIdDatagiftApiResponse,
        PostSubscriptionsByDonorSubscriptionIdDatagiftApiArg
      >({
        // The giver is in the path, the receiver and the amount are query parameters. The amount
        // is in bytes: one decimal gigabyte is 1000000000, not 1.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.donorSubscriptionId))}/datagift`,
          method: "POST",
          params: {
            recipientSubscriptionId: queryArg.recipientSubscriptionId,
            bytesToGift: queryArg.bytesToGift,
          },
        }),
      }),
      postSubscriptionsByDonorSubscriptionIdDatagiftAndRecipientMsisdn:
        build.mutation<
          PostSubscriptionsByDonorSubscriptionIdDatagiftAndRecipientMsisdnApiResponse,
          PostSubscriptionsByDonorSubscriptionIdDatagiftAndRecipientMsisdnApiArg
        >({
          // For a receiver known by number instead of id. The number takes the last place in the
          // path, which leaves only the amount as a parameter.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg.donorSubscriptionId))}/datagift/${encodeURIComponent(String(queryArg.recipientMsisdn))}`,
            method: "POST",
            params: {
              bytesToGift: queryArg.bytesToGift,
            },
          }),
        }),
      getSubscriptionsBySubscriptionIdSubscriptionownercandonatedatatosubscription:
        build.query<
          GetSubscriptionsBySubscriptionIdSubscriptionownercandonatedatatosubscriptionApiResponse,
          GetSubscriptionsBySubscriptionIdSubscriptionownercandonatedatatosubscriptionApiArg
        >({
          // Asks about the owner as donor for the subscription in the path, so the id is that of
          // the receiving side.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg))}/subscriptionownercandonatedatatosubscription`,
          }),
          providesTags: ["Gifting"],
        }),
      getSubscriptionsBySubscriptionIdValidgiftdonor: build.query<
        GetSubscriptionsBySubscriptionIdValidgiftdonorApiResponse,
        GetSubscriptionsBySubscriptionIdValidgiftdonorApiArg
      >({
        // Here the id is that of the giving subscription. The answer is a plain yes or no without
        // a reason.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/validgiftdonor`,
        }),
        providesTags: ["Gifting"],
      }),
      getSubscriptionsBySubscriptionIdValidgiftrecipient: build.query<
        GetSubscriptionsBySubscriptionIdValidgiftrecipientApiResponse,
        GetSubscriptionsBySubscriptionIdValidgiftrecipientApiArg
      >({
        // Here the id is that of the receiving subscription, and the answer is a status text
        // rather than a boolean.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/validgiftrecipient`,
        }),
        providesTags: ["Gifting"],
      }),
      getSubscriptionsBySubscriptionIdMessageCountstatus: build.query<
        GetSubscriptionsBySubscriptionIdMessageCountstatusApiResponse,
        GetSubscriptionsBySubscriptionIdMessageCountstatusApiArg
      >({
        // The reply is untyped, so the shape of the count has to be checked where it is used.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/message/countstatus`,
        }),
        providesTags: ["Message"],
      }),
      postSubscriptionsBySubscriptionIdMessageSms: build.mutation<
        PostSubscriptionsBySubscriptionIdMessageSmsApiResponse,
        PostSubscriptionsBySubscriptionIdMessageSmsApiArg
      >({
        // The message model goes in the body as it is; its type is a bare object, so missing
        // fields aren't caught at compile time.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/message/sms`,
          method: "POST",
          body: queryArg.selfServiceApiBlModelsSmsModel,
        }),
      }),
      postV2Subscriptions: build.mutation<
        PostV2SubscriptionsApiResponse,
        PostV2SubscriptionsApiArg
      >({
        // The whole argument is the body, typed as unknown. The v3 and v4 endpoints look the same
        // to the compiler, so the body must match the version chosen.
        query: (queryArg) => ({
          url: `/v2/subscriptions`,
          method: "POST",
          body: queryArg,
        }),
      }),
      postV3Subscriptions: build.mutation<
        PostV3SubscriptionsApiResponse,
        PostV3SubscriptionsApiArg
      >({
        // Differs from its v2 and v4 siblings only in the path; changing versions is a change of
        // hook.
        query: (queryArg) => ({
          url: `/v3/subscriptions`,
          method: "POST",
          body: queryArg,
        }),
      }),
      getSubscriptionOfferings: build.query<
        GetSubscriptionOfferingsApiResponse,
        GetSubscriptionOfferingsApiArg
      >({
        // No subscription is involved, so there is one cache entry for the whole app. It is tagged
        // "NewSubscription", apart from the offerings for changing an existing plan.
        query: () => ({ url: `/subscriptionOfferings` }),
        providesTags: ["NewSubscription"],
      }),
      getShopSubscriptionOfferings: build.query<
        GetShopSubscriptionOfferingsApiResponse,
        GetShopSubscriptionOfferingsApiArg
      >({
        // Returns an object with texts and images around the offerings, so it can't stand in for
        // the plain list of the previous read.
        query: () => ({ url: `/shop/subscriptionOfferings` }),
        providesTags: ["NewSubscription"],
      }),
      getAvailableportingdates: build.query<
        GetAvailableportingdatesApiResponse,
        GetAvailableportingdatesApiArg
      >({
        // The argument states whether an eSIM is used, and the dates for true and false are cached
        // separately, so switching the choice asks again the first time.
        query: (queryArg) => ({
          url: `/availableportingdates`,
          params: {
            useEsim: queryArg,
          },
        }),
        providesTags: ["NewSubscription"],
      }),
      getSubscriptionOfferingsByOfferingId: build.query<
        GetSubscriptionOfferingsByOfferingIdApiResponse,
        GetSubscriptionOfferingsByOfferingIdApiArg
      >({
        // The same offering type as in the change flow, but looked up without a subscription, so
        // no subscription id is needed.
        query: (queryArg) => ({
          url: `/subscriptionOfferings/${encodeURIComponent(String(queryArg))}`,
        }),
        providesTags: ["NewSubscription"],
      }),
      getWarnAbout2GSunsetByOfferingIdAndSubscriptionUserAge: build.query<
        GetWarnAbout2GSunsetByOfferingIdAndSubscriptionUserAgeApiResponse,
        GetWarnAbout2GSunsetByOfferingIdAndSubscriptionUserAgeApiArg
      >({
        // Two values in a fixed order without names in the path: offering "x" and age 70 give
        // /warnAbout2GSunset/x/70. Swapping them in the template would still compile.
        query: (queryArg) => ({
          url: `/warnAbout2GSunset/${encodeURIComponent(String(queryArg.offeringId))}/${encodeURIComponent(String(queryArg.subscriptionUserAge))}`,
        }),
        providesTags: ["NewSubscription"],
      }),
      postV4Subscriptions: build.mutation<
        PostV4SubscriptionsApiResponse,
        PostV4SubscriptionsApiArg
      >({
        // Sends the argument unchanged as the body, with no path or query values, so the new
        // subscription is described by the body alone.
        query: (queryArg) => ({
          url: `/v4/subscriptions`,
          method: "POST",
          body: queryArg,
        }),
      }),
      getSubscriptionsBySubscriptionIdPayasyougo: build.query<
        GetSubscriptionsBySubscriptionIdPayasyougoApiResponse,
        GetSubscriptionsBySubscriptionIdPayasyougoApiArg
      >({
        // The status reply separates being active from being allowed to change, so read it before
        // using the two writes that follow.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/payasyougo`,
        }),
        providesTags: ["PayAsYouGo"],
      }),
      postSubscriptionsBySubscriptionIdPayasyougo: build.mutation<
        PostSubscriptionsBySubscriptionIdPayasyougoApiResponse,
        PostSubscriptionsBySubscriptionIdPayasyougoApiArg
      >({
        // Activation needs nothing but the id in the path; PayAsYouGoStatus.canBeActivated belongs
        // to this direction only.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/payasyougo`,
          method: "POST",
        }),
      }),
      deleteSubscriptionsBySubscriptionIdPayasyougo: build.mutation<
        DeleteSubscriptionsBySubscriptionIdPayasyougoApiResponse,
        DeleteSubscriptionsBySubscriptionIdPayasyougoApiArg
      >({
        // Deactivation on the same URL. It takes the same bare id, so method and hook name are
        // what tell it from the activation.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/payasyougo`,
          method: "DELETE",
        }),
      }),
      getV2SubscriptionsBySubscriptionIdPortingAvailableportingdates:
        build.query<
          GetV2SubscriptionsBySubscriptionIdPortingAvailableportingdatesApiResponse,
          GetV2SubscriptionsBySubscriptionIdPortingAvailableportingdatesApiArg
        >({
          // Concerns a subscription that exists already. The read for new subscriptions has no id
          // in its path and returns the bare date list instead of an object with a response.
          query: (queryArg) => ({
            url: `/v2/subscriptions/${encodeURIComponent(String(queryArg))}/porting/availableportingdates`,
          }),
          providesTags: ["Porting"],
        }),
      postV2SubscriptionsBySubscriptionIdPortingChange: build.mutation<
        PostV2SubscriptionsBySubscriptionIdPortingChangeApiResponse,
        PostV2SubscriptionsBySubscriptionIdPortingChangeApiArg
      >({
        // A successful request isn't yet an accepted change: the reply is one of three words, and
        // only "accepted" means yes. A caller that looks just at the error state would miss the
        // refusals.
        query: (queryArg) => ({
          url: `/v2/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/porting/change`,
          method: "POST",
          body: queryArg.selfServiceApiBlModelsChangePortingTimeRequest,
        }),
      }),
      getSubscriptionsBySubscriptionIdDataroamingpackages: build.query<
        GetSubscriptionsBySubscriptionIdDataroamingpackagesApiResponse,
        GetSubscriptionsBySubscriptionIdDataroamingpackagesApiArg
      >({
        // Returns the packages on sale for one subscription. How much is left of packages already
        // bought is in the data quota types instead.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/dataroamingpackages`,
        }),
        providesTags: ["RoamingPackage"],
      }),
      getSubscriptionsBySubscriptionIdDataroamingpackagesAndOfferingId:
        build.query<
          GetSubscriptionsBySubscriptionIdDataroamingpackagesAndOfferingIdApiResponse,
          GetSubscriptionsBySubscriptionIdDataroamingpackagesAndOfferingIdApiArg
        >({
          // One package, but untyped, unlike the list above. The id in the argument is a string,
          // while DataRoamingPackage.id is a number.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/dataroamingpackages/${encodeURIComponent(String(queryArg.offeringId))}`,
          }),
          providesTags: ["RoamingPackage"],
        }),
      postSubscriptionsBySubscriptionIdDataroamingpackagesAndOfferingId:
        build.mutation<
          PostSubscriptionsBySubscriptionIdDataroamingpackagesAndOfferingIdApiResponse,
          PostSubscriptionsBySubscriptionIdDataroamingpackagesAndOfferingIdApiArg
        >({
          // Same address as the read of one package; the POST orders it. The order carries no
          // price or confirmation, just the two ids.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/dataroamingpackages/${encodeURIComponent(String(queryArg.offeringId))}`,
            method: "POST",
          }),
        }),
      postSubscriptionsBySubscriptionIdDataroamingpackagesAndOfferingIdUpfrontPayment:
        build.mutation<
          PostSubscriptionsBySubscriptionIdDataroamingpackagesAndOfferingIdUpfrontPaymentApiResponse,
          PostSubscriptionsBySubscriptionIdDataroamingpackagesAndOfferingIdUpfrontPaymentApiArg
        >({
          // The alternative to the direct order: it replies with an object that may hold a
          // paymentUrl, so the caller has to continue there.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/dataroamingpackages/${encodeURIComponent(String(queryArg.offeringId))}/upfront-payment`,
            method: "POST",
          }),
        }),
      getSubscriptionsBySubscriptionIdDataroamingpackagesCheckservices:
        build.query<
          GetSubscriptionsBySubscriptionIdDataroamingpackagesCheckservicesApiResponse,
          GetSubscriptionsBySubscriptionIdDataroamingpackagesCheckservicesApiArg
        >({
          // Checks the subscription, not a package. The word checkservices takes the place of an
          // offeringId in the path.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg))}/dataroamingpackages/checkservices`,
          }),
          providesTags: ["RoamingPackage"],
        }),
      getSubscriptionsBySubscriptionIdRoamingpackages: build.query<
        GetSubscriptionsBySubscriptionIdRoamingpackagesApiResponse,
        GetSubscriptionsBySubscriptionIdRoamingpackagesApiArg
      >({
        // A separate family of packages from the data roaming ones, with its own path and type,
        // yet under the same "RoamingPackage" tag.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/roamingpackages`,
        }),
        providesTags: ["RoamingPackage"],
      }),
      postSubscriptionsBySubscriptionIdRoamingpackagesAndProductId:
        build.mutation<
          PostSubscriptionsBySubscriptionIdRoamingpackagesAndProductIdApiResponse,
          PostSubscriptionsBySubscriptionIdRoamingpackagesAndProductIdApiArg
        >({
          // Identifies the package by productId, whereas the data roaming calls use offeringId.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/roamingpackages/${encodeURIComponent(String(queryArg.productId))}`,
            method: "POST",
          }),
        }),
      postSubscriptionsBySubscriptionIdRoamingpackagesAndProductIdCancel:
        build.mutation<
          PostSubscriptionsBySubscriptionIdRoamingpackagesAndProductIdCancelApiResponse,
          PostSubscriptionsBySubscriptionIdRoamingpackagesAndProductIdCancelApiArg
        >({
          // Cancelling is a POST to a cancel address, not a DELETE as for most of the other
          // products here.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/roamingpackages/${encodeURIComponent(String(queryArg.productId))}/cancel`,
            method: "POST",
          }),
        }),
      getSubscriptionsBySubscriptionIdServices: build.query<
        GetSubscriptionsBySubscriptionIdServicesApiResponse,
        GetSubscriptionsBySubscriptionIdServicesApiArg
      >({
        // Leaving includeClbs out and passing false are different cache keys, so components that
        // should share an entry must pass the argument in the same way.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/services`,
          params: {
            includeClbs: queryArg.includeClbs,
          },
        }),
        providesTags: ["Service"],
      }),
      postSubscriptionsBySubscriptionIdServicesAndProductId: build.mutation<
        PostSubscriptionsBySubscriptionIdServicesAndProductIdApiResponse,
        PostSubscriptionsBySubscriptionIdServicesAndProductIdApiArg
      >({
        // Both a path and a body: the productId picks the service and the model holds its
        // settings. The model is the loose object type, not ServiceViewModel.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/services/${encodeURIComponent(String(queryArg.productId))}`,
          method: "POST",
          body: queryArg.selfServiceApiBlModelsServiceViewModel,
        }),
      }),
      putSubscriptionsBySubscriptionIdServicesAndProductId: build.mutation<
        PutSubscriptionsBySubscriptionIdServicesAndProductIdApiResponse,
        PutSubscriptionsBySubscriptionIdServicesAndProductIdApiArg
      >({
        // Has the same URL, argument shape and body as the POST; only the method differs.
        // ServiceViewModel has canChange next to canOrderOrCancel, so the two directions have
        // separate permissions.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/services/${encodeURIComponent(String(queryArg.productId))}`,
          method: "PUT",
          body: queryArg.selfServiceApiBlModelsServiceViewModel,
        }),
      }),
      postSubscriptionsBySubscriptionIdServicesAndProductIdCancel:
        build.mutation<
          PostSubscriptionsBySubscriptionIdServicesAndProductIdCancelApiResponse,
          PostSubscriptionsBySubscriptionIdServicesAndProductIdCancelApiArg
        >({
          // Cancels by creating something under the service, which is what makes the DELETE on the
          // same address possible.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/services/${encodeURIComponent(String(queryArg.productId))}/cancel`,
            method: "POST",
          }),
        }),
      deleteSubscriptionsBySubscriptionIdServicesAndProductIdCancel:
        build.mutation<
          DeleteSubscriptionsBySubscriptionIdServicesAndProductIdCancelApiResponse,
          DeleteSubscriptionsBySubscriptionIdServicesAndProductIdCancelApiArg
        >({
          // Deletes at the cancel address, not the service itself. Leaving off the last path
          // segment would point the DELETE at the service.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/services/${encodeURIComponent(String(queryArg.productId))}/cancel`,
            method: "DELETE",
          }),
        }),
      getSubscriptionsBySubscriptionIdServicesAndSubstitutionCode: build.query<
        GetSubscriptionsBySubscriptionIdServicesAndSubstitutionCodeApiResponse,
        GetSubscriptionsBySubscriptionIdServicesAndSubstitutionCodeApiArg
      >({
        // The last segment is a substitutionCode, in the place where the writes have a productId.
        // Both are strings, so the compiler can't tell if the wrong one is passed.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/services/${encodeURIComponent(String(queryArg.substitutionCode))}`,
        }),
        providesTags: ["Service"],
      }),
      postSubscriptionsBySubscriptionIdServicesClbs: build.mutation<
        PostSubscriptionsBySubscriptionIdServicesClbsApiResponse,
        PostSubscriptionsBySubscriptionIdServicesClbsApiArg
      >({
        // The word clbs stands where a productId would be, so these services are switched as a
        // group and not one by one.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/services/clbs`,
          method: "POST",
        }),
      }),
      deleteSubscriptionsBySubscriptionIdServicesClbs: build.mutation<
        DeleteSubscriptionsBySubscriptionIdServicesClbsApiResponse,
        DeleteSubscriptionsBySubscriptionIdServicesClbsApiArg
      >({
        // Switches off the same group. Its current state is in ClbsInfo.isActive, which the
        // services read can include.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/services/clbs`,
          method: "DELETE",
        }),
      }),
      getSubscriptionsBySubscriptionIdServicesMutexAndMutexType: build.query<
        GetSubscriptionsBySubscriptionIdServicesMutexAndMutexTypeApiResponse,
        GetSubscriptionsBySubscriptionIdServicesMutexAndMutexTypeApiArg
      >({
        // Returns one group by its type. The same group type also appears inside
        // ServiceCategoryRecord, so both sources can go through the same code.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/services/mutex/${encodeURIComponent(String(queryArg.mutexType))}`,
        }),
        providesTags: ["Service"],
      }),
      getSubscriptionsBySubscriptionIdEsims: build.query<
        GetSubscriptionsBySubscriptionIdEsimsApiResponse,
        GetSubscriptionsBySubscriptionIdEsimsApiArg
      >({
        // Returns only eSIMs, with their activation codes; the simcards read covers plastic cards
        // as well.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/esims`,
        }),
        providesTags: ["Sim"],
      }),
      getSubscriptionsBySubscriptionIdPorting: build.query<
        GetSubscriptionsBySubscriptionIdPortingApiResponse,
        GetSubscriptionsBySubscriptionIdPortingApiArg
      >({
        // Tagged "Sim" and not "Porting", so invalidating "Porting" refreshes the dates but not
        // this entry.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/porting`,
        }),
        providesTags: ["Sim"],
      }),
      getSubscriptionsBySubscriptionIdSimcards: build.query<
        GetSubscriptionsBySubscriptionIdSimcardsApiResponse,
        GetSubscriptionsBySubscriptionIdSimcardsApiArg
      >({
        // Lists all cards of the subscription, each with its icc, which the codes and porting
        // calls below need in their path.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/simcards`,
        }),
        providesTags: ["Sim"],
      }),
      getSubscriptionsBySubscriptionIdSimcardsAndIccCodes: build.query<
        GetSubscriptionsBySubscriptionIdSimcardsAndIccCodesApiResponse,
        GetSubscriptionsBySubscriptionIdSimcardsAndIccCodesApiArg
      >({
        // A card is addressed through its subscription, so both ids are needed. The codes are
        // cached apart from the card list.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/simcards/${encodeURIComponent(String(queryArg.icc))}/codes`,
        }),
        providesTags: ["Sim"],
      }),
      postSubscriptionsBySubscriptionIdSimcardsAndIccPorting: build.mutation<
        PostSubscriptionsBySubscriptionIdSimcardsAndIccPortingApiResponse,
        PostSubscriptionsBySubscriptionIdSimcardsAndIccPortingApiArg
      >({
        // The icc picks the card and msisdn is a query parameter, so the number in question is
        // stated explicitly rather than taken from the card.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/simcards/${encodeURIComponent(String(queryArg.icc))}/porting`,
          method: "POST",
          params: {
            msisdn: queryArg.msisdn,
          },
        }),
      }),
      postSubscriptionsBySubscriptionIdSimcardsEsimreplacement: build.mutation<
        PostSubscriptionsBySubscriptionIdSimcardsEsimreplacementApiResponse,
        PostSubscriptionsBySubscriptionIdSimcardsEsimreplacementApiArg
      >({
        // Needs only the subscription, so it leaves no room to name a card. For a secondary card
        // there is a separate call that takes more detail.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/simcards/esimreplacement`,
          method: "POST",
        }),
      }),
      postSubscriptionsBySubscriptionIdSimcardsOrderReplacement: build.mutation<
        PostSubscriptionsBySubscriptionIdSimcardsOrderReplacementApiResponse,
        PostSubscriptionsBySubscriptionIdSimcardsOrderReplacementApiArg
      >({
        // This version has no body and so no way to pass an address; the v2 call accepts a request
        // model.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/simcards/order-replacement`,
          method: "POST",
        }),
      }),
      postSubscriptionsBySubscriptionIdSimcardsSecondaryEsimreplacement:
        build.mutation<
          PostSubscriptionsBySubscriptionIdSimcardsSecondaryEsimreplacementApiResponse,
          PostSubscriptionsBySubscriptionIdSimcardsSecondaryEsimreplacementApiArg
        >({
          // The card is identified by msisdn because one subscription can have several. All
          // details are query parameters, the last two optional, and the POST has no body.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/simcards/secondary-esimreplacement`,
            method: "POST",
            params: {
              msisdn: queryArg.msisdn,
              eSimActivationEmailAddress: queryArg.eSimActivationEmailAddress,
              simServiceType: queryArg.simServiceType,
            },
          }),
        }),
      postV2SubscriptionsBySubscriptionIdSimcardsOrderReplacement:
        build.mutation<
          PostV2SubscriptionsBySubscriptionIdSimcardsOrderReplacementApiResponse,
          PostV2SubscriptionsBySubscriptionIdSimcardsOrderReplacementApiArg
        >({
          // The order data is the body, typed as a bare object. It replaces the bare-id argument
          // of the older path with an object that holds both.
          query: (queryArg) => ({
            url: `/v2/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/simcards/order-replacement`,
            method: "POST",
            body: queryArg.selfServiceApiModelsOrderReplacementSimRequest,
          }),
        }),
      postV2SimcardsByIccActivate: build.mutation<
        PostV2SimcardsByIccActivateApiResponse,
        PostV2SimcardsByIccActivateApiArg
      >({
        // No subscription in this path: the card is found by its icc and the number is given as a
        // parameter. A caller that has only a subscription id needs the card list first.
        query: (queryArg) => ({
          url: `/v2/simcards/${encodeURIComponent(String(queryArg.icc))}/activate`,
          method: "POST",
          params: {
            msisdn: queryArg.msisdn,
          },
        }),
      }),
      getSubscriptions: build.query<
        GetSubscriptionsApiResponse,
        GetSubscriptionsApiArg
      >({
        // Untyped, in contrast to the v2 subscriptionlist read, which returns entries with known
        // fields.
        query: () => ({ url: `/subscriptions` }),
        providesTags: ["Subscription"],
      }),
      getSubscriptionsBySubscriptionId: build.query<
        GetSubscriptionsBySubscriptionIdApiResponse,
        GetSubscriptionsBySubscriptionIdApiArg
      >({
        // One subscription with its roles, type and options. Usage figures aren't in this type;
        // they come from the data quota and usage reads.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}`,
        }),
        providesTags: ["Subscription"],
      }),
      deleteSubscriptionsBySubscriptionId: build.mutation<
        DeleteSubscriptionsBySubscriptionIdApiResponse,
        DeleteSubscriptionsBySubscriptionIdApiArg
      >({
        // A DELETE on the subscription itself, with the same URL as the read above. No date or
        // reason is sent along.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}`,
          method: "DELETE",
        }),
      }),
      getSubscriptionsBySubscriptionIdAdministrators: build.query<
        GetSubscriptionsBySubscriptionIdAdministratorsApiResponse,
        GetSubscriptionsBySubscriptionIdAdministratorsApiArg
      >({
        // Administrators are kept out of SubscriptionInfo, which only has the names of owner and
        // user, so showing them takes this extra request.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/administrators`,
        }),
        providesTags: ["Subscription"],
      }),
      getSubscriptionsBySubscriptionIdAvailabledataplans: build.query<
        GetSubscriptionsBySubscriptionIdAvailabledataplansApiResponse,
        GetSubscriptionsBySubscriptionIdAvailabledataplansApiArg
      >({
        // Returns plain numbers, not offerings, so they can label a choice but hold no id to order
        // with.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/availabledataplans`,
        }),
        providesTags: ["Subscription"],
      }),
      getSubscriptionsBySubscriptionIdCommitmentperiod: build.query<
        GetSubscriptionsBySubscriptionIdCommitmentperiodApiResponse,
        GetSubscriptionsBySubscriptionIdCommitmentperiodApiArg
      >({
        // The reply is a bare date text, so null is the only sign that there is no date to show.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/commitmentperiod`,
        }),
        providesTags: ["Subscription"],
      }),
      getSubscriptionsBySubscriptionIdCosts: build.query<
        GetSubscriptionsBySubscriptionIdCostsApiResponse,
        GetSubscriptionsBySubscriptionIdCostsApiArg
      >({
        // Returns separate cost lines, and no total comes with them.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/costs`,
        }),
        providesTags: ["Subscription"],
      }),
      getSubscriptionsBySubscriptionIdCostsSummary: build.query<
        GetSubscriptionsBySubscriptionIdCostsSummaryApiResponse,
        GetSubscriptionsBySubscriptionIdCostsSummaryApiArg
      >({
        // The summary is untyped, so it can't be used in place of the cost lines without narrowing
        // it first.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/costs/summary`,
        }),
        providesTags: ["Subscription"],
      }),
      getSubscriptionsBySubscriptionIdCustomer: build.query<
        GetSubscriptionsBySubscriptionIdCustomerApiResponse,
        GetSubscriptionsBySubscriptionIdCustomerApiArg
      >({
        // Gives the customer's legal address, which isn't part of SubscriptionInfo.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/customer`,
        }),
        providesTags: ["Subscription"],
      }),
      getSubscriptionsBySubscriptionIdDetails: build.query<
        GetSubscriptionsBySubscriptionIdDetailsApiResponse,
        GetSubscriptionsBySubscriptionIdDetailsApiArg
      >({
        // Returns costs and bindings in the shapes used for a change of ownership, which differ
        // from those of the costs read.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/details`,
        }),
        providesTags: ["Subscription"],
      }),
      postSubscriptionsBySubscriptionIdFreeze: build.mutation<
        PostSubscriptionsBySubscriptionIdFreezeApiResponse,
        PostSubscriptionsBySubscriptionIdFreezeApiArg
      >({
        // Needs a start date, unlike the lost or stolen variant, which takes only the id. The date
        // is passed on as text without a format check.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/freeze`,
          method: "POST",
          params: {
            validFrom: queryArg.validFrom,
          },
        }),
      }),
      getSubscriptionsBySubscriptionIdGiftinghistory: build.query<
        GetSubscriptionsBySubscriptionIdGiftinghistoryApiResponse,
        GetSubscriptionsBySubscriptionIdGiftinghistoryApiArg
      >({
        // Gifts that this subscription has given; received ones have their own read and their own
        // type.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/giftinghistory`,
        }),
        providesTags: ["Subscription"],
      }),
      getSubscriptionsBySubscriptionIdHasduvureduveve: build.query<
        GetSubscriptionsBySubscriptionIdHasduvureduveveApiResponse,
        GetSubscriptionsBySubscriptionIdHasduvureduveveApiArg
      >({
        // Despite a path that reads like a yes or no question, the reply is unknown, so don't
        // treat it as a boolean without checking.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/hasduvureduveve`,
        }),
        providesTags: ["Subscription"],
      }),
      getSubscriptionsBySubscriptionIdHasmobilbedrift: build.query<
        GetSubscriptionsBySubscriptionIdHasmobilbedriftApiResponse,
        GetSubscriptionsBySubscriptionIdHasmobilbedriftApiArg
      >({
        // Also untyped, so compare the value explicitly instead of testing it for truth.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/hasmobilbedrift`,
        }),
        providesTags: ["Subscription"],
      }),
      postSubscriptionsBySubscriptionIdLostStolenFreeze: build.mutation<
        PostSubscriptionsBySubscriptionIdLostStolenFreezeApiResponse,
        PostSubscriptionsBySubscriptionIdLostStolenFreezeApiArg
      >({
        // A different address from the ordinary freeze. SubscriptionStatus also has two values for
        // it: "lostStolenFrozen" and "frozen".
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/lost-stolen-freeze`,
          method: "POST",
        }),
      }),
      postSubscriptionsBySubscriptionIdLostStolenUnfreeze: build.mutation<
        PostSubscriptionsBySubscriptionIdLostStolenUnfreezeApiResponse,
        PostSubscriptionsBySubscriptionIdLostStolenUnfreezeApiArg
      >({
        // Undo of the lost or stolen freeze. The ordinary freeze has its own unfreeze call, so
        // pick the one that matches the status.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/lost-stolen-unfreeze`,
          method: "POST",
        }),
      }),
      getSubscriptionsBySubscriptionIdReceivedgiftshistory: build.query<
        GetSubscriptionsBySubscriptionIdReceivedgiftshistoryApiResponse,
        GetSubscriptionsBySubscriptionIdReceivedgiftshistoryApiArg
      >({
        // The receiving side of the gift history. Its entries have a date and an amount, which
        // those of the giving side lack.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/receivedgiftshistory`,
        }),
        providesTags: ["Subscription"],
      }),
      getSubscriptionsBySubscriptionIdRemainingterminationfee: build.query<
        GetSubscriptionsBySubscriptionIdRemainingterminationfeeApiResponse,
        GetSubscriptionsBySubscriptionIdRemainingterminationfeeApiArg
      >({
        // Returns a bare Price, so the amounts with and without VAT are both at hand; null has to
        // be handled separately from a fee of 0.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/remainingterminationfee`,
        }),
        providesTags: ["Subscription"],
      }),
      getSubscriptionsBySubscriptionIdSecondarySimAvailability: build.query<
        GetSubscriptionsBySubscriptionIdSecondarySimAvailabilityApiResponse,
        GetSubscriptionsBySubscriptionIdSecondarySimAvailabilityApiArg
      >({
        // Tells which kinds of extra SIM can be added now. SIMs already in place are in the next
        // read.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/secondary-sim-availability`,
        }),
        providesTags: ["Subscription"],
      }),
      getSubscriptionsBySubscriptionIdSlavesimservices: build.query<
        GetSubscriptionsBySubscriptionIdSlavesimservicesApiResponse,
        GetSubscriptionsBySubscriptionIdSlavesimservicesApiArg
      >({
        // Lists existing secondary SIM services. Their serviceId is what the DELETE and PUT calls
        // below expect.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/slavesimservices`,
        }),
        providesTags: ["Subscription"],
      }),
      postSubscriptionsBySubscriptionIdSlavesimservices: build.mutation<
        PostSubscriptionsBySubscriptionIdSlavesimservicesApiResponse,
        PostSubscriptionsBySubscriptionIdSlavesimservicesApiArg
      >({
        // One request can order several secondary SIMs, since the model holds a list and a single
        // delivery address for all of them.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/slavesimservices`,
          method: "POST",
          body: queryArg.selfServiceApiBlModelsOrderSlaveSimServices,
        }),
      }),
      deleteSubscriptionsBySubscriptionIdSlavesimservicesAndServiceId:
        build.mutation<
          DeleteSubscriptionsBySubscriptionIdSlavesimservicesAndServiceIdApiResponse,
          DeleteSubscriptionsBySubscriptionIdSlavesimservicesAndServiceIdApiArg
        >({
          // Removes one service by its serviceId, a string. The card's icc isn't accepted here,
          // although it is a string too.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/slavesimservices/${encodeURIComponent(String(queryArg.serviceId))}`,
            method: "DELETE",
          }),
        }),
      putSubscriptionsBySubscriptionIdSorbelsimAndServiceId: build.mutation<
        PutSubscriptionsBySubscriptionIdSorbelsimAndServiceIdApiResponse,
        PutSubscriptionsBySubscriptionIdSorbelsimAndServiceIdApiArg
      >({
        // Uses a sorbelsim path instead of slavesimservices, though the serviceId comes from the
        // same list. The only thing it can change is forwardSms, passed as a parameter.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/sorbelsim/${encodeURIComponent(String(queryArg.serviceId))}`,
          method: "PUT",
          params: {
            forwardSms: queryArg.forwardSms,
          },
        }),
      }),
      postSubscriptionsBySubscriptionIdUnfreeze: build.mutation<
        PostSubscriptionsBySubscriptionIdUnfreezeApiResponse,
        PostSubscriptionsBySubscriptionIdUnfreezeApiArg
      >({
        // Ends an ordinary freeze at once: unlike the freeze call it takes no date.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/unfreeze`,
          method: "POST",
        }),
      }),
      getSubscriptionsBySubscriptionIdViewableFeatures: build.query<
        GetSubscriptionsBySubscriptionIdViewableFeaturesApiResponse,
        GetSubscriptionsBySubscriptionIdViewableFeaturesApiArg
      >({
        // An optional context narrows the question and is part of the cache key, so each context
        // is fetched and kept separately.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/viewable-features`,
          params: {
            context: queryArg.context,
          },
        }),
        providesTags: ["Subscription"],
      }),
      getSubscriptionsCoreproperties: build.query<
        GetSubscriptionsCorepropertiesApiResponse,
        GetSubscriptionsCorepropertiesApiArg
      >({
        // Covers all subscriptions in one untyped reply; the next read does the same for a single
        // id.
        query: () => ({ url: `/subscriptions/coreproperties` }),
        providesTags: ["Subscription"],
      }),
      getSubscriptionsCorepropertiesBySubscriptionId: build.query<
        GetSubscriptionsCorepropertiesBySubscriptionIdApiResponse,
        GetSubscriptionsCorepropertiesBySubscriptionIdApiArg
      >({
        // The id comes after coreproperties here, not before it as in the other subscription
        // paths.
        query: (queryArg) => ({
          url: `/subscriptions/coreproperties/${encodeURIComponent(String(queryArg))}`,
        }),
        providesTags: ["Subscription"],
      }),
      postSubscriptionsMultisubSecondarysimservicesByCustomerId: build.mutation<
        PostSubscriptionsMultisubSecondarysimservicesByCustomerIdApiResponse,
        PostSubscriptionsMultisubSecondarysimservicesByCustomerIdApiArg
      >({
        // The path takes a customerId, not a subscriptionId. Both are numbers, so passing the
        // wrong one isn't caught by the compiler.
        query: (queryArg) => ({
          url: `/subscriptions/multisub-secondarysimservices/${encodeURIComponent(String(queryArg.customerId))}`,
          method: "POST",
          body: queryArg.multiSubOrderSecondarySimService,
        }),
      }),
      getV2SubscriptionsBySubscriptionIdDataquota: build.query<
        GetV2SubscriptionsBySubscriptionIdDataquotaApiResponse,
        GetV2SubscriptionsBySubscriptionIdDataquotaApiArg
      >({
        // The detailed data balance for one subscription. SubscriptionListItem repeats many of
        // these figures, so a list view doesn't need this request for each row.
        query: (queryArg) => ({
          url: `/v2/subscriptions/${encodeURIComponent(String(queryArg))}/dataquota`,
        }),
        providesTags: ["Subscription"],
      }),
      getSubscriptionsBySubscriptionIdCapabilities: build.query<
        GetSubscriptionsBySubscriptionIdCapabilitiesApiResponse,
        GetSubscriptionsBySubscriptionIdCapabilitiesApiArg
      >({
        // All capabilities at once, but untyped; asking for one by name returns the typed
        // Capability.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/capabilities`,
        }),
        providesTags: ["SubscriptionCapabilities"],
      }),
      getSubscriptionsBySubscriptionIdCapabilitiesAndCapability: build.query<
        GetSubscriptionsBySubscriptionIdCapabilitiesAndCapabilityApiResponse,
        GetSubscriptionsBySubscriptionIdCapabilitiesAndCapabilityApiArg
      >({
        // The name is a free string in the argument, although the reply has a fixed set of names,
        // so a misspelling shows up only at run time.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/capabilities/${encodeURIComponent(String(queryArg.capability))}`,
        }),
        providesTags: ["SubscriptionCapabilities"],
      }),
      getSubscriptionsBySubscriptionIdOfferingsAndOfferingIdCapabilities:
        build.query<
          GetSubscriptionsBySubscriptionIdOfferingsAndOfferingIdCapabilitiesApiResponse,
          GetSubscriptionsBySubscriptionIdOfferingsAndOfferingIdCapabilitiesApiArg
        >({
          // Asks what an offering would bring to this subscription, not what the subscription has
          // now.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/offerings/${encodeURIComponent(String(queryArg.offeringId))}/capabilities`,
          }),
          providesTags: ["SubscriptionCapabilities"],
        }),
      getV2Subscriptionlist: build.query<
        GetV2SubscriptionlistApiResponse,
        GetV2SubscriptionlistApiArg
      >({
        // The list for overview pages: one request returns identity, roles, usage and services per
        // subscription, so rows can be drawn without further calls.
        query: () => ({ url: `/v2/subscriptionlist` }),
        providesTags: ["SubscriptionList"],
      }),
      putSubscriptionsOwner: build.mutation<
        PutSubscriptionsOwnerApiResponse,
        PutSubscriptionsOwnerApiArg
      >({
        // No subscription id in the path, so whatever the change concerns must be inside the body.
        // The body is unknown and isn't checked by the compiler.
        query: (queryArg) => ({
          url: `/subscriptions/owner`,
          method: "PUT",
          body: queryArg,
        }),
      }),
      postSubscriptionsOwnerMbb: build.mutation<
        PostSubscriptionsOwnerMbbApiResponse,
        PostSubscriptionsOwnerMbbApiArg
      >({
        // A POST with neither argument nor body; the address is the whole request.
        query: () => ({ url: `/subscriptions/owner/mbb`, method: "POST" }),
      }),
      getSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceId:
        build.query<
          GetSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdApiResponse,
          GetSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdApiArg
        >({
          // Returns the offerings of one service, including its tiers. The order call below needs
          // an offeringId in addition to this service id.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/subscription-services/${encodeURIComponent(String(queryArg.subscriptionServiceId))}`,
          }),
          providesTags: ["SubscriptionService"],
        }),
      getSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdActivationUrl:
        build.query<
          GetSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdActivationUrlApiResponse,
          GetSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdActivationUrlApiArg
        >({
          // The reply is typed as unknown even though the path ends in url, so check that it is a
          // string before opening it.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/subscription-services/${encodeURIComponent(String(queryArg.subscriptionServiceId))}/activation/url`,
          }),
          providesTags: ["SubscriptionService"],
        }),
      getSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdActivationView:
        build.query<
          GetSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdActivationViewApiResponse,
          GetSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdActivationViewApiArg
        >({
          // Returns content to show around activation, typed apart from the ordinary view because
          // it has a type and an icon.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/subscription-services/${encodeURIComponent(String(queryArg.subscriptionServiceId))}/activation/view`,
          }),
          providesTags: ["SubscriptionService"],
        }),
      postSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdOrderOfferingId:
        build.mutation<
          PostSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdOrderOfferingIdApiResponse,
          PostSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdOrderOfferingIdApiArg
        >({
          // Three ids and no body. The offeringId picks what is ordered within the service, for
          // example one tier out of several.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/subscription-services/${encodeURIComponent(String(queryArg.subscriptionServiceId))}/order/${encodeURIComponent(String(queryArg.offeringId))}`,
            method: "POST",
          }),
        }),
      getSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdRecoveryUrl:
        build.query<
          GetSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdRecoveryUrlApiResponse,
          GetSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdRecoveryUrlApiArg
        >({
          // Parallel to the activation address: the same two ids, a different last part and again
          // an untyped reply.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/subscription-services/${encodeURIComponent(String(queryArg.subscriptionServiceId))}/recovery/url`,
          }),
          providesTags: ["SubscriptionService"],
        }),
      getSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdView:
        build.query<
          GetSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdViewApiResponse,
          GetSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdViewApiArg
        >({
          // The untyped version of the view. Its v2 counterpart has the same argument and returns
          // a title with rich text.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/subscription-services/${encodeURIComponent(String(queryArg.subscriptionServiceId))}/view`,
          }),
          providesTags: ["SubscriptionService"],
        }),
      getV2SubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdView:
        build.query<
          GetV2SubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdViewApiResponse,
          GetV2SubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdViewApiArg
        >({
          // Takes exactly the argument of the read above, so moving to this one affects only the
          // hook name and the handling of the reply.
          query: (queryArg) => ({
            url: `/v2/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/subscription-services/${encodeURIComponent(String(queryArg.subscriptionServiceId))}/view`,
          }),
          providesTags: ["SubscriptionService"],
        }),
      getSubscriptionsBySubscriptionIdUser: build.query<
        GetSubscriptionsBySubscriptionIdUserApiResponse,
        GetSubscriptionsBySubscriptionIdUserApiArg
      >({
        // The person who uses the subscription, who may be someone other than its owner;
        // SubscriptionInfo has separate flags for the two roles.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/user`,
        }),
        providesTags: ["SubscriptionUser"],
      }),
      putSubscriptionsBySubscriptionIdUser: build.mutation<
        PutSubscriptionsBySubscriptionIdUserApiResponse,
        PutSubscriptionsBySubscriptionIdUserApiArg
      >({
        // Replaces the user data through a loosely typed body. The v2 PUT has named fields and
        // reports what happened.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/user`,
          method: "PUT",
          body: queryArg.selfServiceApiBlModelsUpdateSubscriptionUserViewModel,
        }),
      }),
      putSubscriptionsBySubscriptionIdUserAddress: build.mutation<
        PutSubscriptionsBySubscriptionIdUserAddressApiResponse,
        PutSubscriptionsBySubscriptionIdUserAddressApiArg
      >({
        // Changes the address alone, so name and date of birth needn't be sent along.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/user/address`,
          method: "PUT",
          body: queryArg.selfServiceApiBlModelsAddress,
        }),
      }),
      getSubscriptionsBySubscriptionIdUserBelowAge16: build.query<
        GetSubscriptionsBySubscriptionIdUserBelowAge16ApiResponse,
        GetSubscriptionsBySubscriptionIdUserBelowAge16ApiArg
      >({
        // Returns just the answer to the age question, so the date of birth isn't needed to make
        // that decision.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/user/below-age-16`,
        }),
        providesTags: ["SubscriptionUser"],
      }),
      getSubscriptionsBySubscriptionIdUserHasconnection: build.query<
        GetSubscriptionsBySubscriptionIdUserHasconnectionApiResponse,
        GetSubscriptionsBySubscriptionIdUserHasconnectionApiArg
      >({
        // The answer is a boolean or null, so three cases have to be told apart once it has
        // loaded.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/user/hasconnection`,
        }),
        providesTags: ["SubscriptionUser"],
      }),
      putSubscriptionsBySubscriptionIdUserName: build.mutation<
        PutSubscriptionsBySubscriptionIdUserNameApiResponse,
        PutSubscriptionsBySubscriptionIdUserNameApiArg
      >({
        // As with the rebind call, the body is the name as a bare string, not an object with a
        // name field.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/user/name`,
          method: "PUT",
          body: queryArg.systemString,
        }),
      }),
      getSubscriptionsBySubscriptionIdUserPhonebook: build.query<
        GetSubscriptionsBySubscriptionIdUserPhonebookApiResponse,
        GetSubscriptionsBySubscriptionIdUserPhonebookApiArg
      >({
        // The untyped phone book read; the v2 one returns one of three fixed words.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/user/phonebook`,
        }),
        providesTags: ["SubscriptionUser"],
      }),
      postSubscriptionsBySubscriptionIdUserPhonebook: build.mutation<
        PostSubscriptionsBySubscriptionIdUserPhonebookApiResponse,
        PostSubscriptionsBySubscriptionIdUserPhonebookApiArg
      >({
        // Can only say shown or not shown. Hiding just the address takes the v2 PUT with its third
        // value.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/user/phonebook`,
          method: "POST",
          params: {
            display: queryArg.display,
          },
        }),
      }),
      putV2SubscriptionsBySubscriptionIdUser: build.mutation<
        PutV2SubscriptionsBySubscriptionIdUserApiResponse,
        PutV2SubscriptionsBySubscriptionIdUserApiArg
      >({
        // The reply says whether the data was updated or the user was reset, so a caller should
        // look at it and not just at success.
        query: (queryArg) => ({
          url: `/v2/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/user`,
          method: "PUT",
          body: queryArg.selfServiceApiBlModelsUpdateSubscriptionUserViewModelV2,
        }),
      }),
      getV2SubscriptionsBySubscriptionIdUserPhonebook: build.query<
        GetV2SubscriptionsBySubscriptionIdUserPhonebookApiResponse,
        GetV2SubscriptionsBySubscriptionIdUserPhonebookApiArg
      >({
        // The reply is a bare word rather than an object, and null if there is none.
        query: (queryArg) => ({
          url: `/v2/subscriptions/${encodeURIComponent(String(queryArg))}/user/phonebook`,
        }),
        providesTags: ["SubscriptionUser"],
      }),
      putV2SubscriptionsBySubscriptionIdUserPhonebook: build.mutation<
        PutV2SubscriptionsBySubscriptionIdUserPhonebookApiResponse,
        PutV2SubscriptionsBySubscriptionIdUserPhonebookApiArg
      >({
        // Sends that same kind of word back as the body, so a value from the read can be returned
        // without conversion.
        query: (queryArg) => ({
          url: `/v2/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/user/phonebook`,
          method: "PUT",
          body: queryArg.selfServiceApiBlModelsPhoneBookVisibility,
        }),
      }),
      getSubscriptionsBySubscriptionIdTopups: build.query<
        GetSubscriptionsBySubscriptionIdTopupsApiResponse,
        GetSubscriptionsBySubscriptionIdTopupsApiArg
      >({
        // Lists what can be bought; the id of an entry serves as offeringId in the calls below.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/topups`,
        }),
        providesTags: ["Topup"],
      }),
      getSubscriptionsBySubscriptionIdTopupsAndOfferingId: build.query<
        GetSubscriptionsBySubscriptionIdTopupsAndOfferingIdApiResponse,
        GetSubscriptionsBySubscriptionIdTopupsAndOfferingIdApiArg
      >({
        // Untyped, so for price and permission the entry from the list is easier to use.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/topups/${encodeURIComponent(String(queryArg.offeringId))}`,
        }),
        providesTags: ["Topup"],
      }),
      postSubscriptionsBySubscriptionIdTopupsAndOfferingId: build.mutation<
        PostSubscriptionsBySubscriptionIdTopupsAndOfferingIdApiResponse,
        PostSubscriptionsBySubscriptionIdTopupsAndOfferingIdApiArg
      >({
        // Direct order without a payment step: the reply carries no typed address to go to, unlike
        // the upfront variant.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/topups/${encodeURIComponent(String(queryArg.offeringId))}`,
          method: "POST",
        }),
      }),
      postSubscriptionsBySubscriptionIdTopupsAndOfferingIdUpfrontPayment:
        build.mutation<
          PostSubscriptionsBySubscriptionIdTopupsAndOfferingIdUpfrontPaymentApiResponse,
          PostSubscriptionsBySubscriptionIdTopupsAndOfferingIdUpfrontPaymentApiArg
        >({
          // Starts an order that is paid first. It returns the same UpfrontPayment type as the
          // roaming packages, so both can share the redirect.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/topups/${encodeURIComponent(String(queryArg.offeringId))}/upfront-payment`,
            method: "POST",
          }),
        }),
      getSubscriptionsBySubscriptionIdUsage: build.query<
        GetSubscriptionsBySubscriptionIdUsageApiResponse,
        GetSubscriptionsBySubscriptionIdUsageApiArg
      >({
        // No period in the path, whereas the next read names one, so this one needs no date from
        // the caller.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/usage`,
        }),
        providesTags: ["Usage"],
      }),
      getSubscriptionsBySubscriptionIdUsageAndYearMonth: build.query<
        GetSubscriptionsBySubscriptionIdUsageAndYearMonthApiResponse,
        GetSubscriptionsBySubscriptionIdUsageAndYearMonthApiArg
      >({
        // Year and month are separate segments without zero padding: March 2024 gives
        // /usage/2024/3, not /usage/2024/03.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/usage/${encodeURIComponent(String(queryArg.year))}/${encodeURIComponent(String(queryArg.month))}`,
        }),
        providesTags: ["Usage"],
      }),
      getSubscriptionsBySubscriptionIdUsageAndYearMonthDetails: build.query<
        GetSubscriptionsBySubscriptionIdUsageAndYearMonthDetailsApiResponse,
        GetSubscriptionsBySubscriptionIdUsageAndYearMonthDetailsApiArg
      >({
        // Single events of the month. The summaries read for the same month groups them by tariff
        // and uses a different item type.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/usage/${encodeURIComponent(String(queryArg.year))}/${encodeURIComponent(String(queryArg.month))}/details`,
        }),
        providesTags: ["Usage"],
      }),
      getSubscriptionsBySubscriptionIdUsageAndYearMonthDetailsAnonymized:
        build.query<
          GetSubscriptionsBySubscriptionIdUsageAndYearMonthDetailsAnonymizedApiResponse,
          GetSubscriptionsBySubscriptionIdUsageAndYearMonthDetailsAnonymizedApiArg
        >({
          // Has the same argument as the ordinary details read, but the reply is untyped, so one
          // can't replace the other in typed code.
          query: (queryArg) => ({
            url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/usage/${encodeURIComponent(String(queryArg.year))}/${encodeURIComponent(String(queryArg.month))}/details/anonymized`,
          }),
          providesTags: ["Usage"],
        }),
      getSubscriptionsBySubscriptionIdUsageAndYearMonthSummaries: build.query<
        GetSubscriptionsBySubscriptionIdUsageAndYearMonthSummariesApiResponse,
        GetSubscriptionsBySubscriptionIdUsageAndYearMonthSummariesApiArg
      >({
        // Condensed figures for the month. Voice is given here as a duration, while the details
        // put the seconds in amount.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/usage/${encodeURIComponent(String(queryArg.year))}/${encodeURIComponent(String(queryArg.month))}/summaries`,
        }),
        providesTags: ["Usage"],
      }),
      getSubscriptionsBySubscriptionIdUsageDatausage: build.query<
        GetSubscriptionsBySubscriptionIdUsageDatausageApiResponse,
        GetSubscriptionsBySubscriptionIdUsageDatausageApiArg
      >({
        // A history over several months in one reply, so a chart needs no request per month.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/usage/datausage`,
        }),
        providesTags: ["Usage"],
      }),
      getSubscriptionsBySubscriptionIdUsageDetails: build.query<
        GetSubscriptionsBySubscriptionIdUsageDetailsApiResponse,
        GetSubscriptionsBySubscriptionIdUsageDetailsApiArg
      >({
        // Details without a named month; the reply has the same type as that for a given month, so
        // one component can show both.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/usage/details`,
        }),
        providesTags: ["Usage"],
      }),
      getSubscriptionsBySubscriptionIdUsageDetailsAnonymized: build.query<
        GetSubscriptionsBySubscriptionIdUsageDetailsAnonymizedApiResponse,
        GetSubscriptionsBySubscriptionIdUsageDetailsAnonymizedApiArg
      >({
        // The variant without a month of the anonymized details, taking just the subscription id.
        query: (queryArg) => ({
          url: `/subscriptions/${encodeURIComponent(String(queryArg))}/usage/details/anonymized`,
        }),
        providesTags: ["Usage"],
      }),
    }),
    overrideExisting: false,
  });
export { injectedRtkApi as enhancedApi };
export type GetSubscriptionsBySubscriptionIdZurezeradaApiResponse =
  /** status 200 OK */ SimBindingInfo | null;
export type GetSubscriptionsBySubscriptionIdZurezeradaApiArg = number;
export type PostSubscriptionsBySubscriptionIdZurezeradaRebindApiResponse =
  unknown;
/**
 * The two parts take different routes: the id goes into the path and the text becomes the body.
 */
export type PostSubscriptionsBySubscriptionIdZurezeradaRebindApiArg = {
  subscriptionId: number;
  systemString: SystemString;
};
export type PostSubscriptionsBySubscriptionIdAddToLoggedInUserApiResponse =
  /** status 200 A code is on its way */ unknown;
export type PostSubscriptionsBySubscriptionIdAddToLoggedInUserApiArg = number;
export type PostSubscriptionsBySubscriptionIdVerifyApiResponse =
  /** status 200 OK */ CodeVerificationResult;
/**
 * The id outside the model is the required one, since it forms the path. Filling in only the
 * optional id inside the model would not compile.
 */
export type PostSubscriptionsBySubscriptionIdVerifyApiArg = {
  subscriptionId: number;
  selfServiceApiBlModelsSubscriptionCodeVerification: SelfServiceApiBlModelsSubscriptionCodeVerification;
};
export type PostSubscriptionsAddByMsisdnApiResponse =
  /** status 200 A code is on its way */ unknown;
export type PostSubscriptionsAddByMsisdnApiArg = string;
export type PostSubscriptionsVerifyByMsisdnApiResponse =
  /** status 200 OK */ CodeVerificationResult;
export type PostSubscriptionsVerifyByMsisdnApiArg = {
  msisdn: string;
  selfServiceApiBlModelsSubscriptionCodeVerification: SelfServiceApiBlModelsSubscriptionCodeVerification;
};
/**
 * Null must be ruled out first; a limit of 0 is a value of its own inside the object.
 */
export type GetSubscriptionsBySubscriptionIdBillshockApiResponse =
  /** status 200 OK */ Billshock | null;
export type GetSubscriptionsBySubscriptionIdBillshockApiArg = number;
export type PutSubscriptionsBySubscriptionIdBillshockPermanentlimitApiResponse =
  unknown;
/**
 * Any number compiles here. The accepted values are in Billshock.validPermanentBillshockValues, so
 * choose from that list.
 */
export type PutSubscriptionsBySubscriptionIdBillshockPermanentlimitApiArg = {
  subscriptionId: number;
  limit: number;
};
export type PutSubscriptionsBySubscriptionIdBillshockTemporarylimitApiResponse =
  unknown;
/**
 * For this limit the list to choose from is validTemporaryBillshockValues, which may differ from
 * the permanent one.
 */
export type PutSubscriptionsBySubscriptionIdBillshockTemporarylimitApiArg = {
  subscriptionId: number;
  limit: number;
};
export type DeleteSubscriptionsBySubscriptionIdBillshockTemporarylimitApiResponse =
  unknown;
export type DeleteSubscriptionsBySubscriptionIdBillshockTemporarylimitApiArg =
  number;
export type GetSubscriptionsBySubscriptionIdZirraApiResponse = unknown;
export type GetSubscriptionsBySubscriptionIdZirraApiArg = number;
export type PostSubscriptionsBySubscriptionIdZirraApiResponse = unknown;
export type PostSubscriptionsBySubscriptionIdZirraApiArg = number;
export type DeleteSubscriptionsBySubscriptionIdZirraApiResponse = unknown;
export type DeleteSubscriptionsBySubscriptionIdZirraApiArg = number;
export type PostSubscriptionsBySubscriptionIdChangeApiResponse = unknown;
/**
 * The subscription is a number but the offering a string, which lets the compiler catch the two
 * being swapped.
 */
export type PostSubscriptionsBySubscriptionIdChangeApiArg = {
  subscriptionId: number;
  offeringId: string;
};
export type GetSubscriptionsBySubscriptionIdChangeOfferingsApiResponse =
  unknown;
export type GetSubscriptionsBySubscriptionIdChangeOfferingsApiArg = number;
export type GetSubscriptionsBySubscriptionIdChangeOfferingsAndOfferingIdApiResponse =
  unknown;
export type GetSubscriptionsBySubscriptionIdChangeOfferingsAndOfferingIdApiArg =
  {
    subscriptionId: number;
    offeringId: string;
  };
export type GetSubscriptionsBySubscriptionIdChangePersonalizedAntiChurnOfferingApiResponse =
  unknown;
export type GetSubscriptionsBySubscriptionIdChangePersonalizedAntiChurnOfferingApiArg =
  number;
export type PutSubscriptionsBySubscriptionIdChangePersonalizedAntiChurnOfferingApiResponse =
  unknown;
export type PutSubscriptionsBySubscriptionIdChangePersonalizedAntiChurnOfferingApiArg =
  number;
export type GetSubscriptionsBySubscriptionIdChangeSubscriptionOfferingAndOfferingIdConsequencesApiResponse =
  unknown;
export type GetSubscriptionsBySubscriptionIdChangeSubscriptionOfferingAndOfferingIdConsequencesApiArg =
  {
    subscriptionId: number;
    offeringId: string;
  };
/**
 * Null and an empty list are both possible, so a page needs the same empty view for the two.
 */
export type GetSubscriptionsBySubscriptionIdChangeSubscriptionOfferingsApiResponse =
  /** status 200 OK */ Offering[] | null;
export type GetSubscriptionsBySubscriptionIdChangeSubscriptionOfferingsApiArg =
  number;
export type GetSubscriptionsBySubscriptionIdChangeSubscriptionOfferingsAndOfferingIdApiResponse =
  /** status 200 OK */ Offering | null;
export type GetSubscriptionsBySubscriptionIdChangeSubscriptionOfferingsAndOfferingIdApiArg =
  {
    subscriptionId: number;
    offeringId: string;
  };
/**
 * Not nullable, unlike the full list, so once loaded it can be mapped straight away; it may still
 * be empty.
 */
export type GetSubscriptionsBySubscriptionIdChangeSubscriptionOfferingsRecommendedApiResponse =
  /** status 200 The plans that suit the subscription best */ Offering[];
export type GetSubscriptionsBySubscriptionIdChangeSubscriptionOfferingsRecommendedApiArg =
  number;
export type GetSubscriptionsBySubscriptionIdChangeTopupsuggestedofferingsApiResponse =
  unknown;
export type GetSubscriptionsBySubscriptionIdChangeTopupsuggestedofferingsApiArg =
  number;
export type GetSubscriptionsBySubscriptionIdChangeTopupsuggestedsubscriptionofferingsApiResponse =
  /** status 200 OK */ Offering[] | null;
export type GetSubscriptionsBySubscriptionIdChangeTopupsuggestedsubscriptionofferingsApiArg =
  number;
export type GetSubscriptionsBySubscriptionIdChangeWarningApiResponse = unknown;
export type GetSubscriptionsBySubscriptionIdChangeWarningApiArg = {
  subscriptionId: number;
  offeringId: string;
};
export type PostSubscriptionsBySubscriptionIdChangeWithupdateduserinfoApiResponse =
  unknown;
/**
 * The model sits beside the ids in the argument but is sent alone, so the ids don't appear in the
 * body.
 */
export type PostSubscriptionsBySubscriptionIdChangeWithupdateduserinfoApiArg = {
  subscriptionId: number;
  offeringId: string;
  selfServiceApiBlModelsUpdateSubscriptionUserViewModel: SelfServiceApiBlModelsUpdateSubscriptionUserViewModel;
};
export type GetSubscriptionsBySubscriptionIdOvrinApiResponse = unknown;
export type GetSubscriptionsBySubscriptionIdOvrinApiArg = number;
export type PostSubscriptionsBySubscriptionIdOvrinApiResponse = unknown;
export type PostSubscriptionsBySubscriptionIdOvrinApiArg = number;
export type DeleteSubscriptionsBySubscriptionIdOvrinApiResponse = unknown;
export type DeleteSubscriptionsBySubscriptionIdOvrinApiArg = number;
export type GetV2SubscriptionsBySubscriptionIdOvrinApiResponse =
  /** status 200 OK */ OvrinSubscriptionService | null;
export type GetV2SubscriptionsBySubscriptionIdOvrinApiArg = number;
/**
 * A string or null, so the text can be shown directly; an empty string is falsy too and counts as
 * missing in a simple truth test.
 */
export type GetSubscriptionsBySubscriptionIdEmojiChangevoicesubscriptioncalloutApiResponse =
  /** status 200 OK */ string | null;
export type GetSubscriptionsBySubscriptionIdEmojiChangevoicesubscriptioncalloutApiArg =
  number;
export type GetSubscriptionsBySubscriptionIdFreevoiceApiResponse =
  /** status 200 OK */ FreeVoiceProduct | null;
export type GetSubscriptionsBySubscriptionIdFreevoiceApiArg = number;
export type PostSubscriptionsBySubscriptionIdFreevoiceApiResponse = unknown;
export type PostSubscriptionsBySubscriptionIdFreevoiceApiArg = number;
export type DeleteSubscriptionsBySubscriptionIdFreevoiceApiResponse = unknown;
export type DeleteSubscriptionsBySubscriptionIdFreevoiceApiArg = number;
export type PostSubscriptionsByDonorSubscriptionIdDatagiftApiResponse = unknown;
/**
 * Both ids are numbers, so only the field names keep giver and receiver apart. A swap compiles and
 * turns the gift around.
 */
export type PostSubscriptionsByDonorSubscriptionIdDatagiftApiArg = {
  donorSubscriptionId: number;
  recipientSubscriptionId: number;
  bytesToGift: number;
};
export type PostSubscriptionsByDonorSubscriptionIdDatagiftAndRecipientMsisdnApiResponse =
  unknown;
/**
 * With the receiver given as a string, giver and receiver can't be confused by type here, unlike
 * in the variant with two ids.
 */
export type PostSubscriptionsByDonorSubscriptionIdDatagiftAndRecipientMsisdnApiArg =
  {
    donorSubscriptionId: number;
    recipientMsisdn: string;
    bytesToGift: number;
  };
export type GetSubscriptionsBySubscriptionIdSubscriptionownercandonatedatatosubscriptionApiResponse =
  /** status 200 OK */ OwnerDonorStatus | null;
export type GetSubscriptionsBySubscriptionIdSubscriptionownercandonatedatatosubscriptionApiArg =
  number;
export type GetSubscriptionsBySubscriptionIdValidgiftdonorApiResponse =
  /** status 200 OK */ GiftDonorStatus | null;
export type GetSubscriptionsBySubscriptionIdValidgiftdonorApiArg = number;
export type GetSubscriptionsBySubscriptionIdValidgiftrecipientApiResponse =
  /** status 200 OK */ GiftRecipientStatus | null;
export type GetSubscriptionsBySubscriptionIdValidgiftrecipientApiArg = number;
export type GetSubscriptionsBySubscriptionIdMessageCountstatusApiResponse =
  unknown;
export type GetSubscriptionsBySubscriptionIdMessageCountstatusApiArg = number;
export type PostSubscriptionsBySubscriptionIdMessageSmsApiResponse = unknown;
export type PostSubscriptionsBySubscriptionIdMessageSmsApiArg = {
  subscriptionId: number;
  selfServiceApiBlModelsSmsModel: SelfServiceApiBlModelsSmsModel;
};
export type PostV2SubscriptionsApiResponse = unknown;
export type PostV2SubscriptionsApiArg = unknown;
export type PostV3SubscriptionsApiResponse = unknown;
export type PostV3SubscriptionsApiArg = unknown;
export type GetSubscriptionOfferingsApiResponse =
  /** status 200 The plans that can be ordered as a new subscription */ Offering[] | null;
export type GetSubscriptionOfferingsApiArg = void;
export type GetShopSubscriptionOfferingsApiResponse =
  /** status 200 The plans that the shop puts forward */ ShopSubscriptionOfferings | null;
export type GetShopSubscriptionOfferingsApiArg = void;
/**
 * Null is possible for the list as a whole, and a date in it may have an empty list of times, so
 * check both before offering a choice.
 */
export type GetAvailableportingdatesApiResponse =
  /** status 200 When a number can be moved here with a new subscription */ AvailablePortingDate[] | null;
export type GetAvailableportingdatesApiArg = boolean;
export type GetSubscriptionOfferingsByOfferingIdApiResponse =
  /** status 200 OK */ Offering | null;
export type GetSubscriptionOfferingsByOfferingIdApiArg = string;
/**
 * Null is a third answer beside true and false. A simple negation treats it as false, so compare
 * with null where not knowing matters.
 */
export type GetWarnAbout2GSunsetByOfferingIdAndSubscriptionUserAgeApiResponse =
  /** status 200 Whether somebody of this age must be told that the 2G network is closed */ boolean | null;
/**
 * The age is a number that the caller has to work out beforehand; a date of birth isn't accepted.
 */
export type GetWarnAbout2GSunsetByOfferingIdAndSubscriptionUserAgeApiArg = {
  offeringId: string;
  subscriptionUserAge: number;
};
export type PostV4SubscriptionsApiResponse = unknown;
export type PostV4SubscriptionsApiArg = unknown;
export type GetSubscriptionsBySubscriptionIdPayasyougoApiResponse =
  /** status 200 OK */ PayAsYouGoStatus | null;
export type GetSubscriptionsBySubscriptionIdPayasyougoApiArg = number;
export type PostSubscriptionsBySubscriptionIdPayasyougoApiResponse = unknown;
export type PostSubscriptionsBySubscriptionIdPayasyougoApiArg = number;
export type DeleteSubscriptionsBySubscriptionIdPayasyougoApiResponse = unknown;
export type DeleteSubscriptionsBySubscriptionIdPayasyougoApiArg = number;
export type GetV2SubscriptionsBySubscriptionIdPortingAvailableportingdatesApiResponse =
  /** status 200 OK */ PortingDates | null;
export type GetV2SubscriptionsBySubscriptionIdPortingAvailableportingdatesApiArg =
  number;
/**
 * The outcome of a request that itself succeeded. The word "temporaryNotPossible" is kept apart
 * from "notPossible", so a message can invite another try only for the first.
 */
export type PostV2SubscriptionsBySubscriptionIdPortingChangeApiResponse =
  /** status 200 OK */ "notPossible" | "temporaryNotPossible" | "accepted";
/**
 * Date and time are wrapped in the model and travel in the body; the id is used for the path only.
 */
export type PostV2SubscriptionsBySubscriptionIdPortingChangeApiArg = {
  subscriptionId: number;
  selfServiceApiBlModelsChangePortingTimeRequest: SelfServiceApiBlModelsChangePortingTimeRequest;
};
/**
 * May be null where the voice packages below are always a list, so the two results need different
 * guards before mapping.
 */
export type GetSubscriptionsBySubscriptionIdDataroamingpackagesApiResponse =
  /** status 200 OK */ DataRoamingPackage[] | null;
export type GetSubscriptionsBySubscriptionIdDataroamingpackagesApiArg = number;
export type GetSubscriptionsBySubscriptionIdDataroamingpackagesAndOfferingIdApiResponse =
  unknown;
/**
 * offeringId is a string, so a package taken from the list needs its numeric id converted: 12
 * becomes "12".
 */
export type GetSubscriptionsBySubscriptionIdDataroamingpackagesAndOfferingIdApiArg =
  {
    subscriptionId: number;
    offeringId: string;
  };
export type PostSubscriptionsBySubscriptionIdDataroamingpackagesAndOfferingIdApiResponse =
  unknown;
export type PostSubscriptionsBySubscriptionIdDataroamingpackagesAndOfferingIdApiArg =
  {
    subscriptionId: number;
    offeringId: string;
  };
/**
 * The object is always there, but the address within it is optional, so success alone doesn't mean
 * there is somewhere to go.
 */
export type PostSubscriptionsBySubscriptionIdDataroamingpackagesAndOfferingIdUpfrontPaymentApiResponse =
  /** status 200 OK */ UpfrontPayment;
export type PostSubscriptionsBySubscriptionIdDataroamingpackagesAndOfferingIdUpfrontPaymentApiArg =
  {
    subscriptionId: number;
    offeringId: string;
  };
/**
 * Null or an object, and the object has its own actionType of "none", so there are two ways of
 * having nothing to do.
 */
export type GetSubscriptionsBySubscriptionIdDataroamingpackagesCheckservicesApiResponse =
  /** status 200 OK */ DataRoamingBarring | null;
export type GetSubscriptionsBySubscriptionIdDataroamingpackagesCheckservicesApiArg =
  number;
export type GetSubscriptionsBySubscriptionIdRoamingpackagesApiResponse =
  /** status 200 OK */ VoiceRoamingPackage[];
export type GetSubscriptionsBySubscriptionIdRoamingpackagesApiArg = number;
export type PostSubscriptionsBySubscriptionIdRoamingpackagesAndProductIdApiResponse =
  unknown;
export type PostSubscriptionsBySubscriptionIdRoamingpackagesAndProductIdApiArg =
  {
    subscriptionId: number;
    productId: string;
  };
export type PostSubscriptionsBySubscriptionIdRoamingpackagesAndProductIdCancelApiResponse =
  unknown;
export type PostSubscriptionsBySubscriptionIdRoamingpackagesAndProductIdCancelApiArg =
  {
    subscriptionId: number;
    productId: string;
  };
export type GetSubscriptionsBySubscriptionIdServicesApiResponse =
  /** status 200 OK */ ServiceCategories | null;
/**
 * When includeClbs is left out, clbsInfo may be missing from the reply; its type allows both
 * undefined and null.
 */
export type GetSubscriptionsBySubscriptionIdServicesApiArg = {
  subscriptionId: number;
  includeClbs?: boolean;
};
export type PostSubscriptionsBySubscriptionIdServicesAndProductIdApiResponse =
  unknown;
/**
 * The shape is the same as for the PUT below, so code that decides between ordering and changing
 * can build the argument once.
 */
export type PostSubscriptionsBySubscriptionIdServicesAndProductIdApiArg = {
  subscriptionId: number;
  productId: string;
  selfServiceApiBlModelsServiceViewModel: SelfServiceApiBlModelsServiceViewModel;
};
export type PutSubscriptionsBySubscriptionIdServicesAndProductIdApiResponse =
  unknown;
export type PutSubscriptionsBySubscriptionIdServicesAndProductIdApiArg = {
  subscriptionId: number;
  productId: string;
  selfServiceApiBlModelsServiceViewModel: SelfServiceApiBlModelsServiceViewModel;
};
export type PostSubscriptionsBySubscriptionIdServicesAndProductIdCancelApiResponse =
  unknown;
export type PostSubscriptionsBySubscriptionIdServicesAndProductIdCancelApiArg =
  {
    subscriptionId: number;
    productId: string;
  };
export type DeleteSubscriptionsBySubscriptionIdServicesAndProductIdCancelApiResponse =
  unknown;
export type DeleteSubscriptionsBySubscriptionIdServicesAndProductIdCancelApiArg =
  {
    subscriptionId: number;
    productId: string;
  };
/**
 * Null has to be handled, since a code that is valid text may still have no service to return.
 */
export type GetSubscriptionsBySubscriptionIdServicesAndSubstitutionCodeApiResponse =
  /** status 200 OK */ ServiceViewModel | null;
export type GetSubscriptionsBySubscriptionIdServicesAndSubstitutionCodeApiArg =
  {
    subscriptionId: number;
    substitutionCode: string;
  };
export type PostSubscriptionsBySubscriptionIdServicesClbsApiResponse = unknown;
export type PostSubscriptionsBySubscriptionIdServicesClbsApiArg = number;
export type DeleteSubscriptionsBySubscriptionIdServicesClbsApiResponse =
  unknown;
export type DeleteSubscriptionsBySubscriptionIdServicesClbsApiArg = number;
export type GetSubscriptionsBySubscriptionIdServicesMutexAndMutexTypeApiResponse =
  /** status 200 OK */ MutexServiceGroup | null;
/**
 * mutexType is free text here and matches the type field of MutexServiceGroup, which is a plain
 * string as well.
 */
export type GetSubscriptionsBySubscriptionIdServicesMutexAndMutexTypeApiArg = {
  subscriptionId: number;
  mutexType: string;
};
export type GetSubscriptionsBySubscriptionIdEsimsApiResponse =
  /** status 200 OK */ ESimInfo[] | null;
export type GetSubscriptionsBySubscriptionIdEsimsApiArg = number;
export type GetSubscriptionsBySubscriptionIdPortingApiResponse = unknown;
export type GetSubscriptionsBySubscriptionIdPortingApiArg = number;
/**
 * The list itself can be null, and several fields of each card can be null or absent too, so
 * guards are needed on both levels.
 */
export type GetSubscriptionsBySubscriptionIdSimcardsApiResponse =
  /** status 200 OK */ SimCardInfo[] | null;
export type GetSubscriptionsBySubscriptionIdSimcardsApiArg = number;
export type GetSubscriptionsBySubscriptionIdSimcardsAndIccCodesApiResponse =
  /** status 200 OK */ SimCardCodes | null;
/**
 * Card and subscription together form the cache key, so the codes of two cards on one subscription
 * are kept apart.
 */
export type GetSubscriptionsBySubscriptionIdSimcardsAndIccCodesApiArg = {
  subscriptionId: number;
  icc: string;
};
export type PostSubscriptionsBySubscriptionIdSimcardsAndIccPortingApiResponse =
  unknown;
/**
 * Card and number are both strings, so only the names guard against swapping the path value and
 * the parameter.
 */
export type PostSubscriptionsBySubscriptionIdSimcardsAndIccPortingApiArg = {
  subscriptionId: number;
  icc: string;
  msisdn: string;
};
export type PostSubscriptionsBySubscriptionIdSimcardsEsimreplacementApiResponse =
  unknown;
export type PostSubscriptionsBySubscriptionIdSimcardsEsimreplacementApiArg =
  number;
export type PostSubscriptionsBySubscriptionIdSimcardsOrderReplacementApiResponse =
  unknown;
export type PostSubscriptionsBySubscriptionIdSimcardsOrderReplacementApiArg =
  number;
export type PostSubscriptionsBySubscriptionIdSimcardsSecondaryEsimreplacementApiResponse =
  unknown;
/**
 * The number is required, as it says which of the cards is meant. The kind is free text, although
 * SecondarySimService lists only two.
 */
export type PostSubscriptionsBySubscriptionIdSimcardsSecondaryEsimreplacementApiArg =
  {
    subscriptionId: number;
    msisdn: string;
    eSimActivationEmailAddress?: string;
    simServiceType?: string;
  };
export type PostV2SubscriptionsBySubscriptionIdSimcardsOrderReplacementApiResponse =
  unknown;
export type PostV2SubscriptionsBySubscriptionIdSimcardsOrderReplacementApiArg =
  {
    subscriptionId: number;
    selfServiceApiModelsOrderReplacementSimRequest: SelfServiceApiModelsOrderReplacementSimRequest;
  };
export type PostV2SimcardsByIccActivateApiResponse = unknown;
/**
 * Two strings with different roles: icc becomes part of the path, msisdn a query parameter.
 */
export type PostV2SimcardsByIccActivateApiArg = {
  icc: string;
  msisdn: string;
};
export type GetSubscriptionsApiResponse = unknown;
export type GetSubscriptionsApiArg = void;
/**
 * Null here means a finished request without a subscription, so it shouldn't be shown as still
 * loading.
 */
export type GetSubscriptionsBySubscriptionIdApiResponse =
  /** status 200 OK */ SubscriptionInfo | null;
export type GetSubscriptionsBySubscriptionIdApiArg = number;
export type DeleteSubscriptionsBySubscriptionIdApiResponse = unknown;
export type DeleteSubscriptionsBySubscriptionIdApiArg = number;
export type GetSubscriptionsBySubscriptionIdAdministratorsApiResponse =
  /** status 200 OK */ Administrator[] | null;
export type GetSubscriptionsBySubscriptionIdAdministratorsApiArg = number;
/**
 * Bare numbers in gigabytes, while Offering.dataVolumeInfo is in bytes. Convert one of them before
 * comparing.
 */
export type GetSubscriptionsBySubscriptionIdAvailabledataplansApiResponse =
  /** status 200 Data sizes of the plans it can change to in GB */ number[] | null;
export type GetSubscriptionsBySubscriptionIdAvailabledataplansApiArg = number;
export type GetSubscriptionsBySubscriptionIdCommitmentperiodApiResponse =
  /** status 200 Last day of the commitment */ string | null;
export type GetSubscriptionsBySubscriptionIdCommitmentperiodApiArg = number;
export type GetSubscriptionsBySubscriptionIdCostsApiResponse =
  /** status 200 OK */ SubscriptionServiceCost[] | null;
export type GetSubscriptionsBySubscriptionIdCostsApiArg = number;
export type GetSubscriptionsBySubscriptionIdCostsSummaryApiResponse = unknown;
export type GetSubscriptionsBySubscriptionIdCostsSummaryApiArg = number;
export type GetSubscriptionsBySubscriptionIdCustomerApiResponse =
  /** status 200 OK */ SubscriptionCustomer | null;
export type GetSubscriptionsBySubscriptionIdCustomerApiArg = number;
export type GetSubscriptionsBySubscriptionIdDetailsApiResponse =
  /** status 200 OK */ SubscriptionDetails | null;
export type GetSubscriptionsBySubscriptionIdDetailsApiArg = number;
export type PostSubscriptionsBySubscriptionIdFreezeApiResponse = unknown;
export type PostSubscriptionsBySubscriptionIdFreezeApiArg = {
  subscriptionId: number;
  validFrom: string;
};
export type GetSubscriptionsBySubscriptionIdGiftinghistoryApiResponse =
  /** status 200 OK */ GiftingHistoryItem[] | null;
export type GetSubscriptionsBySubscriptionIdGiftinghistoryApiArg = number;
export type GetSubscriptionsBySubscriptionIdHasduvureduveveApiResponse =
  unknown;
export type GetSubscriptionsBySubscriptionIdHasduvureduveveApiArg = number;
export type GetSubscriptionsBySubscriptionIdHasmobilbedriftApiResponse =
  unknown;
export type GetSubscriptionsBySubscriptionIdHasmobilbedriftApiArg = number;
export type PostSubscriptionsBySubscriptionIdLostStolenFreezeApiResponse =
  unknown;
export type PostSubscriptionsBySubscriptionIdLostStolenFreezeApiArg = number;
export type PostSubscriptionsBySubscriptionIdLostStolenUnfreezeApiResponse =
  unknown;
export type PostSubscriptionsBySubscriptionIdLostStolenUnfreezeApiArg = number;
export type GetSubscriptionsBySubscriptionIdReceivedgiftshistoryApiResponse =
  /** status 200 OK */ ReceivedGift[] | null;
export type GetSubscriptionsBySubscriptionIdReceivedgiftshistoryApiArg = number;
/**
 * A fee of 0 is a Price object and therefore truthy, so a truth test separates only null from a
 * price, not free from costly.
 */
export type GetSubscriptionsBySubscriptionIdRemainingterminationfeeApiResponse =
  /** status 200 OK */ Price | null;
export type GetSubscriptionsBySubscriptionIdRemainingterminationfeeApiArg =
  number;
export type GetSubscriptionsBySubscriptionIdSecondarySimAvailabilityApiResponse =
  /** status 200 OK */ SecondarySimAvailability | null;
export type GetSubscriptionsBySubscriptionIdSecondarySimAvailabilityApiArg =
  number;
export type GetSubscriptionsBySubscriptionIdSlavesimservicesApiResponse =
  /** status 200 OK */ SecondarySimService[] | null;
export type GetSubscriptionsBySubscriptionIdSlavesimservicesApiArg = number;
export type PostSubscriptionsBySubscriptionIdSlavesimservicesApiResponse =
  unknown;
/**
 * The list of SIMs and the delivery details are nested in the model; the subscription they belong
 * to is named only in the path.
 */
export type PostSubscriptionsBySubscriptionIdSlavesimservicesApiArg = {
  subscriptionId: number;
  selfServiceApiBlModelsOrderSlaveSimServices: SelfServiceApiBlModelsOrderSlaveSimServices;
};
export type DeleteSubscriptionsBySubscriptionIdSlavesimservicesAndServiceIdApiResponse =
  unknown;
export type DeleteSubscriptionsBySubscriptionIdSlavesimservicesAndServiceIdApiArg =
  {
    subscriptionId: number;
    serviceId: string;
  };
export type PutSubscriptionsBySubscriptionIdSorbelsimAndServiceIdApiResponse =
  unknown;
/**
 * The boolean is the new state, not a toggle, so sending the same value twice asks for the same
 * result.
 */
export type PutSubscriptionsBySubscriptionIdSorbelsimAndServiceIdApiArg = {
  subscriptionId: number;
  serviceId: string;
  forwardSms: boolean;
};
export type PostSubscriptionsBySubscriptionIdUnfreezeApiResponse = unknown;
export type PostSubscriptionsBySubscriptionIdUnfreezeApiArg = number;
export type GetSubscriptionsBySubscriptionIdViewableFeaturesApiResponse =
  unknown;
export type GetSubscriptionsBySubscriptionIdViewableFeaturesApiArg = {
  subscriptionId: number;
  context?: string;
};
export type GetSubscriptionsCorepropertiesApiResponse = unknown;
export type GetSubscriptionsCorepropertiesApiArg = void;
export type GetSubscriptionsCorepropertiesBySubscriptionIdApiResponse = unknown;
export type GetSubscriptionsCorepropertiesBySubscriptionIdApiArg = number;
export type PostSubscriptionsMultisubSecondarysimservicesByCustomerIdApiResponse =
  unknown;
/**
 * The one argument in this area keyed by customer. It can't come from a SubscriptionInfo without
 * conversion, because customerNumber there is text.
 */
export type PostSubscriptionsMultisubSecondarysimservicesByCustomerIdApiArg = {
  customerId: number;
  multiSubOrderSecondarySimService: MultiSubOrderSecondarySimService;
};
/**
 * The whole object may be null, and inside it most figures are optional while the totals are
 * required.
 */
export type GetV2SubscriptionsBySubscriptionIdDataquotaApiResponse =
  /** status 200 OK */ SubscriptionDataQuota | null;
export type GetV2SubscriptionsBySubscriptionIdDataquotaApiArg = number;
export type GetSubscriptionsBySubscriptionIdCapabilitiesApiResponse = unknown;
export type GetSubscriptionsBySubscriptionIdCapabilitiesApiArg = number;
export type GetSubscriptionsBySubscriptionIdCapabilitiesAndCapabilityApiResponse =
  /** status 200 OK */ Capability | null;
/**
 * Free text, so names outside the Capability union compile as well.
 */
export type GetSubscriptionsBySubscriptionIdCapabilitiesAndCapabilityApiArg = {
  subscriptionId: number;
  capability: string;
};
export type GetSubscriptionsBySubscriptionIdOfferingsAndOfferingIdCapabilitiesApiResponse =
  unknown;
export type GetSubscriptionsBySubscriptionIdOfferingsAndOfferingIdCapabilitiesApiArg =
  {
    subscriptionId: number;
    offeringId: string;
  };
/**
 * Never null by its type, so an empty list is the way to say that there are no subscriptions.
 */
export type GetV2SubscriptionlistApiResponse =
  /** status 200 OK */ SubscriptionListItem[];
export type GetV2SubscriptionlistApiArg = void;
export type PutSubscriptionsOwnerApiResponse = unknown;
export type PutSubscriptionsOwnerApiArg = unknown;
export type PostSubscriptionsOwnerMbbApiResponse = unknown;
export type PostSubscriptionsOwnerMbbApiArg = void;
export type GetSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdApiResponse =
  /** status 200 OK */ SubscriptionServiceOffering | null;
export type GetSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdApiArg =
  {
    subscriptionId: number;
    subscriptionServiceId: string;
  };
export type GetSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdActivationUrlApiResponse =
  unknown;
export type GetSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdActivationUrlApiArg =
  {
    subscriptionId: number;
    subscriptionServiceId: string;
  };
export type GetSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdActivationViewApiResponse =
  /** status 200 OK */ SubscriptionServiceActivationView | null;
export type GetSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdActivationViewApiArg =
  {
    subscriptionId: number;
    subscriptionServiceId: string;
  };
export type PostSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdOrderOfferingIdApiResponse =
  unknown;
/**
 * Service and offering are both strings, so the field names are the only protection against a
 * swap.
 */
export type PostSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdOrderOfferingIdApiArg =
  {
    subscriptionId: number;
    subscriptionServiceId: string;
    offeringId: string;
  };
export type GetSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdRecoveryUrlApiResponse =
  unknown;
export type GetSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdRecoveryUrlApiArg =
  {
    subscriptionId: number;
    subscriptionServiceId: string;
  };
export type GetSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdViewApiResponse =
  unknown;
export type GetSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdViewApiArg =
  {
    subscriptionId: number;
    subscriptionServiceId: string;
  };
/**
 * Null must be handled before reading the title; once there is an object, title and content are
 * both present.
 */
export type GetV2SubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdViewApiResponse =
  /** status 200 OK */ SubscriptionServiceView | null;
export type GetV2SubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdViewApiArg =
  {
    subscriptionId: number;
    subscriptionServiceId: string;
  };
export type GetSubscriptionsBySubscriptionIdUserApiResponse =
  /** status 200 OK */ SubscriptionUser | null;
export type GetSubscriptionsBySubscriptionIdUserApiArg = number;
export type PutSubscriptionsBySubscriptionIdUserApiResponse = unknown;
export type PutSubscriptionsBySubscriptionIdUserApiArg = {
  subscriptionId: number;
  selfServiceApiBlModelsUpdateSubscriptionUserViewModel: SelfServiceApiBlModelsUpdateSubscriptionUserViewModel;
};
export type PutSubscriptionsBySubscriptionIdUserAddressApiResponse = unknown;
export type PutSubscriptionsBySubscriptionIdUserAddressApiArg = {
  subscriptionId: number;
  selfServiceApiBlModelsAddress: SelfServiceApiBlModelsAddress;
};
/**
 * Null stands for an unknown answer. Code that gives minors extra care shouldn't fold it into
 * false without a decision.
 */
export type GetSubscriptionsBySubscriptionIdUserBelowAge16ApiResponse =
  /** status 200 OK */ boolean | null;
export type GetSubscriptionsBySubscriptionIdUserBelowAge16ApiArg = number;
export type GetSubscriptionsBySubscriptionIdUserHasconnectionApiResponse =
  /** status 200 OK */ boolean | null;
export type GetSubscriptionsBySubscriptionIdUserHasconnectionApiArg = number;
export type PutSubscriptionsBySubscriptionIdUserNameApiResponse = unknown;
/**
 * The name is a single string; there are no separate parts for first and last name in this call.
 */
export type PutSubscriptionsBySubscriptionIdUserNameApiArg = {
  subscriptionId: number;
  systemString: SystemString;
};
export type GetSubscriptionsBySubscriptionIdUserPhonebookApiResponse = unknown;
export type GetSubscriptionsBySubscriptionIdUserPhonebookApiArg = number;
export type PostSubscriptionsBySubscriptionIdUserPhonebookApiResponse = unknown;
/**
 * display is positive: true shows the entry. The v2 user model has hideFromPhoneBook, where true
 * means the reverse.
 */
export type PostSubscriptionsBySubscriptionIdUserPhonebookApiArg = {
  subscriptionId: number;
  display: boolean;
};
/**
 * The two words lead to different messages: after "userWasReset" the person that was sent is not
 * simply stored as the user.
 */
export type PutV2SubscriptionsBySubscriptionIdUserApiResponse =
  /** status 200 OK */ "userDataUpdated" | "userWasReset";
export type PutV2SubscriptionsBySubscriptionIdUserApiArg = {
  subscriptionId: number;
  selfServiceApiBlModelsUpdateSubscriptionUserViewModelV2: SelfServiceApiBlModelsUpdateSubscriptionUserViewModelV2;
};
export type GetV2SubscriptionsBySubscriptionIdUserPhonebookApiResponse =
  /** status 200 OK */ SelfServiceApiBlModelsPhoneBookVisibility | null;
export type GetV2SubscriptionsBySubscriptionIdUserPhonebookApiArg = number;
export type PutV2SubscriptionsBySubscriptionIdUserPhonebookApiResponse =
  unknown;
export type PutV2SubscriptionsBySubscriptionIdUserPhonebookApiArg = {
  subscriptionId: number;
  selfServiceApiBlModelsPhoneBookVisibility: SelfServiceApiBlModelsPhoneBookVisibility;
};
export type GetSubscriptionsBySubscriptionIdTopupsApiResponse =
  /** status 200 OK */ TopUp[] | null;
export type GetSubscriptionsBySubscriptionIdTopupsApiArg = number;
export type GetSubscriptionsBySubscriptionIdTopupsAndOfferingIdApiResponse =
  unknown;
export type GetSubscriptionsBySubscriptionIdTopupsAndOfferingIdApiArg = {
  subscriptionId: number;
  offeringId: string;
};
export type PostSubscriptionsBySubscriptionIdTopupsAndOfferingIdApiResponse =
  unknown;
export type PostSubscriptionsBySubscriptionIdTopupsAndOfferingIdApiArg = {
  subscriptionId: number;
  offeringId: string;
};
/**
 * Upfront payment has a typed reply while the direct order doesn't, because the caller needs the
 * address in it to go on.
 */
export type PostSubscriptionsBySubscriptionIdTopupsAndOfferingIdUpfrontPaymentApiResponse =
  /** status 200 OK */ UpfrontPayment;
export type PostSubscriptionsBySubscriptionIdTopupsAndOfferingIdUpfrontPaymentApiArg =
  {
    subscriptionId: number;
    offeringId: string;
  };
/**
 * Null for the whole month, and each region within it can be missing too, so total up with a
 * default for absent parts.
 */
export type GetSubscriptionsBySubscriptionIdUsageApiResponse =
  /** status 200 OK */ MonthUsage | null;
export type GetSubscriptionsBySubscriptionIdUsageApiArg = number;
export type GetSubscriptionsBySubscriptionIdUsageAndYearMonthApiResponse =
  /** status 200 OK */ MonthUsage | null;
/**
 * All three are numbers, so only their names keep them in order; the query function writes year
 * before month.
 */
export type GetSubscriptionsBySubscriptionIdUsageAndYearMonthApiArg = {
  subscriptionId: number;
  year: number;
  month: number;
};
export type GetSubscriptionsBySubscriptionIdUsageAndYearMonthDetailsApiResponse =
  /** status 200 OK */ UsageDetailList | null;
export type GetSubscriptionsBySubscriptionIdUsageAndYearMonthDetailsApiArg = {
  subscriptionId: number;
  year: number;
  month: number;
};
export type GetSubscriptionsBySubscriptionIdUsageAndYearMonthDetailsAnonymizedApiResponse =
  unknown;
export type GetSubscriptionsBySubscriptionIdUsageAndYearMonthDetailsAnonymizedApiArg =
  {
    subscriptionId: number;
    year: number;
    month: number;
  };
export type GetSubscriptionsBySubscriptionIdUsageAndYearMonthSummariesApiResponse =
  /** status 200 OK */ UsageSummaryList | null;
export type GetSubscriptionsBySubscriptionIdUsageAndYearMonthSummariesApiArg = {
  subscriptionId: number;
  year: number;
  month: number;
};
/**
 * Order carries meaning here: the entry for the current month is the last, so take it from the end
 * and not from a search for the highest month number.
 */
export type GetSubscriptionsBySubscriptionIdUsageDatausageApiResponse =
  /** status 200 The past months with the current one last */ DataUsageMonth[] | null;
export type GetSubscriptionsBySubscriptionIdUsageDatausageApiArg = number;
export type GetSubscriptionsBySubscriptionIdUsageDetailsApiResponse =
  /** status 200 OK */ UsageDetailList | null;
export type GetSubscriptionsBySubscriptionIdUsageDetailsApiArg = number;
export type GetSubscriptionsBySubscriptionIdUsageDetailsAnonymizedApiResponse =
  unknown;
export type GetSubscriptionsBySubscriptionIdUsageDetailsAnonymizedApiArg =
  number;
/**
 * Used for the tiers of a service and therefore lighter than a full Offering: the price and all
 * display texts beyond the name are optional.
 */
export type SubscriptionServiceOfferingItem = {
  id: string;
  name: string;
  description?: string;
  /**
   * Marks the tier in use. When it is absent, treat it as not assigned; the type doesn't limit how
   * many tiers have it set.
   */
  isAssigned?: boolean;
  /**
   * Price sits one level down and the wrapper is optional, so reading it needs optional chaining.
   */
  priceInformation?: {
    price: Price;
  };
  /**
   * Display content kept apart from the product data, so the item still has its id and name when
   * there is no enrichment.
   */
  enrichment?: {
    shortDescription?: string;
    icon?: ThemedImage;
  };
};
/**
 * Describes a service as a whole, while its purchasable steps are in the nested list. It has no
 * price of its own; look for prices in the tiers.
 */
export type SubscriptionServiceOffering = {
  id: string;
  /**
   * Only "tiered" is tied to the nested list, yet the type doesn't enforce it, so check that the
   * list exists even then.
   */
  type: "topup" | "ovrin" | "roamingPackage" | "tiered";
  name: string;
  enrichment?: {
    logo?: ThemedImage;
    shortDescription?: string;
  };
  /** The tiers of a tiered service */
  subscriptionServiceOfferings?: SubscriptionServiceOfferingItem[];
};
/**
 * A generic record: the name says what kind it is, and the value, the properties and the
 * activation id are all optional.
 */
export type Capability = {
  /**
   * "none" is a real value, so the presence of a Capability object doesn't prove that there is
   * one.
   */
  capability: "simBindingAgreement" | "none";
  /**
   * Always text, even if it holds a number or a yes or no, so convert it before calculating or
   * comparing.
   */
  value?: string;
  /**
   * A list of pairs rather than a map, so find an entry by its key. The type doesn't rule out the
   * same key twice.
   */
  properties?: {
    key: string;
    value: string;
  }[];
  /** Id of the offering that comes with it */
  activationId?: string;
};
/**
 * The blocks have no described fields here, so a renderer has to recognise them at run time.
 */
export type RichText = object[];
export type OfferingFeature = {
  content: RichText;
};
/**
 * Texts and pictures for display. Each is optional, so a caller needs the plain name of the
 * Offering as a fallback.
 */
export type OfferingEnrichment = {
  badge?: string;
  name?: string;
  shortDescription?: string;
  description?: RichText;
  callout?: {
    title?: string;
    /**
     * Either a string or a themed pair, so test with typeof before picking the light or dark
     * image.
     */
    graphic?: string | ThemedImage;
    body?: RichText;
  };
  /**
   * Features and limitations share one type and are told apart only by the list they are in.
   */
  features?: OfferingFeature[];
  limitations?: OfferingFeature[];
};
/**
 * A plan that can be chosen, used for new subscriptions, changes and bindings alike. Besides
 * identity and price everything is grouped in optional info objects, so a group that doesn't apply
 * is simply missing.
 */
export type Offering = {
  id: string;
  name: string;
  /**
   * A closed set, so a switch can be checked for completeness. It isn't the same set as
   * SubscriptionInfo.subscriptionType, so the two can't be compared value for value without care.
   */
  offeringType:
    | "regular"
    | "nubo"
    | "varo"
    | "nuboPluss"
    | "tavikPlus"
    | "tavikLite"
    | "nesto"
    | "unlimited"
    | "unlimitedBundle"
    | "tavikJuniorPremium";
  price: Price;
  isRecommended?: boolean;
  /**
   * Both the group and the volume in it are optional, so a missing volume needs its own handling;
   * don't show it as 0 bytes.
   */
  dataVolumeInfo?: {
    dataVolumeInBytes?: number;
    hasRollover?: boolean;
  };
  /**
   * Present where a change of an existing subscription is concerned. canChange has to equal
   * "allowed", since a refusal is also a non-empty and thus truthy string.
   */
  changeInfo?: {
    canChange: Permission;
    /**
     * A date split into numbers. JavaScript's Date counts months from 0, so check the numbering
     * before building one from it.
     */
    earliestNorwegianChangeDate?: TavikDate;
  };
  /**
   * isCampaign decides; the later fee and the length are optional even when it is true.
   */
  campaignInfo?: {
    isCampaign: boolean;
    monthlyFeeAfterCampaign?: Price;
    /**
     * Counted in months, so a value of 6 means six monthly fees before monthlyFeeAfterCampaign
     * takes over.
     */
    campaignPeriodMonths?: number;
  };
  /** What the change ends, and what that costs */
  terminationInfo?: {
    terminationFee?: Price;
    /**
     * A warning for the confirmation step: going through with the change would end that service as
     * well.
     */
    subscriptionChangeWillTerminateOvrin?: boolean;
  };
  eligibilityInfo?: {
    /** 0 or absent when there is none */
    upperAgeLimit?: number;
  };
  /**
   * For plans sold together with services. basePrice is separate from the price of the offering,
   * so don't add it on top without need.
   */
  bundleInfo?: {
    basePrice?: Price;
    /**
     * The included services use the same type as the stand-alone service read, so their tiers can
     * be shown by the same component.
     */
    subscriptionServiceOfferings?: SubscriptionServiceOffering[];
  };
  capabilitiesInfo?: {
    offeringCapabilities?: Capability[];
  };
  /**
   * "none" is a value, so having variantInfo doesn't by itself make the plan a variant.
   */
  variantInfo?: {
    variantType: "none" | "simBindingAgreement";
  };
  enrichment?: OfferingEnrichment;
};
/**
 * Describes the binding of a subscription together with what is needed to renew it: price,
 * discount, the offering to rebind with and whether the user may do it.
 */
export type SimBindingInfo = {
  subscriptionName: string;
  /**
   * Can be absent, null or a date, so a single loose null check is needed before formatting it.
   */
  bindingExpirationDate?: TavikDate | null;
  discount: Price;
  price: Price;
  /**
   * An id of an offering as text, which has the same type as the body of the rebind call.
   */
  rebindOfferingId: string;
  /** The plans to choose from when the current one is no longer sold */
  availableZurezeradaOfferings?: Offering[] | null;
  /**
   * A smaller form of permission than elsewhere in the code: a boolean with an optional reason,
   * not a Permission word, so helpers for Permission don't fit.
   */
  userAction: {
    allowed: boolean;
    cannotReason?: string | null;
  };
};
/**
 * An alias for string and nothing more, so any text is accepted where it is used.
 */
export type SystemString = string;
/**
 * Isn't the declared reply of any endpoint here. It has "ok" among its values although it is named
 * for refusals, so check for that value too.
 */
export type AddSubscriptionRefusal = {
  addSubscriptionResponse:
    "msisdnNotFound" | "msisdnAssigning" | "msisdnNotActive" | "invalid" | "ok";
};
/**
 * The outcome of handing in a code. A wrong or old code is reported in this word, so the request
 * can succeed while the code fails. Only "valid" means that the step is done.
 */
export type CodeVerificationResult = {
  validationStatus: "invalid" | "valid" | "expired" | "numberOfTriesExceeded";
};
/**
 * Serves both verify calls, which is why the number and the id are both optional. The code is
 * text, so leading zeros are kept: "0042" stays four characters.
 */
export type SelfServiceApiBlModelsSubscriptionCodeVerification = {
  msisdn?: string;
  subscriptionId?: number;
  verificationCode: string;
};
/**
 * Holds the two cost limits, whether the temporary one is in force, and the choices for each, so
 * one read is enough to fill the form.
 */
export type Billshock = {
  permanentLimit: number;
  /** 0 when none is set */
  temporaryLimit: number;
  /**
   * Kept apart from the amount, so use this flag to decide which limit counts instead of testing
   * temporaryLimit.
   */
  isTemporaryLimitActive: boolean;
  /**
   * One permission covers both limits; there is no separate one for the temporary limit.
   */
  canChange: Permission;
  /**
   * The two lists are required but may be empty, so a picker must cope with having no choices.
   */
  validPermanentBillshockValues: number[];
  validTemporaryBillshockValues: number[];
};
/**
 * A bare object type: it stops a string or number but checks no fields. The V2 model has them
 * spelt out.
 */
export type SelfServiceApiBlModelsUpdateSubscriptionUserViewModel = object;
/**
 * Both prices are always present, so compare them to see whether there is a discount rather than
 * testing whether originalPrice exists.
 */
export type OvrinPriceInformation = {
  price: Price;
  originalPrice: Price;
  discountEndDate?: TavikDate;
};
/**
 * The service as the subscription has it now, with a state and a permission to cancel. What could
 * be ordered is in the offering type instead.
 */
export type OvrinProduct = {
  subscriptionServiceId: string;
  sanityId: string;
  name: string;
  /**
   * Includes transitional states, so not being "active" doesn't mean it is gone.
   * "activeUntilEndDate" goes together with the optional endDate below.
   */
  productState:
    | "active"
    | "assigning"
    | "updating"
    | "terminating"
    | "terminated"
    | "barred"
    | "activeUntilEndDate"
    | "unknown";
  canCancel: Permission;
  /**
   * Optional whatever the state, so guard it even for a product that is running out.
   */
  endDate?: TavikDate;
  priceInformation: OvrinPriceInformation;
};
/**
 * The service as something that could be ordered. It carries three separate hints about that:
 * compatibility with the plan, permission for the user and a plain flag.
 */
export type OvrinOffering = {
  subscriptionServiceId: string;
  sanityId: string;
  name: string;
  /**
   * Says whether the plan fits, with reasons. It is about the subscription, whereas canOrder is a
   * Permission word.
   */
  compatibility:
    | "available"
    | "notAvailable"
    | "notAvailableDueToSubscriptionSize"
    | "notAvailableDueToNesto"
    | "notAvailableDueToSubscriptionType";
  canOrder: Permission;
  /**
   * A boolean beside canOrder, which is a word; test this one for truth but compare the other with
   * "allowed".
   */
  canBePurchased: boolean;
  /**
   * endDate is text here, while the discount date in the price information is a TavikDate, so they
   * need different formatting.
   */
  campaignInformation?: {
    id: string;
    endDate?: string;
  };
  priceInformation: OvrinPriceInformation;
};
/**
 * Each side can be absent or null independently, so don't take the lack of a product as proof that
 * there is an offering.
 */
export type OvrinSubscriptionService = {
  product?: OvrinProduct | null;
  offering?: OvrinOffering | null;
};
/**
 * Product and order state in one object: status tells where it stands, canOrderOrCancel whether
 * the user may change that.
 */
export type FreeVoiceProduct = {
  id: string;
  name: string;
  description: string;
  /**
   * "assigning" and "terminating" are in-between states, so a plain on or off switch has to decide
   * how to show them.
   */
  status: "inactive" | "active" | "assigning" | "terminated" | "terminating";
  canOrderOrCancel: Permission;
  monthlyFee: Price;
};
/**
 * Contact details accompany the answer but are optional, so a prompt to ask the owner has to work
 * without a name or number.
 */
export type OwnerDonorStatus = {
  canDonate: boolean;
  contactPhone?: string;
  name?: string;
};
/**
 * Gives no reason for a refusal, so a message for the false case can only be a general one.
 */
export type GiftDonorStatus = {
  isValid: boolean;
};
/**
 * An open string rather than a union, so compare with "ok" and treat any other text, including
 * unfamiliar ones, as a refusal.
 */
export type GiftRecipientStatus = {
  /** Only "ok" lets the number receive data */
  giftRecipientValidationStatus: string;
};
export type SelfServiceApiBlModelsSmsModel = object;
/**
 * Heading, pictures and text for one block of plans. The offerings are full Offering objects and
 * can be used in the ordinary order flow.
 */
export type ShopSubscriptionOfferings = {
  image: ThemedImage;
  icon: ThemedImage;
  title: string;
  description: string;
  offerings: Offering[];
};
/**
 * One day with its possible times. The date is text, so parse it before doing any calendar
 * arithmetic.
 */
export type AvailablePortingDate = {
  date: string;
  /** HH:mm */
  availableTimes: string[];
};
/**
 * isActive tells the present state and canBeActivated whether it can be switched on, so the two
 * booleans answer different questions, and the permission adds a third.
 */
export type PayAsYouGoStatus = {
  productName: string;
  isActive: boolean;
  canBeActivated: boolean;
  canOrderOrCancel: Permission;
};
/**
 * The dates come with a verdict, so the caller should look at response first and turn the other
 * words into messages.
 */
export type PortingDates = {
  response:
    | "notAllowed"
    | "missingRole"
    | "subscriptionNotPortingIn"
    | "currentPortingTimeTooCloseInTime"
    | "portingTimeRecentlyChanged"
    | "ok";
  /** Only when the response is "ok" */
  availablePortingDates?: AvailablePortingDate[];
};
/**
 * Date and time are two separate texts, the same split as in AvailablePortingDate, so a chosen
 * pair can be passed on without conversion.
 */
export type SelfServiceApiBlModelsChangePortingTimeRequest = {
  portingDate: string;
  /** HH:mm */
  portingTime: string;
};
/**
 * A package for sale. How much of a bought one is left is described by DataRoamingPackageQuota,
 * which has no id to link the two.
 */
export type DataRoamingPackage = {
  /**
   * A number, although the order and detail calls take offeringId as text: 12 has to be passed as
   * "12".
   */
  id: number;
  name: string;
  price: Price;
  canOrder: Permission;
  /** Names the content of the CMS */
  sanityId?: string | null;
  /**
   * In days, so it can't give an end date without a start; a bought package has activeTo for that.
   */
  validityPeriodInDays: number;
};
/**
 * With no address there is no payment page to open, so a caller has to deal with that case and not
 * just redirect.
 */
export type UpfrontPayment = {
  /** Where to pay */
  paymentUrl?: string;
};
/**
 * Explains what stands in the way of using data abroad and what could be done about it, with a
 * ready text for the button.
 */
export type DataRoamingBarring = {
  /** Markdown */
  description: string;
  actionText: string;
  /**
   * Tells where the button leads. With "none" there is nowhere to go, even though actionText is
   * still a required field.
   */
  actionType: "none" | "services" | "billShock";
};
/**
 * Shared by services, voice packages and SIM cards. "active" is the only word for being in use;
 * the two in-between words mark a change under way.
 */
export type ServiceStatus =
  "inactive" | "active" | "assigning" | "terminated" | "terminating";
/**
 * id is the productId of the order and cancel calls. The name and texts are optional, so a list
 * needs something to fall back on.
 */
export type VoiceRoamingPackage = {
  id: string;
  name?: string;
  productContentDescription?: string;
  /** Markdown */
  description?: string;
  status: ServiceStatus;
  canOrderOrCancel: Permission;
  monthlyFee: Price;
};
/**
 * One service as shown and switched. Three separate permissions cover ordering or cancelling,
 * changing and toggling, so check the one for the action at hand.
 */
export type ServiceViewModel = {
  /**
   * Used as productId in the writes, whereas the read of a single service wants the
   * substitutionCode below.
   */
  id: string;
  substitutionCode: string;
  name: string;
  /** Markdown */
  description?: string;
  status: ServiceStatus;
  canOrderOrCancel: Permission;
  canChange: Permission;
  /**
   * Not the same as canOrderOrCancel: a service may be orderable and still refuse a simple switch.
   */
  canBeToggled: Permission;
  isInCostLimitingBarringServices?: boolean;
  /**
   * An open map of settings whose values may be text, numbers, booleans or null, so check the type
   * of a value before use, and expect undefined for an unknown key.
   */
  attributes?: {
    [key: string]: string | number | boolean | null;
  };
  /**
   * Both fees are optional; a missing one isn't the same as a price of 0, so don't format it
   * without a check.
   */
  monthlyFee?: Price;
  initialFee?: Price;
};
/**
 * The name mutex indicates services that exclude one another, but the type doesn't enforce it:
 * each service still has its own status.
 */
export type MutexServiceGroup = {
  type: string;
  name: string;
  services: ServiceViewModel[];
};
/**
 * Single services and groups are listed separately, so a page that shows a category has to go
 * through both lists.
 */
export type ServiceCategoryRecord = {
  services?: ServiceViewModel[];
  mutexServices?: MutexServiceGroup[];
};
/**
 * A group with one common state, matching the two clbs writes that switch it as a whole.
 */
export type ClbsInfo = {
  title: string;
  isActive: boolean;
  /**
   * A reduced service without permissions or price, so these entries can't be handed to code that
   * expects ServiceViewModel.
   */
  services: {
    id: string;
    name: string;
    status: ServiceStatus;
    /** Markdown */
    description?: string;
  }[];
};
/**
 * Each category can be absent or null, so a loose null check covers both. The names are fixed
 * fields, not a list, so their order on a page is up to the caller.
 */
export type ServiceCategories = {
  mobileServices?: ServiceCategoryRecord | null;
  barringServices?: ServiceCategoryRecord | null;
  additionalServices?: ServiceCategoryRecord | null;
  duvureduveveServices?: ServiceCategoryRecord | null;
  clbsInfo?: ClbsInfo | null;
};
/**
 * Has no declared fields, so a ServiceViewModel from a read can be passed, but so can any other
 * object.
 */
export type SelfServiceApiBlModelsServiceViewModel = object;
/**
 * An eSIM with its code for installing and its state on the device. SimCardInfo can embed the same
 * type.
 */
export type ESimInfo = {
  icc: string;
  activationCode: string;
  simServiceType: "mainSim" | "sorbel" | "extraDataSim";
  /**
   * The state of the profile, a different set from ServiceStatus, so "enabled" here and "active"
   * there must not be mixed.
   */
  status:
    | "notInstalled"
    | "installing"
    | "deleted"
    | "enabled"
    | "failed"
    | "disabled";
};
/**
 * A card of any kind, plastic or eSIM. The eSIM fields are optional even if isEsim is true, and
 * the pin codes can be missing whatever the permission says.
 */
export type SimCardInfo = {
  msisdn: string;
  icc: string;
  /** mainSim, sorbel, extraDataSim, or a kind yet to come */
  simServiceType: string;
  /**
   * Describes the card's service, while esimStatus describes the profile. An eSIM can therefore be
   * active here and still not be installed.
   */
  status: ServiceStatus;
  isEsim: boolean;
  /**
   * Plain text, looser than the status union inside esimInfo, so prefer the latter when it is
   * there.
   */
  esimStatus?: string;
  esimInfo?: ESimInfo | null;
  deviceName?: string | null;
  canViewPinCodes: boolean;
  /**
   * Gives the reason behind the boolean above it, so use the boolean to decide and this one to
   * explain.
   */
  viewPinCodesPermission: Permission;
  /**
   * May be absent or null; the codes read returns both codes as required fields instead. As text
   * they keep their leading zeros.
   */
  pin?: string | null;
  puk?: string | null;
  /**
   * Optional, unlike the permission for the codes, so a missing value must count as not allowed:
   * it isn't equal to "allowed".
   */
  canReplaceOrActivate?: Permission;
  /** An eSIM was activated here a short while ago */
  showReplaceEsimWarning?: boolean;
  /** The service of a secondary SIM */
  serviceId?: string | null;
  isReceiverOfSmsForwardedFromMainSim?: boolean;
};
/**
 * Strings on purpose of form: "0123" as a number would lose its first digit.
 */
export type SimCardCodes = {
  pin: string;
  puk: string;
};
export type SelfServiceApiModelsOrderReplacementSimRequest = object;
/**
 * Not used as a reply type of the endpoints here, and its one field is optional free text, so
 * expect it to be missing.
 */
export type SimActivationRefusal = {
  activateReplacementSimResponse?: string;
};
/**
 * Wider than ServiceStatus because it covers the whole life of a subscription, with pending
 * changes and two kinds of freeze. Only "active" is the plain running state, so anything that
 * tests for it leaves the pending ones out.
 */
export type SubscriptionStatus =
  | "assigning"
  | "invalidStatus"
  | "active"
  | "terminating"
  | "terminated"
  | "changePending"
  | "modifyPending"
  | "terminatePending"
  | "undoTerminatePending"
  | "suspended"
  | "frozen"
  | "lostStolenFrozen"
  | "unknown";
/**
 * The detailed view of one subscription: who it belongs to, what kind it is and what it may do.
 * Much of it recurs in SubscriptionListItem, but fields that are required there, such as the
 * names, are optional here.
 */
export type SubscriptionInfo = {
  id: number;
  msisdn: string;
  name?: string;
  username?: string;
  ownername?: string;
  customerNumber?: string;
  status: SubscriptionStatus;
  /**
   * The product family. It is independent of subscriptionType, which names the plan within it, so
   * check both where a rule depends on the two.
   */
  productType: "voice" | "mbb" | "m2m";
  subscriptionType:
    | "regular"
    | "nesto"
    | "nubo"
    | "varo"
    | "unknown"
    | "tavikPlus"
    | "weekly"
    | "unlimited"
    | "tavikJuniorPremium";
  subscriptionTypeName?: string;
  /**
   * A subscription can be returned and yet not be supported, so look at this flag before offering
   * actions on it.
   */
  isSupportedBySelfService: boolean;
  isBusinessSubscription: boolean;
  /**
   * Owner and user are two flags, so both, one or neither may be true.
   */
  isSubscriptionOwner: boolean;
  isSubscriptionUser: boolean;
  isPrioritySubscription: boolean;
  isSecret?: boolean;
  /**
   * One word for two abilities. Someone who may give has either "donateAndReceive" or
   * "donateOnly", so a check against just one of them misses half the cases.
   */
  rolloverGiftingCapabilities:
    "donateAndReceive" | "donateOnly" | "receiveOnly" | "none";
  isRolloverEnabled?: boolean;
  /**
   * The field states no unit, so find out what it counts before comparing it with the byte figures
   * elsewhere.
   */
  dataPackageSize?: number;
  /** 0 or absent when the plan has none */
  upperAgeLimit?: number;
  /**
   * Optional, and "noQuota" is a value of its own, so an absent field shouldn't be read as having
   * none.
   */
  euDataQuota?: "includedInMainQuota" | "separateQuota" | "noQuota";
  /**
   * Optional booleans: a missing one is falsy and so hides the option when tested for truth.
   */
  canBuyTopUps?: boolean;
  canBuyDataRoamingPackage?: boolean;
  canBeDisplayedInPhoneBook?: boolean;
  ipAddress?: string;
  /**
   * Four combinations of fixed or changing and closed or open net, so testing for a fixed address
   * must cover "static" and "closedNetStatic".
   */
  ipAddressType?: "dynamic" | "static" | "closedNetDynamic" | "closedNetStatic";
  deviceIMEI?: string;
  deviceDescription?: string;
};
/**
 * The name is the only field and is optional, so there is no id to use as a list key.
 */
export type Administrator = {
  name?: string;
};
/**
 * One line of what the subscription costs. Discounts are lines of their own, told apart by
 * category.
 */
export type SubscriptionServiceCost = {
  id: string;
  /** "aboType" is the plan itself, "discount" a discount */
  category: string;
  /**
   * One-time costs stand in the same list as monthly ones, so filter by this before adding up a
   * monthly sum.
   */
  recurrenceType: "monthly" | "oneTime";
  servicePrice: Price;
  productName: string;
  /**
   * Ids of other lines in the list, which lets a discount be shown beneath what it applies to.
   * Absent when a line stands alone.
   */
  relatedServiceCostIds?: string[];
  /** Last day of a discount */
  endDay?: string;
};
/**
 * The one field is optional, so an object can arrive without an address in it.
 */
export type SubscriptionCustomer = {
  legalAddress?: Address;
};
/**
 * A cost line in a simpler form than SubscriptionServiceCost, without an id or a category, so the
 * two need separate rendering.
 */
export type ChangeOwnershipCostItem = {
  name: string;
  price: Price;
  /** monthly or another */
  paymentFrequency: string;
};
/**
 * A commitment that would matter when the subscription changes hands. Everything but the type is
 * optional, so the fee may be unknown even when there is a binding.
 */
export type ChangeOwnershipBinding = {
  /** zurezerada is the annual agreement */
  commitmentType: string;
  /**
   * Arrives either as text or as split numbers, so test with typeof before formatting.
   */
  expirationDate?: string | TavikDate;
  remainingTerminationFee?: Price;
  price?: Price | null;
};
/**
 * Both lists are optional, so reading the first binding has to allow for no list as well as an
 * empty one.
 */
export type SubscriptionDetails = {
  allCosts?: ChangeOwnershipCostItem[];
  /** The first one is the subscription's commitment */
  bindings?: ChangeOwnershipBinding[];
};
/**
 * Holds nothing but the receiver's number, so it can suggest whom to give to again, but it can't
 * show when or how much.
 */
export type GiftingHistoryItem = {
  receiverMsisdn?: string;
};
/**
 * Names the giver and the size of the gift, in contrast to the history of gifts given.
 */
export type ReceivedGift = {
  donorMsisdn: string;
  date: string;
  /** Bytes */
  amount: number;
};
/**
 * The two flags are separate because one kind can still be open when the other is not.
 */
export type SecondarySimAvailability = {
  isSorbelSimAvailable: boolean;
  isDataSimAvailable: boolean;
  /** Why no further SIM can be added */
  secondarySimLimitText?: string | null;
};
/**
 * The service behind a secondary SIM, with fees and permissions. The card itself is a SimCardInfo,
 * linked by serviceId.
 */
export type SecondarySimService = {
  serviceId: string;
  simServiceType: "sorbel" | "extraDataSim";
  name: string;
  monthlyFee: Price;
  initialFee: Price;
  /**
   * Current state of forwarding; the PUT on sorbelsim sets it. canChange is the permission that
   * goes with a change.
   */
  forwardSms: boolean;
  canChange: Permission;
  canOrderOrCancel: Permission;
  status: ServiceStatus;
};
/**
 * Not a declared reply of an endpoint here. response is optional and can also be "ok", so a
 * refusal has to be recognised by the value, with invalidIccs naming the cards at fault.
 */
export type SecondarySimRefusal = {
  response?: "badInput" | "invalidIcc" | "ok";
  invalidIccs?: string[];
};
/**
 * Only the address is required, so labels must work without a customer or contact name.
 */
export type DeliveryInfo = {
  customerName?: string;
  address: Address;
  contactName?: string;
  contactEmail?: string;
};
/**
 * An order for one or more secondary SIMs. The entries describe each card, and the delivery
 * details apply to the order as a whole.
 */
export type SelfServiceApiBlModelsOrderSlaveSimServices = {
  slaveSimServices: {
    /**
     * An open string in the order, although the services that come back have a closed union, so
     * take the value from there.
     */
    simServiceType: string;
    /** Send a card by post */
    orderSim: boolean;
    /** Of a card that the customer has already */
    icc: string | null;
    /**
     * Required for each entry, even for kinds where forwarding may be of no use, so pass false
     * explicitly.
     */
    forwardSms: boolean;
    isEsim: boolean;
    /**
     * Must be given as null when there is no address, since the key itself isn't optional. The
     * same holds for icc.
     */
    eSimActivationEmailAddress: string | null;
  }[];
  /**
   * Can be left out or null, for instance when no entry asks for a card by post.
   */
  deliveryInfo?: DeliveryInfo | null;
};
export type MultiSubOrderSecondarySimService = object;
/**
 * What is left of a package that has been bought, with ready-made flags for its state, so a caller
 * needn't compare dates or amounts itself.
 */
export type DataRoamingPackageQuota = {
  name: string;
  initialRoamingPackageData: number;
  remainingRoamingPackageData: number;
  /**
   * Expired and empty are separate: a package can run out of time with data left, or out of data
   * with time left. Check both before calling it usable.
   */
  isExpired: boolean;
  isEmpty: boolean;
  isSoonExpiring: boolean;
  isLowOnData?: boolean;
  activeTo: string;
};
/**
 * currentSpeedCapInMbps is required even if no cap is active, so look at hasActiveSpeedCap first.
 */
export type SpeedCap = {
  hasActiveSpeedCap: boolean;
  currentSpeedCapInMbps: number;
  speedCapWhenThrottled: number;
};
/**
 * The data balance of a subscription, split by source. The totals are required, and the optional
 * parts explain where they come from, so show a part only when its field is there.
 */
export type SubscriptionDataQuota = {
  totalInitialData: number;
  totalRemainingData: number;
  /**
   * Supplied along with the amounts, so there is no need to divide and no risk of dividing by an
   * initial amount of 0.
   */
  totalRemainingDataPercentage: number;
  totalDataUsage: number;
  /**
   * From here on the sources are listed in pairs where both are known, initial and remaining.
   * Subscription and rollover data have only an initial figure, so their remainder can't be read
   * from this object.
   */
  initialSubscriptionData?: number;
  initialRolloverData?: number;
  initialTopupData?: number;
  remainingTopupData?: number;
  initialReceivedGiftedData?: number;
  remainingReceivedGiftedData?: number;
  remainingGiftableData?: number;
  /**
   * Tells whether the EU figures deserve their own bar. The amounts may be present without it, so
   * decide by this flag and not by the numbers.
   */
  showEuDataSeparately?: boolean;
  initialEuData?: number;
  remainingEuData?: number;
  /**
   * Works like the EU flag, but this part reports consumption and not a remainder: with 10
   * initially and 4 consumed, 6 are left.
   */
  showOffNetDataSeparately?: boolean;
  initialOffNetData?: number;
  consumedOffNetData?: number;
  /**
   * A second initial figure beside initialOffNetData. Keep the two apart and don't add them
   * together.
   */
  fakeInitialOffNetData?: number;
  initialOvrinData?: number;
  remainingOvrinData?: number;
  initialRoamingSms?: number;
  remainingRoamingSms?: number;
  initialRoamingVoiceMinutes?: number;
  remainingRoamingVoiceMinutes?: number;
  hasRoamingPackage?: boolean;
  dataRoamingPackages?: DataRoamingPackageQuota[];
  /**
   * Optional as a whole, so a missing object means that nothing is known of a cap, not that the
   * cap is 0.
   */
  speedCap?: SpeedCap;
};
/**
 * A short form of a service for icons in the list: on or off and perhaps a tier, without price or
 * permissions.
 */
export type SubscriptionListService = {
  id: string;
  name: string;
  icon?: ThemedImage;
  isActive: boolean;
  tier?: string;
};
/**
 * Domestic and foreign costs as separate prices; there is no total, so a caller has to add the two
 * up.
 */
export type UsageCostSums = {
  domesticUsageCostSum: Price;
  internationalUsageCostSum: Price;
};
/**
 * One row of the subscription list with everything it needs: identity, roles, data balance and
 * services. The balance fields have the names used in SubscriptionDataQuota, so display code can
 * be shared by both.
 */
export type SubscriptionListItem = {
  id: number;
  msisdn: string;
  /** The plan's name */
  name: string;
  username: string;
  ownername: string;
  customerNumber?: string;
  status: SubscriptionStatus;
  productType: "voice" | "mbb" | "m2m";
  subscriptionType:
    | "regular"
    | "nesto"
    | "nubo"
    | "varo"
    | "unknown"
    | "tavikPlus"
    | "weekly"
    | "unlimited"
    | "tavikJuniorPremium";
  subscriptionTypeName?: string;
  isSupportedBySelfService: boolean;
  isBusinessSubscription: boolean;
  isSubscriptionOwner: boolean;
  isSubscriptionUser: boolean;
  isPrioritySubscription: boolean;
  /**
   * Required here but optional in SubscriptionInfo, so code that handles both has to treat a
   * missing value as false itself.
   */
  isSecret: boolean;
  /**
   * A convenience beside the detailed status; it is optional, so status is the more dependable
   * field to branch on.
   */
  isActive?: boolean;
  activeFrom?: string;
  activationDate?: string;
  portingTimeUtc?: string;
  subscriptionEndDate?: string;
  dataPackageSize?: number;
  isRolloverEnabled?: boolean;
  hasOvrin?: boolean;
  /** 0 or absent when the plan has none */
  upperAgeLimit?: number;
  rolloverGiftingCapabilities:
    "donateAndReceive" | "donateOnly" | "receiveOnly" | "none";
  /**
   * Explains refusals with its own set of words, which isn't the Permission type: the positive
   * value is "eligible", so a check against "allowed" would never match.
   */
  esimReplacementEligibility:
    | "eligible"
    | "missingUserRole"
    | "unsupportedProductType"
    | "invalidSubscriptionStatus"
    | "cannotChangePrioritySubscription"
    | "cannotChangeSharedSubscription";
  /**
   * The row is returned even when its usage couldn't be fetched. Look at this and the next flag
   * before showing figures, because a 0 may then only fill the required field.
   */
  usageLookupFailed: boolean;
  dataLookupFailed: boolean;
  /**
   * Required numbers, so they exist even if dataLookupFailed is true; without checking that flag a
   * failed lookup could look like an empty quota.
   */
  totalInitialData: number;
  totalRemainingData: number;
  totalRemainingDataPercentage: number;
  totalDataUsage: number;
  showEuDataSeparately?: boolean;
  initialEuData?: number;
  remainingEuData?: number;
  showOffNetDataSeparately?: boolean;
  initialOffNetData?: number;
  consumedOffNetData?: number;
  fakeInitialOffNetData?: number;
  remainingReceivedGiftedData?: number;
  remainingGiftableData?: number;
  initialTopupData?: number;
  remainingTopupData?: number;
  initialOvrinData?: number;
  remainingOvrinData?: number;
  speedCap?: SpeedCap;
  /**
   * Days and hours are two optional fields for the same moment. The type doesn't say whether they
   * add up, so show one of them rather than a sum.
   */
  daysUntilNextDataCycle?: number;
  hoursUntilNextDataCycle?: number;
  hasRoamingPackage?: boolean;
  dataRoamingPackages?: DataRoamingPackageQuota[];
  services?: SubscriptionListService[];
  usageCostSumsForCurrentMonth?: UsageCostSums;
  isWhitelistActive?: boolean;
};
/**
 * What to show after or during activation. type decides on the form of the page, so both values
 * need a layout.
 */
export type SubscriptionServiceActivationView = {
  type: "result" | "fullscreen";
  title: string;
  content: RichText;
  icon?: ThemedImage;
};
/**
 * The plain content page of a service: a title and rich text, without the icon and type of the
 * activation view.
 */
export type SubscriptionServiceView = {
  title: string;
  content: RichText;
};
/**
 * Date of birth may be absent or null and the address absent, while the V2 update model requires
 * both, so a form must fill the gaps before saving.
 */
export type SubscriptionUser = {
  name: string;
  dateOfBirth?: string | null;
  address?: Address;
};
/**
 * Three levels and not a boolean: "addressHidden" keeps the entry listed without the address. Code
 * that maps this to shown or hidden has to decide where that one belongs.
 */
export type SelfServiceApiBlModelsPhoneBookVisibility =
  "visible" | "addressHidden" | "hidden";
/**
 * A full replacement of the user data: apart from the visibility every field is required, so start
 * from the present values and change what is needed.
 */
export type SelfServiceApiBlModelsUpdateSubscriptionUserViewModelV2 = {
  name: string;
  dateOfBirth: string;
  address: Address;
  /**
   * Stands next to phoneBookVisibility and covers only two of its three levels, so set the two so
   * that they agree.
   */
  hideFromPhoneBook: boolean;
  /** Missing for subscriptions that can't be listed */
  phoneBookVisibility?: SelfServiceApiBlModelsPhoneBookVisibility;
  /**
   * For a subscription used by a device and not by a human. Name, date of birth and address are
   * still required by the type when it is true.
   */
  subscriptionIsNotAPerson: boolean;
};
/**
 * One purchasable top-up. It has just a one-time fee and no amount of data as a field, so the name
 * has to tell the size.
 */
export type TopUp = {
  id: string;
  name: string;
  canOrder: Permission;
  initialFee: Price;
};
/**
 * Only the total for the region; the lines behind it come from the details and summaries reads.
 */
export type RegionUsage = {
  categoryTotalPrice: Price;
};
/**
 * Either region may be missing, so adding up the month needs a default of 0 for an absent one.
 */
export type MonthUsage = {
  domestic?: RegionUsage;
  international?: RegionUsage;
};
/**
 * A single event. The meaning of amount depends on the list it comes from: 120 is two minutes in
 * the voice list but 120 bytes in the data list.
 */
export type UsageDetailItem = {
  callTime: string;
  /** Data: bytes; voice: seconds; services: number of purchases */
  amount: number;
  tariffDescription: string;
  usagePrice: Price;
  destination?: string;
  /**
   * Company and product are filled in apart from each other, so one may be present without the
   * other.
   */
  cpaCompany?: string;
  cpaProduct?: string;
};
/**
 * The same item type is used in all four lists, so an item that is taken out of its list loses the
 * unit of its amount. Keep the kind with it.
 */
export type UsageDetails = {
  data?: UsageDetailItem[];
  voice?: UsageDetailItem[];
  smsAndMms?: UsageDetailItem[];
  services?: UsageDetailItem[];
};
/**
 * Two levels of optional fields: a region can be missing, and so can each list within it, so
 * default to an empty list at both.
 */
export type UsageDetailList = {
  domestic?: UsageDetails;
  international?: UsageDetails;
};
/**
 * One line per tariff instead of per event. The size is in amount or in duration depending on the
 * kind, so an item may lack either of them.
 */
export type UsageSummaryItem = {
  tariffDescription: string;
  usagePrice: Price;
  /** Data: bytes; services: number of purchases */
  amount?: number;
  /** Voice: seconds */
  duration?: number;
};
/**
 * The last list is called service here but services in UsageDetails, so code that loops over the
 * names must not share one set of keys for both types.
 */
export type UsageSummaries = {
  data?: UsageSummaryItem[];
  voice?: UsageSummaryItem[];
  smsAndMms?: UsageSummaryItem[];
  service?: UsageSummaryItem[];
};
/**
 * Mirrors the structure of UsageDetailList, with the summarised items in place of single events.
 */
export type UsageSummaryList = {
  domestic?: UsageSummaries;
  international?: UsageSummaries;
};
/**
 * One column of the usage history, in gigabytes, while the quota and gift types mostly work in
 * bytes. The parts are separate numbers without a total.
 */
export type DataUsageMonth = {
  /**
   * There is no year, so months can't be sorted by number: a list of 11, 12, 1 is in the right
   * order, and sorting would put January first.
   */
  month: number;
  onNetUsageInGb: number;
  offNetUsageInGb: number;
  euUsageInGb: number;
  giftedDataInGb: number;
};
/**
 * Takes the generated hooks off the api under names that follow from the endpoints, with use in
 * front and Query or Mutation behind. Query hooks fetch when a component mounts; mutation hooks
 * return a trigger that has to be called. A new endpoint has to be added here as well before its
 * hook can be imported.
 */
export const {
  useGetSubscriptionsBySubscriptionIdZurezeradaQuery,
  usePostSubscriptionsBySubscriptionIdZurezeradaRebindMutation,
  usePostSubscriptionsBySubscriptionIdAddToLoggedInUserMutation,
  usePostSubscriptionsBySubscriptionIdVerifyMutation,
  usePostSubscriptionsAddByMsisdnMutation,
  usePostSubscriptionsVerifyByMsisdnMutation,
  useGetSubscriptionsBySubscriptionIdBillshockQuery,
  usePutSubscriptionsBySubscriptionIdBillshockPermanentlimitMutation,
  usePutSubscriptionsBySubscriptionIdBillshockTemporarylimitMutation,
  useDeleteSubscriptionsBySubscriptionIdBillshockTemporarylimitMutation,
  useGetSubscriptionsBySubscriptionIdZirraQuery,
  usePostSubscriptionsBySubscriptionIdZirraMutation,
  useDeleteSubscriptionsBySubscriptionIdZirraMutation,
  usePostSubscriptionsBySubscriptionIdChangeMutation,
  useGetSubscriptionsBySubscriptionIdChangeOfferingsQuery,
  useGetSubscriptionsBySubscriptionIdChangeOfferingsAndOfferingIdQuery,
  useGetSubscriptionsBySubscriptionIdChangePersonalizedAntiChurnOfferingQuery,
  usePutSubscriptionsBySubscriptionIdChangePersonalizedAntiChurnOfferingMutation,
  useGetSubscriptionsBySubscriptionIdChangeSubscriptionOfferingAndOfferingIdConsequencesQuery,
  useGetSubscriptionsBySubscriptionIdChangeSubscriptionOfferingsQuery,
  useGetSubscriptionsBySubscriptionIdChangeSubscriptionOfferingsAndOfferingIdQuery,
  useGetSubscriptionsBySubscriptionIdChangeSubscriptionOfferingsRecommendedQuery,
  useGetSubscriptionsBySubscriptionIdChangeTopupsuggestedofferingsQuery,
  useGetSubscriptionsBySubscriptionIdChangeTopupsuggestedsubscriptionofferingsQuery,
  useGetSubscriptionsBySubscriptionIdChangeWarningQuery,
  usePostSubscriptionsBySubscriptionIdChangeWithupdateduserinfoMutation,
  useGetSubscriptionsBySubscriptionIdOvrinQuery,
  usePostSubscriptionsBySubscriptionIdOvrinMutation,
  useDeleteSubscriptionsBySubscriptionIdOvrinMutation,
  useGetV2SubscriptionsBySubscriptionIdOvrinQuery,
  useGetSubscriptionsBySubscriptionIdEmojiChangevoicesubscriptioncalloutQuery,
  useGetSubscriptionsBySubscriptionIdFreevoiceQuery,
  usePostSubscriptionsBySubscriptionIdFreevoiceMutation,
  useDeleteSubscriptionsBySubscriptionIdFreevoiceMutation,
  usePostSubscriptionsByDonorSubscriptionIdDatagiftMutation,
  usePostSubscriptionsByDonorSubscriptionIdDatagiftAndRecipientMsisdnMutation,
  useGetSubscriptionsBySubscriptionIdSubscriptionownercandonatedatatosubscriptionQuery,
  useGetSubscriptionsBySubscriptionIdValidgiftdonorQuery,
  useGetSubscriptionsBySubscriptionIdValidgiftrecipientQuery,
  useGetSubscriptionsBySubscriptionIdMessageCountstatusQuery,
  usePostSubscriptionsBySubscriptionIdMessageSmsMutation,
  usePostV2SubscriptionsMutation,
  usePostV3SubscriptionsMutation,
  useGetSubscriptionOfferingsQuery,
  useGetShopSubscriptionOfferingsQuery,
  useGetAvailableportingdatesQuery,
  useGetSubscriptionOfferingsByOfferingIdQuery,
  useGetWarnAbout2GSunsetByOfferingIdAndSubscriptionUserAgeQuery,
  usePostV4SubscriptionsMutation,
  useGetSubscriptionsBySubscriptionIdPayasyougoQuery,
  usePostSubscriptionsBySubscriptionIdPayasyougoMutation,
  useDeleteSubscriptionsBySubscriptionIdPayasyougoMutation,
  useGetV2SubscriptionsBySubscriptionIdPortingAvailableportingdatesQuery,
  usePostV2SubscriptionsBySubscriptionIdPortingChangeMutation,
  useGetSubscriptionsBySubscriptionIdDataroamingpackagesQuery,
  useGetSubscriptionsBySubscriptionIdDataroamingpackagesAndOfferingIdQuery,
  usePostSubscriptionsBySubscriptionIdDataroamingpackagesAndOfferingIdMutation,
  usePostSubscriptionsBySubscriptionIdDataroamingpackagesAndOfferingIdUpfrontPaymentMutation,
  useGetSubscriptionsBySubscriptionIdDataroamingpackagesCheckservicesQuery,
  useGetSubscriptionsBySubscriptionIdRoamingpackagesQuery,
  usePostSubscriptionsBySubscriptionIdRoamingpackagesAndProductIdMutation,
  usePostSubscriptionsBySubscriptionIdRoamingpackagesAndProductIdCancelMutation,
  useGetSubscriptionsBySubscriptionIdServicesQuery,
  usePostSubscriptionsBySubscriptionIdServicesAndProductIdMutation,
  usePutSubscriptionsBySubscriptionIdServicesAndProductIdMutation,
  usePostSubscriptionsBySubscriptionIdServicesAndProductIdCancelMutation,
  useDeleteSubscriptionsBySubscriptionIdServicesAndProductIdCancelMutation,
  useGetSubscriptionsBySubscriptionIdServicesAndSubstitutionCodeQuery,
  usePostSubscriptionsBySubscriptionIdServicesClbsMutation,
  useDeleteSubscriptionsBySubscriptionIdServicesClbsMutation,
  useGetSubscriptionsBySubscriptionIdServicesMutexAndMutexTypeQuery,
  useGetSubscriptionsBySubscriptionIdEsimsQuery,
  useGetSubscriptionsBySubscriptionIdPortingQuery,
  useGetSubscriptionsBySubscriptionIdSimcardsQuery,
  useGetSubscriptionsBySubscriptionIdSimcardsAndIccCodesQuery,
  usePostSubscriptionsBySubscriptionIdSimcardsAndIccPortingMutation,
  usePostSubscriptionsBySubscriptionIdSimcardsEsimreplacementMutation,
  usePostSubscriptionsBySubscriptionIdSimcardsOrderReplacementMutation,
  usePostSubscriptionsBySubscriptionIdSimcardsSecondaryEsimreplacementMutation,
  usePostV2SubscriptionsBySubscriptionIdSimcardsOrderReplacementMutation,
  usePostV2SimcardsByIccActivateMutation,
  useGetSubscriptionsQuery,
  useGetSubscriptionsBySubscriptionIdQuery,
  useDeleteSubscriptionsBySubscriptionIdMutation,
  useGetSubscriptionsBySubscriptionIdAdministratorsQuery,
  useGetSubscriptionsBySubscriptionIdAvailabledataplansQuery,
  useGetSubscriptionsBySubscriptionIdCommitmentperiodQuery,
  useGetSubscriptionsBySubscriptionIdCostsQuery,
  useGetSubscriptionsBySubscriptionIdCostsSummaryQuery,
  useGetSubscriptionsBySubscriptionIdCustomerQuery,
  useGetSubscriptionsBySubscriptionIdDetailsQuery,
  usePostSubscriptionsBySubscriptionIdFreezeMutation,
  useGetSubscriptionsBySubscriptionIdGiftinghistoryQuery,
  useGetSubscriptionsBySubscriptionIdHasduvureduveveQuery,
  useGetSubscriptionsBySubscriptionIdHasmobilbedriftQuery,
  usePostSubscriptionsBySubscriptionIdLostStolenFreezeMutation,
  usePostSubscriptionsBySubscriptionIdLostStolenUnfreezeMutation,
  useGetSubscriptionsBySubscriptionIdReceivedgiftshistoryQuery,
  useGetSubscriptionsBySubscriptionIdRemainingterminationfeeQuery,
  useGetSubscriptionsBySubscriptionIdSecondarySimAvailabilityQuery,
  useGetSubscriptionsBySubscriptionIdSlavesimservicesQuery,
  usePostSubscriptionsBySubscriptionIdSlavesimservicesMutation,
  useDeleteSubscriptionsBySubscriptionIdSlavesimservicesAndServiceIdMutation,
  usePutSubscriptionsBySubscriptionIdSorbelsimAndServiceIdMutation,
  usePostSubscriptionsBySubscriptionIdUnfreezeMutation,
  useGetSubscriptionsBySubscriptionIdViewableFeaturesQuery,
  useGetSubscriptionsCorepropertiesQuery,
  useGetSubscriptionsCorepropertiesBySubscriptionIdQuery,
  usePostSubscriptionsMultisubSecondarysimservicesByCustomerIdMutation,
  useGetV2SubscriptionsBySubscriptionIdDataquotaQuery,
  useGetSubscriptionsBySubscriptionIdCapabilitiesQuery,
  useGetSubscriptionsBySubscriptionIdCapabilitiesAndCapabilityQuery,
  useGetSubscriptionsBySubscriptionIdOfferingsAndOfferingIdCapabilitiesQuery,
  useGetV2SubscriptionlistQuery,
  usePutSubscriptionsOwnerMutation,
  usePostSubscriptionsOwnerMbbMutation,
  useGetSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdQuery,
  useGetSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdActivationUrlQuery,
  useGetSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdActivationViewQuery,
  usePostSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdOrderOfferingIdMutation,
  useGetSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdRecoveryUrlQuery,
  useGetSubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdViewQuery,
  useGetV2SubscriptionsBySubscriptionIdSubscriptionServicesAndSubscriptionServiceIdViewQuery,
  useGetSubscriptionsBySubscriptionIdUserQuery,
  usePutSubscriptionsBySubscriptionIdUserMutation,
  usePutSubscriptionsBySubscriptionIdUserAddressMutation,
  useGetSubscriptionsBySubscriptionIdUserBelowAge16Query,
  useGetSubscriptionsBySubscriptionIdUserHasconnectionQuery,
  usePutSubscriptionsBySubscriptionIdUserNameMutation,
  useGetSubscriptionsBySubscriptionIdUserPhonebookQuery,
  usePostSubscriptionsBySubscriptionIdUserPhonebookMutation,
  usePutV2SubscriptionsBySubscriptionIdUserMutation,
  useGetV2SubscriptionsBySubscriptionIdUserPhonebookQuery,
  usePutV2SubscriptionsBySubscriptionIdUserPhonebookMutation,
  useGetSubscriptionsBySubscriptionIdTopupsQuery,
  useGetSubscriptionsBySubscriptionIdTopupsAndOfferingIdQuery,
  usePostSubscriptionsBySubscriptionIdTopupsAndOfferingIdMutation,
  usePostSubscriptionsBySubscriptionIdTopupsAndOfferingIdUpfrontPaymentMutation,
  useGetSubscriptionsBySubscriptionIdUsageQuery,
  useGetSubscriptionsBySubscriptionIdUsageAndYearMonthQuery,
  useGetSubscriptionsBySubscriptionIdUsageAndYearMonthDetailsQuery,
  useGetSubscriptionsBySubscriptionIdUsageAndYearMonthDetailsAnonymizedQuery,
  useGetSubscriptionsBySubscriptionIdUsageAndYearMonthSummariesQuery,
  useGetSubscriptionsBySubscriptionIdUsageDatausageQuery,
  useGetSubscriptionsBySubscriptionIdUsageDetailsQuery,
  useGetSubscriptionsBySubscriptionIdUsageDetailsAnonymizedQuery,
} = injectedRtkApi;
