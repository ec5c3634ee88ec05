import { StyleSheet } from 'react-native';
import { SanityComponentFactory } from '@/cms/componentPage';
import type { ComponentPage } from '@/cms/documents';
import { useFetchComponentPage } from '@/cms/fetchHooks';
import { formatDate } from '@/foundation/dates';
import { formatCost } from '@/foundation/formatting';
import { openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import {
  type Invoice,
  type PostponeInvoiceInfo,
  useGetInvoicesByInvoiceIdPostponeQuery,
} from '@/session/queries/generated/invoices';
import { Body, LargeTitle } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { SectionErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Loader } from '@/ui/controls/Loader';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { findInvoice, titleOf } from '../invoice';
import { InvoiceStatusTag } from '../list/InvoiceStatusTag';
import { useInvoices } from '../useInvoices';

export type PostponeInvoiceParams = { invoice: Invoice; postponeInvoiceInfo: PostponeInvoiceInfo };
type PostponeInvoiceScreenProps = { navigation: { goBack: () => void }; route: { params?: PostponeInvoiceParams } };

/** Offers a later due date, or tells why there is none. */
export function PostponeInvoiceScreen({ navigation, route: { params } }: PostponeInvoiceScreenProps) {
  const { Invoices, Errors } = useStrings();
  const { page, isLoading, refetch } = useFetchComponentPage('postponeInvoiceDeclined');
  const drawBody = () => {
    if (!params?.invoice || !params.postponeInvoiceInfo)
      return <SectionErrorWithInfoBox error={Errors.general_error} />;
    if (isLoading) return <Loader />;
    if (!page) return <SectionErrorWithInfoBox error={Errors.general_error} onRetry={refetch} />;
    return <Postponement {...params} reasons={page.components} />;
  };
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={Invoices.details_title}
      firstTitle={Invoices.postpone_invoice_title}
      render={drawBody}
    />
  );
}

/** The newest answers count, not what the screen was opened with: they show a postponement whose answer got lost. */
function Postponement({ reasons, ...known }: PostponeInvoiceParams & { reasons: ComponentPage['components'] }) {
  const texts = useStrings().Invoices;
  const { documentId = '' } = known.invoice;
  const invoice = findInvoice(useInvoices().data, documentId) ?? known.invoice;
  const postponeInvoiceInfo = useGetInvoicesByInvoiceIdPostponeQuery(documentId).data ?? known.postponeInvoiceInfo;
  const { declinedReason, isPostponable, dueDate, nextPossiblePostponementDate } = postponeInvoiceInfo;
  const nextDate = formatDate(nextPossiblePostponementDate) || 'unknown date';
  return (
    <Section>
      <SectionContent style={styles.content}>
        <LargeTitle aria-level={2}>{titleOf(invoice)}</LargeTitle>
        <Body>{formatCost(invoice.remainingAmount ?? invoice.amount)}</Body>
        <InvoiceStatusTag invoice={invoice} postponeInvoiceInfo={postponeInvoiceInfo} />
        {declinedReason ? (
          <SanityComponentFactory
            id={declinedReason}
            components={reasons}
            replacementMap={new Map([['nextPossiblePostponementDate', nextDate]])}
          />
        ) : null}
        {isPostponable && (
          <>
            <Body>{texts.postpone_info + formatDate(dueDate)}</Body>
            <Button
              type={ButtonType.Secondary}
              fullWidth
              label={texts.postpone_now_button}
              onPress={() => openRoute('PostponeInvoiceConfirmScreen', { invoice, postponeInvoiceInfo })}
            />
          </>
        )}
      </SectionContent>
    </Section>
  );
}

const styles = StyleSheet.create({ content: { paddingVertical: paddingAndMargin.lg, gap: paddingAndMargin.md } });
