import { StyleSheet, View } from 'react-native';
import { OrderConfirm, OrderConfirmContent, OrderSuccessTitleAndDescription } from '@/features/ordering';
import { formatDate } from '@/foundation/dates';
import { openRoute } from '@/foundation/navigation';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { api } from '@/session/requests/endpoints';
import { Body, LargeTitle } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Illustration } from '@/ui/icons/Illustration';
import { monthOf } from '../invoice';
import { notePostponement } from '../invoiceChanges';
import type { PostponeInvoiceParams } from './PostponeInvoiceScreen';

type PostponeInvoiceConfirmScreenProps = {
  navigation: { goBack: () => void };
  route: { params: PostponeInvoiceParams };
};

export function PostponeInvoiceConfirmScreen({ navigation, route }: PostponeInvoiceConfirmScreenProps) {
  const texts = useStrings().Invoices;
  const { invoice, postponeInvoiceInfo } = route.params;
  const { documentId } = invoice;
  const month = monthOf(invoice);
  const dueDate = formatDate(postponeInvoiceInfo.dueDate);

  return (
    <OrderConfirm
      navigation={navigation}
      isChange
      url={api.postponeInvoice(documentId ?? '').url}
      confirmButtonLabel={texts.postpone_confirm_button}
      closeButtonLabel={texts.postpone_success_close_button}
      confirmContent={() => (
        <OrderConfirmContent title={texts.postpone_confirm_title(month, dueDate)}>
          <View style={styles.question}>
            <Illustration type="Invoice" />
            <LargeTitle style={styles.centered}>{texts.postpone_confirm_subtitle}</LargeTitle>
            <Body style={styles.centered}>{texts.postpone_confirm_description}</Body>
          </View>
        </OrderConfirmContent>
      )}
      successContent={() => (
        <OrderSuccessTitleAndDescription
          varededuMood={VarededuMood.Smiling}
          title={texts.postpone_success_title(month)}
          description={texts.postpone_success_description(dueDate)}
          infoMessage={invoice.hasAvtaleGiro ? texts.avtaleGiro_postpone_info : undefined}
        />
      )}
      trackOrderSuccess={() =>
        telemetry.trackPerformed({ feature: 'PostponedInvoice', featureCategory: FeatureCategory.Invoice })
      }
      handleOrderSuccess={() => {
        const { dueDate } = postponeInvoiceInfo;
        if (documentId && dueDate) notePostponement(documentId, dueDate);
      }}
      onSuccessClose={() => {
        if (documentId) openRoute('InvoiceDetailsScreen', { documentId, postponeSucceeded: true });
      }}
    />
  );
}

const styles = StyleSheet.create({
  question: { alignItems: 'center', gap: paddingAndMargin.md },
  centered: { textAlign: 'center' },
});
