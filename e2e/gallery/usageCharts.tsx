import { formatISO, startOfMonth, subMonths } from 'date-fns';
import { useState } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { CircularMonthChart } from '../../App/features/usage/charts/CircularMonthChart';
import { createProgressItems, createYaxisItemsWithSmartSteps } from '../../App/features/usage/charts/usageModel';
import { DataUsageChartSection } from '../../App/features/usage/pastMonths/DataUsageChartSection';
import { CostGraph } from '../../App/features/usage/totalCosts/CostGraph';
import { TotalCostsCard } from '../../App/features/usage/totalCosts/TotalCostsCard';
import { setDateLocale } from '../../App/foundation/dateLocale';
import { getMappedLanguage } from '../../App/localization';
import { enhancedApi as costsApi } from '../../App/session/queries/generated/costs';
import { enhancedApi as invoicesApi } from '../../App/session/queries/generated/invoices';
import { store } from '../../App/session/store/store';
import { useColors } from '../../App/ui/base/appearance';
import { Tooltip } from '../../App/ui/boxes/Tooltip';
import { Section } from '../../App/ui/rows/sections';
import { privateCustomer } from '../../operator/customers/private';
import { pastMonthsOf } from '../../operator/customers/usage';
import { calendarOf } from '../../operator/dates';

function prepareMonths() {
  setDateLocale(getMappedLanguage());
  const [subscription] = privateCustomer(calendarOf(new Date())).subscriptions;
  const yAxisItems = createYaxisItemsWithSmartSteps(15);
  return { yAxisItems, progressItems: createProgressItems(pastMonthsOf(subscription!, new Date()), yAxisItems) };
}

const invoice = (monthsAgo: number, amount: number) => ({
  start: formatISO(startOfMonth(subMonths(new Date(), monthsAgo)), { representation: 'date' }),
  amount,
});
const invoices = [invoice(2, 1420), invoice(3, 1180), invoice(4, 1510)];

export function UsageChartsSection() {
  const [months] = useState(prepareMonths);
  return (
    <Section>
      <View style={{ gap: 32 }}>
        <DataUsageChartSection
          {...months}
          includeGifting
          height={250}
          currentDataPacketSize={10}
          nextAvailablePlanSize={15}
        />
        <CostGraph
          detailed={false}
          invoices={[invoice(1, 1325), ...invoices]}
          subscriptionTotal={980}
          now={new Date()}
        />
        <CostGraph detailed invoices={invoices} subscriptionTotal={980} now={new Date()} />
        <View style={{ height: 100 }}>
          <Tooltip
            text="You are not allowed to gift rollover data with this subscription."
            position={{ bottom: 0, right: 0 }}
          />
        </View>
      </View>
    </Section>
  );
}

function prepareCosts() {
  setDateLocale(getMappedLanguage());
  const subscriptionCosts = [
    { subscriptionId: 1001, username: 'Ingrid Solberg', msisdn: '40001001', cost: 311.5, costItems: [] },
    { subscriptionId: 1002, username: '', msisdn: '40001002', cost: 668.5, costItems: [] },
  ];
  store.dispatch(costsApi.util.upsertQueryData('getCosts', undefined, { totalCost: 980, subscriptionCosts }));
  store.dispatch(invoicesApi.util.upsertQueryData('getInvoices', undefined, [invoice(1, 1325), ...invoices]));
}

export function TotalCostsSection() {
  useState(prepareCosts);
  return (
    <Provider store={store}>
      <TotalCostsCard />
    </Provider>
  );
}

export function MonthChartScreen() {
  const [{ progressItems }] = useState(prepareMonths);
  return (
    <View style={{ flex: 1, backgroundColor: useColors().background }}>
      <CircularMonthChart includeGifting progressItems={progressItems} initialIndex={1} onClose={() => {}} />
    </View>
  );
}
