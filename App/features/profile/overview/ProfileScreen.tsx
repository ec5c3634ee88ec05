import { useScrollToTop } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { type FlatList, RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { failureText } from '@/foundation/failureText';
import { formatPhoneNumber } from '@/foundation/formatting';
import { openRoute } from '@/foundation/navigation';
import { useBriefWait } from '@/foundation/useBriefWait';
import { useStrings } from '@/localization';
import { useGetConsentsViewconsentsQuery } from '@/session/queries/generated/consents';
import { useGetCustomerQuery } from '@/session/queries/generated/customer';
import { useGetSettingsQuery } from '@/session/queries/generated/settings';
import { useGetV2SubscriptionlistQuery } from '@/session/queries/generated/subscriptions';
import { useGetUserQuery } from '@/session/queries/generated/user';
import { useRetryOnReturn } from '@/session/requests/useRetryOnReturn';
import { whyMissing } from '@/session/requests/whyMissing';
import { useIsOtpLogin } from '@/session/store/hooks';
import { useDarkMode } from '@/ui/base/appearance';
import { Body } from '@/ui/base/text';
import { isIos, paddingAndMargin, palette } from '@/ui/base/tokens';
import { Card, CardHeader, DoubleLoaderView } from '@/ui/boxes/cards';
import { Button, ButtonType } from '@/ui/controls/Button';
import { SafeAreaTop } from '@/ui/screen/safeArea';
import { useRefresh } from '@/ui/screen/useRefresh';
import { AccountCard } from './AccountCard';
import { AppSettingsCard } from './AppSettingsCard';
import { AuthCard } from './AuthCard';
import { LinkRow } from './LinkRow';
import { PersonHeader } from './PersonHeader';
import { ShareAppCard } from './ShareAppCard';
import { SubscriptionList } from './SubscriptionList';

/** The first screen of the profile tab. */
export function ProfileScreen() {
  const isOtpLogin = useIsOtpLogin();
  const backgroundColor = useDarkMode() ? palette.mainDarkBackground : palette.mainBackground;
  return (
    <SafeAreaTop style={{ backgroundColor }}>{isOtpLogin ? <SharedSubscriptionView /> : <PersonView />}</SafeAreaTop>
  );
}

type Load = { isLoading: boolean };

/**
 * Whether all needed queries have ended once, well or not; extras are waited for only briefly. It stays true from then
 * on: a new card asks again for what has failed, and if skeletons replaced it meanwhile, it would ask without end.
 */
function useHaveEnded(needed: readonly Load[], extras: readonly Load[] = []): boolean {
  const [haveEnded, setHaveEnded] = useState(false);
  const areExtrasAwaited = useBriefWait(extras.some(({ isLoading }) => isLoading));
  if (!haveEnded && !areExtrasAwaited && needed.every(({ isLoading }) => !isLoading)) setHaveEnded(true);
  return haveEnded;
}

const Skeletons = () => (
  <View style={styles.content}>
    <DoubleLoaderView />
  </View>
);

/** For those who came with a one-time code, which shows a subscription but no person. */
function SharedSubscriptionView() {
  const subscriptionList = useGetV2SubscriptionlistQuery();
  useRetryOnReturn([subscriptionList]);
  if (!useHaveEnded([subscriptionList])) return <Skeletons />;
  return (
    <ScrollView testID="sharedSubProfileView" contentContainerStyle={styles.content}>
      <Card>
        <PersonHeader iconType="Account" title={formatPhoneNumber(subscriptionList.data?.[0]?.msisdn)} />
      </Card>
      <AppSettingsCard />
      <AuthCard />
    </ScrollView>
  );
}

function PersonView() {
  const subscriptionList = useGetV2SubscriptionlistQuery();
  const settings = useGetSettingsQuery();
  const user = useGetUserQuery();
  const customer = useGetCustomerQuery();
  const consents = useGetConsentsViewconsentsQuery();
  const queries = [subscriptionList, settings, user, customer, consents];
  const page = useRef<FlatList<number>>(null);
  useScrollToTop(page);
  useRetryOnReturn(queries);
  const { refresh } = useRefresh(() => Promise.all(queries.map(({ refetch }) => refetch())));
  if (!useHaveEnded([subscriptionList, settings, user], [customer, consents])) return <Skeletons />;

  return (
    <SubscriptionList
      ref={page}
      testID="profileScrollView"
      refreshControl={isIos ? <RefreshControl refreshing={false} onRefresh={refresh} /> : undefined}
      contentContainerStyle={styles.content}
      subscriptions={subscriptionList.data ?? []}
      settings={settings.data?.subscriptions}
      header={
        <>
          <AccountCard user={user.data} isCustomer={Boolean(customer.data)} />
          <SubscriptionsTop error={whyMissing(subscriptionList)} onRetry={subscriptionList.refetch} />
        </>
      }
      ListFooterComponent={
        <>
          <SubscriptionsBottom />
          <OrdersCard />
          {consents.data && <ConsentsCard />}
          <AppSettingsCard />
          <ShareAppCard givenName={user.data?.firstName} />
          <AuthCard />
        </>
      }
    />
  );
}

/** The card of the subscriptions is drawn in two parts, above and below their rows, which belong to the list. */
function SubscriptionsTop({ error, onRetry }: { error?: unknown; onRetry: () => unknown }) {
  const { Profile, Commons } = useStrings();
  return (
    <Card style={styles.top}>
      <CardHeader title={Profile.my_subscriptions} />
      {error ? (
        <View style={styles.failure}>
          <Body>{failureText(error)}</Body>
          <Button type={ButtonType.Secondary} label={Commons.try_again} onPress={onRetry} />
        </View>
      ) : null}
    </Card>
  );
}

function SubscriptionsBottom() {
  const { Profile, Tabs } = useStrings();
  return (
    <Card style={styles.bottom}>
      <Button
        type={ButtonType.Tertiary}
        fullWidth
        label={Profile.add_subscriptions}
        testID="addSubscriptionFeedButton"
        onPress={() => openRoute('Subscription.Add', { backLabel: Tabs.profile })}
        style={styles.button}
      />
    </Card>
  );
}

function OrdersCard() {
  const { navBarTitle } = useStrings().PendingLogisticOrders;
  return (
    <Card>
      <LinkRow label={navBarTitle} route="PendingOrderScreen" testID="navigateToMyOrders" />
    </Card>
  );
}

function ConsentsCard() {
  const { Profile, Consents, Reservations } = useStrings();
  return (
    <Card>
      <CardHeader title={Profile.consents_and_reservations} />
      <LinkRow label={Consents.title} route="Consents" testID="navigateToMyConsents" />
      <LinkRow label={Reservations.title} route="Reservations" testID="navigateToMyReservations" />
    </Card>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  content: { padding: md },
  top: { marginBottom: 0, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  bottom: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  failure: { gap: md, paddingHorizontal: lg },
  button: { margin: lg, marginTop: md },
});
