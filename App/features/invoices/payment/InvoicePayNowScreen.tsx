import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openUrl } from '@/foundation/openUrl';
import { useLocalized, useStrings } from '@/localization';
import { appAddress, PaymentPage } from '@/platform/paymentPage';
import type { PaymentPageHandle } from '@/platform/paymentPageProps';
import type { Invoice } from '@/session/queries/generated/invoices';
import { isAndroid } from '@/ui/base/tokens';
import { SectionErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { Loader } from '@/ui/controls/Loader';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { findInvoice } from '../invoice';
import { endPayment, renewInvoice } from '../invoiceChanges';
import { useInvoices } from '../useInvoices';
import { getPaymentAddress, getReturnAddress, getUnpaidAddress, isOnVipps } from './address';
import { noteOpenedPayment } from './knownPayments';
import { trackPaymentCanceled, trackPayWithVippsClicked } from './tracking';

const screenName = 'InvoicePayNowScreen';

type InvoicePayNowScreenProps = {
  navigation: { goBack: () => void };
  route: { params?: { invoice?: Pick<Invoice, 'documentId'> } };
};

/** Pays one invoice on the operator's payment page. */
export function InvoicePayNowScreen({ navigation, route }: InvoicePayNowScreenProps) {
  const { Errors, Invoices, Navigation } = useStrings();
  const language = useLocalized().getLanguage();
  const page = useRef<PaymentPageHandle>(null);
  const hasEnded = useRef(false);
  const [failure, setFailure] = useState<string>();
  // Only the operator's own answer says where to pay, not what the screen was opened with.
  const { data: invoices, isLoading, refetch } = useInvoices();
  const { documentId = '' } = route.params?.invoice ?? {};
  const invoice = findInvoice(invoices, documentId);
  // A later answer may name another address, which would begin the payment anew.
  const [firstAddress, setFirstAddress] = useState<string>();
  const address = firstAddress ?? (invoice && getPaymentAddress(invoice, language, appAddress));
  if (address !== firstAddress) setFirstAddress(address);
  useEffect(() => {
    if (address) noteOpenedPayment(documentId);
  }, [address, documentId]);

  const leave = (tell: () => void) => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    tell();
    navigation.goBack();
  };
  const cancel = () => leave(() => trackPaymentCanceled(invoice, screenName));
  const shouldLoad = (next: string) => {
    if (isOnVipps(next)) {
      trackPayWithVippsClicked(invoice, screenName);
      if (isAndroid) {
        openUrl(next, { counted: false });
        return false;
      }
    }
    if (!invoice?.documentId || !next.startsWith(getReturnAddress(invoice.documentId, appAddress))) return true;
    leave(() => {
      renewInvoice(documentId);
      endPayment(invoice, screenName, Invoices.payment_succeeded);
    });
    return false;
  };

  const drawPage = () => {
    if (isLoading) return <Loader />;
    if (failure) return <SectionErrorWithInfoBox error={failure} onRetry={() => setFailure(undefined)} />;
    if (!address) return <SectionErrorWithInfoBox error={Errors.general_error} onRetry={refetch} />;
    return (
      <View style={styles.page}>
        <PaymentPage
          ref={page}
          address={address}
          cameFrom={getUnpaidAddress(documentId)}
          title={Invoices.pay_now_button_label}
          shouldLoad={shouldLoad}
          onLoadFailed={() => setFailure(Errors.general_error)}
          onRefused={() => setFailure(Errors.network_error)}
          onReturn={cancel}
        >
          <Loader />
        </PaymentPage>
      </View>
    );
  };
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={Navigation.back_button_label}
      onBackButtonPress={() => page.current?.goBack() || cancel()}
      useRegularView
      render={drawPage}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
