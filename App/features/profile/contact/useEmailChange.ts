import { Event, eventTracker } from '../../../foundation/analytics';
import { FeatureCategory, telemetry } from '../../../foundation/telemetry';
import { ChangeUsernameAndPasswordError } from '../../../foundation/vocabulary';
import { type StringTypes, useStrings } from '../../../localization';
import { usePostCustomerChangeEmailMutation } from '../../../session/api/generated/customer';
import { usePostUserChangeemailMutation } from '../../../session/api/generated/user';
import { useChange } from '../../../ui/useChange';
import { getRefusal } from '../refusal';
import { type EmailState, getEmailChanges } from './contactChanges';

export type EmailFields = { email: string; password: string };

function getLoginError(error: unknown, texts: StringTypes['ChangeEmail']): string {
  const refusal = getRefusal(error);
  if (refusal === ChangeUsernameAndPasswordError.InvalidCredentials) return texts.wrong_password;
  if (refusal === ChangeUsernameAndPasswordError.InvalidInput) return texts.invalid_or_taken_email;
  return texts.unknown_error;
}

/** Changes the e-mail of the login, and the customer's along with it. */
export function useEmailChange(state: EmailState) {
  const texts = useStrings().ChangeEmail;
  const [changeLogin] = usePostUserChangeemailMutation();
  const [changeCustomer] = usePostCustomerChangeEmailMutation();

  const save = async ({ email, password }: EmailFields) => {
    const { changesLogin, changesCustomer } = getEmailChanges(email, state);
    if (changesLogin) await changeLogin({ newEmail: email, confirmPassword: password }).unwrap();
    if (changesCustomer) await changeCustomer({ newEmail: email }).unwrap();
  };
  return useChange(save, {
    withBankId: state.isOwner,
    holds: true,
    describeFailure: (error) => getLoginError(error, texts),
    onDone() {
      eventTracker.track(Event.ChangeEmail);
      telemetry.trackPerformed({ feature: 'ChangedUserEmail', featureCategory: FeatureCategory.Profile });
    },
  });
}
