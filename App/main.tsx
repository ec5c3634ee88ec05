import { AppRegistry, Platform, Text } from 'react-native';

function AppInit() {
  return <Text>Tavik</Text>;
}

AppRegistry.registerComponent('TavikGateway', () => AppInit);
if (Platform.OS === 'web') {
  AppRegistry.runApplication('TavikGateway', { rootTag: document.getElementById('root') });
}
