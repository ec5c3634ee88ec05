import { type NavigationAction, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useStrings } from '@/localization';
import { giveHaptic } from '@/platform/haptics';
import { AlertDialog } from '@/shell/AlertDialog';
import { useHeldScreen } from '@/ui/changes/useHeldScreen';
import { Button, ButtonType } from '@/ui/controls/Button';

/** Asks before the user leaves changes behind. */
export function UnsavedChangesGuard({ isSaved }: { isSaved: boolean }) {
  const texts = useStrings().UnSavedChanges;
  const navigation = useNavigation();
  const [wayOut, setWayOut] = useState<NavigationAction>();
  const stay = () => setWayOut(undefined);

  useHeldScreen(!isSaved, (action) => {
    setWayOut(action);
    giveHaptic('notificationError');
  });
  const discard = () => {
    stay();
    // The navigation library lets the same action pass once it has been held.
    if (wayOut) navigation.dispatch(wayOut);
  };
  return (
    <AlertDialog
      isVisible={wayOut !== undefined}
      title={texts.not_saved}
      message={texts.not_saved_helper}
      neutralButton={texts.cancel}
      onNeutralButtonTap={stay}
    >
      <Button type={ButtonType.Outline} label={texts.discard_changes} onPress={discard} testID="discardChanges" />
    </AlertDialog>
  );
}
