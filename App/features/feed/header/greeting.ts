import { getFirstName } from '@/foundation/formatting';
import type { StringTypes } from '@/localization';

/** The hour is the phone's own, from 0 to 23. */
export function greeting(hour: number, firstName: string | undefined, texts: StringTypes['Feed']): string {
  if (hour < 6) return texts.greeting_night;
  if (hour < 9) return texts.greeting_morning;
  if (hour < 18) return texts.greeting_afternoon(getFirstName(firstName));
  return texts.greeting_evening;
}
