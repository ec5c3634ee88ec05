import { StyleSheet, View } from 'react-native';
import { SlothAnimationMemoed } from '@/artwork/SlothAnimationMemoed';
import { findSubscriptionById } from '@/foundation/subscriptions';
import { useStrings } from '@/localization';
import { type LogisticsOrder, useGetLogisticsQuery } from '@/session/queries/generated/logistics';
import { useGetV2SubscriptionlistQuery } from '@/session/queries/generated/subscriptions';
import { whyMissing } from '@/session/requests/whyMissing';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { LoaderView } from '@/ui/boxes/cards';
import { SectionEndpointErrorWithInfoBox, SectionInfoBox } from '@/ui/boxes/InfoBox';
import { ExpandableRow } from '@/ui/rows/expandable';
import { Section, SectionBorder, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { OrdersWithActivePortIn } from './OrdersWithActivePortIn';
import { OrderEntry, TrackingButton } from './orderParts';
import { othersOf, sortOrders } from './orders';

/** What the operator sends to the customer, and the numbers that are moved here. */
export function PendingLogisticsOrder({ navigation }: { navigation: { goBack: () => void } }) {
  const orders = useGetLogisticsQuery();
  const error = whyMissing(orders);
  const { navBarTitle, infoBoxTitle } = useStrings().PendingLogisticOrders;
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={navBarTitle}
      testID="pendingOrdersScrollView"
      render={() => {
        if (error) return <SectionEndpointErrorWithInfoBox error={error} onRetry={orders.refetch} />;
        if (!orders.data) return <LoaderView />;
        return (
          <>
            {orders.data.length > 0 && <Orders orders={orders.data} />}
            <SectionInfoBox title={infoBoxTitle} />
          </>
        );
      }}
    />
  );
}

function Orders({ orders }: { orders: LogisticsOrder[] }) {
  const { data: subscriptions } = useGetV2SubscriptionlistQuery();
  const getMsisdnFromSubId = (id: number) => findSubscriptionById(subscriptions, id)?.msisdn || ' ';
  const { activePortIns, otherActive, finished } = sortOrders(orders);
  return (
    <>
      <Section seperator={false}>
        <View style={styles.sloth}>
          <SlothAnimationMemoed />
        </View>
      </Section>
      {activePortIns.length > 0 && (
        <OrdersWithActivePortIn orders={activePortIns} getMsisdnFromSubId={getMsisdnFromSubId} />
      )}
      {otherActive.map((order) => (
        <Section key={order.orderId}>
          <SectionContent>
            {othersOf(order).map(({ name }, index) => (
              <OrderEntry key={index} name={name} order={order} />
            ))}
            <TrackingButton trackingUrl={order.trackingUrl} />
          </SectionContent>
        </Section>
      ))}
      {finished.length > 0 && <FinishedOrders orders={finished} />}
    </>
  );
}

function FinishedOrders({ orders }: { orders: LogisticsOrder[] }) {
  const { expandLabel } = useStrings().PendingLogisticOrders;
  return (
    <Section>
      <SectionContent style={styles.finished}>
        <ExpandableRow
          rowContentAccessibilityLabel={expandLabel}
          rowContent={() => <Body>{expandLabel}</Body>}
          expandableContent={() =>
            orders.flatMap((order) =>
              order.orderItems?.map(({ name }, index) => (
                <View key={`${order.orderId} ${index}`}>
                  <OrderEntry name={name} order={order} />
                  <SectionBorder />
                </View>
              )),
            )
          }
        />
      </SectionContent>
    </Section>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  // Room for the sloth's claws: they hang out of its box, where the next section would cover them.
  sloth: { alignItems: 'center', paddingTop: lg, paddingBottom: md },
  finished: { paddingVertical: md },
});
