/*
 * Draws the shop's two kinds of picture blocks, each with texts and a link laid over an image.
 * Both draw nothing without a picture, as their size and text colours are derived from it. The
 * banner's picture also follows the shop's scroll position, while the other card grows with its
 * texts when they need more height than the picture.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getImageHeight, SanityImage } from '@/cms/images';
import { useTranslate } from '@/localization';
import { Body, Heading } from '@/ui/base/text';
import { FontWeight, paddingAndMargin, palette } from '@/ui/base/tokens';
import { ButtonType } from '@/ui/controls/Button';
import { ExternalLinkButton, LinkButton, useLinkOpener } from '@/ui/controls/links';
import { Badge } from '@/ui/rows/Badge';
import { ShopItemWrapper, useShopWidth } from './ShopItemWrapper';
import type { ContentAlignedImage, HeroBanner, ShopImage } from './shopContent';

/**
 * A missing or null isDark counts as light. The ground contrasts with the ink, for text that runs
 * beyond the picture; the banner's badge swaps the two.
 */
const inkOn = ({ isDark }: ShopImage) =>
  isDark ? { ink: palette.grey100, ground: palette.grey0 } : { ink: palette.grey0, ground: palette.grey100 };

/** A picture from edge to edge that grows while the shop is pulled down. */
export function HeroBannerCard({ item, pan }: { item: HeroBanner; pan: SharedValue<number> }) {
  const { image, kicker, title, buttonText, url, topAligned } = item;
  const translate = useTranslate();
  const open = useLinkOpener(url);
  const width = useShopWidth();
  const { top } = useSafeAreaInsets();
  // A kicker that the editors have emptied still arrives, but without a text.
  const label = translate(kicker);
  // Pulled down by 100, the picture moves up by 10 and grows to 1 + 19 * 100 / 3000, about 1.63.
  // Scaling works from the centre, so a picture 300 high gains 95 at its top and, with the 10,
  // covers the gap of 100. The move stands before the scale, so it is not enlarged itself.
  // Clamping keeps the picture still once the shop is scrolled down.
  const zoom = useAnimatedStyle(() => ({
    transform: [
      { translateY: interpolate(pan.get(), [-1000, 0], [-100, 0], Extrapolation.CLAMP) },
      { scale: interpolate(pan.get(), [-3000, 0], [20, 1], Extrapolation.CLAMP) },
    ],
  }));
  if (!image) return null;

  const { ink, ground } = inkOn(image);
  const height = getImageHeight(image, width, 4 / 3);
  // At the top the texts must clear the status bar: an inset of 59 wins over 47, an inset of 20
  // does not.
  const place = topAligned ? { top: Math.max(textInset, top) } : { bottom: textInset };
  return (
    <ShopItemWrapper style={{ height }}>
      <Animated.View aria-hidden style={zoom}>
        <SanityImage image={image} width={width} height={height} resizeMode="cover" />
      </Animated.View>
      <View style={[styles.bannerTexts, place]}>
        {label ? <Badge theme="passion" label={label} customBackgroundColor={ink} customTextColor={ground} /> : null}
        <Heading style={[styles.bannerTitle, { color: ink }]}>{translate(title)}</Heading>
        <ExternalLinkButton type={ButtonType.Primary} label={translate(buttonText)} onPress={open} />
      </View>
    </ShopItemWrapper>
  );
}

/** A picture with its texts to one side. */
export function ContentAlignedImageCard({ item }: { item: ContentAlignedImage }) {
  const { image, title, ingress, buttonText, url, rightAligned } = item;
  const translate = useTranslate();
  const open = useLinkOpener(url);
  const width = useShopWidth();
  if (!image) return null;

  const { ink, ground } = inkOn(image);
  // Serves as the card's least height: the picture is positioned absolutely and adds none itself,
  // so the texts alone can stretch the card.
  const height = getImageHeight(image, width, 233 / 375);
  const look = { color: ink, textAlign: rightAligned ? 'right' : 'left' } as const;
  // The textAlign in look aligns the lines within a text, while this moves the whole block and the
  // items in it; the card needs both.
  const side = rightAligned
    ? ({ alignSelf: 'flex-end', alignItems: 'flex-end', paddingRight: sm } as const)
    : ({ alignSelf: 'flex-start', alignItems: 'flex-start', paddingLeft: sm } as const);
  return (
    // Long texts may reach below the picture.
    <ShopItemWrapper style={{ minHeight: height, paddingHorizontal: md, backgroundColor: ground }}>
      <View aria-hidden style={styles.picture}>
        <SanityImage image={image} width={width} height={height} resizeMode="cover" />
      </View>
      <View style={[styles.sideTexts, side, { maxWidth: 0.7 * width }]}>
        <Heading style={[styles.sideTitle, look]}>{translate(title)}</Heading>
        <Body style={[styles.ingress, look]}>{translate(ingress)}</Body>
        <LinkButton
          label={translate(buttonText)}
          onPress={open}
          style={{ borderBottomColor: ink }}
          textStyle={{ color: ink }}
        />
      </View>
    </ShopItemWrapper>
  );
}

const textInset = 47;
const { sm, md, lg, xl } = paddingAndMargin;

const styles = StyleSheet.create({
  bannerTexts: { position: 'absolute', left: md, right: md, alignItems: 'center' },
  bannerTitle: { lineHeight: 32, textAlign: 'center', marginBottom: 18 },
  picture: { position: 'absolute', top: 0, left: 0 },
  sideTexts: { paddingVertical: xl },
  sideTitle: { fontWeight: FontWeight.Bold, marginBottom: sm },
  ingress: { lineHeight: 26, marginBottom: lg },
});
