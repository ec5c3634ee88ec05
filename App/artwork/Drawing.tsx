import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Svg, { Circle, G, Path, Polyline, Rect } from 'react-native-svg';
import { useDarkMode } from '@/ui/base/appearance';
import { type PaletteColor, palette } from '@/ui/base/tokens';

type Color = PaletteColor | `#${string}`;
type ColorPair = readonly [light: Color, dark: Color];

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
  width?: number | readonly [light: number, dark: number];
  cap?: 'round' | 'square' | 'butt';
  join?: 'round' | 'bevel' | 'miter';
  dash?: string;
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
  /** Lets a line that reaches half over the edge show whole, where the platform can. */
  overflow?: 'visible';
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
  const { color, backgroundColor, scale, size, rotation = 0, style, ...rest } = props;
  const paint = (tone: Tone | undefined): string => {
    if (tone === undefined || tone === 'none') return 'none';
    if (tone === 'stroke') return color || ofPair(drawing.color ?? strokePair, mode);
    if (tone === 'background') return backgroundColor || ofPair(backgroundPair, mode);
    if (tone === 'accent') return ofPair(accentPair, mode);
    return typeof tone === 'string' ? tone : ofPair(tone, mode);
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
      aria-hidden={!(drawing.passes === 'all' && rest.accessibilityLabel)}
      style={[inert, { overflow: drawing.overflow }, drawing.passes && StyleSheet.flatten(style)]}
      {...(drawing.passes === 'all' && rest)}
    >
      {degrees ? <G transform={`rotate(${degrees} ${x + w / 2} ${y + h / 2})`}>{shapes}</G> : shapes}
    </Svg>
  );
}

/** Touches go to what stands behind. In a browser a drawing beside a long text would be squeezed. */
const inert = { flexShrink: 0, pointerEvents: 'none' } as const;

const strokePair: ColorPair = ['grey0', 'grey70'];
const backgroundPair: ColorPair = ['grey80', 'grey25'];
const accentPair: ColorPair = ['yellow40', 'yellow70'];

function ofPair(pair: ColorPair, mode: 0 | 1): string {
  const color = pair[mode];
  return color in palette ? palette[color as PaletteColor] : color;
}

type ShapeViewProps = { shape: Shape; paint: (tone: Tone | undefined) => string; mode: 0 | 1 };

function ShapeView({ shape, paint, mode }: ShapeViewProps) {
  const { fill, stroke, evenOdd, cap, join, transform } = shape;
  const opacity = typeof shape.opacity === 'object' ? shape.opacity[mode] : shape.opacity;
  const width = typeof shape.width === 'object' ? shape.width[mode] : shape.width;
  const look = {
    fill: paint(fill ?? (stroke ? 'none' : 'stroke')),
    stroke: paint(stroke),
    strokeWidth: width,
    strokeLinecap: cap,
    strokeLinejoin: join,
    strokeDasharray: shape.dash,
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
