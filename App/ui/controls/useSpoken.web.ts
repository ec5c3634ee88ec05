type Words = (string | undefined | null | false)[];

/** Browsers speak of alerts by themselves; see the phones' twin of this file. */
export const speak = (..._words: Words) => {};

export const useSpoken = speak;
