/** Without these fonts, a browser draws some emoji as black signs of a text font. */
export const emojiFont = { fontFamily: "'Apple Color Emoji','Segoe UI Emoji','Noto Color Emoji',sans-serif" };
