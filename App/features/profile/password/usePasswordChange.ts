import { useState } from 'react';
import { Event, eventTracker } from '../../../foundation/analytics';
import { FeatureCategory, telemetry } from '../../../foundation/telemetry';
import { useGetCustomerQuery } from '../../../session/api/generated/customer';
import {
  useGetUserQuery,
  usePostUserHasAppearedInDataBreachMutation,
  usePutUserChangepasswordMutation,
} from '../../../session/api/generated/user';
import { passwordContainsBlacklistedWords } from './passwordRules';

export type PasswordFields = { oldPassword: string; newPassword: string };

/**
 * Changes the password. One that is known from data breaches or easy to guess is held back once, until the user
 * insists on it.
 */
export function usePasswordChange() {
  const { data: user } = useGetUserQuery();
  const { data: customer } = useGetCustomerQuery();
  const [checkForBreaches, check] = usePostUserHasAppearedInDataBreachMutation();
  const [changePassword, change] = usePutUserChangepasswordMutation();
  const [isGuessable, setIsGuessable] = useState(false);
  const [usesBreached, setUsesBreached] = useState(false);
  const isBreached = Boolean(check.data?.hasAppearedInDataBreach);

  /** Whether nothing speaks against the password. */
  const passesChecks = async (password: string) => {
    setUsesBreached(false);
    const { data: result, error } = await checkForBreaches({ password });
    if (error) return false;
    if (result?.hasAppearedInDataBreach) {
      eventTracker.track(Event.EnterBreachedPasswordDuringChangePassword);
      return false;
    }
    const { fullName, email } = user ?? {};
    if (passwordContainsBlacklistedWords(password, fullName, email, customer?.customerPhoneNumber)) {
      setIsGuessable(true);
      eventTracker.track(Event.EnterBlacklistedPasswordDuringChangePassword);
      return false;
    }
    return true;
  };

  const save = async ({ oldPassword, newPassword }: PasswordFields) => {
    const { error } = await changePassword({ newPassword, oldPassword, postponeNextPasswordCheck: usesBreached });
    if (error) return;
    eventTracker.track(Event.ChangePassword);
    telemetry.trackPerformed({ feature: 'ChangedPassword', featureCategory: FeatureCategory.Profile });
    if (usesBreached) eventTracker.track(Event.ChangeToBreachedPassword);
    else if (isGuessable) eventTracker.track(Event.ChangeToBlacklistedPassword);
  };

  return {
    /** Answers whether the change was sent. */
    async submit(fields: PasswordFields): Promise<boolean> {
      change.reset();
      const insists = (isBreached && usesBreached) || isGuessable;
      if (!insists && !(await passesChecks(fields.newPassword))) return false;
      await save(fields);
      return true;
    },
    /** What is known of a password says nothing about the next one. */
    forgetChecks() {
      setIsGuessable(false);
      check.reset();
    },
    isChecking: check.isLoading,
    isChanging: change.isLoading,
    isChanged: change.isSuccess,
    changeError: change.error,
    hasCheckFailed: check.isError,
    isBreached,
    occurrences: check.data?.numberOfOccurrences,
    isGuessable,
    usesBreached,
    setUsesBreached,
  };
}

export type PasswordChange = ReturnType<typeof usePasswordChange>;
