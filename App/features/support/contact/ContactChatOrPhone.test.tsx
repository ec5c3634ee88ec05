import '@/session/testServer';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ContactPoint } from '@/foundation/vocabulary';
import { type ChatService, provideChat, resetFreshchatUser, setHasValidRestoreId } from '@/platform/chat';
import { ApiTokens } from '@/session/login/tokens';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { dispatch } from '@/session/store/store';
import { type Answer, answerWith, createToken, requests } from '@/session/testServer';
import { ContactChatOrPhone, type ContactChatOrPhoneProps } from './ContactChatOrPhone';

const always = { openingTime: '00:00', closingTime: '23:59' };
const open = { weekdays: always, saturday: always, sunday: always };
const closed = { weekdays: {}, saturday: {}, sunday: {} };
const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };

const user = {
  firstName: 'Ola',
  lastName: 'Nordmann',
  email: 'ola@nordmann.example',
  registeredWithPhoneNumber: '40000001',
};
const customer = { customerNumber: '77', customerPhoneNumber: '22000000' };

const Page = (props: Partial<ContactChatOrPhoneProps>) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <NavigationContainer>
      <ContactChatOrPhone contactPoint={ContactPoint.SupportB2c} {...props} />
    </NavigationContainer>
  </SafeAreaProvider>
);

async function show(
  props: Partial<ContactChatOrPhoneProps>,
  information: object,
  chatSettings: Answer | Promise<Answer> = {},
) {
  answerWith(async ({ url }) => {
    if (url.startsWith('/cms/')) return { body: { result: information } };
    if (url === '/api/user') return { body: user };
    if (url !== '/api/customer') return chatSettings;
    // Later than the press that needs it.
    await new Promise((resolve) => setTimeout(resolve, 100));
    return { body: customer };
  });
  render(<Page {...props} />);
  await screen.findByTestId('contactChatOrPhoneSection');
}

const press = (testID: string) => act(async () => void fireEvent.press(screen.getByTestId(testID)));

it('offers no chat where the app has none', async () => {
  await show({}, { openingHoursChat: open, openingHoursPhone: open });
  expect(screen.getByText('Weekdays')).toBeOnTheScreen();
  expect(screen.getByTestId('customerServicePhone')).toBeOnTheScreen();
  expect(screen.queryByTestId('customerServiceChat')).toBeNull();
});

it('tells nobody the hours of another contact point while its own are on their way', async () => {
  await show({}, { openingHoursPhone: open });
  screen.rerender(<Page contactPoint={ContactPoint.SupportB2b} />);
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  expect(await screen.findByText('Weekdays')).toBeOnTheScreen();
});

describe('with a chat', () => {
  const calls: unknown[][] = [];
  const note =
    (name: string) =>
    (...values: unknown[]) =>
      void calls.push([name, ...values.filter((value) => typeof value !== 'function')]);
  let restoreId: string | undefined;
  let announceRestoreId = () => {};
  const service: ChatService = {
    start: note('start'),
    onRestoreIdGenerated: (listener) => {
      announceRestoreId = listener;
    },
    getUser: async () => ({ restoreId }),
    identifyUser: note('identify'),
    setUser: note('user'),
    setUserProperties: note('properties'),
    resetUser: note('reset'),
    showConversations: ({ tags }) => void calls.push(['conversations', tags]),
  };

  beforeAll(() => provideChat(service));
  beforeEach(async () => {
    calls.length = 0;
    restoreId = 'kept';
    setHasValidRestoreId(true);
    await ApiTokens.set({
      accessToken: createToken({}),
      refreshToken: 'r',
      expiresAt: Date.now() + 3_600_000,
      idToken: '',
    });
  });

  const settings = { externalId: 'x1', restoreId: 'r1', tags: ['private'] };
  const described = [
    ['identify', 'x1', undefined],
    ['user', { firstName: 'Ola', lastName: 'Nordmann', email: user.email, phone: '22000000', phoneCountryCode: '' }],
    ['properties', { customer: '77' }],
  ];

  it.each<[string, Partial<ContactChatOrPhoneProps>, object, boolean, unknown[][]]>([
    [
      'brings earlier conversations back',
      { introducesUser: true },
      settings,
      true,
      [
        ['identify', 'x1', 'r1'],
        ['conversations', ['private']],
      ],
    ],
    [
      'describes the person when earlier conversations are lost',
      { introducesUser: true },
      settings,
      false,
      [...described, ['conversations', ['private']]],
    ],
    [
      'describes a person without earlier conversations',
      { introducesUser: true },
      { externalId: 'x1' },
      true,
      [...described, ['conversations', []]],
    ],
    [
      'keeps to the tags it is given',
      { customChatTags: ['antichurn'] },
      settings,
      true,
      [
        ['identify', 'x1', 'r1'],
        ['conversations', ['antichurn']],
      ],
    ],
    ['knows nothing of the person', {}, { externalId: 'x1', tags: ['private'] }, true, [['conversations', []]]],
    ['asks nothing about a stranger', { isLoggedIn: false }, settings, true, [['conversations', []]]],
  ])('%s', async (_name, props, body, isValid, expected) => {
    setHasValidRestoreId(isValid);
    await show(props, { openingHoursChat: open }, { body });
    await press('customerServiceChat');
    await waitFor(() => expect(calls).toEqual(expected));
    expect(requests.some(({ url }) => url === '/api/settings/customerservicechat')).toBe(props.isLoggedIn !== false);
  });

  it('tells when the chat cannot be had', async () => {
    await show({}, { openingHoursChat: open }, { status: 500 });
    await press('customerServiceChat');
    expect(await screen.findByText(/error occurred while trying to open the chat/)).toBeOnTheScreen();
    expect(calls).toEqual([]);
  });

  it.each(['/api/settings/customerservicechat', '/api/customer'])(
    'brings back no conversations of somebody who has logged out before %s answers',
    async (lateUrl) => {
      let answer = () => {};
      const late = new Promise<void>((resolve) => {
        answer = resolve;
      });
      dispatch(selfServiceApi.util.resetApiState());
      await show({ introducesUser: true }, { openingHoursChat: open });
      answerWith(async ({ url }) => {
        if (url === lateUrl) await late;
        return { body: { ...user, ...customer, externalId: 'x1' } };
      });
      await press('customerServiceChat');
      await waitFor(() => expect(requests.at(-1)?.url).toBe(lateUrl));
      await ApiTokens.delete();
      answer();
      expect(await screen.findByText(/error occurred while trying to open the chat/)).toBeOnTheScreen();
      expect(calls).toEqual([]);
    },
  );

  it('stays shut outside the opening hours', async () => {
    const trackContactByChatWhenClosed = jest.fn();
    await show({ trackContactByChatWhenClosed }, { openingHoursChat: closed });
    await press('customerServiceChat');
    expect(screen.getByText('Please contact us during opening hours')).toBeOnTheScreen();
    expect(trackContactByChatWhenClosed).toHaveBeenCalledTimes(1);
    expect(calls).toEqual([]);
  });

  it('has new restore ids kept by the operator, and forgets the person at logout', async () => {
    const { initFreshchat } = await import('@/shell/chat');
    const { hasValidRestoreId } = await import('@/platform/chat');
    answerWith(() => ({}));
    initFreshchat();
    announceRestoreId();
    await waitFor(() =>
      expect(requests.map(({ method, url }) => `${method} ${url}`)).toEqual([
        'PUT /api/settings/customerservicechat?restoreId=kept',
      ]),
    );
    restoreId = undefined;
    announceRestoreId();
    await waitFor(() => expect(hasValidRestoreId()).toBe(false));
    resetFreshchatUser();
    expect(hasValidRestoreId()).toBe(true);
    expect(calls.at(-1)).toEqual(['reset']);
    expect(requests).toHaveLength(1);
  });
});
