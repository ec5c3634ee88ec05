import { useEffect, useState } from 'react';
import { Alert, StyleSheet, View } from 'react-native';
import { logger } from '@/foundation/logger';
import { requestAndroidWriteExternalStoragePermission } from '@/foundation/permissions';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { useStrings } from '@/localization';
import { canShowPdf, fetchPdf, PdfPage, releasePdf, savePdf } from '@/platform/pdf';
import type { PdfFile } from '@/platform/pdfProps';
import { baseUrl } from '@/session/http/http';
import { path } from '@/session/http/paths';
import { ApiTokens } from '@/session/login/tokens';
import { onReconnect } from '@/session/requests/onReconnect';
import { paddingAndMargin } from '@/ui/base/tokens';
import { LoaderView } from '@/ui/boxes/cards';
import { SectionErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { useChange } from '@/ui/changes/useChange';
import { Button, ButtonType } from '@/ui/controls/Button';
import { IconScale } from '@/ui/icons/Icon';
import { Illustration } from '@/ui/icons/Illustration';

type PdfAddress = { documentId: string; documentName: string; customerNumber: string };

async function fetchInvoice({ documentId, documentName, customerNumber }: PdfAddress): Promise<PdfFile> {
  const { accessToken } = await ApiTokens.get();
  return fetchPdf({
    address: baseUrl + path`v2/invoices/${documentId}?customerNumber=${customerNumber}`,
    headers: { Authorization: `Bearer ${accessToken}` },
    name: documentName,
  });
}

/** `file` is undefined while the PDF is being fetched, and null if it can't be had or shown. */
function useInvoicePdf({ documentId, documentName, customerNumber }: PdfAddress) {
  const [file, setFile] = useState<PdfFile | null>();
  const [attempt, setAttempt] = useState(1);
  useEffect(() => {
    let isShown = true;
    let fetched: PdfFile | undefined;
    const keep = (pdf: PdfFile) => {
      fetched = pdf;
      if (isShown) setFile(pdf);
      else releasePdf(pdf);
    };
    setFile(undefined);
    fetchInvoice({ documentId, documentName, customerNumber }).then(keep, (error) => {
      logger.info(error, { message: 'PDF Fetch Failed' });
      if (isShown) setFile(null);
    });
    return () => {
      isShown = false;
      if (fetched) releasePdf(fetched);
    };
  }, [documentId, documentName, customerNumber, attempt]);
  const refetch = () => setAttempt(attempt + 1);
  useEffect(() => (file === null ? onReconnect(refetch) : undefined), [file]);
  return { file, refetch, giveUp: () => setFile(null) };
}

const askForStorage = () =>
  requestAndroidWriteExternalStoragePermission().then(
    () => true,
    (refusal) => {
      logger.info(refusal);
      return false;
    },
  );

/** Shows the document where the device can do so within the app; elsewhere it is saved. */
export function InvoicePdfViewer({ testID, ...address }: PdfAddress & { testID?: string }) {
  const { PdfView, Invoices, Errors } = useStrings();
  const { file, refetch, giveUp } = useInvoicePdf(address);

  const problems = { refused: Errors.permission_error, unopened: PdfView.download.error };
  const { run: save } = useChange((pdf: PdfFile) => savePdf(pdf, askForStorage), {
    onDone: (problem) => problem && Alert.alert(problems[problem].title, problems[problem].message),
    onFailed: (error) => logger.info(error),
    describeFailure: () => PdfView.error,
    tellsAll: true,
    isUntold: true,
  });
  const downloadPdf = (pdf: PdfFile) => {
    telemetry.trackPerformed({ feature: 'DownloadedInvoice', featureCategory: FeatureCategory.Invoice });
    save(pdf);
  };
  useEffect(() => {
    if (file && !canShowPdf) save(file);
  }, [file]);

  if (file === undefined) return <LoaderView />;
  if (file === null) return <SectionErrorWithInfoBox error={PdfView.error} onRetry={refetch} />;
  return (
    <View testID={testID} style={styles.page}>
      {canShowPdf ? (
        <PdfPage file={file} title={Invoices.details_title} onFailed={giveUp} />
      ) : (
        <View style={styles.elsewhere}>
          <Illustration type="Invoice" />
        </View>
      )}
      <View style={styles.button}>
        <Button
          type={ButtonType.Tertiary}
          label={PdfView.download.title}
          rightIcon="Download"
          iconScale={IconScale.Small}
          onPress={() => downloadPdf(file)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  elsewhere: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  button: { position: 'absolute', right: paddingAndMargin.md, bottom: paddingAndMargin.md },
});
