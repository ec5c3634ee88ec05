import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Varededu } from '../artwork/Varededu';
import { VarededuMood } from '../foundation/vocabulary';
import { useStrings } from '../localization';
import { useColors } from '../ui/base/appearance';
import { Body, Heading } from '../ui/base/text';
import { paddingAndMargin } from '../ui/base/tokens';
import { Button, ButtonType } from '../ui/press';

/** Stands in for everything below the error boundary; `clearError` draws that again from scratch. */
export function ErrorView({ clearError }: { clearError: () => void }) {
  const { title, body, closeButton } = useStrings().ErrorScreen;
  const { background } = useColors();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom, backgroundColor: background }]}>
      <Varededu mood={VarededuMood.Worried} size={90} />
      <Heading>{title}</Heading>
      <Body style={styles.text}>{body}</Body>
      <Button type={ButtonType.Secondary} label={closeButton} onPress={clearError} />
    </View>
  );
}

const { lg, xl } = paddingAndMargin;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: lg, paddingHorizontal: xl },
  text: { textAlign: 'center' },
});
