import type { BlockContent, Localized } from '../../../cms/documents';
import type { InfoListItem } from '../../../cms/infoList';
import { LocalizedRichText } from '../../../cms/richText';
import type { ReplacementMap } from '../../../foundation/formatting';

const style = { textAlign: 'left' } as const;

/** A row of what to note before an order: a text, or rich text in both languages. */
export const createListItem = (
  content: string | Localized<BlockContent>,
  icon?: InfoListItem['icon'],
  iconScale?: number,
  replacementMap?: ReplacementMap,
): InfoListItem => ({
  icon,
  iconScale,
  textContent:
    typeof content === 'string'
      ? content
      : () => <LocalizedRichText endsTight content={content} replacementMap={replacementMap} textStyle={style} />,
});
