import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { getNotificationAction } from '../../App/features/feed/subscription/noticeActions';
import { SubscriptionCostCard } from '../../App/features/feed/subscription/SubscriptionCostCard';
import { SubscriptionInfoCard } from '../../App/features/feed/subscription/SubscriptionInfoCard';
import { SubscriptionNotificationBox } from '../../App/features/feed/subscription/SubscriptionNotifications';
import { InactiveSubscriptionStatusCard } from '../../App/features/feed/subscription/statusCards';
import { EsimPendingCard } from '../../App/features/sim';
import { setDateLocale } from '../../App/foundation/dateLocale';
import { getMappedLanguage, useStrings, useTranslate } from '../../App/localization';
import { enhancedApi as subscriptionsApi } from '../../App/session/queries/generated/subscriptions';
import { addNewUnfreezeOrder } from '../../App/session/state/subscriptionList';
import { store } from '../../App/session/store/store';
import { useDarkMode } from '../../App/ui/base/appearance';
import { Label } from '../../App/ui/base/text';
import { palette } from '../../App/ui/base/tokens';
import { discount, monthly, price } from '../../operator/customers/base';
import { businessCustomer } from '../../operator/customers/people';
import { privateCustomer } from '../../operator/customers/private';
import type { Subscription } from '../../operator/customers/records';
import { statusesCustomer } from '../../operator/customers/statuses';
import { calendarOf } from '../../operator/dates';

const reopened = 1101;

function prepare() {
  setDateLocale(getMappedLanguage());
  const calendar = calendarOf(new Date());
  const [business] = businessCustomer(calendar).subscriptions;
  const { subscriptions } = statusesCustomer(calendar);
  const variant = (id: number, of: Subscription | undefined, changes: object, more: Partial<Subscription> = {}) =>
    of && { ...of, ...more, record: { ...of.record, ...changes, id } };
  const entries = [
    ...privateCustomer(calendar).subscriptions,
    business,
    variant(1, business, { status: 'frozen' }),
    ...subscriptions.filter(({ record }) => record.status.includes('rozen') || record.status === 'active'),
    variant(2, subscriptions[1], { name: 'Frozen' }),
    variant(
      3,
      subscriptions[0],
      { upperAgeLimit: 28, usageCostSumsForCurrentMonth: undefined },
      {
        costs: [monthly('Tavik Ung', 1299.5), discount('Friends and family discount', 100, calendar.day(30))],
        simBinding: {
          subscriptionName: 'Tavik Ung',
          bindingExpirationDate: calendar.date(200),
          discount: price(50),
          price: price(249),
          rebindOfferingId: '1',
          userAction: { allowed: true },
        },
        commitmentPeriod: calendar.day(200),
      },
    ),
  ].filter((entry) => entry !== undefined);

  const { dispatch } = store;
  const { upsertQueryData } = subscriptionsApi.util;
  const records = entries.map(({ record }) => record);
  dispatch(upsertQueryData('getV2Subscriptionlist', undefined, records));
  for (const { record, costs, commitmentPeriod, simBinding } of entries) {
    dispatch(upsertQueryData('getSubscriptionsBySubscriptionIdCosts', record.id, costs));
    dispatch(upsertQueryData('getSubscriptionsBySubscriptionIdCommitmentperiod', record.id, commitmentPeriod));
    if (simBinding) dispatch(upsertQueryData('getSubscriptionsBySubscriptionIdZurezerada', record.id, simBinding));
  }
  dispatch(addNewUnfreezeOrder(reopened));
  return { records, statuses: subscriptions.map(({ record }) => record), notices: subscriptions[0]?.notices ?? [] };
}

const config = { amiliUrl: 'https://pay.example/', paperInvoicePrice: price(59) };

/** What the feed shows of one subscription besides its usage, in every state. */
export function SubscriptionCardsSection() {
  const [{ records, statuses, notices }] = useState(prepare);
  const translate = useTranslate();
  const texts = useStrings().SubscriptionNotifications.actions;
  const backgroundColor = useDarkMode() ? palette.mainDarkBackground : palette.mainBackground;
  const outOfService = statuses.filter(({ status }) => /terminated|suspended|lostStolen/.test(status));

  return (
    <Provider store={store}>
      <View style={[styles.cards, { backgroundColor }]}>
        <Entry title="Notices">
          {notices.map(({ heading, text, actionText, icon: _, ...notice }) => {
            const action = getNotificationAction(
              { ...notice, actionText: translate(actionText) },
              { subscriptionId: 1100, texts, remove: () => {} },
            );
            return (
              <SubscriptionNotificationBox
                key={notice.id}
                title={translate(heading)}
                text={translate(text)}
                buttonText={action?.label}
                buttonType={action?.type}
                onPressButton={action?.onPress}
                onDismiss={() => {}}
                style={styles.notice}
              />
            );
          })}
        </Entry>
        {outOfService.map((subscription) => (
          <Entry key={subscription.id} title={subscription.status}>
            <InactiveSubscriptionStatusCard subscription={subscription} config={config} />
          </Entry>
        ))}
        <Entry title="eSIM on its way">
          <EsimPendingCard />
        </Entry>
        {records.map((subscription) => (
          <Entry key={subscription.id} title={`${subscription.id} ${subscription.status}`}>
            <SubscriptionCostCard subscriptionId={subscription.id} />
            <SubscriptionInfoCard subscription={subscription} />
          </Entry>
        ))}
      </View>
    </Provider>
  );
}

const Entry = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.entry}>
    <Label>{title}</Label>
    {children}
  </View>
);

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: 16 },
  entry: { width: 358, maxWidth: '100%' },
  notice: { marginBottom: 16 },
});
