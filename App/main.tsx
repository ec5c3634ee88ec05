import { AppRegistry, Platform } from 'react-native';
import { provideFeedPlaces } from './features/feed/places';
import { feedPlaces } from './feedPlaces';
import { ignoreBackgroundMessages } from './platform/push';
import { routes } from './routes';
import { AppInit } from './shell/AppInit';
import { provideRoutes } from './shell/appRoutes';

provideRoutes(routes);
provideFeedPlaces(feedPlaces);
ignoreBackgroundMessages();
AppRegistry.registerComponent('TavikGateway', () => AppInit);
if (Platform.OS === 'web') {
  AppRegistry.runApplication('TavikGateway', { rootTag: document.getElementById('root') });
}
