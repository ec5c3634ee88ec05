import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, useState } from 'react';
import { View } from 'react-native';
import { VarededuMood } from '../../App/foundation/vocabulary';
import { useColors } from '../../App/ui/base/appearance';
import { Body, Label, Title } from '../../App/ui/base/text';
import { Button, ButtonType } from '../../App/ui/controls/Button';
import { ActionListWrapper, ActionRow } from '../../App/ui/sheet/actionList';
import { BottomSheet, type BottomSheetProps } from '../../App/ui/sheet/BottomSheet';
import { InfoModal } from '../../App/ui/sheet/InfoModal';
import { modalQueue } from '../../App/ui/sheet/presentation';

const Stack = createNativeStackNavigator();

/** Sheets ask the navigator whether their screen has the focus, and the queue whether it is their turn. */
export const withSheets = (Screen: ComponentType) => () => (
  <modalQueue.Provider>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Gallery" component={Screen} />
    </Stack.Navigator>
  </modalQueue.Provider>
);

type Opened = { visible: boolean; close: () => void };

function SheetPage({ first, second }: { first: ComponentType<Opened>; second?: ComponentType }) {
  const [isOpen, setIsOpen] = useState(true);
  const [First, Second] = [first, second];
  const { background } = useColors();
  const close = () => setIsOpen(false);
  return (
    <View style={{ flex: 1, padding: 24, gap: 16, alignItems: 'flex-start', backgroundColor: background }}>
      <Label>Bak arket</Label>
      <Body>Skjermen bak er dempet mens arket er åpent.</Body>
      <Button type={ButtonType.Secondary} label="Åpne" onPress={() => setIsOpen(true)} />
      <First visible={isOpen} close={close} />
      {Second && <Second />}
    </View>
  );
}

const question = 'Hva vil du gjøre?';

function ActionSheet({ visible, close, ...look }: Opened & BottomSheetProps) {
  const [rows, setRows] = useState(3);
  return (
    <BottomSheet visible={visible} showCloseButton onRequestClose={close} {...look}>
      <View style={{ paddingHorizontal: 24, paddingBottom: 24 }}>
        <Title>{question}</Title>
        <ActionListWrapper>
          <ActionRow label="Flere valg" icon="Plus" onPress={() => setRows(rows + 1)} />
          <ActionRow label="Sperr SIM-kortet" icon="Lock" isDisabled info="Kortet er allerede sperret." />
          {Array.from({ length: rows - 2 }, (_, index) => (
            <ActionRow key={index} label="Vis PUK" icon="SimCard" isLastItem={index === rows - 3} />
          ))}
        </ActionListWrapper>
      </View>
    </BottomSheet>
  );
}

const SecondSheet = () => (
  <BottomSheet height={300} onRequestClose={(sheet) => sheet.close()}>
    <Body style={{ padding: 24 }}>Dette arket ventet på tur.</Body>
  </BottomSheet>
);

const FullScreenSheet = (opened: Opened) => <ActionSheet {...opened} fullScreen noInsets />;

const Dialog = ({ visible, close }: Opened) => (
  <InfoModal
    isVisible={visible}
    onDismiss={close}
    varededuMood={VarededuMood.Blink}
    title="Flott!"
    message="Du er nå registrert som bruker av 412 34 567."
    renderButton
    buttonTitle="Ok"
    onButtonTap={close}
    renderCloseButton={false}
  />
);

const MessageDialog = ({ visible, close }: Opened) => (
  <InfoModal isVisible={visible} onDismiss={close} messageNode="SIM-kortet kan ikke brukes i en annen telefon." />
);

export const SheetScreen = withSheets(() => <SheetPage first={ActionSheet} second={SecondSheet} />);
export const FullScreenSheetScreen = withSheets(() => <SheetPage first={FullScreenSheet} />);
export const DialogScreen = withSheets(() => <SheetPage first={Dialog} />);
export const MessageDialogScreen = withSheets(() => <SheetPage first={MessageDialog} />);
