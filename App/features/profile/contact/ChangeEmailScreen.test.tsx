import '../../../session/testServer';
import { fireEvent, screen } from '@testing-library/react-native';
import { localizedStrings } from '../../../localization';
import { setBankIdToken } from '../../../session/bankId';
import { persistor, store } from '../../../session/store';
import { answerWith, requests, signIn } from '../../../session/testServer';
import { renderInNavigator } from '../../../ui/testScreen';
import type { ProfileScreenProps } from '../screens';
import { ChangeEmailScreen } from './ChangeEmailScreen';

it('finishes a change made by half, though the operator still shows the old e-mail', async () => {
  await persistor.restored;
  await signIn();
  store.dispatch(setBankIdToken({ bankIDAccessToken: 'proof', expiresIn: Date.now() + 3_600_000 }));
  let status = 500;
  answerWith(({ method, url }) => {
    if (method === 'GET') return { body: { email: 'old@x.no' } };
    return url.endsWith('customer/change-email') ? { status } : {};
  });
  const props = {
    navigation: {},
    route: { params: { isOwner: true } },
  } as unknown as ProfileScreenProps<'ChangeEmail'>;
  renderInNavigator(<ChangeEmailScreen {...props} />);
  fireEvent.changeText(await screen.findByTestId('changeEmail'), 'new@x.no');
  fireEvent.changeText(screen.getByTestId('password'), 'secret');
  fireEvent.press(screen.getByTestId('confirmButton'));
  await screen.findByText(localizedStrings.ChangeEmail.unknown_error);
  status = 200;
  fireEvent.press(screen.getByTestId('confirmButton'));
  await screen.findByTestId('changeEmailSuccessWindow');
  const sent = requests.filter(({ method }) => method === 'POST').map(({ url }) => url);
  expect(sent).toEqual(['/api/user/changeemail', '/api/customer/change-email', '/api/customer/change-email']);
  screen.unmount();
});
