/*
 * Saves a new e-mail in up to two requests, first for the login and then for the customer, leaving
 * out what already has it. Each success is written to the cached query at once. If the caller
 * reads its state from those queries, a new attempt after a half-finished change sends only what
 * is left.
 */
import { Event, eventTracker } from '@/foundation/analytics';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { ChangeUsernameAndPasswordError } from '@/foundation/vocabulary';
import { type StringTypes, useStrings } from '@/localization';
import { acceptInQuery } from '@/session/accepted/acceptInQuery';
import { enhancedApi as customerApi, usePostCustomerChangeEmailMutation } from '@/session/queries/generated/customer';
import { usePostUserChangeemailMutation, enhancedApi as userApi } from '@/session/queries/generated/user';
import { toldAs, useChange } from '@/ui/changes/useChange';
import { getRefusal } from '../refusal';
import { type EmailState, getEmailChanges } from './contactChanges';

export type EmailFields = { email: string; password: string };

/**
 * Only two refusals have a text of their own here; anything else gives undefined.
 */
function describeRefusal(error: unknown, texts: StringTypes['ChangeEmail']) {
  const refusal = getRefusal(error);
  if (refusal === ChangeUsernameAndPasswordError.InvalidCredentials) return texts.wrong_password;
  if (refusal === ChangeUsernameAndPasswordError.InvalidInput) return texts.invalid_or_taken_email;
  return undefined;
}

/** Changes the e-mail of the login, and the customer's along with it. */
export function useEmailChange(state: EmailState) {
  const texts = useStrings().ChangeEmail;
  const [changeLogin] = usePostUserChangeemailMutation();
  const [changeCustomer] = usePostCustomerChangeEmailMutation();

  const save = async ({ email, password }: EmailFields) => {
    const { changesLogin, changesCustomer } = getEmailChanges(email, state);
    if (changesLogin) {
      await changeLogin({ newEmail: email, confirmPassword: password }).unwrap();
      // Noted at once, as the second request may fail. Sent again then, this e-mail would count as taken.
      acceptInQuery(userApi.endpoints.getUser, undefined, { email });
    }
    if (changesCustomer) {
      // No password goes with this request, so a text about a wrong one would not fit.
      await toldAs(texts.unknown_error, changeCustomer({ newEmail: email }).unwrap());
      acceptInQuery(customerApi.endpoints.getCustomer, undefined, { email });
    }
  };
  return useChange(save, {
    withBankId: state.customer !== undefined,
    holds: true,
    unanswered: texts.unanswered,
    describeFailure: (error) => describeRefusal(error, texts),
    onDone() {
      eventTracker.track(Event.ChangeEmail);
      telemetry.trackPerformed({ feature: 'ChangedUserEmail', featureCategory: FeatureCategory.Profile });
    },
  });
}
