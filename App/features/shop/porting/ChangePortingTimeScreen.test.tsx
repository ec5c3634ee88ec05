import '@/session/testServer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { logOutSuccess } from '@/session/login/login';
import { renewTags } from '@/session/requests/changes';
import { store } from '@/session/store/store';
import { answerWith, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { ChangePortingTimeScreen } from './ChangePortingTimeScreen';

const earliest = { date: '2026-01-05', availableTimes: ['13:00'] };
const offer = (...days: object[]) =>
  answerWith(({ url }) => ({
    body: url.endsWith('availableportingdates')
      ? { response: 'ok', availablePortingDates: [earliest, ...days] }
      : [{ id: 1106, portingTimeUtc: '2026-01-20T12:00:00Z' }],
  }));

it.each([
  ['the day is gone', []],
  ['the day has no time left', [{ date: '2026-01-14', availableTimes: [] }]],
  ['the time is gone', [{ date: '2026-01-14', availableTimes: ['09:00'] }]],
])('puts no other time in place of the one that was picked when %s', async (_, days) => {
  await signIn();
  offer({ date: '2026-01-14', availableTimes: ['07:00', '09:00'] });
  const route = { params: { subscriptionId: 1106 } };
  renderInNavigator(<ChangePortingTimeScreen navigation={{ goBack() {} }} route={route} />);
  fireEvent(await screen.findByLabelText('Day'), 'valueChange', '2026-01-14', 1);
  const change = screen.getByTestId('changePortingTime');
  await waitFor(() => expect(change).toBeEnabled());

  offer(...days);
  act(() => renewTags(['Porting']));
  await waitFor(() => expect(change).toBeDisabled());
  expect(screen.queryByLabelText('Time')).toBeNull();
  expect(screen.getByText(/^The number can no longer be transferred/)).toBeOnTheScreen();
  screen.unmount();
  await store.dispatch(logOutSuccess({ triggerLogin: false }));
});
