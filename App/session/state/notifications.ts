import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Event } from '@/foundation/analytics';
import type { ParamsOf } from '@/foundation/navigation';
import { OPERATIONAL_MESSAGES } from '../requests/actionTypes';
import type { RequestSuccess } from '../requests/dispatcher';

export const NotificationType = {
  Unkown: 0,
  /** An operational message. */
  EAPMessage: 1,
  Regular: 2,
} as const;
export type NotificationType = (typeof NotificationType)[keyof typeof NotificationType];

/** Higher is more urgent. */
export const NotificationPriority = { Unknown: 0, Happy: 1, Info: 2, Warning: 3 } as const;
export type NotificationPriority = (typeof NotificationPriority)[keyof typeof NotificationPriority];

export const NotificationButtonType = { Unknown: 0, Navigation: 'navigation', WebView: 'WebView' } as const;
export type NotificationButtonType = (typeof NotificationButtonType)[keyof typeof NotificationButtonType];

export interface NotificationButton {
  type: NotificationButtonType;
  title: string;
  screenWithData?: { routeName: 'VolteGuideScreen'; params?: ParamsOf<'VolteGuideScreen'> };
  /** Sent before navigating. */
  tracking?: { event: Event };
  /** Opened outside the app. */
  url?: string;
}

/** One message about an outage or the like, as the operator's service lists it. */
export interface OperationalAlert {
  AlertId: number | string;
  Datetime: string;
  Description: string;
  FinalText: string;
}

export interface OperationalMessages {
  AlertList?: OperationalAlert[] | null;
}

interface RegularNotificationData {
  title: string;
  shortBody: string;
  body: string;
}

export interface NotificationItem {
  id: string;
  type: NotificationType;
  priority: NotificationPriority;
  /** ISO 8601; for the app's own notices the date alone. */
  timestamp: string;
  data?: OperationalAlert | RegularNotificationData;
  buttons?: NotificationButton[];
  isRead?: boolean;
}

type Notices = readonly NotificationItem[];

export const createNotificationId = (type: NotificationType, id: number | string): string =>
  `notification_${type}_${id}`;

export function getHightestNotificationPriority(list: Notices | null | undefined): NotificationPriority | undefined {
  if (!list?.length) return undefined;
  return list.reduce((highest, { priority }) => (priority > highest.priority ? { priority } : highest), {
    priority: NotificationPriority.Unknown as NotificationPriority,
  }).priority;
}

export function getNotificationData(
  item: NotificationItem | null | undefined,
): Partial<OperationalAlert & RegularNotificationData> {
  return item?.data ?? {};
}

const differ = (a: unknown, b: unknown): boolean => JSON.stringify(a) !== JSON.stringify(b);

export function haveNotificationsChanged(listA: Notices, listB: Notices): boolean {
  const content = ({ id, data }: NotificationItem) => ({ id, data });
  return differ(listA.map(content), listB.map(content));
}

/** Whether anything the bell shows has changed; a selector's equality function is its negation. */
export function hasNotificationBeenRead(listA: Notices, listB: Notices): boolean {
  const shown = ({ id, data, isRead }: NotificationItem) => ({ id, data, isRead });
  return differ(listA.map(shown), listB.map(shown));
}

const toNotice = (alert: OperationalAlert): NotificationItem => ({
  id: createNotificationId(NotificationType.EAPMessage, alert.AlertId),
  type: NotificationType.EAPMessage,
  priority: NotificationPriority.Warning,
  timestamp: alert.Datetime,
  data: alert,
});

/** A notice held with the same content stays, read mark included; one with new content counts as unread. */
function keepHeld(held: NotificationItem | undefined, incoming: NotificationItem): NotificationItem {
  if (!held) return { ...incoming };
  return haveNotificationsChanged([held], [incoming]) ? { ...incoming, isRead: false } : held;
}

function foldAlerts(list: Notices, alerts: readonly OperationalAlert[]): NotificationItem[] {
  const own = list.filter(({ type }) => type !== NotificationType.EAPMessage);
  const held = new Map(list.filter(({ type }) => type === NotificationType.EAPMessage).map((item) => [item.id, item]));
  return [...own, ...alerts.map(toNotice).map((notice) => keepHeld(held.get(notice.id), notice))];
}

interface Notifications {
  notificationCenterOpen: boolean;
  hasBeenInitialized: boolean;
  notificationList: NotificationItem[];
}

const initialState: Notifications = {
  notificationCenterOpen: false,
  hasBeenInitialized: false,
  notificationList: [],
};

const slice = createSlice({
  name: 'notifications',
  initialState,
  reducers: {
    addNotification: (state, { payload }: PayloadAction<NotificationItem>) => {
      const index = state.notificationList.findIndex(({ id }) => id === payload.id);
      const notice = keepHeld(state.notificationList[index], payload);
      if (index < 0) state.notificationList.push(notice);
      else state.notificationList[index] = notice;
    },
    deleteNotification: (state, { payload }: PayloadAction<string>) => {
      const index = state.notificationList.findIndex(({ id }) => id === payload);
      if (index >= 0) state.notificationList.splice(index, 1);
    },
    readNotification: (state, { payload }: PayloadAction<string>) => {
      for (const notice of state.notificationList) if (notice.id === payload) notice.isRead = true;
    },
    toggleNotificationCenter: (state) => {
      state.notificationCenterOpen = !state.notificationCenterOpen;
    },
    initializeNotificationCenter: (state) => {
      state.hasBeenInitialized = true;
    },
  },
  extraReducers: (builder) =>
    builder.addCase(
      OPERATIONAL_MESSAGES.successType,
      (state, { payload }: RequestSuccess<OperationalMessages | null>) => {
        state.notificationList = foldAlerts(state.notificationList, payload?.AlertList ?? []);
      },
    ),
});

export const notifications = slice.reducer;
export const { addNotification, deleteNotification, readNotification, toggleNotificationCenter } = slice.actions;

// No screen uses the one below.

export const { initializeNotificationCenter } = slice.actions;
