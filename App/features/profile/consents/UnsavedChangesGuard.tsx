import { type NavigationAction, useNavigation, usePreventRemove } from '@react-navigation/native';
import { useState } from 'react';
import { useStrings } from '../../../localization';
import { giveHaptic } from '../../../platform/haptics';
import { AlertDialog } from '../../../shell/alertDialog';
import { Button, ButtonType } from '../../../ui/press';

/** Asks before the user leaves changes behind. */
export function UnsavedChangesGuard({ isSaved }: { isSaved: boolean }) {
  const texts = useStrings().UnSavedChanges;
  const navigation = useNavigation();
  const [wayOut, setWayOut] = useState<NavigationAction>();
  const [isAsking, setIsAsking] = useState(false);

  usePreventRemove(!isSaved, ({ data }) => {
    setWayOut(data.action);
    setIsAsking(true);
    giveHaptic('notificationError');
  });
  const discard = () => {
    setIsAsking(false);
    // What has asked once may pass.
    if (wayOut) navigation.dispatch(wayOut);
  };
  return (
    <AlertDialog
      isVisible={isAsking}
      title={texts.not_saved}
      message={texts.not_saved_helper}
      neutralButton={texts.cancel}
      onNeutralButtonTap={() => setIsAsking(false)}
    >
      <Button type={ButtonType.Outline} label={texts.discard_changes} onPress={discard} testID="discardChanges" />
    </AlertDialog>
  );
}
