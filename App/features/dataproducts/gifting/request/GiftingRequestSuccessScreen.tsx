import { StyleSheet, View } from 'react-native';
import { Varededu } from '@/artwork/Varededu';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { askForCustomerHappiness } from '@/shell/customerHappiness';
import { Title } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { ModalContentWrapper } from '@/ui/screen/ModalContentWrapper';
import type { GiftingScreenProps } from '../screens';

/** Shown behind the SMS app, for when the user comes back. */
export function GiftingRequestSuccessScreen({ navigation }: GiftingScreenProps<'GiftingRequestSuccessScreen'>) {
  const { successBody, successButton } = useStrings().GiftingRequest;
  const close = () => {
    if (!navigation.isFocused()) return;
    navigation.goBack();
    askForCustomerHappiness();
  };
  return (
    <ModalContentWrapper onBack={() => navigation.goBack()}>
      <View style={styles.thanks}>
        <Varededu mood={VarededuMood.Kissing} size={100} />
        <Title style={styles.text}>{successBody}</Title>
      </View>
      <View style={styles.footer}>
        <Button type={ButtonType.Secondary} label={successButton} onPress={close} />
      </View>
    </ModalContentWrapper>
  );
}

const styles = StyleSheet.create({
  thanks: { flexGrow: 1, alignItems: 'center', paddingTop: 80, gap: paddingAndMargin.lg },
  text: { textAlign: 'center' },
  footer: { height: 80, alignItems: 'center', justifyContent: 'center' },
});
