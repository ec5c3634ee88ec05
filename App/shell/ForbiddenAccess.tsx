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

/** Loaded when it is first needed: its queries would make the start of the app heavier. */
const FullLogin = lazyScreen({ getComponent: async () => (await import('./FullLogin')).FullLogin })
  .Screen as ComponentType<{ onPress: () => void }>;

const goBackOneScreen = () => {
  // If the home feed has opened a question meanwhile, going back would close that and not the refused screen.
  if (navigationRef.isReady() && navigationRef.canGoBack() && !isQuestionOpen()) navigationRef.goBack();
};

/** Tells that the operator has refused the data of a screen. Closing it leads back from that screen, too. */
export function ForbiddenAccess() {
  const dispatch = useAppDispatch();
  const kind = useAppSelector((state) => state.forbiddenNetworkError.forbiddenType);
  const { title, message, switch_user_button, close_button } = useStrings().ForbiddenNetworkAccess;
  // The texts stay while the dialog slides out.
  const [shownKind, setShownKind] = useState(kind);
  if (kind && kind !== shownKind) setShownKind(kind);
  const needsOtherLogin = shownKind === 'notAllowedForSubscriptionLogins';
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
    // Counts as drawn within a modal, as a sheet or dialog may be open: an iPhone shows no second modal then.
    <presentationContext.Provider value={withinModal}>
      <AlertDialog
        testID="forbiddenAccessDialog"
        isVisible={kind !== null}
        title={title}
        message={shownKind ? texts[shownKind] : ''}
        buttonType={needsOtherLogin ? ButtonType.Outline : ButtonType.Primary}
        neutralButton={close_button}
        onNeutralButtonTap={close}
        onModalHide={goBackOneScreen}
      >
        {needsOtherLogin ? (
          <FullLogin onPress={switchUser} />
        ) : (
          <Button type={ButtonType.Secondary} label={switch_user_button} onPress={switchUser} />
        )}
      </AlertDialog>
    </presentationContext.Provider>
  );
}
