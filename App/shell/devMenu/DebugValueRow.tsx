import * as Clipboard from 'expo-clipboard';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Body } from '@/ui/base/text';
import { Button, ButtonType } from '@/ui/controls/Button';
import { TouchArea } from '@/ui/controls/TouchArea';
import { TextInputWithDefaultFont } from '@/ui/forms/TextInputWithDefaultFont';
import { AlertDialog } from '../AlertDialog';

/** A value to look at and to copy. */
export function DebugValueRow({ valueKey, value }: { valueKey: string; value: string }) {
  const [isAsking, setIsAsking] = useState(false);
  const close = () => setIsAsking(false);
  const copy = () => {
    Clipboard.setStringAsync(value);
    close();
  };
  return (
    <View style={styles.row}>
      <TouchArea role="button" onPress={() => setIsAsking(true)}>
        <Body>{`${valueKey}: `}</Body>
      </TouchArea>
      <TextInputWithDefaultFont value={value} readOnly aria-label={valueKey} style={styles.value} />
      <AlertDialog
        isVisible={isAsking}
        title="Copy to clipboard"
        message={`Would you like to copy the value of ${valueKey} to your clipboard?`}
        neutralButton="Nope"
        buttonType={ButtonType.Outline}
        onNeutralButtonTap={close}
      >
        <Button type={ButtonType.Primary} label="Yep" onPress={copy} />
      </AlertDialog>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  value: { flex: 1 },
});
