import { Image, type ImageResizeMode, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useScreenSize } from '../base/screen';
import { paddingAndMargin } from '../base/tokens';
import { Pager } from './Pager';
import { ProgressDots } from './ProgressDots';

type ImageCarouselProps = { images: ImageSourcePropType[]; resizeMode?: ImageResizeMode };

/** A short series of pictures, such as the steps of a guide, swiped one at a time. */
export function ImageCarousel({ images, resizeMode }: ImageCarouselProps) {
  const screen = useScreenSize();
  const [width, height] = [0.7 * screen.width, 0.3 * screen.height];
  const scrollX = useSharedValue(0);
  const pages = images.map((source, index) => (
    <Image key={index} source={source} resizeMode={resizeMode} style={{ width, height }} />
  ));
  // The strip ends before its last picture has reached the edge; shorter steps bring the last dot closer to full size.
  return (
    <View>
      <Pager pages={pages} pageWidth={width} scrollX={scrollX} />
      <View style={styles.dots}>
        <ProgressDots numberOfDots={images.length} width={width - paddingAndMargin.lg} scrollX={scrollX} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ dots: { alignItems: 'center', paddingTop: paddingAndMargin.lg } });
