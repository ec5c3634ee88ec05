import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { localizedStrings } from '../../../localization';
import { answerWith, requests, signIn } from '../../../session/testServer';
import { renderInNavigator } from '../../../ui/testScreen';
import { ChangePhoneAllowedScreen } from './ChangePhoneAllowedScreen';

const child = { id: 1003, msisdn: '40001003', isSubscriptionOwner: true };
const voiceWhitelist = { remainingChangesAllowedCurrentMonth: 1, totalNumberOfAllowedChangesPerMonth: 5 };
const texts = localizedStrings.ChangePhoneAllowed;
const numbers = '/api/settings/subscriptions/1003/voicewhitelist';
const nickname = `${numbers}/40001009/metadata`;

it('spends one of the month’s changes on a number, whichever step fails', async () => {
  await signIn();
  const refused = new Set([numbers]);
  answerWith(({ method, url }) => {
    if (method === 'POST' && refused.has(url)) return { status: 500 };
    if (method === 'GET' && url === numbers)
      return { body: { ...voiceWhitelist, whitelist: [{ msisdn: '40001002' }] } };
    return { body: url === '/api/v2/subscriptionlist' ? [child] : null };
  });
  const route = { params: { subscriptionId: 1003, selectedItem: null, voiceWhitelist } };
  renderInNavigator(<ChangePhoneAllowedScreen navigation={{} as never} route={route as never} />);
  fireEvent.changeText(await screen.findByTestId('allowedPhoneNumber'), '40001009');
  const save = () => fireEvent.press(screen.getByText(texts.save));
  const sent = () => requests.flatMap(({ method, url }) => (method === 'POST' ? [url] : []));

  save();
  await screen.findByText(texts.changePhoneAllowedError);
  expect(sent()).toEqual([numbers]);
  refused.delete(numbers);
  refused.add(nickname);
  save();
  await screen.findByText(texts.changeNickEmojiError);
  refused.clear();
  save();
  await waitFor(() => expect(sent()).toEqual([numbers, numbers, nickname, nickname]));
  // The number that was saved just before stays.
  const saved = requests.findLast(({ method, url }) => method === 'POST' && url === numbers);
  expect(JSON.parse(saved?.body ?? '')).toEqual({ msisdns: ['40001002', '40001009', ''] });
  screen.unmount();
});
