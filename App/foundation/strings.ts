import type { StringTypes } from '@/localization';

let table: StringTypes | undefined;

/** Called once by the localization module when it loads; formatters below it read their words here. */
export function provideStrings(strings: StringTypes): void {
  table = strings;
}

export function strings(): StringTypes {
  if (!table) throw new Error('The string table is read before App/localization has been loaded');
  return table;
}
