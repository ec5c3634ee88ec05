import { paddingAndMargin } from '../base/tokens';
import emoji from './emoji.json';

const { xs, xl } = paddingAndMargin;

export const footerHeight = xl;
export const emojiSpacing = xs;
export const emojiFontSize = xl;
export const emojiRowPaddingHorizontal = xl - xs;

type EmojiCategory = keyof typeof emoji;
/** An emoji, or the forms of one: the plain form first, then one for each skin tone. */
export type EmojiEntry = string | string[];
type EmojiData = { [Category in EmojiCategory]?: EmojiEntry[] };

export enum EmojiListItemType {
  HEADER = 1,
  CATEGORY_TITLE = 2,
  EMOJI_ROW = 3,
  FOOTER = 4,
}

type CategoryTitle = { type: EmojiListItemType.CATEGORY_TITLE; categoryTitle: EmojiCategory };
type EmojiRow = { type: EmojiListItemType.EMOJI_ROW; emojis: EmojiEntry[]; isLast: boolean };
export type EmojiListItem =
  CategoryTitle | EmojiRow | { type: EmojiListItemType.HEADER } | { type: EmojiListItemType.FOOTER };

export const getEmojisPerRow = (windowWidth: number, emojiWidth: number) =>
  Math.floor((windowWidth - 2 * emojiRowPaddingHorizontal) / (emojiWidth + 2 * emojiSpacing));

export const getCategories = (data: EmojiData): CategoryTitle[] =>
  (Object.keys(data) as EmojiCategory[])
    .filter((category) => data[category]?.length)
    .map((categoryTitle) => ({ type: EmojiListItemType.CATEGORY_TITLE, categoryTitle }));

export function getEmojiRows(data: EmojiData, { categoryTitle }: CategoryTitle, emojisPerRow: number): EmojiRow[] {
  const entries = data[categoryTitle] ?? [];
  return Array.from({ length: Math.ceil(entries.length / emojisPerRow) }, (_, row) => ({
    type: EmojiListItemType.EMOJI_ROW,
    emojis: entries.slice(row * emojisPerRow, (row + 1) * emojisPerRow),
    isLast: (row + 1) * emojisPerRow >= entries.length,
  }));
}

export const getListItems = (emojisPerRow: number, data: EmojiData = emoji): EmojiListItem[] => [
  { type: EmojiListItemType.HEADER },
  ...getCategories(data).flatMap((category) => [category, ...getEmojiRows(data, category, emojisPerRow)]),
  { type: EmojiListItemType.FOOTER },
];

/** Where each row begins, which a long list must know before it draws the rows. */
export function getRowLayouts(items: EmojiListItem[], heights: Record<EmojiListItemType, number>) {
  let offset = 0;
  return items.map(({ type }, index) => {
    const layout = { index, offset, length: heights[type] };
    offset += layout.length;
    return layout;
  });
}

const isInLeftHalf = (emojiIndex: number, emojisPerRow: number) => emojiIndex < emojisPerRow / 2;
const pointsPerForm = 30;

/**
 * The form under the finger while it is dragged along the strip: from the first one to the right in the left half of
 * the row, from the last one to the left in the right half.
 */
export function getHighlightedForm(translation: number, forms: number, emojiIndex: number, emojisPerRow: number) {
  const start = isInLeftHalf(emojiIndex, emojisPerRow) ? 0 : forms - 1;
  return Math.min(forms - 1, Math.max(0, start + Math.ceil(translation / pointsPerForm)));
}

/** Keeps the strip of forms, which is wider than its cell, inside the row. */
export function getStripPlace(emojiIndex: number, emojisPerRow: number, cellWidth: number) {
  const cellsAfter = emojisPerRow - 1 - emojiIndex;
  return {
    ...(isInLeftHalf(emojiIndex, emojisPerRow)
      ? { left: -cellWidth * emojiIndex }
      : { right: -cellWidth * cellsAfter }),
    borderBottomLeftRadius: emojiIndex === 0 ? 0 : 10,
    borderBottomRightRadius: cellsAfter === 0 ? 0 : 10,
  };
}
