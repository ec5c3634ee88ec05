import { Drawing } from '@/artwork/Drawing';
import { illustrations, outlined } from '@/artwork/illustrations';

export type IllustrationType = keyof typeof illustrations;
type IllustrationProps = { type?: string; size?: number; outline?: boolean };

/** An illustration of the design system; an unknown name draws nothing. `outline` leaves its colours out. */
export function Illustration({ type, size, outline }: IllustrationProps) {
  const drawing = type !== undefined && Object.hasOwn(illustrations, type) && illustrations[type as IllustrationType];
  return drawing ? <Drawing of={outline ? outlined(drawing) : drawing} size={size} /> : null;
}
