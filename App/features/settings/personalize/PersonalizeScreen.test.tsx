import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { localizedStrings } from '@/localization';
import { answerWith, requests, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { PersonalizeScreen } from './PersonalizeScreen';

const router = { id: 1004, msisdn: '58001004', productType: 'mbb', username: 'Kari' };
const settings = { subscriptions: [{ subscriptionId: 1004, nickname: 'Cabin', emoji: '', order: 1 }] };
const texts = localizedStrings.Personalize;
const changes = () => requests.flatMap(({ method, url }) => (method === 'GET' ? [] : [`${method} ${url}`]));

it('renames a router, and drops the nickname that would hide the new name once that is accepted', async () => {
  await signIn();
  const refused = new Set(['GET /api/settings']);
  answerWith(({ method, url }) => {
    if (refused.has(`${method} ${url}`)) return { status: 500 };
    if (url === '/api/v2/subscriptionlist') return { body: [router] };
    return { body: url === '/api/settings' ? settings : null };
  });
  const route = { params: { subscriptionId: 1004, title: '' } };
  renderInNavigator(<PersonalizeScreen navigation={{} as never} route={route as never} />);

  // Without the settings, saving would overwrite what nobody has seen.
  const retry = await screen.findByText(localizedStrings.Commons.try_again);
  expect(screen.queryByText(texts.saveButton)).toBeNull();
  refused.clear();
  fireEvent.press(retry);
  const field = await screen.findByDisplayValue('Cabin');
  const save = (name: string) => {
    fireEvent.changeText(field, name);
    fireEvent.press(screen.getByText(texts.saveButton));
  };

  save(' ');
  expect(changes()).toEqual([]);
  const rename = 'PUT /api/subscriptions/1004/user/name';
  refused.add(rename);
  save('Boat');
  await screen.findByText(localizedStrings.Errors.unknown_error);
  expect(changes()).toEqual([rename]);
  refused.clear();
  save('Boat');
  const dropNickname = 'POST /api/settings/subscriptions/1004/nickname';
  await waitFor(() => expect(changes()).toEqual([rename, rename, dropNickname]));
  screen.unmount();
});
