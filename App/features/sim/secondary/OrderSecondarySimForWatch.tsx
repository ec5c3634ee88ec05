import { StyleSheet, View } from 'react-native';
import { useStrings } from '@/localization';
import { useColors } from '@/ui/base/appearance';
import { ThemeText } from '@/ui/base/themeText';
import { paddingAndMargin } from '@/ui/base/tokens';
import { HighlightBox } from '@/ui/boxes/HighlightBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { ExpandableTextRow } from '@/ui/rows/expandable';
import type { SimScreenProps } from '../screens';
import { OrderHeader } from './OrderHeader';
import { getWatchOrder } from './order';

export function OrderSecondarySimForWatch({ navigation, route }: SimScreenProps<'OrderSecondarySimScreen'>) {
  const { subscription, simCards, secondarySimService } = route.params;
  const texts = useStrings().OrderSecondarySimScreen;
  const { border } = useColors();
  const goToOrderConfirm = () =>
    navigation.navigate('OrderSecondarySimConfirmScreen', {
      subscription,
      simCards,
      secondarySimService,
      postData: getWatchOrder(secondarySimService),
      simType: 'eSim',
      name: texts.sorbelWatchSim,
    });
  const watches = [
    { title: texts.galaxyWatchTitle, description: texts.galaxyWatchDescription },
    { title: texts.otherWatchTitle, description: texts.otherWatchDescription },
  ];
  return (
    <>
      <OrderHeader {...route.params} title={texts.sorbelWatchSim} illustration="Smartwatch" />
      <HighlightBox style={{ paddingHorizontal: md }}>
        <ThemeText>{texts.watchLimitations}</ThemeText>
      </HighlightBox>
      <View style={styles.watches}>
        <ThemeText variant="heading-xs">{texts.chooseSimType}</ThemeText>
        {watches.map(({ title, description }) => (
          <View key={title} style={[styles.watch, { borderColor: border }]}>
            <ExpandableTextRow
              rowContentAccessibilityLabel={`${title}, ${description}`}
              rowContent={() => (
                <>
                  <ThemeText variant="body-m-bold">{title}</ThemeText>
                  <ThemeText>{description}</ThemeText>
                </>
              )}
              expandableContent={() => (
                <View style={styles.order}>
                  <Button
                    type={ButtonType.Secondary}
                    fullWidth
                    label={texts.orderSorbelEsim}
                    onPress={goToOrderConfirm}
                  />
                </View>
              )}
            />
          </View>
        ))}
      </View>
    </>
  );
}

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  watches: { gap: md },
  watch: { borderWidth: 1, borderRadius: sm, padding: md },
  order: { paddingTop: md },
});
