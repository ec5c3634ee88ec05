import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { ActivationView } from '../../App/features/sim/activation/ActivationView';
import { EsimActivatedCard } from '../../App/features/sim/cards/EsimActivatedCard';
import { EsimPendingCard } from '../../App/features/sim/cards/EsimPendingCard';
import { MultipleEsimActivationCard } from '../../App/features/sim/cards/MultipleEsimActivationCard';
import { SingleEsimActivationCard } from '../../App/features/sim/cards/SingleEsimActivationCard';
import { EsimActivationState } from '../../App/platform/esimMocks';
import { addEsimActivatedCard, setEsimActivatedCardStepToFeedback } from '../../App/session/state/internalFlags';
import { store } from '../../App/session/store/store';
import { useColors } from '../../App/ui/base/appearance';
import pages from '../../operator/cms/esim.json';
import { esimCustomer } from '../../operator/customers/people';
import { calendarOf } from '../../operator/dates';

const states = Object.values(EsimActivationState).filter((state) => typeof state === 'number');

/** Everything that the activation of an eSIM can show. */
export function EsimActivationSection() {
  const { background, border } = useColors();
  return (
    <View style={styles.row}>
      {states.map((state) => (
        <View key={state} style={[styles.phone, { backgroundColor: background, borderColor: border }]}>
          <ActivationView
            state={state}
            page={pages[0] as never}
            fetchError="We could not reach our servers."
            failure="NotEnoughStorage"
            activate={() => {}}
            close={() => {}}
          />
        </View>
      ))}
    </View>
  );
}

function prepare() {
  const [first, second] = esimCustomer(calendarOf(new Date())).subscriptions;
  if (!first || !second) return [];
  for (const { record } of [first, second]) {
    store.dispatch(addEsimActivatedCard({ subscriptionId: record.id, existingSimType: 'pSim' }));
  }
  store.dispatch(setEsimActivatedCardStepToFeedback(second.record.id));
  return [first, second];
}

const order = (simServiceType: string) => ({ icc: simServiceType, activationCode: '', simServiceType, status: '' });
const callbacks = { subscriptionId: 1, next: () => {}, getBadgeLabel: (type: string) => type };

/** What the feed shows of eSIMs. */
export function EsimCardsSection() {
  const [subscriptions] = useState(prepare);
  return (
    <Provider store={store}>
      <View style={styles.row}>
        {[
          <EsimPendingCard key="pending" pendingOrderType="sorbel" badgeLabel="Twin eSIM" />,
          <SingleEsimActivationCard key="single" {...callbacks} eSimInfo={order('extraDataSim')} />,
          <MultipleEsimActivationCard
            key="multiple"
            {...callbacks}
            eSimInfo={[order('mainSim')]}
            pendingOrders={[{ type: 'sorbel', subscriptionId: 1, orderedAt: 0 }]}
          />,
          ...subscriptions.map(({ record }) => <EsimActivatedCard key={record.id} subscription={record} />),
        ].map((card) => (
          <View key={card.key} style={styles.card}>
            {card}
          </View>
        ))}
      </View>
    </Provider>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: 16 },
  phone: { width: 358, maxWidth: '100%', height: 640, borderWidth: 1 },
  card: { width: 358, maxWidth: '100%' },
});
