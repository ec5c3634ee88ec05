import { StyleSheet, View } from 'react-native';
import { formatDate, getDateInNorway } from '@/foundation/dates';
import { failureText } from '@/foundation/failureText';
import { formatCost } from '@/foundation/formatting';
import { openRoute } from '@/foundation/navigation';
import { calculateSubscriptionServiceCost, getPrice } from '@/foundation/prices';
import { shouldDisplayClbs } from '@/foundation/subscriptions';
import { DateFormatType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { useGetSubscriptionsBySubscriptionIdCostsQuery } from '@/session/queries/generated/subscriptions';
import { useIsOtpLogin, useSubscriptionById } from '@/session/store/hooks';
import { Body, TextWithStyledFont } from '@/ui/base/text';
import { FontWeight, paddingAndMargin } from '@/ui/base/tokens';
import { Card, CardContent, CardHeader, ErrorCard, InnerCardBorder, LoaderView } from '@/ui/boxes/cards';
import { CardButton } from './CardButton';
import { cardQuery } from './cardQuery';

/** What the subscription has cost so far this month. */
export function SubscriptionCostCard({ subscriptionId }: { subscriptionId: number }) {
  const { SubscriptionDetails, Clbs } = useStrings();
  const texts = SubscriptionDetails.costs;
  const isOtpLogin = useIsOtpLogin();
  const subscription = useSubscriptionById(subscriptionId);
  const query = useGetSubscriptionsBySubscriptionIdCostsQuery(subscriptionId, { skip: !subscription });
  const { data: costs, isLoading, isError } = cardQuery(query);

  if (isLoading) return <LoaderView />;
  if (isError) return <ErrorCard title={texts.title} message={failureText(query.error)} refetch={query.refetch} />;
  if (!subscription || !costs?.length) return null;
  const summary = calculateSubscriptionServiceCost(subscription.usageCostSumsForCurrentMonth, costs, subscription);
  if (!summary) return null;
  const month = formatDate(getDateInNorway(query.fulfilledTimeStamp ?? 0), DateFormatType.MonthName);

  return (
    <Card testID="subscriptionCostCard">
      <CardHeader title={texts.title} />
      <CardContent>
        {subscription.usageLookupFailed ? (
          <Body>{texts.lookup_failed}</Body>
        ) : (
          <>
            <TextWithStyledFont style={styles.amount}>
              {formatCost(getPrice(summary.totalCost, subscription.isBusinessSubscription))}
            </TextWithStyledFont>
            <TextWithStyledFont style={styles.month}>{`${texts.estimated} ${month}`}</TextWithStyledFont>
          </>
        )}
        <View style={styles.discounts}>
          {summary.discounts.map(
            ({ id, productName, endDay }) =>
              endDay && (
                <Body key={id} emphasize style={styles.discount}>
                  {texts.discount_end_date(productName, formatDate(endDay, DateFormatType.ShortDate))}
                </Body>
              ),
          )}
        </View>
      </CardContent>
      {!isOtpLogin && (
        <>
          <InnerCardBorder style={styles.border} />
          {shouldDisplayClbs(subscription) && (
            <CardButton
              label={Clbs.navButton}
              onPress={() => openRoute('SubscriptionCostControlSettings', { subscriptionId })}
            />
          )}
          <CardButton
            label={texts.see_detailed_view}
            onPress={() => openRoute('Subscription.Details.Costs', { subscriptionId })}
          />
        </>
      )}
    </Card>
  );
}

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  amount: { fontSize: 24, lineHeight: 32, fontWeight: FontWeight.Bold },
  month: { fontSize: 16, lineHeight: 24, fontWeight: FontWeight.SemiBold },
  discounts: { marginBottom: md },
  discount: { marginTop: sm },
  border: { marginBottom: md },
});
