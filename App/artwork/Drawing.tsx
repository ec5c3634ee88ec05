import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Svg, { Circle, G, Path, Polyline, Rect } from 'react-native-svg';
import { useDarkMode } from '../ui/base/appearance';
import { type PaletteColor, palette } from '../ui/base/tokens';

type ColorPair = readonly [light: PaletteColor, dark: PaletteColor];

/**
 * `stroke` is the colour that the caller gives, or else the drawing's own `color`; `background` the ground that the
 * caller gives; `accent` the yellow of two-coloured drawings. A pair and a literal colour are fixed.
 */
export type Tone = 'stroke' | 'accent' | 'background' | 'none' | ColorPair | `#${string}`;

type Paint = {
  /** Without `fill` and `stroke` a shape is filled with the stroke colour. */
  fill?: Tone;
  evenOdd?: boolean;
  stroke?: Tone;
  width?: number;
  cap?: 'round' | 'square' | 'butt';
  join?: 'round' | 'bevel' | 'miter';
  opacity?: number | readonly [light: number, dark: number];
  transform?: string;
};

export type Shape = Paint &
  (
    | { d: string }
    | { points: string }
    | { circle: readonly [x: number, y: number, radius: number] }
    | { rect: readonly [x: number, y: number, width: number, height: number, radius?: number] }
    | { shapes: readonly Shape[] }
  );

export type DrawingData = {
  /** The view box. */
  box: readonly [x: number, y: number, width: number, height: number];
  /**
   * The drawn size in points and what changes it: a factor, an absolute height, nothing, or a width and a height
   * together with a factor.
   */
  size: { w: number; h: number; by: 'scale' | 'size' | 'fixed' | 'widthAndHeight' };
  /** What `stroke` means while the caller gives no colour; grey0 and grey70 without it. */
  color?: ColorPair;
  /** Degrees clockwise about the middle, or `rotation` for those of the caller. */
  turn?: number | 'rotation';
  /** Which further properties reach the drawing surface. */
  passes?: 'style' | 'all';
  shapes: readonly Shape[];
};

export type DrawingProps = {
  color?: string;
  scale?: number;
  size?: number;
  width?: number;
  height?: number;
  backgroundColor?: string;
  rotation?: number;
  style?: StyleProp<ViewStyle>;
} & Omit<ComponentProps<typeof Svg>, 'color' | 'scale' | 'width' | 'height' | 'rotation' | 'style' | 'viewBox'>;

export function drawnSize(
  { w, h, by }: DrawingData['size'],
  { scale = 1, size = h, width = w, height = h }: DrawingProps,
) {
  if (by === 'scale') return { width: w * scale, height: h * scale };
  if (by === 'size') return { width: (size * w) / h, height: size };
  if (by === 'widthAndHeight') return { width: width * scale, height: height * scale };
  return { width: w, height: h };
}

/** Draws one entry of the tables of icons, faces and illustrations. */
export function Drawing({ of: drawing, ...props }: { of: DrawingData } & DrawingProps) {
  const mode = useDarkMode() ? 1 : 0;
  const { color, backgroundColor, scale, size, width, height, rotation = 0, style, ...rest } = props;
  const paint = (tone: Tone | undefined): string => {
    if (tone === undefined || tone === 'none') return 'none';
    if (tone === 'stroke') return color || palette[(drawing.color ?? strokePair)[mode]];
    if (tone === 'background') return backgroundColor || palette[backgroundPair[mode]];
    if (tone === 'accent') return palette[accentPair[mode]];
    return typeof tone === 'string' ? tone : palette[tone[mode]];
  };

  const [x, y, w, h] = drawing.box;
  const degrees = drawing.turn === 'rotation' ? rotation : drawing.turn;
  const shapes = drawing.shapes.map((shape, index) => (
    <ShapeView key={index} shape={shape} paint={paint} mode={mode} />
  ));
  return (
    <Svg
      {...drawnSize(drawing.size, props)}
      viewBox={drawing.box.join(' ')}
      fill="none"
      style={[rigid, drawing.passes && StyleSheet.flatten(style)]}
      {...(drawing.passes === 'all' && rest)}
    >
      {degrees ? <G transform={`rotate(${degrees} ${x + w / 2} ${y + h / 2})`}>{shapes}</G> : shapes}
    </Svg>
  );
}

/** In a browser a drawing beside a long text would be squeezed. */
const rigid = { flexShrink: 0 };

const strokePair: ColorPair = ['grey0', 'grey70'];
const backgroundPair: ColorPair = ['grey80', 'grey25'];
const accentPair: ColorPair = ['yellow40', 'yellow70'];

type ShapeViewProps = { shape: Shape; paint: (tone: Tone | undefined) => string; mode: 0 | 1 };

function ShapeView({ shape, paint, mode }: ShapeViewProps) {
  const { fill, stroke, evenOdd, width, cap, join, transform } = shape;
  const opacity = typeof shape.opacity === 'object' ? shape.opacity[mode] : shape.opacity;
  const look = {
    fill: paint(fill ?? (stroke ? 'none' : 'stroke')),
    stroke: paint(stroke),
    strokeWidth: width,
    strokeLinecap: cap,
    strokeLinejoin: join,
    fillRule: evenOdd ? ('evenodd' as const) : undefined,
    opacity,
    transform,
  };
  if ('d' in shape) return <Path d={shape.d} {...look} />;
  if ('points' in shape) return <Polyline points={shape.points} {...look} />;
  if ('circle' in shape) return <Circle cx={shape.circle[0]} cy={shape.circle[1]} r={shape.circle[2]} {...look} />;
  if ('rect' in shape) {
    const [x, y, w, h, radius] = shape.rect;
    return <Rect x={x} y={y} width={w} height={h} rx={radius} {...look} />;
  }
  return (
    <G opacity={opacity} transform={transform}>
      {shape.shapes.map((part, index) => (
        <ShapeView key={index} shape={part} paint={paint} mode={mode} />
      ))}
    </G>
  );
}
