import { Image, type ImageProps, type ImageStyle, type StyleProp } from 'react-native';

export type VectorImageProps = Omit<ImageProps, 'source' | 'style' | 'width' | 'height'> & {
  url: string;
  width?: number;
  height?: number;
  style?: StyleProp<ImageStyle>;
  onReady?: () => void;
};

/** The browser draws the file as a picture, so that nothing in it becomes part of the page. */
export const VectorImage = ({ url, width, height, style, onReady, ...rest }: VectorImageProps) => (
  <Image
    {...rest}
    source={{ uri: url, width, height }}
    resizeMode="contain"
    style={[{ width, height }, style]}
    onLoad={onReady}
    onError={onReady}
  />
);
