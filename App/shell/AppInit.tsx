import * as SplashScreen from 'expo-splash-screen';
import { useEffect, useState } from 'react';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { setUserPropertiesWithFeaturesEnabled } from '@/foundation/analytics';
import { getMappedLanguage, LocalizeProvider, localizedStrings, translate } from '@/localization';
import { noteFirstScreen } from '@/platform/firstScreen';
import { ConfigHandler, isUpgradeDue } from '@/session/configuration/configuration';
import { setupAllRoutines } from '@/session/login/interceptor';
import { store } from '@/session/store/store';
import { DarkModeContext } from '@/ui/base/appearance';
import { loadFonts } from '@/ui/base/fonts';
import { SafeAreaProvider } from '@/ui/screen/SafeAreaProvider';
import { modalQueue } from '@/ui/sheet/presentation';
import { addAppStateListener } from './appState';
import { GestureRoot } from './GestureRoot';
import { MustUpgrade } from './MustUpgrade';
import { Root } from './Root';
import { startUp } from './startUp';
import { useSystemDarkMode } from './useSystemDarkMode';

setupAllRoutines();
loadFonts();
// The native splash screen covers the time in which there is nothing to draw.
SplashScreen.preventAutoHideAsync().catch(() => {});

const localization = { strings: localizedStrings, getLanguage: getMappedLanguage, translate };

export function AppInit() {
  const [isLoading, setIsLoading] = useState(true);
  const [mustUpgrade, setMustUpgrade] = useState(false);
  const useDarkMode = useSystemDarkMode();

  useEffect(() => {
    const removeListener = ConfigHandler.addListener((changes) => {
      setUserPropertiesWithFeaturesEnabled(changes);
      if ('mustUpgrade' in changes) setMustUpgrade(isUpgradeDue(changes));
    });
    const appState = addAppStateListener();
    startUp().then((config) => {
      setMustUpgrade(isUpgradeDue(config));
      setIsLoading(false);
    });
    return () => {
      removeListener();
      appState.remove();
    };
  }, []);

  useEffect(() => {
    if (isLoading) return;
    SplashScreen.hideAsync().catch(() => {});
    noteFirstScreen();
  }, [isLoading]);

  if (isLoading) return null;
  if (mustUpgrade) return <MustUpgrade />;
  return (
    <GestureRoot>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <Provider store={store}>
          <LocalizeProvider value={localization}>
            <DarkModeContext value={{ useDarkMode }}>
              <modalQueue.Provider>
                <Root />
              </modalQueue.Provider>
            </DarkModeContext>
          </LocalizeProvider>
        </Provider>
      </SafeAreaProvider>
    </GestureRoot>
  );
}
