import { StyleSheet, View } from 'react-native';
import { formatDate, getDateInNorway } from '@/foundation/dates';
import { openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import type { LogisticsOrder, LogisticsOrderItem } from '@/session/queries/generated/logistics';
import { useSubscriptionById } from '@/session/store/hooks';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { ListRow } from '@/ui/rows/ListRow';
import { Section, SectionBorder, SectionContent } from '@/ui/rows/sections';
import { ItemName, OrderRows, OrderStatus, TrackingButton } from './orderParts';
import { othersOf, portInsOf } from './orders';

type GetMsisdn = (subscriptionId: number) => string;
type Props = { orders: LogisticsOrder[]; getMsisdnFromSubId: GetMsisdn };

/** Orders with a number on its way here: first the numbers, then what is sent along with them. */
export function OrdersWithActivePortIn({ orders, getMsisdnFromSubId }: Props) {
  const withParcels = orders.filter((order) => othersOf(order).length > 0);
  return (
    <Section>
      <SectionContent>
        {orders.map((order) =>
          portInsOf(order).map((item, index) => (
            <PortIn
              key={`${order.orderId} ${index}`}
              order={order}
              item={item}
              msisdn={getMsisdnFromSubId(item.subscriptionId)}
            />
          )),
        )}
        {withParcels.map((order) => (
          <View key={order.orderId}>
            <Parcel order={order} />
            {order !== withParcels.at(-1) && <SectionBorder />}
          </View>
        ))}
      </SectionContent>
    </Section>
  );
}

function PortIn({ order, item, msisdn }: { order: LogisticsOrder; item: LogisticsOrderItem; msisdn: string }) {
  const texts = useStrings().PendingLogisticOrders;
  const { name, subscriptionId, activationTime } = item;
  // A changed porting time shows in the list of subscriptions first.
  const portingTime = useSubscriptionById(subscriptionId)?.portingTimeUtc || activationTime;
  return (
    <View style={styles.entry}>
      <ItemName>{name}</ItemName>
      <OrderStatus status={order.status} />
      <ListRow label={texts.phoneLabel} value={msisdn} />
      <OrderRows order={order} />
      <ListRow label={texts.portingLabel} value={portingTime ? formatDate(getDateInNorway(portingTime)) : '?'} />
      <Button
        type={ButtonType.Tertiary}
        fullWidth
        label={texts.changePortingButtonLabel}
        onPress={() => openRoute('ChangePortingTime', { subscriptionId })}
        style={styles.button}
      />
    </View>
  );
}

const Parcel = ({ order }: { order: LogisticsOrder }) => (
  <View style={styles.entry}>
    {othersOf(order).map(({ name }, index) => (
      <ItemName key={index}>{name}</ItemName>
    ))}
    <OrderStatus status={order.status} />
    <OrderRows order={order} />
    <TrackingButton trackingUrl={order.trackingUrl} />
  </View>
);

const { md } = paddingAndMargin;

const styles = StyleSheet.create({ entry: { paddingVertical: md }, button: { marginTop: md } });
