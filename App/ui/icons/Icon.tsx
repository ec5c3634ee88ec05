import { Drawing, type DrawingProps } from '@/artwork/Drawing';
import { type IconName, icons } from '@/artwork/icons';

export enum IconScale {
  Huge = 3.33,
  Large = 1.5,
  Normal = 1,
  Medium = 0.75,
  Small = 0.5,
  Tiny = 0.33,
}

export type IconType = IconName;
export type SvgIconProps = DrawingProps;

/** Names also arrive as data, from content; an unknown one draws nothing. */
export function Icon({ type, ...props }: { type?: string } & SvgIconProps) {
  const drawing = type !== undefined && Object.hasOwn(icons, type) && icons[type as IconName];
  return drawing ? <Drawing of={drawing} {...props} /> : null;
}
