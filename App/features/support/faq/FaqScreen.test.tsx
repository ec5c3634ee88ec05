/*
 * Renders the FAQ screen in a real stack navigator with prepared server answers, and checks that
 * two quick presses on a follow-up question open a single screen. The stored state is restored
 * before signing in, and the answers are in place before the first render.
 */
import '@/session/testServer';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/foundation/navigation';
import { persistor } from '@/session/store/store';
import { answerWith, signIn } from '@/session/testServer';
import { renderScreen } from '@/ui/testScreen';
import type { SupportScreens } from '../screens';
import { FaqScreen } from './FaqScreen';

const Stack = createNativeStackNavigator<SupportScreens>();

it('opens one screen for a question, however quickly it is pressed again', async () => {
  await persistor.restored;
  await signIn();
  const next = { id: 2, question: 'And then?', customerType: 'all' };
  const first = { id: 1, question: 'What first?', customerType: 'all', questions: [next] };
  // The question mark ends the id, so 'answers/1?' doesn't match an id such as 12. Other requests
  // get an empty list.
  answerWith(({ url }) => ({ body: url.includes('answers/1?') ? first : url.includes('answers/2?') ? next : [] }));
  renderScreen(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="FaqScreen" component={FaqScreen} initialParams={{ questionName: '1' }} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const row = await screen.findByText('1. And then?');
  // Both presses share one `act`, so the second reaches the row before the new screen has been
  // drawn.
  await act(async () => {
    fireEvent.press(row);
    fireEvent.press(row);
  });
  await screen.findByText('And then?');
  // The first screen and one follow-up; a second push would make three.
  expect(navigationRef.getRootState()?.routes).toHaveLength(2);
});
