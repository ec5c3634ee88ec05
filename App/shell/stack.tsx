import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useColors } from '../ui/base/appearance';
import { lazyScreen } from './lazyScreen';
import { entriesOf, firstScreens, getAppRoutes, type Presentation, type StackName } from './routes';

const Stack = createNativeStackNavigator();

function modalOptions(presentation: Presentation | undefined, backdrop: string): NativeStackNavigationOptions {
  if (presentation !== 'transparentModal') return { presentation };
  return { presentation, animation: 'fade', contentStyle: { backgroundColor: backdrop } };
}

/** The screens of one stack. Given another name it drops what is open and starts at that stack's first screen. */
export function ScreenStack({ name }: { name: StackName }) {
  const { backdrop } = useColors();
  return (
    <Stack.Navigator initialRouteName={firstScreens[name]} screenOptions={{ headerShown: false }}>
      <Stack.Group navigationKey={name}>
        {entriesOf(getAppRoutes(), name).map((entry) => (
          <Stack.Screen
            key={entry.name}
            name={entry.name}
            component={lazyScreen(entry.route).Screen}
            options={modalOptions(entry.presentation, backdrop)}
          />
        ))}
      </Stack.Group>
    </Stack.Navigator>
  );
}
