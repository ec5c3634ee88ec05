/*
 * Adds the /user endpoints to the shared self-service API object and exports the React hooks that
 * call them. A component hands its argument to a hook, the endpoint's query function turns it into
 * a url, method and body, and the base query behind endpointApi sends it. The two reads are cached
 * under the User tag; the writes run when their trigger is called. The mutations name no tags to
 * invalidate, so a changed email does not by itself refresh a cached user.
 */
import { selfServiceApi as api } from "../endpointApi";
/**
 * Without as const the tag would widen to string, and a mistyped providesTags entry would compile.
 */
export const addTagTypes = ["User"] as const;
const injectedRtkApi = api
  .enhanceEndpoints({
    addTagTypes,
  })
  .injectEndpoints({
    endpoints: (build) => ({
      getUser: build.query<GetUserApiResponse, GetUserApiArg>({
        query: () => ({ url: `/user` }),
        providesTags: ["User"],
      }),
      postUserChangeemail: build.mutation<
        PostUserChangeemailApiResponse,
        PostUserChangeemailApiArg
      >({
        query: (queryArg) => ({
          url: `/user/changeemail`,
          method: "POST",
          body: queryArg,
        }),
      }),
      putUserChangepassword: build.mutation<
        PutUserChangepasswordApiResponse,
        PutUserChangepasswordApiArg
      >({
        // The whole argument is the body, so the old password, the new one and the postpone flag
        // travel in one request.
        query: (queryArg) => ({
          url: `/user/changepassword`,
          method: "PUT",
          body: queryArg,
        }),
      }),
      getUserDetails: build.query<
        GetUserDetailsApiResponse,
        GetUserDetailsApiArg
      >({
        query: () => ({ url: `/user/details` }),
        providesTags: ["User"],
      }),
      postUserForgotpassword: build.mutation<
        PostUserForgotpasswordApiResponse,
        PostUserForgotpasswordApiArg
      >({
        query: (queryArg) => ({
          url: `/user/forgotpassword`,
          method: "POST",
          body: queryArg,
        }),
      }),
      postUserHasAppearedInDataBreach: build.mutation<
        PostUserHasAppearedInDataBreachApiResponse,
        PostUserHasAppearedInDataBreachApiArg
      >({
        // As a mutation this runs on demand, and the password goes into the body, not into the URL
        // or a query cache key.
        query: (queryArg) => ({
          url: `/user/has-appeared-in-data-breach`,
          method: "POST",
          body: queryArg,
        }),
      }),
      putUserPostponeNextPasswordCheck: build.mutation<
        PutUserPostponeNextPasswordCheckApiResponse,
        PutUserPostponeNextPasswordCheckApiArg
      >({
        query: () => ({
          url: `/user/postpone-next-password-check`,
          method: "PUT",
        }),
      }),
    }),
    overrideExisting: false,
  });
export { injectedRtkApi as enhancedApi };
/**
 * A loaded null differs from undefined, which the hook gives as data before a first result.
 */
export type GetUserApiResponse = /** status 200 OK */ LoginUser | null;
export type GetUserApiArg = void;
export type PostUserChangeemailApiResponse = /** status 200 OK */ unknown;
export type PostUserChangeemailApiArg = ChangeEmail;
export type PutUserChangepasswordApiResponse = /** status 200 OK */ unknown;
export type PutUserChangepasswordApiArg = ChangePassword;
export type GetUserDetailsApiResponse = unknown;
export type GetUserDetailsApiArg = void;
export type PostUserForgotpasswordApiResponse = unknown;
export type PostUserForgotpasswordApiArg = unknown;
export type PostUserHasAppearedInDataBreachApiResponse =
  /** status 200 OK */ DataBreachResult;
export type PostUserHasAppearedInDataBreachApiArg = {
  password: string;
};
export type PutUserPostponeNextPasswordCheckApiResponse = unknown;
export type PutUserPostponeNextPasswordCheckApiArg = void;
/**
 * Optional fields may be absent, so isBelowLegalAge has three states: true, false and undefined. A
 * plain negation treats the last two alike.
 */
export type LoginUser = {
  fullName: string;
  firstName: string;
  lastName: string;
  email: string;
  birthDate?: string;
  registeredWithPhoneNumber?: string;
  twoFactorAuthenticationEnabled: boolean;
  isBelowLegalAge?: boolean;
};
export type ChangeCredentialsRefusal = {
  changeUsernameAndPasswordResponse: "invalidCredentials" | "invalidInput";
};
export type ChangeEmail = {
  newEmail: string;
  confirmPassword: string;
};
export type ChangePassword = {
  newPassword: string;
  oldPassword: string;
  postponeNextPasswordCheck: boolean;
};
export type DataBreachResult = {
  hasAppearedInDataBreach: boolean;
  numberOfOccurrences: number;
};
/**
 * Hook names derive from endpoint names: getUser gives useGetUserQuery. Renaming an endpoint
 * renames its hook.
 */
export const {
  useGetUserQuery,
  usePostUserChangeemailMutation,
  usePutUserChangepasswordMutation,
  useGetUserDetailsQuery,
  usePostUserForgotpasswordMutation,
  usePostUserHasAppearedInDataBreachMutation,
  usePutUserPostponeNextPasswordCheckMutation,
} = injectedRtkApi;
