/** On phones the font files are part of the built app (see the expo-font plugin in app.config.ts). */
export function loadFonts(): void {}
