import { useScrollToTop } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { formatPhoneNumber } from '../../../foundation/formatting';
import { openRoute } from '../../../foundation/navigation';
import { useStrings } from '../../../localization';
import { useGetConsentsViewconsentsQuery } from '../../../session/api/generated/consents';
import { useGetCustomerQuery } from '../../../session/api/generated/customer';
import { useGetSettingsQuery } from '../../../session/api/generated/settings';
import { useGetV2SubscriptionlistQuery } from '../../../session/api/generated/subscriptions';
import { useGetUserQuery } from '../../../session/api/generated/user';
import { useIsOtpLogin } from '../../../session/hooks';
import { useDarkMode } from '../../../ui/base/appearance';
import { isIos, paddingAndMargin, palette } from '../../../ui/base/tokens';
import { Card, CardHeader, DoubleLoaderView } from '../../../ui/cards';
import { Button, ButtonType } from '../../../ui/press';
import { SafeAreaTop } from '../../../ui/safeArea';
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

/**
 * Whether everything has come once, or has failed. What failed is asked for again as soon as a card needs it, too: were
 * the cards taken away for that time, they would ask forever.
 */
function useHaveEnded(queries: readonly { isLoading: boolean }[]): boolean {
  const [haveEnded, setHaveEnded] = useState(false);
  if (!haveEnded && queries.every(({ isLoading }) => !isLoading)) setHaveEnded(true);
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
  if (!useHaveEnded([subscriptionList])) return <Skeletons />;
  const first = subscriptionList.data?.[0];
  return (
    <ScrollView testID="sharedSubProfileView" contentContainerStyle={styles.content}>
      <Card>
        <PersonHeader iconType="Account" title={formatPhoneNumber(first?.msisdn)} />
      </Card>
      <AppSettingsCard />
      <AuthCard firstSubscriptionId={first?.id} />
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
  const scrollView = useRef<ScrollView>(null);
  useScrollToTop(scrollView);
  if (!useHaveEnded(queries)) return <Skeletons />;

  const refetchAll = () => {
    for (const { refetch } of queries) refetch();
  };
  return (
    <ScrollView
      ref={scrollView}
      testID="profileScrollView"
      refreshControl={isIos ? <RefreshControl refreshing={false} onRefresh={refetchAll} /> : undefined}
      contentContainerStyle={styles.content}
    >
      <AccountCard user={user.data} isCustomer={Boolean(customer.data)} />
      <SubscriptionsCard subscriptions={subscriptionList.data ?? []} settings={settings.data?.subscriptions} />
      <OrdersCard />
      {consents.data && <ConsentsCard />}
      <AppSettingsCard />
      <ShareAppCard givenName={user.data?.firstName} />
      <AuthCard />
    </ScrollView>
  );
}

function SubscriptionsCard(props: Parameters<typeof SubscriptionList>[0]) {
  const { Profile, Tabs } = useStrings();
  return (
    <Card>
      <CardHeader title={Profile.my_subscriptions} />
      <SubscriptionList {...props} />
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
  button: { margin: lg, marginTop: md },
});
