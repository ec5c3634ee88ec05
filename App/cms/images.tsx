import { type ReactElement, useEffect, useEffectEvent } from 'react';
import { Image, type ImageProps, type ImageStyle, PixelRatio, type StyleProp } from 'react-native';
import { useDarkMode } from '@/ui/base/appearance';
import { imagesAddress } from './client';
import { type ImageVariant, isOfType, type ReferencedImage, type ResolvedImage, type ThemedImage } from './documents';
import { VectorImage } from './VectorImage';

type Size = { width?: number; height?: number };

type PictureProps = Size &
  Omit<ImageProps, 'source' | 'src' | 'style' | 'width' | 'height' | 'onLoad' | 'onError'> & {
    style?: StyleProp<ImageStyle>;
    /** Told once the image is there or has failed, so that nobody waits for a broken one. */
    onReady?: () => void;
  };

const variantOf = (image: ThemedImage | null | undefined, dark: boolean) =>
  (dark && image?.darkMode) || image?.lightMode || undefined;

export const useThemedImage = (image: ThemedImage | null | undefined): ImageVariant | undefined =>
  variantOf(image, useDarkMode());

/** The size in pixels that the name or the address of an image carries. */
function pixelSize(nameOrAddress: string | null | undefined): Required<Size> | undefined {
  const [, width, height] = /-(\d+)x(\d+)[.-][a-z0-9]+(?:[?#].*)?$/i.exec(nameOrAddress ?? '') ?? [];
  return Number(width) && Number(height) ? { width: Number(width), height: Number(height) } : undefined;
}

/** The size that an image was made in, for places that name none. */
export const getOwnSize = (image: ImageVariant | null | undefined): Size =>
  pixelSize(isOfType(image, 'url') ? image.url : (image as ReferencedImage | undefined)?.asset?._ref) ?? {};

/** Width divided by height. */
function ratioOf(image: ImageVariant): number | undefined {
  const { width, height } = getOwnSize(image);
  return width && height && width / height;
}

export const isImageSvg = (image: ReferencedImage): boolean => Boolean(image.asset?._ref.endsWith('-svg'));

/**
 * The address of an image, scaled to the size that it is shown at, in layout units. If both sides are given, the height
 * counts.
 */
export function imageBuilder({ image, width, height }: Size & { image: ReferencedImage }) {
  const [, file, ending] = /^image-(.+)-([a-z0-9]+)$/i.exec(image.asset?._ref ?? '') ?? [];
  const asked = height ? `?h=${PixelRatio.getPixelSizeForLayoutSize(height)}` : undefined;
  const size = asked ?? (width ? `?w=${PixelRatio.getPixelSizeForLayoutSize(width)}` : '');
  return { url: () => (file ? `${imagesAddress}${encodeURIComponent(file)}.${ending}${size}` : undefined) };
}

export const getImageHeight = (image: { imageRatio?: number | null }, width: number, fallbackRatio: number): number =>
  width * (image.imageRatio || fallbackRatio);

/** The size to draw an image at. A side that the caller leaves out follows from the other one. */
export function getActualImageDimensions({ image, width, height }: Size & { image: ImageVariant }): Size {
  const ratio = ratioOf(image);
  if (!ratio) return { width, height };
  return { width: width ?? (height && height * ratio), height: height ?? (width && width / ratio) };
}

/** Draws nothing, but says that it is ready: a list waits for all its pictures before it appears. */
function NoPicture({ onReady }: Pick<PictureProps, 'onReady'>) {
  const report = useEffectEvent(() => onReady?.());
  useEffect(() => report(), []);
  return null;
}

type Source = { url: string | null | undefined; vector: boolean; ratio?: number };

function Picture({
  url,
  vector,
  ratio,
  width,
  height,
  style,
  resizeMode = 'contain',
  onReady,
  ...rest
}: PictureProps & Source): ReactElement {
  if (!url) return <NoPicture onReady={onReady} />;
  const box = [{ height, width, aspectRatio: ratio }, style];
  if (vector) return <VectorImage {...rest} url={url} style={box} onReady={onReady} />;
  return (
    <Image
      {...rest}
      source={{ uri: url, width, height }}
      resizeMode={resizeMode}
      style={box}
      onLoad={onReady}
      onError={onReady}
    />
  );
}

type SanityImageProps = PictureProps & { image: ReferencedImage };

export const SanityImage = ({ image, width, height, ...rest }: SanityImageProps) => (
  <Picture
    {...rest}
    {...getActualImageDimensions({ image, width, height })}
    url={imageBuilder({ image, width, height }).url()}
    vector={isImageSvg(image)}
  />
);

type SanityImageWithoutRefProps = PictureProps & {
  image: ResolvedImage | null | undefined;
  maintainAspectRatio?: boolean;
};

export function SanityImageWithoutRef({
  image,
  maintainAspectRatio,
  width,
  height,
  ...rest
}: SanityImageWithoutRefProps) {
  if (!image) return <NoPicture onReady={rest.onReady} />;
  return (
    <Picture
      {...rest}
      {...getActualImageDimensions({ image, width, height })}
      url={image.url}
      vector={Boolean(image.url?.includes('.svg'))}
      ratio={maintainAspectRatio ? ratioOf(image) : undefined}
    />
  );
}

export type ThemedSanityImageProps = PictureProps & {
  image: ThemedImage | null | undefined;
  maintainAspectRatio?: boolean;
};

export function ThemedSanityImage({ image, maintainAspectRatio, ...rest }: ThemedSanityImageProps) {
  const variant = useThemedImage(image);
  if (!variant) return <NoPicture onReady={rest.onReady} />;
  return isOfType(variant, 'url') ? (
    <SanityImageWithoutRef {...rest} image={variant} maintainAspectRatio={maintainAspectRatio} />
  ) : (
    <SanityImage {...rest} image={variant as ReferencedImage} />
  );
}
