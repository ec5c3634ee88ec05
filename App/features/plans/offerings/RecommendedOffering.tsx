import { StyleSheet, View } from 'react-native';
import { BlockContentRendererV2 } from '@/cms/RichText';
import { formatPrice } from '@/foundation/formatting';
import { getPrice } from '@/foundation/prices';
import { useStrings } from '@/localization';
import { Title } from '@/ui/base/text';
import { FontWeight, paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import type { Offering } from './offering';

export type RecommendedOfferingProps = { offering: Offering; offeringSelected: (offering: Offering) => unknown };

/** The price is the one with VAT for everybody. */
export function RecommendedOffering({ offering, offeringSelected }: RecommendedOfferingProps) {
  const { ChangeSubscription, Commons, OrderSubscription } = useStrings();
  const { name, price, enrichment } = offering;
  return (
    <View style={styles.card}>
      <Title style={styles.title}>{name}</Title>
      {enrichment?.description && (
        <BlockContentRendererV2 endsTight blocks={enrichment.description} style={styles.description} />
      )}
      <View style={styles.footer}>
        <Title accessibilityRole="text" style={styles.title}>
          {formatPrice(getPrice(price)) + Commons.post_price_monthly}
        </Title>
        <Button
          type={ButtonType.Primary}
          label={OrderSubscription.recommendedOffering.readMore}
          accessibilityHint={ChangeSubscription.read_more_hint(name)}
          onPress={() => offeringSelected(offering)}
        />
      </View>
    </View>
  );
}

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  card: { paddingVertical: md },
  title: { fontWeight: FontWeight.ExtraBold, flexShrink: 1 },
  description: { marginTop: sm },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: sm,
    marginTop: md,
  },
});
