import { Asset } from 'expo-asset';

const faces = {
  'OpenSans-Light': require('@expo-google-fonts/open-sans/300Light/OpenSans_300Light.ttf'),
  'OpenSans-LightItalic': require('@expo-google-fonts/open-sans/300Light_Italic/OpenSans_300Light_Italic.ttf'),
  'OpenSans-Regular': require('@expo-google-fonts/open-sans/400Regular/OpenSans_400Regular.ttf'),
  'OpenSans-Italic': require('@expo-google-fonts/open-sans/400Regular_Italic/OpenSans_400Regular_Italic.ttf'),
  'OpenSans-SemiBold': require('@expo-google-fonts/open-sans/600SemiBold/OpenSans_600SemiBold.ttf'),
  'OpenSans-SemiBoldItalic': require('@expo-google-fonts/open-sans/600SemiBold_Italic/OpenSans_600SemiBold_Italic.ttf'),
  'OpenSans-Bold': require('@expo-google-fonts/open-sans/700Bold/OpenSans_700Bold.ttf'),
  'OpenSans-BoldItalic': require('@expo-google-fonts/open-sans/700Bold_Italic/OpenSans_700Bold_Italic.ttf'),
  'OpenSans-ExtraBold': require('@expo-google-fonts/open-sans/800ExtraBold/OpenSans_800ExtraBold.ttf'),
  'OpenSans-ExtraBoldItalic': require('@expo-google-fonts/open-sans/800ExtraBold_Italic/OpenSans_800ExtraBold_Italic.ttf'),
  'Morvel-Regular': require('../../assets/fonts/Morvel-Regular.ttf'),
  'Morvel-Bold': require('../../assets/fonts/Morvel-Bold.ttf'),
  'Morvel-ExtraBold': require('../../assets/fonts/Morvel-ExtraBold.ttf'),
};

/**
 * Nearly every screen uses these. They are fetched soon after the start, so that later screens don't show a system font
 * first.
 */
const common: (keyof typeof faces)[] = [
  'OpenSans-SemiBold',
  'OpenSans-Bold',
  'OpenSans-ExtraBold',
  'Morvel-Regular',
  'Morvel-Bold',
];

/**
 * Announces the faces to the browser, which fetches each one when a text first uses it and shows a system font
 * until then. Nothing waits for them.
 */
export function loadFonts(): void {
  const rules = Object.entries(faces).map(
    ([name, file]) =>
      `@font-face{font-family:"${name}";src:url("${Asset.fromModule(file).uri}") format("truetype");font-display:swap}`,
  );
  const sheet = document.createElement('style');
  sheet.textContent = rules.join('\n');
  document.head.append(sheet);
  setTimeout(() => {
    for (const name of common) document.fonts.load(`16px "${name}"`).catch(() => {});
  }, 1000);
}
