import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useColors } from '@/ui/base/appearance';
import { lazyScreen } from './lazyScreen';
import { entriesOf, firstScreens, getAppRoutes, type Presentation, type StackName } from './routes';
import { ScreenFrame } from './ScreenFrame';

const Stack = createNativeStackNavigator();

function modalOptions(presentation: Presentation | undefined, backdrop: string): NativeStackNavigationOptions {
  if (presentation !== 'transparentModal') return { presentation };
  return { presentation, animation: 'fade', contentStyle: { backgroundColor: backdrop } };
}

/**
 * The screens of one stack. `title` names the first one in a browser's title, as its own heading may be a greeting.
 * When `name` changes, all open screens close and the new stack begins with its first one.
 */
export function ScreenStack({ name, title }: { name: StackName; title?: string }) {
  const { backdrop } = useColors();
  return (
    <Stack.Navigator
      initialRouteName={firstScreens[name]}
      screenOptions={{ headerShown: false }}
      screenLayout={(screen) => <ScreenFrame {...screen} />}
    >
      <Stack.Group navigationKey={name}>
        {entriesOf(getAppRoutes(), name).map((entry) => (
          <Stack.Screen
            key={entry.name}
            name={entry.name}
            component={lazyScreen(entry.route).Screen}
            options={{
              ...modalOptions(entry.presentation, backdrop),
              title: entry.name === firstScreens[name] ? title : undefined,
            }}
          />
        ))}
      </Stack.Group>
    </Stack.Navigator>
  );
}
