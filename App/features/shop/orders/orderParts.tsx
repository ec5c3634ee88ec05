import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/foundation/dates';
import { useStrings } from '@/localization';
import type { LogisticsOrder } from '@/session/queries/generated/logistics';
import { useDarkMode } from '@/ui/base/appearance';
import { Body, Title } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { ButtonType } from '@/ui/controls/Button';
import { ExternalLinkButton, useLinkOpener } from '@/ui/controls/links';
import { Dot } from '@/ui/rows/Dot';
import { ListRow } from '@/ui/rows/ListRow';
import { lookOfStatus } from './orders';

export const ItemName = ({ children }: { children: string }) => <Title style={styles.name}>{children}</Title>;

export function OrderStatus({ status }: Pick<LogisticsOrder, 'status'>) {
  const { orderStatus } = useStrings().PendingLogisticOrders;
  const { text, color } = lookOfStatus(status, useDarkMode());
  return (
    <View style={styles.status}>
      <Dot filled color={color} />
      <Body numberOfLines={1}>{orderStatus[text]}</Body>
    </View>
  );
}

export function OrderRows({ order }: { order: LogisticsOrder }) {
  const { orderLabel, dateLabel } = useStrings().PendingLogisticOrders;
  return (
    <>
      <ListRow label={orderLabel} value={String(order.orderId)} />
      <ListRow label={dateLabel} value={formatDate(order.orderDate)} />
    </>
  );
}

export const OrderEntry = ({ name, order }: { name: string; order: LogisticsOrder }) => (
  <View style={styles.entry}>
    <ItemName>{name}</ItemName>
    <OrderStatus status={order.status} />
    <OrderRows order={order} />
  </View>
);

/** Nothing until the carrier has the parcel. */
export function TrackingButton({ trackingUrl }: Pick<LogisticsOrder, 'trackingUrl'>) {
  const { trackOrderLabel } = useStrings().PendingLogisticOrders;
  const open = useLinkOpener(trackingUrl);
  if (!trackingUrl) return null;
  return (
    <ExternalLinkButton
      type={ButtonType.Secondary}
      fullWidth
      label={trackOrderLabel}
      onPress={open}
      style={styles.button}
    />
  );
}

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  name: { textAlign: 'center' },
  status: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: sm, marginVertical: sm },
  entry: { paddingVertical: md },
  button: { marginVertical: md },
});
