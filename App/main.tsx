import { AppRegistry, Platform } from 'react-native';
import { routes } from './routes';
import { AppInit } from './shell/appInit';
import { provideRoutes } from './shell/appRoutes';

provideRoutes(routes);
AppRegistry.registerComponent('TavikGateway', () => AppInit);
if (Platform.OS === 'web') {
  AppRegistry.runApplication('TavikGateway', { rootTag: document.getElementById('root') });
}
