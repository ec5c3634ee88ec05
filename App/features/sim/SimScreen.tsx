import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStrings } from '@/localization';
import { useColors } from '@/ui/base/appearance';
import { paddingAndMargin } from '@/ui/base/tokens';
import { ContentWrapper, type ScrollTo } from '@/ui/screen/ContentWrapper';

type SimScreenProps = {
  navigation: { goBack: () => void };
  title?: string;
  emoji?: string;
  children: ReactNode | ((scrollTo: ScrollTo) => ReactNode);
};

/** The frame that the steps to a new or an activated SIM share. */
export function SimScreen({ navigation, title, emoji, children }: SimScreenProps) {
  const { back_button_label } = useStrings().Navigation;
  const { background } = useColors();
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={title ?? back_button_label}
      titleInContent
      emoji={emoji}
      gapAboveContent={false}
      containerBackgroundColor={background}
      render={(scrollTo) => (
        <View style={styles.content}>{typeof children === 'function' ? children(scrollTo) : children}</View>
      )}
    />
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, gap: paddingAndMargin.lg, padding: paddingAndMargin.lg } });
