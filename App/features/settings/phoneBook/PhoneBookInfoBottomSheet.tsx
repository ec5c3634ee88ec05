import { StyleSheet } from 'react-native';
import { findLocaleStringComponent, SanityComponentFactory } from '@/cms/componentPage';
import { useFetchComponentPage } from '@/cms/fetchHooks';
import { useStrings, useTranslate } from '@/localization';
import { Heading, TextStyles } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { SectionErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { Loader } from '@/ui/controls/Loader';
import { BulletStyle } from '@/ui/rows/BulletList';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { SheetScrollView } from '@/ui/sheet/SheetScrollView';

/** What directory services are and what is given to them. */
export function PhoneBookInfoBottomSheet({ closeBottomSheet }: { closeBottomSheet: () => unknown }) {
  return (
    <BottomSheet
      showCloseButton
      onRequestClose={async (sheet) => {
        await sheet.close();
        closeBottomSheet();
      }}
    >
      <PhoneBookInfo />
    </BottomSheet>
  );
}

function PhoneBookInfo() {
  const { request_error } = useStrings().Errors;
  const translate = useTranslate();
  const { page, isLoading, refetch } = useFetchComponentPage('phoneBookInfo');
  if (isLoading) return <Loader style={styles.content} />;
  if (!page) return <SectionErrorWithInfoBox error={request_error} onRetry={refetch} />;
  return (
    <SheetScrollView style={styles.content}>
      <Heading>{translate(findLocaleStringComponent(page.components, 'title'))}</Heading>
      <SanityComponentFactory
        id="body"
        components={page.components}
        bulletStyle={BulletStyle.Point}
        textStyle={TextStyles.body3}
        noBulletRowMargin
      />
    </SheetScrollView>
  );
}

const styles = StyleSheet.create({ content: { padding: paddingAndMargin.lg, gap: paddingAndMargin.md } });
