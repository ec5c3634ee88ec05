import '@/session/testServer';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { localizedStrings } from '@/localization';
import { useGetSettingsQuery } from '@/session/queries/generated/settings';
import { answerWith, signIn } from '@/session/testServer';
import { renderScreen } from '@/ui/testScreen';
import { provideRoutes } from './appRoutes';
import { Navigator } from './Navigator';
import { openAppRoute } from './openRoute';
import type { Route } from './routes';

/** Holds the same answer as the report, so that it stays known while that one is away. */
const Welcome = () => {
  useGetSettingsQuery();
  return <Text>Welcome</Text>;
};
const Report = () => {
  const { data } = useGetSettingsQuery();
  return <Text>{data?.locale?.replace('nb-NO', 'Report')}</Text>;
};
const route = (getComponent: Route['getComponent']): Route => ({ getComponent, stacks: ['Welcome'] });
provideRoutes({
  Welcome: route(async () => Welcome),
  Report: route(async () => Report),
  Offline: route(() => Promise.reject(new Error('No network'))),
});

const { Commons, Navigation, ErrorScreen, Errors } = localizedStrings;
const open = (name: string) => act(async () => void openAppRoute(name));
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

it('leaves the app as it is when a screen cannot be drawn or fetched', async () => {
  await signIn();
  answerWith(() => ({ body: { locale: 47 } }));
  // React reports what a boundary has caught.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  renderScreen(<Navigator group="Welcome" onScreenChanged={() => {}} />);
  await screen.findByText('Welcome');

  await open('Report');
  await screen.findByText(ErrorScreen.title);
  await press(Navigation.back_button_label);
  expect(screen.queryByText(ErrorScreen.title)).toBeNull();
  screen.getByText('Welcome');

  await open('Report');
  answerWith(() => ({ body: { locale: 'nb-NO' } }));
  await press(Commons.try_again);
  await screen.findByText('Report');

  await open('Offline');
  await screen.findByText(Errors.network_error);
  await press(Navigation.back_button_label);
  screen.getByText('Report');
});
