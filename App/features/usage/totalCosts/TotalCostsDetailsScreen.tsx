import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { formatDate, hasInvoiceInDateRange } from '../../../foundation/dates';
import { formatCost, getSubscriptionName } from '../../../foundation/formatting';
import { DateFormatType } from '../../../foundation/vocabulary';
import { useStrings } from '../../../localization';
import { type CostsOverview, useGetCostsQuery } from '../../../session/api/generated/costs';
import { type Invoice, useGetInvoicesQuery } from '../../../session/api/generated/invoices';
import { Body, Label, TextWithStyledFont } from '../../../ui/base/text';
import { FontWeight, paddingAndMargin } from '../../../ui/base/tokens';
import { ListRow } from '../../../ui/listRow';
import { Loader } from '../../../ui/press';
import { ContentWrapper } from '../../../ui/scaffold';
import { Section, SectionBorder, SectionContent, SectionError } from '../../../ui/sections';
import type { UsageScreens } from '../screens';
import { CostGraph } from './CostGraph';

type Props = NativeStackScreenProps<UsageScreens, 'CostDetails'>;

/** What each subscription has cost so far this month. */
export function TotalCostsDetailsScreen({ navigation }: Props) {
  const { CostDetails, Errors } = useStrings();
  const { data: invoices } = useGetInvoicesQuery();
  const { data: costs, isLoading, isFetching, isError, refetch } = useGetCostsQuery();
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={CostDetails.title}
      testID="totalCostsScrollView"
      refresh={refetch}
      isRefreshing={isFetching && !isLoading}
      render={() => {
        if (isLoading) return <Loader animating />;
        if (isError || !costs) return <SectionError title={CostDetails.title} content={Errors.network_error} />;
        return <Costs {...costs} invoices={invoices} />;
      }}
    />
  );
}

function Costs({ totalCost, subscriptionCosts, invoices }: CostsOverview & { invoices?: Invoice[] }) {
  'use no memo'; // The clock decides, too.
  const { accrued_costs, terms } = useStrings().CostDetails;
  const month = formatDate(new Date(), DateFormatType.MonthName);
  const hasCosts = subscriptionCosts?.length > 0;
  return (
    <>
      {hasCosts && invoices && hasInvoiceInDateRange(invoices) && (
        <Section style={styles.padded}>
          <CostGraph detailed invoices={invoices} subscriptionTotal={totalCost} />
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
      {hasCosts && (
        <Section>
          {subscriptionCosts.map(({ subscriptionId, username, msisdn, costItems }, index) => (
            <Fragment key={subscriptionId}>
              {index > 0 && <SectionBorder />}
              <SectionContent style={styles.padded}>
                <Label accessibilityRole="header">{getSubscriptionName({ username, msisdn })}</Label>
                {costItems?.map(({ title, cost }, row) => (
                  <ListRow key={row} label={title} value={formatCost(cost)} />
                ))}
              </SectionContent>
            </Fragment>
          ))}
        </Section>
      )}
      <Body emphasize style={styles.terms}>
        {terms}
      </Body>
    </>
  );
}

const { sm, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  padded: { paddingVertical: lg },
  centered: { alignItems: 'center' },
  total: { fontSize: 28, lineHeight: 36, fontWeight: FontWeight.Bold, marginTop: sm },
  terms: { textAlign: 'center', padding: lg },
});
