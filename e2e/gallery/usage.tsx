import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { shouldSuggestTopUp } from '../../App/features/feed/usage/cardRules';
import { SubscriptionUsageCard } from '../../App/features/feed/usage/SubscriptionUsageCard';
import { setDateLocale } from '../../App/foundation/dateLocale';
import { getMappedLanguage } from '../../App/localization';
import { enhancedApi as subscriptionsApi } from '../../App/session/queries/generated/subscriptions';
import { store } from '../../App/session/store/store';
import { useDarkMode } from '../../App/ui/base/appearance';
import { Label } from '../../App/ui/base/text';
import { palette } from '../../App/ui/base/tokens';
import campaigns from '../../operator/cms/campaigns.json';
import { activeOvrin } from '../../operator/customers/base';
import { dataCustomer } from '../../operator/customers/dataStates';
import { privateCustomer } from '../../operator/customers/private';
import type { Subscription } from '../../operator/customers/records';
import { calendarOf } from '../../operator/dates';

type Entry = Pick<Subscription, 'record' | 'ovrin'> & { title: string };

/** The usage of all plans that two demo customers have, and then states in which none of these plans is. */
function createEntries(): Entry[] {
  const calendar = calendarOf(new Date());
  const entries = [privateCustomer, dataCustomer]
    .flatMap((create) => create(calendar).subscriptions)
    .map(({ record, ovrin, nickname }) => ({ title: `${record.id} ${nickname ?? record.name}`, record, ovrin }));
  const variant = (id: number, of: number, title: string, changes: object, ovrin?: Entry['ovrin']): Entry => {
    const entry = entries.find(({ record }) => record.id === of)!;
    return { title, record: { ...entry.record, ...changes, id }, ovrin: ovrin ?? entry.ovrin };
  };
  const inState = (productState: 'assigning' | 'terminating') => {
    const { product } = activeOvrin(calendar, 12);
    return { product: product && { ...product, productState } };
  };
  return [
    ...entries,
    variant(1, 1205, 'Ovrin assigning', { remainingOvrinData: 20 * 1024 ** 3 }, inState('assigning')),
    variant(2, 1205, 'Ovrin terminating', {}, inState('terminating')),
    variant(3, 1207, 'Frozen', { status: 'frozen' }),
    variant(5, 1001, 'Data on the own network alone', { initialOffNetData: 0, totalRemainingDataPercentage: 99.6 }),
    variant(4, 1208, 'Unlimited without speed cap', {
      speedCap: undefined,
      totalRemainingData: 1,
      services: undefined,
    }),
  ];
}

function prepare(): Entry[] {
  setDateLocale(getMappedLanguage());
  const entries = createEntries();
  const records = entries.map(({ record }) => record);
  store.dispatch(subscriptionsApi.util.upsertQueryData('getV2Subscriptionlist', undefined, records));
  return entries;
}

export function UsageSection() {
  const [entries] = useState(prepare);
  const backgroundColor = useDarkMode() ? palette.mainDarkBackground : palette.mainBackground;
  return (
    <Provider store={store}>
      <View style={[styles.cards, { backgroundColor }]}>
        {entries.map(({ title, record, ovrin }) => (
          <View key={record.id} style={styles.card}>
            <Label>{title}</Label>
            <SubscriptionUsageCard
              subscriptionId={record.id}
              showTopUpButton={shouldSuggestTopUp(record, 25)}
              ovrinSubscriptionService={ovrin}
              cardEnrichment={ovrin?.offering?.campaignInformation && campaigns[0]}
            />
          </View>
        ))}
      </View>
    </Provider>
  );
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: 16 },
  card: { width: 358, maxWidth: '100%' },
});
