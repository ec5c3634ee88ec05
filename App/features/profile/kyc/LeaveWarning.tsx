import { type NavigationAction, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useStrings } from '@/localization';
import { useHeldScreen } from '@/ui/changes/useHeldScreen';
import { Button, ButtonType } from '@/ui/controls/Button';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { ActionConfirmContent } from './ActionConfirmContent';

/** Asks, whichever way the customer leaves, before changes are lost. */
export function LeaveWarning({ isNeeded }: { isNeeded: boolean }) {
  const texts = useStrings().Kyc.change.goBackWarning;
  const navigation = useNavigation();
  const [wayOut, setWayOut] = useState<NavigationAction>();
  const stay = () => setWayOut(undefined);
  useHeldScreen(isNeeded, setWayOut);

  return (
    <BottomSheet visible={wayOut !== undefined} showCloseButton onRequestClose={stay}>
      <ActionConfirmContent illustration="Warning" title={texts.title} body={texts.body}>
        <Button
          type={ButtonType.Secondary}
          fullWidth
          label={texts.confirm}
          // The navigation library lets the same action pass once it has been held.
          onPress={() => wayOut && navigation.dispatch(wayOut)}
        />
        <Button type={ButtonType.Transparent} fullWidth label={texts.cancel} onPress={stay} />
      </ActionConfirmContent>
    </BottomSheet>
  );
}
