import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { USER_NOTIFICATION, USER_NOTIFICATION_DISMISS } from '../requests/actionTypes';
import type { RequestSuccess } from '../requests/dispatcher';
import { patienceSeconds } from './pendingChanges';

type ValueOf<T> = T[keyof T];

export const UserNotificationType = {
  MissingConsentsNotification: 'missingConsentsNotification',
  ChangeOwnership: 'changeOwnership',
  PilvoGiftNotification: 'pilvoGiftNotification',
} as const;
export type UserNotificationType = ValueOf<typeof UserNotificationType>;

export const UserNotificationAction = {
  UpdateConsents: 'updateConsents',
  PilvoGift: 'pilvoGift',
  Feedback: 'feedback',
  ChangeOwnershipCurrentOwner: 'changeOwnershipCurrentOwner',
  ChangeOwnershipNewOwner: 'changeOwnershipNewOwner',
} as const;
export type UserNotificationAction = ValueOf<typeof UserNotificationAction>;

/** A notice that the operator keeps for the user. */
export interface UserNotificationItem {
  /** The first one identifies the notice. */
  notificationIds: string[];
  notificationType: UserNotificationType;
  heading: string;
  information?: string;
  text: string;
  action?: UserNotificationAction;
  actionText?: string;
  auxiliaryData?: { tag?: string };
  /** Kept on the phone alone. */
  isRead?: boolean;
}

export const isValidNotification = ({ notificationType }: Pick<UserNotificationItem, 'notificationType'>): boolean =>
  Object.values(UserNotificationType).includes(notificationType);

export const isFeedbackAction = (action: string | null | undefined): boolean =>
  action === UserNotificationAction.Feedback;

/** Whether the notice gets an action button. */
export const isValidAction = (action: string | null | undefined): boolean =>
  !isFeedbackAction(action) && Object.values<unknown>(UserNotificationAction).includes(action);

interface UserNotifications {
  notifications: UserNotificationItem[];
  /** When each notice was put away, by its id: the operator still lists it for a while, and may bring it up anew. */
  putAway: Record<string, number>;
}

const differ = (a: unknown, b: unknown): boolean => JSON.stringify(a) !== JSON.stringify(b);

/** Whether anything shown has changed; a selector's equality function is its negation. */
export function hasUserNotificationBeenRead(stateA: UserNotifications, stateB: UserNotifications): boolean {
  const shown = ({ notificationIds, text, isRead }: UserNotificationItem) => ({ notificationIds, text, isRead });
  return differ(stateA.notifications.map(shown), stateB.notifications.map(shown));
}

const initialState: UserNotifications = { notifications: [], putAway: {} };

const idOf = ({ notificationIds: [id = ''] }: UserNotificationItem) => id;

function putAway(state: UserNotifications, id: string) {
  state.notifications = state.notifications.filter((notice) => idOf(notice) !== id);
  state.putAway[id] = Date.now();
}

const slice = createSlice({
  name: 'userNotifications',
  initialState,
  reducers: {
    readUserNotification: (state, { payload }: PayloadAction<string>) => {
      const notice = state.notifications.find(({ notificationIds }) => notificationIds[0] === payload);
      if (notice) notice.isRead = true;
    },
    /** For a notice whose question the customer has answered. */
    putAwayUserNotification: (state, { payload }: PayloadAction<string>) => putAway(state, payload),
  },
  extraReducers: (builder) =>
    builder
      .addCase(
        USER_NOTIFICATION.successType,
        (state, { payload }: RequestSuccess<{ notifications?: UserNotificationItem[] | null } | null>) => {
          // A notice without an id could be neither marked as read nor put away.
          const listed = (payload?.notifications ?? []).filter(
            (notice) => isValidNotification(notice) && notice.notificationIds?.length,
          );
          const wasJustPutAway = (id: string) => Date.now() < (state.putAway[id] ?? 0) + patienceSeconds * 1000;
          const shown = listed.filter((notice) => !wasJustPutAway(idOf(notice)));
          const putAwayIds = listed.map(idOf).filter(wasJustPutAway);
          state.putAway = Object.fromEntries(putAwayIds.map((id) => [id, state.putAway[id] ?? 0]));
          const content = ({ notificationIds, text }: UserNotificationItem) => ({ notificationIds, text });
          if (differ(shown.map(content), state.notifications.map(content))) state.notifications = shown;
        },
      )
      .addCase(
        USER_NOTIFICATION_DISMISS.requestType,
        (state, { notificationId }: { type: string; notificationId: string }) => putAway(state, notificationId),
      )
      .addCase(
        USER_NOTIFICATION_DISMISS.errorType,
        (state, { notificationId }: { type: string; notificationId: string }) => {
          delete state.putAway[notificationId];
        },
      ),
});

export const userNotifications = slice.reducer;
export const { readUserNotification, putAwayUserNotification } = slice.actions;
