import { InfoBoxType } from '@/foundation/vocabulary';
import { palette } from './tokens';

/** The colour of an inline link by the kind of box that it stands in. */
export const Color: Record<InfoBoxType, string> = {
  [InfoBoxType.Transparent]: palette.grey0,
  [InfoBoxType.Red]: palette.grey0,
  [InfoBoxType.White]: palette.grey0,
  [InfoBoxType.Grey]: palette.grey0,
  [InfoBoxType.Yellow]: palette.grey0,
};
export const ColorDarkMode: Record<InfoBoxType, string> = {
  [InfoBoxType.Transparent]: palette.mainDarkTextColor,
  [InfoBoxType.Red]: palette.mainDarkTextColor,
  [InfoBoxType.White]: palette.mainDarkTextColor,
  [InfoBoxType.Grey]: palette.mainDarkTextColor,
  [InfoBoxType.Yellow]: palette.grey0,
};
