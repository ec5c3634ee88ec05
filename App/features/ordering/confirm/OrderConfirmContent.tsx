import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ThemeText } from '@/ui/base/themeText';
import { paddingAndMargin } from '@/ui/base/tokens';
import type { IconType } from '@/ui/icons/Icon';
import { SectionBorder } from '@/ui/rows/sections';
import { TextWithIcon } from './TextWithIcon';

type OrderConfirmContentProps = {
  iconType?: IconType;
  title?: string;
  description?: string;
  children?: ReactNode;
};

/** What an order without a price asks the user to confirm. */
export const OrderConfirmContent = ({ iconType, title, description, children }: OrderConfirmContentProps) => (
  <View style={styles.content}>
    <View style={styles.block}>
      <TextWithIcon textType="headline5" iconType={iconType} label={title} spacing={paddingAndMargin.sm} />
    </View>
    {description || children ? (
      <>
        <SectionBorder />
        <View style={styles.block}>
          {description ? <ThemeText variant="body-m">{description}</ThemeText> : null}
          {children}
        </View>
      </>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  block: { padding: paddingAndMargin.lg },
});
