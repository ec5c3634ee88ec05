import { Platform, View } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import Pdf from 'react-native-pdf';
import type { PdfPageProps, SavePdf } from './pdfProps';

export { fetchPdf, releasePdf } from './pdfDownload';

export const canShowPdf: boolean = true;

const fitWidth = 0;

export const PdfPage = ({ file, title, onFailed }: PdfPageProps) => (
  <View accessible accessibilityLabel={title} style={pageStyle}>
    <Pdf
      source={{ uri: file.address }}
      fitPolicy={fitWidth}
      renderActivityIndicator={() => <></>}
      onError={onFailed}
      style={pageStyle}
    />
  </View>
);

const type = 'application/pdf';

/** Puts a copy into Downloads, where it outlives the logout, and opens it in the phone's PDF app. */
export const savePdf: SavePdf = async ({ address, name }, askForStorage) => {
  // From Android 11 on, apps need no permission to put their own files there.
  if (Number(Platform.Version) < 30 && !(await askForStorage())) return 'refused';
  const file = { name: `${name}.pdf`, parentFolder: '', mimeType: type };
  const copy = await BlobUtil.MediaCollection.copyToMediaStore(file, 'Download', address);
  return BlobUtil.android.actionViewIntent(copy.replace('file://', ''), type).then(
    () => undefined,
    () => 'unopened',
  );
};

const pageStyle = { flex: 1 };
