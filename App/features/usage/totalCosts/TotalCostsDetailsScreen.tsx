import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { formatDate, getDateInNorway, hasInvoiceInDateRange } from '@/foundation/dates';
import { formatCost, getSubscriptionName } from '@/foundation/formatting';
import { isNotFound } from '@/foundation/requestErrors';
import { DateFormatType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import type { CostsOverview } from '@/session/queries/generated/costs';
import { type Invoice, useGetInvoicesQuery } from '@/session/queries/generated/invoices';
import { retryMissing, whyMissing } from '@/session/requests/whyMissing';
import { Body, Label, TextWithStyledFont } from '@/ui/base/text';
import { FontWeight, paddingAndMargin } from '@/ui/base/tokens';
import { SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { ListRow } from '@/ui/rows/ListRow';
import { Section, SectionBorder, SectionContent, SectionLoader, sectionRows } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { UsageScreens } from '../screens';
import { CostGraph } from './CostGraph';
import { useNamedCosts } from './useNamedCosts';

type Props = NativeStackScreenProps<UsageScreens, 'CostDetails'>;

/** What each subscription has cost so far this month. */
export function TotalCostsDetailsScreen({ navigation }: Props) {
  const { title, accrued_costs } = useStrings().CostDetails;
  const invoices = useGetInvoicesQuery();
  const query = useNamedCosts();
  const { data: costs, fulfilledTimeStamp = 0 } = query;
  const isLoading = query.isLoading || invoices.isLoading;
  // The operator answers 404 to a customer without invoices, which is no failure.
  const failure = whyMissing(query, ...(isNotFound(invoices.error) ? [] : [invoices]));
  const refresh = () => Promise.all([query.refetch(), invoices.refetch()]);
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={title}
      testID="totalCostsScrollView"
      refresh={refresh}
      render={() => (
        <>
          {isLoading && <SectionLoader />}
          {failure !== undefined && (
            <SectionEndpointErrorWithInfoBox error={failure} onRetry={() => retryMissing(query, invoices)} />
          )}
          {costs && <Total {...costs} invoices={invoices.data} now={getDateInNorway(fulfilledTimeStamp)} />}
        </>
      )}
      rows={costs ? [...subscriptionRows(costs, accrued_costs.highlighted), <Terms key="terms" />] : []}
    />
  );
}

type TotalProps = CostsOverview & { invoices?: Invoice[]; now: Date };

function Total({ totalCost, subscriptionCosts, invoices, now }: TotalProps) {
  const { accrued_costs } = useStrings().CostDetails;
  const month = formatDate(now, DateFormatType.MonthName);
  return (
    <>
      {subscriptionCosts.length > 0 && invoices && hasInvoiceInDateRange(invoices, now) && (
        <Section style={styles.padded}>
          <CostGraph detailed invoices={invoices} subscriptionTotal={totalCost} now={now} />
        </Section>
      )}
      <Section>
        <SectionContent style={[styles.padded, styles.centered]}>
          <Body>
            <Label>{accrued_costs.highlighted}</Label> {accrued_costs.end(month)}
          </Body>
          <TextWithStyledFont style={styles.total}>{formatCost(totalCost)}</TextWithStyledFont>
        </SectionContent>
      </Section>
    </>
  );
}

const subscriptionRows = ({ subscriptionCosts }: CostsOverview, costSoFar: string) =>
  sectionRows(
    'subscriptions',
    subscriptionCosts.map(({ subscriptionId, username, msisdn, cost, costItems }, index) => (
      <View key={subscriptionId}>
        {index > 0 && <SectionBorder style={styles.border} />}
        <Label accessibilityRole="header">{getSubscriptionName({ username, msisdn })}</Label>
        {(costItems?.length ? costItems : [{ title: costSoFar, cost }]).map((item, row) => (
          <ListRow key={row} label={item.title} value={formatCost(item.cost)} />
        ))}
      </View>
    )),
  );

const Terms = () => (
  <Body emphasize style={styles.terms}>
    {useStrings().CostDetails.terms}
  </Body>
);

const { sm, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  padded: { paddingVertical: lg },
  border: { marginVertical: lg, marginHorizontal: -lg },
  centered: { alignItems: 'center' },
  total: { fontSize: 28, lineHeight: 36, fontWeight: FontWeight.Bold, marginTop: sm },
  terms: { textAlign: 'center', padding: lg },
});
