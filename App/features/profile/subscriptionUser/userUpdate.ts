import { isTooOld } from '@/features/plans';
import { type PhoneBookFields, phoneBookFieldsOf } from '@/features/settings';
import { formatDate, fromFormDatetoValidDate, getYearsSince } from '@/foundation/dates';
import { areNamesSame } from '@/foundation/formatting';
import { type Address, emptyAddress, type SubscriptionInfo, type SubscriptionListItem } from '@/foundation/records';
import { isTavikJuniorSubscription } from '@/foundation/subscriptions';
import { ChangeSubscriptionUserMessageType, DateFormatType, type PhoneBookVisibility } from '@/foundation/vocabulary';
import type {
  PutV2SubscriptionsBySubscriptionIdUserApiResponse,
  SelfServiceApiBlModelsUpdateSubscriptionUserViewModelV2,
  SubscriptionUser,
} from '@/session/queries/generated/subscriptions';
import { api } from '@/session/requests/endpoints';

export type UpdateSubscriptionUserResponse = PutV2SubscriptionsBySubscriptionIdUserApiResponse;
/** What the operator is told of the user, with the date as "yyyy-MM-dd". */
export type SubscriptionUserFormData = SelfServiceApiBlModelsUpdateSubscriptionUserViewModelV2;
/** What stands in the form, with the date as "dd.MM.yyyy". */
export type UserFields = PhoneBookFields & { name: string; dateOfBirth: string; address: Address };

type Text = string | null | undefined;

/** Fills in what the operator leaves out of an address, and keeps what the form doesn't show. */
export function createAddress(address: Partial<Record<string, string | null>> | null | undefined): Address {
  return { ...emptyAddress, ...Object.fromEntries(Object.entries(address ?? {}).filter(([, part]) => part !== null)) };
}

export const userFieldsOf = (user: SubscriptionUser | null, visibility: PhoneBookVisibility): UserFields => ({
  name: user?.name ?? '',
  dateOfBirth: formatDate(user?.dateOfBirth, DateFormatType.ShortDate),
  address: createAddress(user?.address),
  ...phoneBookFieldsOf(visibility),
});

export const dateOfBirthFormValueTranformer = (date: string): string => date.split('.').reverse().join('-');

export const areUsersSame = (name: Text, dateOfBirth: Text, otherName: Text, otherDateOfBirth: Text): boolean =>
  areNamesSame(name, otherName) && dateOfBirth === otherDateOfBirth;

/** For another person, without what the form doesn't show, such as a name on the letterbox: it is the former user's. */
function addressOf({ name, dateOfBirth, address }: UserFields, former: UserFields): Address {
  const { streetAddress, postCode, city } = address;
  const isSame = areUsersSame(name, dateOfBirth, former.name, former.dateOfBirth);
  return isSame ? address : { streetAddress, postCode, city };
}

export const requestDataOf = (
  fields: UserFields,
  { canBeDisplayedInPhoneBook }: Pick<SubscriptionInfo, 'canBeDisplayedInPhoneBook'>,
  former = fields,
): SubscriptionUserFormData => {
  const { name, dateOfBirth, hideFromPhoneBook, phoneBookVisibility } = fields;
  return {
    name: name.trim(),
    dateOfBirth: dateOfBirthFormValueTranformer(dateOfBirth),
    address: addressOf(fields, former),
    ...(canBeDisplayedInPhoneBook ? { hideFromPhoneBook, phoneBookVisibility } : { hideFromPhoneBook: true }),
    subscriptionIsNotAPerson: false,
  };
};

/** Whether the person who has the subscription in the app now loses it there, as somebody else becomes its user. */
export const userWillBeReset = (
  user: SubscriptionUser | null,
  hasConnection: boolean,
  name: string,
  dateOfBirth: string,
): boolean => hasConnection && !areUsersSame(user?.name, user?.dateOfBirth, name, dateOfBirth);

const isSameAddress = (a: Address, b: Address) =>
  a.streetAddress === b.streetAddress && a.postCode === b.postCode && a.city === b.city;

export function getChangeSubscriptionUserMessageType(
  now: SubscriptionUserFormData,
  before: SubscriptionUserFormData,
): ChangeSubscriptionUserMessageType {
  const { User, Address, Phonebook } = ChangeSubscriptionUserMessageType;
  if (now.name !== before.name || now.dateOfBirth !== before.dateOfBirth) return User;
  if (!isSameAddress(now.address, before.address)) return Address;
  const isListedAlike =
    now.phoneBookVisibility === before.phoneBookVisibility && now.hideFromPhoneBook === before.hideFromPhoneBook;
  return isListedAlike ? User : Phonebook;
}

/**
 * Whether the user is too old for the plan, by a new date of birth. With the registered one she may keep the plan that
 * she has outgrown, and still change her address. Both dates are given as they stand in the form.
 */
export const outgrowsPlan = (
  dateOfBirth: string,
  registered: string,
  { upperAgeLimit = 0 }: Pick<SubscriptionInfo, 'upperAgeLimit'>,
): boolean =>
  dateOfBirth !== registered && isTooOld(getYearsSince(fromFormDatetoValidDate(dateOfBirth)), upperAgeLimit);

type Listed = Pick<SubscriptionListItem, 'id' | 'subscriptionType' | 'username'>;

/**
 * A child can have one junior plan. The plan that is being changed does not stand in its own way. When the others can't
 * be looked up, the operator decides.
 */
export async function hasCollisionWithExistingUser(
  subscriptions: readonly Listed[],
  changedId: number,
  name: string,
  dateOfBirth: string,
  knownUserOf: (subscriptionId: number, loadedUser: SubscriptionUser | null) => SubscriptionUser,
): Promise<boolean> {
  const namesakes = subscriptions.filter(
    ({ id, subscriptionType, username }) =>
      id !== changedId && isTavikJuniorSubscription(subscriptionType) && areNamesSame(username, name),
  );
  try {
    const users = await Promise.all(
      namesakes.map(async ({ id }) => knownUserOf(id, await api.getSubscriptionUser(id).GET())),
    );
    return users.some((user) => areUsersSame(user.name, user.dateOfBirth, name, dateOfBirth));
  } catch {
    return false;
  }
}
