import { Dimensions, PixelRatio, useWindowDimensions } from 'react-native';
import { columnWidth, widestPhone } from './column';
import { isIos } from './tokens';

type Size = { width: number; height: number };

const isSmall = ({ width }: Size) => width <= 320;
const isMedium = ({ width }: Size) => width <= 375;
const isLarge = ({ width }: Size) => width > 375;
const isXLarge = ({ width }: Size) => width >= 812;
const isSmallHeight = ({ height }: Size) => height <= 568;

/** A screen is as high as the window, and as wide as the column that it stands in. */
const sizeIn = ({ width, height }: Size): Size => ({ width: Math.min(width, columnWidth), height });

export const getScreenSize = (): Size => sizeIn(Dimensions.get('window'));

export const useScreenSize = (): Size => sizeIn(useWindowDimensions());
export const useScreenWidth = () => useScreenSize().width;
export const useScreenHeight = () => useScreenSize().height;
export const useIsSmallScreen = () => isSmall(useScreenSize());
export const useIsMediumScreen = () => isMedium(useScreenSize());
export const useIsSmallHeightScreen = () => isSmallHeight(useScreenSize());

/** Reads the window once, when it is called; it does not follow a rotation. */
export function useResponsiveSize<T>(sizes: { s: T; m: T; l: T; xl: T }): T {
  const size = getScreenSize();
  if (isXLarge(size)) return sizes.xl;
  if (isLarge(size)) return sizes.l;
  return isSmall(size) ? sizes.s : sizes.m;
}

type NormalizeBasis = 'width' | 'height';

export function normalize(size: number, basis: NormalizeBasis, window: Size, pixelRatio: number, onIos: boolean) {
  const factor = basis === 'height' ? window.height / 667 : window.width / 375;
  const result = Math.round(Math.round(size * factor * pixelRatio) / pixelRatio);
  return onIos ? result : result - 2;
}

/** A size drawn for a window of 375 × 667 points, scaled to the window at hand. */
export function useNormalize(size: number, basis: NormalizeBasis = 'width'): number {
  const { width, height } = useScreenSize();
  return normalize(size, basis, { width: Math.min(width, widestPhone), height }, PixelRatio.get(), isIos);
}

// No screen uses the ones below.

export const getScreenWidth = () => getScreenSize().width;

export const getScreenHeight = () => getScreenSize().height;

export const isSmallScreen = () => isSmall(getScreenSize());

export const isMediumScreen = () => isMedium(getScreenSize());

export const isLargeScreen = () => isLarge(getScreenSize());

export const isXLargeScreen = () => isXLarge(getScreenSize());

export const isSmallHeightScreen = () => isSmallHeight(getScreenSize());

export const useIsLargeScreen = () => isLarge(useScreenSize());

export const useIsXLargeScreen = () => isXLarge(useScreenSize());
