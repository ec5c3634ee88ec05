import type { ComponentType, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { BlockContent, Localized, ThemedImage } from '@/cms/documents';
import { ThemedSanityImage } from '@/cms/images';
import { LocalizedRichText } from '@/cms/RichText';
import { type LocalizedText, useTranslate } from '@/localization';
import { useDarkMode } from '../base/appearance';
import {
  useIsMediumScreen,
  useIsSmallHeightScreen,
  useIsSmallScreen,
  useResponsiveSize,
  useScreenHeight,
  useScreenWidth,
} from '../base/screen';
import { Body, Heading } from '../base/text';
import { paddingAndMargin } from '../base/tokens';

export enum ImagePosition {
  /** A small image beside the title. */
  Left = 0,
  /** A large image above the title. */
  Top = 1,
}

type Illustration = ComponentType<{ scale?: number }>;

export type WizardItem = {
  title?: string | LocalizedText | null;
  text?: string | Localized<BlockContent> | null;
  image?: ThemedImage | null;
  /** Drawn only when there is one for each appearance. */
  ImageComponent?: Illustration;
  DarkImageComponent?: Illustration;
  /** Draws an image that needs more than a scale; smaller screens ask for a smaller one. */
  renderImage?: (scale: number) => ReactNode;
  imagePosition?: ImagePosition;
  /** Neither the button below nor a swipe leads on: the step has buttons of its own for that. */
  nextDisabled?: boolean;
  skipDisabled?: boolean;
  renderActionButtons?: (wizard: { goToNext: () => void }) => ReactNode;
  renderTextComponent?: () => ReactNode;
};

type WizardStepViewProps = { item: WizardItem; goToNext: () => void };

/** A step that is out of view is hidden, so that neither the keyboard nor a screen reader gets there. */
export const WizardStepView = ({ item, goToNext, isHidden }: WizardStepViewProps & { isHidden: boolean }) => (
  <ScrollView alwaysBounceVertical={false} style={isHidden && styles.hidden}>
    <WizardStep item={item} goToNext={goToNext} />
  </ScrollView>
);

export const WizardStep = ({ item, goToNext }: WizardStepViewProps) => (
  <View style={styles.step}>
    <StepHeader {...item} />
    <View style={[styles.text, item.imagePosition === ImagePosition.Left && styles.sideText]}>
      <StepText {...item} />
    </View>
    {item.renderActionButtons?.({ goToNext })}
  </View>
);

function StepText({ text, renderTextComponent }: WizardItem) {
  if (renderTextComponent) return renderTextComponent();
  return typeof text === 'string' ? <Body>{text}</Body> : <LocalizedRichText content={text} />;
}

function StepHeader({ title, imagePosition = ImagePosition.Top, ...images }: WizardItem) {
  const translate = useTranslate();
  const isTight = [useIsMediumScreen(), useIsSmallHeightScreen()].includes(true);
  const shownTitle = typeof title === 'string' ? title : translate(title);
  if (imagePosition === ImagePosition.Left) {
    return (
      <View style={styles.sideHeader}>
        {images.image && <ThemedSanityImage image={images.image} width={80} height={80} />}
        <Heading style={styles.sideTitle}>{shownTitle}</Heading>
      </View>
    );
  }
  return (
    <View style={styles.topHeader}>
      <ScaledImage {...images} />
      {images.image && <CarouselImage image={images.image} />}
      <Heading style={[styles.topTitle, isTight ? styles.tightTitle : styles.wideTitle]}>{shownTitle}</Heading>
    </View>
  );
}

function useScale() {
  const [isSmall, isMedium, isLow] = [useIsSmallScreen(), useIsMediumScreen(), useIsSmallHeightScreen()];
  if (isSmall || isLow) return 0.5;
  return isMedium ? 0.7 : 1;
}

/** Keeps the image off the bar above it. */
function ScaledImageContainer({ children }: { children: ReactNode }) {
  const paddingTop = useResponsiveSize({ s: 0, m: 0, l: 10, xl: useScreenHeight() * 0.125 - 48 });
  return <View style={{ paddingTop }}>{children}</View>;
}

function ScaledImage({
  ImageComponent,
  DarkImageComponent,
  renderImage,
}: Pick<WizardItem, 'ImageComponent' | 'DarkImageComponent' | 'renderImage'>) {
  const scale = useScale();
  const isDark = useDarkMode();
  if (renderImage) return <ScaledImageContainer>{renderImage(scale)}</ScaledImageContainer>;
  if (!ImageComponent || !DarkImageComponent) return null;
  const Image = isDark ? DarkImageComponent : ImageComponent;
  return (
    <ScaledImageContainer>
      <Image scale={scale} />
    </ScaledImageContainer>
  );
}

function CarouselImage({ image }: { image: ThemedImage }) {
  const width = useScreenWidth() - 2 * lg;
  const height = 120 * useScale();
  return (
    <ScaledImageContainer>
      <ThemedSanityImage image={image} width={width} height={height} />
    </ScaledImageContainer>
  );
}

const { sm, md, lg, xl, xxl } = paddingAndMargin;

const styles = StyleSheet.create({
  step: { alignItems: 'center' },
  hidden: { display: 'none' },
  sideHeader: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    marginTop: xxl,
    marginBottom: lg,
    marginHorizontal: lg,
  },
  sideTitle: { fontSize: 20, marginLeft: md, flexShrink: 1 },
  topHeader: { alignItems: 'center', marginHorizontal: lg },
  topTitle: { textAlign: 'center' },
  tightTitle: { fontSize: 20, marginTop: md },
  wideTitle: { fontSize: 22, marginTop: xl, marginBottom: sm },
  text: { marginHorizontal: lg, maxWidth: '90%' },
  sideText: { alignSelf: 'flex-start' },
});
