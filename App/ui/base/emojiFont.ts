/** Phones find their emoji by themselves. */
export const emojiFont = undefined;
