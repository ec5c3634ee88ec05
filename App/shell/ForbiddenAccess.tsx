import { type ComponentType, useState } from 'react';
import { navigationRef } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import { clearForbiddenNetworkError } from '@/session/login/forbiddenNetworkError';
import { initLogout } from '@/session/login/login';
import { useAppDispatch, useAppSelector } from '@/session/store/store';
import { Button, ButtonType } from '@/ui/controls/Button';
import { presentationContext, withinModal } from '@/ui/sheet/presentation';
import { AlertDialog } from './AlertDialog';
import { lazyScreen } from './lazyScreen';
import { isQuestionOpen } from './questions';

/** What it asks for would make the start of the app heavier. */
const FullLogin = lazyScreen({ getComponent: async () => (await import('./FullLogin')).FullLogin })
  .Screen as ComponentType<{ onPress: () => void }>;

const goBackOneScreen = () => {
  // The home feed may have opened a question meanwhile, which was refused nothing.
  if (navigationRef.isReady() && navigationRef.canGoBack() && !isQuestionOpen()) navigationRef.goBack();
};

/** Lies over any screen whose data the operator's API has refused, and leaves that screen with it. */
export function ForbiddenAccess() {
  const dispatch = useAppDispatch();
  const kind = useAppSelector((state) => state.forbiddenNetworkError.forbiddenType);
  const { title, message, switch_user_button, close_button } = useStrings().ForbiddenNetworkAccess;
  // The texts stay while the dialog slides out.
  const [shownKind, setShownKind] = useState(kind);
  if (kind && kind !== shownKind) setShownKind(kind);
  const isForOtherLogins = shownKind === 'notAllowedForSubscriptionLogins';
  const texts = {
    invalidUser: message.invalidUser,
    notAllowedForSubscriptionLogins: message.otpError,
    otherError: message.otherError,
  };

  const close = () => dispatch(clearForbiddenNetworkError());
  const switchUser = () => {
    dispatch(initLogout({ revokeTokens: true, triggerLogin: true }));
    close();
  };

  return (
    // Any sheet or dialog may be open by now.
    <presentationContext.Provider value={withinModal}>
      <AlertDialog
        testID="forbiddenAccessDialog"
        isVisible={kind !== null}
        title={title}
        message={shownKind ? texts[shownKind] : ''}
        buttonType={isForOtherLogins ? ButtonType.Outline : ButtonType.Primary}
        neutralButton={close_button}
        onNeutralButtonTap={close}
        onModalHide={goBackOneScreen}
      >
        {isForOtherLogins ? (
          <FullLogin onPress={switchUser} />
        ) : (
          <Button type={ButtonType.Secondary} label={switch_user_button} onPress={switchUser} />
        )}
      </AlertDialog>
    </presentationContext.Provider>
  );
}
