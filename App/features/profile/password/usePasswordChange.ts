import { useState } from 'react';
import { Event, eventTracker } from '@/foundation/analytics';
import { failureText } from '@/foundation/failureText';
import { isNotFound } from '@/foundation/requestErrors';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { hurry } from '@/foundation/timers';
import { ChangeUsernameAndPasswordError } from '@/foundation/vocabulary';
import { type StringTypes, useStrings } from '@/localization';
import { enhancedApi as customerApi } from '@/session/queries/generated/customer';
import {
  usePostUserHasAppearedInDataBreachMutation,
  usePutUserChangepasswordMutation,
  enhancedApi as userApi,
} from '@/session/queries/generated/user';
import { dispatch } from '@/session/store/store';
import { toldAs, useChange } from '@/ui/changes/useChange';
import { getRefusal } from '../refusal';
import { MINIMUM_PASSWORD_LENGTH, passwordContainsBlacklistedWords } from './passwordRules';

export type PasswordFields = { oldPassword: string; newPassword: string };

/** What speaks against a password: how often it has turned up in data breaches, or that others would guess it. */
export type Concern = { kind: 'breached'; occurrences: number } | { kind: 'guessable' };

function describeRefusal(error: unknown, { ChangePassword, ChangeEmail }: StringTypes): string {
  switch (getRefusal(error)) {
    case ChangeUsernameAndPasswordError.InvalidCredentials:
      return ChangePassword.wrong_existing_password;
    case ChangeUsernameAndPasswordError.InvalidInput:
      return ChangePassword.invalid_password(MINIMUM_PASSWORD_LENGTH);
    default:
      return ChangeEmail.unknown_error;
  }
}

/**
 * Changes the password. One that is known from data breaches or easy to guess is held back once, until the user
 * insists on it.
 */
export function usePasswordChange(onEnded: () => void) {
  const strings = useStrings();
  const [changePassword, { isLoading: isChanging }] = usePutUserChangepasswordMutation();
  const findConcern = useConcernSearch();
  const [concern, setConcern] = useState<Concern>();
  const [usesBreached, setUsesBreached] = useState(false);
  const mayBeUsed = concern?.kind === 'breached' ? usesBreached : concern !== undefined;

  const submit = async ({ oldPassword, newPassword }: PasswordFields) => {
    if (!mayBeUsed) {
      const found = await toldAs(failureText, findConcern(newPassword));
      setConcern(found);
      if (found) return 'held back';
    }
    await changePassword({ newPassword, oldPassword, postponeNextPasswordCheck: usesBreached })
      .unwrap()
      .finally(onEnded);
    eventTracker.track(Event.ChangePassword);
    telemetry.trackPerformed({ feature: 'ChangedPassword', featureCategory: FeatureCategory.Profile });
    if (usesBreached) eventTracker.track(Event.ChangeToBreachedPassword);
    else if (concern) eventTracker.track(Event.ChangeToBlacklistedPassword);
    return 'changed';
  };
  const change = useChange(submit, {
    holds: true,
    unanswered: strings.ChangePassword.unanswered,
    // An `Error` comes from the check, and has its own text.
    describeFailure: (error) => (error instanceof Error ? undefined : describeRefusal(error, strings)),
  });
  return {
    ...change,
    isChanging,
    isChanged: change.done === 'changed',
    isOldPasswordWrong: getRefusal(change.failure) === ChangeUsernameAndPasswordError.InvalidCredentials,
    concern,
    usesBreached,
    setUsesBreached,
    /** What is known of a password says nothing about the next one. */
    forgetConcern() {
      setConcern(undefined);
      setUsesBreached(false);
    },
  };
}

export type PasswordChange = ReturnType<typeof usePasswordChange>;

/**
 * The name and number of the customer, which would pass for a good password as long as they aren't known. After ten
 * seconds the check goes on without them: any phone number may be hers then.
 */
const findPerson = () =>
  Promise.all([
    hurry(dispatch(userApi.endpoints.getUser.initiate(undefined, { subscribe: false })), 10),
    hurry(dispatch(customerApi.endpoints.getCustomer.initiate(undefined, { subscribe: false })), 10),
  ]);

function useConcernSearch() {
  const [checkForBreaches] = usePostUserHasAppearedInDataBreachMutation();
  return async (password: string): Promise<Concern | undefined> => {
    const person = findPerson();
    const { hasAppearedInDataBreach, numberOfOccurrences } = await checkForBreaches({ password }).unwrap();
    // No answer is not a "no".
    if (typeof hasAppearedInDataBreach !== 'boolean') throw new Error('The check has told nothing');
    if (hasAppearedInDataBreach) {
      eventTracker.track(Event.EnterBreachedPasswordDuringChangePassword);
      return { kind: 'breached', occurrences: numberOfOccurrences };
    }
    const [user, customer] = await person;
    const isGuessable = passwordContainsBlacklistedWords(
      password,
      user?.data?.fullName,
      user?.data?.email,
      isNotFound(customer?.error) ? null : customer?.data?.customerPhoneNumber,
    );
    if (!isGuessable) return undefined;
    eventTracker.track(Event.EnterBlacklistedPasswordDuringChangePassword);
    return { kind: 'guessable' };
  };
}
