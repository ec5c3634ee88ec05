import { Image, type ImageProps, type ImageStyle, type StyleProp } from 'react-native';

type VectorImageProps = Omit<ImageProps, 'source' | 'style' | 'width' | 'height'> & {
  url: string;
  /** Gives the size. */
  style?: StyleProp<ImageStyle>;
  onReady?: () => void;
};

/** The browser draws the file as a picture, so that nothing in it becomes part of the page. */
export const VectorImage = ({ url, style, onReady, ...rest }: VectorImageProps) => (
  <Image {...rest} source={{ uri: url }} resizeMode="contain" style={style} onLoad={onReady} onError={onReady} />
);
