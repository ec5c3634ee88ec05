import { StyleSheet, View } from 'react-native';
import { useStrings } from '@/localization';
import { ThemeText } from '@/ui/base/themeText';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Illustration, type IllustrationType } from '@/ui/icons/Illustration';
import type { SimScreens } from '../screens';
import { getPriceText } from './price';

type OrderHeaderProps = Pick<SimScreens['OrderSecondarySimScreen'], 'subscription' | 'secondarySimService'> & {
  title: string;
  illustration: IllustrationType;
};

/** What is ordered, and its price. */
export function OrderHeader({ title, illustration, subscription, secondarySimService }: OrderHeaderProps) {
  const { OrderSecondarySim } = useStrings();
  return (
    <View style={styles.header}>
      <View style={styles.texts}>
        <ThemeText variant="heading-l" accessibilityRole="header">
          {title}
        </ThemeText>
        <ThemeText>
          {getPriceText(secondarySimService, subscription.isBusinessSubscription, OrderSecondarySim)}
        </ThemeText>
      </View>
      <Illustration type={illustration} size={96} />
    </View>
  );
}

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: md },
  texts: { flex: 1, gap: sm },
});
