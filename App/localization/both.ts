/** One text in the app's two languages. */
export type Pair<T> = readonly [en: T, nb: T];

type Widened<T> = T extends string ? string : T extends (...args: infer A) => infer R ? (...args: A) => Widened<R> : T;

/** English gives the type; the Norwegian side has to fit it. */
export const both = <T>(en: T, nb: NoInfer<Widened<T>>): Pair<Widened<T>> => [en as Widened<T>, nb];

/** What reads alike in both languages: addresses, and texts that have one language only. */
export const same = <T>(text: T): Pair<Widened<T>> => [text as Widened<T>, text as Widened<T>];

/** A record of texts with one language picked out of every pair. */
export type Picked<Texts> = Texts extends Pair<infer T> ? T : { [Key in keyof Texts]: Picked<Texts[Key]> };

/** A key without a text in the language is left out. */
export function pick<Texts extends object>(texts: Texts, language: 0 | 1): Picked<Texts> {
  const picked = Object.entries(texts)
    .map(([key, value]) => [key, Array.isArray(value) ? value[language] : pick(value, language)])
    .filter(([, value]) => value !== undefined);
  return Object.fromEntries(picked);
}
