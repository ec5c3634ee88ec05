import '../testServer';
import { OPERATIONAL_MESSAGES, USER_NOTIFICATION, USER_NOTIFICATION_DISMISS } from '../requests/actionTypes';
import {
  addNotification,
  createNotificationId,
  getHightestNotificationPriority,
  NotificationPriority,
  NotificationType,
  notifications,
  type OperationalAlert,
  readNotification,
} from './notifications';
import { readUserNotification, type UserNotificationItem, userNotifications } from './userNotifications';

const alert = (AlertId: number, FinalText = 'No coverage'): OperationalAlert => ({
  AlertId,
  Datetime: '2024-01-01T12:00:00Z',
  Description: 'Outage',
  FinalText,
});
const answer = (AlertList?: OperationalAlert[] | null) => ({
  type: OPERATIONAL_MESSAGES.successType,
  payload: AlertList === null ? null : { AlertList },
});
const tip = {
  id: createNotificationId(NotificationType.Regular, 'volte'),
  type: NotificationType.Regular,
  priority: NotificationPriority.Happy,
  timestamp: '2024-01-01',
  data: { title: 'VoLTE', shortBody: '', body: '' },
};
const shown = (state: ReturnType<typeof notifications>) =>
  state.notificationList.map(({ id, isRead = false }) => [id, isRead]);

describe('operational messages', () => {
  const read = [answer([alert(1), alert(2)]), addNotification(tip), readNotification('notification_1_1')].reduce(
    notifications,
    undefined as ReturnType<typeof notifications> | undefined,
  );

  it.each([
    [
      'the same',
      [alert(1), alert(2)],
      [
        ['notification_1_1', true],
        ['notification_1_2', false],
      ],
    ],
    [
      'one more',
      [alert(3), alert(1)],
      [
        ['notification_1_3', false],
        ['notification_1_1', true],
      ],
    ],
    ['a changed text', [alert(1, 'Solved')], [['notification_1_1', false]]],
    ['no list', undefined, []],
    ['an empty answer', null, []],
  ])('after %s keep the read marks of what is unchanged', (_name, alerts, expected) => {
    expect(shown(notifications(read, answer(alerts)))).toEqual([['notification_2_volte', false], ...expected]);
  });
});

it('a notice added again counts as unread only with new content', () => {
  let state = notifications(undefined, addNotification(tip));
  state = notifications(state, readNotification(tip.id));
  state = notifications(state, addNotification({ ...tip, priority: NotificationPriority.Warning }));
  expect(state.notificationList).toEqual([{ ...tip, isRead: true }]);
  state = notifications(state, addNotification({ ...tip, data: { ...tip.data, body: 'New' } }));
  expect(shown(state)).toEqual([[tip.id, false]]);
});

it.each([
  [[NotificationPriority.Info, NotificationPriority.Warning, NotificationPriority.Happy], NotificationPriority.Warning],
  [[], undefined],
])('the highest priority of %j is %s', (priorities, highest) => {
  expect(getHightestNotificationPriority(priorities.map((priority) => ({ ...tip, priority })))).toBe(highest);
});

describe('user notifications', () => {
  const notice = (id: string, notificationType = 'changeOwnership') =>
    ({ notificationIds: [id], notificationType, text: id }) as UserNotificationItem;
  const list = (items?: UserNotificationItem[]) => ({
    type: USER_NOTIFICATION.successType,
    payload: { notifications: items },
  });
  const read = [list([notice('1'), notice('2'), notice('3', 'somethingNew')]), readUserNotification('1')].reduce(
    userNotifications,
    undefined as ReturnType<typeof userNotifications> | undefined,
  );
  const shownNotices = (state: ReturnType<typeof userNotifications>) =>
    state.notifications.map(({ notificationIds, isRead = false }) => [notificationIds[0], isRead]);

  it.each([
    [
      'the same answer',
      list([notice('1'), notice('2')]),
      [
        ['1', true],
        ['2', false],
      ],
    ],
    [
      'a longer answer',
      list([notice('1'), notice('2'), notice('4')]),
      [
        ['1', false],
        ['2', false],
        ['4', false],
      ],
    ],
    ['an answer without a list', list(), []],
    ['a notice without an id', list([{ ...notice('1'), notificationIds: null as never }]), []],
    ['a dismissal', { type: USER_NOTIFICATION_DISMISS.requestType, notificationId: '2' }, [['1', true]]],
  ])('after %s', (_name, action, expected) => {
    expect(shownNotices(userNotifications(read, action))).toEqual(expected);
  });

  const both = list([notice('1'), notice('2')]);
  const dismissal = { type: USER_NOTIFICATION_DISMISS.requestType, notificationId: '2' };
  it.each([
    ['stays away while the operator still lists it', [dismissal, both, both], 1],
    ['comes back when the operator brings it up again', [dismissal, both, list([notice('1')]), both], 2],
    [
      'comes back when that was refused',
      [dismissal, { ...dismissal, type: USER_NOTIFICATION_DISMISS.errorType }, both],
      2,
    ],
  ])('one that was put away %s', (_name, actions, count) => {
    expect(shownNotices(actions.reduce(userNotifications, userNotifications(read, { type: 'start' })))).toHaveLength(
      count,
    );
  });
});
