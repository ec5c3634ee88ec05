import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { TotalCostsCard } from '@/features/usage';
import { failureText } from '@/foundation/failureText';
import { openRoute } from '@/foundation/navigation';
import type { SubscriptionListItem } from '@/foundation/records';
import { isSubscriptionActive } from '@/foundation/subscriptions';
import { useBriefWait } from '@/foundation/useBriefWait';
import { InvoiceType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { useGetCostsQuery } from '@/session/queries/generated/costs';
import { useGetCustomerQuery } from '@/session/queries/generated/customer';
import { useGetInvoicesBalanceQuery } from '@/session/queries/generated/invoices';
import { useGetV2SubscriptionlistQuery } from '@/session/queries/generated/subscriptions';
import { type UserRole, useGetVessaUserrolesQuery } from '@/session/queries/generated/vessa';
import { useRetryOnReturn } from '@/session/requests/useRetryOnReturn';
import { useIsOtpLogin } from '@/session/store/hooks';
import { useDarkMode } from '@/ui/base/appearance';
import { Body } from '@/ui/base/text';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { Card, ErrorCard, LoaderView } from '@/ui/boxes/cards';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import { RefreshableScrollView } from '@/ui/screen/RefreshableScrollView';
import { refreshButtonSpace } from '@/ui/screen/RefreshButton';
import { SafeAreaTop } from '@/ui/screen/safeArea';
import { InvoiceBalance } from '../list/InvoiceBalance';
import { useInvoices } from '../useInvoices';
import { CompanyInvoices } from './CompanyInvoices';
import { InvoicesCard } from './InvoicesCard';
import { InvoicesForOtpLogin } from './InvoicesForOtpLogin';
import { VippsEfaktura } from './VippsEfaktura';

/** Only a customer who pays for a subscription has costs to look at. */
const hasCosts = (subscriptions: readonly SubscriptionListItem[]) =>
  subscriptions.some(isSubscriptionActive) && subscriptions.some(({ isSubscriptionOwner }) => isSubscriptionOwner);

/** A customer who only uses subscriptions that a company pays for never gets an invoice, and is told so. */
const isOnlyEmployed = (subscriptions: readonly SubscriptionListItem[], roles: readonly UserRole[] | undefined) =>
  roles?.length === 0 &&
  subscriptions.length > 0 &&
  subscriptions.every((one) => one.isBusinessSubscription && !one.isSubscriptionOwner);

/** The first screen of the invoices tab. */
export function Invoices() {
  const isOtpLogin = useIsOtpLogin();
  const subscriptions = useGetV2SubscriptionlistQuery().data ?? [];
  const showsCosts = hasCosts(subscriptions);
  const customerQuery = useGetCustomerQuery(undefined, { skip: isOtpLogin });
  const { data: customer, error: customerError } = customerQuery;
  const list = useInvoices({ skip: isOtpLogin });
  const balance = useGetInvoicesBalanceQuery(undefined, { skip: isOtpLogin });
  const costs = useGetCostsQuery(undefined, { skip: isOtpLogin });
  const roles = useGetVessaUserrolesQuery().data;
  const scrollView = useRef<ScrollView>(null);
  useScrollToTop(scrollView);
  useRetryOnReturn([customerQuery]);

  const ground = useDarkMode() ? palette.mainDarkBackground : palette.mainBackground;
  const refresh = () =>
    Promise.all([showsCosts ? costs.refetch() : undefined, list.refetch(), balance.refetch(), customerQuery.refetch()]);
  const areExtrasAwaited = useBriefWait(balance.isLoading || (showsCosts && costs.isLoading));
  const isWaiting = list.isLoading || areExtrasAwaited;

  return (
    <SafeAreaTop style={{ backgroundColor: ground }}>
      <RefreshableScrollView
        ref={scrollView}
        testID="invoicesScrollView"
        onRefresh={refresh}
        disableRefresh={isOtpLogin}
        contentContainerStyle={[styles.content, !isOtpLogin && styles.refreshable]}
      >
        {showsCosts && <TotalCostsCard />}
        {isOtpLogin ? (
          <InvoicesForOtpLogin />
        ) : (
          <>
            {!isWaiting && customer?.invoiceType !== InvoiceType.Suppress && <EfakturaCard />}
            <InvoiceBalance balance={balance.data} bottomMargin />
            {isWaiting ? (
              <LoaderView />
            ) : (
              <OwnInvoices
                {...list}
                roles={roles ?? []}
                isOnlyEmployed={isOnlyEmployed(subscriptions, roles)}
                hasSettings={!!customer || !customerError}
              />
            )}
          </>
        )}
      </RefreshableScrollView>
    </SafeAreaTop>
  );
}

function EfakturaCard() {
  const { VippsInformation } = useStrings();
  return (
    <Card>
      <TapNavigationButton
        hideBorder
        testID="vippsEfakturaButton"
        accessibilityLabel={VippsInformation.title}
        onPress={() => openRoute('VippsInformationScreen')}
      >
        <View style={styles.efaktura}>
          <Body highlight>{VippsInformation.navigationLabel}</Body>
          <VippsEfaktura style={styles.logo} />
        </View>
      </TapNavigationButton>
    </Card>
  );
}

type OwnInvoicesProps = Pick<ReturnType<typeof useInvoices>, 'data' | 'error' | 'refetch'> & {
  roles: readonly UserRole[];
  isOnlyEmployed: boolean;
  hasSettings: boolean;
};

/**
 * The customer's invoices, and a link to those of her company. The screen hands the invoices in: read here, a failed
 * query would start again each time that this is mounted, and the loader would never end.
 */
function OwnInvoices({ data: invoices, error, refetch, roles, isOnlyEmployed, hasSettings }: OwnInvoicesProps) {
  const texts = useStrings().Invoices;
  if (!invoices) return <ErrorCard title={texts.title} message={failureText(error)} refetch={refetch} />;
  if (!invoices.length && roles.length !== 1) {
    const message = isOnlyEmployed ? texts.no_invoices_owner : texts.no_invoices;
    return <ErrorCard testID="noInvoice" title={texts.title} message={message} />;
  }
  return (
    <>
      {invoices.length > 0 && <InvoicesCard invoices={invoices} hasSettings={hasSettings} />}
      <CompanyInvoices roles={roles} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: 20, paddingHorizontal: paddingAndMargin.md },
  refreshable: { paddingTop: 20 + refreshButtonSpace },
  efaktura: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  logo: { marginLeft: 13, marginTop: 2 },
});
