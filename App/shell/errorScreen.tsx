import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Varededu } from '@/artwork/Varededu';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { useColors } from '@/ui/base/appearance';
import { Body, Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';

function ErrorPage({ children }: { children: ReactNode }) {
  const { title, body } = useStrings().ErrorScreen;
  const { background } = useColors();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom, backgroundColor: background }]}>
      <Varededu mood={VarededuMood.Worried} size={90} />
      <Heading>{title}</Heading>
      <Body style={styles.text}>{body}</Body>
      {children}
    </View>
  );
}

/** Shown in place of the whole app; `clearError` draws that again from scratch. */
export const ErrorView = ({ clearError }: { clearError: () => void }) => (
  <ErrorPage>
    <Button type={ButtonType.Secondary} label={useStrings().ErrorScreen.closeButton} onPress={clearError} />
  </ErrorPage>
);

type ScreenErrorProps = {
  tryAgain: () => void;
  /** Missing where nothing lies behind the screen. */
  goBack?: () => void;
};

/** Stands in for one screen. */
export function ScreenError({ tryAgain, goBack }: ScreenErrorProps) {
  const { Commons, Navigation } = useStrings();
  return (
    <ErrorPage>
      <Button type={ButtonType.Secondary} label={Commons.try_again} onPress={tryAgain} />
      {goBack && <Button type={ButtonType.Outline} label={Navigation.back_button_label} onPress={goBack} />}
    </ErrorPage>
  );
}

const { lg, xl } = paddingAndMargin;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: lg, paddingHorizontal: xl },
  text: { textAlign: 'center' },
});
