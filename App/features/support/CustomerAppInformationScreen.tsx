import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { setStringAsync } from 'expo-clipboard';
import { StyleSheet, View } from 'react-native';
import { closeIfShown } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import { getAppInstallId } from '@/platform/localStorage';
import { usePromise } from '@/session/requests/requestHooks';
import { useColors } from '@/ui/base/appearance';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { AnimatedTapView } from '@/ui/controls/AnimatedTapView';
import { TouchArea } from '@/ui/controls/TouchArea';
import { Icon } from '@/ui/icons/Icon';
import { dimmedPage, SheetLayer } from '@/ui/sheet/SheetLayer';
import type { SupportScreens } from './screens';

type Props = NativeStackScreenProps<SupportScreens, 'CustomerAppInformation'>;

/** The id by which customer service finds what this installation has reported. */
export function CustomerAppInformationScreen({ navigation }: Props) {
  const { ModalNavigation, CustomerAppInformation: texts } = useStrings();
  const { title } = texts.appInstallId;
  const { background } = useColors();
  const installId = usePromise(getAppInstallId).state;
  const close = () => closeIfShown(navigation);
  const closing = {
    accessibilityLabel: ModalNavigation.back_button_label,
    accessibilityHint: ModalNavigation.back_button_hint,
    onPress: close,
  };
  const copy = () => {
    if (installId) setStringAsync(installId).catch(() => {});
  };
  return (
    <SheetLayer inline onRequestClose={close}>
      <View accessibilityViewIsModal onAccessibilityEscape={close} style={styles.screen}>
        <AnimatedTapView
          accessibilityLabel={`${title}: ${installId ?? ''}`}
          accessibilityHint={texts.copyButtonAccessibilityHint}
          onPress={copy}
          testID="appInstallId"
          style={[styles.card, { backgroundColor: background }]}
        >
          <Body bold>{title}</Body>
          <Body dimmed style={styles.id}>
            {installId}
          </Body>
        </AnimatedTapView>
        <AnimatedTapView {...closing} style={[styles.close, { backgroundColor: background }]}>
          <Icon type="Exit" />
        </AnimatedTapView>
        <TouchArea {...closing} {...dimmedPage} role="button" style={StyleSheet.absoluteFill} />
      </View>
    </SheetLayer>
  );
}

const { lg } = paddingAndMargin;

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: lg, gap: lg },
  // The card and the button come before the dimmed area, as screen readers read in that order, and yet lie above it.
  card: { zIndex: 1, padding: lg, borderRadius: 4, alignItems: 'center' },
  id: { fontSize: 14, textAlign: 'center' },
  close: { zIndex: 1, width: 65, height: 65, borderRadius: 33, alignItems: 'center', justifyContent: 'center' },
});
