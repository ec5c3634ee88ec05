import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStrings } from '../../localization';
import { useColors } from '../../ui/base/appearance';
import { paddingAndMargin } from '../../ui/base/tokens';
import { ContentWrapper } from '../../ui/scaffold';

type SimScreenProps = { navigation: { goBack: () => void }; children: ReactNode };

/** The frame that the steps of an activation share. */
export function SimScreen({ navigation, children }: SimScreenProps) {
  const { back_button_label } = useStrings().Navigation;
  const { background } = useColors();
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={back_button_label}
      gapAboveContent={false}
      containerBackgroundColor={background}
      render={() => <View style={styles.content}>{children}</View>}
    />
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, gap: paddingAndMargin.lg, padding: paddingAndMargin.lg } });
