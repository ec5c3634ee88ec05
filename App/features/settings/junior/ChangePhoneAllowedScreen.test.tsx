import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { localizedStrings } from '@/localization';
import { answerWith, requests, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { AllowedNumberList } from './AllowedNumberList';
import type { VoiceWhitelistEntry } from './allowedNumbers';
import { ChangePhoneAllowedScreen } from './ChangePhoneAllowedScreen';

const child = { id: 1003, msisdn: '40001003', isSubscriptionOwner: true };
const sibling = { ...child, id: 1005 };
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
    return { body: url === '/api/v2/subscriptionlist' ? [child, sibling] : null };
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
  // It was the last one, also while the operator still counts it as left.
  expect(screen.getByText(/^You have changed phone numbers 5 times/)).toBeOnTheScreen();
  screen.unmount();
});

it('goes on from what was accepted, however late the operator shows it, and in whatever order', async () => {
  await signIn();
  const numbers = '/api/settings/subscriptions/1005/voicewhitelist';
  const [mum, dad, gran] = [
    { msisdn: '40001001', nickname: 'Mum', emoji: '' },
    { msisdn: '40001002', nickname: 'Dad', emoji: '' },
    { msisdn: '40001003', nickname: 'Gran', emoji: '' },
  ] as const;
  const shown = { ...voiceWhitelist, whitelist: [mum, dad, gran] };
  answerWith(({ url }) => ({
    body: url === '/api/v2/subscriptionlist' ? [child, sibling] : url === numbers ? shown : null,
  }));
  const change = async (selectedItem: VoiceWhitelistEntry, edit: () => void) => {
    const route = { params: { subscriptionId: sibling.id, selectedItem, voiceWhitelist: shown } };
    const goBack = jest.fn();
    const navigation = { isFocused: () => true, goBack };
    renderInNavigator(<ChangePhoneAllowedScreen navigation={navigation as never} route={route as never} />);
    await screen.findByDisplayValue(selectedItem.nickname);
    edit();
    await waitFor(() => expect(goBack).toHaveBeenCalled());
    screen.unmount();
  };
  const remove = () => fireEvent.press(screen.getByTestId('deleteAllowedNumber'));

  await change(gran, () => {
    fireEvent.changeText(screen.getByTestId('allowedNickname'), 'Nana');
    fireEvent.press(screen.getByTestId('saveAllowedNumber'));
  });
  await change(mum, remove);
  shown.whitelist.reverse();
  await change(dad, remove);
  const saved = requests.findLast(({ method, url }) => method === 'POST' && url === numbers);
  expect(JSON.parse(saved?.body ?? '')).toEqual({ msisdns: [gran.msisdn, '', ''] });

  renderInNavigator(<AllowedNumberList subscription={sibling as never} voiceWhitelist={shown} />);
  expect(screen.getByText('Nana')).toBeOnTheScreen();
  expect(screen.getByText('1 more time')).toBeOnTheScreen();
  for (const { nickname } of [mum, dad, gran]) expect(screen.queryByText(nickname)).toBeNull();
  screen.unmount();
});
