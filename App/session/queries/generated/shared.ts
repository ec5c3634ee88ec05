/**
 * Value types used in common by the endpoint files, such as dates, prices, permissions, images and
 * addresses. They are types alone, so importing them adds nothing at run time.
 */
export type TavikDate = {
  year: number;
  month: number;
  day: number;
};
/**
 * Both amounts arrive as fields, so no caller has to work out one from the other.
 */
export type Price = {
  includingVAT: number;
  excludingVAT: number;
  vatPercentage: number;
};
/**
 * Only "allowed" permits the action; the other values say why not, so compare with "allowed"
 * rather than testing for truth.
 */
export type Permission =
  | "notAllowed"
  | "missingRole"
  | "cannotChangePrioritySubscription"
  | "notAllowedWhenImpersonating"
  | "noMoreChangesAllowed"
  | "invalidSubscriptionStatus"
  | "insufficientRemainingCredit"
  | "allowed"
  | "notAllowedDueToAgeRestriction"
  | "notAllowedDueToSubscriptionRequirement"
  | "needsBankIdVerification";
/**
 * There is no tag field to switch on: check for "url" in the object to tell the two shapes apart.
 */
export type ServerImage =
  | {
      asset: {
        _ref: string;
      };
    }
  | {
      url: string;
    };
/**
 * darkMode is optional, so a dark theme needs lightMode to fall back on.
 */
export type ThemedImage = {
  lightMode: ServerImage;
  darkMode?: ServerImage;
};
export type Address = {
  streetAddress: string;
  postCode: string;
  city: string;
};
export type SelfServiceApiBlModelsAddress = Address;
