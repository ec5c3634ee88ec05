import { fireEvent, screen } from '@testing-library/react-native';
import { localizedStrings } from '@/localization';
import { answerWith, requests, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { PayAsYouGoSettingsScreen } from './PayAsYouGoSettingsScreen';

const { button_turn_on, button_turn_off } = localizedStrings.PayAsYouGo;

it('goes on from what was ordered, however late the operator shows it', async () => {
  await signIn();
  const payAsYouGo = { productName: 'Abroad', isActive: false, canBeActivated: true, canOrderOrCancel: 'allowed' };
  answerWith(({ url }) => ({ body: url.endsWith('payasyougo') ? payAsYouGo : null }));
  const open = () => {
    const route = { params: { subscriptionId: 1001, payAsYouGo } };
    renderInNavigator(<PayAsYouGoSettingsScreen navigation={{} as never} route={route as never} />);
  };
  const sent = () => requests.flatMap(({ method }) => (method === 'GET' ? [] : [method]));

  open();
  fireEvent.press(await screen.findByText(button_turn_on));
  await screen.findByText(localizedStrings.Settings.activating);
  screen.unmount();

  open();
  fireEvent.press(await screen.findByText(button_turn_off));
  await screen.findByText(localizedStrings.Settings.deactivating);
  expect(sent()).toEqual(['POST', 'DELETE']);
  screen.unmount();
});
