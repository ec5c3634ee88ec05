/*
 * Starts the gallery in the browser and decides what it shows. The page name is read from the
 * address once, at load; a matching screen takes the whole window, and otherwise the sections are
 * listed and filtered by that name. Strings, colours and navigation come from providers around
 * both, so the components run as they would inside the app.
 */
import { NavigationContainer } from '@react-navigation/native';
import { AppRegistry, Linking, ScrollView, StyleSheet, useColorScheme, View } from 'react-native';
import { getMappedLanguage, LocalizeProvider, localizedStrings, translate } from '../../App/localization';
import { DarkModeContext, useColors } from '../../App/ui/base/appearance';
import { loadFonts } from '../../App/ui/base/fonts';
import { Heading } from '../../App/ui/base/text';
import { LinkButton } from '../../App/ui/controls/links';
import { SafeAreaProvider } from '../../App/ui/screen/SafeAreaProvider';
import { screens, sections } from './sections';

loadFonts();

/**
 * Without the parameter, get returns null and the name becomes an empty string, the same as for
 * "?page=".
 */
const page = new URLSearchParams(window.location.search).get('page') ?? '';
/**
 * Built once outside the component, so the context value stays the same object between renders.
 */
const localization = { strings: localizedStrings, getLanguage: getMappedLanguage, translate };

/** `?page=NAME` shows one section or screen, no name all sections; the colours follow the browser's. */
function Gallery() {
  const useDarkMode = useColorScheme() === 'dark';
  // Screens are looked up before sections, so a name found in both would show the screen.
  const Screen = screens[page];
  return (
    <SafeAreaProvider>
      <LocalizeProvider value={localization}>
        <DarkModeContext value={{ useDarkMode }}>
          <NavigationContainer>{Screen ? <Screen /> : <Sections />}</NavigationContainer>
        </DarkModeContext>
      </LocalizeProvider>
    </SafeAreaProvider>
  );
}

/**
 * A component of its own because useColors has to run below the dark mode provider that Gallery
 * renders. A name that matches no section leaves the list empty. Links to the screens appear only
 * on the full page, since the sections are already drawn there and the screens are not.
 */
function Sections() {
  const { background } = useColors();
  const shown = Object.entries(sections).filter(([name]) => !page || name === page);
  return (
    <ScrollView
      role="main"
      style={{ backgroundColor: background }}
      contentContainerStyle={styles.page}
      testID="gallery"
    >
      {!page && Object.keys(screens).map((name) => <PageLink key={name} name={name} />)}
      {shown.map(([name, Section]) => (
        <View key={name} style={styles.section}>
          <Heading aria-level={2}>{name}</Heading>
          <Section />
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The address is relative, so it keeps the current path and replaces the query. The name is read
 * at load, so the chosen screen shows once that address is loaded.
 */
const PageLink = ({ name }: { name: string }) => (
  <LinkButton label={name} onPress={() => Linking.openURL(`?page=${name}`)} />
);

const styles = StyleSheet.create({
  page: { padding: 16, gap: 24 },
  section: { gap: 12 },
});

// Registration must come first: runApplication looks the component up by this same name and mounts
// it in the root element.
AppRegistry.registerComponent('Gallery', () => Gallery);
AppRegistry.runApplication('Gallery', { rootTag: document.getElementById('root') });
