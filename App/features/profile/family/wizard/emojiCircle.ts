import type { SubscriptionUserSettings } from '@/foundation/records';

const mostEmojis = 5;

/** In the order in which the settings list the subscriptions. */
export const getFamilyEmojis = (settings: readonly SubscriptionUserSettings[] = []): string[] =>
  settings.flatMap(({ emoji }) => emoji || []).slice(0, mostEmojis);

/** Measured from the middle of the picture, in points; the turn is clockwise, in degrees. */
export type EmojiPlace = { x: number; y: number; turn: number };

const places: readonly EmojiPlace[] = [
  { x: 30, y: -30, turn: -30 },
  { x: -30, y: 30, turn: -60 },
  { x: 30, y: 30, turn: -45 },
  { x: -30, y: -30, turn: -45 },
  { x: 0, y: 0, turn: -45 },
];
const turnsOfThree = [120, 150, 135];

/** The emojis stand in the corners of a square, the fifth in its middle. The square is turned to stand on a corner. */
export function getEmojiCircle(count: number): { turn: number; places: readonly EmojiPlace[] } {
  if (count !== 3) return { turn: 45, places };
  return { turn: -135, places: turnsOfThree.map((turn, index) => ({ ...places[index]!, turn })) };
}
