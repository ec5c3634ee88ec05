import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ThemedImage } from '@/cms/documents';
import { ThemedSanityImage } from '@/cms/images';
import { paddingAndMargin } from '@/ui/base/tokens';
import type { Offering } from './offering';

type BundleLogosProps = { bundleInfo: Offering['bundleInfo']; style?: StyleProp<ViewStyle> };

/** The services that come with a plan, by their logos. */
export function BundleLogos({ bundleInfo, style }: BundleLogosProps) {
  const logos = (bundleInfo?.subscriptionServiceOfferings ?? []).flatMap(({ enrichment }) => enrichment?.logo ?? []);
  if (!logos.length) return null;
  return (
    <View style={[styles.logos, style]}>
      {logos.map((logo, index) => (
        <BundleLogo key={`logo-${index}`} image={logo} style={styles.logo} />
      ))}
    </View>
  );
}

export const BundleLogo = ({ image, style }: { image: ThemedImage; style?: StyleProp<ViewStyle> }) => (
  <View style={style}>
    <ThemedSanityImage image={image} height={15} />
  </View>
);

const styles = StyleSheet.create({
  logos: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start' },
  logo: { marginRight: paddingAndMargin.md },
});
