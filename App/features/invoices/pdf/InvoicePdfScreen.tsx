import { formatFileDate } from '@/foundation/dates';
import { useStrings } from '@/localization';
import type { Invoice } from '@/session/queries/generated/invoices';
import { SectionErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { InvoicePdfViewer } from './InvoicePdfViewer';

type InvoicePdfScreenProps = {
  navigation: { goBack: () => void };
  route: { params?: { documentId?: string; documentTitle?: string; invoice?: Invoice; testID?: string } };
};

/** The name of the stored file, without its ending. */
const getDocumentName = ({ documentDate }: Pick<Invoice, 'documentDate'>) =>
  [formatFileDate(documentDate), 'Tavik_Faktura'].filter((part) => part).join('_');

export function InvoicePdfScreen({ navigation, route: { params = {} } }: InvoicePdfScreenProps) {
  const texts = useStrings().PdfView;
  const { documentTitle, invoice, testID } = params;
  const drawBody = () => {
    const documentId = params.documentId ?? invoice?.documentId;
    if (!documentId || !invoice?.documentId || !invoice.customerNumber) {
      return <SectionErrorWithInfoBox error={texts.error} />;
    }
    return (
      <InvoicePdfViewer
        documentId={documentId}
        documentName={getDocumentName(invoice)}
        customerNumber={invoice.customerNumber}
        testID={testID}
      />
    );
  };
  return <ContentWrapper navigation={navigation} firstNavbarTitle={documentTitle} useRegularView render={drawBody} />;
}
