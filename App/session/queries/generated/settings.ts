/*
 * Adds the settings calls to the shared selfServiceApi: language, chat, nicknames, display order,
 * and per-subscription settings such as emoji and voice whitelist. Reads are cached under the
 * single "Settings" tag, whichever subscription they concern. Writes for one subscription take an
 * object that the query function splits, with the ids going into the path and the model into the
 * body. The mutations declare no tags to invalidate, so these definitions alone leave cached reads
 * as they were after a write.
 */
import { selfServiceApi as api } from "../endpointApi";
export const addTagTypes = ["Settings"] as const;
const injectedRtkApi = api
  .enhanceEndpoints({
    addTagTypes,
  })
  .injectEndpoints({
    endpoints: (build) => ({
      getSettings: build.query<GetSettingsApiResponse, GetSettingsApiArg>({
        // Returns the settings of the whole user, including a list with an entry per subscription,
        // so it overlaps with the read by subscription id further down.
        query: () => ({ url: `/settings` }),
        providesTags: ["Settings"],
      }),
      getSettingsCustomerservicechat: build.query<
        GetSettingsCustomerservicechatApiResponse,
        GetSettingsCustomerservicechatApiArg
      >({
        query: () => ({ url: `/settings/customerservicechat` }),
        providesTags: ["Settings"],
      }),
      putSettingsCustomerservicechat: build.mutation<
        PutSettingsCustomerservicechatApiResponse,
        PutSettingsCustomerservicechatApiArg
      >({
        // A PUT without a body: the new restoreId is a query parameter, and it is undefined when
        // the caller passes nothing.
        query: (queryArg) => ({
          url: `/settings/customerservicechat`,
          method: "PUT",
          params: {
            restoreId: queryArg,
          },
        }),
      }),
      postSettingsLanguage: build.mutation<
        PostSettingsLanguageApiResponse,
        PostSettingsLanguageApiArg
      >({
        // The locale is a query parameter of a POST. Its type is any string, wider than the two
        // values that UserSettings.locale can hold.
        query: (queryArg) => ({
          url: `/settings/language`,
          method: "POST",
          params: {
            localeIdentifier: queryArg,
          },
        }),
      }),
      getSettingsSimnicknames: build.query<
        GetSettingsSimnicknamesApiResponse,
        GetSettingsSimnicknamesApiArg
      >({
        query: () => ({ url: `/settings/simnicknames` }),
        providesTags: ["Settings"],
      }),
      postSettingsSimnicknames: build.mutation<
        PostSettingsSimnicknamesApiResponse,
        PostSettingsSimnicknamesApiArg
      >({
        // Sends one nickname per call, although the read on the same path returns the whole list.
        query: (queryArg) => ({
          url: `/settings/simnicknames`,
          method: "POST",
          body: queryArg,
        }),
      }),
      postSettingsSubscriptionorder: build.mutation<
        PostSettingsSubscriptionorderApiResponse,
        PostSettingsSubscriptionorderApiArg
      >({
        // The body is the array itself, not an object around it, so several positions can be sent
        // in one request.
        query: (queryArg) => ({
          url: `/settings/subscriptionorder`,
          method: "POST",
          body: queryArg,
        }),
      }),
      getSettingsSubscriptionsBySubscriptionId: build.query<
        GetSettingsSubscriptionsBySubscriptionIdApiResponse,
        GetSettingsSubscriptionsBySubscriptionIdApiArg
      >({
        // Each subscription id has its own cache entry, but all of them carry the same general
        // tag.
        query: (queryArg) => ({
          url: `/settings/subscriptions/${encodeURIComponent(String(queryArg))}`,
        }),
        providesTags: ["Settings"],
      }),
      postSettingsSubscriptionsBySubscriptionIdCardsetup: build.mutation<
        PostSettingsSubscriptionsBySubscriptionIdCardsetupApiResponse,
        PostSettingsSubscriptionsBySubscriptionIdCardsetupApiArg
      >({
        // Only the nested setup is sent as the body; the subscriptionId beside it is used for the
        // path and isn't repeated.
        query: (queryArg) => ({
          url: `/settings/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/cardsetup`,
          method: "POST",
          body: queryArg.subscriptionCardSetup,
        }),
      }),
      postSettingsSubscriptionsBySubscriptionIdEmoji: build.mutation<
        PostSettingsSubscriptionsBySubscriptionIdEmojiApiResponse,
        PostSettingsSubscriptionsBySubscriptionIdEmojiApiArg
      >({
        // The long property name is just the wrapper in the argument. What is sent is its value,
        // an object with an emoji field.
        query: (queryArg) => ({
          url: `/settings/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/emoji`,
          method: "POST",
          body: queryArg.selfServiceApiBlModelsSetSubscriptionEmoji,
        }),
      }),
      postSettingsSubscriptionsBySubscriptionIdNickname: build.mutation<
        PostSettingsSubscriptionsBySubscriptionIdNicknameApiResponse,
        PostSettingsSubscriptionsBySubscriptionIdNicknameApiArg
      >({
        // The body is an object even when the nickname is null, so null reaches the request as an
        // explicit value.
        query: (queryArg) => ({
          url: `/settings/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/nickname`,
          method: "POST",
          body: queryArg.selfServiceApiBlModelsSetSubscriptionNickname,
        }),
      }),
      getSettingsSubscriptionsBySubscriptionIdVoicewhitelist: build.query<
        GetSettingsSubscriptionsBySubscriptionIdVoicewhitelistApiResponse,
        GetSettingsSubscriptionsBySubscriptionIdVoicewhitelistApiArg
      >({
        // Takes the bare subscription id, whereas the POST on the same path needs an object
        // because it also carries the numbers.
        query: (queryArg) => ({
          url: `/settings/subscriptions/${encodeURIComponent(String(queryArg))}/voicewhitelist`,
        }),
        providesTags: ["Settings"],
      }),
      postSettingsSubscriptionsBySubscriptionIdVoicewhitelist: build.mutation<
        PostSettingsSubscriptionsBySubscriptionIdVoicewhitelistApiResponse,
        PostSettingsSubscriptionsBySubscriptionIdVoicewhitelistApiArg
      >({
        // Sends the msisdns only. The nickname and emoji of a number go through the metadata call
        // below.
        query: (queryArg) => ({
          url: `/settings/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/voicewhitelist`,
          method: "POST",
          body: queryArg.selfServiceApiBlModelsSetVoiceWhitelistNumbers,
        }),
      }),
      postSettingsSubscriptionsBySubscriptionIdVoicewhitelistAndMsisdnMetadata:
        build.mutation<
          PostSettingsSubscriptionsBySubscriptionIdVoicewhitelistAndMsisdnMetadataApiResponse,
          PostSettingsSubscriptionsBySubscriptionIdVoicewhitelistAndMsisdnMetadataApiArg
        >({
          // The number is part of the path and has to be escaped: "+4700000000" becomes
          // %2B4700000000. The body then holds just the emoji and nickname for that number.
          query: (queryArg) => ({
            url: `/settings/subscriptions/${encodeURIComponent(String(queryArg.subscriptionId))}/voicewhitelist/${encodeURIComponent(String(queryArg.msisdn))}/metadata`,
            method: "POST",
            body: queryArg.selfServiceApiBlModelsSetVoiceWhitelistMetadata,
          }),
        }),
    }),
    overrideExisting: false,
  });
export { injectedRtkApi as enhancedApi };
export type GetSettingsApiResponse = /** status 200 OK */ UserSettings | null;
export type GetSettingsApiArg = void;
export type GetSettingsCustomerservicechatApiResponse =
  /** status 200 OK */ ChatSettings | null;
export type GetSettingsCustomerservicechatApiArg = void;
export type PutSettingsCustomerservicechatApiResponse = unknown;
/**
 * Undefined is a legal argument, so the trigger can be called without a restoreId.
 */
export type PutSettingsCustomerservicechatApiArg = string | undefined;
export type PostSettingsLanguageApiResponse = unknown;
export type PostSettingsLanguageApiArg = string;
/**
 * Both null and an empty list are possible, so handle null before mapping over the result.
 */
export type GetSettingsSimnicknamesApiResponse =
  /** status 200 OK */ SimNickname[] | null;
export type GetSettingsSimnicknamesApiArg = void;
export type PostSettingsSimnicknamesApiResponse = unknown;
export type PostSettingsSimnicknamesApiArg = SimNickname;
export type PostSettingsSubscriptionorderApiResponse = unknown;
/**
 * To put subscription 12 before 11, send 12 with order 0 and 11 with order 1. The type doesn't
 * rule out gaps or two entries with the same order.
 */
export type PostSettingsSubscriptionorderApiArg = {
  subscriptionId: number;
  order: number;
}[];
export type GetSettingsSubscriptionsBySubscriptionIdApiResponse =
  /** status 200 OK */ SubscriptionUserSettings | null;
export type GetSettingsSubscriptionsBySubscriptionIdApiArg = number;
export type PostSettingsSubscriptionsBySubscriptionIdCardsetupApiResponse =
  unknown;
export type PostSettingsSubscriptionsBySubscriptionIdCardsetupApiArg = {
  subscriptionId: number;
  subscriptionCardSetup: SubscriptionCardSetup;
};
export type PostSettingsSubscriptionsBySubscriptionIdEmojiApiResponse = unknown;
export type PostSettingsSubscriptionsBySubscriptionIdEmojiApiArg = {
  subscriptionId: number;
  selfServiceApiBlModelsSetSubscriptionEmoji: SelfServiceApiBlModelsSetSubscriptionEmoji;
};
export type PostSettingsSubscriptionsBySubscriptionIdNicknameApiResponse =
  unknown;
export type PostSettingsSubscriptionsBySubscriptionIdNicknameApiArg = {
  subscriptionId: number;
  selfServiceApiBlModelsSetSubscriptionNickname: SelfServiceApiBlModelsSetSubscriptionNickname;
};
export type GetSettingsSubscriptionsBySubscriptionIdVoicewhitelistApiResponse =
  /** status 200 OK */ VoiceWhitelist | null;
export type GetSettingsSubscriptionsBySubscriptionIdVoicewhitelistApiArg =
  number;
export type PostSettingsSubscriptionsBySubscriptionIdVoicewhitelistApiResponse =
  unknown;
export type PostSettingsSubscriptionsBySubscriptionIdVoicewhitelistApiArg = {
  subscriptionId: number;
  selfServiceApiBlModelsSetVoiceWhitelistNumbers: SelfServiceApiBlModelsSetVoiceWhitelistNumbers;
};
export type PostSettingsSubscriptionsBySubscriptionIdVoicewhitelistAndMsisdnMetadataApiResponse =
  unknown;
/**
 * The two ids address the entry, and the third property is the body. subscriptionId is a number
 * and msisdn a string, so they can't be swapped unnoticed.
 */
export type PostSettingsSubscriptionsBySubscriptionIdVoicewhitelistAndMsisdnMetadataApiArg =
  {
    subscriptionId: number;
    msisdn: string;
    selfServiceApiBlModelsSetVoiceWhitelistMetadata: SelfServiceApiBlModelsSetVoiceWhitelistMetadata;
  };
/**
 * Nickname and emoji can be absent or null, so test with a loose comparison against null that
 * covers both. An order of 0 is a real position and must not be treated as missing.
 */
export type SubscriptionUserSettings = {
  subscriptionId: number;
  /** Display position from 0 */
  order?: number;
  nickname?: string | null;
  emoji?: string | null;
};
export type UserSettings = {
  locale: "en-US" | "nb-NO";
  subscriptions: SubscriptionUserSettings[];
};
/**
 * externalId is always there, while restoreId is optional, which matches the optional argument of
 * the PUT that sets it.
 */
export type ChatSettings = {
  externalId: string;
  restoreId?: string;
  tags?: string[];
};
export type SimNickname = {
  msisdn: string;
  nickname: string;
};
/**
 * The object type only shuts out primitives; no field names are checked at compile time.
 */
export type SubscriptionCardSetup = object;
export type SelfServiceApiBlModelsSetSubscriptionEmoji = {
  /** Empty to remove it */
  emoji: string;
};
/**
 * The key is required but may hold null, unlike the emoji model above, which takes only a string.
 */
export type SelfServiceApiBlModelsSetSubscriptionNickname = {
  nickname: string | null;
};
/**
 * The two counters are required even when the whitelist itself is absent, so the number of changes
 * left can be shown without a list.
 */
export type VoiceWhitelist = {
  whitelist?: {
    msisdn: string;
    nickname: string;
    emoji: string;
  }[];
  remainingChangesAllowedCurrentMonth: number;
  totalNumberOfAllowedChangesPerMonth: number;
};
/**
 * The texts are positional places, so filtering out the empty ones before sending would change the
 * length of the list.
 */
export type SelfServiceApiBlModelsSetVoiceWhitelistNumbers = {
  /** Empty texts are free places */
  msisdns: string[];
};
/**
 * Both values are required strings, so changing one means sending the current value of the other
 * along with it.
 */
export type SelfServiceApiBlModelsSetVoiceWhitelistMetadata = {
  emoji: string;
  nickname: string;
};
/**
 * The hooks are taken from the injected api once, when the module loads. The names follow from the
 * endpoint names and the kind: Query for reads, Mutation for writes.
 */
export const {
  useGetSettingsQuery,
  useGetSettingsCustomerservicechatQuery,
  usePutSettingsCustomerservicechatMutation,
  usePostSettingsLanguageMutation,
  useGetSettingsSimnicknamesQuery,
  usePostSettingsSimnicknamesMutation,
  usePostSettingsSubscriptionorderMutation,
  useGetSettingsSubscriptionsBySubscriptionIdQuery,
  usePostSettingsSubscriptionsBySubscriptionIdCardsetupMutation,
  usePostSettingsSubscriptionsBySubscriptionIdEmojiMutation,
  usePostSettingsSubscriptionsBySubscriptionIdNicknameMutation,
  useGetSettingsSubscriptionsBySubscriptionIdVoicewhitelistQuery,
  usePostSettingsSubscriptionsBySubscriptionIdVoicewhitelistMutation,
  usePostSettingsSubscriptionsBySubscriptionIdVoicewhitelistAndMsisdnMetadataMutation,
} = injectedRtkApi;
