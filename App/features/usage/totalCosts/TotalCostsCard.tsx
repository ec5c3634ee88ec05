import { StyleSheet, View } from 'react-native';
import { formatDate, getDateInNorway, hasInvoiceInDateRange } from '@/foundation/dates';
import { failureText } from '@/foundation/failureText';
import { formatCost, getSubscriptionName } from '@/foundation/formatting';
import { openRoute } from '@/foundation/navigation';
import { getEmojiFromUserSettings } from '@/foundation/subscriptions';
import { DateFormatType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import type { SubscriptionCosts } from '@/session/queries/generated/costs';
import { useGetInvoicesQuery } from '@/session/queries/generated/invoices';
import { useGetSettingsQuery } from '@/session/queries/generated/settings';
import { EmojiView } from '@/ui/base/EmojiView';
import { Body, Label, LargeTitle } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Card, CardContent, ErrorCard, InnerCardBorder, LoaderView } from '@/ui/boxes/cards';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import { CostGraph } from './CostGraph';
import { useNamedCosts } from './useNamedCosts';

/** What all subscriptions together have cost so far this month. */
export function TotalCostsCard() {
  const { title, your_costs, bottom_button_label } = useStrings().CostCard;
  const { data: invoices, isLoading } = useGetInvoicesQuery();
  // The month is that of the answer: on a page that stays open over the end of a month, the sums are still those of the
  // old one.
  const { data: costs, fulfilledTimeStamp = 0, error, isFetching, refetch } = useNamedCosts();
  const settings = useGetSettingsQuery().data?.subscriptions;

  if (isLoading || (isFetching && !costs)) return <LoaderView />;
  if (!costs) return <ErrorCard title={title} message={failureText(error)} refetch={refetch} />;

  const now = getDateInNorway(fulfilledTimeStamp);
  const totalCost = costs.totalCost ?? 0;
  const subscriptionCosts = costs.subscriptionCosts;
  const month = formatDate(now, DateFormatType.MonthName);
  const hasGraph = totalCost !== 0 && subscriptionCosts.length > 0 && hasInvoiceInDateRange(invoices, now);
  return (
    <Card testID="totalCostsCard">
      <CardContent>
        <View style={styles.total}>
          <LargeTitle>{formatCost(totalCost)}</LargeTitle>
          <Body>
            {[your_costs.start, your_costs.highlighted, your_costs.end(month)].filter((part) => part).join(' ')}
          </Body>
        </View>
      </CardContent>
      <InnerCardBorder />
      <CardContent>
        {hasGraph && invoices && (
          <View style={styles.graph}>
            <CostGraph invoices={invoices} subscriptionTotal={totalCost} now={now} detailed={false} />
          </View>
        )}
        <View style={styles.rows}>
          {subscriptionCosts.map((entry) => (
            <SubscriptionRow
              key={entry.subscriptionId}
              {...entry}
              emoji={getEmojiFromUserSettings(settings, entry.subscriptionId)}
            />
          ))}
        </View>
      </CardContent>
      <TapNavigationButton label={bottom_button_label} onPress={() => openRoute('CostDetails')} testID="costDetails" />
    </Card>
  );
}

const SubscriptionRow = ({ username, msisdn, cost, emoji }: SubscriptionCosts & { emoji: string }) => (
  <View style={styles.row}>
    <View style={styles.name}>
      <Body dimmed numberOfLines={2} style={styles.shrinking}>
        {getSubscriptionName({ username, msisdn })}
      </Body>
      <EmojiView content={emoji} />
    </View>
    <Label>{formatCost(cost)}</Label>
  </View>
);

const { xs, sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  total: { paddingTop: lg, paddingBottom: md },
  graph: { marginTop: lg },
  rows: { marginVertical: md },
  row: { flexDirection: 'row', justifyContent: 'space-between', columnGap: 40, paddingVertical: xs },
  name: { flexDirection: 'row', alignItems: 'center', gap: sm, flexShrink: 1 },
  shrinking: { flexShrink: 1 },
});
