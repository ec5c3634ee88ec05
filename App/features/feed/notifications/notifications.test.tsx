import '@/session/testServer';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Event } from '@/foundation/analytics';
import { setDateLocale } from '@/foundation/dateLocale';
import { navigationRef, provideRouteOpener } from '@/foundation/navigation';
import { localizedStrings } from '@/localization';
import { analytics, provideAnalytics } from '@/platform/analytics';
import { OPERATIONAL_MESSAGES, USER_NOTIFICATION } from '@/session/requests/actionTypes';
import {
  addNotification,
  deleteNotification,
  type NotificationItem,
  NotificationPriority,
  NotificationType,
} from '@/session/state/notifications';
import type { UserNotificationItem } from '@/session/state/userNotifications';
import { dispatch, persistor, store } from '@/session/store/store';
import { answerWith, requests, signIn } from '@/session/testServer';
import { modalQueue } from '@/ui/sheet/presentation';
import { renderScreen } from '@/ui/testScreen';
import { provideFeedPlaces } from '../places';
import { NotificationAlertButton } from './NotificationAlert';
import { NotificationCard } from './NotificationCard';
import { Notifications } from './Notifications';
import { bellNewsOf, NotificationsBell } from './NotificationsBell';
import { handleAction } from './userNotificationActions';
import { WithNotificationOpenToggle } from './WithNotificationOpenToggle';

const Stack = createNativeStackNavigator();

const Header = () => (
  <WithNotificationOpenToggle>
    {(card) => (
      <>
        <NotificationsBell {...card} isParentLoading={false} />
        <NotificationCard isOpen={card.isOpen} />
      </>
    )}
  </WithNotificationOpenToggle>
);

const renderHeader = (component: typeof Header | typeof Notifications = Header) =>
  renderScreen(
    <NavigationContainer ref={navigationRef}>
      <modalQueue.Provider>
        <Stack.Navigator>
          <Stack.Screen name="Feed" component={component} />
        </Stack.Navigator>
      </modalQueue.Provider>
    </NavigationContainer>,
  );

const tip: NotificationItem = {
  id: 'notification_2_volte',
  type: NotificationType.Regular,
  priority: NotificationPriority.Info,
  timestamp: '2027-01-31',
  data: { title: 'Better coverage', shortBody: '', body: '' },
};
const userNotice = (notice: Partial<UserNotificationItem> = {}): UserNotificationItem => ({
  notificationIds: ['812'],
  notificationType: 'changeOwnership',
  heading: 'A new owner',
  text: 'Is it you?',
  ...notice,
});
const hold = (alerts: number[], userNotices: UserNotificationItem[] = []) => {
  const AlertList = alerts.map((AlertId) => ({
    AlertId,
    Datetime: '',
    Description: `Outage ${AlertId}`,
    FinalText: '',
  }));
  dispatch({ type: OPERATIONAL_MESSAGES.successType, payload: { AlertList } });
  dispatch({ type: USER_NOTIFICATION.successType, payload: { notifications: userNotices } });
};
const heldUserNotices = () => store.getState().userNotifications.notifications;

/** In the place of the support feature's own block. */
const FeatureFeedback = ({ tag, onRatingChanged }: { tag: string; onRatingChanged?: () => void }) => (
  <Text onPress={onRatingChanged}>{`Stars for ${tag}`}</Text>
);

const openRoute = jest.fn((_name: string, _params?: object) => true);

beforeAll(async () => {
  setDateLocale('en-US');
  await persistor.restored;
  await signIn();
  provideRouteOpener(openRoute);
});
beforeEach(() => void openRoute.mockClear());

it.each([
  [[], 'info'],
  [[['Warning', true], ['Happy']], 'happy'],
  [[['Happy'], ['Info']], 'info'],
  [[['Info'], ['Warning']], 'warning'],
] as const)('with %j the bell tells of %s', (notices, news) => {
  const items = notices.map(([priority, isRead]) => ({ ...tip, priority: NotificationPriority[priority], isRead }));
  expect(bellNewsOf(items)).toBe(news);
});

it('unfolds the notices for news alone, and leaves them to the user until there is more', async () => {
  hold([1]);
  renderHeader();
  const bell = () => screen.getByTestId('toggleNotificationCardButton');
  const isOpen = () => store.getState().notifications.notificationCenterOpen;
  expect(await screen.findByText('Outage 1')).toBeOnTheScreen();

  fireEvent.press(bell());
  act(() => hold([1]));
  expect(isOpen()).toBe(false);
  act(() => hold([1, 2]));
  expect(isOpen()).toBe(true);
  act(() => hold([1, 2, 3]));
  expect(isOpen()).toBe(true);
});

it('shows a tip and opens its guide while the analytics service hangs', () => {
  hold([]);
  dispatch(addNotification(tip));
  const logEvent = jest.fn(() => new Promise<void>(() => {}));
  provideAnalytics({ ...analytics(), logEvent });
  renderHeader();
  expect(screen.getByText('31st January')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'New. Better coverage. 31st January' }));
  expect(screen.getByRole('button', { name: 'Better coverage. 31st January' })).toBeOnTheScreen();
  expect(openRoute).toHaveBeenLastCalledWith('NotificationAlert', { notification: expect.objectContaining(tip) });
  expect(store.getState().notifications.notificationList[0]?.isRead).toBe(true);

  const screenWithData = { routeName: 'VolteGuideScreen', params: { previousPageLabel: 'Home' } } as const;
  const tracking = { event: Event.NavigateToVoLTESetupGuide };
  render(<NotificationAlertButton button={{ type: 'navigation', title: 'Learn how', screenWithData, tracking }} />);
  fireEvent.press(screen.getByRole('button', { name: 'Learn how' }));
  expect(openRoute).toHaveBeenLastCalledWith('VolteGuideScreen', { previousPageLabel: 'Home' });
  expect(logEvent.mock.calls.map(([name]: unknown[]) => name)).toEqual([
    'read_volte_notification',
    'navigate_to_volte_setup_guide',
  ]);
});

it('counts a tip as read on the feed alone, not in the notification centre', async () => {
  answerWith(() => ({ status: 500 }));
  dispatch(addNotification(tip));
  const logEvent = jest.fn(async () => {});
  provideAnalytics({ ...analytics(), logEvent });
  renderHeader(Notifications);
  fireEvent.press(await screen.findByText('Better coverage'));
  expect(openRoute).toHaveBeenLastCalledWith('NotificationAlert', { notification: expect.objectContaining(tip) });
  expect(logEvent).not.toHaveBeenCalled();
});

it('does not take a failed load for an empty list', async () => {
  dispatch(deleteNotification(tip.id));
  renderHeader(Notifications);
  await screen.findByRole('button', { name: localizedStrings.Commons.try_again });
  expect(screen.queryByText(localizedStrings.Notification.emptyList)).toBeNull();
  act(() => hold([]));
  expect(screen.getByText(localizedStrings.Notification.emptyList)).toBeOnTheScreen();
});

it.each([
  ['changeOwnershipCurrentOwner', '812', 'Subscription.OwnerApproveChangeOwnership', { subscriptionId: 812 }],
  ['changeOwnershipNewOwner', '812', 'Subscription.NewOwnerApproveChangeOwnership', { subscriptionId: 812 }],
  ['changeOwnershipNewOwner', '8x2', undefined],
  ['changeOwnershipNewOwner', '', undefined],
  ['pilvoGift', '901', 'PilvoGiftingScreen'],
  ['feedback', '901', undefined],
] as const)('the action %s of the notice %j opens %s', (action, id, ...route) => {
  renderHeader();
  handleAction(userNotice({ action, notificationIds: [id] }), dispatch);
  expect(openRoute.mock.calls).toEqual(route[0] ? [route] : []);
});

describe("a notice's sheet", () => {
  const { remindMeLater, dontShowAgain } = localizedStrings.Notification;
  const closeLabel = localizedStrings.BottomSheetNavigation.back_button_label;
  const dismissals = () => requests.filter(({ url }) => url === '/api/notifications/user/dismiss');

  const openSheet = async (notice: UserNotificationItem) => {
    answerWith(() => ({ status: 500 }));
    hold([], [notice]);
    renderHeader();
    fireEvent.press(await screen.findByText(notice.heading));
  };
  const close = () => fireEvent.press(screen.getAllByLabelText(closeLabel)[0]!);
  const waitUntilGone = (label: string) => waitForElementToBeRemoved(() => screen.queryByText(label));

  it('puts the notice away once, at once, whatever the server says', async () => {
    await openSheet(userNotice());
    const later = await screen.findByText(remindMeLater);
    fireEvent.press(later);
    fireEvent.press(later);
    await waitUntilGone(remindMeLater);
    expect(heldUserNotices()).toEqual([]);
    await waitFor(() => expect(dismissals()).toHaveLength(1));
    expect(JSON.parse(dismissals()[0]!.body)).toEqual({
      notificationType: 'changeOwnership',
      notificationIds: ['812'],
      dismissType: 'hideUntil',
    });
  });

  it('leaves the notice there, read, when it is only closed', async () => {
    await openSheet(userNotice());
    await screen.findByText(remindMeLater);
    close();
    await waitUntilGone(remindMeLater);
    expect(heldUserNotices()).toEqual([userNotice({ isRead: true })]);
    expect(screen.getByTestId('toggleNotificationCardButton')).toBeOnTheScreen();
  });

  it('puts a request for feedback away when it is closed after a rating', async () => {
    const trackFeedbackDismissed = jest.fn();
    provideFeedPlaces({ FeatureFeedback, trackFeedbackDismissed });
    await openSheet(
      userNotice({ notificationIds: ['912'], action: 'feedback', auxiliaryData: { tag: 'esimActivation' } }),
    );
    await screen.findByText(dontShowAgain);
    fireEvent.press(screen.getByText('Stars for esimActivation'));
    expect(screen.queryByText(dontShowAgain)).toBeNull();
    close();
    await waitUntilGone('Stars for esimActivation');
    expect(heldUserNotices()).toEqual([]);
    expect(trackFeedbackDismissed).not.toHaveBeenCalled();
  });
});
