/*
 * Adds two writes for push tokens to the shared selfServiceApi. Both use one URL: POST registers a
 * token pair from the body, and DELETE removes a registration by its refresh token alone. There
 * are no reads, so the "Notification" tag is registered but not provided here.
 */
import { selfServiceApi as api } from "../endpointApi";
export const addTagTypes = ["Notification"] as const;
const injectedRtkApi = api
  .enhanceEndpoints({
    addTagTypes,
  })
  .injectEndpoints({
    endpoints: (build) => ({
      postNotificationsPushToken: build.mutation<
        PostNotificationsPushTokenApiResponse,
        PostNotificationsPushTokenApiArg
      >({
        query: (queryArg) => ({
          url: `/notifications/push/token`,
          method: "POST",
          body: queryArg,
        }),
      }),
      deleteNotificationsPushToken: build.mutation<
        DeleteNotificationsPushTokenApiResponse,
        DeleteNotificationsPushTokenApiArg
      >({
        // The refresh token travels as a query parameter, not as a body, so the caller has to keep
        // the refreshToken it registered with.
        query: (queryArg) => ({
          url: `/notifications/push/token`,
          method: "DELETE",
          params: {
            refreshToken: queryArg,
          },
        }),
      }),
    }),
    overrideExisting: false,
  });
export { injectedRtkApi as enhancedApi };
export type PostNotificationsPushTokenApiResponse = unknown;
export type PostNotificationsPushTokenApiArg = PushTokenRegistration;
export type DeleteNotificationsPushTokenApiResponse = unknown;
export type DeleteNotificationsPushTokenApiArg = string;
/**
 * Both are plain strings, so the compiler won't notice if they are swapped. Only refreshToken is
 * needed again, for the DELETE.
 */
export type PushTokenRegistration = {
  firebaseToken: string;
  refreshToken: string;
};
export const {
  usePostNotificationsPushTokenMutation,
  useDeleteNotificationsPushTokenMutation,
} = injectedRtkApi;
