import { Drawing } from '@/artwork/Drawing';
import { designIcons } from '@/artwork/designIcons';

export type IconComponentType = keyof typeof designIcons;

/** An icon of the design system; an unknown name draws nothing. */
export function IconComponent({ type, size }: { type?: string; size?: number }) {
  const drawing = type !== undefined && Object.hasOwn(designIcons, type) && designIcons[type as IconComponentType];
  return drawing ? <Drawing of={drawing} size={size} /> : null;
}
