import { useState } from 'react';
import { View } from 'react-native';
import { SnackbarStatus, showSnackbar } from '../../App/foundation/snackbar';
import { VarededuMood } from '../../App/foundation/vocabulary';
import { AlertDialog } from '../../App/shell/AlertDialog';
import { DevMenuScreen } from '../../App/shell/devMenu/DevMenuScreen';
import { ErrorView, ScreenError } from '../../App/shell/errorScreen';
import { MustUpgrade } from '../../App/shell/MustUpgrade';
import { Snackbar, SnackbarContainer } from '../../App/shell/snackbars';
import { Button, ButtonType } from '../../App/ui/controls/Button';

const nothing = () => {};

export const SnackbarsSection = () => (
  <View>
    <Snackbar status={SnackbarStatus.Success} message="Endringene er lagret" onDismiss={nothing} />
    <Snackbar
      status={SnackbarStatus.Information}
      title="eSIM-et ditt er klart"
      message="Trykk her for å aktivere det på denne telefonen. Det tar bare et par minutter."
      onDismiss={nothing}
      onPress={nothing}
    />
    <Snackbar status={SnackbarStatus.Error} message="Vi fikk ikke lagret endringene" onDismiss={nothing} />
  </View>
);

export const SnackbarScreen = () => (
  <View style={{ flex: 1, justifyContent: 'center' }}>
    <Button
      type={ButtonType.Primary}
      label="Show a message"
      onPress={() => showSnackbar('Endringene er lagret', SnackbarStatus.Success, undefined, 60_000)}
    />
    <SnackbarContainer isTabBarVisible />
  </View>
);

export function AlertDialogScreen() {
  const [isVisible, setIsVisible] = useState(true);
  return (
    <AlertDialog
      isVisible={isVisible}
      varededuMood={VarededuMood.Nervous}
      title="Du kan ikke se denne siden"
      message="Logg inn med en annen bruker dersom du ønsker å se innholdet."
      neutralButton="Gå tilbake"
      onNeutralButtonTap={() => setIsVisible(false)}
    >
      <Button type={ButtonType.Secondary} label="Bytt bruker" />
    </AlertDialog>
  );
}

export const ErrorScreen = () => <ErrorView clearError={nothing} />;
export const FailedScreen = () => <ScreenError tryAgain={nothing} goBack={nothing} />;
export const MustUpgradeScreen = MustUpgrade;
export const DevMenuPage = () => <DevMenuScreen navigation={{ goBack: nothing }} route={{}} />;
