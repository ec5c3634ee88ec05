import '../session/testServer';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { localizedStrings } from '../localization';
import { renderScreen } from '../ui/testScreen';
import { provideRoutes } from './appRoutes';
import { Navigator } from './Navigator';
import { openAppRoute } from './openRoute';
import type { Route } from './routes';

let isBroken = true;
const Report = () => {
  if (isBroken) throw new Error('No such month');
  return <Text>Report</Text>;
};
const route = (getComponent: Route['getComponent']): Route => ({ getComponent, stacks: ['Welcome'] });
provideRoutes({
  Welcome: route(async () => () => <Text>Welcome</Text>),
  Report: route(async () => Report),
  Offline: route(() => Promise.reject(new Error('No network'))),
});

const { Commons, Navigation, ErrorScreen, Errors } = localizedStrings;
const open = (name: string) => act(async () => void openAppRoute(name));
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

it('leaves the app as it is when a screen cannot be drawn or fetched', async () => {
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
  isBroken = false;
  await press(Commons.try_again);
  screen.getByText('Report');

  await open('Offline');
  await screen.findByText(Errors.network_error);
  await press(Navigation.back_button_label);
  screen.getByText('Report');
});
