import { useState } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import type { BlockContent } from '@/cms/documents';
import { BlockContentRenderer, SanityRenderProvider } from '@/cms/editorialText';
import { useStrings } from '@/localization';
import { useEndpoint } from '@/session/requests/endpointBuilder';
import { api } from '@/session/requests/endpoints';
import { useDarkMode } from '@/ui/base/appearance';
import { inColumn } from '@/ui/base/column';
import { useScreenHeight } from '@/ui/base/screen';
import { Headline5, Label } from '@/ui/base/text';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { InfoBoxWithRetryButton } from '@/ui/boxes/InfoBox';
import { AnimatedTapView } from '@/ui/controls/AnimatedTapView';
import { Loader } from '@/ui/controls/Loader';
import { TouchArea } from '@/ui/controls/TouchArea';
import { SectionBorder } from '@/ui/rows/sections';
import { keyScroll } from '@/ui/screen/keyScroll';
import { dimmedPage, SheetLayer } from '@/ui/sheet/SheetLayer';
import { TavikNetOn } from './networkPills';

interface FaqAnswer {
  question?: string;
  answer?: BlockContent | null;
}

/** What the operator's own network is, on a card above the feed. */
export function TavikNetworkInformationModal({ navigation }: { navigation: { goBack: () => void } }) {
  const { ModalNavigation } = useStrings();
  const backgroundColor = useDarkMode() ? palette.mainDarkBackground : palette.grey100;
  const largestHeight = useScreenHeight() * 0.9;
  const [isScrollable, setIsScrollable] = useState(false);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    setIsScrollable(nativeEvent.layout.height > largestHeight - 20);
  const onDismissPressed = () => navigation.goBack();

  return (
    <SheetLayer inline onRequestClose={onDismissPressed}>
      <View accessibilityViewIsModal onAccessibilityEscape={onDismissPressed} style={styles.screen}>
        <View onLayout={onLayout} style={[styles.card, inColumn, { backgroundColor, maxHeight: largestHeight }]}>
          <NetworkAnswer isScrollable={isScrollable} />
          <CloseButton onPress={onDismissPressed} />
        </View>
        <TouchArea
          {...dimmedPage}
          role="button"
          accessibilityLabel={ModalNavigation.back_button_label}
          accessibilityHint={ModalNavigation.back_button_hint}
          onPress={onDismissPressed}
          style={StyleSheet.absoluteFill}
        />
      </View>
    </SheetLayer>
  );
}

function NetworkAnswer({ isScrollable }: { isScrollable: boolean }) {
  const { questionsError, questionsRetryButton } = useStrings().Faq;
  const endpoint = useEndpoint(api.faqAnswer, 'tavikPlussInfo', 'all');
  const { state: faq, error, isLoading, refresh } = endpoint.useGet<FaqAnswer>();

  if (isLoading) return <Loader style={styles.loader} />;
  if (error || !faq) {
    return (
      <InfoBoxWithRetryButton
        strings={{ text: questionsError, retryButton: questionsRetryButton }}
        onRetry={refresh}
        style={styles.error}
      />
    );
  }
  return (
    <ScrollView {...(isScrollable && keyScroll)} scrollEnabled={isScrollable} style={styles.answer}>
      <View style={styles.pill}>
        <TavikNetOn scale={1.3} />
      </View>
      <View style={styles.text}>
        <Headline5 accessibilityRole="header" style={styles.question}>
          {faq.question}
        </Headline5>
        <SanityRenderProvider>
          <BlockContentRenderer value={faq.answer} />
        </SanityRenderProvider>
      </View>
    </ScrollView>
  );
}

function CloseButton({ onPress }: { onPress: () => void }) {
  const { dismissButtonLabel } = useStrings().TavikNetworkInformationModal;
  return (
    <>
      <SectionBorder />
      <AnimatedTapView accessibilityLabel={dismissButtonLabel} onPress={onPress} style={styles.close}>
        <Label>{dismissButtonLabel}</Label>
      </AnimatedTapView>
    </>
  );
}

const { md, lg, xl } = paddingAndMargin;

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', paddingHorizontal: xl },
  // Comes first in the code, so that screen readers begin with it, and still has to lie above the area around it.
  card: { zIndex: 1, borderRadius: 4, overflow: 'hidden' },
  loader: { marginVertical: xl },
  error: { marginTop: xl, marginBottom: md, marginHorizontal: md },
  answer: { flexGrow: 0, flexShrink: 1 },
  pill: { height: 64, alignItems: 'center', marginTop: xl, marginBottom: -lg },
  text: { paddingHorizontal: xl, paddingBottom: xl },
  question: { marginVertical: lg },
  close: { height: 64, alignItems: 'center', justifyContent: 'center' },
});
