/*
 * Shows notices at each stage: bells, rows, the card in the feed header, and the opened sheets.
 * Hooks build a tip in the language of the page, then operational messages, the tip and user
 * notices are dispatched to the app's store once per mounted component. Rows and sheets draw from
 * what that step returns, while the header gets its notices from the store. The sheet screens are
 * made by two factories, one for user notices and one for the other notices, which differ in how
 * they choose what to show.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Provider } from 'react-redux';
import { type BellNews, bellNews } from '../../App/artwork/bells';
import { RingingBell } from '../../App/artwork/RingingBell';
import { FeedHeader } from '../../App/features/feed/header/FeedHeader';
import { NotificationAlert } from '../../App/features/feed/notifications/NotificationAlert';
import { Notification, UserNotification } from '../../App/features/feed/notifications/rows';
import { UserNotificationAlert } from '../../App/features/feed/notifications/UserNotificationAlert';
import { setDateLocale } from '../../App/foundation/dateLocale';
import { getMappedLanguage, useStrings } from '../../App/localization';
import { OPERATIONAL_MESSAGES, USER_NOTIFICATION } from '../../App/session/requests/actionTypes';
import {
  addNotification,
  createNotificationId,
  type NotificationItem,
  NotificationPriority,
  NotificationType,
} from '../../App/session/state/notifications';
import type { UserNotificationItem } from '../../App/session/state/userNotifications';
import { store } from '../../App/session/store/store';
import { useColors, useDarkMode } from '../../App/ui/base/appearance';
import { Label } from '../../App/ui/base/text';
import { palette } from '../../App/ui/base/tokens';
import { presentationContext } from '../../App/ui/sheet/presentation';
import { alertList } from '../../operator/alerts';
import { privateCustomer } from '../../operator/customers/private';
import { statusesCustomer } from '../../operator/customers/statuses';
import { calendarOf } from '../../operator/dates';
import { inLanguage, languageOf } from '../../operator/language';
import { withSheets } from './sheets';

/**
 * Made once at load, so all the screens here share the same dates.
 */
const calendar = calendarOf(new Date());

/** What the operator answers in the language of the page. */
function answers() {
  const language = languageOf(getMappedLanguage());
  // Each customer is built from the same calendar and the notices are joined in order, the private
  // customer's first.
  const userNotices = [privateCustomer, statusesCustomer].flatMap((create) => create(calendar).userNotices);
  return {
    messages: inLanguage(alertList(calendar), language) as ReturnType<typeof alertList>,
    userNotices: inLanguage(userNotices, language) as UserNotificationItem[],
  };
}

/**
 * Makes a regular notice from the app's own strings. It is a hook because the strings come from
 * useStrings, so it cannot be called inside prepare.
 */
function useTip(): NotificationItem {
  const { title, shortBody, main_content } = useStrings().VoLTENotificationContent;
  return {
    id: createNotificationId(NotificationType.Regular, 'tip'),
    type: NotificationType.Regular,
    priority: NotificationPriority.Info,
    timestamp: '',
    data: { title, shortBody, body: main_content.few_clicks_away_single },
    buttons: [{ type: 'navigation', title: main_content.follow_these_instructions }],
  };
}

/**
 * Sends the notices through the app's reducers and returns them for drawing. The two lists come
 * from different places: notices is read back from the store, in the form and order the reducers
 * gave it, whereas userNotices is the operator's answer as it was dispatched.
 */
function prepare(tip: NotificationItem): { notices: NotificationItem[]; userNotices: UserNotificationItem[] } {
  // Set before the dispatches and the first drawing of the rows, so dates follow the language of
  // the page from the start.
  setDateLocale(getMappedLanguage());
  const { messages, userNotices } = answers();
  store.dispatch({ type: OPERATIONAL_MESSAGES.successType, payload: messages });
  store.dispatch(addNotification(tip));
  store.dispatch({ type: USER_NOTIFICATION.successType, payload: { notifications: userNotices } });
  // Read after the dispatches, so it holds the list as they left it. An earlier getState would
  // give the old state, since the store does not change a state already handed out.
  return { notices: store.getState().notifications.notificationList, userNotices };
}

/**
 * The tip is built on each render because hooks must run every time, but only the first one is
 * used: the initialiser runs once, so later renders neither dispatch again nor change the lists.
 */
function usePrepared() {
  const tip = useTip();
  return useState(() => prepare(tip))[0];
}

/**
 * Freezes the animation at one point. The shared value starts at the given progress and nothing
 * here moves it, so 0.04 shows the bell just after it starts and 1 shows it at the end.
 */
function Bell({ news, at }: { news: BellNews; at: number }) {
  return <RingingBell news={news} progress={useSharedValue(at)} />;
}

const Ground = ({ children }: { children: ReactNode }) => (
  <View style={{ backgroundColor: useDarkMode() ? palette.mainDarkBackground : palette.mainBackground }}>
    {children}
  </View>
);

const noop = () => {};

/** The bells at rest, ringing, with news and with none; then a row of each kind, new and read. */
export function NoticesSection() {
  // The whole set of rows is drawn twice, unread and then read, so isRead is part of each key; a
  // notice with id "a" gets "afalse" and "atrue". The rows for the priorities reuse the first
  // notice, so the list must hold at least one.
  const { notices, userNotices } = usePrepared();
  return (
    <Ground>
      {(Object.keys(bellNews) as BellNews[]).map((news) => (
        <View key={news} style={styles.bells}>
          {[0, 0.04, 0.11, 0.5, 1].map((progress) => (
            <Bell key={progress} news={news} at={progress} />
          ))}
        </View>
      ))}
      {[false, true].flatMap((isRead) => [
        ...notices.map((notice) => (
          <Notification key={`${notice.id}${isRead}`} notification={{ ...notice, isRead }} onPress={noop} />
        )),
        ...Object.values(NotificationPriority).map((priority) => (
          <Notification
            key={`${priority}${isRead}`}
            notification={{ ...notices[0]!, priority, isRead }}
            onPress={noop}
          />
        )),
        ...userNotices.map((notice) => (
          <UserNotification
            key={`${notice.notificationIds[0]}${isRead}`}
            notification={{ ...notice, isRead }}
            onPress={noop}
          />
        )),
      ])}
    </Ground>
  );
}

/** The feed's header, whose card opens by itself. */
export const NoticeCardScreen = withSheets(() => {
  // Called for its effect on the store, and ahead of the header in the tree, so the notices are
  // dispatched before the header first renders. The return value is not needed.
  usePrepared();
  return (
    <Provider store={store}>
      <Ground>
        <FeedHeader subTitle="12 days left in this billing cycle" />
        <Label style={styles.below}>The feed</Label>
      </Ground>
    </Provider>
  );
});

/**
 * Makes a sheet for the first user notice with the given action. The name must match one in the
 * customers' data, as the result is taken to exist and is passed on unchecked.
 */
const userSheet = (action: string) =>
  withSheets(() => {
    const notice = usePrepared().userNotices.find((candidate) => candidate.action === action)!;
    return (
      <Provider store={store}>
        <UserNotificationAlert userNotification={notice} onClose={noop} onDismiss={noop} />
      </Provider>
    );
  });

/**
 * Kept outside the component so that the context value is one and the same object on each render;
 * a fresh object would make its consumers render again.
 */
const modal = { isModal: true };

/**
 * Makes a sheet for one notice chosen by pick from the prepared list. The notice goes in as a
 * route parameter, as navigation would hand it over, and the context tells the content below that
 * it is in a modal.
 */
const alertSheet = (pick: (notices: NotificationItem[]) => NotificationItem | undefined) =>
  withSheets(() => {
    const notification = pick(usePrepared().notices)!;
    const { backdrop } = useColors();
    return (
      <presentationContext.Provider value={modal}>
        <View style={[styles.modal, { backgroundColor: backdrop }]}>
          <NotificationAlert route={{ params: { notification } }} navigation={{ goBack: noop }} />
        </View>
      </presentationContext.Provider>
    );
  });

/**
 * The first four are found by action, the others by type. The last one takes whichever notice
 * comes first and overrides its type and priority, to show how the sheet treats a type it has no
 * special content for; with an empty list the pick gives undefined.
 */
export const noticeSheets = {
  consentsNotice: userSheet('updateConsents'),
  ownershipNotice: userSheet('changeOwnershipNewOwner'),
  giftNotice: userSheet('pilvoGift'),
  feedbackNotice: userSheet('feedback'),
  operationalMessage: alertSheet((notices) => notices.find(({ type }) => type === NotificationType.EAPMessage)),
  tip: alertSheet((notices) => notices.find(({ type }) => type === NotificationType.Regular)),
  unknownNotice: alertSheet(([notice]) => notice && { ...notice, type: NotificationType.Unkown, priority: 0 }),
};

const styles = StyleSheet.create({
  bells: { flexDirection: 'row', gap: 8, padding: 8 },
  below: { padding: 24 },
  modal: { flex: 1 },
});
