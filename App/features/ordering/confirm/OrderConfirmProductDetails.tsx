import { StyleSheet, type TextStyle } from 'react-native';
import { formatPrice } from '@/foundation/formatting';
import { useStrings } from '@/localization';
import { useColors, useDarkMode } from '@/ui/base/appearance';
import { Body } from '@/ui/base/text';
import { FontWeight, paddingAndMargin, palette } from '@/ui/base/tokens';
import { ListRow } from '@/ui/rows/ListRow';
import { SectionBorder } from '@/ui/rows/sections';
import { type OrderCost, totalOf } from './orderCosts';

type DeliveryInfoItem = { label: string; value: string };

export type OrderConfirmProductDetailsProps = {
  offeringCost?: OrderCost;
  additionalCosts?: readonly OrderCost[];
  deliveryInfo?: readonly DeliveryInfoItem[];
  withBottomBorder?: boolean;
};

/** What the order costs, row by row. */
export function OrderConfirmProductDetails({
  offeringCost,
  additionalCosts = [],
  deliveryInfo = [],
  withBottomBorder,
}: OrderConfirmProductDetailsProps) {
  const { OrderSubscription, Commons } = useStrings();
  const { text } = useColors();
  const highlight = useDarkMode() ? palette.blue60 : palette.blue90;
  if (!offeringCost) return null;

  const amount = ({ price, hidePrice, isOneTimeFee }: OrderCost) =>
    hidePrice ? '' : formatPrice(price) + (isOneTimeFee ? '' : Commons.post_price_monthly);
  const look = (size: TextStyle, fontWeight: FontWeight = FontWeight.Regular) => [size, { color: text, fontWeight }];
  const hasTotal = additionalCosts.length > 0;

  return (
    <>
      <ListRow
        label={offeringCost.name}
        value={amount(offeringCost)}
        labelStyle={look(styles.main)}
        valueStyle={look(styles.main, hasTotal ? FontWeight.Regular : FontWeight.ExtraBold)}
      />
      {additionalCosts.map((cost, index) => (
        <ListRow
          key={index}
          label={cost.name}
          value={amount(cost)}
          labelStyle={styles.additionalText}
          valueStyle={styles.additionalText}
          style={[styles.additional, { backgroundColor: highlight }]}
        />
      ))}
      {deliveryInfo.map(({ label, value }) => (
        <Body key={label} style={styles.delivery}>
          <Body bold>{label}</Body> {value}
        </Body>
      ))}
      {hasTotal && (
        <>
          <SectionBorder style={styles.border} />
          <ListRow
            label={OrderSubscription.confirm.total}
            value={amount(totalOf([offeringCost, ...additionalCosts]))}
            labelStyle={look(styles.total, FontWeight.ExtraBold)}
            valueStyle={look(styles.total, FontWeight.ExtraBold)}
          />
        </>
      )}
      {withBottomBorder && <SectionBorder style={styles.border} />}
    </>
  );
}

const { xs, sm } = paddingAndMargin;

const styles = StyleSheet.create({
  main: { fontSize: 20, lineHeight: 28 },
  total: { fontSize: 21, lineHeight: 28 },
  additional: { marginHorizontal: -sm, paddingHorizontal: sm, paddingVertical: sm },
  additionalText: { color: palette.grey0 },
  delivery: { paddingVertical: xs },
  border: { marginVertical: sm },
});
